/** The countdown clock of the stalls. The game steps it; it never runs by itself. */
import { at, leaf, motion, part, pic, stop, text } from '../core';

const clockDial = leaf('mc_dropshadow', '_428', at(2.4, 0.9, 0.445));
export const mc_needle_timer = leaf('mc_needle_timer', '_429');

export const clockFace = {
  twelve: pic('_427', at(-8.8, -57.1, 0.445)),
  caption: text('TIME', { size: 22, colour: '#D6407F' }, at(0, 34)),
  dial: part(clockDial, at(0, 0)),
};

export const stallClock = motion(
  'mc_timercopy',
  50,
  {
    needle: part(mc_needle_timer, at(-1.3, -0.6, 1, { pivot: [0, 18.2] })).keys([49, { turn: 360 }]),
    ...clockFace,
  },
  { labels: { end: 49 }, scripts: { 0: stop, end: stop } },
);
