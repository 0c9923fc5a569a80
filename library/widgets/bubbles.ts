/** The bubbles in which the characters show what they wish for. */
import { at, type Clip, cue, motion, part, type Sym, stop } from '../core';

/**
 * A bubble grows out of nothing to its full size and then says that the wish can be granted.
 * `hint` is the picture in it, a book with one page for each wish.
 */
export const hintBubble = <T extends Clip>(name: string, side: 'H' | 'G' | 'U', hint: Sym<T>) =>
  motion(
    name,
    10,
    {
      hint: part(hint, at(-82.8, 54.8, 0.192, { alpha: 0 })).keys([9, { x: -82.2, y: 55.3, scale: 1.2, alpha: 1 }]),
    },
    { labels: { canAct: 9 }, scripts: { 0: stop, canAct: [stop, cue(`actHint${side}`)] } },
  );
