/** How a thing looks while it is in the player's hand. */
import { at, centred, type Move, motion, move, type Parts, type Spot } from '../core';

/** A circle of warm light, 100 across. */
export const warmLight = (spot: Spot, ...moves: Move[]) => centred('warmLight', spot, ...moves);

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
