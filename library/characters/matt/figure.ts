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
} from '../../core';
import {
  bro_side_baby_arm1,
  bro_side_baby_body,
  bro_side_baby_foot,
  bro_side_baby_hand,
  bro_side_baby_hand1,
  bro_side_baby_head_01,
  bro_side_baby_leg_01,
  bro_side_baby_leg_02,
  bro_side_baby_leg_03,
  bro_side_baby_leg_04,
  bro_side_baby_lips,
  bro_side_baby_plam_02,
  hip,
  matt_sit_foot1,
  otherSleeve,
  seatedWithArms,
  seatedWithoutArms,
} from './parts';

/** What is so from each frame on, or at it. */
export type At<V> = { [frame: number]: V };
const keys = <V>(at: At<V>): [frame: number, V][] => Object.entries(at).map(([frame, value]) => [Number(frame), value]);

/** One picture of a part throughout, or another one from each frame on. */
type Shown = number | At<number>;
const show = <T extends Part>(part: T, pictures: Shown) =>
  typeof pictures === 'number' ? part.held(pictures) : part.held(...keys(pictures));

const turning = (pivot: Move['pivot'], turns: At<number>): Move =>
  move(pivot, ...keys(turns).map(([frame, turn]): Key<Partial<Spot>> => [frame, { turn }]));

/** Out to the middle of a pose and back again, so that its last frame meets its first. */
export const swing = <V>(frames: number, far: V, near: V): At<V> => ({
  [Math.floor((frames - 1) / 2)]: far,
  [frames - 1]: near,
});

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
  nods: At<number>;
}

/** Open eyes that never blink. */
export const STARING: Runs = { 0: held(0) };

export const HEAD = at(-93.9, 5.5, 1, { turn: -2.3 });
export const nodding = (nods: At<number>) => turning([6, 24], nods);

export const face = ({ mouth = 0, lips = {}, eyes, gaze = { 0: free }, lastEyes, nods }: Face, ...moves: Move[]) => {
  const all = [nodding(nods), ...moves];
  const look = (eyes: Sym, runs: Runs) => part(eyes, at(-70.7, -14.9, 1, { turn: -2.3 }), ...all).as(...keys(runs));
  const pair: Parts = lastEyes
    ? { first: look(eyes, gaze).on(0, lastEyes[0] - 1), last: look(lastEyes[1], STARING).on(lastEyes[0], Infinity) }
    : { eyes: look(eyes, gaze) };
  return {
    mouth: show(part(bro_side_baby_lips, at(-27.8, -15.1, 1, { turn: -2.3 }), ...all), mouth).keys(
      ...keys(lips).map(([frame, height]): Key<Partial<Spot>> => [frame, { scale: [height, 1] }]),
    ),
    eyes: pair,
    head: part(bro_side_baby_head_01, HEAD, ...all).held(1),
  };
};

// ---- the arms: the sleeve turns about the shoulder, the hand goes to its place, the forearm joins the two

/** The turn of the sleeve, the place of the wrist, the turn of the hand. */
export type Reach = readonly [sleeve: number, x: number, y: number, turn: number];

export interface Arm {
  hand?: Shown;
  forearm?: number;
  /** Where he reaches; the arm rests if nothing is said. */
  reach?: At<Reach>;
}

type Point = readonly [x: number, y: number];
interface Side {
  sleeve: Sym;
  forearm: Sym;
  /** The hands are drawn for the front arm; for the back one they are flipped over. */
  flip: 1 | -1;
  shoulder: Point;
  elbow: Point;
  /** How long the forearms are: the resting one, and the others. */
  lengths: readonly [resting: number, other: number];
  rests: Reach;
}
const FRONT: Side = {
  sleeve: bro_side_baby_arm1,
  forearm: bro_side_baby_hand,
  flip: 1,
  shoulder: [12, 42],
  elbow: [39, 66],
  lengths: [28.6, 28.6],
  rests: [0, 45, 38, 0],
};
const BACK: Side = {
  sleeve: otherSleeve,
  forearm: bro_side_baby_hand1,
  flip: -1,
  shoulder: [11, -45],
  elbow: [38, -61],
  lengths: [21.2, 28],
  rests: [0, 45, -41, 0],
};

const degrees = 180 / Math.PI;

/** Where the arm is at a frame, between its keys. */
function reaching(reach: At<Reach>, frame: number): Reach {
  const path = keys(reach);
  const next = path.findIndex(([at]) => at >= frame);
  const [end, to] = path.at(next)!;
  const [start, from] = path[next - 1] ?? [end, to];
  const t = end > start ? (frame - start) / (end - start) : 0;
  const between = (i: 0 | 1 | 2 | 3) => from[i] + (to[i] - from[i]) * t;
  return [between(0), between(1), between(2), between(3)];
}

/** The forearm from the elbow of the turned sleeve to the wrist; it gets longer and shorter with the distance. */
function join({ shoulder, elbow, lengths }: Side, forearm: number, [sleeve, x, y]: Reach): Partial<Spot> {
  const [across, along] = [elbow[0] - shoulder[0], elbow[1] - shoulder[1]];
  const [cos, sin] = [Math.cos(sleeve / degrees), Math.sin(sleeve / degrees)];
  const from: Point = [shoulder[0] + across * cos - along * sin, shoulder[1] + across * sin + along * cos];
  const stretch = Math.hypot(x - from[0], y - from[1]) / lengths[forearm && 1];
  return { x: from[0], y: from[1], scale: [stretch, 1], turn: Math.atan2(y - from[1], x - from[0]) * degrees };
}

const arm = (side: Side, frames: number, { hand = 0, forearm = 0, reach = { 0: side.rests } }: Arm, lean: Move) => {
  const { shoulder, flip } = side;
  const steps = (place: (reach: Reach) => Partial<Spot>) =>
    Array.from({ length: frames }, (_, frame): [number, Partial<Spot>] => [frame, place(reaching(reach, frame))]);
  return {
    hand: show(part(bro_side_baby_plam_02, at(0, 0, [1, flip], { pivot: [45, 38] }), lean), hand).steps(
      ...steps(([, x, y, turn]) => ({ x, y, turn })),
    ),
    forearm: part(side.forearm, at(0, 0), lean)
      .held(forearm)
      .steps(...steps((reach) => join(side, forearm, reach))),
    sleeve: part(side.sleeve, at(...shoulder, 1, { pivot: shoulder }), lean)
      .held(0)
      .steps(...steps(([turn]) => ({ turn }))),
  };
};

// ---- the poses

/** What lies before what, from front to back. */
const LAYERS = {
  resting: 'backHand frontHand frontForearm thing mouth eyes backForearm head frontSleeve body backSleeve legs',
  playing: 'frontHand frontForearm thing backHand mouth eyes backForearm head frontSleeve body backSleeve legs',
  clapping: 'backHand frontForearm frontHand thing mouth eyes backForearm head frontSleeve body backSleeve legs',
  sucking: 'backHand frontForearm frontHand backForearm thing mouth eyes head frontSleeve body backSleeve legs',
  eating: 'frontHand frontForearm backHand backForearm thing mouth eyes head frontSleeve body backSleeve legs',
};

export interface Pose extends Face {
  front?: Arm;
  back?: Arm;
  layers?: keyof typeof LAYERS;
  /** What he holds. */
  thing?: Parts;
  trunk?: At<Partial<Spot>>;
  scripts?: Record<number, Script | Script[]>;
}

const HIPS = [95, 0] as const;
/** How his trunk leans and stretches over the hips, with all above it. He breathes if nothing else is said. */
export const leaning = (frames: number, trunk: At<Partial<Spot>> = swing(frames, { scale: [1.01, 1] }, { scale: 1 })) =>
  move(HIPS, ...keys(trunk));

const posing =
  (body: (...moves: Move[]) => Part, legs: Parts) =>
  (
    name: string,
    frames: number,
    { front = {}, back = {}, layers = 'resting', thing = {}, trunk, scripts, ...look }: Pose,
  ) => {
    const lean = leaning(frames, trunk);
    const { mouth, eyes, head } = face(look, lean);
    const frontArm = arm(FRONT, frames, front, lean);
    const backArm = arm(BACK, frames, back, lean);
    const all: Record<string, Parts> = {
      thing,
      mouth: { mouth },
      eyes,
      head: { head },
      frontHand: { frontHand: frontArm.hand },
      frontForearm: { frontForearm: frontArm.forearm },
      frontSleeve: { frontSleeve: frontArm.sleeve },
      backHand: { backHand: backArm.hand },
      backForearm: { backForearm: backArm.forearm },
      backSleeve: { backSleeve: backArm.sleeve },
      body: { body: body(lean) },
      legs,
    };
    const parts: Parts = Object.assign({}, ...LAYERS[layers].split(' ').map((layer) => all[layer]));
    return motion(name, frames, parts, { scripts });
  };

/** Sitting in a seat that hides his legs: his body is one picture. */
export const sitting = posing((...moves) => part(seatedWithoutArms, at(0, 0), ...moves), {});

/** With his legs, as he is held in somebody's arms. */
export const whole = posing((...moves) => part(bro_side_baby_body, at(38, -2, 1, { turn: -4.2 }), ...moves).held(1), {
  frontFoot: part(bro_side_baby_foot, at(0, 0)).held(2),
  frontShin: part(bro_side_baby_leg_04, at(0, 0)).held(0),
  frontThigh: part(bro_side_baby_leg_03, at(0, 0)).held(0),
  backFoot: part(matt_sit_foot1, at(0, 0)).held(2),
  backShin: part(bro_side_baby_leg_02, at(0, 0)).held(0),
  backThigh: part(bro_side_baby_leg_01, at(0, 0)).held(0),
  hip: part(hip, at(76.2, -50.3)),
});

/** Sitting with his hands in his lap: only his head moves, the rest is one picture. */
export const headOnly = (name: string, frames: number, { trunk, ...look }: Face & Pick<Pose, 'trunk'>) => {
  const lean = leaning(frames, trunk);
  const { mouth, eyes, head } = face(look, lean);
  return motion(name, frames, { mouth, ...eyes, head, body: part(seatedWithArms, at(0, 0), lean) });
};
