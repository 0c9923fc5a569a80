/** What the player carries: the tools and the makings of the popcorn, the lollipop and the full box. */
import { at, book, here, type Part, part } from '../../core';
import { lifted } from '../../widgets/carried';
import { mc_candy } from '../../widgets/props';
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

/**
 * Wraps a thing as the single layer `thing` of a lifted clip, so that the pages below are built
 * alike whatever they show.
 */
const inHand = (name: string, thing: Part) => here(lifted(name, { thing }));

/** Tools have their working end at the pointer. */
const scooping = part(scoop, at(-24, 4, 1.1, { turn: -10 }));
/**
 * Shared by the empty and the buttered spoon, so that the spoon does not jump in the hand when it
 * takes butter.
 */
const buttering = at(-40, 4, 1);
const dipping = at(0, -6, 1.05, { turn: 55 });

/**
 * Scoop page 0 is empty and page 1 full. The honey stick is held at 1 and the butter spoon at 0,
 * the same frames at which the clips in `box.ts` take them over, so nothing runs off while they
 * are carried.
 */
const Dragobject_st4B = book('Dragobject_st4B', {
  fr_oil: inHand('oilInHand', part(openBottle, at(4, 0, 0.9))),
  fr_stick: inHand('stickInHand', part(honeystick, dipping)),
  fr_stick1: inHand('honeyInHand', part(drippingStick, dipping).held(1)),
  fr_salt: inHand('saltInHand', part(saltShaker, at(0, 0, 1.05))),
  fr_spoon: inHand('scoopInHand', scooping.held(0)),
  fr_spoon1: inHand('scoopfulInHand', scooping.held(1)),
  fr_spoon2: inHand('spoonInHand', part(butterSpoon, buttering)),
  fr_spoon3: inHand('butterInHand', part(spoonOfButter, buttering).held(0)),
  fr_bag: inHand('bagInHand', part(mc_paperbag, at(0, 0, 1.5))),
  fr_bag1: inHand('boxInHand', part(Mc_Popcornboxvelka, at(0, 10, 0.95))),
  fr_corn: inHand('cornInHand', part(cornInPaper, at(0, -12, 1))),
  fr_candy: inHand('candyInHand', part(mc_candy, at(0, 10, 0.65))),
});

export const carried = { Dobject: part(Dragobject_st4B, at(982.7, 147.3)) };
