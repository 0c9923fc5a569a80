import { type Context, Node } from './node';
import { at } from './spot';
import { Part } from './symbol';

/** How far from the origin of its clip there is light. */
const REACH = 210;
/** It is drawn anew each time, and soft enough for half the pixels. */
const DENSITY = 0.5;
const SIZE = 2 * REACH * DENSITY;

/** Gold stands out on pale ground, and the bright rim inside it on any other. The widths are in pixels. */
const RIMS = [
  { colour: '#FFC21A', width: 3, alpha: 0.5 },
  { colour: '#FFF6C8', width: 1, alpha: 0.6 },
];
const ROUND = [0, 1, 2, 3, 4, 5, 6, 7].map((eighth) => (eighth * Math.PI) / 4);

type Layer = OffscreenCanvasRenderingContext2D;
const newLayer = (): Layer => new OffscreenCanvas(SIZE, SIZE).getContext('2d')!;
let layers: [thing: Layer, light: Layer] | undefined;

/** A narrow light along the outline of all else that its clip shows: what is behind stays clear. */
class Halo extends Node {
  paint(ctx: Context, a: number, b: number, c: number, d: number, e: number, f: number, alpha: number) {
    layers ??= [newLayer(), newLayer()];
    const [thing, light] = layers;
    if (ctx === thing) return; // it casts no light itself
    for (const layer of [thing, light]) layer.clearRect(0, 0, SIZE, SIZE);
    this.parent!.paint(thing, DENSITY, 0, 0, DENSITY, SIZE / 2, SIZE / 2, 1);
    thing.resetTransform();
    thing.globalAlpha = 1;
    for (const { colour, width, alpha } of RIMS) {
      thing.globalCompositeOperation = 'source-in';
      thing.fillStyle = colour;
      thing.fillRect(0, 0, SIZE, SIZE);
      thing.globalCompositeOperation = 'source-over';
      light.globalAlpha = alpha;
      for (const angle of ROUND)
        light.drawImage(thing.canvas, Math.round(width * Math.cos(angle)), Math.round(width * Math.sin(angle)));
    }
    ctx.globalAlpha = alpha;
    ctx.setTransform(a, b, c, d, e, f);
    ctx.drawImage(light.canvas, -REACH, -REACH, 2 * REACH, 2 * REACH);
  }

  covers() {
    return false;
  }
}

/** The last part of a clip that is to stand out from everything behind it. */
export const halo = new Part(() => new Halo(), at(0, 0), []);
