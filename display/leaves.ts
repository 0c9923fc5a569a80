import { type Context, Node } from './node';

type Source = HTMLImageElement | ImageBitmap | OffscreenCanvas;

interface Entry {
  source: Source;
  width: number;
  height: number;
  opaque?: Uint8Array;
}

/** The pictures that have arrived, by name. A picture that never came shows nothing. */
export const pictures = {
  entries: new Map<string, Entry>(),

  /** `width` and `height` are the size on the stage; the file may hold more pixels. */
  add(id: string, source: Source, width: number, height: number) {
    this.entries.set(id, { source, width, height });
  },

  /** Whether a picture has a drawn pixel at a point. */
  covers(id: string, x: number, y: number): boolean {
    const entry = this.entries.get(id);
    if (!entry || !(x >= 0 && y >= 0 && x < entry.width && y < entry.height)) return false;
    entry.opaque ??= drawnPixels(entry);
    return entry.opaque[Math.floor(y) * entry.width + Math.floor(x)]! > 1;
  },
};

/** The opacity of every pixel. Plain loops: a slow phone would falter at the first press otherwise. */
function drawnPixels({ source, width, height }: Entry): Uint8Array {
  const ctx = new OffscreenCanvas(width, height).getContext('2d', { willReadFrequently: true })!;
  ctx.drawImage(source, 0, 0, width, height);
  const { data } = ctx.getImageData(0, 0, width, height);
  const opaque = new Uint8Array(width * height);
  for (let i = 0; i < opaque.length; i++) opaque[i] = data[i * 4 + 3]!;
  return opaque;
}

export class Picture extends Node {
  constructor(readonly id: string) {
    super();
  }

  paint(ctx: Context, a: number, b: number, c: number, d: number, e: number, f: number, alpha: number) {
    const entry = pictures.entries.get(this.id);
    if (!entry) return;
    ctx.globalAlpha = alpha;
    ctx.setTransform(a, b, c, d, e, f);
    ctx.drawImage(entry.source, 0, 0, entry.width, entry.height);
  }

  covers(x: number, y: number) {
    return pictures.covers(this.id, x, y);
  }
}

/** A colour, or a gradient: along a line (x0, y0, x1, y1) or between two circles (x0, y0, r0, x1, y1, r1). */
export type Ink = string | { along: readonly number[]; stops: readonly (readonly [at: number, colour: string])[] };

export interface Look {
  fill?: Ink;
  stroke?: Ink;
  width?: number;
}

let probe: OffscreenCanvasRenderingContext2D | undefined;

/** A drawn outline, given like the `d` of an SVG path. */
export class Shape extends Node {
  private readonly path: Path2D;

  constructor(
    outline: string,
    private readonly look: Look,
  ) {
    super();
    this.path = new Path2D(outline);
  }

  private ink(ctx: Context, ink: Ink) {
    if (typeof ink === 'string') return ink;
    const [a, b, c, d, e, f] = ink.along as [number, number, number, number, number, number];
    const gradient =
      ink.along.length === 4 ? ctx.createLinearGradient(a, b, c, d) : ctx.createRadialGradient(a, b, c, d, e, f);
    for (const [at, colour] of ink.stops) gradient.addColorStop(at, colour);
    return gradient;
  }

  paint(ctx: Context, a: number, b: number, c: number, d: number, e: number, f: number, alpha: number) {
    const { fill, stroke, width = 1 } = this.look;
    ctx.globalAlpha = alpha;
    ctx.setTransform(a, b, c, d, e, f);
    if (fill) {
      ctx.fillStyle = this.ink(ctx, fill);
      ctx.fill(this.path);
    }
    if (stroke) {
      ctx.strokeStyle = this.ink(ctx, stroke);
      ctx.lineWidth = width;
      ctx.lineCap = ctx.lineJoin = 'round';
      ctx.stroke(this.path);
    }
  }

  /** Makes it the mask of what is drawn next. */
  clip(ctx: Context, a: number, b: number, c: number, d: number, e: number, f: number) {
    ctx.setTransform(a, b, c, d, e, f);
    ctx.transform(this.a, this.b, this.c, this.d, this.e, this.f);
    ctx.clip(this.path);
  }

  covers(x: number, y: number) {
    probe ??= new OffscreenCanvas(1, 1).getContext('2d')!;
    return probe.isPointInPath(this.path, x, y);
  }
}

export interface Lettering {
  size: number;
  colour?: string;
  /** An edge round the letters. */
  edge?: { colour: string; width: number };
  /** Distance of the lines, in letter heights. */
  leading?: number;
}

/** How far below the middle of a line its letters stand, in letter heights. Browsers differ on a line's own middle. */
const BASELINE = 0.305;

/** Lines of text about its origin. */
export class Text extends Node {
  override readable = true;
  private readonly lines: string[];

  constructor(
    text: string,
    private readonly look: Lettering,
  ) {
    super();
    this.lines = text.split('\n');
  }

  paint(ctx: Context, a: number, b: number, c: number, d: number, e: number, f: number, alpha: number) {
    const { size, colour = '#1E2A5A', edge, leading = 1.15 } = this.look;
    ctx.globalAlpha = alpha;
    ctx.setTransform(a, b, c, d, e, f);
    ctx.font = `700 ${size}px Fredoka, sans-serif`;
    ctx.textAlign = 'center';
    ctx.fillStyle = colour;
    const top = BASELINE * size + ((1 - this.lines.length) / 2) * size * leading;
    if (edge) {
      ctx.strokeStyle = edge.colour;
      ctx.lineWidth = 2 * edge.width;
      ctx.lineJoin = 'round';
    }
    this.lines.forEach((line, i) => {
      const y = top + i * size * leading;
      if (edge) ctx.strokeText(line, 0, y);
      ctx.fillText(line, 0, y);
    });
  }

  covers() {
    return false;
  }
}

/** A node with a half transparent colour laid over it. It is drawn once, and that picture is used from then on. */
export class Tinted extends Node {
  private cache: OffscreenCanvas | undefined;

  constructor(
    private readonly content: Node,
    private readonly colour: string,
    private readonly box: readonly [x: number, y: number, width: number, height: number],
  ) {
    super();
  }

  private picture(): OffscreenCanvas {
    const [x, y, width, height] = this.box;
    const canvas = new OffscreenCanvas(Math.ceil(width * 2), Math.ceil(height * 2));
    const ctx = canvas.getContext('2d')!;
    this.content.draw(ctx, 2, 0, 0, 2, -x * 2, -y * 2, 1);
    ctx.resetTransform();
    ctx.globalAlpha = 1;
    ctx.globalCompositeOperation = 'source-atop';
    ctx.fillStyle = this.colour;
    ctx.fillRect(0, 0, canvas.width, canvas.height);
    return canvas;
  }

  paint(ctx: Context, a: number, b: number, c: number, d: number, e: number, f: number, alpha: number) {
    this.cache ??= this.picture();
    ctx.globalAlpha = alpha;
    ctx.setTransform(a, b, c, d, e, f);
    ctx.drawImage(this.cache, ...this.box);
  }

  covers(x: number, y: number) {
    return this.content.isUnder(x, y);
  }
}
