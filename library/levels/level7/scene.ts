/** The joker stall: the scene of the seventh level. */
import { Mc_MattinStrollerstp4A } from '../../characters/matt/stroller';
import { at, part, pic, still } from '../../core';
import { stallClock } from '../../widgets/clock';
import { mouseHand } from '../../widgets/hands';
import { links } from '../../widgets/links';
import { grandpa, velka } from './family';
import { puddle, waterGun } from './gun';
import { joker } from './joker';
import { COUNTER, GUN, JOKER, PRIZE, VELKA } from './places';
import { booth, counter, gauge, prizeStands } from './stall';
import { prize } from './toys';
import { tutorial } from './tutorial';

/**
 * Parts are listed from front to back, so a new one goes where its depth belongs. PRIZE and VELKA
 * must come from the shared places, because the flight of the toy is reckoned from them: across it
 * goes 602 - 146 * 0.42 - 379.4 = 161.28. With other numbers here the toy would miss her hands.
 * The puddle symbol stands twice, before the joker and behind him.
 */
export const Level7 = still('Level7', {
  bigHand: part(mouseHand, at(1151.2, -124.2, 1.441, { turn: 2.5 })),
  ...links,
  tutMc: part(tutorial, at(400, 276.8)),
  progressBar: part(gauge, at(137.4, 253.2, 0.688)),
  clock: part(stallClock, at(137.4, 138, 0.62)),
  gun: part(waterGun, GUN),
  prizeHeap: pic('_493', at(0, 380, 0.445)),
  counter: part(counter, COUNTER),
  waterMc: part(puddle, at(381, 391, [1.4, 0.8])),
  winToy: part(prize, PRIZE),
  velka: part(velka, VELKA),
  matt: part(Mc_MattinStrollerstp4A, at(728, 324, 0.62, { mirror: true })),
  grandpa: part(grandpa, at(690, 250, 0.88)),
  joker: part(joker, JOKER),
  ...prizeStands,
  water: part(puddle, at(379.9, 321, [1.1, 0.42])),
  ...booth,
  fair: pic('Step42BG3', at(0, 0)),
});
