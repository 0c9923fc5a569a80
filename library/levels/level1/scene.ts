/*
 * Lays out the bedroom as one still stage: figures, furniture, hint bubbles, helping hands and
 * press areas, placed in stage units. Entries run from front to back, from the big hand to the
 * picture of the room, so moving an entry changes what covers what. There are no scripts here;
 * movement and changes of page come with the imported parts. Velka and Grandpa have several
 * entries, one for each place or pose, and whoever shows one has to see that the others are out of
 * sight.
 */
import { at, part, pic, still } from '../../core';
import { area, mouseHand } from '../../widgets/hands';
import { links } from '../../widgets/links';
import { bedPlace, Mc_Babysittingnightdress } from './bed';
import { carried } from './carried';
import { knocking, showerClock } from './clock';
import { goesToBathroom, Mc_VKseatfrstep1 } from './dressing';
import { grandpaAtTheDoor, grandpaByTheBed } from './grandpa';
import { bedroomHand, grandpasBubble, velkasBubble } from './hints';
import { bathroomDoor, Mc_Velkachapple, mc_bedsheet, mc_cupboard, mc_door, robeOnHook } from './props';

/**
 * Lets the placements below write { mirror } in short.
 */
const mirror = true;

// ---- where things are pressed and put down

const areas = {
  hitDrawer: area(527, 316, 140, 120),
  hitPlace4: area(375, 360, 340, 240),
  hitLeg: area(361, 420, 160, 120),
  hitDress: area(526, 200, 130, 150),
  hitEarings: area(522, 310, 140, 120),
  hitDoor: area(558, 262, 170, 260),
  hitPlace3: area(188, 180, 130, 140),
  hitPlace2: area(665, 268, 180, 316),
  hitVelka: area(362, 262, 160, 160),
  hitPlace1: area(110, 265, 170, 320),
  hitFace: area(400, 272, 150, 140),
  hitPlace: area(520, 305, 210, 340),
};

/**
 * The names must stay distinct across the three spreads and the entries written here: a repeated
 * key keeps its first place in the order but takes the later value. The numbers given to padded
 * are stage units too, not relative to the figure, so they have to move with it: velka2 stands at
 * (364.5, 358.8) and is padded about (363, 350).
 */
export const Level1 = still('Level1', {
  bigHand: part(mouseHand, at(1163.9, -101.9, 1.441, { turn: 2.5 })),
  hand1: part(bedroomHand, at(0, 0)),
  ...carried,
  ...links,
  ...areas,
  bubbleH: part(velkasBubble, at(497, 160)),
  bubbleG: part(grandpasBubble, at(230, 155.4)),
  clock: part(showerClock, at(765, 112, 1.024)),
  velka3: part(Mc_VKseatfrstep1, at(643.5, 340.8, 0.432)).padded(643, 330, 140, 210),
  velka2: part(Mc_VKseatfrstep1, at(364.5, 358.8, 0.5)).padded(363, 350, 190, 240),

  shoes: part(Mc_Velkachapple, at(700, 436, 1.55)).padded(700, 420, 170, 120),
  velka1: part(goesToBathroom, at(653.9, 326.2, 1, { mirror })),
  grandpa1: part(grandpaAtTheDoor, at(112, 286, 0.849, { mirror })).padded(112, 286, 150, 290),
  grandpa2: part(grandpaByTheBed, at(536, 276.6, 0.912)).padded(536, 277, 160, 300),
  velka: part(Mc_Babysittingnightdress, bedPlace),
  bathrobe: part(robeOnHook, at(186, 221, 0.66, { mirror })),
  peg: pic('_74', at(171, 130, 1.25)),

  knockMc: part(knocking, at(164, 130.6, 0.9)),
  door: part(mc_door, at(90.6, 248.1, [1.158, 1])).padded(90, 245, 150, 300),
  gable: pic('Bitmap2', at(48.1, 84.2)),
  door1: part(bathroomDoor, at(692.3, 257.2)).padded(692, 257, 140, 300),
  door3: part(mc_cupboard, at(559.8, 270)),
  pillow: pic('_91', at(362, 256, [106 / 196, 1])),
  sheet: part(mc_bedsheet, at(313.7, 327.7)),
  bed: pic('_92', at(153.6, 253.1, 0.445)),
  bedShadow: pic('Bitmap3', at(152.5, 268.2)),
  painting: pic('HJHGKI', at(223, 130.2, 0.195)),
  shelf: pic('DFVGH', at(230, 62, 0.168)),
  wallClock: pic('jkjhkj', at(121.6, 62.3, 0.22)),
  room: pic('GJHKJU', at(0, 0)),
});
