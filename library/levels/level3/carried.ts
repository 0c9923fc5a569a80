/** What the player carries: people round the middle, things larger than a fingertip. */
import { carriedGrandpa } from '../../characters/grandpa/standing';
import { mattplayyellowballoon } from '../../characters/matt/seated';
import { liftedStroller } from '../../characters/matt/stroller';
import { laughingEyes, mouth } from '../../characters/velka/front-face';
import { type FrontPose, frontGestures, frontPose } from '../../characters/velka/front-poses';
import { babyhairL, lips, paw } from '../../characters/velka/standing';
import { gazes } from '../../characters/velka/standing-eyes';
import { standingPose } from '../../characters/velka/standing-poses';
import { at, book, held, here, part, type Spot, type Sym, still } from '../../core';
import { lifted, offStage } from '../../widgets/carried';
import { dogballon, dogballonred } from '../../widgets/props';
import { FOLDED, mc_feskomap } from './gate/map';
import { bothDogs } from './velka';

const mirror = true;

/**
 * Leaves the arms to the poses that spread it. With satisfies the fields are checked against
 * FrontPose but keep their own narrower types.
 */
const glad = { frames: 1, looks: [[0, laughingEyes, held(0)]], mouth: mouth.laugh } satisfies FrontPose;
/**
 * Takes just the first of the cheering gestures, which then serves for both arms.
 */
const [armsOut] = frontGestures.cheering;
export const gladVelka = frontPose('velkaIsLifted', { ...glad, left: armsOut, right: armsOut });
/**
 * bothDogs is spread last, so it wins wherever it sets a field that glad sets too.
 */
export const velkaWithDogs = frontPose('velkaIsLiftedWithDogs', { ...glad, ...bothDogs });

/**
 * Both versions of Velka hang at the same spot and size under the finger.
 */
const velkaInHand = (name: string, velka: Sym) => lifted(name, { velka: part(velka, at(0, -25, 0.4)) });

const grandpaInHand = lifted('grandpaInHandAtTheFair', {
  grandpa: part(carriedGrandpa, at(0, -20, 0.37, { mirror })),
});

const pushing = standingPose('velkaPushes', {
  frames: 1,
  hair: babyhairL,
  looks: [[0, gazes.laughing, held(0)]],
  mouth: lips.laugh,
  left: { to: [-128, 24], page: paw.holdsString },
});
/**
 * Velka is listed first and so stands before the stroller. Mirroring turns her reaching arm to the
 * right: its target (-128, 24) lands at about (-78, -24).
 */
const velkaAndMatt = still('velkaPushesMatt', {
  velka: part(pushing, at(-162, -40, 0.66, { mirror })),
  ...liftedStroller(mattplayyellowballoon),
});
/**
 * Shifted right because Velka stands far left in the pair: her -162 becomes 42 - 0.6 * 162, about
 * -55.
 */
const bothInHand = lifted('Symbol1_1', {
  both: part(velkaAndMatt, at(42, -10, 0.6)),
});

/**
 * The frame matters for symbols with several pictures, such as the map; others stay on frame 0.
 */
const thing = (name: string, symbol: Sym, scale: Spot['scale'], frame = 0) =>
  here(
    lifted(name, {
      thing: part(symbol, at(0, -10, scale)).held(frame),
    }),
  );
/**
 * The negative width of the yellow dog makes it face the other way.
 */
const thingInHand = book('Dragobject_st3', {
  fr_balloon: thing('redDogInHand', dogballonred, 1.1),
  fr_balloon1: thing('yellowDogInHand', dogballon, [-1.1, 1.1]),
  fr_map: thing('mapInHand', mc_feskomap, 1.4, FOLDED),
});

/**
 * Each part starts off stage. The three small things share the single part Dobject, as pages of
 * one book, so only one of them shows at a time.
 */
export const carried = {
  Dcombo: part(bothInHand, offStage),
  Dvelka1: part(velkaInHand('dragvelka', velkaWithDogs), offStage),
  Dvelka: part(velkaInHand('velkaInHandAtTheFair', gladVelka), offStage),
  Dgrandpa: part(grandpaInHand, offStage),
  Dobject: part(thingInHand, offStage),
};
