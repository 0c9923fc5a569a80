/** What Matt does with his arms in more than one pose. Each goes out and back once in the frames that it is given. */
import { at, part, type Sym } from '../../core';
import { bent, RESTING } from './arms';
import type { Hands, Pose } from './figure';
import { swing } from './frames';

type Gesture = (frames: number) => Pick<Pose, 'front' | 'back'>;

export const CHEERING: Gesture = (frames) => {
  const arm = { hand: 2, reach: swing(frames, bent(112, 22), bent(72, 44)) };
  return { front: arm, back: arm };
};

export const WAVING: Gesture = (frames) => ({
  front: { hand: 2, reach: swing(frames, bent(78, 22, -10), bent(88, 50, 14)) },
});

/** For something above him, on the side to which he looks. */
export const REACHING_UP: Gesture = (frames) => ({
  front: { hand: 2, reach: swing(frames, bent(108, 30), bent(92, 46)) },
  back: { hand: 2, reach: swing(frames, bent(126, 8), bent(108, 24)) },
});

/** The back hand holds something up beside his face. */
export const HOLDING_UP: Gesture = (frames) => ({
  front: { reach: swing(frames, bent(34, -92), RESTING) },
  back: { hand: 4, reach: swing(frames, bent(88, 4), bent(74, 10)) },
});

/** A balloon dog, held by its foreleg in the hand that is `HOLDING_UP`. */
export const balloonDog = (dog: Sym, { back }: Hands) => part(dog, at(46, -44, 2.4, { turn: 12 }), ...back.level);
