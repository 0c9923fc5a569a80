/** How a thing looks while it is in the player's hand. */
import { at, halo, motion, move, moved, type Parts } from '../core';

/** Where the carried copy of a person or a thing waits until it is picked up. */
export const offStage = at(1100, 240);

const swing = move(
  [0, 0],
  [0, { turn: 10 }],
  [7, { turn: 15, y: -3 }, -1],
  [14, { turn: 20, y: -6 }, 1],
  [21, { turn: 15, y: -3 }, -1],
  [28, { turn: 10, y: 0 }, 1],
);

/** It hangs askew and swings about the pointer, in a warm light, so that it never looks worn or put down. */
export const lifted = (name: string, parts: Parts) => motion(name, 28, { ...moved(parts, swing), halo });
