/** The two raincoats: on their stands, and in the player's hand. The origin of each is its neck. */
import { at, book, here, part, pic, type Sym, still } from '../../core';
import { lifted } from '../../widgets/carried';

export const velkasCoat = still('velkasRaincoat', {
  coat: pic('z20', at(-44, -50)),
  lining: pic('_418', at(-24, -36)),
});
export const grandpasCoat = still('grandpasRaincoat', {
  coat: pic('z21', at(-52, -48)),
  lining: pic('_420', at(-22, -38)),
});

const stand = (name: string, pole: '_417' | '_419', coat: Sym) =>
  book(
    name,
    { dry: part(coat, at(0, 0)), empty: null, wet: part(coat, at(0, 0)) },
    { behind: { pole: pic(pole, at(-32, -24)) } },
  );

export const velkasStand = stand('mc_babyraincoathamger', '_417', velkasCoat);
export const grandpasStand = stand('mc_raincoathamger', '_419', grandpasCoat);

/** It hangs by its hood, below the pointer. */
const inHand = (name: string, coat: Sym) => here(lifted(name, { coat: part(coat, at(0, 32, 1.05)) }));
const hers = inHand('velkasRaincoatInHand', velkasCoat);
const his = inHand('grandpasRaincoatInHand', grandpasCoat);

export const carriedCoat = book('Dragobject_st4A', {
  fr_velka: hers,
  fr_velka1: hers,
  fr_grandpa: his,
  fr_grandpa1: his,
});
