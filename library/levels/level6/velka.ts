/** Velka at the popcorn stall: she asks, blows a kiss, eats and praises what she eats. */
import { hanging } from '../../characters/velka/arms';
import { blownKiss, hearts } from '../../characters/velka/effects';
import { hand } from '../../characters/velka/front-body';
import { frontEyes, laughingEyes, longTalk, mouth, VKeye, VKeyemattkiss } from '../../characters/velka/front-face';
import {
  frontFigure,
  frontGestures,
  frontMoods,
  frontPose,
  frontTalk,
  lookingUp,
  VK_clap,
  VK_LaughFr,
  VK_NorFrballoon,
  VK_NormalFr,
  VK_sob,
  VK_tense,
  VK_watch,
  velkaLooksAtMatt,
} from '../../characters/velka/front-poses';
import { moodBook, onPage } from '../../characters/velka/moods';
import { at, cue, held, hush, inPass, inStep, loop, part, sendParent, sound, still, stop } from '../../core';
import { flyingUp, hurrayCheer } from '../../text/cheers';
import { area } from '../../widgets/hands';
import { mcpopcorn } from '../../widgets/popcorn';
import { Mc_Popcornboxvelka } from './box';

/**
 * Used with `VKeye` and with `laughingEyes` alike, so frame 8 has to show shut eyes in both.
 */
const shut = held(8);

/**
 * The voice starts on the first beat, 9, and is hushed on the second, 70. Whoever moves the beats
 * must move these two scripts as well.
 */
const asksForPopcorn = frontTalk('VK_NormalFrseatDialogcopy', {
  beat: [9, 70, 79],
  line: 'popcorns',
  done: 'diagDone',
  talksWith: longTalk,
  right: [hanging, frontGestures.showing],
  bubble: { from: [20, -160], to: [40, -204], scale: 1.75 },
  scripts: { 9: sound('velkaTalk'), 70: hush('velkaTalkSND') },
});

/**
 * At frame 17 the sound, the laughing eyes and the flying kiss start together, and a frame later
 * the hand opens from the lips. The angles of the forearm keep falling, -160, -242, -340, so that
 * it goes on round. An end of -340 looks the same as 20, but writing 20 would swing the arm all
 * the way back.
 */
const blowsKiss = frontPose('VK_kiss', {
  frames: 38,
  looks: [
    [5, VKeye, held(5)],
    [7, VKeye, shut],
    [17, laughingEyes, shut],
    [33, VKeye, held(0)],
  ],
  mouth: [
    [6, mouth.oh],
    [20, mouth.laugh],
    [33, mouth.smile],
  ],
  head: [
    [9, { turn: 7, y: 5 }],
    [15, {}],
    [21, { turn: -4, y: 0 }],
    [30, {}],
    [37, { turn: 0 }],
  ],
  // the forearm goes once round: up across her body, out over the top, and down
  right: [
    [4, { page: hand.atLips }],
    [9, { upper: 2, fore: -160, hand: -152 }],
    [15, {}],
    [18, { page: hand.offer, over: true }],
    [21, { upper: 52, fore: -242, hand: -250 }],
    [30, {}],
    [34, { page: hand.rest, over: false }],
    [37, { upper: 25, fore: -340, hand: -330 }],
  ],
  front: {
    kiss: part(blownKiss, at(6, 0, 0.36))
      .as([17, inStep(0, 'once')])
      .on(17, 30)
      .keys([17, {}], [23, { x: 84, y: -10 }], [30, { x: 200, y: -110 }]),
  },
  scripts: { 17: sound('kissSound'), 37: [stop, cue('kissDone')] },
});

// ---- with her popcorn: one hand holds the box, the other eats and talks

const withBox = {
  left: { upper: 48, fore: -6, hand: -62, page: hand.roundBox },
  leftHolds: { box: part(Mc_Popcornboxvelka, at(31, -10, 1.08)) },
  right: { upper: 24, fore: -30, hand: -66, page: hand.roundBox },
} as const;

const eyesOnPopcorn = frontEyes('eyesOnPopcorn', { gaze: [0, 4] });
/**
 * First and last key of the arm in `eats`, and the first in `saysItsTasty`. So the eating repeats
 * without a jump, and the praise starts where the eating stops.
 */
const inTheBox = { upper: 36, fore: -100, hand: -92, page: hand.pinch };

/**
 * `withBox` is spread first, so that the `right` given below replaces its resting arm. The piece
 * travels with the hand, reaches the mouth at 7, shrinks and is gone when the mouth closes at 9.
 * Chewing and its sound start at 20. On the third pass the last frame stops, hushes the sound and
 * sends the parent on to `niceDiag`.
 */
const eats = frontPose('VK_NorFrpopcorneating', {
  ...withBox,
  frames: 38,
  looks: [
    [0, eyesOnPopcorn, held(0)],
    [4, VKeye, held(0)],
    [10, laughingEyes, shut],
    [32, eyesOnPopcorn, held(0)],
  ],
  mouth: [
    [3, mouth.speak],
    [9, mouth.smile],
    [20, mouth.chew],
    [24, mouth.smile],
    [28, mouth.chew],
    [32, mouth.smile],
  ],
  head: [
    [8, { turn: 3, y: 5 }],
    [17, { turn: -1, y: 0 }],
    [24, { turn: -3, y: 2 }],
    [30, { turn: 2 }],
    [37, { turn: 0, y: 0 }],
  ],
  right: [
    [0, inTheBox],
    [7, { upper: -8, fore: -166, hand: -150 }],
    [10, {}],
    [15, { page: hand.roundBox }],
    [18, withBox.right],
    [31, {}],
    [34, { page: hand.pinch }],
    [37, inTheBox],
  ],
  rightHolds: {
    piece: part(mcpopcorn, at(-20, -4, 0.213))
      .on(0, 8)
      .keys([7, { x: -11, y: -19 }], [8, { y: -21, scale: 0.15 }]),
  },
  scripts: { 20: loop('eatSound'), 37: inPass(3, stop, hush('eatSND'), sendParent('niceDiag')) },
});

/**
 * The hand leaves the box at 9, explains from the first beat, 15, to the second, 76, and is back
 * on the box at 84. That is the arm with which `laughsWithPopcorn` begins, so the two join up.
 */
const saysItsTasty = frontTalk('VK_Sayitsnice', {
  ...withBox,
  beat: [15, 76, 84],
  line: 'tasty',
  voice: 'velkaTasty',
  speaksAt: 16,
  done: 'niceDone',
  bubble: { start: 6, from: [20, -160], to: [40, -204], scale: 1.75 },
  looks: [
    [0, VKeye, held(0)],
    [4, laughingEyes, shut],
    [15, VKeye],
  ],
  head: [
    [8, { turn: -6 }],
    [15, { turn: 5 }],
    [76, {}],
    [84, { turn: 0 }],
  ],
  right: [
    [0, inTheBox],
    [3, {}],
    [9, { page: hand.explain }],
    [15, { upper: 48, fore: 122 }],
    [76, {}],
    [80, { page: hand.roundBox }],
    [84, withBox.right],
  ],
});

/**
 * The order of the spreads matters: `withBox` comes after the mood, so its arms win and she keeps
 * hold of the box while she laughs.
 */
const laughsWithPopcorn = frontPose('VK_LaughFrwithpopcorn', {
  ...frontMoods.laugh,
  looks: [[0, laughingEyes, shut]],
  ...withBox,
  behind: hearts,
});

// ---- never seen in play

const looksAtBox = frontPose('VK_NormalFrcopy4', {
  ...frontMoods.normal,
  eyes: VKeyemattkiss,
  scripts: { 24: [stop, cue('lookPotDone')] },
});
const looksAtMatt = frontPose('VK_NorFrballoonwithpopcorn', {
  ...lookingUp(VKeye),
  ...withBox,
  scripts: { 34: [stop, cue('mattSeen')] },
});
/**
 * `frames` and `way` go in pairs: the word is at 25, -16 on frame 6 and at 205, -133 on frame 23,
 * just before the stop.
 */
const cheers = frontPose('VKhurry', {
  ...frontMoods.cheer,
  front: {
    word: flyingUp(hurrayCheer, {
      frames: [6, 12, 19, 23],
      way: [
        [25, -16],
        [107, -65],
        [152, -94],
        [205, -133],
      ],
      turn: -26,
      mirror: true,
    }),
  },
  scripts: { 24: [stop, cue('hurrayDone')] },
});
/**
 * The stop and the cue sit on the last beat, 29, and have to move with it.
 */
const thumbsUp = frontPose('VKThumbs', {
  beat: [8, 21, 29],
  mouth: [[14, mouth.laugh]],
  right: [{}, { upper: 40, fore: 110, hand: 90, page: hand.thumbUp }],
  scripts: { 29: [stop, cue('thumbShown')] },
});

/**
 * The keys are the names by which a page is called: `eats` sends `niceDiag`, so renaming that key
 * would break the step from eating to praising.
 */
const poses = {
  normal: onPage(VK_NormalFr),
  fr_stat: onPage(still('velkaStandsStill', frontFigure({}))),
  thumbsUpAnim: onPage(thumbsUp),
  lookBox: onPage(looksAtBox),
  lookBox1: onPage(velkaLooksAtMatt),
  laugh: onPage(VK_LaughFr),
  endLaugh: onPage(laughsWithPopcorn),
  watch: onPage(VK_watch),
  tense: onPage(VK_tense),
  sobbing: onPage(VK_sob),
  clap: onPage(VK_clap),
  hurrayAnim: onPage(cheers),
  kissAnim: onPage(blowsKiss),
  diagAnim: onPage(asksForPopcorn),
  lookBalloon: onPage(VK_NorFrballoon),
  eatAnim: onPage(eats),
  niceDiag: onPage(saysItsTasty),
  lookMatt: onPage(looksAtMatt),
};

/**
 * The pressing area lies in front of the poses, so it stays the same whichever one is shown.
 */
export const Mc_VKstndfrstep4B = moodBook('Mc_VKstndfrstep4B', poses, {
  front: { hit: area(-2, -70, 270, 360) },
});
