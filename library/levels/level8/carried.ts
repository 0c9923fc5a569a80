/*
 * Wraps Matt, Grandpa and the prize book for being carried across the eighth level, and parks all
 * three at the same place off the stage. The scene spreads them in near its front, ahead of stall
 * and people.
 */
import { carriedGrandpa } from '../../characters/grandpa/standing';
import { mattCrows } from '../../characters/matt/held';
import { at, part } from '../../core';
import { lifted, offStage } from '../../widgets/carried';
import { Dragobject_st4D } from './prizes';

const mirror = true;

const grandpaInHand = lifted('grandpaOnHisWayToMatt', {
  grandpa: part(carriedGrandpa, at(0, -10, 0.53, { mirror })),
});
const mattInHand = lifted('mattOnHisWayToGrandpa', {
  matt: part(mattCrows, at(0, -10, 0.32, { turn: 75 })),
});

export const carried = {
  Dmatt: part(mattInHand, offStage),
  Dgrandpa: part(grandpaInHand, offStage),
  Dobject: part(Dragobject_st4D, offStage),
};
