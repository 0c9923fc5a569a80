/** The popcorn in the machine: how it hops in the pot, flies out, and lies on the floor. */
import { at, type Key, motion, numbered, part, type Spot, still } from '../../core';
import { mcpopcorn, mcpopcorn_2, type Piece, pieces } from '../../widgets/popcorn';

const SIZE = 0.186;

/** The rows of the full heap, from the floor up: how many pieces each has, and from where to where they lie. */
const ROWS = [
  [12, -22, 70],
  [13, -49, 69],
  [12, -50, 68],
  [11, -46, 66],
  [8, -38, 62],
  [6, -20, 54],
] as const;

/** The one heap of 62 pieces, the lowest in front. Popping fills it and scooping takes from it. */
const HEAP: Piece[] = ROWS.flatMap(([count, left, right], row) =>
  Array.from({ length: count }, (_, i) => [left + ((right - left) * i) / (count - 1), 77 - row * 9.5] as const),
).map(([x, y], n) => [
  n % 4 === 1 ? mcpopcorn_2 : mcpopcorn,
  x + 2 * Math.sin(n * 5),
  y + 2.5 * Math.sin(n * 2.3),
  n * 137,
]);

const sorted = (by: (x: number, y: number) => number) => [...HEAP].sort((a, b) => by(a[1], a[2]) - by(b[1], b[2]));

/** The scoop comes from the upper left, and leaves a slope. */
function heapOf(name: string, count: number) {
  const left = sorted((x, y) => x + 1.3 * y).slice(-count);
  return still(
    name,
    pieces(
      SIZE,
      HEAP.filter((piece) => left.includes(piece)),
    ),
  );
}
export const fullHeap = heapOf('Symbol1', 62);
export const heapAfterOneScoop = heapOf('Symbol2_1', 51);
export const heapAfterTwoScoops = heapOf('Symbol3', 23);

// ---- flying

/** A leap out of the pot: out past its side, up and down like a thrown ball, and once round. */
function leap([, x, y, turn]: Piece, start: number, end: number, top: number): Key<Partial<Spot>>[] {
  const from = { x: 6.5 + (x - 6.5) * 0.3, y: -16 };
  const widest = 6.5 + Math.sign(x - 12) * (56 + 16 * Math.sin(turn));
  const [rise, fall] = [Math.sqrt(from.y - top), Math.sqrt(y - top)];
  return Array.from({ length: end - start + 1 }, (_, i) => {
    const t = i / (end - start);
    return [
      start + i,
      {
        x: from.x * (1 - t) ** 3 + widest * 3 * t * (1 - t) + x * t ** 3,
        y: top + (t * (rise + fall) - rise) ** 2,
        turn: turn + Math.sign(x - 6.5) * 360 * (t - 1),
        scale: SIZE * Math.min(1, 0.5 + t * 4),
      },
    ];
  });
}

/** By which frame of the popping how many pieces have landed. */
const LANDED = [
  [20, 0],
  [21, 6],
  [26, 10],
  [31, 14],
  [36, 21],
  [43, 26],
  [50, 36],
  [57, 46],
  [64, 57],
  [71, 62],
] as const;

function landingOf(nth: number) {
  const next = LANDED.findIndex(([, count]) => count >= nth);
  const [[from, before], [to, after]] = [LANDED[next - 1]!, LANDED[next]!];
  return Math.ceil(from + ((to - from) * (nth - before)) / (after - before));
}

/** Every piece of the heap leaps to its own place, from the middle of the floor outwards and upwards. */
const byLanding = sorted((x, y) => Math.abs(x - 15) * 0.3 - y);
export const growingHeap = numbered(
  'piece',
  HEAP.map((piece, n) => {
    const end = landingOf(byLanding.indexOf(piece) + 1);
    const start = end - 13 - (n % 4);
    const flight = leap(piece, start, end, -38 - ((n * 7) % 26));
    return part(piece[0], at(0, 0))
      .on(start, 78)
      .keys(...flight);
  }),
);

/** Six pieces that spill over the pot's front, one after the other, round and round. */
export const spilling = motion(
  'fgfmgf',
  10,
  numbered(
    'piece',
    [-24, 30, -6, 40, -16, 16].map((x, n) => {
      const fall = Array.from({ length: 10 }, (_, frame): [number, Spot] => {
        const age = ((frame + n * 1.7) % 10) / 10;
        const spot = { turn: age * 360 + n * 70, alpha: Math.min(1, (1 - age) * 6) };
        return [frame, at(6.5 + (x - 6.5) * (0.7 + age * 0.5), -20 - 30 * age + 110 * age ** 2, SIZE, spot)];
      });
      return part(n % 3 ? mcpopcorn : mcpopcorn_2, at(0, 0)).steps(...fall);
    }),
  ),
);

/** Some fly right out, from behind the roof to either side, and bounce off the counter before they are gone. */
export const strays = numbered(
  'stray',
  Array.from({ length: 36 }, (_, n) => {
    const start = 8 + Math.round(n * 1.1);
    const [across, up] = [(n % 2 ? 1 : -1) * (175 + 70 * Math.sin(n * 1.9)), 300 + 80 * Math.cos(n * 2.7)];
    const flight = Array.from({ length: 31 }, (_, i): [number, Spot] => {
      const t = i / 25;
      const y = t <= 1 ? -70 - up * t + (up + 172) * t ** 2 : 102 - 18 * Math.sin((t - 1) * 12);
      const size = SIZE * Math.min(1.15, (1.24 - t) * 8);
      return [start + i, at(6 + across * t, y, size, { turn: across * t * 3 })];
    });
    return part(n % 3 ? mcpopcorn : mcpopcorn_2, at(0, 0))
      .on(start, start + 30)
      .steps(...flight);
  }),
);

const hop = ([kind, x, y, turn, scale = SIZE]: Piece, raised: Partial<Spot>) =>
  part(kind, at(x, y, scale, { turn })).keys([4, raised], [8, { x, y, turn }]);

/** Four pieces that hop at the rim of the pot. */
export const hopping = motion('bjkkjh', 9, {
  first: hop([mcpopcorn, 20.7, 3.1, -68.8, 0.144], { x: 24.7, y: -3.2, turn: 4.2 }),
  second: hop([mcpopcorn, 7.2, 0.2, 8.4], { x: 13.2, y: -4.8, turn: -37.5 }),
  third: hop([mcpopcorn_2, -4.9, -1.9, -175.5], { x: -6.3, y: -8.3 }),
  fourth: hop([mcpopcorn, -16.5, 0.7, -39.6], { y: -3.3, turn: -10.6 }),
});
