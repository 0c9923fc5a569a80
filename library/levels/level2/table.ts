/** The dining room at breakfast: its table and chairs, and where each of the family has a place. */
import { at, leaf, part, pic, still } from '../../core';

export const mc_chairdining_1 = leaf('mc_chairdining_1', '_172', at(0, -8, 0.445));
export const mc_diningchair_2 = leaf('mc_diningchair_2', 'chair', at(0, 0, 1));
export const mc_diningtable = still('mc_diningtable', { table: pic('maintbl', at(-350, -80)) });

/** On the stage. Grandpa's feeding pose draws table, bowl and Matt once more in these very places. */
export const places = {
  table: at(390, 408),
  bowl: at(474, 322),
  velka: at(182, 291, 0.6, { mirror: true, turn: -2 }),
  matt: at(394, 284, 0.56, { turn: 90 }),
  grandpa: at(578, 308, 1.277, { mirror: true }),
};

export const furniture = {
  frontChair: part(mc_diningchair_2, at(690, 578, 1.2)),
  endChair: part(mc_diningchair_2, at(770, 480, 0.95)),
  table: part(mc_diningtable, places.table),
};
export const backChairs = {
  velkasChair: part(mc_chairdining_1, at(180, 334, 1.36)),
  mattsChair: part(mc_chairdining_1, at(394, 316, 1.25)),
  grandpasChair: part(mc_chairdining_1, at(622, 332, 1.6)),
};
export const diningRoom = pic('xcbggh', at(0, 0));
