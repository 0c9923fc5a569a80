/** Velka beside the stroller, seen from the front: with empty hands, with both balloon dogs, or with the yellow one. */
import { hanging } from '../../characters/velka/arms';
import { kissLips } from '../../characters/velka/effects';
import { frontShadow, hand } from '../../characters/velka/front-body';
import {
  frontEyes,
  laughingEyes,
  mouth,
  VKeye,
  VKeyelookhoney,
  VKeyemattkiss,
  VKeyethink,
} from '../../characters/velka/front-face';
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
import { moodBook } from '../../characters/velka/moods';
import { at, cue, held, here, inPass, inStep, motion, part, sound, stop } from '../../core';
import { heldDog } from './held-dogs';

// ---- with the dogs: the red one always on the left of the picture

const holdingOut = [
  { upper: 50, fore: 76, hand: 90, page: hand.roundString },
  { upper: 53, fore: 82, hand: 96 },
] as const;
/**
 * The scene does not mirror her here, so the yellow dog is in her right hand, where at the cart it
 * is in the left.
 */
const yellowDog = { right: holdingOut, rightHolds: { yellowDog: heldDog('yellow', 'right') } } satisfies FrontPose;
/**
 * The left arm uses the same two angles as the right, so the dogs are held out evenly.
 */
export const bothDogs = {
  ...yellowDog,
  left: holdingOut,
  leftHolds: { redDog: heldDog('red', 'left') },
} satisfies FrontPose;

/**
 * Plain moods, each spread first in the poses below so that dogs, eyes and mouth can be put over
 * them.
 */
const { normal, watch, tense, sob } = frontMoods;
/**
 * The beat set here, 9 and 19, goes on into the sorry poses, and the script of sorryForMatt sits
 * on its last frame, 19. The two must be changed together.
 */
const watchingMatt = { ...normal, ...yellowDog, beat: [9, 19], eyes: VKeyemattkiss } satisfies FrontPose;

/**
 * Shared by the sorry poses and by startled, so her look stays the same from the bang to the pity
 * that follows.
 */
const worriedEyes = frontEyes('velkaSorryForMatt', { gaze: [-6, 1.6], worried: true });

/**
 * Kept apart from its two uses: sorryForMatt adds the script that stops and asks for the hand, and
 * stillSorry goes on without one.
 */
const sorry = { ...watchingMatt, eyes: worriedEyes, mouth: mouth.sad, head: { turn: -3 } } satisfies FrontPose;

/** She is sorry for him for three sways of her head. */
const sorryForMatt = frontPose('VK_NormalFrballooncopy3', {
  ...sorry,
  scripts: { 19: inPass(3, stop, cue('askForMoveHand')) },
});

/** Until he is stroked she looks at him, and then for help. */
const stillSorry = frontPose('velkaIsStillSorry', sorry);
/**
 * Eyes and mouth come after the spread of the watching mood and so replace its own. She no longer
 * looks at Matt, as she does in stillSorry.
 */
const asksForHelp = frontPose('velkaAsksForHelp', {
  ...watch,
  ...yellowDog,
  eyes: frontEyes('velkaLooksForHelp', { worried: true }),
  mouth: mouth.sad,
});
/**
 * This clip and the sobbing one below each serve two labels, ending in 2 and in 3, because in
 * these moods she looks the same before and after the bang.
 */
const tenseWithDog = frontPose('VK_tenseFRballooncopy', { ...tense, ...yellowDog });
const sobbingWithDog = frontPose('VK_sobFrballooncopy', { ...sob, ...yellowDog });

/** She has the yellow dog before her, a leg in each hand; `side` is from -1 to 1. */
const byTheLegs = (x: number, side = 0) => ({ to: [x + 14 * side, 116] as const, page: hand.roundString });
/**
 * Where the dog goes when both hands have it: 57 towards the left hand and upright, in place of
 * the 8 degrees it leans when held in one. The kiss ends with this, play keeps it and the start
 * begins with it, so the dog does not jump from clip to clip.
 */
const IN_BOTH_HANDS = { x: -57, turn: 0 };

/** One way until frame 7, the other way until 21, and back. */
const swaying = <T>(to: (side: number) => T): [number, T][] => [
  [0, to(0)],
  [7, to(-1)],
  [21, to(1)],
  [28, to(0)],
];

/**
 * Frame 28 repeats frame 0, so the sway goes round without a break. At frame 7 the side is -1: the
 * head turns by -4, the body by -1.5, and the hands are at -44 and 16. At 21 they are at -16 and
 * 44. They stay 60 apart, as the dog between them needs, since it is placed from the right hand
 * alone.
 */
const playing = frontPose('VK_NormalFrplayballoon', {
  frames: 29,
  eyes: frontEyes('VKeyelookdown', { gaze: [0, 3.4] }),
  head: swaying((side) => ({ turn: 4 * side })),
  body: swaying((side) => ({ turn: 1.5 * side })),
  left: swaying((side) => byTheLegs(-30, side)),
  right: swaying((side) => byTheLegs(30, side)),
  rightHolds: { yellowDog: heldDog('yellow', 'right').keys([0, IN_BOTH_HANDS]) },
});

/** The bang ends her play: she starts, and stares at Matt. */
const startled = frontPose('velkaIsStartled', {
  frames: 9,
  eyes: worriedEyes,
  mouth: mouth.oh,
  body: [
    [3, { y: -6, scale: [0.99, 1.03] }],
    [8, { y: 0, scale: 1 }],
  ],
  left: [
    [0, byTheLegs(-30)],
    [2, { page: hand.cheer }],
    [5, { upper: 30, fore: 44 }],
  ],
  right: [
    [0, byTheLegs(30)],
    [6, holdingOut[0]],
  ],
  rightHolds: { yellowDog: heldDog('yellow', 'right').keys([0, IN_BOTH_HANDS], [4, { x: 0, turn: 8 }]) },
  scripts: { 8: stop },
});

// ---- the kiss

/** It flies in an arc to Matt's cheek. */
const kissForMatt = motion('fdddfsfwecopyA', 15, {
  Dlip: part(kissLips, at(0, 0, 0.35))
    .on(1, 14)
    .keys(
      [1, {}],
      [4, { x: -120, y: 0, scale: 0.8, turn: 12 }],
      [7, { x: -230, y: 22, scale: 1.2, turn: 8 }],
      [10, { x: -345, y: 24, scale: 1.4, turn: -8 }],
      [12, { x: -400, y: 6, scale: 1, turn: -18, alpha: 0.9 }],
      [14, { x: -425, y: -4, scale: 0.7, alpha: 0 }],
    ),
});

/** At its end she takes the dog into both hands, to play with it. */
const kissing = frontPose('VK_kisslookmatt', {
  frames: 38,
  beat: [9, 30, 37],
  looks: [
    [0, VKeyemattkiss, inStep(1, 'once')],
    [8, VKeyemattkiss, held(8)],
    [21, laughingEyes, held(0)],
    [34, VKeyemattkiss, held(0)],
  ],
  mouth: [
    [7, mouth.oh],
    [21, mouth.laugh],
    [34, mouth.smile],
  ],
  lips: [
    [6, { scale: [0.6, 1] }],
    [7, { scale: [1, 0.6] }],
    [20, {}],
    [21, { scale: 1 }],
  ],
  head: [
    [9, { turn: -7, x: -3 }],
    [15, {}],
    [21, { turn: 2, x: 0, y: -2 }],
    [30, {}],
    [37, { turn: 0, y: 0 }],
  ],
  body: { turn: -1.5 },
  // her forearm comes up before her chest and goes on round, outwards: hence angles below -180
  left: [
    [5, { page: hand.atLips }],
    [9, { upper: -28, fore: -168, hand: -172 }],
    [15, {}],
    [18, { page: hand.offer }],
    [21, { upper: 50, fore: -255, hand: -250 }],
    [28, {}],
    [33, { page: hand.roundString }],
    [37, { upper: 25, fore: -386 }],
  ],
  right: [
    [0, holdingOut[0]],
    [9, holdingOut[1]],
    [28, {}],
    [37, byTheLegs(30)],
  ],
  rightHolds: { yellowDog: heldDog('yellow', 'right').keys([31, {}], [37, IN_BOTH_HANDS]) },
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
  right: [hanging, { ...frontGestures.showing, upper: 72, fore: 104, hand: 112 }], // towards the cart
  bubble: { to: [95, -170], scale: 2.25 },
});

/**
 * She turns once and then stays turned. Frames 0 to 9 are the movement, with a small dip at 6; on
 * frame 24 the script jumps back to fr_loop at 10, so only 10 to 24 repeat. Head and body have no
 * keys after 10, and the eyes are held from there, so the jump cannot be seen. The label must stay
 * on the frame where the turn ends.
 */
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

/**
 * The number at the end of a mood tells what she holds: none for empty hands, 1 for both dogs, 2
 * and 3 for the yellow one alone, with 3 for the time after the bang. New poses belong in that
 * scheme, and their position matters to the shadow below.
 */
const poses = {
  normal: here(VK_NormalFr),
  laugh: here(VK_LaughFr),
  watch: here(VK_watch),
  tense: here(VK_tense),
  sobbing: here(VK_sob),
  clap: here(VK_clap),
  lookBalloon: here(VK_NorFrballoon),
  lookGrandpa: here(turningToGrandpa),
  normal1: here(frontPose('VK_NormalFrballoon', { ...normal, ...bothDogs })),
  seeMatt: here(frontPose('VK_NormalFrballooncopy4', { ...normal, ...bothDogs, eyes: VKeyelookhoney })),
  watch1: here(frontPose('VK_NorwatchFrballoon', { ...watch, ...bothDogs })),
  tense1: here(frontPose('VK_tenseFRballoon', { ...tense, ...bothDogs })),
  sobbing1: here(frontPose('VK_sobFrballoon', { ...sob, ...bothDogs })),
  playAnim: here(playing),
  normal2: here(frontPose('VK_NormalFrballooncopy', { ...normal, ...yellowDog })),
  lookMattBallon: here(frontPose('VK_NormalFrballooncopy2', watchingMatt)),
  lookMattSad: here(sorryForMatt),
  watch2: here(frontPose('VK_NorwatchFrballooncopy3', { ...watch, ...yellowDog })),
  tense2: here(tenseWithDog),
  sobbing2: here(sobbingWithDog),
  kissAnim: here(kissing),
  lookMatt: here(VK_NorFrlookmatt),
  wantBalloonDiag: here(askingMatt),
};

/**
 * The first 23 pages come from poses, numbered 0 to 22, then blank is 23 and startled to sobbing3
 * are 24 to 28. The shadow leaves out 23, so nothing is left on the ground when she is gone. A
 * pose added above moves blank along, and the four numbers have to follow.
 */
export const velkaByTheStroller = moodBook(
  'Mc_VKstndfrstep3',
  {
    ...poses,
    blank: null,
    startled: here(startled),
    normal3: here(stillSorry),
    watch3: here(asksForHelp),
    tense3: here(tenseWithDog),
    sobbing3: here(sobbingWithDog),
  },
  {
    behind: { shadow: part(frontShadow, at(0, 246, 2.6)).on(0, 22, 24, 28) },
  },
);
