/** Velka before the balloon man. The scene mirrors her, so the red dog is in the hand on the right here. */
import { hanging } from '../../characters/velka/arms';
import { moodBook } from '../../characters/velka/moods';
import { babyhairL, paw, vlkshadow } from '../../characters/velka/standing';
import { standingEyes } from '../../characters/velka/standing-eyes';
import {
  Mc_Babystndstp3clap,
  Mc_Babystndstp3laugh,
  Mc_Babystndstp3normal,
  Mc_Babystndstp3sob,
  Mc_Babystndstp3tense,
  Mc_Babystndstp3watch,
  type StandingPose,
  standingGestures,
  standingMoods,
  standingPose,
  standingTalk,
} from '../../characters/velka/standing-poses';
import { at, here, part } from '../../core';
import { heldDog } from './held-dogs';

const hair = babyhairL;
/**
 * Her eyes are turned up and to one side, towards the balloons; used whenever she looks at them or
 * speaks.
 */
const lookingUp = standingEyes('Eyebkink001lookballooncopy', 'Eyeblink002lookballooncopy', { gaze: [-5.2, -5.5] });

/**
 * The two ends of a slight sway of the arm, 2 degrees at the upper arm and 7 at forearm and hand.
 * Only the first names the picture of the hand.
 */
const holdingOut = [
  { upper: 52, fore: 88, hand: 100, page: paw.holdsString },
  { upper: 54, fore: 95, hand: 107 },
] as const;
const redDog = { right: holdingOut, rightHolds: { redDog: heldDog('red', 'right') } } satisfies StandingPose;
/**
 * Adds the yellow dog to the pose with the red one, so a change to the red dog's side reaches
 * both.
 */
const bothDogs = {
  ...redDog,
  left: holdingOut,
  leftHolds: { yellowDog: heldDog('yellow', 'left') },
} satisfies StandingPose;

/**
 * What is passed last wins: lookBallloon takes the normal mood and puts other eyes in it.
 */
const inMood = (name: string, mood: keyof typeof standingMoods, more: StandingPose) =>
  here(standingPose(name, { ...standingMoods[mood], hair, ...more }));

const speaking = { hair, eyes: lookingUp, bubble: { to: [11, -230], scale: 3 } } as const;

/**
 * The arm comes up by frame 11 and takes 11 frames to go back: 45 gives the beats 11, 45, 56 and
 * 69 gives 11, 69, 80. Both questions end with the same cue, balloonAsked.
 */
const asking = (name: string, line: 'twoBalloons' | 'redBalloon', until: number) =>
  standingTalk(name, {
    ...speaking,
    beat: [11, until, until + 11],
    line,
    voice: 'velkaTalk',
    done: 'balloonAsked',
    left: [hanging, { ...standingGestures.showing, upper: 66, fore: 112, hand: 118 }],
  });

/**
 * Both hands are full, so she thanks without a gesture.
 */
const thanking = standingTalk('Mc_Babystndstp3norballooncopy2', {
  ...speaking,
  ...bothDogs,
  beat: [10, 54, 64],
  line: 'thankYou',
  voice: 'thankYou',
  speaksAt: 11,
  done: 'thankDone',
});

/**
 * The order counts as well as the names, because the shadow below goes by position.
 */
const poses = {
  normal: here(Mc_Babystndstp3normal),
  lookBallloon: inMood('Mc_Babystndstp3normalcopy2', 'normal', { eyes: lookingUp }),
  laugh: here(Mc_Babystndstp3laugh),
  watch: here(Mc_Babystndstp3watch),
  tense: here(Mc_Babystndstp3tense),
  sobbing: here(Mc_Babystndstp3sob),
  clap: here(Mc_Babystndstp3clap),
  wantRedDiag: here(asking('Mc_Babystndstp3wantballoon', 'redBalloon', 69)),
  normalRed: inMood('Mc_Babystndstp3norballooncopy', 'normal', redDog),
  normal1: inMood('Mc_Babystndstp3norballoon', 'normal', bothDogs),
  laughBalloon: inMood('Mc_Babystndstp3laughballoon', 'laugh', bothDogs),
  tense1: inMood('Mc_Babystndstp3tenseballoon', 'tense', bothDogs),
  watch1: inMood('Mc_Babystndstp3watchballoon', 'watch', bothDogs),
  sobbing1: inMood('Mc_Babystndstp3sobballoon', 'sob', bothDogs),
  blank: null,
  wantBalloonDiag: here(asking('Mc_Babystndstp3wantballooncopy', 'twoBalloons', 45)),
  thankDiag: here(thanking),
};

/**
 * The shadow is shown for pages 0 to 13, 15 and 16, counted from 0. Page 14 is blank, where a
 * shadow would lie there without her. A pose added or moved must be matched in these numbers.
 */
export const velkaAtTheCart = moodBook('Mc_BabyVelkaStp3_2', poses, {
  behind: { shadow: part(vlkshadow, at(-4, 246, 1.2)).on(0, 13, 15, 16) },
});
