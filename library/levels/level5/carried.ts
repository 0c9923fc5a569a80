/** What the player carries: Velka or Grandpa to the chair and back, and their raincoats. */
import { carriedGrandpa } from '../../characters/grandpa/standing';
import { at, part } from '../../core';
import { lifted, offStage } from '../../widgets/carried';
import { carriedCoat } from './coats';
import { velkaArmsUp } from './hints';

const mirror = true;

const velkaInHand = lifted('velkaToTheChair', {
  velka: part(velkaArmsUp, at(0, -30, 0.44)).held(0),
});
const grandpaInHand = lifted('grandpaToTheChair', {
  grandpa: part(carriedGrandpa, at(0, -35, 0.48, { mirror })),
});

export const carried = {
  Dvelka: part(velkaInHand, offStage),
  Dgrandpa: part(grandpaInHand, offStage),
  Dobject: part(carriedCoat, offStage),
};
