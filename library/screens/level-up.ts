/*
 * Assembles the panel that follows a finished level: an arched heading, Velka's portrait in a
 * round window, three buttons and a padlock. `LevelUp` holds it in its starting state, with the
 * panel about 500 above its place and the dark sheet fully transparent. Nothing here lowers the
 * one or fades in the other.
 */
import { frontMoods, frontPose } from '../characters/velka/front-poses';
import { at, book, motion, type Parts, part, pic, shape, still, stop } from '../core';
import { homeButton, nextButton, replayButton } from '../widgets/buttons';
import { behindLevelUp } from '../widgets/dimmers';

// ---- the padlock over the next button: it springs open, hops off and is gone

const opening = motion(
  'padlockOpens',
  16,
  {
    lock: pic('MC_LockOpen', at(-27.4, -40.5, 0.756)).keys(
      [2, { y: -50 }, 1],
      [5, { y: -40.5 }, -1],
      [15, { y: -62, alpha: 0 }],
    ),
  },
  { scripts: { 15: stop } },
);
/**
 * Page `unlock` plays the opening once and stops on frame 15, where the lock has faded to nothing
 * and no longer hides the button behind it.
 */
const MC_Lock_Next = book('MC_Lock_Next', {
  lock: pic('MC_Lock', at(-21, -25.9, 0.756)),
  unlock: part(opening, at(0, 0)),
});

// ---- the heading, each letter one stroke of the pen

const L = 'M-8 -34V0H9';
const E = 'M9 -34H-8V0H9M-8 -17H6';
const V = 'M-11 -34L0 0L11 -34';
const U = 'M-10 -34V-11A10 11 0 0 0 10 -11V-34';
const P = 'M-8 0V-34H0A9.5 9.5 0 0 1 0 -14H-8';

/**
 * Stroke, x, foot line and turn. The feet are highest at the middle letter, 77 with turn 0, and
 * the tilt grows by 3 degrees a letter to either side, which bends the word into an arch.
 */
const letters = [
  [L, 356, 86, -9],
  [E, 387, 81, -6],
  [V, 419, 78, -3],
  [E, 452, 77, 0],
  [L, 482, 78, 3],
  [U, 522, 82, 6],
  [P, 554, 87, 9],
] as const;
/**
 * The colour is part of each name, so the two layers can be spread into one panel without the
 * second replacing the first. The gold stroke of 9 lies over the dark one of 17.5 and leaves a rim
 * of 4.25 on either side.
 */
const written = (colour: string, width: number): Parts =>
  Object.fromEntries(
    letters.map(([letter, x, y, turn], i) => [
      `letter${i}${colour}`,
      shape(letter, { stroke: colour, width }, at(x, y, 1, { turn })),
    ]),
  );

// ---- the panel

const beaming = frontPose('velkaBeams', { ...frontMoods.laugh, frames: 1 });
const portrait = still('Symbol3_1', { velka: part(beaming, at(0.5, 3.1, 0.591)) });
const porthole = shape('M-79 0A79 79 0 1 0 79 0A79 79 0 1 0 -79 0Z', '#000', at(454.8, 255));

const levelUpPanel = still('Symbolmug001', {
  ...written('#FFD24A', 9),
  ...written('#8E1F57', 17.5),
  plaque: pic('headingPlaque', at(297, 4)),
  lockMC: part(MC_Lock_Next, at(621.4, 388, 0.762, { pivot: [0.5, 0.5] })),
  BtnHome: part(homeButton, at(312.3, 415.8, 1, { pivot: [59.1, 57.3] })),
  BtnReplay: part(replayButton, at(455.3, 416.4, 1, { pivot: [51.1, 49] })),
  BtnNext: part(nextButton, at(597.8, 416.9, 1, { pivot: [57, 55.1], turn: -5.9 })),
  picture: part(portrait, at(453.7, 302.5)).inside(porthole),
  window: pic('_593', at(369.8, 170.8, 0.445)),
  panel: pic('fhjnhjj', at(101.5, 75.1, 0.826)),
});

/** Drops in over a finished level and darkens it. */
export const LevelUp = still('LevelUp', {
  mc: part(levelUpPanel, at(0.3, -499.7, 0.876, { pivot: [0.3, 0.3] })),
  alphaPatch: part(behindLevelUp, at(0.1, 0.2, [1.02, 1.044], { pivot: [0.1, 0.2], alpha: 0 })),
});
