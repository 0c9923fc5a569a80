/**
 * Velka standing: her moods, the recipes of a pose, and the poses that many levels share. Of these there are two sets,
 * which differ in the hair alone: `...stp3...` for levels 2, 3 and 10, `...stp1...` for levels 5, 7, 8, 9 and the end.
 */
import { at, part, type Sym } from '../../core';
import type { Gesture } from './arms';
import { hearts } from './effects';
import { figure, type Pose, posed, type Rig, type Setting, type Talk, talking } from './pose';
import {
  baby_face,
  babyhairL,
  babyhairR,
  lips,
  paw,
  standingArms,
  standingBodyWithArms,
  standingBodyWithoutArms,
  standingMouths,
  standingTalkingMouth,
} from './standing';
import { type EyePair, gazes } from './standing-eyes';

// ---- the recipes

export interface StandingPose extends Pose<EyePair> {
  /** `babyhairR`, if left out. */
  hair?: Sym;
}

/**
 * Both the silent and the talking mouth are placed with this, so she can change from one to the
 * other in mid-pose without the mouth jumping.
 */
const mouth = at(-19.2, -9.7, [1.403, 1.232], { mirror: true, turn: 15 });

/**
 * Built anew for each pose, since the hair is the pose's own choice. `whole` and the armless body
 * stand on the same spot, because `figure` takes `whole` only when the pose sets no arm, held
 * thing or hidden side. The right eye must stay mirrored here: its clip already turns the x of its
 * gaze round to allow for that.
 */
const rig = ({ hair = babyhairR }: StandingPose): Rig<EyePair> => ({
  chin: [-10, 13],
  lips: [-19, -9],
  eyesAhead: gazes.ahead,
  eyes: ([left, right]) => ({
    leftEye: part(left, at(-57.6, -49.7, [0.907, 0.967], { turn: -7.5 })),
    rightEye: part(right, at(17.4, -51.7, [1.043, 1.017], { mirror: true, turn: 2 })),
  }),
  smile: lips.smile,
  mouths: part(standingMouths, mouth),
  talkingMouth: part(standingTalkingMouth, mouth),
  head: {
    hair: part(hair, at(-5.2, -99.5, [1.082, 0.938], { mirror: true, turn: -8 })).held(0),
    face: part(baby_face, at(-1.5, -73.6, [1.56, 1.52], { turn: 1.5 })),
  },
  body: { body: part(standingBodyWithoutArms, at(-3, 124)) },
  whole: part(standingBodyWithArms, at(-3, 124)),
  arms: standingArms,
  sleeves: [0, 0],
  far: 'left',
});

/**
 * Without `frames` the length is the last frame of the beat plus one: [11, 23] gives 24 frames, 0
 * to 23.
 */
export const standingPose = (name: string, pose: StandingPose & Setting) => posed(name, rig(pose), pose);
/**
 * What the pose sets replaces the defaults of `talking`, so a mood with a `mouth` of its own also
 * takes away the 'talks' that would move her lips.
 */
export const standingTalk = (name: string, pose: StandingPose & Setting & Talk) => talking(name, rig(pose), pose);
/** Only her parts, for a symbol of one's own. */
export const standingFigure = (pose: StandingPose) => figure(rig(pose), pose);

// ---- her moods

/** Gestures that suit either arm. */
export const standingGestures = {
  showing: { upper: 48, fore: 96, hand: 106, page: paw.speaks },
  holdingUp: { upper: 54, fore: 116, page: paw.holdsString },
  pointing: { upper: 88, fore: 104, page: paw.points },
  waving: [
    { upper: 96, fore: 136, hand: 156, page: paw.waves },
    { upper: 84, fore: 112, hand: 108 },
  ],
  cheering: [
    { upper: 94, fore: 110, hand: 116, page: paw.cheers },
    { upper: 112, fore: 126, hand: 134 },
  ],
} as const satisfies Record<string, Gesture | readonly Gesture[]>;

/**
 * She stretches by a hundredth about her feet, which therefore stay where they are.
 */
const body = { scale: [1, 1.01] } as const;
/**
 * At rest, then out. The second gesture names no page, so the hand keeps `paw.wins`.
 */
const gleeful = [
  { upper: 26, fore: 118, hand: 134, page: paw.wins },
  { upper: 34, fore: 134, hand: 152 },
] as const;
/**
 * Spread this first in a mood. What follows replaces whole entries: the `head` of `laugh` has only
 * a turn, so the y of -1 is gone there.
 */
const joy = { eyes: gazes.laughing, mouth: lips.cheer, head: { turn: 4.2, y: -1 }, body };

/**
 * A pair of gestures changes its hand halfway: with the beat [5, 10] of `clap`, `clapsEdge` comes
 * on frame 3, the arms are out on 5, the first page returns on 8 and the rest position on 10.
 */
export const standingMoods = {
  normal: { beat: [11, 23], head: { turn: 2.2 }, body },
  watch: { beat: [12, 24], eyes: gazes.watching, mouth: lips.wait, head: { turn: 1.1 }, body },
  tense: { beat: [12, 24], eyes: gazes.tense, mouth: lips.sad, head: { turn: 1.1 }, body },
  sob: {
    beat: [9, 19],
    eyes: gazes.sobbing,
    mouth: lips.sob,
    lips: { scale: [1.04, 0.85] },
    right: [
      { upper: 92, fore: 204, hand: 214, page: paw.wins },
      { upper: 96, fore: 206, hand: 232 },
    ],
    head: { turn: 2.5 },
    body,
  },
  laugh: {
    ...joy,
    beat: [6, 12],
    mouth: lips.laugh,
    lips: { scale: [1, 1.08] },
    head: { turn: 3.2 },
    left: gleeful,
    right: gleeful,
  },
  clap: {
    ...joy,
    beat: [5, 10],
    left: [
      { upper: 50, fore: -106, hand: -180, page: paw.claps },
      { upper: 24, fore: -102, hand: -168, page: paw.clapsEdge },
    ],
    right: [
      { upper: 36, fore: -106, hand: -168, page: paw.clapsToo },
      { upper: -12, fore: -104, hand: -166, page: paw.clapsEdge },
    ],
  },
  cheer: { ...joy, beat: [12, 24], left: standingGestures.cheering, right: standingGestures.cheering },
} satisfies Record<string, StandingPose>;

// ---- the shared poses

const both = (mood: keyof typeof standingMoods) =>
  [
    standingPose(`Mc_Babystndstp3${mood}`, { ...standingMoods[mood], hair: babyhairL }),
    standingPose(`Mc_Babystndstp1${mood}`, standingMoods[mood]),
  ] as const;

/**
 * `both` gives the pose with `babyhairL` first; swapped names would still compile but show the
 * wrong hair.
 */
export const [Mc_Babystndstp3normal, Mc_Babystndstp1normal] = both('normal');
export const [Mc_Babystndstp3watch, Mc_Babystndstp1watch] = both('watch');
export const [Mc_Babystndstp3tense, Mc_Babystndstp1tense] = both('tense');
export const [Mc_Babystndstp3sob, Mc_Babystndstp1sob] = both('sob');
export const [Mc_Babystndstp3laugh, Mc_Babystndstp1laugh] = both('laugh');
export const [Mc_Babystndstp3clap, Mc_Babystndstp1clap] = both('clap');
/**
 * Parts run from front to back and `behind` is spread last, so the hearts lie behind her. A heart
 * named like one of her parts would replace that part.
 */
export const Mc_Babystndstp1laughheart = standingPose('Mc_Babystndstp1laughheart', {
  ...standingMoods.laugh,
  behind: hearts,
});
