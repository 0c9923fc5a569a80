/** The joker, who rides to and fro on his rail. */
import { at, motion, move, part, pic, still } from '../../core';
import { balloon } from './balloon';

/** Its origin is what the player aims at. */
const face = still('mc_jokerface', {
  face: pic('_501', at(-47, -58.7, 0.297)),
  capAndCollar: pic('_502', at(-67.4, -72.8, 0.445)),
});
const pole = still('mc_balloonstand', { pole: pic('_503', at(-28, -64, 0.445)) });

/** The frames at which he is at the right, at the left, and back in the middle. */
type Swing = readonly [right: number, left: number, back: number];

/** So many swings, from a frame on. */
export const swinging = ([right, left, back]: Swing, ...starts: number[]) =>
  move(
    [0, 0],
    ...starts.flatMap((start) => [
      [start, { x: 0 }] as const,
      [start + right, { x: 63 }] as const,
      [start + left, { x: -65 }] as const,
      [start + back, { x: 0 }] as const,
    ]),
  );

const head = (swing: Swing) => ({
  face: part(face, at(0.6, 12.5), swinging(swing, 0)),
  pole: part(pole, at(0.6, -2.3), swinging(swing, 0)),
});

/** Where the balloon's neck sits on the pole, from the joker's origin. */
export const TAP = at(0.6, -59.5);

const SLOW: Swing = [19, 59, 79];
export const QUICK: Swing = [13, 40, 54];

export const joker = motion(
  'Mc_JokerballoonAcopy',
  80,
  // the balloon lies in front, so that its water comes down over him
  { balloon: part(balloon, TAP, swinging(SLOW, 0)), ...head(SLOW) },
  { scripts: { 79: (clip) => clip.playFrom(0) } },
);

export const tutorialJoker = motion('Mc_JokerballoonAtuto', 55, head(QUICK));
