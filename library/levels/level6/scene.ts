/** The popcorn stall: the scene of the sixth level, from afar and in the close-up of the machine. */
import { at, book, part, pic } from '../../core';
import { area, mouseHand } from '../../widgets/hands';
import { links } from '../../widgets/links';
import { Mc_Popcornpaperbox } from './box';
import { carried } from './carried';
import { Pmachinezoom } from './close-up';
import { grandpasBubble, popcornHand, velkasBubble } from './hints';
import { cookingClock, Mc_PopcornmachineA } from './machine';
import { afar } from './places';
import {
  Mc_BowlwithbutterA,
  Mc_BowlwithCorn,
  Mc_Oilbottle,
  mc_chocolatecase,
  mc_honeypotA,
  mc_honeystick,
  mc_spoon,
  mc_spoonstand,
  saltbotle,
} from './props';
import { counter, family, onThePost } from './stall';

// ---- where things are pressed and put down

const areas = {
  hitMatt: area(532, 262, 156, 196),
  hitCandy: area(112, 312, 190, 160),
  hitHoney: area(116, 334, 150, 150),
  hitBowl: area(510, 384, 140, 130),
  hitBag1: area(238, 290, 150, 180),
  hitBag: area(235.5, 325.1, 80, 95),
  hitGlass: area(424, 258, 260, 180),
  hitPot: area(425, 165, 220, 190),
};

/**
 * Listed from front to back, so the machine stands behind everything else here. The places come
 * from `afar`; the close-up has its own set in `near`. The chocolate case has no pad among its own
 * parts, so its pressing area is added here, in the coordinates of the stage.
 */
const onTheCounter = {
  honey: part(mc_honeypotA, afar.honey),
  spoon: part(mc_spoon, afar.spoon),
  butter: part(Mc_BowlwithbutterA, afar.butter),
  stick: part(mc_honeystick, afar.stick),
  salt: part(saltbotle, afar.salt),
  box: part(Mc_Popcornpaperbox, afar.box),
  oil: part(Mc_Oilbottle, afar.oil),
  corn: part(Mc_BowlwithCorn, afar.corn),
  spoon1: part(mc_spoonstand, afar.spoon1),
  chocoCase: part(mc_chocolatecase, afar.chocoCase).padded(104, 335, 190, 130),
  cornMachine: part(Mc_PopcornmachineA, afar.cornMachine),
};

/**
 * Only what stands between the hands and the fair changes with the page. Hands, carried things,
 * links, areas and bubbles lie in front of both pages, so they outlast a turn from the stall to
 * the close-up. The groups are spread into one object, where a later key replaces an earlier one
 * of the same name, so a new part needs a name that no other group uses.
 */
export const Level6 = book(
  'Level6',
  {
    stall: { ...onTheCounter, counter: part(counter, afar.counter), ...family, ...onThePost },
    closeUp: { clock: part(cookingClock, at(664, 182, 0.72)), zoomMc: part(Pmachinezoom, at(0, 0)) },
  },
  {
    front: {
      bigHand: part(mouseHand, at(1094.1, -119.6, 1.339, { turn: 2.5 })),
      hand1: part(popcornHand, at(0, 0)),
      ...carried,
      ...links,
      ...areas,
      bubbleH: part(velkasBubble, at(498, 84, 1.12)),
      bubbleG: part(grandpasBubble, at(366, 84, 1.12)),
    },
    behind: { fair: pic('gnfhj', at(0, 0)) },
  },
);
