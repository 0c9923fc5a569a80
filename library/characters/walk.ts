/** How the figures walk: their legs are one picture, so they rock from foot to foot while they are moved along. */
import { type Key, move, type Spot } from '../core';

/** Little hops to one side and the other over a number of frames; `ground` is how far below the origin the feet are. */
export const strides = (ground: number, frames: number, count = 4) =>
  move(
    [0, ground],
    ...Array.from({ length: count }, (_, i): Key<Partial<Spot>>[] => [
      [Math.round(((i + 0.5) * frames) / count), { turn: i % 2 ? -2.5 : 2.5, y: -0.025 * ground }],
      [Math.round(((i + 1) * frames) / count), { turn: 0, y: 0 }],
    ]).flat(),
  );
