/** The wishes of the first level, as pictures in the bubbles, and the places where the pointing hand helps. */

import { carriedGrandpa } from '../../characters/grandpa/standing';
import { at, part, pic, shape, sheet } from '../../core';
import { hintBubble } from '../../widgets/bubbles';
import { pointingHand, taps } from '../../widgets/hands';
import { rubbing, wishes } from '../../widgets/wishes';
import { robedVelkaArmsUp } from './dressing';
import { bathrobe, fairDress, Mc_Earringcboard, robeOnHook, Velkachappal } from './props';

/**
 * The dress is put on frame 1, and wantDress below holds this sheet at 1 as well. The two numbers
 * have to change together, or the bubble would stop at a frame without the dress.
 */
const wishedDress = sheet('Babyh34Dresscopy2', 3, { dress: part(fairDress, at(-2.8, -8.9)).on(1) });

/** From what she wears to where it belongs. */
const toTheHook = shape('M0 0C5 -7 13 -7 19 0M19.5 -8L19.5 .5L11 0', { stroke: '#E8508C', width: 3 }, at(68, -68));

/**
 * Most pictures here reuse the props at another scale, so redrawing a prop changes the bubble too.
 * One sandal drawing serves both feet: the copies stand at x 90.5 and 42.5, 24 to either side of
 * 66.5, with the right one mirrored.
 */
const velkasWishes = wishes('Mc_Velkahintbubble_st1', {
  pickMe: pic('_554', at(12, -92, 0.76)),
  openDoor: pic('bathroomWish', at(38, -91, 0.5)),
  removeBathrobe: {
    arrow: toTheHook,
    hanger: part(robeOnHook, at(104, -10, 0.48)).held(0),
    robe: part(bathrobe, at(44, -58, 0.5)),
  },
  pickMe1: part(robedVelkaArmsUp, at(68, -42, 0.27, { mirror: true })),
  openCupboard: pic('_555', at(43, -88, 0.35)),
  wantDress: part(wishedDress, at(63.9, -48, 0.578)).held(1),
  wantEarings: part(Mc_Earringcboard, at(68, -53, 1.45)),
  openDrawer: pic('_556', at(9.3, -117, 0.297)),
  wantShoes: {
    right: part(Velkachappal, at(90.5, -53, 1.75, { mirror: true })),
    left: part(Velkachappal, at(42.5, -53, 1.75)),
  },
});
export const velkasBubble = hintBubble('Velkahintbubble_st1', 'H', velkasWishes);

/**
 * One placement serves both pickMe and pickMe1, so moving it moves the picture in both wishes.
 */
const carryGrandpa = part(carriedGrandpa, at(67, -5, 0.3)).held(0);

const grandpasWishes = wishes('Mc_Grandpahintbubble_st1', {
  pickMe: carryGrandpa,
  pickMe1: carryGrandpa,
  wakeUpVelka: {
    rubbing: part(rubbing, at(71, -83, 0.92)),
    velka: pic('_553', at(8, -83, 0.42)),
  },
});
export const grandpasBubble = hintBubble('Grandpahintbubble_st1', 'G', grandpasWishes);

/**
 * The spots are in stage units, because Level1 places this hand at (0, 0) without scaling. They
 * are plain numbers, not tied to what they point at: hanger at (192, 188) goes with hitPlace3 at
 * (188, 180), so move both together.
 */
export const bedroomHand = pointingHand('Symbol51st1', {
  door: taps(100, 255, 'right'),
  bedside: taps(534, 420, 'left'),
  doorway: taps(95, 270, 'right'),
  bathroom: taps(690, 270, 'left'),
  bathroomDoor: taps(672, 284, 'left'),
  hanger: taps(192, 188, 'below'),
  dress: taps(548, 208, 'right'),
  earrings: taps(544, 306, 'right'),
  feet: taps(382, 452, 'above'),
  rug: taps(365, 450, 'above'),
  drawer: taps(530, 320, 'right'),
  robe: taps(378, 375, 'right'),
});
