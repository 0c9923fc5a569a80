/**
 * What baby Matt is made of. He is drawn lying, the top of his head to the left; whoever shows him turns him upright.
 *
 * The front arm is the one on the viewer's side, in front of his body; the back arm lies behind it. Sleeves, hands and
 * legs are drawn where they rest in the whole figure; mouth, eyes, head and body have their own middles.
 */
import { at, centred, leaf, motion, type PictureId, part, pic, type Spot, sheet, still } from '../../core';
import { Mc_IcecreamS, mc_candy, mc_candycopy } from '../../widgets/props';

// ---- the head

/** 0 rest, 1 cry, 2 smile, 3 "no", 4 shock, 5 sad, 6 chewing, 8 round the ice cream; 7 and 9 show none. */
export const bro_side_baby_lips = sheet('bro_side_baby_lips', 10, {
  rest: centred('_143', at(0, 0, 0.445)).on(0),
  cry: centred('_248', at(0, 0, 0.445)).on(1),
  smile: centred('_144', at(0, 0, 0.445)).on(2),
  no: centred('_220', at(0, 0, 0.445)).on(3),
  shock: centred('_209', at(0, 0, 0.445)).on(4),
  sad: centred('_221', at(0, 0, 0.445)).on(5),
  chewing: centred('_145', at(0, 0, 0.445)).on(6),
  licking: centred('_518', at(0, 0, 0.445)).on(8),
});

export const bro_side_baby_head_01 = sheet('bro_side_baby_head_01', 2, {
  head: centred('_147', at(0, 0, 0.445)).on(1),
});

/** For the head shake the curl is a piece of its own, in front of the bare head. */
export const bro_side_baby_head_01copy2 = sheet('bro_side_baby_head_01copy2', 2, {
  bareHead: centred('_218', at(0, 0, 0.445)).on(1),
});
export const bro_side_baby_head_01copy = still('bro_side_baby_head_01copy', {
  curl: pic('_219', at(-97.5, -68.1, 0.445)),
});

// ---- the tears: a drop that runs away from the eye and bursts

export const wellingTear = leaf('Symbol28ghjgh', '_67jjjhggjhgfg', at(0, 0, 0.52, { turn: 1.7 }));
export const hangingTear = leaf('Symbol29ghjghj', '_67jjjhggjhgfg', at(0, 0, 0.593, { turn: 13.9 }));
export const fallingTear = leaf('Symbol30ghjghjgh', '_67jjjhggjhgfg', at(0, 0, [0.684, 0.478], { skew: [8, 14] }));
export const splashingTear = still('Symbol31jfghj', {
  falling: centred('_67jjjhggjhgfg', at(4, 17, [0.565, 0.543], { turn: 51.7 })),
  flying: centred('_67jjjhggjhgfg', at(8, -17, [0.684, 0.443], { skew: [-12, -20] })),
});
export const runningTear = motion('eyedropsghjghj', 4, {
  born: part(wellingTear, at(12, 0)).on(0),
  grown: part(hangingTear, at(24, 4)).on(1),
  stretched: part(fallingTear, at(38, 6)).on(2),
  burst: part(splashingTear, at(48, 4)).on(3),
});

// ---- the arms: shoulder to elbow, elbow to wrist, hand

export const bro_side_baby_arm1 = sheet('bro_side_baby_arm1', 2, { sleeve: pic('_148', at(-3.7, 26.5, 0.445)).on(0) });
export const bro_side_baby_arm1copy = still('bro_side_baby_arm1copy', { sleeve: pic('_550', at(-21.4, 28, 0.445)) });
export const otherSleeve = sheet('bro_side_baby_2', 2, { sleeve: pic('_149', at(-5.4, -77.5, 0.445)) });

/** A forearm lies along the line from the elbow, its origin, to the wrist. */
const forearm = (id: PictureId, elbow: readonly [x: number, y: number], turn: number, scale = 0.445) =>
  pic(id, at(0, 0, scale, { pivot: elbow, turn }));

/** 0 resting, 1 raised, 2 waving. */
export const bro_side_baby_hand = sheet('bro_side_baby_hand', 3, {
  resting: forearm('_142', [31.2, 74.8], 78).on(0),
  raised: forearm('_171', [36.9, 76], 78).on(1, 2),
});

/** 0 resting, 1 raised, 3 holding something up. */
export const bro_side_baby_hand1 = sheet('bro_side_baby_hand1', 4, {
  resting: forearm('_146', [24.5, 31.7], -71).on(0, 0, 2, 2),
  raised: forearm('_170', [27.7, 27.7], -71, 0.563).on(1),
  holding: forearm('_208', [26, 26], -71, 0.6).on(3),
});

/** Where the fingers close round a stick, and how it leans in them. */
const grip = (scale: Spot['scale'], y: number, turn = -63) => at(45, 26, scale, { turn, pivot: [0, y] });

/** 0 bare, 1 fist, 2 spread, 3 round the bottle, 4 round a toy, 5 with the lollipop, 6 and 7 its stick, 8 with the ice cream. */
export const bro_side_baby_plam_02 = sheet('bro_side_baby_plam_02', 9, {
  bare: pic('_141', at(33, 7.6, 0.445)).on(0, 0, 5, 8),
  fist: pic('_249', at(31, 4.8, 0.531)).on(1, 1, 3, 4),
  spread: pic('_169', at(28.3, 4, 0.541)).on(2),
  lollipop: part(mc_candy, grip(0.6, 48)).on(5),
  stick: part(mc_candycopy, grip([0.9, 0.5], 25)).on(6, 7),
  iceCream: part(Mc_IcecreamS, grip(1, 26, -69)).on(8),
});

// ---- the body

export const bro_side_baby_body = sheet('bro_side_baby_body', 3, {
  dress: centred('mattdress', at(0, 0)).on(1),
  neck: centred('_158', at(-47, -2.4, 0.445)).on(1),
});

/** The seated body in one picture, with the arms and without them. */
export const seatedWithArms = still('Symbol35', { body: pic('z6', at(-34.3, 88.7, [0.335, 0.333], { turn: -90 })) });
export const seatedWithoutArms = still('Symbol36', { body: pic('z7', at(-34.2, 64.5, [0.335, 0.333], { turn: -90 })) });

// ---- hip, legs and feet

export const hip = still('dsdwwed', { hip: pic('_157', at(0, 0, 0.445)) });
export const bro_side_baby_leg_01 = sheet('bro_side_baby_leg_01', 2, { thigh: pic('_156', at(78.7, -75, 0.445)) });
export const bro_side_baby_leg_02 = sheet('bro_side_baby_leg_02', 2, { shin: pic('_155', at(113.9, -83, 0.445)) });
export const matt_sit_foot1 = sheet('matt_sit_foot1', 3, { foot: pic('_154', at(141.4, -90.9, 0.445)).on(2) });
export const bro_side_baby_leg_03 = sheet('bro_side_baby_leg_03', 2, {
  thigh: pic('_153', at(77.8, -11.1, 0.445)).on(0),
});
export const bro_side_baby_leg_04 = sheet('bro_side_baby_leg_04', 2, {
  cuff: pic('_151', at(105.9, 15.1, 0.445)),
  shin: pic('_152', at(125.1, 15.5, 0.445)),
});
export const bro_side_baby_foot = sheet('bro_side_baby_foot', 3, { foot: pic('_150', at(135.4, 2.8, 0.445)).on(2) });

export const mc_waterbottlecopy = leaf('mc_waterbottlecopy', '_178', at(-3.5, -3.3, 0.445));
