/** How Grandpa is put together, standing. All his poses place every piece alike, so that he can change from one to the next. */
import { at, type Clip, held, inStep, type Move, move, part, pic, type Sym } from '../../core';
import * as eyes from './eyes';
import { bareFace, nose, standingBody, talkingMouth } from './parts';

/** The far and the near eye. */
export type Gaze = readonly [far: Sym<Clip>, near: Sym<Clip>];
export const ahead: Gaze = [eyes.farEyeAhead, eyes.nearEyeAhead];
export const aside: Gaze = [eyes.farEyeAside, eyes.nearEyeAside];
export const atVelka: Gaze = [eyes.farEyeAtVelka, eyes.nearEyeAside];
export const upAtVelka: Gaze = [eyes.farEyeAtVelka, eyes.nearEyeAtVelka];
export const atMatt: Gaze = [eyes.farEyeAtMatt, eyes.nearEyeAtMatt];
export const up: Gaze = [eyes.farEyeUp, eyes.nearEyeUp];
export const aLittleUp: Gaze = [eyes.farEyeALittleUp, eyes.nearEyeFront];
export const tense: Gaze = [eyes.farEyeTense, eyes.nearEyeTense];
export const sad: Gaze = [eyes.farEyeSad, eyes.nearEyeSad];

export interface Face {
  gaze: Gaze;
  /** The frame of his mouth, or a mouth of its own. */
  mouth: number | Sym<Clip>;
  /** The frames from and to which the mouth talks. */
  talks?: readonly [from: number, to: number];
}

const mouthOf = ({ mouth, talks }: Face, moves: Move[]) => {
  const spot = at(17.1, -173.8);
  if (typeof mouth !== 'number') return part(mouth, spot, ...moves);
  const lips = part(talkingMouth, spot, ...moves);
  return talks ? lips.as([0, held(mouth)], [talks[0], inStep()], [talks[1] + 1, held(0)]) : lips.held(mouth);
};

const farEye = at(49.9, -204.7, [0.742, 0.8], { mirror: true, pivot: [-14, 4.8] });

export const headOf = (face: Face, ...moves: Move[]) => ({
  nose: part(nose, at(18.5, -191), ...moves),
  mouth: mouthOf(face, moves),
  farEye: part(face.gaze[0], farEye, ...moves),
  nearEye: part(face.gaze[1], at(-4.8, -208.5), ...moves),
  face: part(bareFace, at(-1.1, -212.1), ...moves),
});

/** The head turns about the neck, stays turned for a while, and comes back. */
export const nod = (turn: number, [there, until, home]: readonly [number, number, number], wider = 1) =>
  move([-27, -163], [there, { turn, scale: [wider, 1] }], [until, {}], [home, { turn: 0, scale: 1 }]);

/** The body gives a little and rises again. */
export const sink = ([there, until, home]: readonly [number, number, number]) =>
  move([0, 0], [there, { y: 0.8 }], [until, {}], [home, { y: 0 }]);

export const onePiece = (...moves: Move[]) => ({ body: part(standingBody, at(-2.9, 44.5), ...moves) });
export const shadow = { shadow: pic('_20', at(-83.6, 236, [0.922, 0.684], { skew: [0.7, 2] })) };

/** Where the pieces of the jointed body hang at rest; they turn about shoulder, elbow and wrist. */
export const rest = {
  torso: at(2, -70.5),
  legs: at(0.2, 135.8),
  nearUpperArm: at(-90.4, -136.9, 1, { pivot: [17.7, -41.8] }),
  nearForearm: at(-119.9, -62.5, [1, 1.21], { pivot: [-3.3, -35.8] }),
  nearHand: at(-122.5, 21.2, 1, { pivot: [-21.7, -22.3] }),
  farUpperArm: at(72.5, -88.1, 0.921, { turn: 6.7 }),
  farForearm: at(73.2, -59.9, [0.921, 1.114], { turn: -25.8, mirror: true, pivot: [-3.3, -35.8] }),
  farHand: at(108.9, 8.4, 0.921, { turn: -25.8, mirror: true, pivot: [-21.8, -22.3] }),
};

/** How every container shows one of his standing poses: smaller, and turned to the left. */
export const posed = (pose: Sym<Clip>) => part(pose, at(-1.7, -1, 0.567, { mirror: true }));
