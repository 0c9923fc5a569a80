/** Matt in a seat: in his stroller, at the table, on the toy train. */
import {
  at,
  cue,
  free,
  held,
  hush,
  inPass,
  inStep,
  loop,
  motion,
  move,
  part,
  type Spot,
  sendParent,
  sound,
  stop,
} from '../../core';
import { balloonblast, dogballon, dogballonred } from '../../widgets/props';
import {
  bro_side_baby_eye_blink,
  bro_side_baby_eye_blinkcry,
  bro_side_baby_eye_blinkdown,
  bro_side_baby_eye_blinksad,
  bro_side_baby_eyeballoon,
  bro_side_baby_eyevelka,
} from './eyes';
import { type Face, face, HEAD, headOnly, nodding, type Reach, STARING, sitting, swing, whole } from './figure';
import { bro_side_baby_head_01copy, bro_side_baby_head_01copy2, mc_waterbottlecopy, seatedWithArms } from './parts';

// ---- he sits, looks about and laughs

const sway = (frames = 25) => swing(frames, -2, 0);

export const mattnormal1 = headOnly('mattnormal1', 25, { eyes: bro_side_baby_eye_blink, nods: sway() });
export const mattnormal1lookvlkcopy = headOnly('mattnormal1lookvlkcopy', 25, {
  eyes: bro_side_baby_eyevelka,
  nods: sway(),
});
export const mattnormal1lookballooncopy = mattnormal1lookvlkcopy.copy('mattnormal1lookballooncopy');
export const mattnormal1lookballoon = headOnly('mattnormal1lookballoon', 25, {
  eyes: bro_side_baby_eyeballoon,
  nods: sway(),
});
export const mattnorsad = headOnly('mattnorsad', 25, { mouth: 5, eyes: bro_side_baby_eye_blinksad, nods: sway() });
export const mattlaugh = headOnly('mattlaugh', 15, { mouth: 2, eyes: bro_side_baby_eye_blink, nods: sway(15) });

// ---- he reaches for a balloon, plays with it, and it bursts

export const mattwantballoon = sitting('mattwantballoon', 20, {
  mouth: 2,
  eyes: bro_side_baby_eyeballoon,
  gaze: STARING,
  nods: { 10: -4.5, 19: 0 },
  front: {
    forearm: 1,
    reach: { 0: [-12, 32, 22, -20], 10: [-20, 24, 14, -28], 19: [-12, 32, 22, -20] },
  },
  back: {
    forearm: 1,
    reach: { 0: [-25, 8, -82, 130], 10: [-36, -4, -90, 140], 19: [-25, 8, -82, 130] },
  },
});

/** The balloon dog stands on his raised hand. */
const DOG = at(-38, -125, 1.5, { turn: -90 });
const HOLDING: Reach = [-45, 4, -100, 100];
const RESTING: Reach = [0, 45, 38, 0];

const playBalloon = (name: string, dog: typeof dogballon | typeof dogballonred, far: Partial<Spot>, hand: Reach) =>
  sitting(name, 19, {
    mouth: 2,
    eyes: bro_side_baby_eye_blink,
    gaze: STARING,
    nods: { 9: -4.5, 18: 0 },
    trunk: {},
    layers: 'playing',
    thing: { balloon: part(dog, DOG).keys([9, far], [18, DOG]) },
    front: { reach: { 0: RESTING, 9: [0, 40, 37, -10], 18: RESTING } },
    back: { hand: 4, forearm: 3, reach: { 0: HOLDING, 9: hand, 18: HOLDING } },
  });

export const mattplayyellowballoon = playBalloon(
  'mattplayyellowballoon',
  dogballon,
  { x: -42, y: -129, turn: -77.5 },
  [-50, -4, -100, 125],
);
export const mattplayballoon = playBalloon('mattplayballoon', dogballonred, { x: -48, y: -125 }, [-52, -6, -100, 110]);

/** As the balloon goes off he starts, shuts his eyes and is left with a sad face. */
export const mattplayballoonburst = sitting('mattplayballoonburst', 28, {
  mouth: { 0: 2, 22: 4 },
  eyes: bro_side_baby_eye_blink,
  gaze: { 0: held(0), 18: inStep(5, 'once'), 22: held(7) },
  lastEyes: [26, bro_side_baby_eye_blinksad],
  nods: { 9: -4.5, 18: 0, 22: 6.6, 26: 0 },
  trunk: {},
  layers: 'playing',
  thing: {
    flash: part(balloonblast, at(-48, -125, 2.801, { turn: 80.4 }))
      .on(18, 26)
      .as([18, inStep(0, 'once')], [23, held(5)])
      .keys([22, {}], [26, { scale: 2.24, alpha: 0 }]),
    balloon: part(dogballonred, DOG)
      .on(0, 21)
      .keys([9, { x: -48, turn: -79.3 }], [18, DOG], [22, { alpha: 0 }]),
  },
  front: { reach: { 0: RESTING, 9: [0, 40, 37, -10], 18: RESTING, 22: [18, 30, 48, -21], 26: RESTING } },
  back: {
    hand: 4,
    forearm: 3,
    reach: { 0: HOLDING, 9: [-52, -6, -100, 110], 18: HOLDING, 22: [-30, 18, -92, 139], 26: HOLDING },
  },
  scripts: { 17: sound('blastSound'), 27: [stop, cue('blastDone')] },
});

// ---- he takes his bottle and drinks

const AT_MOUTH = at(26, -15, 1, { turn: -89.1 });

export const mattdrinkwater = sitting('mattdrinkwater', 25, {
  lips: { 12: 0.91, 24: 1 },
  eyes: bro_side_baby_eye_blink,
  nods: sway(),
  trunk: {},
  thing: { bottle: part(mc_waterbottlecopy, AT_MOUTH).keys([12, { turn: -91.1 }], [24, AT_MOUTH]) },
  front: {
    forearm: 1,
    reach: { 0: [-18, 34, 20, -12], 12: [-20, 33, 20, -14], 24: [-18, 34, 20, -12] },
  },
  back: {
    hand: 3,
    reach: { 0: [-8, 34, -46, 12], 12: [-10, 33, -46, 10], 24: [-8, 34, -46, 12] },
  },
});

/** He reaches out, has the bottle in his hand and brings it to his mouth, where he goes on drinking. */
export const mattTakewater = sitting('mattTakewater', 20, {
  eyes: bro_side_baby_eye_blink,
  gaze: { 0: held(0), 8: free, 18: held(0) },
  nods: { 8: -0.9, 18: 0 },
  trunk: { 8: { turn: 2.3 }, 18: { turn: 0 } },
  thing: {
    bottle: part(mc_waterbottlecopy, at(34, -78, 1.089, { turn: -70 }))
      .on(9, 19)
      .keys([9, {}], [11, { x: 32, y: -66 }], [18, AT_MOUTH]),
  },
  front: {
    forearm: 1,
    reach: { 0: [0, 45, 38, 0], 8: [-10, 42, 30, -4], 18: [-18, 34, 20, -12] },
  },
  back: {
    hand: { 0: 0, 2: 2, 9: 3 },
    forearm: 1,
    reach: {
      0: [0, 45, -34, 0],
      2: [-6, 44, -52, 60],
      8: [-22, 36, -92, 160],
      9: [-22, 36, -92, 150],
      11: [-18, 36, -84, 120],
      18: [-8, 34, -46, 12],
    },
  },
  scripts: { 19: [stop, sound('mattDrinkingMilk'), sendParent('drinkAnim')] },
});

// ---- he sucks a lollipop

/** Out of the mouth, then four sucks of 12 frames. */
export const SUCKING = {
  mouth: { 0: 2, 8: 0, 57: 2 },
  lips: { 8: 1, 14: 0.88, 20: 1, 26: 0.89, 32: 1, 38: 0.88, 44: 1, 50: 0.89, 56: 1 },
  eyes: bro_side_baby_eye_blinkdown,
  nods: { 8: 2.9, 20: 0, 32: 2.9, 44: 0, 56: 2.9, 63: 0 },
};

export const mattnoreatcandy = sitting('mattnoreatcandy', 64, {
  ...SUCKING,
  trunk: {},
  layers: 'sucking',
  back: {
    hand: { 0: 5, 8: 6, 57: 5 },
    forearm: 1,
    reach: { 0: [-8, 46, -44, 10], 8: [24, 5, -43, -5], 56: [24, 5, -43, -5], 63: [-8, 46, -44, 10] },
  },
  scripts: { 8: loop('lollipopSound'), 56: hush('lollipopSND') },
});

// ---- he cries and claps

export const mattcry = sitting('mattcry', 15, {
  mouth: 1,
  eyes: bro_side_baby_eye_blinkcry,
  nods: swing(15, -6, 0),
  layers: 'playing',
  front: {
    hand: 1,
    forearm: 1,
    reach: { 0: [20, 2, 74, -80], 7: [30, -8, 78, -106], 14: [20, 2, 74, -80] },
  },
  back: {
    forearm: 1,
    reach: { 0: [-10, 10, -74, 80], 7: [-17, 2, -80, 106], 14: [-10, 10, -74, 80] },
  },
});

export const mattclap = sitting('mattclap', 17, {
  mouth: 2,
  eyes: bro_side_baby_eye_blink,
  nods: swing(17, -6.5, 0),
  layers: 'clapping',
  front: {
    forearm: 1,
    reach: { 0: [-6, 28, 40, -64], 8: [-26, 24, 18, -40], 16: [-6, 28, 40, -64] },
  },
  back: {
    hand: 2,
    forearm: 1,
    reach: { 0: [6, 26, -46, 64], 8: [26, 22, -22, 42], 16: [6, 26, -46, 64] },
  },
});

// ---- he shakes his head: his features go from side to side, his curl half as far

const aside = (y: number) => move([0, 0], [5, { y: -y }], [10, { y: 0 }], [15, { y }], [20, { y: 0 }]);
const SHAKE: Face = {
  mouth: 3,
  lips: { 5: 0.94, 10: 1, 15: 0.93, 20: 1 },
  eyes: bro_side_baby_eye_blink,
  nods: { 5: -1.9, 10: 0, 15: 1.9, 20: 0 },
};
const features = face(SHAKE, aside(9));

export const mattnormal1noanimation = motion(
  'mattnormal1noanimation',
  21,
  {
    mouth: features.mouth,
    ...features.eyes,
    curl: part(bro_side_baby_head_01copy, HEAD, nodding(SHAKE.nods), aside(4)),
    head: part(bro_side_baby_head_01copy2, HEAD, nodding(SHAKE.nods)).held(1),
    body: part(seatedWithArms, at(0, 0)),
  },
  { scripts: { 20: inPass(2, stop, cue('mattNoDone')) } },
);

// ---- he holds up his face to be wiped, and eats from a spoon

export const mattnormal1cleanface = headOnly('mattnormal1cleanface', 65, {
  eyes: bro_side_baby_eye_blink,
  nods: { 11: 3.9, 17: 3.9, 24: 1.5, 31: 3.9, 38: 1.5, 45: 3.9, 52: 1.5, 59: 3.9, 64: 0 },
  trunk: { 11: { turn: 1.4 }, 59: { turn: 1.4 }, 64: { turn: 0 } },
});

export const matteating = whole('matteating', 70, {
  mouth: { 0: 0, 27: 2, 33: 0, 46: 6, 49: 0, 52: 6, 55: 0, 58: 6, 61: 0 },
  eyes: bro_side_baby_eye_blink,
  gaze: { 0: held(0), 8: inStep(8, 'once') },
  nods: { 8: 2.2, 16: -4.1, 24: -4.1, 33: 4, 43: 0 },
  trunk: { 8: { turn: 0.9 }, 16: { turn: -1.3 }, 24: { turn: -1.3 }, 33: { turn: 8.4 }, 43: { turn: 0 } },
});
