/** The prize: a soft giraffe that sits beside the bell until it is won. */
import { at, cue, motion, move, part, pic, still, stop } from '../../core';

/** About its tummy. */
export const giraffeToy = still('mc_gyrafcopy', { picture: pic('_519', at(-24, -41)) });

const SHELF = at(329, 116, 0.92);

const hop = move(
  [SHELF.x, SHELF.y + 20],
  [4, { y: -10, scale: [0.95, 1.17] }, 1],
  [7, { y: 0, scale: [1.25, 0.83] }, -1],
  [10, { scale: 1 }],
);
const across = move([0, 0], [10, {}], [14, { x: 90 }], [22, { x: 197 }, 0.3]);
const upAndDown = move([0, 0], [10, {}], [14, { y: -20 }, 1], [22, { y: 206 }, -0.6]);

/** It hops, and leaps to Velka, whose catch takes it over. Units are the stage's. */
export const leapingToy = motion(
  'gyrafftoycopy2',
  24,
  {
    toy: part(giraffeToy, SHELF, hop, across, upAndDown)
      .keys([10, {}], [15, { turn: 24, scale: 1.1 }], [22, { turn: -8, scale: 1.2 }])
      .on(0, 22),
  },
  { scripts: { 0: stop, 23: [stop, cue('catchToy')] } },
);
