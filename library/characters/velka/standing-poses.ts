/**
 * Velka's standing poses that many levels share. There are two sets, which differ in the hair alone: `...stp3...` for
 * levels 2, 3 and 10, `...stp1...` for levels 5, 7, 8, 9 and the end of the day.
 */
import { at, motion, move, part, type Sym } from '../../core';
import { Heart001 } from './effects';
import {
  babyhairL,
  babyhairR,
  lips,
  paw,
  standingArm,
  standingBodyWithArms,
  standingBodyWithoutArms,
  standingHead,
} from './standing';
import {
  Eyebkink001,
  Eyebkinksobbing,
  Eyebkinkwatch,
  Eyebkinkwatchtense,
  Eyeblink002,
  Eyeblinksobbing1,
  Eyeblinkwacth1,
  Eyeblinkwacthtense1,
} from './standing-eyes';

interface Mood {
  /** The pose leans over to one frame and is back at the last. */
  frames: readonly [lean: number, back: number];
  eyes: readonly [left: Sym, right: Sym];
  mouth: number;
  /** The size of the mouth, and how it changes its height as she leans. */
  mouthSize?: number;
  squeeze?: number;
  /** How far the head turns, in degrees, and rises. */
  head: readonly [turn: number, up: number];
}

const ahead = [Eyebkink001, Eyeblink002] as const;

export const moods = {
  normal: { frames: [11, 23], eyes: ahead, mouth: lips.smile, head: [2.2, 0] },
  watch: { frames: [12, 24], eyes: [Eyebkinkwatch, Eyeblinkwacth1], mouth: lips.laugh, squeeze: 1.02, head: [1.1, 2] },
  tense: { frames: [12, 24], eyes: [Eyebkinkwatchtense, Eyeblinkwacthtense1], mouth: lips.sad, head: [1.1, 2] },
  sob: {
    frames: [9, 19],
    eyes: [Eyebkinksobbing, Eyeblinksobbing1],
    mouth: lips.sad,
    mouthSize: 1.04,
    squeeze: 0.85,
    head: [2.5, 2],
  },
  laugh: { frames: [6, 12], eyes: ahead, mouth: lips.laugh, head: [3.2, 2] },
  clap: { frames: [5, 10], eyes: ahead, mouth: lips.cheer, mouthSize: 0.95, head: [4.2, 3] },
} satisfies Record<string, Mood>;

/** Her head in a mood, swaying, and the stretch of her body that goes with it. */
export const swaying = (hair: Sym, mood: Mood) => {
  const [lean, back] = mood.frames;
  const [turn, up] = mood.head;
  const { mouthSize = 1, squeeze = 1 } = mood;
  const sway = move([-10, 13], [lean, { turn, y: -up }], [back, { turn: 0, y: 0 }]);
  const stretch = move([0, 253], [lean, { scale: [1, 1.01] }], [back, { scale: 1 }]);
  const head = standingHead({ ...mood, hair }, sway);
  const size = (height: number) => ({ scale: [1.403 * mouthSize, 1.232 * mouthSize * height] as const });
  const mouth = head.mouth.keys([0, size(1)], [lean, size(squeeze)], [back, size(1)]);
  return { head: { ...head, mouth }, stretch };
};

/** She stands with her arms hanging. */
const standing = (name: string, hair: Sym, mood: Mood) => {
  const { head, stretch } = swaying(hair, mood);
  return motion(name, mood.frames[1] + 1, { ...head, body: part(standingBodyWithArms, at(-3, 124), stretch) });
};

const both = (mood: 'normal' | 'watch' | 'tense' | 'sob' | 'laugh') =>
  [
    standing(`Mc_Babystndstp3${mood}`, babyhairL, moods[mood]),
    standing(`Mc_Babystndstp1${mood}`, babyhairR, moods[mood]),
  ] as const;

export const [Mc_Babystndstp3normal, Mc_Babystndstp1normal] = both('normal');
export const [Mc_Babystndstp3watch, Mc_Babystndstp1watch] = both('watch');
export const [Mc_Babystndstp3tense, Mc_Babystndstp1tense] = both('tense');
export const [Mc_Babystndstp3sob, Mc_Babystndstp1sob] = both('sob');
export const [Mc_Babystndstp3laugh, Mc_Babystndstp1laugh] = both('laugh');

/** Hearts that rise beside her head, in front of everything. */
export const hearts = {
  heart1: part(Heart001, at(-92, -8, 0.8, { turn: 14 })),
  heart2: part(Heart001, at(80, -12, 0.75, { turn: -14, mirror: true })),
  heart3: part(Heart001, at(-86, -38, 0.75, { turn: 44 })),
  heart4: part(Heart001, at(88, -30, 0.55, { turn: -40, mirror: true })),
};

const laughing = swaying(babyhairR, moods.laugh);
export const Mc_Babystndstp1laughheart = motion('Mc_Babystndstp1laughheart', 13, {
  ...hearts,
  ...laughing.head,
  body: part(standingBodyWithArms, at(-3, 124), laughing.stretch),
});

/** Her arms while she claps: the hands apart, and together. */
const claps = {
  near: [
    { upper: -34, fore: 112, hand: 190 },
    { upper: -10, fore: 106, hand: 160 },
  ],
  far: [
    { upper: 46, fore: -112, hand: -190 },
    { upper: 22, fore: -106, hand: -160 },
  ],
} as const;

const clapping = (name: string, hair: Sym) => {
  const { head, stretch } = swaying(hair, moods.clap);
  const arm = (side: 'near' | 'far') => {
    const [apart, together] = claps[side];
    return standingArm(side, apart, [
      [5, together],
      [10, apart],
    ]);
  };
  const [near, far] = [arm('near'), arm('far')];
  return motion(name, 11, {
    nearHand: near.hand.held(paw.clapsToo),
    farHand: far.hand.held(paw.claps),
    nearFore: near.fore,
    ...head,
    farFore: far.fore,
    nearArm: near.upper,
    body: part(standingBodyWithoutArms, at(-3, 124), stretch),
    farArm: far.upper,
  });
};
export const Mc_Babystndstp3clap = clapping('Mc_Babystndstp3clap', babyhairL);
export const Mc_Babystndstp1clap = clapping('Mc_Babystndstp1clap', babyhairR);
