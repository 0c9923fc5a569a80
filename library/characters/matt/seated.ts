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
  type Sym,
  sendParent,
  sound,
  stop,
} from '../../core';
import { balloonblast, dogballon, dogballonred } from '../../widgets/props';
import { bent, RESTING, to } from './arms';
import {
  bro_side_baby_eye_blink,
  bro_side_baby_eye_blinkcry,
  bro_side_baby_eye_blinkdown,
  bro_side_baby_eye_blinksad,
  bro_side_baby_eyeballoon,
  bro_side_baby_eyevelka,
  startledEyes,
} from './eyes';
import { type Face, face, HEAD, headOnly, nodding, STARING, sitting, whole } from './figure';
import { swing } from './frames';
import { balloonDog, HOLDING_UP, REACHING_UP } from './gestures';
import { drinkingBottle, headWithoutCurl, looseCurl, nose, pureeSmears, seatedWithArms } from './parts';

// ---- he sits, looks about and laughs

const sway = (frames = 25) => swing(frames, -2, 0);

export const mattnormal1 = headOnly('mattnormal1', 25, { eyes: bro_side_baby_eye_blink, nods: sway() });
export const mattLooksAcross = headOnly('mattnormal1lookvlkcopy', 25, {
  eyes: bro_side_baby_eyevelka,
  nods: sway(),
});
export const mattLooksAtVelkasBalloons = mattLooksAcross.copy('mattnormal1lookballooncopy');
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
  ...REACHING_UP(20),
});

const playBalloon = (name: string, dog: Sym) =>
  sitting(name, 19, {
    mouth: 2,
    eyes: bro_side_baby_eye_blink,
    gaze: STARING,
    nods: swing(19, -4.5, 0),
    ...HOLDING_UP(19),
    holds: (hands) => ({ balloon: balloonDog(dog, hands) }),
  });

export const mattplayyellowballoon = playBalloon('mattplayyellowballoon', dogballon);
export const mattplayballoon = playBalloon('mattplayballoon', dogballonred);

const playing = HOLDING_UP(19);

/** As the balloon goes off he starts, shuts his eyes and is left with a sad face. */
export const mattplayballoonburst = sitting('mattplayballoonburst', 28, {
  mouth: { 0: 2, 20: 4 },
  eyes: startledEyes,
  gaze: { 0: held(0), 18: inStep(5, 'once'), 22: held(7) },
  lastEyes: [26, bro_side_baby_eye_blinksad],
  nods: { 9: -4.5, 18: 0, 22: 6.6, 26: 0 },
  trunk: {},
  front: { hand: { 0: 0, 19: 2 }, reach: { ...playing.front?.reach, 22: bent(70, 50), 26: bent(50, 40) } },
  back: { hand: { 0: 4, 19: 2 }, reach: { ...playing.back?.reach, 22: bent(70, 50), 26: bent(50, 40) } },
  holds: (hands) => ({
    flash: part(balloonblast, at(160, -52, 3.4), ...hands.body)
      .on(18, 26)
      .as([18, inStep(0, 'once')], [23, held(5)])
      .keys([20, {}], [21, { x: 190, scale: 2.6 }], [22, {}], [26, { x: 208, scale: 3, alpha: 0 }]),
    balloon: balloonDog(dogballonred, hands)
      .on(0, 21)
      .keys([18, {}], [20, { alpha: 0 }]),
  }),
  scripts: { 17: sound('blastSound'), 27: [stop, cue('blastDone')] },
});

// ---- he takes his bottle and drinks

/** The bottle is placed by the tip of its teat. */
const AT_MOUTH = at(12, -34, 1.2, { turn: -24, pivot: [-3.5, -51] });
const ROUND_BOTTLE = { front: to(16, 44), back: bent(80, -58, -80) };

export const mattdrinkwater = sitting('mattdrinkwater', 25, {
  mouth: 10,
  lips: { 12: 0.91, 24: 1 },
  eyes: bro_side_baby_eye_blinkdown,
  nods: sway(),
  trunk: {},
  front: { reach: ROUND_BOTTLE.front },
  back: { hand: 3, reach: ROUND_BOTTLE.back },
  holds: ({ head }) => ({ bottle: part(drinkingBottle, AT_MOUTH, ...head) }),
});

/** He reaches out, has the bottle in his hand and brings it to his mouth, where he goes on drinking. */
export const mattTakewater = sitting('mattTakewater', 20, {
  mouth: { 0: 0, 17: 10 },
  eyes: bro_side_baby_eye_blink,
  gaze: { 0: held(0), 8: free, 18: held(0) },
  nods: { 8: -0.9, 18: 0 },
  trunk: { 8: { turn: 2.3 }, 18: { turn: 0 } },
  front: { reach: { 8: RESTING, 18: ROUND_BOTTLE.front } },
  back: {
    hand: { 0: 0, 2: 2, 9: 3 },
    reach: { 0: RESTING, 8: bent(84, 22), 9: bent(84, 22), 13: bent(110, -50, -40), 18: ROUND_BOTTLE.back },
  },
  holds: ({ back }) => ({
    bottle: part(drinkingBottle, { ...AT_MOUTH, x: 8, y: -76, turn: 0 }, ...back.level)
      .on(9, 19)
      .keys([9, {}], [18, { x: -60, y: -82, turn: -24 }]),
  }),
  scripts: { 19: [stop, sound('mattDrinkingMilk'), sendParent('drinkAnim')] },
});

// ---- he sucks a lollipop

/** Out of the mouth, then four sucks of 12 frames. */
export const SUCKING = {
  mouth: { 0: 2, 8: 10, 57: 2 },
  lips: { 8: 1, 14: 0.88, 20: 1, 26: 0.89, 32: 1, 38: 0.88, 44: 1, 50: 0.89, 56: 1 },
  eyes: bro_side_baby_eye_blinkdown,
  // he looks at it, and shuts his eyes with delight while it is in his mouth
  gaze: { 0: held(0), 10: held(5), 12: held(8), 53: held(5), 55: held(0) },
  nods: { 8: 2.9, 20: 0, 32: 2.9, 44: 0, 56: 2.9, 63: 0 },
};

export const mattnoreatcandy = sitting('mattnoreatcandy', 64, {
  ...SUCKING,
  trunk: {},
  back: {
    hand: { 0: 5, 8: 6, 57: 5 },
    reach: { 0: bent(14, -100, -25), 8: bent(3, -145, -8), 56: bent(3, -145, -8), 63: bent(14, -100, -25) },
  },
  scripts: { 8: loop('lollipopSound'), 56: hush('lollipopSND') },
});

// ---- he cries and claps

export const mattcry = sitting('mattcry', 15, {
  mouth: 1,
  eyes: bro_side_baby_eye_blinkcry,
  nods: swing(15, -6, 0),
  front: { hand: 1, reach: swing(15, bent(84, 78), bent(66, 84)) },
  back: { hand: 1, reach: swing(15, bent(66, 84), bent(84, 78)) },
});

const CLAPPING = { hand: { 0: 2, 6: 0, 11: 2 }, reach: swing(17, bent(4, -112, -42), bent(56, -166, -40)) };

export const mattclap = sitting('mattclap', 17, {
  mouth: 2,
  eyes: bro_side_baby_eye_blink,
  nods: swing(17, -6.5, 0),
  front: CLAPPING,
  back: CLAPPING,
});

// ---- he shakes his head: his features go from side to side, his curl less far

const aside = (y: number) => move([0, 0], [5, { y: -y }], [10, { y: 0 }], [15, { y }], [20, { y: 0 }]);
const SHAKE = {
  mouth: 3,
  lips: { 5: 0.94, 10: 1, 15: 0.93, 20: 1 },
  eyes: bro_side_baby_eye_blink,
  nods: { 5: 7, 10: 0, 15: -7, 20: 0 },
} satisfies Face;
const features = face(SHAKE, aside(9));

export const mattnormal1noanimation = motion(
  'mattnormal1noanimation',
  21,
  {
    mouth: features.mouth,
    ...features.eyes,
    nose: part(nose, at(0, 0), nodding(SHAKE.nods), aside(10)),
    curl: part(looseCurl, HEAD, nodding(SHAKE.nods), aside(6)),
    head: part(headWithoutCurl, HEAD, nodding(SHAKE.nods), aside(3)).held(1),
    body: part(seatedWithArms, at(0, 0)),
  },
  { scripts: { 20: inPass(2, stop, cue('mattNoDone')) } },
);

// ---- he holds up his face to be wiped, and eats from a spoon

export const mattnormal1cleanface = headOnly('mattnormal1cleanface', 65, {
  eyes: bro_side_baby_eye_blink,
  gaze: { 0: held(0), 9: held(5), 11: held(8), 60: held(5), 62: held(0) },
  nods: { 11: 3.9, 17: 3.9, 24: 1.5, 31: 3.9, 38: 1.5, 45: 3.9, 52: 1.5, 59: 3.9, 64: 0 },
  trunk: { 11: { turn: 1.4 }, 59: { turn: 1.4 }, 64: { turn: 0 } },
});

export const matteating = whole('matteating', 70, {
  mouth: { 0: 0, 27: 2, 33: 0, 46: 6, 49: 0, 52: 6, 55: 0, 58: 6, 61: 0 },
  eyes: bro_side_baby_eye_blink,
  gaze: { 0: held(0), 33: held(5), 35: held(8), 62: held(5), 64: held(0) },
  nods: { 8: 2.2, 16: -4.1, 24: -4.1, 33: 4, 43: 0 },
  trunk: { 8: { turn: 0.9 }, 16: { turn: -1.3 }, 24: { turn: -1.3 }, 33: { turn: 8.4 }, 43: { turn: 0 } },
  holds: ({ head }) => ({ smears: part(pureeSmears, at(15, -28), ...head) }),
});
