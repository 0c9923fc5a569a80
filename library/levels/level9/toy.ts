/** The prize: a soft giraffe that sits beside the bell until it is won. */
import { at, cue, motion, move, part, pic, still, stop } from '../../core';
import { RAIL, SHELF_X, sparks } from './tower';

/** About its tummy. */
export const giraffeToy = still('mc_gyrafcopy', { picture: pic('_519', at(-24, -41)) });

const SHELF = at(RAIL + SHELF_X, 115, 1);

const hop = move(
  [SHELF.x, SHELF.y + 22],
  [4, { y: -10, scale: [0.95, 1.17] }, 1],
  [7, { y: 0, scale: [1.25, 0.83] }, -1],
  [10, { scale: 1 }],
);
const across = move([0, 0], [10, {}], [14, { x: 104 }], [22, { x: 202 }, 0.3]);
const upAndDown = move([0, 0], [10, {}], [14, { y: -44 }, 1], [22, { y: 216 }, -0.6]);

/** It hops, and leaps to Velka, whose catch takes it over. Units are the stage's. */
export const leapingToy = motion(
  'gyrafftoycopy2',
  24,
  {
    toy: part(giraffeToy, SHELF, hop, across, upAndDown)
      .keys([10, {}], [15, { turn: 24, scale: 1.25 }], [22, { turn: -8, scale: 1.27 }])
      .on(0, 22),
    ...sparks(SHELF.x, SHELF.y, [-30, -70, -110, -150, 170, 130], 85, [9, 21]),
  },
  { scripts: { 0: stop, 23: [stop, cue('catchToy')] } },
);
