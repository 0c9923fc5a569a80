/** Where something stands in its parent: the point where its pivot lands, then scale, turn and slant about that point. */
export interface Spot {
  x: number;
  y: number;
  /** One factor, or one for each direction. */
  scale?: number | readonly [x: number, y: number];
  /** Degrees, clockwise. */
  turn?: number;
  /** In place of `turn`: degrees by which the upright and the sideways direction turn. */
  skew?: readonly [upright: number, sideways: number];
  /** The point, in the thing's own units, that is placed; its origin if left out. */
  pivot?: readonly [x: number, y: number];
  /** Flipped left to right, before it is turned. */
  mirror?: boolean;
  alpha?: number;
}

export const at = (
  x: number,
  y: number,
  scale: Spot['scale'] = 1,
  more: Omit<Partial<Spot>, 'x' | 'y'> = {},
): Spot => ({
  x,
  y,
  scale,
  ...more,
});

/** A value at a frame. It is reached in equal steps, or with an ease from -1 (slow start) to 1 (slow end), or at once. */
export type Key<V> = readonly [frame: number, value: V, pace?: number | 'cut'];

/** A motion of a whole group about one point, added to the places of all parts that share it. */
export interface Move {
  pivot: readonly [x: number, y: number];
  keys: Key<Partial<Spot>>[];
}

export const move = (pivot: Move['pivot'], ...keys: Key<Partial<Spot>>[]): Move => ({ pivot, keys });

/** A spot as a row of numbers, so that it can be interpolated. These are their places in the row. */
type Numbers = readonly number[];
export const X = 0;
export const Y = 1;
export const SCALE_X = 2;
export const SCALE_Y = 3;
export const UPRIGHT = 4;
export const SIDEWAYS = 5;
const PIVOT_X = 6;
const PIVOT_Y = 7;
const ALPHA = 8;

export type Matrix = readonly [a: number, b: number, c: number, d: number, e: number, f: number];

export function numbers({ x, y, scale = 1, turn = 0, skew = [turn, turn], pivot = [0, 0], mirror, alpha = 1 }: Spot) {
  const [scaleX, scaleY] = typeof scale === 'number' ? [scale, scale] : scale;
  return [x, y, mirror ? -scaleX : scaleX, scaleY, skew[0], skew[1], pivot[0], pivot[1], alpha];
}

const radians = Math.PI / 180;

export function matrixOf(n: Numbers): Matrix {
  const a = Math.cos(n[SIDEWAYS]! * radians) * n[SCALE_X]!;
  const b = Math.sin(n[SIDEWAYS]! * radians) * n[SCALE_X]!;
  const c = -Math.sin(n[UPRIGHT]! * radians) * n[SCALE_Y]!;
  const d = Math.cos(n[UPRIGHT]! * radians) * n[SCALE_Y]!;
  const [px, py] = [n[PIVOT_X]!, n[PIVOT_Y]!];
  return [a, b, c, d, n[X]! - px * a - py * c, n[Y]! - px * b - py * d];
}

const times = (m: Matrix, n: Matrix): Matrix => [
  m[0] * n[0] + m[2] * n[1],
  m[1] * n[0] + m[3] * n[1],
  m[0] * n[2] + m[2] * n[3],
  m[1] * n[2] + m[3] * n[3],
  m[0] * n[4] + m[2] * n[5] + m[4],
  m[1] * n[4] + m[3] * n[5] + m[5],
];

function ease(t: number, pace: number): number {
  return pace > 0 ? t * ((2 - t) * pace + 1 - pace) : t * (t * -pace + 1 + pace);
}

/** The values at one frame of a row of keys; each key names only what changes. */
function between(start: Spot, keys: readonly Key<Partial<Spot>>[], frame: number): Numbers {
  let from = 0;
  let last = start;
  for (const [at, change, pace = 0] of keys) {
    const next = { ...last, ...change };
    if (change.turn !== undefined && !change.skew) delete next.skew;
    if (frame < at) {
      const before = numbers(last);
      if (pace === 'cut') return before;
      const t = ease((frame - from) / (at - from), pace);
      return numbers(next).map((value, i) => before[i]! + (value - before[i]!) * t);
    }
    from = at;
    last = next;
  }
  return numbers(last);
}

/** How many numbers a frame takes in a baked table: the matrix and the opacity. */
export const ROW = 7;

/** A table with the place at each frame. */
export function bake(frames: number, spot: Spot, keys: readonly Key<Partial<Spot>>[], moves: readonly Move[]) {
  const table = new Float32Array(frames * ROW);
  for (let frame = 0; frame < frames; frame++) {
    const own = between(spot, keys, frame);
    let matrix = matrixOf(own);
    let alpha = own[ALPHA]!;
    for (const { pivot, keys } of moves) {
      const shift = between({ x: 0, y: 0, pivot }, keys, frame).slice();
      shift[X]! += pivot[0];
      shift[Y]! += pivot[1];
      matrix = times(matrixOf(shift), matrix);
      alpha *= shift[ALPHA]!;
    }
    table.set([...matrix, alpha], frame * ROW);
  }
  return table;
}
