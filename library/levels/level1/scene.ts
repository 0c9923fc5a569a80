/** Velka's bedroom in the morning: the scene of the first level. */
import { carriedGrandpa } from '../../characters/grandpa/standing';
import { VKeye } from '../../characters/velka/front-face';
import { at, part, pic, still } from '../../core';
import { area, mouseHand } from '../../widgets/hands';
import { links } from '../../widgets/links';
import { bedPlace, Mc_Babysittingnightdress } from './bed';
import { knocking, showerClock } from './clock';
import { goesToBathroom, Mc_VKseatfrstep1, robedVelka } from './dressing';
import { Mc_Grandpa_st1_1, Mc_Grandpa_st1_2 } from './grandpa';
import { bedroomHand, Grandpahintbubble_st1, Velkahintbubble_st1 } from './hints';
import {
  Mc_Bathdresscopy,
  Mc_Earringcboardcopy,
  Mc_Velkachapple,
  Mc_Velkachapplecopy,
  mc_bathroom_1,
  mc_bedsheet,
  mc_cupboard,
  mc_door,
} from './props';

const mirror = true;

// ---- what is carried

const carriedInNightdress = still('Symbol13', {
  eyes: part(VKeye, at(2.6, -43.7, 0.694)),
  velka: pic('_551', at(-65.5, -107.7, 0.445)),
});
const carriedInRobe = still('Symbol14', { velka: part(robedVelka, at(0.5, -15.3, 0.5)) });
const carriedRobe = still('Symbol15', {
  robe: pic('_72', at(22.6, -42.5, [0.187, 0.209], { mirror })),
  top: pic('_73', at(11, -41.3, 0.208, { mirror })),
});
const carriedDress = still('Dragobject_st2copy2', { dress: pic('_96', at(36.9, -45.8, 0.402, { mirror })) });

const carried = {
  Ddress: part(carriedRobe, at(1135.7, 98.1, 1.1)),
  Dvelka1: part(carriedInRobe, at(1489.5, 284.1)),
  Dvelka: part(carriedInNightdress, at(1355.8, 287.1)),
  Dshoes: part(Mc_Velkachapplecopy, at(940, 230)),
  Dearings: part(Mc_Earringcboardcopy, at(1010.1, 196.3, 3.2)),
  Dgrandpa: part(carriedGrandpa, at(1215.3, 279.6, 0.53, { mirror })),
  Dfrok: part(carriedDress, at(1029.9, 90.4)),
};

// ---- where things are pressed and put down

const areas = {
  hitDrawer: area(527, 316, 140, 120),
  hitPlace4: area(362, 360, 220, 240),
  hitLeg: area(361, 420, 160, 120),
  hitDress: area(526, 200, 130, 150),
  hitEarings: area(522, 310, 140, 120),
  hitDoor: area(558, 262, 170, 260),
  hitPlace3: area(188, 180, 130, 140),
  hitPlace2: area(665, 268, 180, 316),
  hitVelka: area(362, 262, 160, 160),
  hitPlace1: area(110, 265, 170, 320),
  hitFace: area(400, 272, 150, 140),
  hitPlace: area(510, 305, 190, 340),
};

export const Level1 = still('Level1', {
  ...carried,
  bigHand: part(mouseHand, at(1163.9, -101.9, 1.441, { turn: 2.5 })),
  ...links,
  ...areas,
  hand1: part(bedroomHand, at(0, 0)),
  bubbleH: part(Velkahintbubble_st1, at(497, 160)),
  bubbleG: part(Grandpahintbubble_st1, at(240.7, 155.4)),
  clock: part(showerClock, at(692.7, 152.9, 1.024)),
  velka3: part(Mc_VKseatfrstep1, at(643.5, 340.8, 0.432)).padded(643, 330, 140, 210),
  velka2: part(Mc_VKseatfrstep1, at(364.5, 358.8, 0.5)).padded(363, 350, 190, 240),

  shoes: part(Mc_Velkachapple, at(711.5, 442.3)).padded(711, 425, 140, 110),
  velka1: part(goesToBathroom, at(653.9, 326.2, 1, { mirror })),
  grandpa1: part(Mc_Grandpa_st1_1, at(124.5, 279.7, 0.849, { mirror })),
  grandpa2: part(Mc_Grandpa_st1_2, at(520, 276.6, 0.912)),
  velka: part(Mc_Babysittingnightdress, bedPlace),
  peg: pic('_74', at(184.8, 158.1, 0.297)),
  bathrobe: part(Mc_Bathdresscopy, at(189.3, 206.1, 0.524, { mirror })),

  knockMc: part(knocking, at(189.7, 130.6, 0.9)),
  door: part(mc_door, at(90.6, 248.1, [1.158, 1])).padded(90, 245, 150, 300),
  gable: pic('Bitmap2', at(48.1, 84.2)),
  door1: part(mc_bathroom_1, at(692.3, 257.2)).padded(692, 257, 140, 300),
  door3: part(mc_cupboard, at(559.8, 270)),
  pillow: pic('_91', at(362, 256, [106 / 196, 1])),
  sheet: part(mc_bedsheet, at(313.7, 327.7)),
  bed: pic('_92', at(153.6, 253.1, 0.445)),
  bedShadow: pic('Bitmap3', at(152.5, 268.2)),
  painting: pic('HJHGKI', at(223, 130.2, 0.195)),
  shelf: pic('DFVGH', at(164.9, 129.6, 0.168)),
  wallClock: pic('jkjhkj', at(121.6, 62.3, 0.22)),
  room: pic('GJHKJU', at(0, 0)),
});
