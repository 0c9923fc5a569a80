/** Popcorn and its striped paper box. */
import { at, leaf, numbered, type Parts, part, pic, type Sym, still } from '../core';

export const mcpopcorn = still('mcpopcorn', { piece: pic('_318', at(-61.5, -52.1, 0.445)) });
export const mcpopcorn1 = leaf('mcpopcorn1', '_317');
export const mcpopcorn_2 = still('mcpopcorn_2', { piece: pic('_317', at(-74.8, -51.4, 1.35, { turn: -22.6 })) });

const mc_popcornboxfr = leaf('mc_popcornboxfr', '_316', at(0, 0, 0.288));
const mc_popcornboxbk = leaf('mc_popcornboxbk', '_319', at(0, 0, 0.288));

/** Where a piece lies, and how it is turned. */
export type Piece = readonly [kind: Sym, x: number, y: number, turn: number, scale?: number];

/** Pieces as parts, the first in front. */
export const pieces = (scale: number, list: readonly Piece[]): Parts =>
  numbered(
    'piece',
    list.map(([kind, x, y, turn, own = scale]) => part(kind, at(x, y, own, { turn }))),
  );

/** What rises above the rim of a full box. */
export const fullPile = still(
  'fullPile',
  pieces(0.213, [
    [mcpopcorn1, -3.1, -33.1, 0, 0.648],
    [mcpopcorn, 17.1, -33.8, -51.7],
    [mcpopcorn, -20.2, -34.1, -154.8],
    [mcpopcorn, 13, -45, 76.4],
    [mcpopcorn, -14.6, -46.7, -154.8],
    [mcpopcorn, -0.5, -52, -44.8],
    [mcpopcorn_2, 5.9, -36.6, 21.4],
  ]),
);

/** The box with what is in it, or goes into it, between its halves. */
export const inBox = (content: Parts): Parts => ({
  boxFront: part(mc_popcornboxfr, at(-0.7, 7.8)),
  ...content,
  boxBack: part(mc_popcornboxbk, at(-0.7, -0.6)),
});

/** The full box, about 68 wide and 114 high, for hands, bubbles and signs. */
export const fullBox = still('fullBox', inBox({ pile: part(fullPile, at(0, 0)) }));
