// What lips, tongue and nose do without the voice. All times are milliseconds.
import { fade, type Sound, swell } from './fx.js';

/** Lips that part with a small wet click. */
export const smack = (s: Sound, at: number, level: number) =>
  s
    .noise(at, 12, 2300, 1, fade(level * 2))
    .tone(at, 30, '700 30:1700', fade(level * 0.5))
    .noise(at + 10, 30, 3600, 1, fade(level * 0.4));

/** Air and a little liquid drawn in between the lips. */
export const slurp = (s: Sound, at: number, length: number, level: number) =>
  s
    .noise(at, length, `1100 ${length}:2900`, 2.5, swell(level, 0.6))
    .bubbles(at, length, length * 0.2, 700, 2600, swell(level, 0.6));

export const gulp = (s: Sound, at: number, level: number) =>
  s.tone(at, 70, '330 25:560 70:260', swell(level, 0.3), [1, 0.5, 0.2]).noise(at, 20, 900, 1, fade(level * 0.5));

export const sniff = (s: Sound, at: number, length: number, level: number) =>
  s.noise(at, length, `1900 ${length}:2800`, 1.2, swell(level));
