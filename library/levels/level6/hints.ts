/** The wishes at the popcorn stall, as pictures in the bubbles, and the places where the pointing hand helps. */
import { at, centred, part } from '../../core';
import { hintBubble } from '../../widgets/bubbles';
import { pointingHand, taps } from '../../widgets/hands';
import { mc_candy } from '../../widgets/props';
import { fineWishCloud, wishes } from '../../widgets/wishes';
import { Mc_Popcornboxvelka } from './box';

/**
 * Both bubbles spread these in, so a wish that is added or moved here changes for Velka and
 * Grandpa alike.
 */
const sweets = {
  openCase: centred('_579', at(68, -54, 0.35)),
  wantCandy: part(mc_candy, at(66, -48, 0.64, { turn: 52 })),
};

/**
 * Velka's wishes are the two sweets alone, drawn with a cloud that is passed in; Grandpa's call
 * leaves that argument out.
 */
export const velkasBubble = hintBubble(
  'Velkahintbubble_st4Bcopy',
  'H',
  wishes('Mc_Velkahintbubble_st4Acopy4', sweets, fineWishCloud),
);
/**
 * The popcorn wish shows the same finished box that the player carries, made smaller and tilted.
 */
export const grandpasBubble = hintBubble(
  'Grandpahintbubble_st4Acopy',
  'G',
  wishes('Mc_Grandpahintbubble_st4Acopy', {
    wantPopcorn: part(Mc_Popcornboxvelka, at(66, -49, 0.62, { turn: -10 })),
    ...sweets,
  }),
);

/**
 * Each place gives x, y and the side for the hand. The numbers are written out and not taken from
 * `places`, so a prop that moves there needs its entry changed here too.
 */
export const popcornHand = pointingHand('Symbol51st16', {
  oil: taps(618, 344, 'above'),
  machine: taps(722, 282, 'right'),
  corn: taps(400, 372, 'above'),
  glass: taps(356, 250, 'left'),
  spare1: taps(212.7, 174, 'right'),
  spare2: taps(441, 351, 'right'),
  scoop: taps(448, 438, 'above'),
  box: taps(236, 244, 'above'),
  spoonStand: taps(716, 334, 'above'),
  butter: taps(526, 374, 'above'),
  honeyStick: taps(216, 422, 'above'),
  honey: taps(118, 296, 'above'),
  salt: taps(316, 356, 'above'),
  velka: taps(412, 310, 'right'),
  matt: taps(550, 280, 'right'),
  pot: taps(478, 176, 'right'),
});
