/**
 * Velka's front poses that several levels share. In most of them the body is one picture; head and body sway in the way
 * of her mood, out to a far frame and back, and the last frame is the first again.
 */
import { at, cue, free, held, inStep, type Move, motion, move, part, type Spot, type Sym, stop } from '../../core';
import { type Bend, frontArm, frontBodyWithArms, frontBodyWithoutArms, hand } from './front-body';
import {
  CHIN,
  frontHead,
  mouth,
  VKeye,
  VKeyelookhoney,
  VKeyesob,
  VKeyetense,
  VKeyethink,
  VKeyewatch,
} from './front-face';

const GROUND = [0, 252] as const;

/** Out to a far frame and back. */
export const sway = (pivot: Move['pivot'], far: number, back: number, change: Partial<Spot>) =>
  move(pivot, [far, change], [back, { x: 0, y: 0, turn: 0, scale: 1 }]);

/** How her head moves in each mood. */
export const headSways = {
  normal: sway(CHIN, 12, 24, { turn: 2.7 }),
  watch: sway(CHIN, 12, 24, { turn: -0.7, y: -2.5 }),
  sob: sway(CHIN, 9, 19, { turn: -0.7, y: -4.8 }),
  laugh: sway(CHIN, 5, 10, { turn: 2.3, y: -4, scale: [1, 1.015] }),
};
/** What eyes and mouth do besides. */
export const stretches = {
  sob: { mouth: sway([-2, -4], 9, 19, { scale: [1.05, 0.9] }) },
  laugh: { eyes: sway([0, -45], 5, 10, { scale: [1, 1.03] }), mouth: sway([-2, -8], 5, 10, { scale: [1, 1.06] }) },
};

const standing = (body: Sym, ...moves: Move[]) => part(body, at(-1.2, 125.9), ...moves);
const breath = (far: number, back: number, deep: number) => sway(GROUND, far, back, { scale: [1, 1 + deep] });

// ---- the moods

export const VK_NormalFr = motion('VK_NormalFr', 25, {
  ...frontHead({ eyes: VKeye, lips: mouth.smile }, headSways.normal),
  body: standing(frontBodyWithArms, breath(12, 24, 0.01)),
});
export const VK_watch = motion('VK_watch', 25, {
  ...frontHead({ eyes: VKeyewatch, lips: mouth.laugh }, headSways.watch),
  body: standing(frontBodyWithArms, breath(12, 24, 0.01)),
});
export const VK_tense = motion('VK_tense', 25, {
  ...frontHead({ eyes: VKeyetense, lips: mouth.sad }, headSways.watch),
  body: standing(frontBodyWithArms, breath(12, 24, 0.01)),
});
export const VK_sob = motion('VK_sob', 20, {
  ...frontHead({ eyes: VKeyesob, lips: mouth.sad, stretch: stretches.sob }, headSways.sob),
  body: standing(frontBodyWithArms, breath(9, 19, 0.02)),
});
export const VK_LaughFr = motion('VK_LaughFr', 11, {
  ...frontHead({ eyes: VKeye, lips: mouth.laugh, stretch: stretches.laugh }, headSways.laugh),
  body: standing(frontBodyWithArms, breath(5, 10, 0.01)),
});

/** Carried by the player. */
export const carriedVelka = motion('VK_NormalForp', 1, {
  ...frontHead({ eyes: VKeye, lips: mouth.smile }),
  body: standing(frontBodyWithArms),
});

// ---- she claps: the hand on the viewer's right strikes the other one

const apart: Bend = { upper: 42, fore: -100, hand: -156 };
const together: Bend = { upper: 20, fore: -107, hand: -176 };
const clapping = [
  [5, together],
  [10, apart],
] as const;
const right = frontArm('right', hand.clapEdge, apart, clapping);
const left = frontArm('left', hand.clap, apart, clapping);

export const VK_clap = motion('VK_clap', 11, {
  ...frontHead({ eyes: VKeye, lips: mouth.laugh, stretch: stretches.laugh }, headSways.laugh),
  rightPalm: right.palm,
  rightForearm: right.fore,
  leftPalm: left.palm,
  leftForearm: left.fore,
  body: standing(frontBodyWithoutArms),
  rightArm: right.upper,
  leftArm: left.upper,
});

// ---- she looks up at something she would like: ducks, stretches, gazes, and is back

export const headLooksUp = move(
  CHIN,
  [6, { y: 7, turn: -2.5 }],
  [10, { y: -2, turn: -6.7 }],
  [25, { y: -2, turn: -6.7 }],
  [34, { y: 0, turn: 0 }],
);
const bodyLooksUp = move(
  GROUND,
  [6, { scale: [1, 0.98] }],
  [10, { scale: [1, 1.01] }],
  [25, { scale: [1, 1.01] }],
  [34, { scale: 1 }],
);

/** The eyes that take turns: the wish at her side, a blink, the gaze up, and the wish again. */
export const eyesLookUp = (wish: Sym) => {
  const eyes = (symbol: Sym) => frontHead({ eyes: symbol, lips: mouth.smile }, headLooksUp).eyes;
  return {
    wish: eyes(wish)
      .as([0, inStep(0, 'once')], [34, free])
      .on(0, 5, 34, 34),
    blink: eyes(VKeye).as(inStep(1, 'once')).on(6, 9),
    gaze: eyes(VKeyethink)
      .as([0, held(0)], [25, inStep(0, 'once')])
      .on(10, 33),
  };
};

const { mouth: smile, face } = frontHead({ eyes: VKeye, lips: mouth.smile }, headLooksUp);
export const VK_NorFrballoon = motion(
  'VK_NorFrballoon',
  35,
  { ...eyesLookUp(VKeyelookhoney), smile, face, body: standing(frontBodyWithArms, bodyLooksUp) },
  { scripts: { 34: [stop, cue('balloonSeen')] } },
);
