/** What the player carries: people round the middle; clothes hang below the pointer and leave her face free. */
import { carriedGrandpa } from '../../characters/grandpa/standing';
import { laughingEyes } from '../../characters/velka/front-face';
import { at, part, pic, still } from '../../core';
import { lifted, offStage } from '../../widgets/carried';
import { robedVelkaArmsUp } from './dressing';
import { bathrobe, Mc_Earringcboard, Velkachappal } from './props';

/**
 * Shared by four placements through the `{ mirror }` shorthand, so changing it turns grandpa, the
 * robe, the dress and the right sandal alike.
 */
const mirror = true;

/**
 * The eyes come first because earlier parts lie in front; after the picture they would be hidden
 * behind it.
 */
const inNightdress = still('carriedInNightdress', {
  eyes: part(laughingEyes, at(2.6, -43.7, 0.694)),
  velka: pic('_551', at(-65.5, -107.7, 0.445)),
});
/**
 * Scales multiply: her picture ends up at 0.445 * 0.85, about 0.38 of its pixels, with its top at
 * -25 - 107.7 * 0.85, about -116.5.
 */
const velkaInHand = lifted('Symbol13', {
  velka: part(inNightdress, at(0, -25, 0.85)),
});
const robedInHand = lifted('Symbol14', {
  velka: part(robedVelkaArmsUp, at(0, -40, 0.44)),
});
const grandpaInHand = lifted('grandpaInHand', {
  grandpa: part(carriedGrandpa, at(0, -35, 0.46, { mirror })),
});
const robeInHand = lifted('Symbol15', {
  robe: part(bathrobe, at(-45, 10, 0.66, { mirror })),
});
/**
 * Mirrored about its placing corner, the picture reaches leftwards from x 57, hence the positive
 * offset.
 */
const dressInHand = lifted('Dragobject_st2copy2', {
  dress: pic('_96', at(57, -5, 0.37, { mirror })),
});
const earringsInHand = lifted('Mc_Earringcboardcopy', {
  earrings: part(Mc_Earringcboard, at(0, 0, 1.2)),
});
const sandalsInHand = lifted('Mc_Velkachapplecopy', {
  left: part(Velkachappal, at(-19, -20, 1.5)),
  right: part(Velkachappal, at(19, -20, 1.5, { mirror })),
});

/**
 * `Dvelka1` is her in the robe, `Dvelka` in the nightdress.
 */
export const carried = {
  Ddress: part(robeInHand, offStage),
  Dvelka1: part(robedInHand, offStage),
  Dvelka: part(velkaInHand, offStage),
  Dshoes: part(sandalsInHand, offStage),
  Dearings: part(earringsInHand, offStage),
  Dgrandpa: part(grandpaInHand, offStage),
  Dfrok: part(dressInHand, offStage),
};
