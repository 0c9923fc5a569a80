/** The wishes of the first level, as pictures in the bubbles, and the places where the pointing hand helps. */

import { carriedGrandpa } from '../../characters/grandpa/standing';
import { mc_earing } from '../../characters/velka/front-face';
import { at, part, pic, shape } from '../../core';
import { hintBubble } from '../../widgets/bubbles';
import { pointingHand, Rubanimation } from '../../widgets/hands';
import { tapping, wishes } from '../../widgets/wishes';
import { robedVelka, robedVelkaArmsUp } from './dressing';
import { Mc_Bathdresscopy, mc_bathroom_1, mc_feskodress34copy, Velkachappal } from './props';

/** From what she wears to where it belongs. */
const toTheHook = shape('M0 0C5 -7 13 -7 19 0M19.5 -8L19.5 .5L11 0', { stroke: '#E8508C', width: 3 }, at(63, -52));

const Mc_Velkahintbubble_st1 = wishes('Mc_Velkahintbubble_st1', {
  pickMe: { tap: tapping(73, -40), velka: pic('_554', at(32.2, -87.6, 0.445)) },
  openDoor: part(mc_bathroom_1, at(66.6, -52.5, 0.235)).held(0),
  removeBathrobe: {
    velka: part(robedVelka, at(39, -57, 0.15)),
    arrow: toTheHook,
    robe: part(Mc_Bathdresscopy, at(103, -53, 0.3)).held(1),
  },
  pickMe1: { tap: tapping(75, -39), velka: part(robedVelkaArmsUp, at(66, -57, 0.155, { mirror: true })) },
  openCupboard: pic('_555', at(44, -84.2, 0.297)),
  wantDress: part(mc_feskodress34copy, at(63.9 - 2.8 * 0.578, -48 - 8.9 * 0.578, 0.578)),
  wantEarings: {
    left: part(mc_earing, at(52.2, -52.7, 2.212, { skew: [-19.7, 160.3] })),
    right: part(mc_earing, at(79.9, -57.1, 2.212, { skew: [-26.7, 153.3] })),
  },
  openDrawer: pic('_556', at(9.3, -117, 0.297)),
  wantShoes: {
    right: part(Velkachappal, at(90.5, -53, 1.75, { mirror: true })),
    left: part(Velkachappal, at(42.5, -53, 1.75)),
  },
});
export const Velkahintbubble_st1 = hintBubble('Velkahintbubble_st1', 'H', Mc_Velkahintbubble_st1);

const carryGrandpa = { tap: tapping(84, -27), grandpa: part(carriedGrandpa, at(67, -5, 0.3)).held(0) };

const Mc_Grandpahintbubble_st1 = wishes('Mc_Grandpahintbubble_st1', {
  pickMe: carryGrandpa,
  pickMe1: carryGrandpa,
  wakeUpVelka: {
    rubbing: part(Rubanimation, at(76, -44, 1.1, { mirror: true })),
    velka: pic('_553', at(3.5, -88.4, 0.445)),
  },
});
export const Grandpahintbubble_st1 = hintBubble('Grandpahintbubble_st1', 'G', Mc_Grandpahintbubble_st1);

/** Where the hand points: 1 the door, 2 beside the bed, 3 the doorway, 4 before the bathroom, ... */
export const bedroomHand = pointingHand(
  'Symbol51st1',
  [230.3, 202.1, 170.6], // 1 the bedroom door
  [602.3, 214.4, 148.6], // 2 Grandpa's place beside the bed
  [241.5, 210.6, 157.1], // 3 the doorway
  [728, 296, 18.7, 'flipped'], // 4 before the bathroom
  [749.8, 232.6, 12.2, 'flipped'], // 5 the bathroom door
  [302.4, 112.1, 147.5], // 6 the hook
  [641.7, 140.3, 175.3], // 7 the dress
  [604.3, 251.1, 88.6], // 8 the earrings
  [497.1, 381.2, 156.6], // 9 her feet
  [449.7, 316.6, 142.7], // 10 her seat before the bed
  [607, 252.3, 87.2], // 11 the drawer
  [477, 322, 177.8], // 12 Velka herself
);
