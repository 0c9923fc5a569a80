/** What stands before the gate, in groups from front to back, so that the family can stand between them. */
import { at, centred, part, pic, still } from '../../core';
import { cornerTree } from '../../widgets/fair';
import { balloonMan } from './balloon-man';
import { bunchOfBalloons } from './balloons';
import { ticketBooth } from './ticket-lady';

/**
 * One tree used twice, its middle near either edge of the scene.
 */
export const cornerTrees = {
  rightTree: part(cornerTree, at(759, 418.9, 0.943)),
  leftTree: part(cornerTree, at(-22.3, 442.2, 0.943)),
};

/**
 * Placed at 0, 0, so its pictures keep scene coordinates.
 */
export const cart = part(
  still('mc_ballongadi', { cart: pic('_250', at(544, 62)), handle: pic('cartHandle', at(660, 246)) }),
  at(0, 0),
);

/**
 * The scene lists this group after the cart, so the man stands between the cart's front and its
 * back.
 */
export const behindTheCart = {
  bMan: part(balloonMan, at(678.5, 218.6, 0.951)),
  backOfCart: pic('_251', at(544, 100)),
  bunch: part(bunchOfBalloons, at(713, 261)),
};

/**
 * The same leaves serve twice, at different sizes and angles.
 */
export const booth = {
  flower: centred('_279', at(150, 328)),
  leaves: centred('_280', at(166, 327, 0.8, { turn: 14 })),
  largeLeaves: centred('_280', at(130, 324, 1, { turn: -6 })),
  flowerBed: pic('_281', at(-10, 300)),
  tGirl: part(ticketBooth, at(134, 222)),
  tree: pic('tewewewewe', at(-10, -10)),
};

/**
 * Listed last in the scene, behind everything.
 */
export const forecourt = pic('vghfhg', at(-8, -4.8, 1.02));
