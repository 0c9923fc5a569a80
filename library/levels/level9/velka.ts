/** Velka at the strength tester: she points at the button, takes heart after a weak blow, and catches her prize. */

import { hanging } from '../../characters/velka/arms';
import { velkaWatchesHammer } from '../../characters/velka/at-the-stalls';
import { hearts } from '../../characters/velka/effects';
import { moodBook, onPage } from '../../characters/velka/moods';
import { lips, paw, vlkshadow } from '../../characters/velka/standing';
import { gazes, standingEyes } from '../../characters/velka/standing-eyes';
import {
  Mc_Babystndstp1clap,
  Mc_Babystndstp1laugh,
  Mc_Babystndstp1normal,
  Mc_Babystndstp1sob,
  Mc_Babystndstp1tense,
  Mc_Babystndstp1watch,
  standingGestures,
  standingMoods,
  standingPose,
  standingTalk,
} from '../../characters/velka/standing-poses';
import { at, cue, free, held, inStep, move, part, sendParent, sound, stop } from '../../core';
import { flyingUp, hurrayCheer } from '../../text/cheers';
import { giraffeToy } from './toy';

// ---- before the bell has rung

const atButton = { upper: 40, fore: 42, hand: 44 };
/**
 * The other end of the wag: 4 less at the upper arm, 10 more at the forearm and 7 more at the
 * hand. It names no paw page, nor does atButton.
 */
const wagged = { upper: 36, fore: 52, hand: 51 };

/**
 * The arm swaps between its two positions every 6 frames from 11 to 35, which makes two wags. Paw
 * page and over change together, at 7 before the arm arrives and at 39 before it hangs again. The
 * arm keys at 35 and 44 match the last two beats, and the script at 44 tells that she is done, so
 * retime them together.
 */
const pointsAtButton = standingPose('Mc_Babystndstp1norpointbutton', {
  beat: [10, 35, 44],
  eyes: standingEyes('leftEyeAtButton', 'rightEyeAtButton', { gaze: [-7, 3] }),
  head: { turn: -5 },
  body: { turn: -1 },
  left: [
    [7, { page: paw.points, over: true }],
    [11, atButton],
    [17, wagged],
    [23, atButton],
    [29, wagged],
    [35, atButton],
    [39, { page: paw.farHangs, over: false }],
    [44, hanging],
  ],
  scripts: { 44: [stop, cue('pointDone')] },
});

/** Her lines stand above her, between the tower and Grandpa's face. */
const bubble = { side: 'left', to: [-40, -205] } as const;

/**
 * It ends with the same cue name as gathersStrength, tryDiagDone, so the name alone does not tell
 * which of the two has finished.
 */
const saysOnceMore = standingTalk('Mc_Babystndstp1dialogAcopy', {
  beat: [9, 42, 51],
  line: 'onceMore',
  bubble,
  voice: 'velkaTalk',
  done: 'tryDiagDone',
  left: [hanging, standingGestures.showing],
});

/**
 * Both arms share this position, so a change here moves both fists. The forearm and hand angles
 * are negative, against the upper arm's 42, which folds the arm back on itself.
 */
const clenched = { upper: 42, fore: -150, hand: -160, page: paw.wins };

/** She clenches her fists, shuts her eyes and takes a breath. */
const gathersStrength = standingPose('Mc_Babystndstp4econcentrate', {
  beat: [8, 27, 34],
  looks: [
    [0, gazes.welcoming, inStep()],
    [8, gazes.welcoming, held(8)],
    [14, gazes.welcoming, free],
  ],
  mouth: [
    [10, lips.oh],
    [17, lips.wait],
    [27, lips.smile],
  ],
  head: { turn: -3, y: 2 },
  body: { scale: [1.01, 0.98] },
  left: [hanging, clenched],
  right: [hanging, clenched],
  scripts: { 10: sound('focus'), 34: [stop, cue('tryDiagDone')] },
});

/**
 * The front given here replaces any that the spread mood has. The word has four frames for four
 * points and slows as it climbs: 100 up between frames 6 and 12, then 30 by 19 and 15 by 23.
 */
const cheers = standingPose('Mc_Babystndstp4hurraycopy2', {
  ...standingMoods.cheer,
  front: {
    word: flyingUp(hurrayCheer, {
      frames: [6, 12, 19, 23],
      way: [
        [110, -90],
        [170, -190],
        [190, -220],
        [200, -235],
      ],
      scale: 0.86,
    }),
  },
});

// ---- with the giraffe

const reaching = {
  left: { upper: 58, fore: 104, page: paw.takes },
  right: { to: [-52, 62], hand: -108, page: paw.clapsToo },
} as const;

/** The bell rings: she holds out her hands for the prize, and bobs up and down until it comes. */
const gazesAtBell = standingPose('Mc_Babystndstp4dlookwheelcopy2', {
  frames: 25,
  looks: [
    [0, gazes.atWheel, held(0)],
    [6, gazes.laughing],
  ],
  mouth: [
    [0, lips.oh],
    [6, lips.cheer],
  ],
  head: [[6, { turn: 4 }]],
  moves: [move([0, 0], [6, {}], [10, { y: -16 }, 1], [15, { y: 0 }, -1], [19, { y: -16 }, 1], [24, { y: 0 }, -1])],
  hides: 'left',
  left: [
    [3, { page: paw.takes }],
    [6, reaching.left],
  ],
  right: [
    [3, { page: paw.clapsToo }],
    [6, reaching.right],
  ],
  scripts: { 24: (clip) => clip.playFrom(6) },
});

/** Her near arm hugs it, and the far one bears it from behind. */
const inArms = at(-19, 2, 2.6, { turn: -24 });
/**
 * The catch ends in these arms with the toy at inArms, and the two poses below spread the whole
 * object, so nothing jumps when one follows another. Change the hug here, not in one pose.
 */
const hugging = {
  left: { upper: 34, fore: 4, hand: -20, page: paw.holdsToy },
  right: { to: [-36, 104], page: paw.clapsToo },
  rightHolds: { toy: part(giraffeToy, inArms) },
  hides: 'left',
} as const;

/**
 * It starts with the arms of gazesAtBell and takes the toy over from leapingToy, which hides its
 * own after frame 22 and cues catchToy at 23. The sizes nearly meet: 2.6 here times her scale of
 * 0.47 on the stage is about 1.22, against 1.27 at the end of the leap. The arms and the toy all
 * arrive at frame 9. The message at 19 bears the name of the page wonDiag.
 */
const catchesToy = standingPose('Mc_Babystndstp1toycatch', {
  frames: 20,
  looks: [
    [0, gazes.atBoard, held(0)],
    [4, gazes.down, held(0)],
    [10, gazes.laughing],
  ],
  mouth: [
    [0, lips.oh],
    [5, lips.smile],
    [10, lips.cheer],
  ],
  head: [
    [0, { turn: 4 }],
    [9, { turn: -5 }],
    [19, { turn: 0 }],
  ],
  body: [
    [5, { scale: [1.02, 0.97] }],
    [10, { scale: 1 }],
  ],
  hides: 'left',
  left: [
    [0, reaching.left],
    [2, {}],
    [5, { page: paw.holdsToy }],
    [9, hugging.left],
  ],
  right: [
    [0, reaching.right],
    [4, { to: [-48, 78] }],
    [9, hugging.right],
  ],
  rightHolds: {
    toy: part(giraffeToy, { ...inArms, x: -136, y: -80, turn: -10 }).keys([3, { x: -66, y: -28 }], [9, inArms]),
  },
  scripts: { 19: [stop, sendParent('wonDiag')] },
});

/**
 * The arms and the toy come from hugging and have no keys of their own here, so she holds the
 * prize still while she talks. The voice waits until frame 14, past the first beat at 9.
 */
const saysSheWon = standingTalk('Mc_Babystndstp1toydail', {
  ...hugging,
  beat: [9, 51, 60],
  line: 'iWon',
  voice: 'velkaHurrayIwon',
  speaksAt: 14,
  eyes: gazes.laughing,
  bubble,
  head: { turn: 3.5 },
  done: 'endThisLevel',
});

/**
 * The order of the spreads matters: hugging must come after the laugh, so that its arms win over
 * any that the mood brings. Then right is replaced once more by a pair, which lifts the far hand
 * from 104 to 100 while the near arm keeps its hold.
 */
const laughsWithToy = standingPose('Mc_Babystndstp1toylaugh', {
  ...standingMoods.laugh,
  ...hugging,
  right: [hugging.right, { ...hugging.right, to: [-36, 100] }],
  behind: hearts,
});

// ---- all her poses

const pages = {
  normal: onPage(Mc_Babystndstp1normal),
  lookHammer: onPage(velkaWatchesHammer),
  laugh: onPage(Mc_Babystndstp1laugh),
  watch: onPage(Mc_Babystndstp1watch),
  tense: onPage(Mc_Babystndstp1tense),
  sobbing: onPage(Mc_Babystndstp1sob),
  clap: onPage(Mc_Babystndstp1clap),
  lookBell: onPage(gazesAtBell),
  moreDiag: { moreDiagBaby: onPage(saysOnceMore) },
  concentrateDiag: { concentrateDiagBaby: onPage(gathersStrength) },
  hurrayAnim: onPage(cheers),
  pointAnim: onPage(pointsAtButton),
  catchAnim: onPage(catchesToy),
  endLaugh: onPage(laughsWithToy),
  wonDiag: onPage(saysSheWon),
};

/**
 * The shadow is given once, behind the pages, in her own units: 191 down at the scene's scale of
 * 0.47 is about 90 on the stage.
 */
export const velkaAtTheTester = moodBook('Mc_BabyVelkaStep4E34', pages, {
  behind: { shadow: part(vlkshadow, at(-6.4, 191)) },
});
