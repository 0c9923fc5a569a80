/** The entrance of the fair: the scene of the third level. */
import { at, book, centred, part, pic } from '../../core';
import { cornerTree } from '../../widgets/fair';
import { area, mouseHand } from '../../widgets/hands';
import { links } from '../../widgets/links';
import { dogballon } from '../../widgets/props';
import { balloonMan } from './balloon-man';
import { longRedBalloon, longYellowBalloon } from './balloons';
import { carried } from './carried';
import { ticketChecker } from './gate/checker';
import { gateCloseUp, hitMap } from './gate/close-up';
import { grandpaAtTheEntrance } from './grandpa';
import { entranceHand, Grandpahintbubble_st3, Ticketchhintbubble_st3, Velkahintbubble_st3 } from './hints';
import { mattAtTheEntrance } from './matt';
import { ticketBooth } from './ticket-lady';
import { velkaByTheStroller } from './velka';
import { velkaAtTheCart } from './velka-at-the-cart';

const mirror = true;

const entrance = {
  rightTree: part(cornerTree, at(759, 418.9, 0.943)),
  leftTree: part(cornerTree, at(-22.3, 442.2, 0.943)),

  grandpa1: part(grandpaAtTheEntrance, at(508, 309, 1)).padded(508, 309, 190, 330),
  velka1: part(velkaByTheStroller, at(372, 352, 0.46)).padded(372, 364, 190, 230),
  matt1: part(mattAtTheEntrance, at(164, 358, 0.86)),
  grandpa2: part(grandpaAtTheEntrance, at(248.1, 228.5, 0.57)).padded(248, 220, 150, 210),
  velka2: part(velkaAtTheCart, at(502, 245, 0.36, { mirror })).padded(502, 258, 180, 200),

  yellowBalloon: part(dogballon, at(579, 155.5, 0.7, { mirror })).padded(582, 152, 140, 140),
  grandpa4: part(grandpaAtTheEntrance, at(530.2, 218.6, 0.57, { mirror })).padded(530, 218, 150, 210),
  cart: pic('_250', at(544, 62)),
  redBalloon: part(longRedBalloon, at(627.9, 171.7, 0.951, { mirror, turn: 11.7 })).padded(628, 172, 140, 150),
  bMan: part(balloonMan, at(678.5, 218.6, 0.951)),
  longBalloon: part(longYellowBalloon, at(614.8, 171.7, 0.951, { mirror, turn: -2 })),
  backOfCart: pic('_251', at(544, 100)),

  flower: centred('_279', at(150, 328)),
  leaves: centred('_280', at(166, 327, 0.8, { turn: 14 })),
  largeLeaves: centred('_280', at(130, 324, 1, { turn: -6 })),
  flowerBed: pic('_281', at(-10, 300)),
  tGirl: part(ticketBooth, at(134, 222)),
  tree: pic('tewewewewe', at(-10, -10)),

  grandpa3: part(grandpaAtTheEntrance, at(395.1, 205, 0.471)),
  tMan: part(ticketChecker, at(321, 202.9, 0.951)),
  forecourt: pic('vghfhg', at(-8, -4.8, 1.02)),
};

/** Where things are pressed and put down. */
const areas = {
  hitPlace: area(240, 235, 190, 250), // before the booth
  hitGirl: area(130, 180, 160, 170),
  hitPlace1: area(545, 260, 230, 240), // before the cart, for Velka
  hitPlace5: area(545, 235, 220, 260), // and for Grandpa
  hitRed: area(634, 197, 140, 140),
  hitPlace2: area(365, 372, 260, 240), // beside the stroller
  hitBalloon: area(296, 352, 140, 140),
  hitYellow: area(448, 352, 140, 140),
  hitMatt: area(168, 364, 200, 240),
  hitMattFace: area(156, 326, 150, 150),
  hitPlace3: area(385, 200, 200, 240), // the gate, for Grandpa
  hitPlace4: area(365, 195, 260, 280), // and for Velka and Matt
  hitMap,
};

export const Level3 = book(
  'Level3',
  { entrance, closeUp: { zoomMc: part(gateCloseUp, at(357.2, 289.4, 0.951)) } },
  {
    front: {
      bigHand: part(mouseHand, at(1114.9, -126.6, 1.37, { turn: 2.5 })),
      hand1: part(entranceHand, at(0, 0)),
      ...carried,
      ...links,
      ...areas,
      bubbleU: part(Ticketchhintbubble_st3, at(556, 76, 0.951, { mirror })),
      bubbleH: part(Velkahintbubble_st3, at(498, 236, 0.951)),
      bubbleG: part(Grandpahintbubble_st3, at(412, 88, 0.951, { mirror })),
    },
  },
);
