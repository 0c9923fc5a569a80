/**
 * Matt's arms: sleeve, forearm and hand hang from each other and never stretch. They are posed as he sits upright:
 * x to the right, y down, 0 0 under his chin.
 */
import { at, type Move, move, part, type Spot, type Sym } from '../../core';
import { type At, keys, type Shown, show } from './frames';
import {
  bro_side_baby_arm1,
  bro_side_baby_hand,
  bro_side_baby_hand1,
  bro_side_baby_plam_02,
  otherSleeve,
} from './parts';

interface Side {
  sleeve: Sym;
  forearm: Sym;
  shoulder: readonly [x: number, y: number];
  /** Which way his tummy lies; the arm is drawn for the left and mirrored for the right. */
  inwards: 1 | -1;
}
export const FRONT: Side = { sleeve: bro_side_baby_arm1, forearm: bro_side_baby_hand, shoulder: [-35, 13], inwards: 1 };
export const BACK: Side = { sleeve: otherSleeve, forearm: bro_side_baby_hand1, shoulder: [39, 13], inwards: -1 };

const UPPER_ARM = 33;
const FOREARM = 27;
/** From the wrist to the middle of the hand. */
const PALM = 12;
const DEGREES = 180 / Math.PI;

type Angles = readonly [shoulder: number, elbow: number, wrist: number];
export type Reach = (side: Side) => Angles;

/** The shoulder lifts the arm: 0 hanging, 90 sideways. Elbow and wrist bend it on outwards, or in if negative. */
export const bent =
  (shoulder: number, elbow: number, wrist = 0): Reach =>
  () => [shoulder, elbow, wrist];

/** The middle of the hand goes to a point, the elbow below it. At what is too far away he points with a straight arm. */
export const to =
  (x: number, y: number): Reach =>
  ({ shoulder, inwards }) => {
    const [out, down] = [(shoulder[0] - x) * inwards, y - shoulder[1]];
    const [upper, lower] = [UPPER_ARM, FOREARM + PALM];
    const cosine = (out ** 2 + down ** 2 - upper ** 2 - lower ** 2) / (2 * upper * lower);
    const elbow = Math.acos(Math.max(-1, Math.min(1, cosine))) * (out < 0 ? -1 : 1);
    const lift = Math.atan2(out, down) - Math.atan2(lower * Math.sin(elbow), upper + lower * Math.cos(elbow));
    return [lift * DEGREES, elbow * DEGREES, 0];
  };

/** The hand lies on his tummy. */
export const RESTING = bent(26, -78, -8);

export interface Arm {
  /** The page of `bro_side_baby_plam_02`. */
  hand?: Shown;
  /** One reach throughout, or one at each of some frames; the arm rests if nothing is said. */
  reach?: Reach | At<Reach>;
}

/** The angles at a frame, between their keys. */
function anglesAt(path: [frame: number, Angles][], frame: number): Angles {
  const next = path.findIndex(([key]) => key >= frame);
  const [end, last] = path.at(next)!;
  const [start, first] = path[next - 1] ?? [end, last];
  const t = end > start ? (frame - start) / (end - start) : 0;
  const between = (i: 0 | 1 | 2) => first[i] + (last[i] - first[i]) * t;
  return [between(0), between(1), between(2)];
}

/** Each joint as a spot whose x runs along the limb that hangs from it. */
function joints({ shoulder: [x, y], inwards }: Side, [lift, bend, tilt]: Angles) {
  const next = (from: Spot, length: number, angle: number): Spot => {
    const turn = from.turn!;
    const along = length * inwards;
    return {
      ...from,
      x: from.x + along * Math.cos(turn / DEGREES),
      y: from.y + along * Math.sin(turn / DEGREES),
      turn: turn + angle * inwards,
    };
  };
  const shoulder = at(x, y, 1, { turn: (90 + lift) * inwards, mirror: inwards < 0 });
  const elbow = next(shoulder, UPPER_ARM, bend);
  const wrist = next(elbow, FOREARM, tilt);
  const palm = next(wrist, PALM, 0);
  return { shoulder, elbow, wrist, palm, level: at(palm.x, palm.y) };
}

/** The three parts of an arm, and the moves with which a thing follows its hand. `body` carries the shoulder. */
export function arm(side: Side, frames: number, { hand = 0, reach = RESTING }: Arm, body: Move[]) {
  const path = keys(typeof reach === 'function' ? { 0: reach } : reach).map(([frame, aim]): [number, Angles] => [
    frame,
    aim(side),
  ]);
  const poses = Array.from({ length: frames }, (_, frame) => joints(side, anglesAt(path, frame)));
  const following = (joint: keyof ReturnType<typeof joints>) => [
    move([0, 0], ...poses.map((pose, frame) => [frame, pose[joint]] as const)),
    ...body,
  ];
  return {
    hand: show(part(bro_side_baby_plam_02, at(0, 0), ...following('wrist')), hand),
    forearm: part(side.forearm, at(0, 0), ...following('elbow')),
    sleeve: part(side.sleeve, at(0, 0), ...following('shoulder')),
    /** Turns with the hand: 0 0 is its middle, x runs towards the fingers, the thumb is at -y. */
    grip: following('palm'),
    /** Goes with the middle of the hand and stays upright. */
    level: following('level'),
  };
}
