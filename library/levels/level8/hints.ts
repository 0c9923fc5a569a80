/** The wishes at the prize wheel, as pictures in the bubbles, and the places where the pointing hand helps. */
import { carriedGrandpa } from '../../characters/grandpa/standing';
import { mattCrows } from '../../characters/matt/held';
import { at, centred, part } from '../../core';
import { hintBubble } from '../../widgets/bubbles';
import { pointingHand, taps } from '../../widgets/hands';
import { fineWishCloud, wishes } from '../../widgets/wishes';
import { prizePages } from './prizes';

const prizes = (mirror: boolean) => prizePages((prize) => part(prize, at(68, -53, 0.68, { mirror })));
const wheel = (mirror: boolean) => centred('nmhkhj', at(68, -51, 0.168, { mirror }));

// her bubble stands mirrored, and so its pictures are mirrored back
const velkasWishes = wishes('Mc_Velkahintbubble_st4A', { ...prizes(true), clickMe: wheel(true) }, fineWishCloud);
export const velkasBubble = hintBubble('Velkahintbubble_st4A', 'H', velkasWishes);

const grandpasWishes = wishes('Mc_Velkahintbubble_st4Acopy3', {
  pickMe: part(carriedGrandpa, at(64, 12, 0.33)).held(0),
  empty1: null,
  wantMatt: part(mattCrows, at(68, -34, 0.28, { turn: 90 })),
  ...prizes(false),
  clickMe: wheel(false),
});
export const grandpasBubble = hintBubble('Velkahintbubble_st4Acopy2', 'G', grandpasWishes);

export const wheelHand = pointingHand('Symbol51st8', {
  wheelForVelka: taps(313, 228, 'left'),
  prize: taps(352, 390, 'left'),
  velka: taps(557, 370, 'right'),
  besideStroller: taps(100, 405, 'above'),
  wheelForGrandpa: taps(393, 205, 'above'),
  grandpasArms: taps(112, 250, 'left'),
});
