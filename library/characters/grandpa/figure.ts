/** How a pose of Grandpa is put together, standing or seated. The readme beside this file shows how to write one. */
import {
  at,
  type Clip,
  held,
  inStep,
  type Key,
  type Move,
  motion,
  move,
  type Part,
  type Parts,
  type Point,
  part,
  pic,
  type Script,
  type Spot,
  type Sym,
  sound,
} from '../../core';
import { HEARD, type Voice } from '../../text/voices';
import { type Angles, type Arm, type ArmPose, arm, type Trunk } from './arm';
import { type Eyes, gazes } from './eyes';
import * as parts from './parts';

/** The eyes of each face, and its mouth: a frame of the talking one, or one of its own. */
const faces = {
  smiling: { gaze: 'ahead', mouth: 14 },
  glad: { gaze: 'beaming', mouth: 0 },
  laughing: { gaze: 'laughing', mouth: parts.laughingMouth },
  tense: { gaze: 'tense', mouth: parts.tenseMouth },
  sad: { gaze: 'sad', mouth: parts.sadMouth },
} as const;

/** Something is done until the first of these frames, stays so until the second and is undone at the third. */
export type Beats = readonly [there: number, until: number, home: number];
/** Degrees towards the side he faces: always the same, or keys. */
type Turn = number | readonly Key<number>[];

interface Talk {
  beats: Beats;
  /** How far he turns his head for it. */
  turn?: number;
  /** For as long as it is heard he talks; without a voice until he turns back. */
  voice?: Voice;
  /** When he begins to talk, if that is not when his head has turned. */
  speaksAt?: number;
  /** The bubble, which comes and goes with the nod. */
  line?(beats: Beats): Part;
}

export interface Pose<P extends Parts = Parts> {
  face?: keyof typeof faces;
  gaze?: keyof typeof gazes | Eyes;
  /** A frame of the talking mouth, or a mouth of its own, in place of that of the face. */
  mouth?: number | Sym<Clip>;
  talk?: Talk;
  /** The head, about the neck. If left out it turns for the talk, or sways there and back once. */
  nod?: Turn;
  /** All above the hips. */
  lean?: Turn;
  near?: Arm;
  far?: Arm;
  /** Which forearms lie before the body and before `between`. */
  inFront?: 'near' | 'far' | 'both';
  /** The far arm makes a seat: it begins further out, and its forearm lies before the body but behind `between`. */
  seat?: boolean;
  /** What moves all of him but his shadow, in the units of the standing figure. */
  moves?: Move[];
  shadow?: boolean;
  front?: Parts;
  /** Before his body and behind the forearms that are in front. A function gets the moves to follow. */
  between?: P | ((follow: Follow) => P);
  behind?: Parts;
  scripts?: Record<number, Script | Script[]>;
}

/** Moves for a part that goes with his trunk (in the units of the standing figure), or with the middle of a hand. */
interface Follow {
  trunk: Move[];
  near(upright?: boolean): Move[];
  far(upright?: boolean): Move[];
}

/** A turn that comes and goes on the beats. */
export const turning = (turn: number, [there, until, home]: Beats): Key<number>[] => [
  [there, turn],
  [until, turn],
  [home, 0],
];

/** An arm that leaves its rest and comes back on the beats; its hand changes on the way. */
export const gesture = ({ hand, flip, holds, ...posture }: ArmPose, [there, until, home]: Beats): Arm => [
  [Math.round(there / 2), { hand: hand ?? 'open', flip, holds }],
  [there, posture, 0.6],
  [until, {}],
  [Math.round((until + home) / 2), { hand: 'hanging' }],
  [home, 'rest'],
];

const NECK: Point = [-27, -163];
const HIPS: Point = [0, 25];
const SEAT_SHOULDER: Point = [100, -80];

const keysOf = (turn: Turn): readonly Key<number>[] => (typeof turn === 'number' ? [[0, turn]] : turn);
const turnAbout = (pivot: Point, turn: Turn, sign = 1) =>
  move(pivot, ...keysOf(turn).map(([frame, turn, pace]): Key<Partial<Spot>> => [frame, { turn: sign * turn }, pace]));

function turnAt(turn: Turn, frame: number) {
  let [from, last] = [0, 0];
  for (const [to, next] of keysOf(turn)) {
    if (frame < to) return last + ((next - last) * (frame - from)) / (to - from);
    [from, last] = [to, next];
  }
  return last;
}

const speechOf = ({ beats, voice, speaksAt: from = beats[0] }: Talk) => ({
  from,
  to: voice ? from + HEARD[voice] : beats[1],
  scripts: voice ? { [from]: sound(voice) } : {},
});

function headOf({ face = 'smiling', gaze = faces[face].gaze, mouth = faces[face].mouth, talk }: Pose, moves: Move[]) {
  const [farEye, nearEye] = typeof gaze === 'string' ? gazes[gaze] : gaze;
  const [lips, frame] = typeof mouth === 'number' ? [parts.talkingMouth, mouth] : [mouth, 0];
  const silent = part<Clip>(lips, at(17.1, -173.8), ...moves).held(frame);
  const speech = talk && speechOf(talk);
  return {
    nose: part(parts.nose, at(18.5, -191), ...moves),
    mouth: speech ? silent.as([0, held(frame)], [speech.from, inStep()], [speech.to, held(frame)]) : silent,
    farEye: part(farEye, at(49.9, -204.7, [0.742, 0.8], { mirror: true, pivot: [-14, 4.8] }), ...moves),
    nearEye: part(nearEye, at(-4.8, -208.5), ...moves),
    face: part(parts.bareFace, at(-1.1, -212.1), ...moves),
  };
}

interface Stance {
  /** Where the standing figure's origin comes to lie in the pose, and its size there. */
  place: { x: number; y: number; scale: number };
  /** How the head is turned at rest, and how far it sways. */
  head: readonly [rest: number, sway: number];
  near: Angles;
  onePiece: readonly [Sym<Clip>, Spot];
  legs: readonly [Sym<Clip>, Spot];
  shadow?: Part;
}

const farAtRest = { shoulder: 22, elbow: -16, wrist: 0 };

const recipe =
  (stance: Stance) =>
  <P extends Parts = Record<never, Part>>(name: string, frames: number, pose: Pose<P> = {}) => {
    const { talk, lean = 0, inFront, moves = [], shadow = true, between } = pose;
    const { place } = stance;
    const half = Math.floor((frames - 1) / 2);
    const beats = talk?.beats ?? [half, half, frames - 1];
    const nod = pose.nod ?? turning(talk ? (talk.turn ?? 7.5) : stance.head[1], beats);

    const whole = [...moves, move([0, 0], [0, place])];
    const trunk: Trunk = {
      frames,
      moves: [turnAbout(HIPS, lean), ...whole],
      level: turnAbout([0, 0], lean, -1),
      size: place.scale,
      toOwn([x, y], frame) {
        const [dx, dy] = [(x - place.x) / place.scale - HIPS[0], (y - place.y) / place.scale - HIPS[1]];
        const back = (-turnAt(lean, frame) * Math.PI) / 180;
        const [cos, sin] = [Math.cos(back), Math.sin(back)];
        return [HIPS[0] + dx * cos - dy * sin, HIPS[1] + dx * sin + dy * cos];
      },
    };
    const head = headOf(pose, [turnAbout(NECK, stance.head[0]), turnAbout(NECK, nod), ...trunk.moves]);
    const near = arm('near', pose.near ?? {}, stance.near, trunk);
    const far = arm('far', pose.far ?? {}, farAtRest, trunk, pose.seat ? SEAT_SHOULDER : undefined);
    const nearInFront = inFront === 'near' || inFront === 'both';
    const farInFront = inFront === 'far' || inFront === 'both';
    const things =
      typeof between === 'function' ? between({ trunk: trunk.moves, near: near.inHand, far: far.inHand }) : between;

    const figure =
      pose.near || pose.far || pose.lean || inFront
        ? {
            ...(nearInFront && near.lower),
            ...(farInFront && far.lower),
            ...things,
            ...near.lower,
            ...(pose.seat && far.lower),
            ...head,
            ...near.upper,
            torso: part(parts.vest, at(2, -70.5), ...trunk.moves),
            legs: part(...stance.legs, ...whole),
            ...far.lower,
            ...far.upper,
          }
        : { ...things, ...head, body: part(...stance.onePiece, ...whole) };

    // a part that is named twice lies where it is named first
    const all: Parts = {
      ...(talk?.line && { line: talk.line(beats) }),
      ...pose.front,
      ...figure,
      ...pose.behind,
      ...(shadow && stance.shadow && { shadow: stance.shadow }),
    };
    return motion(name, frames, all as P, { scripts: { ...(talk && speechOf(talk).scripts), ...pose.scripts } });
  };

const upright: Stance = {
  place: { x: 0, y: 0, scale: 1 },
  head: [0, 2.5],
  near: { shoulder: -15, elbow: 20, wrist: 0 },
  onePiece: [parts.standingBody, at(-2.9, 44.5)],
  legs: [parts.standingLegs, at(0.2, 135.8)],
  shadow: pic('_20', at(-113, 231, [1.2, 0.9], { skew: [0.7, 2] })),
};
export const standing = recipe(upright);
/** Off the ground, for a pose that gives him arms. */
export const lifted = recipe({ ...upright, legs: [parts.danglingLegs, at(0, 0)], shadow: undefined });

export const seated = recipe({
  place: { x: -14, y: 4, scale: 0.516 },
  head: [-5.7, -2.2],
  near: { shoulder: -10, elbow: 48, wrist: 0 },
  onePiece: [parts.seatedBody, at(0, 36.65, 1 / 0.516)],
  legs: [parts.lap, at(0, 0)],
});

/** How every container shows one of his standing poses: smaller, and turned to the left. */
export const posed = (pose: Sym<Clip>) => part(pose, at(-1.7, -1, 0.567, { mirror: true }));
