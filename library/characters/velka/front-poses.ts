/** Velka from the front: her outfits and moods, the recipes of a pose, and the poses that several levels share. */
import { at, cue, held, inStep, type Part, type Parts, part, type Sym, stop } from '../../core';
import type { Gesture } from './arms';
import {
  frontArms,
  frontBodyWithArms,
  frontBodyWithoutArms,
  hand,
  seatedInDress,
  seatedInRaincoat,
  sleeve,
} from './front-body';
import {
  dressedFace,
  laughingEyes,
  mouth,
  VKeye,
  VKeyelookhoney,
  VKeyemattkiss,
  VKeyesob,
  VKeyetense,
  VKeyethink,
  VKeyewatch,
  VKlips,
  VKlipsing,
} from './front-face';
import { figure, type Pose, posed, type Rig, type Setting, type Talk, talking } from './pose';

// ---- what she wears

export interface Outfit {
  /**
   * Drawn at the rig's head. Its page has to agree with `sleeve`: page 1 of `dressedFace` is the
   * hooded face and goes with the raincoat's sleeve.
   */
  face: Part;
  body: Parts;
  /**
   * The body with its arms already in the picture. Only the `dress` outfit has one; the seated
   * outfits leave it out.
   */
  whole?: Part;
  /**
   * A page of `frontUpperArm`, taken from `sleeve`. `rig` derives the forearm's page from it as
   * well.
   */
  sleeve: number;
}

export const faceOf = (face: Sym, page = 0) => part(face, at(0, -81.5, 0.966)).held(page);
/**
 * Standing and seated bodies share this one spot, so a change here moves both.
 */
const bodyOf = (body: Sym) => part(body, at(-1.2, 125.9));

export const outfits = {
  dress: {
    face: faceOf(dressedFace),
    body: { body: bodyOf(frontBodyWithoutArms) },
    whole: bodyOf(frontBodyWithArms),
    sleeve: sleeve.dress,
  },
  seated: { face: faceOf(dressedFace), body: { body: bodyOf(seatedInDress) }, sleeve: sleeve.dress },
  seatedInRaincoat: { face: faceOf(dressedFace, 1), body: { body: bodyOf(seatedInRaincoat) }, sleeve: sleeve.raincoat },
} satisfies Record<string, Outfit>;

// ---- the recipes

export interface FrontPose extends Pose<Sym> {
  /**
   * When left out, `rig` falls back on `outfits.dress`.
   */
  wears?: Outfit;
  /** Another talking mouth than `VKlipsing`. */
  talksWith?: Sym;
}

/**
 * Silent and talking mouths share this spot, so her mouth stays in place when a line begins or
 * ends. The scale is that of the face in `faceOf`.
 */
const lips = at(-1.9, -4.3, 0.966);

/**
 * Turns an outfit into what the pose recipes need. `sleeves` pairs the page of the upper arm with
 * that of the forearm: the raincoat gives [3, 1], the dress [0, 0], since only the raincoat covers
 * the forearm.
 */
const rig = ({ wears = outfits.dress, talksWith = VKlipsing }: FrontPose): Rig<Sym> => ({
  chin: [-2, 26],
  lips: [-2, -8],
  eyesAhead: VKeye,
  // The eye clips are centred on `MIDDLE`, not on 0, and the x offset makes up for it: -3.3 ×
  // 1.387 + 4.3 is about -0.3, close to the middle of the face.
  eyes: (eyes) => ({ eyes: part(eyes, at(4.3, -56.9, 1.387)) }),
  smile: mouth.smile,
  mouths: part(VKlips, lips),
  talkingMouth: part(talksWith, lips),
  head: { face: wears.face },
  body: wears.body,
  whole: wears.whole,
  arms: frontArms,
  sleeves: [wears.sleeve, wears.sleeve === sleeve.raincoat ? 1 : 0],
});

/**
 * The pose is handed over twice: `rig` reads only `wears` and `talksWith` from it, and `posed`
 * gets the whole.
 */
export const frontPose = (name: string, pose: FrontPose & Setting) => posed(name, rig(pose), pose);
export const frontTalk = (name: string, pose: FrontPose & Setting & Talk) => talking(name, rig(pose), pose);
/** Only her parts, for a symbol of one's own. */
export const frontFigure = (pose: FrontPose) => figure(rig(pose), pose);

// ---- her moods

/** Gestures that suit either arm. */
export const frontGestures = {
  showing: { upper: 42, fore: 98, hand: 108, page: hand.offer },
  holdingUp: { upper: 48, fore: 122, page: hand.roundString },
  waving: [
    { upper: 96, fore: 134, hand: 154, page: hand.wave },
    { upper: 84, fore: 112, hand: 108 },
  ],
  cheering: [
    { upper: 96, fore: 112, hand: 120, page: hand.cheer },
    { upper: 116, fore: 128, hand: 136 },
  ],
  inLap: { upper: 20, fore: -24, hand: -28, page: hand.rest },
} as const satisfies Record<string, Gesture | readonly Gesture[]>;

/**
 * Her width stays as it is and only the height grows, by one hundredth.
 */
const breath = { scale: [1, 1.01] } as const;
/**
 * The base of three moods. It has no arms, because `laugh`, `clap` and `cheer` differ mainly in
 * those and add their own.
 */
const laugh = {
  beat: [5, 10],
  eyes: laughingEyes,
  mouth: mouth.laugh,
  lips: { scale: [1, 1.08] },
  head: { turn: 2.3, y: -2 },
  body: breath,
} satisfies FrontPose;
/**
 * The swing grows towards the hand: 8 for the upper arm, 16 for the forearm, 18 for the hand.
 */
const gleeful = [
  { upper: 26, fore: 118, hand: 134, page: hand.fist },
  { upper: 34, fore: 134, hand: 152 },
] as const;
/**
 * The upper arm does the clapping, going from 52 to 12 while the forearm turns by only 2. Both
 * gestures name a page because the hand changes from open to edge-on.
 */
const clapping = [
  { upper: 52, fore: -104, hand: -176, page: hand.clap },
  { upper: 12, fore: -102, hand: -166, page: hand.clapEdge },
] as const;

/**
 * Plain pose data, so that a pose can spread a mood and replace single fields. What replaces a
 * field must follow the spread, as `beat` and `head` do in `cheer`. The spread is shallow: the new
 * `head` drops the old one whole, which is why `cheer` repeats `y: -2`.
 */
export const frontMoods = {
  normal: { beat: [12, 24], head: { turn: 2.7 }, body: breath },
  watch: { beat: [12, 24], eyes: VKeyewatch, mouth: mouth.wait, head: { turn: -0.7 }, body: breath },
  tense: { beat: [12, 24], eyes: VKeyetense, mouth: mouth.sad, head: { turn: -0.7 }, body: breath },
  sob: {
    beat: [9, 19],
    eyes: VKeyesob,
    mouth: mouth.sob,
    lips: { scale: [1.05, 0.9] },
    right: [
      { upper: 92, fore: 196, hand: 206, page: hand.fist },
      { upper: 96, fore: 198, hand: 224 },
    ],
    head: { turn: -0.7 },
    body: { scale: [1, 1.02] },
  },
  laugh: { ...laugh, left: gleeful, right: gleeful },
  clap: { ...laugh, left: clapping, right: clapping },
  cheer: {
    ...laugh,
    beat: [12, 24],
    head: { turn: 4, y: -2 },
    left: frontGestures.cheering,
    right: frontGestures.cheering,
  },
} satisfies Record<string, FrontPose>;

/** She looks up at something she would like: sees it at her side, ducks, stretches, gazes, and is back. */
export const lookingUp = (wish: Sym): FrontPose => ({
  frames: 35,
  looks: [
    [0, wish, inStep(0, 'once')],
    [6, VKeye, inStep(7, 'once')],
    [10, VKeyethink, held(0)],
    [25, VKeyethink, inStep(0, 'once')],
    [34, wish],
  ],
  head: [
    [6, { y: 2, turn: -2.5 }],
    [10, { y: 0, turn: -6.7 }],
    [25, {}],
    [34, { turn: 0 }],
  ],
  body: [
    [6, { scale: [1, 0.98] }],
    [10, breath],
    [25, {}],
    [34, { scale: 1 }],
  ],
});

// ---- the shared poses

export const VK_NormalFr = frontPose('VK_NormalFr', frontMoods.normal);
export const VK_watch = frontPose('VK_watch', frontMoods.watch);
/**
 * Differs from `VK_watch` only in eyes and mouth; beat, head and breath are the same.
 */
export const VK_tense = frontPose('VK_tense', frontMoods.tense);
export const VK_sob = frontPose('VK_sob', frontMoods.sob);
export const VK_LaughFr = frontPose('VK_LaughFr', frontMoods.laugh);
export const VK_clap = frontPose('VK_clap', frontMoods.clap);
/**
 * Her gaze is 3.6 to the viewer's left and slightly down; all else is the normal mood.
 */
export const velkaLooksAtMatt = frontPose('VK_NormalFrcopy6', { ...frontMoods.normal, eyes: VKeyemattkiss });
export const VK_NorFrlookmatt = velkaLooksAtMatt.copy('VK_NorFrlookmatt');
/**
 * `lookingUp` runs for 35 frames counted from 0, so 34 is the last, where head, body and eyes are
 * back as they began. If that length changes, this key has to change with it.
 */
export const VK_NorFrballoon = frontPose('VK_NorFrballoon', {
  ...lookingUp(VKeyelookhoney),
  scripts: { 34: [stop, cue('balloonSeen')] },
});

/** Carried by the player. */
export const carriedVelka = frontPose('VK_NormalForp', { frames: 1 });
