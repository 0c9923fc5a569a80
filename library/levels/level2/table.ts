/** The dining room at breakfast: its table and chairs, and where each of the family has a place. */
import { at, leaf, part, pic, still } from '../../core';

const diningChair = leaf('mc_chairdining_1', '_172', at(0, -8, 0.445));
const chairBack = leaf('mc_diningchair_2', 'chair', at(0, 0, 1));
export const mc_diningtable = still('mc_diningtable', { table: pic('maintbl', at(-370, -80)) });

/** On the stage. Grandpa's feeding pose draws table, bowl and Matt once more in these very places. */
export const places = {
  table: at(400, 400),
  bowl: at(466, 324),
  velka: at(170, 276, 0.56, { mirror: true, turn: -2 }),
  matt: at(388, 276, 0.5, { turn: 90 }),
  grandpa: at(598, 308, 1.277, { mirror: true }),
};

export const furniture = {
  leftChair: part(chairBack, at(44, 540, 1, { turn: -4 })),
  rightChair: part(chairBack, at(756, 540, 1, { turn: 4 })),
  table: part(mc_diningtable, places.table),
};
export const tray = pic('highChairTray', at(316, 304));
export const backChairs = {
  velkasChair: part(diningChair, at(166, 324, 1.36)),
  mattsChair: pic('highChair', at(316, 196)),
  grandpasChair: part(diningChair, at(642, 332, 1.6)),
};
export const diningRoom = pic('xcbggh', at(0, 0));
