/** The wishes at the dunk stall, as pictures in the bubbles, and the places where the pointing hand helps. */
import { carriedGrandpa } from '../../characters/grandpa/standing';
import { frontMoods, frontPose } from '../../characters/velka/front-poses';
import { at, part, type Sym, shape } from '../../core';
import { hintBubble } from '../../widgets/bubbles';
import { mc_chair } from '../../widgets/fair';
import { pointingHand, taps } from '../../widgets/hands';
import { wishes } from '../../widgets/wishes';
import { grandpasCoat, grandpasStand, velkasCoat, velkasStand } from './coats';
import { waitsInCoat, waitsInVest } from './grandpa-seated';
import { inCoat } from './velka-seated';

/** She holds out her arms to be lifted. */
export const velkaArmsUp = frontPose('velkaWantsLifting', { ...frontMoods.cheer, eyes: undefined });
/**
 * One frame is enough, because the wish shows her as a fixed picture.
 */
const velkaInCoat = frontPose('velkaInRaincoat', { ...inCoat, frames: 1 });

/** From who or what is to be carried to where it belongs. */
const ARROW = 'M0 0C4 -6 11 -6 16 0M16.5 -7L16.5 .5L9 0';
/**
 * Sits between the figure on the left of a bubble and the goal on its right, so the pages that use
 * it share one layout.
 */
const arrow = shape(ARROW, { stroke: '#E8508C', width: 3 }, at(72, -68));
/** Off the chair, and back to the others. */
const away = shape(ARROW, { stroke: '#E8508C', width: 2.6 }, at(92, -53, 1.7));
const chair = part(mc_chair, at(106, -50, 0.33));
/**
 * Frame 1 of a stand is shown here as the goal to carry the raincoat to; the same place and size
 * suit both stands.
 */
const emptyStand = (stand: Sym) => part(stand, at(105, -60, 0.62)).held(1);

/**
 * Figures are held on frame 0 so that they stay still inside the bubble. `pickMe` leads to the
 * chair, while `pickMe1` leads away from it and shows no goal.
 */
const velkasWishes = wishes('Mc_Velkahintbubble_st4Acopy2', {
  pickMe: { arrow, velka: part(velkaArmsUp, at(43, -46, 0.2)).held(0), chair },
  wantDress: part(velkasCoat, at(68, -60, 0.55)),
  removeDress: { arrow, velka: part(velkaInCoat, at(46, -44, 0.19)).held(0), stand: emptyStand(velkasStand) },
  pickMe1: { away, velka: part(velkaArmsUp, at(55, -41, 0.25)).held(0) },
});

const wantsCoat = part(grandpasCoat, at(68, -62, 0.48));
/**
 * The two coat pages share one part. On `pickMe1` he is in his vest, because the raincoat comes
 * off on `removeDress`.
 */
const grandpasWishes = wishes('Mc_Grandpahintbubble_st4Acopy2', {
  pickMe: { arrow, grandpa: part(carriedGrandpa, at(48, -21, 0.21)).held(0), chair },
  wantDress: wantsCoat,
  removeDress: { arrow, grandpa: part(waitsInCoat, at(45, -18, 0.21)).held(0), stand: emptyStand(grandpasStand) },
  pickMe1: { away, grandpa: part(waitsInVest, at(54, -6, 0.26)).held(0) },
  wantDressAgain: wantsCoat,
});

export const velkasBubble = hintBubble('Velkahintbubble_st4Acopy', 'H', velkasWishes);
export const grandpasBubble = hintBubble('Grandpahintbubble_st4Acopy2', 'G', grandpasWishes);

/**
 * These are stage positions, as the scene places the hand at 0, 0. They do not follow the things
 * they point at: when a stand or the chair moves in the scene, its taps must be changed here too.
 * The chair, for example, stands at 159.8, 359.2 and is tapped at 176, 358.
 */
export const dunkHand = pointingHand('Symbol51st15', {
  chair: taps(176, 358, 'right'),
  velkasStand: taps(506, 358, 'left'),
  velkasPlace: taps(602, 420, 'above'),
  grandpasStand: taps(552, 186, 'left'),
  grandpasPlace: taps(676, 296, 'above'),
  gunButton: taps(444, 404, 'right'),
});
