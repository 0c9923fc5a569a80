/** The popcorn stall: the scene of the sixth level, from afar and in the close-up of the machine. */
import { at, book, part, pic } from '../../core';
import { area, mouseHand, popcornHand } from '../../widgets/hands';
import { links } from '../../widgets/links';
import { Mc_Popcornpaperbox } from './box';
import { counter, Pmachinezoom } from './close-up';
import { cookingClock, Mc_PopcornmachineA } from './machine';
import {
  bagHolderFront,
  Mc_BowlwithbutterA,
  Mc_BowlwithCorn,
  Mc_Oilbottle,
  mc_chocolatecase,
  mc_honeypotA,
  mc_honeystick,
  mc_spoon,
  mc_spoonstand,
  paperBags,
  saltbotle,
  shadow,
} from './props';

// ---- where things are pressed and put down

const areas = {
  hitMatt: area(510.4, 208.4, 96, 120),
  hitCandy: area(100, 345, 180, 120),
  hitHoney: area(125, 350, 126, 140),
  hitBowl: area(502, 384, 120, 84),
  hitBag1: area(236, 300, 100, 140),
  hitBag: area(235.5, 325.1, 80, 95),
  hitGlass: area(420, 258, 200, 130),
  hitPot: area(413, 155, 166, 170),
};

const onTheCounter = {
  honey: part(mc_honeypotA, at(211.6, 409.8, 0.929)),
  butter: part(Mc_BowlwithbutterA, at(498.8, 385.3, 0.922)),
  spoon: part(mc_spoon, at(498.9, 451.4, 1.021, { turn: -2.2 })),
  stick: part(mc_honeystick, at(394.9, 440.8, 0.976)),
  box: part(Mc_Popcornpaperbox, at(301.3, 325.9, 0.929)),
  oil: part(Mc_Oilbottle, at(597.5, 403.8, 0.929)),
  corn: part(Mc_BowlwithCorn, at(391.5, 383.9, 0.922)),
  spoon1: part(mc_spoonstand, at(665.9, 411.4, 1.237)),
  salt: part(saltbotle, at(302.2, 425.8, 0.929)),
  chocoCase: part(mc_chocolatecase, at(100.8, 358, 0.929)),
  cornMachine: part(Mc_PopcornmachineA, at(622.9, 251.4, 0.929)),
  machineShadow: shadow(630, 340, 170),
};

export const Level6 = book(
  'Level6',
  {
    stall: {
      ...onTheCounter,
      counter: part(counter, at(400, 433.5, [1.054, 0.929])),
      bagHolderFront: part(bagHolderFront, at(25.5, 241, 0.993)),
      bag: part(paperBags, at(24.4, 218.6, 0.993)),
      bagHolder: pic('_484', at(2.3, 219.8, 0.442)),
      fair: pic('gnfhj', at(0, 0)),
    },
    closeUp: {
      clock: part(cookingClock, at(640.8, 136, 0.65)),
      zoomMc: part(Pmachinezoom, at(383.2, 270, 0.929)),
      nearFair: pic('xvbghj', at(0, 0)),
    },
  },
  {
    front: {
      bigHand: part(mouseHand, at(1094.1, -119.6, 1.339, { turn: 2.5 })),
      ...links,
      ...areas,
      hand1: part(popcornHand, at(-73.3, 17.8, 0.929)),
    },
  },
);
