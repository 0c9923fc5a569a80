/** Grandpa on the dunk chair: waiting in his vest and in the raincoat, drenched, cheering, and grumbling at a miss. */
import { at, book, cue, held, here, part, sound, stop } from '../../core';
import { grandpasLines, says } from '../../text/lines';
import { type Bend, eyes, fromTheFront, lips, onThighs, type Pose } from './grandpa-front';
import { drench, dripping } from './water';

export const grandpasSeat = { x: 159.8, y: 335, scale: 0.48 };

/**
 * Frame 24 is the last of the 25 in the waiting poses, and the head is back at rest there, so a
 * repeat starts without a jump.
 */
const swaying: Pose = {
  head: [
    [12, { turn: -2.5, y: -1 }],
    [24, { turn: 0, y: 0 }],
  ],
};
const tense: Pose = { ...swaying, looks: [[0, eyes.tense]], mouth: [[0, lips.tense]] };
const laughing: Pose = { looks: [[0, eyes.laughing]], mouth: [[0, lips.open]] };
/**
 * Dividing by the seat's scale cancels it: 1 / 0.48 is about 2.08, so the drops keep their stage
 * size on him.
 */
const wet = { drips: part(dripping, at(0, 62, 1 / grandpasSeat.scale)) };

export const waitsInVest = fromTheFront('mc_grandpanormalseatfrshirt', 25, { ...swaying, wears: 'vest' });
export const waitsInCoat = fromTheFront('mc_grandpanormalseatfrcopy', 25, swaying);

const onBelly: Bend = [27, -84, -8];
/**
 * Slightly wider and lower. As the trunk scales about the seat, he bobs without leaving the chair.
 */
const shaken = { scale: [1.015, 0.975] } as const;
/**
 * The arms do not change, but they must be given: the jointed body follows the trunk, while the
 * one-piece body would stay still under a shaking head.
 */
const laughs = fromTheFront('mc_grandpalaughseatfr', 15, {
  ...laughing,
  head: [
    [7, { turn: -4, y: -3 }],
    [14, { turn: 0, y: 0 }],
  ],
  trunk: [
    [3, shaken],
    [7, { scale: 1 }],
    [10, shaken],
    [14, { scale: 1 }],
  ],
  arms: [[0, onBelly]],
  front: wet,
});

/**
 * The forearm ends at 48 + 92 = 140 degrees from hanging, well above the shoulder, with the hand
 * open.
 */
const handsUp: Bend = [48, 92, 10];
/**
 * The 5 given to `drench` is also the frame of the pop and of the round mouth, so these must be
 * moved together. The arms rest until frame 6 and are up by 13. The last frame stops the pose
 * before it reports that it is done.
 */
const drenched = fromTheFront('mc_grandpawaterfallseatfr', 27, {
  ...drench(grandpasSeat, 5, 190, 0.92),
  looks: [
    [0, eyes.up, held(0)],
    [10, eyes.laughing],
  ],
  mouth: [
    [0, lips.calm],
    [5, lips.round],
    [12, lips.open],
  ],
  head: [
    [9, { y: -2 }],
    [12, { y: 10, scale: [1.03, 0.95] }],
    [18, {}],
    [22, { y: 0, scale: 1, turn: -5 }],
    [26, { turn: 0 }],
  ],
  arms: [
    [0, onThighs],
    [6, onThighs],
    [13, handsUp, 1],
    [18, [56, 76, -10]],
    [26, handsUp],
  ],
  scripts: { 5: sound('ballonPop'), 10: sound('splash2'), 23: cue('waterSpilt'), 26: [stop, cue('grandpaWaterDone')] },
});

/**
 * The arms end as `laughs` holds them. Between 26 and 31 the forearm goes from 114 degrees to -57,
 * so the hands close at frame 29, halfway.
 */
const cheers = fromTheFront('mc_grandpayeeeeseatfr', 32, {
  ...laughing,
  head: [
    [4, { turn: 3, y: 4 }],
    [11, { turn: -5, y: -2 }],
    [17, { turn: 4 }],
    [24, { turn: -4 }],
    [31, { turn: 0, y: 0 }],
  ],
  arms: [
    [0, handsUp],
    [4, [40, 104, 10]],
    [11, [122, 34, 6], 1],
    [17, [104, 50, 10]],
    [21, [122, 34, 6]],
    [26, [30, 84, 0]],
    [31, onBelly],
  ],
  front: wet,
  scripts: { 4: sound('geandpaYeah'), 31: [stop, cue('yeeDone')] },
});

const shrug: Bend = [18, 112, -18];
/**
 * Arms, head and lips are back at rest on frame 31, matching the calm waiting pose. The tense eyes
 * are held on frame 0, so they do not blink while he speaks.
 */
const grumbles = fromTheFront('mc_grandpacomeonseatfr', 32, {
  looks: [
    [0, eyes.ahead],
    [4, eyes.tense, held(0)],
    [28, eyes.ahead],
  ],
  mouth: [
    [0, lips.tense],
    [9, lips.open],
    [12, lips.round],
    [16, lips.tense],
    [19, lips.open],
    [23, lips.tense],
    [31, lips.calm],
  ],
  head: [
    [9, { turn: 3, y: 5 }],
    [16, { turn: -5, y: 0 }],
    [23, {}],
    [31, { turn: 0 }],
  ],
  arms: [
    [0, onThighs],
    [10, shrug, 1],
    [23, shrug],
    [31, onThighs],
  ],
  front: {
    line: says(grandpasLines, 'comeOn', { from: [60, -190], to: [92, -206], scale: 2.3, frames: [9, 23, 31] }),
  },
  scripts: { 9: sound('grandpaOhComeOn'), 31: [stop, cue('comeDone')] },
});

/**
 * `normal` and `tense` have him in his vest, and the same names with a 1 in the raincoat. The four
 * reactions exist in the raincoat alone, since `fromTheFront` falls back to it.
 */
export const seatedGrandpa = book('Mc_Grandpaseatfront', {
  normal: here(waitsInVest),
  tense: here(fromTheFront('mc_grandpanortenseseatfrshirt', 25, { ...tense, wears: 'vest' })),
  normal1: here(waitsInCoat),
  tense1: here(fromTheFront('mc_grandpanormalseatfrtense', 25, tense)),
  laugh: here(laughs),
  waterAnim: here(drenched),
  yeeAnim: here(cheers),
  comeDiag: here(grumbles),
  blank: null,
});
