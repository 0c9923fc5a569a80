/** Matt in a seat: in his stroller, at the table, on the toy train. */
import { held } from '../../core';
import {
  bro_side_baby_eye_blink,
  bro_side_baby_eye_blinksad,
  bro_side_baby_eyeballoon,
  bro_side_baby_eyevelka,
} from './eyes';
import { headOnly, there } from './figure';

const sway = (frames = 25) => there(frames, -2, 0);
export const mattnormal1 = headOnly('mattnormal1', 25, { eyes: bro_side_baby_eye_blink, nods: sway() });
export const mattnormal1lookvlkcopy = headOnly('mattnormal1lookvlkcopy', 25, {
  eyes: bro_side_baby_eyevelka,
  nods: sway(),
});
export const mattnormal1lookballoon = headOnly('mattnormal1lookballoon', 25, {
  eyes: bro_side_baby_eyeballoon,
  nods: sway(),
});
export const mattnorsad = headOnly('mattnorsad', 25, { mouth: 5, eyes: bro_side_baby_eye_blinksad, nods: sway() });
export const mattlaugh = headOnly('mattlaugh', 15, { mouth: 2, eyes: bro_side_baby_eye_blink, nods: sway(15) });
