/** The entrance of the fair: the scene of the third level. */
import { at, book, centred, part, pic } from '../../core';
import { cornerTree } from '../../widgets/fair';
import { dogballon, dogballonred } from '../../widgets/props';
import { balloonMan } from './balloon-man';
import { longRedBalloon, longYellowBalloon } from './balloons';
import { ticketChecker } from './gate/checker';
import { gateCloseUp, hitMap } from './gate/close-up';
import { FOLDED, mc_feskomap } from './gate/map';
import { grandpaAtTheEntrance } from './grandpa';
import { ticketBooth } from './ticket-lady';

const mirror = true;

const carriedThing = book('Dragobject_st3', {
  fr_balloon: part(dogballonred, at(0, 0, 0.8)),
  fr_balloon1: part(dogballon, at(0, 0, 0.8)),
  fr_map: part(mc_feskomap, at(0, 0, 1.1, { turn: -10 })).held(FOLDED),
});

const entrance = {
  rightTree: part(cornerTree, at(759, 418.9, 0.943)),
  leftTree: part(cornerTree, at(-22.3, 442.2, 0.943)),

  grandpa2: part(grandpaAtTheEntrance, at(248.1, 228.5, 0.57)),

  yellowBalloon: part(dogballon, at(582, 153, 0.597, { mirror })).padded(584, 155, 110, 110),
  grandpa4: part(grandpaAtTheEntrance, at(530.2, 218.6, 0.57, { mirror })),
  cart: pic('_250', at(544, 62)),
  redBalloon: part(longRedBalloon, at(627.9, 171.7, 0.951, { mirror, turn: 11.7 })).padded(628, 172, 110, 130),
  bMan: part(balloonMan, at(678.5, 218.6, 0.951)),
  longBalloon: part(longYellowBalloon, at(614.8, 171.7, 0.951, { mirror, turn: -2 })),
  backOfCart: pic('_251', at(544, 100)),

  flower: centred('_279', at(150, 328)),
  leaves: centred('_280', at(166, 327, 0.8, { turn: 14 })),
  largeLeaves: centred('_280', at(130, 324, 1, { turn: -6 })),
  flowerBed: pic('_281', at(-10, 300)),
  tGirl: part(ticketBooth, at(134, 222)),
  tree: pic('tewewewewe', at(-10, -10)),

  tMan: part(ticketChecker, at(321, 202.9, 0.951)),
  forecourt: pic('vghfhg', at(-8, -4.8, 1.02)),
};

export const Level3 = book(
  'Level3',
  { entrance, closeUp: { zoomMc: part(gateCloseUp, at(357.2, 289.4, 0.951)) } },
  { front: { Dobject: part(carriedThing, at(1836.2, 205)), hitMap } },
);
