/** Velka beside the stroller, seen from the front: with empty hands, with both balloon dogs, or with the yellow one. */
import { hanging } from '../../characters/velka/arms';
import { kissLips } from '../../characters/velka/effects';
import { frontShadow, hand } from '../../characters/velka/front-body';
import { frontEyes, mouth, VKeye, VKeyelookhoney, VKeyemattkiss, VKeyethink } from '../../characters/velka/front-face';
import {
  type FrontPose,
  frontGestures,
  frontMoods,
  frontPose,
  frontTalk,
  VK_clap,
  VK_LaughFr,
  VK_NorFrballoon,
  VK_NorFrlookmatt,
  VK_NormalFr,
  VK_sob,
  VK_tense,
  VK_watch,
} from '../../characters/velka/front-poses';
import { moodSounds } from '../../characters/velka/moods';
import { at, book, cue, held, inPass, inStep, motion, part, type Sym, sound, stop } from '../../core';
import { dogballon } from '../../widgets/props';
import { heldDog } from './held-dogs';

// ---- with the dogs: the red one always on the left of the picture

const holdingOut = [
  { upper: 50, fore: 88, hand: 100, page: hand.roundString },
  { upper: 52, fore: 94, hand: 106 },
] as const;
const yellowDog = { right: holdingOut, rightHolds: { yellowDog: heldDog('yellow', 'right') } } satisfies FrontPose;
export const bothDogs = {
  ...yellowDog,
  left: holdingOut,
  leftHolds: { redDog: heldDog('red', 'left') },
} satisfies FrontPose;

const { normal, watch, tense, sob } = frontMoods;
const watchingMatt = { ...normal, ...yellowDog, beat: [9, 19], eyes: VKeyemattkiss } satisfies FrontPose;

/** She is sorry for him for three sways of her head. */
const sorryForMatt = frontPose('VK_NormalFrballooncopy3', {
  ...watchingMatt,
  eyes: frontEyes('velkaSorryForMatt', { gaze: [-3.6, 0.7], worried: true }),
  mouth: mouth.sad,
  head: { turn: -3 },
  scripts: { 19: inPass(3, stop, cue('askForMoveHand')) },
});

/** One way until frame 7, the other way until 21, and back. */
const swaying = <T>(to: (side: number) => T) =>
  [0, -1, 0, 1, 0].map((side, i): [number, T] => [7 * i, to(side)]).filter(([frame]) => frame !== 14);

const playing = frontPose('VK_NormalFrplayballoon', {
  frames: 29,
  eyes: frontEyes('VKeyelookdown', { gaze: [0, 3.4] }),
  mouth: mouth.laugh,
  head: swaying((side) => ({ turn: 4 * side })),
  body: swaying((side) => ({ turn: 1.5 * side })),
  left: swaying((side) => ({ to: [-22 + 14 * side, 112] as const, page: hand.roundString })),
  right: swaying((side) => ({ to: [22 + 14 * side, 112] as const, page: hand.roundString })),
  rightHolds: { yellowDog: part(dogballon, at(-21, -26, 1.55, { mirror: true })) },
});

// ---- the kiss

const kissForMatt = motion('fdddfsfwecopyA', 15, {
  Dlip: part(kissLips, at(0, 0, 1))
    .on(1, 14)
    .keys(
      [1, {}],
      [5, { x: -110, y: -6, scale: 2.4, turn: -12 }],
      [10, { x: -215, y: 14, scale: 3.4, turn: -4 }],
      [12, { x: -250, y: 8, scale: 3.8, alpha: 0.7 }],
      [14, { x: -275, y: 18, scale: 4.2, alpha: 0 }],
    ),
});

const kissing = frontPose('VK_kisslookmatt', {
  frames: 38,
  ...yellowDog,
  beat: [9, 30, 37],
  looks: [
    [0, VKeyemattkiss, inStep(1, 'once')],
    [8, VKeyemattkiss, held(8)],
    [21, VKeyemattkiss, held(0)],
  ],
  mouth: [
    [5, mouth.oh],
    [21, mouth.laugh],
    [34, mouth.smile],
  ],
  head: [
    [9, { turn: -7, x: -3 }],
    [15, {}],
    [21, { turn: 2, x: 0, y: -2 }],
    [30, {}],
    [37, { turn: 0, y: 0 }],
  ],
  body: { turn: -1.5 },
  left: [
    [5, { page: hand.atLips }],
    [9, { upper: -8, fore: -152, hand: -160 }],
    [15, {}],
    [18, { page: hand.offer }],
    [21, { upper: 50, fore: -255, hand: -250 }],
    [30, {}],
    [33, { page: hand.rest }],
    [37, { upper: hanging.upper, fore: hanging.fore - 360, hand: hanging.hand - 360 }],
  ],
  front: {
    kiss: part(kissForMatt, at(-24, -6))
      .on(17, 30)
      .as([17, inStep(0, 'once')]),
  },
  scripts: { 17: sound('kissSound'), 37: [stop, cue('kissDone')] },
});

// ---- with empty hands

const askingMatt = frontTalk('VK_NorFrlookmattdialog', {
  beat: [9, 55, 64],
  line: 'thoseBalloons',
  voice: 'velkaTalk',
  done: 'balloonDiagDone',
  eyes: VKeyemattkiss,
  head: { turn: -3.5 },
  left: [hanging, frontGestures.showing],
  bubble: { to: [70, -130], scale: 1.7 },
});

const turningToGrandpa = frontPose('VK_NorFrballooncopy2', {
  frames: 25,
  looks: [
    [0, VKeye, inStep()],
    [10, VKeyethink, held(0)],
  ],
  head: [
    [6, { y: 2, turn: -2.5 }],
    [10, { y: 0, turn: -6.7 }],
  ],
  body: [
    [6, { scale: [1, 0.98] }],
    [10, { scale: [1, 1.01] }],
  ],
  labels: { fr_loop: 10 },
  scripts: { 24: (clip) => clip.playFrom('fr_loop') },
});

const posed = (pose: Sym) => part(pose, at(0, 0));

const poses = {
  normal: posed(VK_NormalFr),
  laugh: posed(VK_LaughFr),
  watch: posed(VK_watch),
  tense: posed(VK_tense),
  sobbing: posed(VK_sob),
  clap: posed(VK_clap),
  lookBalloon: posed(VK_NorFrballoon),
  lookGrandpa: posed(turningToGrandpa),
  normal1: posed(frontPose('VK_NormalFrballoon', { ...normal, ...bothDogs })),
  seeMatt: posed(frontPose('VK_NormalFrballooncopy4', { ...normal, ...bothDogs, eyes: VKeyelookhoney })),
  watch1: posed(frontPose('VK_NorwatchFrballoon', { ...watch, ...bothDogs })),
  tense1: posed(frontPose('VK_tenseFRballoon', { ...tense, ...bothDogs })),
  sobbing1: posed(frontPose('VK_sobFrballoon', { ...sob, ...bothDogs })),
  playAnim: posed(playing),
  normal2: posed(frontPose('VK_NormalFrballooncopy', { ...normal, ...yellowDog })),
  lookMattBallon: posed(frontPose('VK_NormalFrballooncopy2', watchingMatt)),
  lookMattSad: posed(sorryForMatt),
  watch2: posed(frontPose('VK_NorwatchFrballooncopy3', { ...watch, ...yellowDog })),
  tense2: posed(frontPose('VK_tenseFRballooncopy', { ...tense, ...yellowDog })),
  sobbing2: posed(frontPose('VK_sobFrballooncopy', { ...sob, ...yellowDog })),
  kissAnim: posed(kissing),
  lookMatt: posed(VK_NorFrlookmatt),
  wantBalloonDiag: posed(askingMatt),
};

/** `blank` silences nothing: if she was sobbing, she goes on while she is carried. */
export const velkaByTheStroller = book(
  'Mc_VKstndfrstep3',
  { ...poses, blank: null },
  { behind: { shadow: part(frontShadow, at(0, 246, 2.6)).on(0, 22) }, scripts: moodSounds(poses) },
);
