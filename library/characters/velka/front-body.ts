/**
 * Velka's body from the front: trunk and clothes, arms and hands, legs. Every piece stands at one place in all poses.
 * `front-poses.ts` makes poses of them.
 */
import { at, centred, leaf, motion, part, pic, shape, sheet, still } from '../../core';
import { type Build, handPicture, hands, limb, type Side } from './arms';
import { otherRaincoatSpot, raincoatSpot } from './standing';

export const frontShadow = leaf('shdw', '_20', at(0, 0, 0.296));

// ---- the body in one piece, with arms and without

export const frontBodyWithArms = leaf('Symbol39', 'z10', at(0, 0, 0.333));
export const frontBodyWithoutArms = leaf('Symbol40', 'z11', at(0, 0, 0.333));

// ---- trunk and clothes

/** Her clothes: 0 day dress, 1 nightdress, 2 bathrobe, 3 raincoat. */
const frontClothes = sheet('swimdress01', 4, {
  dress: pic('Df1', at(-71.6, -40.5)).on(0),
  nightdress: pic('Df2', at(-61.4, -39.4)).on(1),
  bathrobe: pic('Df3', at(-57, -49.3)).on(2),
  raincoat: pic('Df4', at(-74.6, -42.5)).on(3),
});

const trunk = pic('_26', at(-38.1, -41.9, 0.445));

/** Her trunk in any of the clothes; the raincoat has a back that shows beside her. */
const dressed = (name: string) =>
  sheet(name, 4, {
    clothes: part(frontClothes, at(0, 0)).held([0, 0], [1, 1], [2, 2], [3, 3]),
    trunk,
    lining: shape('M-20 -16H20V16H-20Z', '#005FBA', at(3.5, -8)).on(2),
    back: pic('_381', at(-68, -96.4, 0.445)).on(3),
  });
export const dressedTrunk = dressed('VKdresscopy');
export const VKdressseat = dressed('VKdressseat');

/** In her bathrobe. */
export const VKdressbathrobe = motion('VKdressbathrobe', 1, {
  robe: part(frontClothes, at(0, 0)).held(2),
  trunk: pic('_13', at(-38.1, -41.9, 0.445)),
  collar: pic('_12', at(-20.4, -25.1, 0.445)),
});

/** Never seen in play: the same for a small Velka in a wish. */
export const wishedBathrobe = VKdressbathrobe.copy('VKdressbathrobecopy');
export const wishedClothes = frontClothes.copy('swimdress01copy');

/** In undershirt and shorts. */
const shortsSheet = sheet('nappycopyHairwash', 7, { shorts: centred('_25', at(0, 0, 0.445)) });
const underwear = motion('swimdress03', 1, { shorts: part(shortsSheet, at(0, 0, 0.814)).held(0) });
export const VKdresswoutbathrobe = motion('VKdresswoutbathrobe', 1, {
  shorts: part(underwear, at(3.5, 80.5)),
  trunk,
});

// ---- arms

/** The pages of `frontUpperArm`. */
export const sleeve = { dress: 0, nightdress: 1, festive: 2, raincoat: 3, bathrobe: 4, none: 5 } as const;

/** The upper arm, in the sleeve of whatever she wears. */
const frontUpperArm = sheet('VKarm1copy', 6, {
  dress: limb('_106').on(sleeve.dress),
  nightdress: limb('_35').on(sleeve.nightdress),
  oneSpot: part(otherRaincoatSpot, at(-4, 4)).on(sleeve.festive),
  otherSpot: part(raincoatSpot, at(0, 14)).on(sleeve.festive),
  festive: shape('M-13 -2C-11 -17 11 -17 13 -2L15 22C5 26 -5 26 -15 22Z', '#59B7E8').on(sleeve.festive),
  raincoat: limb('_382').on(sleeve.raincoat),
  bathrobe: limb('velkaRobeSleeve').on(sleeve.bathrobe),
  bare: limb('_14').on(sleeve.festive, sleeve.festive, sleeve.none),
});

/** The forearm: 0 bare, 1 in the raincoat. */
const frontForearm = sheet('VKhand1copy2', 2, { raincoat: limb('_380').on(1), forearm: limb('_9') });

/** The hands, by page. */
export const hand = {
  rest: 0,
  cheer: 2,
  clap: 5,
  clapEdge: 7,
  wave: 9,
  fist: 11,
  thumbUp: 15,
  atLips: 18,
  explain: 25,
  offer: 26,
  pinch: 27,
  roundBox: 28,
  roundString: 30,
} as const;

const VKpam = sheet('VKpam', 31, {
  relaxed: hands.relaxed.on(hand.rest),
  cheer: hands.spread.on(hand.cheer),
  clap: hands.open.on(hand.clap),
  clapEdge: hands.edgeOn.on(hand.clapEdge),
  wave: hands.spread.on(hand.wave),
  fist: hands.fist.on(hand.fist),
  thumbUp: hands.thumbUp.on(hand.thumbUp),
  atLips: hands.flat.on(hand.atLips),
  explain: hands.open.on(hand.explain),
  offer: hands.offering.on(hand.offer),
  pinch: hands.pinching.on(hand.pinch),
  roundBox: hands.cupped.on(hand.roundBox),
  roundString: hands.gripping.on(hand.roundString),
});

/** Never seen in play: some of the same hands, for a girl just out of bed. */
export const sleepyHands = sheet('c_finger', 25, {
  relaxed: hands.relaxed.on(0),
  pinch: hands.pinching.on(4),
  wave: hands.spread.on(12),
  fist: hands.fist.on(15, 16),
  open: handPicture('_41').on(23, 24),
});

const pieces = { size: 1, upper: frontUpperArm, fore: frontForearm, hand: VKpam };
export const frontArms: Record<Side, Build> = {
  left: { ...pieces, side: 'left', shoulder: [-36, 36] },
  right: { ...pieces, side: 'right', shoulder: [36, 36] },
};

// ---- the legs

/** A thigh, lying with the hip to the right: 0 bare, 1 in the shade of a skirt. */
const frontThigh = sheet('B_leg1copy', 2, {
  shade: pic('_16', at(-33.4, -20.2, 0.445)).on(1),
  thigh: pic('_15', at(-52.4, -21.1, 0.445)),
});
const frontShin = sheet('B_leg2copy', 3, { shin: pic('_17', at(-18.9, -43.9, 0.445)).on(0) });
/** A foot: 0 in its sandal, 1 bare. */
const frontFoot = sheet('B_leg3copy', 2, {
  sandal: pic('_19', at(-5.5, -7.7, 0.445)).on(0),
  bare: pic('_18', at(-5.5, -7.7, 0.445)).on(1),
});

/** Both legs, by the pages of thighs and feet. */
const legs = (thigh: 0 | 1, foot: 0 | 1) => {
  const leg = (x: number, mirror: boolean) =>
    [
      part(frontFoot, at(x, 31, 1, { mirror, pivot: [15, -5.2] })).held(foot),
      part(frontShin, at(x, -27, 1, { mirror, pivot: [0, -29.9] })).held(0),
      part(frontThigh, at(x, -94, 1, { turn: mirror ? 90 : -90, mirror, pivot: [33, 0] })).held(thigh),
    ] as const;
  const [leftFoot, leftShin, leftThigh] = leg(-21, true);
  const [rightFoot, rightShin, rightThigh] = leg(21, false);
  return { leftFoot, rightFoot, leftShin, rightShin, leftThigh, rightThigh };
};

const SANDAL = 0;
const BARE = 1;
/** Her legs under a skirt in sandals, under a skirt barefoot, and barefoot in her shorts. */
export const legsInSandals = sheet('Velk_legscopy', 2, legs(1, SANDAL));
export const barefootUnderSkirt = sheet('Velk_legscopy2', 2, legs(1, BARE));
export const barefootInShorts = sheet('Velk_legscopy3', 2, legs(0, BARE));

// ---- seated: the seat is at y 165 of her rig

/** Knees together, shins hanging. */
const Velk_legsseat = still('Velk_legsseat', { legs: pic('velkaSeatedLegs', at(-60, -82, 1 / 3)) });

/** Without arms, placed like the bodies in one piece. */
const seated = (name: string, clothes: 'z15' | 'z17') =>
  still(name, { clothes: pic(clothes, at(-78.8, -135.9, 1 / 3)), legs: part(Velk_legsseat, at(1.2, 76)) });
export const seatedInDress = seated('Symbol44', 'z17');
export const seatedInRaincoat = seated('Symbol42', 'z15');
