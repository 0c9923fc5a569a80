/**
 * Velka's arms, the same in both her rigs: upper arm with its sleeve, forearm and hand. Each piece is drawn for the
 * viewer's right and hangs from the joint at its origin; `arm` puts them together anew on every frame, so the joints hold.
 */
import { at, type Key, move, type PictureId, type Point, part, pic, type Spot, type Sym } from '../../core';

export type Side = 'left' | 'right';

/** A picture of an upper arm, a forearm or a sleeve. */
export const limb = (id: PictureId) => pic(id, at(-24, -20, 1 / 3));
/** A picture of a hand. */
export const handPicture = (id: PictureId) => pic(id, at(-30, -10, 1 / 3));

/** The drawings of her hand, from which each rig fills its pages. */
export const hands = {
  relaxed: handPicture('_8'),
  spread: handPicture('_383'),
  open: handPicture('_173'),
  edgeOn: handPicture('_174'),
  offering: handPicture('_120'),
  flat: handPicture('_480'),
  cupped: handPicture('_479'),
  gripping: handPicture('_118'),
  pinching: handPicture('_37'),
  pointing: handPicture('_521'),
  fist: handPicture('_30'),
  thumbUp: handPicture('_478'),
};

/** From the shoulder to the elbow, on to the wrist, and on to the middle of the hand. */
const UPPER = 38;
const FORE = 36;
const GRIP = 19;

/** Each piece in degrees from hanging straight down: 90 points away from her, 180 up, -90 across her body. */
export interface Bend {
  upper: number;
  fore: number;
  /** In the line of the forearm, if left out. */
  hand?: number;
}

/** What an arm does: it is bent by angles or reaches for a point. What is left out stays as it was. */
export interface Gesture extends Partial<Bend> {
  /** Where the middle of the hand goes, or as near as the arm is long. */
  to?: Point;
  /** The page of the hand. */
  page?: number;
  /** Turns the hand over. By itself the thumb is up, or on the side of her body. */
  over?: boolean;
}

export type Gestures = readonly Key<Gesture>[];

export const hanging = { upper: 25, fore: 20, hand: 30, page: 0 } satisfies Gesture;

/** An arm of one rig. */
export interface Build {
  side: Side;
  shoulder: Point;
  size: number;
  upper: Sym;
  fore: Sym;
  hand: Sym;
}

type Angles = Required<Bend>;

const RADIANS = Math.PI / 180;
const outward = ({ side }: Build) => (side === 'left' ? -1 : 1);

/** The point that lies a length further in a direction. */
const onward = (build: Build, [x, y]: Point, length: number, angle: number): Point => [
  x + outward(build) * build.size * length * Math.sin(angle * RADIANS),
  y + build.size * length * Math.cos(angle * RADIANS),
];

/** The bend that brings the middle of the hand to a point, with the elbow down and out. */
function reaching(build: Build, to: Point, hand?: number): Angles {
  const [[x, y], lower] = hand === undefined ? [to, FORE + GRIP] : [onward(build, to, -GRIP, hand), FORE];
  const across = (outward(build) * (x - build.shoulder[0])) / build.size;
  const down = (y - build.shoulder[1]) / build.size;
  const far = Math.hypot(across, down) || 1;
  const straight = Math.atan2(across, down) / RADIANS;
  // what is above her shoulder is reached round the outside
  const direction = straight < -165 ? straight + 360 : straight;
  const corner = (beside: number, opposite: number) =>
    Math.acos(Math.max(-1, Math.min(1, (beside ** 2 + far ** 2 - opposite ** 2) / (2 * beside * far)))) / RADIANS;
  const elbow = direction > 35 ? -1 : 1;
  const fore = direction - elbow * corner(lower, UPPER);
  return { upper: direction + elbow * corner(UPPER, lower), fore, hand: hand ?? fore };
}

/** The bend on each frame: the arm sets off gently from one gesture and comes gently to the next. */
function bends(build: Build, gestures: Gestures): Angles[] {
  const all: Angles[] = [hanging];
  for (const [frame, { to, upper, fore, hand, page }] of gestures) {
    // a page alone changes the hand on the way
    if (page !== undefined && (to ?? upper ?? fore ?? hand) === undefined) continue;
    const from = all.length - 1;
    const start = all[from]!;
    const end = to
      ? reaching(build, to, hand)
      : { upper: upper ?? start.upper, fore: fore ?? start.fore, hand: hand ?? fore ?? start.hand };
    for (let now = from + 1; now < frame; now++) {
      const done = (1 - Math.cos((Math.PI * (now - from)) / (frame - from))) / 2;
      const mix = (piece: keyof Angles) => start[piece] + (end[piece] - start[piece]) * done;
      all[now] = { upper: mix('upper'), fore: mix('fore'), hand: mix('hand') };
    }
    all[frame] = end;
  }
  return all;
}

/** An arm that goes through its gestures, from hanging. Its pieces lie apart, so that others can lie between them. */
export function arm(build: Build, gestures: Gestures = []) {
  const left = build.side === 'left';
  const place = ([x, y]: Point, angle: number) => ({ x, y, turn: -outward(build) * angle });
  const frames = bends(build, gestures).map(({ upper, fore, hand }, frame) => {
    const elbow = onward(build, build.shoulder, UPPER, upper);
    const wrist = onward(build, elbow, FORE, fore);
    const grip = place(onward(build, wrist, GRIP, hand), hand);
    const over = gestures.findLast(([from, { over }]) => from <= frame && over !== undefined)?.[1].over ?? false;
    const thumbOutside = hand > 55 !== over;
    return {
      upper: place(build.shoulder, upper),
      fore: place(elbow, fore),
      hand: { ...place(wrist, hand), mirror: left !== thumbOutside },
      grip: { x: grip.x, y: grip.y },
      turningGrip: grip,
    };
  });
  const path = (piece: keyof (typeof frames)[0]) => frames.map((now, frame): Key<Partial<Spot>> => [frame, now[piece]]);
  const piece = (name: 'upper' | 'fore' | 'hand') =>
    part(build[name], at(0, 0, build.size, { mirror: left })).keys(...path(name));
  const pages = gestures.flatMap(([frame, { page }]): [number, number][] =>
    page === undefined ? [] : [[frame, page]],
  );
  return {
    hand: piece('hand').held([0, hanging.page], ...pages),
    fore: piece('fore'),
    upper: piece('upper'),
    /** Takes what is placed about 0, 0 to the middle of the hand: upright, or turning with the hand. */
    grip: move([0, 0], ...path('grip')),
    turningGrip: move([0, 0], ...path('turningGrip')),
  };
}
