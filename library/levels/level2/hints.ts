/** The wishes at breakfast, as pictures in the bubbles. */
import { frontFigure, frontGestures, outfits } from '../../characters/velka/front-poses';
import { at, centred, part, still } from '../../core';
import { hintBubble } from '../../widgets/bubbles';
import { wishes } from '../../widgets/wishes';
import { feedingSpoon, Mc_Sandwitch, Waterbottle } from './food';

/**
 * Makes two sets of wish pictures, one for Velka and one for Grandpa, and wraps each in a hint
 * bubble; the key of a picture is the name of its wish.
 */
const seatedVelka = still(
  'velkaInBreakfastBubble',
  frontFigure({ wears: outfits.seated, left: frontGestures.inLap, right: frontGestures.inLap }),
);
/**
 * Both sets use this one part, so moving it moves the tissue in both bubbles.
 */
const wantTissue = centred('_182', at(68, -54, 0.42));

const velkasWishes = wishes('Mc_Velkahintbubble_st2', {
  pickMe: part(seatedVelka, at(68, -40, 0.245)),
  wantSandwich: { sandwich: part(Mc_Sandwitch, at(68, -59, 0.78)), plate: centred('_175', at(68, -42, 0.38)) },
  wantBottle: part(Waterbottle, at(68, -53, 0.84, { turn: 14 })),
  wantTissue,
});
export const velkasBubble = hintBubble('Velkahintbubble_st2', 'H', velkasWishes);

/**
 * Bottle and juice are drawn from the same pictures as `babyBottle` and the full lemonade glass in
 * the food module, only smaller.
 */
const grandpasWishes = wishes('Mc_Grandpahintbubble_st2', {
  wantSpoon: part(feedingSpoon, at(68, -53, 1.15, { turn: -20 })),
  wantBottle: centred('_178', at(68, -53, 0.32, { turn: 14 })),
  wantTissue,
  pickMe: centred('_557', at(66, -50, 0.45, { mirror: true })),
  wantJuice: centred('_179', at(68, -53, 0.16, { turn: 8 })),
});
export const grandpasBubble = hintBubble('Grandpahintbubble_st2', 'G', grandpasWishes);
