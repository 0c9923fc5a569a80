import { Clip } from './clip';
import { type Ink, type Lettering, type Look, Picture, Shape, Text, Tinted } from './leaves';
import type { Node } from './node';
import { bake, type Key, type Move, type Spot } from './spot';

/** How a clip runs inside its parent: on its own, held at a frame, or in step with the parent from a frame on. */
export type Run = { run: 'free' } | { run: 'held'; frame: number } | { run: 'inStep'; frame: number; loop: boolean };

export const free: Run = { run: 'free' };
export const held = (frame: number): Run => ({ run: 'held', frame });
/** Follows the parent frame by frame; at its own end it comes round, or stays there with `once`. */
export const inStep = (frame = 0, end: 'loop' | 'once' = 'loop'): Run => ({
  run: 'inStep',
  frame,
  loop: end === 'loop',
});

/** One thing in a symbol: what it is, where it stands, when it shows and how it moves. Its methods give changed copies. */
export class Part<T extends Node = Node> {
  private frames: number[] = [];
  private path: Key<Partial<Spot>>[] = [];
  private runs: [frame: number, run: Run][] = [];
  private outlines: Part<Shape>[] = [];
  private reads = false;
  private pad: readonly [x: number, y: number, width: number, height: number] | undefined;

  constructor(
    private readonly make: () => T,
    private readonly spot: Spot,
    private readonly moves: readonly Move[],
    private readonly symbol?: Sym,
  ) {}

  private but(
    change: Partial<Record<'frames' | 'moves' | 'path' | 'runs' | 'outlines' | 'reads' | 'pad', unknown>>,
  ): Part<T> {
    return Object.assign(Object.create(Part.prototype), this, change);
  }

  /** Shows from a frame to another, both included; more pairs may follow. One number alone is one frame. */
  on(...frames: number[]): Part<T> {
    return this.but({ frames: frames.length === 1 ? [frames[0], frames[0]] : frames });
  }

  /** Its way over the frames, from its place at frame 0 on. */
  keys(...path: Key<Partial<Spot>>[]): Part<T> {
    return this.but({ path });
  }

  /** The same in jumps: each place holds until the next. */
  steps(...path: [frame: number, change: Partial<Spot>][]): Part<T> {
    return this.but({ path: path.map(([frame, change]) => [frame, change, 'cut']) });
  }

  /** Takes part in further moves, after its own. */
  moved(...moves: Move[]): Part<T> {
    return this.but({ moves: [...this.moves, ...moves] });
  }

  /** Runs in one way throughout, or changes at the given frames. */
  as(...runs: [Run] | [frame: number, run: Run][]): Part<T> {
    return this.but({ runs: runs.map((run) => (Array.isArray(run) ? run : [0, run])) });
  }

  /** Held at one frame, or from each given frame on at another. */
  held(...frames: [number] | [from: number, frame: number][]): Part<T> {
    return this.as(
      ...frames.map((key): [number, Run] => (typeof key === 'number' ? [0, held(key)] : [key[0], held(key[1])])),
    );
  }

  /** Seen only inside an outline. Of several outlines that one counts that is on; if none is, all is seen. */
  inside(...outlines: Part<Shape>[]): Part<T> {
    return this.but({ outlines });
  }

  /** A word made of several parts: it runs from left to right even where a parent is mirrored. */
  readable(): Part<T> {
    return this.but({ reads: true });
  }

  /** Also takes presses and drops in an unseen rectangle about a point of its parent. The pad moves with it. */
  padded(x: number, y: number, width: number, height: number): Part<T> {
    return this.but({ pad: [x, y, width, height] });
  }

  create(): T {
    const node = this.make();
    node.place(this.spot);
    node.readable ||= this.reads;
    if (this.pad) {
      const [x, y, width, height] = this.pad;
      const { a, b, c, d, e, f } = node;
      node.unseen = (px, py) =>
        Math.abs(a * px + c * py + e - x) <= width / 2 && Math.abs(b * px + d * py + f - y) <= height / 2;
    }
    return node;
  }

  /** What the timeline of a symbol needs to know of it, worked out for each frame. */
  track(name: string, frames: number, outlines: Part[]): Track {
    const moving = this.path.length > 0 || this.moves.length > 0;
    return {
      name,
      part: this,
      present: this.frames.length ? Uint8Array.from({ length: frames }, (_, i) => (this.isOn(i) ? 1 : 0)) : undefined,
      places: moving ? bake(frames, this.spot, this.path, this.moves) : undefined,
      shows: this.runs.some(([, { run }]) => run !== 'free')
        ? Int16Array.from({ length: frames }, (_, i) => this.shownAt(i))
        : undefined,
      masks: this.outlines.map((outline) => outlines.indexOf(outline)),
    };
  }

  get masks() {
    return this.outlines;
  }

  private isOn(frame: number) {
    return this.frames.some((from, i) => i % 2 === 0 && frame >= from && frame <= (this.frames[i + 1] ?? from));
  }

  /** The frame that its parent makes it show, or -1 while it runs on its own. */
  private shownAt(frame: number): number {
    const [from, run] = this.runs.findLast(([from]) => from <= frame) ?? [0, free];
    if (run.run === 'free') return -1;
    const length = this.symbol?.frames ?? 1;
    if (run.run === 'held') return run.frame % length;
    const shown = run.frame + frame - from;
    return run.loop ? shown % length : Math.min(shown, length - 1);
  }
}

export interface Track {
  name: string;
  part: Part;
  /** For each frame: 1 if it is on display; always if left out. */
  present: Uint8Array | undefined;
  places: Float32Array | undefined;
  shows: Int16Array | undefined;
  masks: number[];
}

export type Script = (clip: Clip) => void;
export type Parts = Record<string, Part>;
type Scripts = Record<string | number, Script | Script[]>;

/** Every symbol by its name. */
export const symbols = new Map<string, Sym>();

/** A symbol: the recipe from which clips are made. `T` is the type of its clips, with their labels and named parts. */
export class Sym<T extends Clip = Clip> {
  readonly labels: Map<string, number>;
  readonly scripts: Script[][] = [];
  private baked: { tracks: Track[]; masks: Track[] } | undefined;
  private clips: (new (symbol: Sym) => Clip) | undefined;

  constructor(
    readonly name: string,
    readonly frames: number,
    private readonly parts: [name: string, part: Part][],
    labels: Record<string, number> = {},
    scripts: Scripts = {},
  ) {
    if (symbols.has(name)) throw new Error(`Two symbols are called ${name}`);
    symbols.set(name, this);
    this.labels = new Map(Object.entries(labels));
    for (const [key, script] of Object.entries(scripts)) {
      const frame = this.labels.get(key) ?? Number(key);
      if (!(frame >= 0 && frame < frames)) throw new Error(`${name} has no frame ${key} for a script`);
      (this.scripts[frame] ??= []).push(...[script].flat());
    }
  }

  private get timeline() {
    if (!this.baked) {
      const outlines = [...new Set(this.parts.flatMap(([, part]) => part.masks))];
      const masks = outlines.map((outline) => outline.track('', this.frames, []));
      const tracks = this.parts.map(([name, part]) => part.track(name, this.frames, outlines));
      this.baked = { tracks, masks };
    }
    return this.baked;
  }

  get tracks() {
    return this.timeline.tracks;
  }

  get masks() {
    return this.timeline.masks;
  }

  labelAt(frame: number): string | undefined {
    let found: string | undefined;
    let nearest = -1;
    for (const [label, at] of this.labels)
      if (at <= frame && at > nearest) {
        found = label;
        nearest = at;
      }
    return found;
  }

  /** A clip of this symbol; its named parts are its members. */
  create(): T {
    this.clips ??= this.clipClass();
    return new this.clips(this) as T;
  }

  private clipClass() {
    const type = class extends Clip {};
    const plain = new Clip(this);
    for (const name of new Set(this.parts.map(([name]) => name))) {
      if (!name) continue;
      if (name in plain) throw new Error(`${this.name}: a part can't be called ${name}`);
      // several pages of a book may use one name: it means the part on the page that is shown
      const places = this.parts.flatMap(([other], index) => (other === name ? [index] : []));
      Object.defineProperty(type.prototype, name, {
        get(this: Clip) {
          return this.part(places.find((index) => this.symbol.tracks[index]!.present?.[this.frame]) ?? places[0]!);
        },
      });
    }
    return type;
  }

  /** A second symbol with the same content. */
  copy(name: string): Sym<T> {
    const copy = new Sym<T>(name, this.frames, this.parts, Object.fromEntries(this.labels));
    copy.scripts.push(...this.scripts);
    return copy;
  }
}

type Members<P> = { readonly [N in keyof P]: P[N] extends Part<infer T> ? T : never };

// ---- parts

/** A clip of a symbol. */
export const part = <T extends Clip>(symbol: Sym<T>, spot: Spot, ...moves: Move[]): Part<T> =>
  new Part(() => symbol.create(), spot, moves, symbol as Sym);

/** A picture, placed by its top left corner. */
export const picture = (id: string, spot: Spot, ...moves: Move[]): Part<Picture> =>
  new Part(() => new Picture(id), spot, moves);

/** A drawn outline, given like the `d` of an SVG path. */
export const shape = (outline: string, fill: Ink | Look, spot: Spot = { x: 0, y: 0 }, ...moves: Move[]): Part<Shape> =>
  new Part(() => new Shape(outline, typeof fill === 'string' || 'stops' in fill ? { fill } : fill), spot, moves);

/** Text about its middle. */
export const text = (words: string, look: Lettering, spot: Spot, ...moves: Move[]): Part<Text> =>
  new Part(() => new Text(words, look), spot, moves);

/** A still thing with a half transparent colour laid over it; `box` is the area it covers, in its own units. */
export const tinted = (
  content: Part,
  colour: string,
  box: readonly [x: number, y: number, width: number, height: number],
  spot: Spot,
): Part<Tinted> =>
  new Part(
    () => {
      const node = content.create();
      if (node instanceof Clip) node.hold(0);
      return new Tinted(node, colour, box);
    },
    spot,
    [],
  );

// ---- symbols. The first part of a record lies in front, the last at the back.

/** One frame with its parts in place. */
export const still = <P extends Parts>(
  name: string,
  parts: P,
  script?: Script | Script[],
): Sym<Clip<never> & Members<P>> => new Sym(name, 1, Object.entries(parts), {}, script ? { 0: script } : {});

/** Parts that move over a number of frames. It plays round and round unless a script stops it. */
export const motion = <P extends Parts, const L extends Record<string, number> = Record<never, number>>(
  name: string,
  frames: number,
  parts: P,
  more: { labels?: L; scripts?: Scripts } = {},
): Sym<Clip<keyof L & string> & Members<P>> => new Sym(name, frames, Object.entries(parts), more.labels, more.scripts);

export type Page = Part | Parts | null;

const sheet = (page: Page): [name: string, part: Part][] =>
  page instanceof Part ? [['', page]] : Object.entries(page ?? {});

/** The names that the pages of a book give their parts, and the part of such a name. */
type Names<P> = P extends Part | null ? never : string extends keyof P ? never : keyof P;
type Named<P, N> = P extends Part | null ? never : N extends keyof P ? P[N] : never;
type Book<P, F, B> = Clip<keyof P & string> &
  Members<{ [N in Names<P[keyof P]>]: Named<P[keyof P], N> }> &
  Members<F> &
  Members<B>;

/** A page a frame, each with a label. It stands at the first page until it is sent to another. */
export const book = <
  P extends Record<string, Page>,
  F extends Parts = Record<never, Part>,
  B extends Parts = Record<never, Part>,
>(
  name: string,
  pages: P,
  more: { front?: F; behind?: B; scripts?: Partial<Record<keyof P, Script | Script[]>> } = {},
): Sym<Book<P, F, B>> => {
  const all = Object.entries(pages);
  const stop: Script = (clip) => clip.stop();
  const book = new Sym<Book<P, F, B>>(
    name,
    all.length,
    [
      ...Object.entries(more.front ?? {}),
      ...all.flatMap(([, page], i) => sheet(page).map(([name, part]): [string, Part] => [name, part.on(i)])),
      ...Object.entries(more.behind ?? {}),
    ],
    Object.fromEntries(all.map(([label], i) => [label, i])),
    more.scripts as Scripts,
  );
  (book.scripts[0] ??= []).unshift(stop);
  return book;
};
