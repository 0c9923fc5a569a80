/** The light of a hit, a bell or a piece of magic. Every glow lies about its origin. */
import { at, leaf, motion, part, type Script, type Sym } from '../core';

export const wideGlow = leaf('glow_Glow4', '_273', at(0, 0, 2.25));
const risingGlow = leaf('glow_Glow4color', '_326', at(0, 0, 0.457));
export const brightGlow = leaf('glow_Glow4dfdf', '_326', at(0, 0, 0.454));
const fadingGlow = leaf('glow_Glow4colorcopy', '_423', at(0, 0));

type Size = readonly [x: number, y: number];
const times = ([x, y]: Size, factor: number): Size => [x * factor, y * factor];

/** A star that swells to the scale `size`, turns golden and fades, in 14 frames. `atEnd` is done on the last. */
export const flare = (name: string, size: Size, ...atEnd: Script[]) => {
  const swelling = (glow: Sym) =>
    part(glow, at(0, 0, times(size, 0.11), { alpha: 0 })).keys(
      [5, { scale: times(size, 0.48), alpha: 1 }],
      [9, { scale: times(size, 0.74), alpha: 0.4 }],
      [12, { scale: size, alpha: 0 }],
    );
  return motion(
    name,
    14,
    {
      rising: swelling(risingGlow).on(0, 4),
      bright: swelling(brightGlow).on(5, 8),
      fading: swelling(fadingGlow).on(9, 11),
    },
    { scripts: { 13: atEnd } },
  );
};

/** The parts of a flash over frames 0 to 12: `star` spreads and fades while two glows blink in it. `height` flattens it. */
export const flash = (star: Sym, glow: Sym, brightest: Sym, height = 1) => {
  const size: Size = [1, height];
  const blinking = (symbol: Sym) =>
    part(symbol, at(0, 0, times(size, 0.536), { alpha: 0 })).keys(
      [2, {}],
      [5, { alpha: 0.75 }],
      [7, { alpha: 0.5 }],
      [9, { alpha: 0 }],
    );
  return {
    halo: blinking(glow).on(2, 4, 7, 9),
    brightest: blinking(brightest).on(5, 6),
    star: part(star, at(0, 0, times(size, 0.048), { alpha: 0 }))
      .keys(
        [5, { scale: times(size, 0.24), alpha: 1 }],
        [9, { scale: times(size, 0.37), alpha: 0.4 }],
        [12, { scale: times(size, 0.5), alpha: 0 }],
      )
      .on(0, 12),
  };
};
