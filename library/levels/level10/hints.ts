/** The wishes at the toy train, as pictures in the bubbles, and the places where the pointing hand helps. */
import { carriedVelka } from '../../characters/velka/front-poses';
import { at, centred, part } from '../../core';
import { hintBubble } from '../../widgets/bubbles';
import { mc_chair } from '../../widgets/fair';
import { pointingHand, taps } from '../../widgets/hands';
import { fullBox } from '../../widgets/popcorn';
import { wishes } from '../../widgets/wishes';
import { carriedWithMatt, mattInOnePiece } from './family';

/**
 * Kept apart from the group below because Velka's bubble shows it too.
 */
const steam = centred('_582', at(68, -53, 0.198));
const neverWished = {
  rabbit: centred('_581', at(68, -53, 0.445)),
  chair: { shadow: centred('_583', at(68, -28, 0.297)), chair: part(mc_chair, at(68, -53, 0.4)) },
  popcorn: part(fullBox, at(68, -53)),
  steam,
};

const velkasWishes = wishes('Mc_Velkahintbubble_st4F', { steam, pickMe: part(carriedVelka, at(68, -36, 0.28)) });
export const velkasBubble = hintBubble('Velkahintbubble_st4F', 'H', velkasWishes);

/**
 * Matt's picture is drawn lying, so it is turned by 90 to stand up. His eyes and body are one
 * symbol, and therefore turn together.
 */
const grandpasWishes = wishes('Mc_Grandpahintbubble_st4A', {
  ...neverWished,
  wantMatt: part(mattInOnePiece, at(68, -34, 0.29, { turn: 90 })),
  pickMe: part(carriedWithMatt, at(56, -1, 0.29)),
});
export const grandpasBubble = hintBubble('Grandpahintbubble_st4A', 'G', grandpasWishes);

/**
 * Stage units again, as Level10 puts the hand at (0, 0). Moving the train or Grandpa means moving
 * these spots by hand: grandpasArms at (246, 246) belongs to the figure standing at (230, 276).
 */
export const stationHand = pointingHand('Symbol51st10', {
  cab: taps(432, 250, 'right'),
  boiler: taps(580, 312, 'below'),
  grandpasArms: taps(246, 246, 'right'),
  carriage: taps(316, 268, 'right'),
});
