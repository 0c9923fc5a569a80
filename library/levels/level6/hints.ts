/** The wishes in the bubbles, what the player carries, and the places where the pointing hand helps. */
import { at, book, centred, type Part, part } from '../../core';
import { hintBubble } from '../../widgets/bubbles';
import { lifted } from '../../widgets/carried';
import { pointingHand, taps } from '../../widgets/hands';
import { mc_candy } from '../../widgets/props';
import { fineWishCloud, wishes } from '../../widgets/wishes';
import { Mc_Popcornboxvelka } from './box';
import {
  butterSpoon,
  cornInPaper,
  drippingStick,
  honeystick,
  mc_paperbag,
  openBottle,
  saltShaker,
  scoop,
  spoonOfButter,
} from './props';

const sweets = {
  openCase: centred('_579', at(68, -54, 0.35)),
  wantCandy: part(mc_candy, at(66, -48, 0.64, { turn: 52 })),
};

export const Velkahintbubble_st4Bcopy = hintBubble(
  'Velkahintbubble_st4Bcopy',
  'H',
  wishes('Mc_Velkahintbubble_st4Acopy4', sweets, fineWishCloud),
);
export const Grandpahintbubble_st4Acopy = hintBubble(
  'Grandpahintbubble_st4Acopy',
  'G',
  wishes('Mc_Grandpahintbubble_st4Acopy', {
    wantPopcorn: part(Mc_Popcornboxvelka, at(66, -49, 0.62, { turn: -10 })),
    ...sweets,
  }),
);

/** A thing in the player's hand, in a light of this middle and size. */
const inHand = (name: string, thing: Part, ...light: [x: number, y: number, width: number, height: number]) =>
  part(
    lifted(name, light, (swing) => ({ thing: thing.moved(swing) })),
    at(0, 0),
  );

/** Tools have their working end at the pointer. */
const scooping = part(scoop, at(-24, 4, 1.1, { turn: -10 }));
const buttering = at(-40, 4, 1);
const dipping = at(0, -6, 1.05, { turn: 55 });

export const Dragobject_st4B = book('Dragobject_st4B', {
  fr_oil: inHand('oilInHand', part(openBottle, at(4, 0, 0.9)), 0, 0, 130, 170),
  fr_stick: inHand('stickInHand', part(honeystick, dipping), 18, -14, 150, 110),
  fr_stick1: inHand('honeyInHand', part(drippingStick, dipping).held(1), 18, -14, 150, 110),
  fr_salt: inHand('saltInHand', part(saltShaker, at(0, 0, 1.05)), 0, 4, 100, 130),
  fr_spoon: inHand('scoopInHand', scooping.held(0), -20, 2, 170, 100),
  fr_spoon1: inHand('scoopfulInHand', scooping.held(1), -20, 0, 170, 100),
  fr_spoon2: inHand('spoonInHand', part(butterSpoon, buttering), -32, 0, 170, 90),
  fr_spoon3: inHand('butterInHand', part(spoonOfButter, buttering).held(0), -32, 0, 170, 90),
  fr_bag: inHand('bagInHand', part(mc_paperbag, at(0, 0, 1.5)), 0, 0, 100, 120),
  fr_bag1: inHand('boxInHand', part(Mc_Popcornboxvelka, at(0, 10, 0.95)), 0, 6, 130, 170),
  fr_corn: inHand('cornInHand', part(cornInPaper, at(0, -12, 1)), 0, -16, 150, 110),
  fr_candy: inHand('candyInHand', part(mc_candy, at(0, 10, 0.65)), 0, 4, 110, 140),
});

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
  matt: taps(548, 228, 'right'),
  pot: taps(478, 176, 'right'),
});
