/** Matt and Grandpa at the toy train: on the platform, in the player's hand and in their carriage. */
import { posed, seated, standing } from '../../characters/grandpa/figure';
import { Mc_Grandpaseatdialog, Mc_Grandpaseathappy, Mc_Grandpaseatnormal } from '../../characters/grandpa/seated';
import * as grandpa from '../../characters/grandpa/standing';
import { GPstandnorwithmatt, GPstandtensewithmatt, withMatt } from '../../characters/grandpa/with-matt';
import {
  bent,
  bro_side_baby_eye_blink,
  bro_side_baby_eyeballoon,
  CHEERING,
  inStroller,
  mattEyes,
  REACHING_UP,
  STARING,
  sitting,
  swing,
  whole,
} from '../../characters/matt';
import * as matt from '../../characters/matt/seated';
import { at, book, type Clip, cue, here, move, part, pic, type Sym, still, stop } from '../../core';

// ---- on the platform

const babbles = sitting('mattnormal1mamama', 21, {
  eyes: bro_side_baby_eyeballoon,
  gaze: STARING,
  mouth: { 0: 0, 1: 3, 3: 0, 5: 3, 8: 0, 10: 2 }, // "mamama"
  nods: swing(21, -4.5, 0),
  ...REACHING_UP(21),
  scripts: { 20: [stop, cue('mamaDone')] },
});

/**
 * The labels do not describe the poses: goAnim shows him wanting the balloon, and 'Drink water'
 * refusing candy. mamaAnim is made here and ends itself: at frame 20, its last, it stops and
 * raises mamaDone.
 */
export const mattOnPlatform = inStroller('Mc_MattinStroller4F', {
  normal: matt.mattnormal1,
  mamaAnim: babbles,
  cry: matt.mattcry,
  laugh: matt.mattlaugh,
  clap: matt.mattclap,
  lookVelka: matt.mattnormal1lookballoon,
  goAnim: matt.mattwantballoon,
  'Drink water': matt.mattnoreatcandy,
  noAnim: matt.mattnormal1noanimation,
  Sad: matt.mattnorsad,
  blank: null,
});

/** He laughs, a hand on his belly, and waves back to Velka. */
const seesHerOff = standing('grandpaSeesVelkaOff', 14, {
  face: 'laughing',
  nod: [
    [0, -3],
    [7, -6],
    [14, -3],
  ],
  near: { shoulder: -24, elbow: 86, wrist: 10, hand: 'flat' },
  far: [
    [0, { shoulder: 76, elbow: 62, wrist: -6, hand: 'waving' }],
    [7, { shoulder: 82, elbow: 88, wrist: 14 }],
    [14, { shoulder: 76, elbow: 62, wrist: -6 }],
  ],
});

/** He faces the train, and the stroller stands behind him: he turns round to Matt. */
const turnedRound = (pose: Sym<Clip>) => posed(pose).moved(move([0, 0], [0, at(0, 0, 1, { mirror: true })]));

/**
 * Level10 places this book mirrored, so the two turned pages are mirrored twice and come out as
 * first drawn. Matt is part of the figure in normal1 and tense1; the stroller has to be on its
 * blank page then, or he would be seen twice.
 */
export const grandpaOnPlatform = book('Mc_Grandpainstp4A', {
  normal: posed(grandpa.GPstandnormalstep1),
  laugh: posed(seesHerOff),
  lookVelka: posed(grandpa.GPstandnorlookgirl),
  lookMatt: turnedRound(grandpa.grandpaLooksAtMatt),
  diagAnim: turnedRound(grandpa.grandpaAsksMatt),
  tense: posed(grandpa.GPstandsad),
  normal1: posed(GPstandnorwithmatt),
  tense1: posed(GPstandtensewithmatt),
  blank: null,
});

// ---- carried, and in Grandpa's bubble

export const mattInOnePiece = still('mattInOnePiece', {
  eyes: part(bro_side_baby_eye_blink, at(-70.7, -14.9, 1, { turn: -2.3 })).held(15),
  matt: pic('Bitmap15', at(-189, -94.6, 0.33)),
});

/**
 * The 19 is given twice, as the length of the figure and to CHEERING, and both have to agree for
 * the movement to fill the loop.
 */
export const carriedMatt = whole('mattnormal1inGp', 19, { eyes: bro_side_baby_eye_blink, mouth: 2, ...CHEERING(19) });
/**
 * Drawn without a shadow, since he is lifted off the ground. The player's hand and Grandpa's
 * bubble share this figure.
 */
export const carriedWithMatt = withMatt('Symbol9', 1, { face: 'glad', shadow: false });

// ---- in the carriage

const mattWaves = whole('mattnormal1welbyebye', 21, {
  eyes: mattEyes('bro_side_baby_eye_blinkFR', { looks: [0, 2] }),
  mouth: 2,
  nods: swing(21, 4, -2),
  front: { hand: 2, reach: swing(21, bent(88, 14, -14), bent(108, 30, 16)) },
});

/** The sleeve is drawn for this height of the arm: the wave comes from the elbow. The far arm lies round Matt. */
const wave = { shoulder: -100, elbow: -44, wrist: 0 };
/**
 * The last of the 23 frames, 22, repeats the arm pose of frame 0, so the wave loops without a
 * jerk. At frame 11 the elbow has gone from -44 to -68, but the shoulder just from -100 to -105,
 * because the drawn sleeve does not bend with it.
 */
const grandpaWaves = seated('Mc_Grandpasitbyebye', 23, {
  face: 'glad',
  nod: [
    [11, 6],
    [22, 0],
  ],
  near: [
    [0, { ...wave, hand: 'waving' }],
    [11, { shoulder: -105, elbow: -68, wrist: -15 }],
    [22, wave],
  ],
  far: { shoulder: 42, elbow: -52, wrist: -26, forth: 8 },
  // The sleeve takes over the trunk's own placement and moves, so it stays on the body as he
  // rocks. It does not follow the arm.
  between: ({ trunk }) => ({ sleeve: pic('grandpaRaisedSleeve', at(-138, -160, 0.5), ...trunk) }),
});

/**
 * Unlike the book for the platform, this one has no blank page: it is placed in the family's train
 * alone, and comes and goes with that page of the train.
 */
export const mattInCarriage = book('Mc_Babysittrainstp4F', {
  normal: here(matt.mattnormal1),
  cry: here(matt.mattcry),
  laugh: here(matt.mattlaugh),
  clap: here(matt.mattclap),
  noAnim: here(matt.mattnormal1noanimation),
  Sad: here(matt.mattnorsad),
  byeAnim: here(mattWaves),
});

/**
 * Matt's book shares the labels normal, laugh and byeAnim, so the two can be sent to those
 * together. Dialog exists for Grandpa alone. The shade lies behind him on all four pages.
 */
export const grandpaInCarriage = book(
  'Mc_Grandpasittrain',
  {
    normal: here(Mc_Grandpaseatnormal),
    laugh: here(Mc_Grandpaseathappy),
    Dialog: here(Mc_Grandpaseatdialog),
    byeAnim: here(grandpaWaves),
  },
  { behind: { shade: pic('_128', at(-42, 15, 0.445)) } },
);
