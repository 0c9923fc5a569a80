/** What the player carries: Velka to the engine, Matt to Grandpa, and both to their carriage. */
import { frontMoods, frontPose } from '../../characters/velka/front-poses';
import { at, part } from '../../core';
import { lifted, offStage } from '../../widgets/carried';
import { carriedMatt, carriedWithMatt } from './family';

const gladVelka = frontPose('velkaOnHerWayToTheTrain', frontMoods.cheer);

const velkaInHand = lifted('velkaCarriedToTheTrain', {
  velka: part(gladVelka, at(-10, -8, 0.45)),
});
const mattInHand = lifted('mattCarriedToGrandpa', {
  matt: part(carriedMatt, at(0, -12, 0.32, { turn: 80 })),
});
const grandpaInHand = lifted('grandpaCarriedToTheTrain', {
  grandpa: part(carriedWithMatt, at(-8, -20, 0.5)),
});

export const carried = {
  Dgrandpa: part(grandpaInHand, offStage),
  Dmatt: part(mattInHand, offStage),
  Dvelka: part(velkaInHand, offStage),
};
