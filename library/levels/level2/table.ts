/** The table at breakfast, its chairs, and what stands on it. */
import { at, leaf, part, pic, still } from '../../core';

export const mc_chairdining_1 = leaf('mc_chairdining_1', '_172', at(0, -4.6, 0.445));
export const mc_diningchair_2 = leaf('mc_diningchair_2', 'chair', at(0, 0, 1));
export const mc_diningtable = still('mc_diningtable', { table: pic('maintbl', at(-311.5, -139.8)) });

const shadow = pic('_20', at(-21.4, 31, [0.2, 0.24]));
export const Waterbottle = leaf('Waterbottle', '_126', at(0, 0, [0.385, 0.386], { turn: -1 }));
export const mc_waterbottle = still('mc_waterbottle', { bottle: part(Waterbottle, at(0, 0)), shadow });
export const babyBottle = leaf('Waterbottlecopy2zv', '_178');
export const standingBabyBottle = still('mc_waterbottlezv', { bottle: part(babyBottle, at(0, -5)), shadow });

/** The room as the day finds it: the table laid between the chairs. */
export const furniture = {
  frontChair: part(mc_diningchair_2, at(598.2, 551.7, 1.263, { pivot: [1.8, -28.3] })),
  endChair: part(mc_diningchair_2, at(687.4, 459.7, 1, { pivot: [1.8, -28.2] })),
  table: part(mc_diningtable, at(403.8, 418.5, 1.001, { pivot: [12.3, -37.3] })),
};
export const backChairs = {
  velkasChair: part(mc_chairdining_1, at(176.9, 345, 1.152, { pivot: [0.5, -33.1] })),
  mattsChair: part(mc_chairdining_1, at(340, 286.8, 0.95, { pivot: [0.7, -33.1] })),
  grandpasChair: part(mc_chairdining_1, at(570, 289.4, 0.98, { pivot: [0.6, -33.1], mirror: true })),
};
