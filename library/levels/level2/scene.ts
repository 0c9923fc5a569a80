/** Breakfast in the dining room: the scene of the second level. */
import { at, part, still } from '../../core';
import { offStage } from '../../widgets/carried';
import { area, breakfastHand, mouseHand } from '../../widgets/hands';
import { links } from '../../widgets/links';
import * as food from './food';
import { grandpaAtTable, grandpaInHand, grandpaStanding } from './grandpa';
import { grandpasBubble, velkasBubble } from './hints';
import { mattAtTable } from './matt';
import { mattsMouth, velkasMouth } from './smears';
import { backChairs, diningRoom, furniture, places, tray } from './table';
import { velkaArriving, velkaAtTable, velkaInHand } from './velka';

/**
 * Sets the whole breakfast on one stage, where the order of the entries is the order of depth: the
 * hand comes first and lies in front, the room comes last. So the table covers the seated figures,
 * the chairs in `backChairs` stand behind them, and each mouth must stay ahead of its child or the
 * smears vanish behind the face. Velka and Grandpa each have three figures, at the table, on their
 * feet and carried, the carried ones starting off stage. `mattsMouth` takes Matt's place but
 * resets its turn of 90 to 0. Both puree bowls share one place.
 */
export const Level2 = still('Level2', {
  hand1: part(breakfastHand, at(0, 0)),
  Dvelka: part(velkaInHand, offStage),
  Dgrandpa: part(grandpaInHand, offStage),
  Dobject: part(food.carriedThing, at(1143, 120)),
  bigHand: part(mouseHand, at(1135, -136, 1.441, { turn: 2.5 })),
  ...links,

  hitPlace1: area(500, 220, 200, 280),
  hitGrandpa: area(522, 240, 376, 240),
  hitVelka: area(170, 270, 190, 210),
  hitPlace: area(170, 300, 170, 210),
  bubbleH: part(velkasBubble, at(436, 102)),
  bubbleG: part(grandpasBubble, at(723, 104, 0.92)),

  ...food.drinks,
  puree: part(food.pureeBowl, places.bowl),
  puree1: part(food.emptiedBowl, places.bowl),
  spoon: part(food.spoonOnTable, at(470, 425)).padded(470, 420, 130, 120),
  sandwich: part(food.Mc_Sandwitch, at(190, 402)).padded(190, 410, 140, 130),
  plate: part(food.Mc_Plate, at(190, 422)),
  tissue: part(food.tissuepaperbox, at(640, 400)).padded(640, 405, 130, 130),
  kitchenPaper: part(food.kitchenPaper, at(1183, 168)),
  ...furniture,

  grandpa1: part(grandpaAtTable, places.grandpa),
  tray,
  velkasMouth: part(velkasMouth, places.velka),
  mattsMouth: part(mattsMouth, { ...places.matt, turn: 0 }),
  velka2: part(velkaAtTable, places.velka),
  matt: part(mattAtTable, places.matt),
  ...backChairs,
  grandpa2: part(grandpaStanding, at(520, 232, 1.16)),
  velka1: part(velkaArriving, at(298, 191, 0.43)).padded(298, 205, 150, 240),
  diningRoom,
});
