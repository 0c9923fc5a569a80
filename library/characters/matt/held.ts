/** Matt in somebody's arms, drawn with his legs: he plays with what was won at the wheel, or eats it. */
import { again, at, cue, hush, inPass, loop, part, type Script, type Spot, type Sym, sound, stop } from '../../core';
import { Mc_RattletoyS, Mc_TeddybearsofttoyS } from '../../widgets/props';
import { bro_side_baby_eye_blink, bro_side_baby_eye_blinkdown, bro_side_baby_eyevelka } from './eyes';
import { type Pose, type Reach, STARING, swing, whole } from './figure';
import { SUCKING } from './seated';

// ---- he sits and looks

const idle = (eyes: Pose['eyes']): Pose => ({
  eyes,
  nods: swing(25, -2, 0),
  front: {
    reach: { 0: [0, 45, 38, 0], 12: [-0.8, 44, 38.4, 1], 24: [0, 45, 38, 0] },
  },
  back: {
    reach: { 0: [0, 45, -41, 0], 12: [0.8, 44, -41.4, -1], 24: [0, 45, -41, 0] },
  },
});

export const mattnormal1inGpcopy = whole('mattnormal1inGpcopy', 25, idle(bro_side_baby_eye_blink));
export const mattnormal1copy2 = whole('mattnormal1copy2', 25, idle(bro_side_baby_eyevelka));

// ---- he plays with a toy: out in 9 frames, back in 9

const hands = ([near, far]: readonly [Reach, Reach]) => ({ 0: near, 9: far, 18: near });

interface Play {
  toy: Sym;
  /** Where the toy and the wrists are to begin with, and where they go. */
  from: Spot;
  to: Partial<Spot>;
  front: readonly [near: Reach, far: Reach];
  back: readonly [near: Reach, far: Reach];
  backHand?: number;
  scripts?: Pose['scripts'];
}

const play = (name: string, { toy, from, to, front, back, backHand = 4, scripts }: Play) =>
  whole(name, 19, {
    mouth: 2,
    eyes: bro_side_baby_eye_blink,
    gaze: STARING,
    nods: swing(19, -4.5, 0),
    trunk: swing(19, { turn: -1.5 }, { turn: 0 }),
    layers: 'playing',
    thing: { toy12: part(toy, from).keys([9, to], [18, from]) },
    front: { forearm: 1, reach: hands(front) },
    back: { forearm: 3, hand: backHand, reach: hands(back) },
    scripts,
  });

/** Round again without the first frame, so that its sound plays on; the last time he stops and the stall ends. */
const playUntil = (times: number, ...then: Script[]) => again(1, times, stop, ...then, cue('endThisLevel'));

const TEDDY = at(50, -3, 1, { turn: -94 });

export const mattplayteddy = play('mattplayteddy', {
  toy: Mc_TeddybearsofttoyS,
  from: TEDDY,
  to: { x: 27, y: 0, turn: -78, scale: [1.03, 1] },
  front: [
    [-4, 52, 47, 0],
    [20, 31, 47, -20],
  ],
  back: [
    [4, 52, -46, 0],
    [-18, 29, -43, 30],
  ],
  scripts: { 0: loop('teddySound'), 18: playUntil(4, hush('teddySND')) },
});
export const mattplayteddycopy = play('mattplayteddycopy', {
  toy: Mc_TeddybearsofttoyS,
  from: TEDDY,
  to: { x: 46, turn: -92.3 },
  front: [
    [-4, 52, 47, 0],
    [-2, 48, 47, -2],
  ],
  back: [
    [4, 52, -46, 0],
    [2, 48, -46, 2],
  ],
});

/** The rattle is placed by its handle. */
const rattle = (x: number, y: number) => at(x, y, 1.1, { turn: -34, pivot: [11, 10] });

export const mattplayrattle = play('mattplayrattle', {
  toy: Mc_RattletoyS,
  from: rattle(34, 34),
  to: { x: 9, y: 41, turn: -29, scale: [1.03, 1.1] },
  front: [
    [0, 38, 46, -20],
    [35, 16, 52, -30],
  ],
  back: [
    [-6, 36, -38, 40],
    [-12, 24, -42, 52],
  ],
  backHand: 2,
  scripts: { 0: loop('rattleSound'), 18: playUntil(5, hush('rattleSND')) },
});
export const mattplayrattlecopy = play('mattplayrattlecopy', {
  toy: Mc_RattletoyS,
  from: rattle(46, 30),
  to: { x: 40, turn: -32.7 },
  front: [
    [0, 50, 42, -20],
    [2, 44, 42, -22],
  ],
  back: [
    [0, 45, -40, 10],
    [-2, 42, -42, 14],
  ],
});

// ---- he eats: the front hand brings it to his mouth

export const mattnoreaticecream = whole('mattnoreaticecream', 31, {
  mouth: { 0: 2, 4: 8, 16: 0, 22: 2 },
  eyes: bro_side_baby_eye_blinkdown,
  nods: { 9: 2.9, 21: 2.9, 30: 0 },
  trunk: {},
  layers: 'eating',
  front: {
    hand: 8,
    forearm: 1,
    reach: { 0: [-10, 48, 34, -10], 9: [-30, 25, 17, 5], 21: [-30, 25, 17, 5], 30: [-10, 48, 34, -10] },
  },
  scripts: { 13: sound('eatSound'), 30: inPass(2, stop, cue('endThisLevel')) },
});

export const mattnoreatcandycopy2 = whole('mattnoreatcandycopy2', 64, {
  ...SUCKING,
  layers: 'eating',
  front: {
    hand: { 0: 5, 8: 7, 57: 5 },
    forearm: 1,
    reach: { 0: [-10, 48, 34, -10], 8: [-30, 5, 12, 5], 56: [-30, 5, 12, 5], 63: [-10, 48, 34, -10] },
  },
  scripts: {
    8: sound('lollipopSound'),
    57: hush('lollipopSND'),
    63: inPass(2, stop, cue('endThisLevel')),
  },
});
