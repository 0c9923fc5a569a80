/** How the people who work at the fair are put together. They look to the right and are drawn in Grandpa's units. */
import {
  at,
  type Clip,
  centred,
  type Move,
  motion,
  move,
  type Part,
  type Parts,
  type PictureId,
  type Point,
  part,
  type Spot,
  type Sym,
  shape,
  type Turns,
  turned,
} from '../../core';

// ---- the face

type Eye = Record<'open' | 'half' | 'shut' | 'eyeball' | 'brow', PictureId>;

export interface Eyes {
  near: Eye;
  far: Eye;
  /** The frames at which the lids begin to sink, are shut, begin to rise and are open again. */
  blink: readonly [sinking: number, shut: number, rising: number, open: number];
  frames: number;
}

const WIDE = 'M-12 2C-12 -7 -6 -11.5 0 -11.5C7 -11.5 11 -7 11 1C11 8 6 10 0 10C-6 10 -12 8 -12 2Z';
const NARROW = 'M-12 4C-8 -3 8 -3 11 3C11 8 6 10 0 10C-6 10 -11 8 -12 4Z';

/** Two blinking eyes; the far one is shown mirrored. `gaze` moves the eyeballs off the middle. */
export function blinking(name: string, { blink, frames, ...eyes }: Eyes, gaze: Point) {
  const [sinking, closed, rising, opened] = blink;
  const wide = [0, sinking - 1, opened, frames - 1];
  const narrow = [sinking, closed - 1, rising, opened - 1];
  const eye = (side: 'near' | 'far', x: number, width: number, mirror: boolean) => {
    const { open, half, shut, eyeball, brow } = eyes[side];
    const spot = at(x, -3, [width, 1], { mirror });
    return {
      [`${side}Brow`]: centred(brow, { ...spot, y: -25 }).steps(
        [sinking, { y: -24 }],
        [closed, { y: -23 }],
        [rising, { y: -24 }],
        [opened, { y: -25 }],
      ),
      [`${side}Eyeball`]: centred(eyeball, at(x + gaze[0] * width, gaze[1] - 3, [width, 1]))
        .on(0, closed - 1, rising, frames - 1)
        .inside(shape(WIDE, '#000', spot).on(...wide), shape(NARROW, '#000', spot).on(...narrow)),
      [`${side}Open`]: centred(open, spot).on(...wide),
      [`${side}Half`]: centred(half, spot).on(...narrow),
      [`${side}Shut`]: centred(shut, spot).on(closed, rising - 1),
    };
  };
  return motion(name, frames, { ...eye('near', -9, 1, false), ...eye('far', 33, 0.86, true) });
}

/** Where the lips are, from the middle of the head. */
export const LIPS = at(14, 34);

/** The mouth of a man who talks, from frame 1 on; held at frame 0 it is at rest. */
export const talking = (name: string, rest: PictureId, wide: PictureId, round: PictureId, grin: PictureId) =>
  motion(name, 25, {
    rest: centred(rest, LIPS).on(0, 0, 9, 13, 18, 24),
    wide: centred(wide, LIPS).on(1, 4),
    round: centred(round, LIPS).on(5, 8),
    grin: centred(grin, LIPS).on(14, 17),
  });

/** A turn about a point, forwards. */
export const turning = (pivot: Point, turns: Turns) => move(pivot, ...turned(turns));

// ---- arms

const UPPER_ARM = 72;
const FOREARM = 66;
/** From the wrist to where finger and thumb hold a thing. */
const GRIP = 36;
const DEGREES = 180 / Math.PI;

/** Degrees forwards at each joint; with all at 0 the arm hangs straight down. */
export type Bend = readonly [shoulder: number, elbow: number, wrist: number];
/** The bends that an arm goes through; the first is that of frame 0. */
export type Gesture = readonly [Bend, ...(readonly [frame: number, bend: Bend])[]];

export function arm([x, y]: Point, upperArm: PictureId, forearm: PictureId, size = 1) {
  const [elbowY, wristY] = [y + UPPER_ARM * size, y + (UPPER_ARM + FOREARM) * size];
  return {
    /** The bend that brings the grip to a point, with the fingers pointing so many degrees up from straight down. */
    to(gripX: number, gripY: number, pointing: number): Bend {
      const dx = (gripX - x) / size - GRIP * Math.sin(pointing / DEGREES);
      const dy = (gripY - y) / size - GRIP * Math.cos(pointing / DEGREES);
      const cosine = (dx ** 2 + dy ** 2 - UPPER_ARM ** 2 - FOREARM ** 2) / (2 * UPPER_ARM * FOREARM);
      const elbow = Math.acos(Math.min(1, cosine));
      const shoulder =
        Math.atan2(dx, dy) - Math.atan2(FOREARM * Math.sin(elbow), UPPER_ARM + FOREARM * Math.cos(elbow));
      return [shoulder * DEGREES, elbow * DEGREES, pointing - (shoulder + elbow) * DEGREES];
    },

    /** The arm in a gesture, on a body that moves. */
    doing([first, ...later]: Gesture, body: Move) {
      const joint = (index: 0 | 1 | 2, height: number) =>
        turning(
          [x, height],
          [[0, first] as const, ...later].map(([frame, bend]) => [frame, -bend[index]]),
        );
      const [shoulder, elbow, wrist] = [joint(0, y), joint(1, elbowY), joint(2, wristY)];
      const hand = [wrist, elbow, shoulder, body];
      return {
        upperArm: centred(upperArm, at(x, y, size, { mirror: x > 0 }), shoulder, body),
        forearm: centred(forearm, at(x, elbowY, size), elbow, shoulder, body),
        /** A picture of the hand, or a clip of them. */
        hand: (look: PictureId | Sym<Clip>, mirror = false): Part => {
          const spot = at(x, wristY, size, { mirror });
          return typeof look === 'string' ? centred(look, spot, ...hand) : part(look, spot, ...hand);
        },
        /** A thing in the grip, placed as if the arm hung straight down. */
        holding: <T extends Clip>(thing: Sym<T>, spot: Spot) =>
          part(thing, { ...spot, x: x + spot.x, y: wristY + GRIP * size + spot.y }, ...hand),
      };
    },
  };
}

type Arm = ReturnType<ReturnType<typeof arm>['doing']>;
/** The parts at the end of an arm. */
export type Hand = (arm: Arm) => Parts;

/** A hand of two pictures, which may have a thing between them. */
export const grip =
  (thumb: PictureId, fingers: PictureId) =>
  (thing?: (arm: Arm) => Part): Hand =>
  (arm) => ({ thumb: arm.hand(thumb), ...(thing && { thing: thing(arm) }), fingers: arm.hand(fingers) });
