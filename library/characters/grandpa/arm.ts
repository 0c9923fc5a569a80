/** Grandpa's arms: posed by angles or by a point to reach, with a hand in the line of the forearm and a thing in the hand. */
import type { Shape } from '../../../display';
import {
  at,
  type Clip,
  type Key,
  type Move,
  move,
  type Part,
  type Parts,
  type Point,
  part,
  type Spot,
  type Sym,
} from '../../core';
import * as parts from './parts';

interface HandPage {
  sheet: Sym<Clip>;
  frame: number;
  /** What closes over a held thing. */
  over?: Sym<Clip>;
  /** Drawn for the near arm: the far one shows its mirror image. */
  sided?: boolean;
}

const hands = {
  hanging: { sheet: parts.gphand, frame: 0, sided: true },
  waving: { sheet: parts.otherHand, frame: 3, sided: true },
  flat: { sheet: parts.otherHand, frame: 2 },
  edge: { sheet: parts.clappingHand, frame: 0 },
  spread: { sheet: parts.spreadHand, frame: 0 },
  open: { sheet: parts.gphand, frame: 7 },
  spoon: { sheet: parts.gphand, frame: 4 },
  fullSpoon: { sheet: parts.gphand, frame: 5 },
  ticket: { sheet: parts.gphand, frame: 8 },
  money: { sheet: parts.gphand, frame: 10 },
  grip: { sheet: parts.gphand, frame: 6, over: parts.graspingFingers },
  pinch: { sheet: parts.bentFingers, frame: 0, over: parts.pressingThumb },
} satisfies Record<string, HandPage>;

/** Degrees, forward from hanging straight down; each joint counts from the piece above it. */
export interface Angles {
  shoulder: number;
  elbow: number;
  wrist: number;
  /** How far the shoulder itself comes forward, in the units of the standing figure. */
  forth?: number;
}

interface Posture extends Partial<Angles> {
  /** Where the middle of the hand is to be, in the units of the pose. It takes the place of shoulder and elbow. */
  reach?: Point;
  /** Which way the elbow bends for it; by itself towards the side on which the point lies. */
  bend?: 'forward' | 'back';
}

interface Grasp {
  hand?: keyof typeof hands;
  /** The thumb on the other side, for a forearm that points backwards. */
  flip?: boolean;
  /** The spot counts from the middle of the hand, as seen while the forearm points forward; `upright` keeps it so. */
  holds?: { thing: Sym<Clip>; spot?: Spot; upright?: boolean };
  /** The hand is seen only inside this outline. */
  inside?: Part<Shape>;
}

export type ArmPose = Posture & Grasp;
/** One pose throughout, or keys. A key with a `hand` and no posture changes the hand and lets the arm move on. */
export type Arm = ArmPose | readonly Key<ArmPose | 'rest'>[];

const UPPER_ARM = 76;
const FOREARM = 70;
/** From the wrist to the middle of the hand. */
const PALM = 32;

const sides = {
  near: { shoulder: [-78, -119], size: 1, upperArm: parts.nearUpperArm, forearm: parts.nearForearm },
  far: { shoulder: [72, -121], size: 0.92, upperArm: parts.farUpperArm, forearm: parts.farForearm },
} as const;
type Side = keyof typeof sides;

/** The body on which an arm hangs. */
export interface Trunk {
  frames: number;
  moves: Move[];
  /** Undoes its lean. */
  level: Move;
  /** The size of the figure in its pose. */
  size: number;
  /** A point of the pose, at one of its frames, in the units of the upright standing figure. */
  toOwn(point: Point, frame: number): Point;
}

const DEGREE = Math.PI / 180;
const clamp = (cosine: number) => Math.max(-1, Math.min(1, cosine));

/** The angles that bring the middle of the hand to a point, or as near to it as the arm is long. */
function reaching(shoulder: Point, size: number, [x, y]: Point, wrist: number, bend?: Posture['bend']): Angles {
  const [dx, dy] = [(x - shoulder[0]) / size, (y - shoulder[1]) / size];
  const [across, along] = [PALM * Math.sin(wrist * DEGREE), FOREARM + PALM * Math.cos(wrist * DEGREE)];
  const lower = Math.hypot(across, along);
  const sign = (bend ? bend === 'forward' : dx >= 0) ? 1 : -1;
  const bent = sign * Math.acos(clamp((dx ** 2 + dy ** 2 - UPPER_ARM ** 2 - lower ** 2) / (2 * UPPER_ARM * lower)));
  const lag = Math.atan2(lower * Math.sin(bent), UPPER_ARM + lower * Math.cos(bent));
  return { shoulder: (Math.atan2(dx, dy) - lag) / DEGREE, elbow: (bent - Math.atan2(across, along)) / DEGREE, wrist };
}

const onlyGrasps = (pose: ArmPose) =>
  pose.hand !== undefined &&
  [pose.reach, pose.shoulder, pose.elbow, pose.wrist, pose.forth].every((value) => value === undefined);

/** An arm over the frames of a pose, in two layers, and the moves with which anything else can follow its hand. */
export function arm(side: Side, acting: Arm, rest: Angles, trunk: Trunk, root: Point = sides[side].shoulder) {
  const { size, upperArm, forearm } = sides[side];
  const keys: readonly Key<ArmPose | 'rest'>[] = Array.isArray(acting) ? acting : [[0, acting as ArmPose]];
  const way: Key<Angles>[] = [[0, rest]];
  const grasps = new Map<number, Grasp>([[0, {}]]);
  for (const [frame, pose, pace] of keys) {
    if (pose === 'rest') {
      way.push([frame, rest, pace]);
      continue;
    }
    if (pose.hand) grasps.set(frame, pose);
    if (onlyGrasps(pose)) continue;
    const { shoulder, elbow, wrist, forth = 0, reach, bend } = { ...way.at(-1)![1], ...pose };
    const angles = reach
      ? reaching([root[0] + forth, root[1]], size, trunk.toOwn(reach, frame), wrist, bend)
      : { shoulder, elbow, wrist };
    way.push([frame, { ...angles, forth }, pace]);
  }

  const following = (spot: (angles: Angles) => Partial<Spot>) =>
    move([0, 0], ...way.map(([frame, angles, pace]): Key<Partial<Spot>> => [frame, spot(angles), pace]));
  /** Turns a piece about its origin, and hangs it so far down the piece above. */
  const joint = (y: number, turn: (angles: Angles) => number) => following((angles) => ({ y, turn: turn(angles) }));
  const onBody = following(({ forth = 0 }) => ({ x: root[0] + forth, y: root[1], scale: size }));
  const fromShoulder = [joint(0, (a) => -a.shoulder), onBody, ...trunk.moves];
  const fromElbow = [joint(UPPER_ARM, (a) => -a.elbow), ...fromShoulder];
  const fromWrist = [joint(FOREARM, (a) => -a.wrist), ...fromElbow];
  const inHand = (upright = false, flip = false) => [
    ...(upright ? [trunk.level] : []),
    move([0, 0], [0, { scale: 1 / (size * trunk.size) }]),
    joint(PALM, (a) => (upright ? a.shoulder + a.elbow + a.wrist : flip ? -90 : 90)),
    ...fromWrist,
  ];

  const lower: Parts = { [`${side}Forearm`]: part(forearm, at(0, 0), ...fromElbow) };
  const starts = [...grasps.keys()].sort((a, b) => a - b);
  starts.forEach((from, i) => {
    const { hand = 'hanging', flip = false, holds, inside } = grasps.get(from)!;
    const { sheet, frame, over, sided }: HandPage = hands[hand];
    const spot = at(0, 0, 1, { mirror: flip !== (side === 'far' && sided === true) });
    const show = (name: string, piece: Part) => {
      lower[`${side}${name}${i || ''}`] = piece
        .on(from, (starts[i + 1] ?? trunk.frames) - 1)
        .inside(...(inside ? [inside] : []));
    };
    if (over) show('Fingers', part(over, spot, ...fromWrist));
    if (holds) show('Thing', part(holds.thing, holds.spot ?? at(0, 0), ...inHand(holds.upright, flip)));
    show('Hand', part(sheet, spot, ...fromWrist).held(frame));
  });

  return { lower, upper: { [`${side}UpperArm`]: part(upperArm, at(0, 0), ...fromShoulder) }, inHand };
}
