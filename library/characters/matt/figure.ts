/**
 * How Matt is put together. A pose says which face he makes, how his head nods, what his hands are and how far his arms
 * are bent at which frame; everything else is the same in every pose. Turns are in degrees from where he rests.
 */
import {
  at,
  free,
  held,
  type Key,
  type Move,
  motion,
  move,
  type Part,
  type Parts,
  part,
  type Script,
  type Spot,
  type Sym,
  turned,
} from '../../core';
import { type Arm, arm, BACK, FRONT } from './arms';
import { type At, keys, type Shown, show, swing } from './frames';
import {
  bro_side_baby_body,
  bro_side_baby_foot,
  bro_side_baby_head_01,
  bro_side_baby_leg_01,
  bro_side_baby_leg_02,
  bro_side_baby_leg_03,
  bro_side_baby_leg_04,
  bro_side_baby_lips,
  hip,
  matt_sit_foot1,
  overFace,
  seatedWithArms,
  seatedWithoutArms,
} from './parts';

// ---- the head: mouth, eyes and head turn about the neck as one

type Runs = At<typeof free>;

export interface Face {
  mouth?: Shown;
  /** The height of the mouth, where it moves. */
  lips?: At<number>;
  eyes: Sym;
  /** How the eyes run, if they don't just blink. */
  gaze?: Runs;
  /** Other eyes, open, from a frame on. */
  lastEyes?: [from: number, eyes: Sym];
  /** The turn of the head. */
  nods?: At<number>;
}

/** Open eyes that never blink. */
export const STARING: Runs = { 0: held(0) };

export const HEAD = at(-93.9, 5.5, 1, { turn: -2.3 });
export const nodding = (nods: At<number>) => move([6, 24], ...turned(keys(nods)));

export const face = (
  { mouth = 0, lips = {}, eyes, gaze = { 0: free }, lastEyes, nods = {} }: Face,
  ...moves: Move[]
) => {
  const all = [nodding(nods), ...moves];
  const look = (eyes: Sym, runs: Runs) => part(eyes, at(-70.7, -14.9, 1, { turn: -2.3 }), ...all).as(...keys(runs));
  const pair: Parts = lastEyes
    ? { first: look(eyes, gaze).on(0, lastEyes[0] - 1), last: look(lastEyes[1], STARING).on(lastEyes[0], Infinity) }
    : { eyes: look(eyes, gaze) };
  return {
    mouth: show(part(bro_side_baby_lips, at(-27.8, -15.1, 1, { turn: -2.3 }), ...all), mouth).keys(
      ...keys(lips).map(([frame, height]): Key<Partial<Spot>> => [frame, { scale: [height, 1] }]),
    ),
    onTop: show(part(overFace, at(0, 0), ...all), mouth),
    eyes: pair,
    head: part(bro_side_baby_head_01, HEAD, ...all).held(1),
  };
};

// ---- the poses

/** Brings what is placed as he sits upright into his rig, which lies. */
const LYING = move([0, 0], [0, { turn: -90 }]);

/** What a thing can go with, as moves for its part. */
export interface Hands {
  front: Pick<ReturnType<typeof arm>, 'grip' | 'level'>;
  back: Hands['front'];
  /** Upright, 0 0 under his chin: leaning with his trunk, or nodding with his head as well. */
  body: Move[];
  head: Move[];
}

export interface Pose extends Face {
  /** The arm on the left of the picture, and that on the right. */
  front?: Arm;
  back?: Arm;
  /** What he holds: behind his hands, before all the rest. */
  holds?: (hands: Hands) => Parts;
  /** What lies before all of him, placed in the lying rig. */
  over?: Parts;
  trunk?: At<Partial<Spot>>;
  scripts?: Record<number, Script | Script[]>;
}

const HIPS = [95, 0] as const;
/** How his trunk leans and stretches over the hips, with all above it. He breathes if nothing else is said. */
export const leaning = (frames: number, trunk: At<Partial<Spot>> = swing(frames, { scale: [1.01, 1] }, { scale: 1 })) =>
  move(HIPS, ...keys(trunk));

const posing =
  (torso: (lean: Move) => Part, legs: Parts) =>
  (name: string, frames: number, { holds, over, trunk, scripts, ...pose }: Pose) => {
    const lean = leaning(frames, trunk);
    const body = [LYING, lean];
    const { onTop, mouth, eyes, head } = face(pose, lean);
    const front = arm(FRONT, frames, pose.front ?? {}, body);
    const back = arm(BACK, frames, pose.back ?? {}, body);
    const parts: Parts = {
      ...over,
      frontHand: front.hand,
      frontForearm: front.forearm,
      backHand: back.hand,
      backForearm: back.forearm,
      onTop,
      ...holds?.({ front, back, body, head: [LYING, nodding(pose.nods ?? {}), lean] }),
      mouth,
      ...eyes,
      head,
      frontSleeve: front.sleeve,
      backSleeve: back.sleeve,
      body: torso(lean),
      ...legs,
    };
    return motion(name, frames, parts, { scripts });
  };

/** Sitting in a seat: his body and legs are one picture. */
export const sitting = posing((...moves) => part(seatedWithoutArms, at(0, 0), ...moves), {});

/** With his legs, as he is held in somebody's arms. */
export const whole = posing((...moves) => part(bro_side_baby_body, at(38, -2, 1, { turn: -4.2 }), ...moves).held(1), {
  frontFoot: part(bro_side_baby_foot, at(0, 0)).held(2),
  frontShin: part(bro_side_baby_leg_04, at(0, 0)).held(0),
  frontThigh: part(bro_side_baby_leg_03, at(0, 0)).held(0),
  backFoot: part(matt_sit_foot1, at(0, 0)).held(2),
  backShin: part(bro_side_baby_leg_02, at(0, 0)).held(0),
  backThigh: part(bro_side_baby_leg_01, at(0, 0)).held(0),
  hip: part(hip, at(66, -46)),
});

/** Sitting with his hands in his lap: only his head moves, the rest is one picture. */
export const headOnly = (
  name: string,
  frames: number,
  { trunk, scripts, ...look }: Face & Pick<Pose, 'trunk' | 'scripts'>,
) => {
  const lean = leaning(frames, trunk);
  const { onTop, mouth, eyes, head } = face(look, lean);
  return motion(name, frames, { onTop, mouth, ...eyes, head, body: part(seatedWithArms, at(0, 0), lean) }, { scripts });
};
