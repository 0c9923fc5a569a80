/** Grandpa standing alone: idle, in his moods, clapping and talking. He faces right; his containers show him mirrored. */
import { at, cue, move, part, shape, stop } from '../../core';
import { grandpasLines, okLine, says, trainQuestions } from '../../text/lines';
import type { Arm, ArmPose } from './arm';
import { lifted, standing } from './figure';

// ---- idle and in his moods

export const GPstandnormalstep1 = standing('GPstandnormalstep1', 25);
export const grandpaLooksAtVelka = standing('GPstandnormalstep1copy', 25, { gaze: 'atVelka' });
export const GPstandnorlookgirl = grandpaLooksAtVelka.copy('GPstandnorlookgirl');
export const grandpaLooksAtMatt = standing('GPstandnorlookgirlcopy', 25, { gaze: 'atMatt' });

/** His face is small on the stage: that he scratches his head tells from afar that he waits. */
const scratchingHisHead: Arm = [
  [0, { shoulder: -140, elbow: -84, wrist: -24 }],
  [12, { wrist: -44 }],
  [24, { wrist: -24 }],
];
export const GPstandtensestep1 = standing('GPstandtensestep1', 25, { face: 'tense', near: scratchingHisHead });
export const GPstandnorstep3entrytctense = GPstandtensestep1.copy('GPstandnorstep3entrytctense');
export const GPstandsad = standing('GPstandsad', 25, { face: 'sad', near: scratchingHisHead });

const squashed = { scale: [1.012, 0.982] } as const;

/** Ho, ho: he holds his belly, and it shakes him from head to foot. */
export const GPstandlaughstep1 = standing('GPstandlaughstep1', 14, {
  face: 'laughing',
  nod: [
    [0, -3],
    [6, -6],
    [13, -3],
  ],
  near: { shoulder: -24, elbow: 86, wrist: 10, hand: 'flat' },
  moves: [move([0, 279], [3, squashed], [6, { scale: 1 }], [10, squashed], [13, { scale: 1 }])],
});

/** From apart to together and back, in one clap. */
const clapping = (apart: ArmPose, together: ArmPose): Arm => [
  [0, apart],
  [9, together, -0.8],
  [18, apart, 0.6],
];
const SPARKS = 'M-6,-118 l-11,-6 M-8,-103 l-12,1 M60,-122 l11,-6 M62,-107 l12,1';

export const grandpaClaps = standing('GPstandnormalstepcalp', 19, {
  face: 'glad',
  inFront: 'both',
  near: clapping({ shoulder: -14, elbow: 134, wrist: 36, hand: 'edge' }, { shoulder: 20, elbow: 96, wrist: 50 }),
  far: clapping(
    { shoulder: 46, elbow: -152, wrist: -48, hand: 'edge', flip: true },
    { shoulder: 25, elbow: -133, wrist: -56 },
  ),
  front: { sparks: shape(SPARKS, { stroke: '#FFD24A', width: 4.5 }).on(9, 11) },
});

// ---- talking

export const grandpaSaysGoodMorning = standing('GPstandtalktovelkastep1', 86, {
  gaze: 'atVelka',
  talk: {
    beats: [9, 76, 85],
    voice: 'grandpaGoodMorning',
    speaksAt: 13,
    line: (frames) => says(grandpasLines, 'goodMorning', { from: [61, -223.2], to: [72, -218], scale: 1.8, frames }),
  },
  scripts: { 85: [stop, cue('morningDiagDone')] },
});

export const grandpaAsksMatt = standing('GPstandnorstep4lookmatt', 65, {
  gaze: 'atMatt',
  talk: {
    beats: [10, 54, 64],
    turn: 7.9,
    speaksAt: 13,
    line: (frames) =>
      says(trainQuestions, 'question', { from: [-40, -230], to: [-66, -240], scale: 1.7, mirror: false, frames }),
  },
  scripts: { 64: [stop, cue('diagDone')] },
});

// never seen in play

export const grandpaSaysGood = standing('GPstandtalktovelka01copy', 45, {
  gaze: 'aside',
  talk: {
    beats: [10, 34, 44],
    turn: 5.7,
    line: (frames) => says(grandpasLines, 'good', { from: [68.6, -192.2], to: [72, -200], scale: 1.7, frames }),
  },
  scripts: { 44: stop },
});

export const grandpaSaysOk = standing('GPstandtalktovelka01ok', 40, {
  gaze: 'aside',
  talk: {
    beats: [9, 29, 39],
    turn: 5.7,
    line: () =>
      part(okLine, at(-74.8, -239.5, 0.198, { mirror: true, turn: -1, alpha: 0 }))
        .keys([13, { x: -172, y: -276, scale: 1.19, alpha: 1 }])
        .on(0, 38),
  },
  scripts: { 39: stop },
});

export const grandpaAsksAgain = standing('GPstandnormalstep03Dandelionsflower', 92, {
  talk: {
    beats: [11, 79, 91],
    turn: 7.9,
    speaksAt: 14,
    line: () =>
      part(trainQuestions, at(-64.2, -264.7, 0.198, { turn: 1, alpha: 0 }))
        .keys([4, {}], [14, { x: -159, y: -241.4, scale: 0.99, alpha: 1 }])
        .on(4, 78),
  },
  scripts: { 91: stop },
});

// ---- carried: he hangs at the pointer with his hands up and his legs dangling

export const carriedGrandpa = lifted('GPstandnormalstep1p', 2, {
  face: 'glad',
  nod: -5,
  near: { shoulder: -28, elbow: -128, wrist: -4, hand: 'waving' },
  far: { shoulder: 36, elbow: 122, wrist: 4, hand: 'waving' },
  scripts: { 0: stop },
});
