/** The force meter: a pointer sweeps over the dial, and the button under it stops it. Its origin is the pointer's pivot. */
import { at, inStep, leaf, motion, move, part, pic, still, stop } from '../../core';

export const meterPlace = at(383.5, 622);
/** The button, on the stage. */
export const BUTTON = { x: 383.9, y: 465.3, width: 70.8, height: 26.2 };

/** It lingers at the ends, and passes the middle fast. It turns between two frames, as the strengths change. */
const sweep = move(
  [0, 0],
  [19.5, { turn: -29.7 }, 0.7],
  [39.5, { turn: 0 }, -0.7],
  [59.5, { turn: 29.6 }, 0.7],
  [79, { turn: 0 }, -0.7],
);

const sweepingPointer = motion(
  'mc_pointermove',
  80,
  { pointer: part(leaf('mc_pointer', '_573', at(0, 0)), at(0, -191), sweep) },
  { labels: { fr_n1: 0, fr_p1: 19, fr_n2: 39, fr_p2: 59 }, scripts: { 0: stop, 79: (clip) => clip.playFrom(1) } },
);

const pointer = part(sweepingPointer, at(0, 0));
const dial = pic('_603', at(-124, -220));

export const meter = still('mc_forceindicator', { pointerMc: pointer, dial });

/** One sweep, which ends in the middle. */
export const demoMeter = motion('mc_forceindicatortuto', 80, { pointer: pointer.as(inStep(0, 'once')), dial });
