/** How a thing looks while it is in the player's hand. */
import { at, type Move, motion, move, type Parts, type Spot, shape } from '../core';

const GLOW = 'M-50 0a50 50 0 1 0 100 0a50 50 0 1 0 -100 0Z';
const light = {
  along: [0, 0, 0, 0, 0, 50],
  stops: [
    [0, 'rgba(255,252,225,0.95)'],
    [0.6, 'rgba(255,236,140,0.8)'],
    [1, 'rgba(255,214,74,0)'],
  ],
} as const;

/** A circle of warm light, 100 across. */
export const warmLight = (spot: Spot, ...moves: Move[]) => shape(GLOW, light, spot, ...moves);

/**
 * It hangs askew and swings about the pointer, in a glow, so that it never looks worn or put down. `glow` is the middle
 * and the size of the light; `parts` gets the swing for all that it places.
 */
export function lifted(
  name: string,
  [x, y, width, height]: readonly [x: number, y: number, width: number, height: number],
  parts: (swing: Move) => Parts,
) {
  const swing = move(
    [0, 0],
    [0, { turn: 10 }],
    [7, { turn: 15, y: -3 }, -1],
    [14, { turn: 20, y: -6 }, 1],
    [21, { turn: 15, y: -3 }, -1],
    [28, { turn: 10, y: 0 }, 1],
  );
  return motion(name, 28, { ...parts(swing), light: warmLight(at(x, y, [width / 100, height / 100]), swing) });
}
