/**
 * What baby Matt is made of. He is drawn lying, the top of his head to the left; whoever shows him turns him upright.
 *
 * Legs are drawn where they rest in the whole figure; mouth, eyes, head and body have their own middles.
 */
import { at, centred, leaf, motion, type PictureId, part, pic, type Spot, sheet, still, stop } from '../../core';
import { lollipopStick, Mc_IcecreamS, mc_candy } from '../../widgets/props';

// ---- the head

/** 0 rest, 1 cry, 2 smile, 3 "no", 4 shock, 5 sad, 6 chewing, 8 round the ice cream; 10 sucking; 7 and 9 show none. */
export const bro_side_baby_lips = sheet('bro_side_baby_lips', 11, {
  rest: centred('_143', at(0, 0, 0.445)).on(0),
  cry: centred('_248', at(0, 0, 0.445)).on(1),
  smile: centred('_144', at(0, 0, 0.445)).on(2),
  no: centred('_220', at(0, 0, 0.445)).on(3),
  shock: centred('_209', at(0, 0, 0.445)).on(4),
  sad: centred('_221', at(0, 0, 0.445)).on(5),
  chewing: centred('_145', at(0, 0, 0.445)).on(6),
  licking: centred('_518', at(0, 0, 0.445)).on(8),
  sucking: centred('mattSucks', at(0, 0, 0.445)).on(10),
});

/** What goes with a mouth, page for page, and lies before the eyes and before what he holds. */
export const overFace = sheet('mattOverFace', 11, {
  liftedCheeks: pic('mattCheeks', at(-66, -64, 0.445)).on(2),
  upperLip: pic('mattUpperLip', at(-38, -29, 0.445)).on(10),
});

export const bro_side_baby_head_01 = sheet('bro_side_baby_head_01', 2, {
  head: centred('_147', at(0, 0, 0.445)).on(1),
});

/** For the head shake curl and nose are pieces of their own, in front of the bare head. */
export const nose = still('mattNose', { nose: pic('mattNose', at(-53, -24, 0.445)) });
export const headWithoutCurl = sheet('bro_side_baby_head_01copy2', 2, {
  bareHead: centred('_218', at(0, 0, 0.445)).on(1),
});
export const looseCurl = still('bro_side_baby_head_01copy', {
  curl: pic('_219', at(-97.5, -68.1, 0.445)),
});

/** The puree that his first two spoonfuls leave round his mouth, placed upright about its middle. */
export const pureeSmears = motion(
  'pureeSmears',
  104,
  {
    cheek: pic('pureeOnCheek', at(-40, -20, 0.5)).on(33, 103),
    chin: pic('pureeOnChin', at(-40, -20, 0.5)).on(103),
  },
  { scripts: { 103: stop } },
);

// ---- the tears: a drop that runs away from the eye and bursts

const wellingTear = leaf('Symbol28ghjgh', '_67jjjhggjhgfg', at(0, 0, 0.52, { turn: 1.7 }));
const hangingTear = leaf('Symbol29ghjghj', '_67jjjhggjhgfg', at(0, 0, 0.593, { turn: 13.9 }));
const fallingTear = leaf('Symbol30ghjghjgh', '_67jjjhggjhgfg', at(0, 0, [0.684, 0.478], { skew: [8, 14] }));
const splashingTear = still('Symbol31jfghj', {
  falling: centred('_67jjjhggjhgfg', at(4, 17, [0.565, 0.543], { turn: 51.7 })),
  flying: centred('_67jjjhggjhgfg', at(8, -17, [0.684, 0.443], { skew: [-12, -20] })),
});
export const runningTear = motion('eyedropsghjghj', 4, {
  born: part(wellingTear, at(12, 0)).on(0),
  grown: part(hangingTear, at(24, 4)).on(1),
  stretched: part(fallingTear, at(38, 6)).on(2),
  burst: part(splashingTear, at(48, 4)).on(3),
});

// ---- the arms: each piece lies along x from its joint, the thumb at -y

const limb = (id: PictureId) => pic(id, at(-20, -25, 0.445));

export const bro_side_baby_arm1 = still('bro_side_baby_arm1', { sleeve: limb('_148') });
export const otherSleeve = still('bro_side_baby_2', { sleeve: limb('_149') });
export const bro_side_baby_hand = still('bro_side_baby_hand', { forearm: limb('_142') });
export const bro_side_baby_hand1 = still('bro_side_baby_hand1', { forearm: limb('_146') });

/** A stick leans forward in his fist, which closes round it `y` below its middle. */
const grip = (scale: Spot['scale'], y: number) => at(15, 0, scale, { turn: 62, pivot: [0, y] });

/** 0 bare, 1 fist, 2 spread, 3 round the bottle, 4 round a toy, 5 with the lollipop, 6 and 7 its stick, 8 with the ice cream. */
export const bro_side_baby_plam_02 = sheet('bro_side_baby_plam_02', 9, {
  bare: limb('_141').on(0, 0, 3, 3),
  fist: limb('_249').on(1, 1, 4, 8),
  spread: limb('_169').on(2),
  lollipop: part(mc_candy, grip(0.68, 22)).on(5),
  stick: part(lollipopStick, grip([0.72, 0.62], 20)).on(6, 7),
  iceCream: part(Mc_IcecreamS, { ...grip(1.35, 22), turn: 6 }).on(8),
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
export const bro_side_baby_leg_01 = sheet('bro_side_baby_leg_01', 2, { thigh: pic('_156', at(66, -68, 0.445)) });
export const bro_side_baby_leg_02 = sheet('bro_side_baby_leg_02', 2, { shin: pic('_155', at(92, -69, 0.445)) });
export const matt_sit_foot1 = sheet('matt_sit_foot1', 3, { foot: pic('_154', at(148, -68, 0.445)).on(2) });
export const bro_side_baby_leg_03 = sheet('bro_side_baby_leg_03', 2, {
  thigh: pic('_153', at(66, -5, 0.445)).on(0),
});
export const bro_side_baby_leg_04 = sheet('bro_side_baby_leg_04', 2, {
  cuff: pic('_151', at(92, 7, 0.445)),
  shin: pic('_152', at(92, 7, 0.445)),
});
export const bro_side_baby_foot = sheet('bro_side_baby_foot', 3, { foot: pic('_150', at(148, 17, 0.445)).on(2) });

export const drinkingBottle = leaf('mc_waterbottlecopy', '_178', at(-3.5, -3.3, 0.445));
