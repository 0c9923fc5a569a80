/** Matt in somebody's arms, drawn with his legs: he plays with what was won at the wheel, or eats it. */
import { again, at, cue, hush, inPass, loop, motion, part, type Script, sound, stop } from '../../core';
import { bareCandy, dwindlingIceCream, lollipopStick, Mc_RattletoyS, Mc_TeddybearsofttoyS } from '../../widgets/props';
import { bent, RESTING, to } from './arms';
import { bro_side_baby_eye_blink, bro_side_baby_eye_blinkdown, bro_side_baby_eyevelka } from './eyes';
import { type Pose, STARING, whole } from './figure';
import { swing } from './frames';
import { CHEERING } from './gestures';
import { SUCKING } from './seated';

// ---- he sits and looks

const stirring = { reach: swing(25, bent(28, -83, -8), RESTING) };
const idle = (eyes: Pose['eyes']): Pose => ({ eyes, nods: swing(25, -2, 0), front: stirring, back: stirring });

export const mattHeld = whole('mattnormal1inGpcopy', 25, idle(bro_side_baby_eye_blink));
export const mattLooksOn = whole('mattnormal1copy2', 25, idle(bro_side_baby_eyevelka));

/** He laughs with his hands in the air: when he is lifted, and when he has won. */
export const mattCrows = whole('mattnormal1inGpcopy2', 15, {
  eyes: bro_side_baby_eye_blink,
  mouth: 2,
  nods: swing(15, -4.5, 0),
  ...CHEERING(15),
});

// ---- he plays with a toy: out in 9 frames, back in 9

const play = (name: string, game: Pick<Pose, 'front' | 'back' | 'holds'>, scripts?: Pose['scripts']) =>
  whole(name, 19, {
    mouth: 2,
    eyes: bro_side_baby_eye_blink,
    gaze: STARING,
    nods: swing(19, -5, 3),
    trunk: swing(19, { turn: -1.5 }, { turn: 1.5 }),
    ...game,
    scripts,
  });

/** Round again without the first frame, so that its sound plays on; the last time he stops and the stall ends. */
const playUntil = (times: number, ...then: Script[]) => again(1, times, stop, ...then, cue('endThisLevel'));

/** He bounces the teddy on his lap, `lift` high, and it sways as it goes. */
const teddy = (lift: number): Parameters<typeof play>[1] => ({
  front: { reach: swing(19, to(-20, 72 - lift), to(-20, 72)) },
  back: { hand: 3, reach: swing(19, to(36, 72 - lift), to(36, 72)) },
  holds: ({ front }) => ({
    toy12: part(Mc_TeddybearsofttoyS, at(26, -20, 1.05), ...front.level).keys(
      [9, { turn: -lift / 2 }],
      [18, { turn: 0 }],
    ),
  }),
});

export const mattplayteddy = play('mattplayteddy', teddy(18), {
  0: loop('teddySound'),
  18: playUntil(4, hush('teddySND')),
});
export const mattHeldWithTeddy = play('mattplayteddycopy', teddy(8));

/** He shakes the rattle by its handle, through `shake` degrees. */
const rattle = (shake: number): Parameters<typeof play>[1] => ({
  front: { hand: 4, reach: swing(19, bent(64 + shake / 2, 30 + shake / 2), bent(64, 30)) },
  back: { reach: swing(19, bent(26 + shake / 3, -78 - shake / 2), RESTING) },
  holds: ({ front }) => ({
    toy12: part(Mc_RattletoyS, at(2, 0, 1.4, { turn: 204, pivot: [13, 11] }), ...front.grip),
  }),
});

export const mattplayrattle = play('mattplayrattle', rattle(30), {
  0: loop('rattleSound'),
  18: playUntil(5, hush('rattleSND')),
});
export const mattHeldWithRattle = play('mattplayrattlecopy', rattle(8));

// ---- he eats: the front hand brings it to his mouth, and in two passes it is gone

const iceCream = dwindlingIceCream('mattsIceCream', 62, [13, 19, 44]);
const iceCreamEatenUp = motion('mattsIceCreamEatenUp', 62, {
  iceCream: part(iceCream, at(0, -22, 1.35))
    .keys([45, {}], [50, { y: -50 }], [53, { y: -72, scale: 0.3 }])
    .on(0, 52),
});

export const mattnoreaticecream = whole('mattnoreaticecream', 31, {
  mouth: { 0: 2, 4: 8, 16: 6, 22: 2 },
  eyes: bro_side_baby_eye_blinkdown,
  nods: { 9: 2.9, 21: 2.9, 30: 0 },
  trunk: {},
  front: { hand: 4, reach: { 0: to(-2, 66), 9: to(12, 42), 21: to(12, 42), 30: to(-2, 66) } },
  holds: ({ front }) => ({ iceCream: part(iceCreamEatenUp, at(0, 0), ...front.level) }),
  scripts: { 13: sound('eatSound'), 30: inPass(2, stop, cue('endThisLevel')) },
});

const lollipopSuckedUp = motion('mattsLollipop', 128, {
  candy: part(bareCandy, at(0, -38, 0.8))
    .keys([8, {}], [57, { scale: 0.6 }], [72, {}], [112, { y: -48, scale: 0.35 }], [120, { scale: 0.1 }])
    .on(0, 119),
  stick: part(lollipopStick, at(0, -14, 0.8)).keys([122, {}], [127, { alpha: 0 }]),
});

export const mattHeldWithLollipop = whole('mattnoreatcandycopy2', 64, {
  ...SUCKING,
  front: { hand: 4, reach: { 0: to(-6, 60), 8: to(8, 33), 56: to(8, 33), 63: to(-6, 60) } },
  holds: ({ front }) => ({ lollipop: part(lollipopSuckedUp, at(0, 0, 1, { turn: 10 }), ...front.level) }),
  scripts: {
    8: sound('lollipopSound'),
    57: hush('lollipopSND'),
    63: inPass(2, stop, cue('endThisLevel')),
  },
});
