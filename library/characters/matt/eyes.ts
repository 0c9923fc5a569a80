/**
 * Matt's eyes, one above the other as he lies. They blink every 35 frames, whatever he does meanwhile; where the
 * eyeballs stand, and the brows, make the rest.
 */
import { at, leaf, motion, type Part, part, type Sym, shape } from '../../core';
import { runningTear } from './parts';

const openEye = leaf('Symbol42yrtyrty', '_45yrtyr', at(0, 0, 0.54, { turn: -82 }));
const halfShutEye = leaf('Symbol43terte', '_46yrtyrey', at(0, 0, 0.545, { turn: -82 }));
const shutEye = leaf('Symbol44ertert', '_47yrtyrtypng', at(0, 0, 0.544, { turn: -82 }));
export const eyeball = leaf('Symbol45ertert', '_49yrtyrtey', at(0, 0, 0.44, { turn: -76 }));
export const calmBrow = leaf('Symbol46tretert', '_48yrtyrty', at(0, 0, 0.445, { turn: -90 }));
const sadBrow = leaf('Symbol27fghhfg', '_213');
const cryingBrow = leaf('Symbol26ghjhgj', '_69ghjghjgh', at(0, 0, 0.486, { turn: -90 }));
const squeezedEye = leaf('Symbol27ghjgh', '_68ghjghj', at(0, 0, 0.49, { turn: -82 }));

/** The lower eye is the near one; the upper one is its mirror image, a little smaller. */
const LOWER = at(2.4, 33);
const UPPER = at(3.8, -28, [0.95, -0.88]);
const lid = (eye: Sym, ...frames: number[]) => ({
  lower: part(eye, LOWER).on(...frames),
  upper: part(eye, UPPER).on(...frames),
});

const OPEN = 'M-15 3C-15-9-9-16.5 0-16.5C9.5-16.5 15-8.5 15 3C15 11.5 9.5 16.5 0 16.5C-9.5 16.5-15 11.5-15 3Z';
const HALF = 'M-15 3C-14-5-8-8.5 0-8.5C8.5-8.5 14-5 15 3C15 11.5 9.5 16.5 0 16.5C-9.5 16.5-15 11.5-15 3Z';
const opening = (outline: string, eye: 'lower' | 'upper', ...frames: number[]) =>
  shape(
    outline,
    '#000',
    eye === 'lower' ? { ...LOWER, turn: -90 } : at(3.8, -28, [0.88, 0.95], { turn: -90, mirror: true }),
  ).on(...frames);
const openings = (eye: 'lower' | 'upper') => [opening(OPEN, eye, 0, 3, 10, 34), opening(HALF, eye, 4, 6)];

interface Gaze {
  /** Where the eyeballs look from their rest: towards the chin, and towards the lower eye. */
  looks?: readonly [x: number, y: number];
  /** How far the eyeballs move while the lids are half shut. */
  halfShut?: readonly [x: number, y: number];
  brow?: Sym;
  closed?: Sym;
  /** How far the brows sink, half shut and shut. */
  sinks?: readonly [half: number, shut: number];
}

/** A pair of eyes with a gaze of its own. */
export const mattEyes = (
  name: string,
  { looks = [0, 0], halfShut = [0, 0], brow = calmBrow, closed = shutEye, sinks = [1.9, 3.7] }: Gaze = {},
) => {
  const ball = (eye: 'lower' | 'upper', x: number, y: number): Part =>
    part(eyeball, at(x + looks[0], y + looks[1], 1, { turn: -14 }))
      .steps(
        [4, { x: x + looks[0] + halfShut[0], y: y + looks[1] + halfShut[1] }],
        [10, { x: x + looks[0], y: y + looks[1] }],
      )
      .on(0, 6, 10, 34)
      .inside(...openings(eye));
  const browAt = (x: number, y: number, flip: number) =>
    part(brow, at(x, y, [1, flip], { turn: 2.3 })).steps(
      [4, { x: x + sinks[0] }],
      [7, { x: x + sinks[1] }],
      [10, { x }],
    );
  const open = lid(openEye, 0, 3, 10, 34);
  const half = lid(halfShutEye, 4, 6);
  const shut = lid(closed, 7, 9);
  return motion(name, 35, {
    lowerBrow: browAt(-29.7, 34.7, 1.05),
    upperBrow: browAt(-29, -32.3, -0.92),
    lowerBall: ball('lower', 3.4, 31),
    upperBall: ball('upper', 4.8, -29.3),
    lowerOpen: open.lower,
    upperOpen: open.upper,
    lowerHalf: half.lower,
    upperHalf: half.upper,
    lowerShut: shut.lower,
    upperShut: shut.upper,
  });
};

export const bro_side_baby_eye_blink = mattEyes('bro_side_baby_eye_blink', { halfShut: [1.4, 0], sinks: [2.2, 3.3] });
export const bro_side_baby_eyevelka = mattEyes('bro_side_baby_eyevelka', { looks: [-2.6, -3.6] });
export const bro_side_baby_eyeballoon = mattEyes('bro_side_baby_eyeballoon', { looks: [-4.6, -2.6] });
export const bro_side_baby_eye_blinksad = mattEyes('bro_side_baby_eye_blinksad', {
  halfShut: [1.4, 0],
  brow: sadBrow,
  sinks: [0.5, 1],
});
export const bro_side_baby_eye_blinkdown = mattEyes('bro_side_baby_eye_blinkdown', {
  looks: [1.4, 1],
  halfShut: [0, -1.7],
});

/** They screw up at a bang. */
export const startledEyes = mattEyes('mattStartledEyes', { closed: squeezedEye });

/** Squeezed shut, with running tears. */
export const bro_side_baby_eye_blinkcry = motion('bro_side_baby_eye_blinkcry', 35, {
  lowerTears: part(runningTear, at(12, 43, [0.5, -0.42], { turn: 28 })),
  upperTears: part(runningTear, at(12, -37, [0.48, 0.4], { turn: -30 })),
  lowerCrease: part(cryingBrow, at(-21.7, 33.1, 1, { turn: 2.3 })),
  upperCrease: part(cryingBrow, at(-20.1, -29.9, [1, -0.9], { turn: 2.3 })),
  lowerLid: part(squeezedEye, LOWER),
  upperLid: part(squeezedEye, UPPER),
});
