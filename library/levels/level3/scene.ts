/** The entrance of the fair: the scene of the third level. */
import { at, book, part } from '../../core';
import { area, mouseHand } from '../../widgets/hands';
import { links } from '../../widgets/links';
import { dogballon } from '../../widgets/props';
import { longRedBalloon } from './balloons';
import { carried } from './carried';
import { ticketChecker } from './gate/checker';
import { gateCloseUp, hitMap } from './gate/close-up';
import { mattAtTheGate } from './gate/matt';
import { velkaAtTheGate } from './gate/velka';
import { grandpaAtTheEntrance } from './grandpa';
import { entranceHand, grandpasBubble, thirdBubble, velkasBubble } from './hints';
import { mattAtTheEntrance } from './matt';
import { behindTheCart, booth, cart, cornerTrees, forecourt } from './scenery';
import { velkaByTheStroller } from './velka';
import { velkaAtTheCart } from './velka-at-the-cart';

/**
 * Named so that a placement can say it in short, as in { mirror }.
 */
const mirror = true;

/**
 * The parts run from front to back, so the order decides who covers whom: grandpa4 stands before
 * the cart, the red balloon between the cart and the balloon man, and the family at the gate
 * behind the booth. The forecourt must stay last, or it would cover whatever follows it. One
 * Grandpa book serves four places and shrinks with distance, from 1 to 0.69 and 0.471.
 */
const entrance = {
  ...cornerTrees,

  grandpa1: part(grandpaAtTheEntrance, at(512, 312, 1)).padded(512, 312, 190, 330),
  velka1: part(velkaByTheStroller, at(372, 361, 0.44)).padded(372, 364, 190, 230),
  matt1: part(mattAtTheEntrance, at(176, 378, 0.72)),
  grandpa2: part(grandpaAtTheEntrance, at(260, 233, 0.69)).padded(260, 228, 160, 240),
  velka2: part(velkaAtTheCart, at(502, 258, 0.33, { mirror })).padded(502, 258, 180, 200),

  yellowBalloon: part(dogballon, at(577, 154, 0.74, { mirror })).padded(582, 152, 140, 140),
  grandpa4: part(grandpaAtTheEntrance, at(515, 243, 0.69, { mirror })).padded(518, 240, 160, 240),
  cart,
  redBalloon: part(longRedBalloon, at(627.9, 174, 0.951, { mirror, turn: 11.7 })).padded(628, 172, 140, 150),
  ...behindTheCart,
  ...booth,

  matt2: part(mattAtTheGate, at(402, 251, 0.35, { mirror, turn: -3 })),
  grandpa3: part(grandpaAtTheEntrance, at(398, 199, 0.471)),
  velka3: part(velkaAtTheGate, at(283.6, 242, 0.219, { mirror })),
  tMan: part(ticketChecker, at(323, 197, 0.951)),
  forecourt,
};

/** Where things are pressed and put down. */
const areas = {
  hitPlace: area(200, 225, 300, 270), // the booth, and the ground before it
  hitGirl: area(130, 180, 160, 170),
  hitPlace1: area(580, 250, 300, 280), // the cart and the ground before it, for Velka
  hitPlace5: area(580, 250, 300, 280), // and for Grandpa
  hitRed: area(634, 197, 140, 140),
  hitPlace2: area(365, 372, 260, 240), // beside the stroller
  hitBalloon: area(296, 360, 140, 140),
  hitYellow: area(448, 360, 140, 140),
  hitMatt: area(172, 364, 200, 240),
  hitMattFace: area(168, 346, 150, 150),
  hitPlace3: area(385, 200, 200, 240), // the gate, for Grandpa
  hitPlace4: area(365, 195, 260, 280), // and for Velka and Matt
  hitMap,
};

/**
 * Two pages, the entrance and the close-up, with one front layer for both, which is why the hit
 * areas of the gate's close-up can stand beside those of the entrance. The hands come first in
 * that layer and so lie over the bubbles. The hand, the close-up and the areas use the scene's own
 * coordinates, hence the placement at 0, 0.
 */
export const Level3 = book(
  'Level3',
  { entrance, closeUp: { zoomMc: part(gateCloseUp, at(0, 0)) } },
  {
    front: {
      bigHand: part(mouseHand, at(1114.9, -126.6, 1.37, { turn: 2.5 })),
      hand1: part(entranceHand, at(0, 0)),
      ...carried,
      ...links,
      ...areas,
      bubbleU: part(thirdBubble, at(556, 76, 0.951, { mirror })),
      bubbleH: part(velkasBubble, at(498, 244, 0.951)),
      bubbleG: part(grandpasBubble, at(412, 88, 0.951, { mirror })),
    },
  },
);
