/** The map of the fair: the scene of the fourth level, to which every stall leads back. */
import { at, centred, leaf, part, pic, still } from '../../core';
import { startButton } from '../../widgets/buttons';
import { breakfastHand, mouseHand } from '../../widgets/hands';
import { links } from '../../widgets/links';
import { grandpaOnTheMap, mattOnTheMap, velkaOnTheMap } from './family';
import { dunkStall, foodstall, jokerStall, strikerStall, trainStall, wheelStall } from './stalls';

/**
 * Parts are listed from front to back, with the map last, beneath everything. That is why the
 * stalls are out of numerical order: their place in the list decides what overlaps, as with Matt,
 * who sits between the two halves of the stroller. The numbers themselves carry meaning: `stall1`
 * is the stall that `fr_stall1` speaks of in the family's books, and its halo is `stall1glow`.
 * Each stall gets a padded touch area of its own size, set apart from its picture, so moving a
 * stall means moving both.
 */
export const Level4 = still('Level4', {
  bigHand: part(mouseHand, at(1058.4, -61.5, 1.235, { turn: 2.5 })),
  ...links,
  hand1: part(breakfastHand, at(0, 0)),
  btnFinish: part(startButton, at(747, 428, 0.66, { turn: 6.2, pivot: [58, 57.1] })).padded(762, 442.5, 76, 75),

  strollerFront: pic('_312', at(157.5, 404.6, 0.362)),
  velka: part(velkaOnTheMap, at(262, 420, 0.245)),
  matt: part(mattOnTheMap, at(185.2, 402, 0.175, { turn: 73.2 })),
  strollerBack: pic('_311', at(146.4, 360.3, 0.362)),
  strollerShadow: pic('_205', at(150.3, 441.4, 0.182)),
  grandpa: part(grandpaOnTheMap, at(124, 378, 0.546, { mirror: true })),
  hedges: pic('Bitmap43', at(-12, 157.4)),

  // the pads keep clear of the button that led here, under which a child may still be tapping
  stall5: part(strikerStall, at(286, 142, 0.88)).padded(288, 142, 140, 180),
  stall4: part(wheelStall, at(654, 358, 0.866)).padded(664, 360, 200, 164),
  stall2: part(foodstall, at(124, 196, 0.8)).padded(124, 196, 176, 152),
  stall1: part(dunkStall, at(436, 266, 0.78)).padded(438, 256, 150, 132),

  flower: centred('_371', at(746, 246, 0.5)),
  smallTree: part(leaf('mc_smalltreeisomatric', '_370', at(0, -32)), at(788, 238)),
  tree: part(leaf('tree_001', '_372', at(0, -56)), at(762, 232, 0.68)),
  treeShadow: pic('Bitmap7', at(732, 223, 0.857)),

  stall3: part(jokerStall, at(648, 180, 0.875)).padded(648, 176, 152, 180),
  stall6: part(trainStall, at(482, 126, 0.857)).padded(466, 114, 200, 140),
  map: pic('cbnhj', at(-7.9, -4.7, 1.02)),
});
