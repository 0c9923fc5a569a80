import type { Shape } from './leaves';
import { type Context, Node } from './node';
import type { Sym, Track } from './symbol';

/** Clips put on display that have not entered a frame yet. */
let arrived: Clip[] = [];

/** Lets clips that came on display late in a tick enter their first frame, before anybody sees them. */
export function welcomeArrivals() {
  while (arrived.length) {
    const clips = arrived;
    arrived = [];
    for (const clip of clips) if (!clip.entered && clip.onDisplay) clip.advance();
  }
}

/**
 * An instance of a symbol: it plays its timeline and shows the parts that belong to the present frame.
 *
 * A free clip moves one frame a tick and runs the scripts of the frame it enters. A held clip shows the frame that its
 * parent gives it and runs no scripts. A free clip that comes back on display starts anew, with all that it holds.
 */
export class Clip<Label extends string = string> extends Node {
  /** The frame shown, from 0. */
  frame = 0;
  playing = true;
  /** How often the timeline has come round since the clip came on display. */
  passes = 0;
  entered = false;
  private held = false;
  private readonly parts: (Node | undefined)[] = [];
  private readonly masks: Shape[];
  private readonly added: Node[] = [];
  private readonly listeners = new Set<() => void>();
  private readonly farewells: (() => void)[] = [];

  constructor(readonly symbol: Sym) {
    super();
    this.masks = symbol.masks.map(({ part }) => part.create() as Shape);
  }

  /** A part by its place among the symbol's tracks; it is made when it is first asked for. */
  part(index: number): Node {
    let node = this.parts[index];
    if (!node) {
      const track = this.symbol.tracks[index]!;
      node = track.part.create();
      node.parent = this;
      node.name = track.name;
      this.parts[index] = node;
    }
    return node;
  }

  // ---- the timeline

  /** The nearest label at or before the present frame. */
  get label(): Label | undefined {
    return this.symbol.labelAt(this.frame) as Label | undefined;
  }

  stop() {
    this.playing = false;
  }

  play() {
    this.playing = true;
  }

  stopAt(target: number | Label) {
    this.playing = false;
    this.jump(target);
  }

  playFrom(target: number | Label) {
    this.playing = true;
    this.jump(target);
  }

  /** One frame on, or back; at either end it stays. */
  step(by = 1) {
    this.stopAt(Math.max(0, Math.min(this.frame + by, this.symbol.frames - 1)));
  }

  private jump(target: number | string) {
    const { frames, labels } = this.symbol;
    const frame = typeof target === 'number' ? target % frames : labels.get(target);
    if (frame === undefined || Number.isNaN(frame) || (this.entered && frame === this.frame)) return;
    this.entered = true;
    this.frame = frame;
    this.arrange();
    this.run();
  }

  private run() {
    if (this.held) return;
    for (const script of this.symbol.scripts[this.frame] ?? []) script(this);
  }

  advance() {
    const { frames } = this.symbol;
    if (this.entered) {
      if (frames < 2) return;
      this.frame++;
      if (this.frame >= frames) {
        this.frame = 0;
        this.passes++;
      }
    } else {
      if (!frames) return;
      this.entered = true;
      this.frame = 0;
    }
    this.run();
    this.arrange();
  }

  /** Back on display, it is as it was the first time, and so is all that it holds. */
  private forget() {
    this.entered = false;
    for (const node of this.parts) {
      if (!node?.present) continue;
      node.present = false;
      if (node instanceof Clip) node.forget();
    }
  }

  private restart() {
    this.forget();
    this.held = false;
    this.playing = true;
    this.frame = 0;
    this.passes = 0;
    arrived.push(this);
  }

  /** Shows a frame for its parent, without scripts. */
  hold(frame: number) {
    const known = this.entered && this.frame === frame;
    this.held = true;
    this.entered = true;
    this.frame = frame;
    if (!known) this.arrange();
  }

  /** Puts the parts of the present frame on display and takes the others off. */
  private arrange() {
    const { frame } = this;
    const { tracks, masks } = this.symbol;
    for (let i = 0; i < tracks.length; i++) {
      const track = tracks[i]!;
      if (track.present && !track.present[frame]) {
        const node = this.parts[i];
        if (node?.present) {
          node.present = false;
          if (node instanceof Clip) node.leave();
        }
        continue;
      }
      const node = this.parts[i] ?? this.part(i);
      if (track.places) node.placeFrom(track.places, frame);
      if (node instanceof Clip) {
        const shown = track.shows ? track.shows[frame]! : -1;
        if (shown >= 0) {
          if (!node.present) node.forget();
          node.hold(shown);
        } else if (!node.present) node.restart();
        else node.held = false;
      }
      node.present = true;
    }
    for (let i = 0; i < masks.length; i++) {
      const { present, places } = masks[i]!;
      const mask = this.masks[i]!;
      mask.present = !present || present[frame] === 1;
      if (places) mask.placeFrom(places, frame);
    }
  }

  /** One tick of the clip, then of all it shows, topmost first, then of its listeners. */
  tick() {
    if (!this.held && this.playing) this.advance();
    if (this.added.length)
      for (const node of this.added.slice().reverse()) if (node.parent === this && node instanceof Clip) node.tick();
    const { parts } = this;
    for (let i = 0; i < parts.length; i++) {
      const node = parts[i];
      if (node?.present && node instanceof Clip) node.tick();
    }
    for (const listener of this.listeners) listener();
  }

  /** Calls back at the end of each of its ticks, until the returned function is called. */
  onTick(listener: () => void): () => void {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  }

  /** Calls back once, when the clip next goes off the display. */
  onLeave(listener: () => void) {
    this.farewells.push(listener);
  }

  private leave() {
    for (const farewell of this.farewells.splice(0)) farewell();
    for (const node of this.parts) if (node?.present && node instanceof Clip) node.leave();
    for (const node of this.added) if (node instanceof Clip) node.leave();
  }

  // ---- things that code puts on it, above all that the timeline shows

  add<T extends Node>(node: T): T {
    node.remove();
    node.parent = this;
    node.present = true;
    this.added.push(node);
    if (node instanceof Clip) (node as Clip).restart();
    return node;
  }

  take(node: Node) {
    const index = this.added.indexOf(node);
    if (index < 0) return;
    this.added.splice(index, 1);
    if (node instanceof Clip) node.leave();
    node.parent = null;
    node.present = false;
  }

  get onDisplay(): boolean {
    for (let node: Node = this; ; node = node.parent) {
      if (!node.visible || !node.present) return false;
      if (!node.parent) return true;
    }
  }

  // ---- drawing and pointing

  paint(ctx: Context, a: number, b: number, c: number, d: number, e: number, f: number, alpha: number) {
    const { tracks } = this.symbol;
    const { parts } = this;
    let mask: Shape | undefined;
    for (let i = parts.length - 1; i >= 0; i--) {
      const node = parts[i];
      if (!node?.present) continue;
      const wanted = this.maskOf(tracks[i]!);
      if (wanted !== mask) {
        if (mask) ctx.restore();
        if (wanted) {
          ctx.save();
          wanted.clip(ctx, a, b, c, d, e, f);
        }
        mask = wanted;
      }
      node.draw(ctx, a, b, c, d, e, f, alpha);
    }
    if (mask) ctx.restore();
    for (const node of this.added) node.draw(ctx, a, b, c, d, e, f, alpha);
  }

  private maskOf(track: Track): Shape | undefined {
    for (const index of track.masks) if (this.masks[index]!.present) return this.masks[index];
    return undefined;
  }

  /** What it shows, topmost first, with the parts' masks. */
  private *shown(): Generator<readonly [Node, Shape | undefined]> {
    for (let i = this.added.length - 1; i >= 0; i--) yield [this.added[i]!, undefined];
    for (let i = 0; i < this.parts.length; i++) {
      const node = this.parts[i];
      if (node?.present) yield [node, this.maskOf(this.symbol.tracks[i]!)];
    }
  }

  covers(x: number, y: number): boolean {
    for (const [node, mask] of this.shown()) if ((!mask || mask.isUnder(x, y)) && node.isUnder(x, y)) return true;
    return false;
  }

  /** The topmost pressable thing at a point, given in the clip's own units. */
  pressed(x: number, y: number): Node | undefined {
    for (const [node, mask] of this.shown()) {
      if (!node.visible || node.alpha <= 0 || (mask && !mask.isUnder(x, y))) continue;
      const [px, py] = node.inside(x, y);
      if (node.pressable) {
        if (node.reaches(px, py)) return node;
      } else if (node instanceof Clip) {
        const found = node.pressed(px, py);
        if (found) return found;
      }
    }
    return undefined;
  }

  /** All that it shows at present, itself included, down to the leaves. */
  *all(): Generator<Node> {
    yield this;
    for (const [node] of this.shown())
      if (node instanceof Clip) yield* node.all();
      else yield node;
  }
}
