/**
 * Velka standing, in three-quarter view: she looks to the viewer's left. This file has the pieces she is put together from;
 * `standing-poses.ts` makes poses of them.
 */
import {
  at,
  type Clip,
  centred,
  leaf,
  motion,
  type Parts,
  type PictureId,
  part,
  pic,
  type Spot,
  type Sym,
  shape,
  sheet,
} from '../../core';
import { Mc_RattletoyS } from '../../widgets/props';
import { type Build, handPicture, hands, limb, type Side } from './arms';
import { mc_earing } from './front-face';

/** A picture of a limb: its scale, where in it the joint is, and how far it must turn to hang down. */
const hung = (id: PictureId, scale: Spot['scale'], joint: readonly [x: number, y: number], turn = 0, mirror = false) =>
  pic(id, at(0, 0, scale, { pivot: joint, turn, mirror }));

export const vlkshadow = leaf('vlkshadow', '_20', at(0, 0, [0.603, 0.729]));

// ---- the raincoat, which no pose shows: hood, ears, dots and sleeves

const raincoatear = motion('raincoatear', 1, {
  inner: shape('M-4 6C-8 0 -6 -8 0 -9C6 -8 8 0 4 6Z', '#B441FF', at(0.9, -0.9)),
  ear: shape('M-9 9C-15 0 -11 -14 0 -16C11 -14 15 0 9 9Z', {
    fill: {
      along: [0, -16, 0, 9],
      stops: [
        [0, '#B646FF'],
        [1, '#CF80FF'],
      ],
    },
  }),
});
const polkaDot = motion('design_rainvite', 1, {
  dot: shape('M-12 0A12 12 0 1 0 12 0A12 12 0 1 0 -12 0Z', 'rgba(255,255,255,0.5)'),
});
const spot = (name: string, x: number, y: number) =>
  motion(name, 1, { dot: shape('M-3 0A3 3 0 1 0 3 0A3 3 0 1 0 -3 0Z', 'rgba(255,51,144,0.702)', at(x, y)) });
export const raincoatSpot = spot('sbshfscopy6_12', 2.7, -2.7);
export const otherRaincoatSpot = spot('sbshfscopy5_12', 3.4, 0);

/** Twenty dots in rows over the hood. */
const hoodDots = Object.fromEntries(
  Array.from({ length: 20 }, (_, i) => {
    const angle = (Math.PI * ((i % 10) + 0.5)) / 10;
    const far = i < 10 ? 90 : 78;
    return [
      `dot${i}`,
      part(polkaDot, at(-far * Math.cos(angle), 36 - 1.08 * far * Math.sin(angle), [0.23, 0.257])).on(1),
    ];
  }),
) as Parts;

// ---- the head

/** Her hair lies in front of her face. Page 1 is the hood of the raincoat. */
const hair = (name: string, id: PictureId): Sym<Clip> =>
  sheet(name, 2, {
    hair: pic(id, at(-126.1, -97.2, 0.445)).on(0),
    leftEar: part(raincoatear, at(-62, -58, 1, { turn: -30 })).on(1),
    rightEar: part(raincoatear, at(62, -58, 1, { mirror: true, turn: 30 })).on(1),
    ...hoodDots,
    fringe: shape('M-62 -8C-50 -58 50 -58 62 -8C30 -34 -20 -30 -62 -8Z', '#F8BE42').on(1),
    hood: shape('M-100 60C-116 -116 116 -116 100 60L74 66C86 -74 -86 -74 -74 66Z', '#B441FF').on(1),
  });
export const babyhairR = hair('babyhairR', '_413');
export const babyhairL = hair('babyhairL', '_107');

export const baby_face = motion('baby_face', 1, {
  earring: part(mc_earing, at(47.5, 41.2, 0.649)),
  face: centred('_109', at(0, 0, 0.445)),
});

/** The pages of `leaps34`. */
export const lips = { smile: 0, laugh: 1, wait: 2, sad: 3, sob: 4, cheer: 5, chew: 9, oh: 14 } as const;

const mouths = {
  smile: pic('_108', at(-13, -9.7, 0.445)),
  laugh: pic('_115', at(-24, -16, 0.25)),
  wait: pic('velkaTurnedWaits', at(-15, -12, 0.25)),
  sad: pic('_116', at(-10.7, -5.9, 0.445)),
  sob: pic('velkaTurnedSobs', at(-16, -12, 0.25)),
  cheer: pic('_117', at(-24, -16, 0.25)),
  speak: pic('_121', at(-22.5, -11.5, 0.445)),
  chew: pic('_122', at(-26.5, -12.1, 0.445)),
  oh: centred('_43', at(-1, 3, [0.304, 0.318], { turn: 15 })),
};

export const standingMouths = sheet('leaps34', 15, {
  smile: mouths.smile.on(lips.smile),
  laugh: mouths.laugh.on(lips.laugh),
  wait: mouths.wait.on(lips.wait),
  sad: mouths.sad.on(lips.sad),
  sob: mouths.sob.on(lips.sob),
  cheer: mouths.cheer.on(lips.cheer),
  chew: mouths.chew.on(lips.chew),
  oh: mouths.oh.on(lips.oh),
});

/** She talks, from frame 1 on. Held at frame 0 she is silent. */
export const standingTalkingMouth = motion('lipsingcopy2', 52, {
  smile: mouths.smile.on(0, 0, 22, 28, 45, 51),
  laugh: mouths.laugh.on(1, 8, 36, 44),
  speak: mouths.speak.on(9, 13, 29, 35),
  chew: mouths.chew.on(14, 21),
});

// ---- the body

/** All but the head, with arms and without. */
export const standingBodyWithArms = leaf('Symbol37', 'z8', at(0, 0, 0.333));
export const standingBodyWithoutArms = leaf('Symbol38', 'z9', at(0, 0, 0.333));

/** Her dresses: 0 day dress, 1 nightdress, 2 bathrobe, 3 raincoat. */
export const Baby34Dress = sheet('Baby34Dress', 4, {
  dress: pic('d1', at(-73.9, -90.6)).on(0),
  nightdress: pic('d2', at(-61.3, -90.6)).on(1),
  bathrobe: pic('d3', at(-60, -90.6)).on(2),
  raincoat: pic('d4', at(-71.6, -90.6)).on(3),
});
export const standingTrunk = leaf('bclbodycopy', '_110');

const standingThigh = sheet('B_leg1', 3, { thigh: hung('_15', 0.445, [192, 47.4], -90) });
const standingShin = sheet('B_leg2copysdsd', 3, { shin: hung('_17', 0.445, [42.5, 31.5]) });
const standingFoot = sheet('babylegLsdsdcopy', 2, { foot: hung('_113', 0.445, [78.8, 9]) });
const otherStandingFoot = sheet('babylegLsdsdcopy2', 2, { foot: hung('_114', 0.445, [78.8, 9]) });

/** Both legs; the origin is on the ground between the feet. */
export const bothLegs = motion('legscopy', 1, {
  nearFoot: part(standingFoot, at(21, -19)).held(0),
  nearShin: part(standingShin, at(21, -77)),
  nearThigh: part(standingThigh, at(21, -144)),
  farFoot: part(otherStandingFoot, at(-20, -22.5)).held(0),
  farShin: part(standingShin, at(-20, -80.5)),
  farThigh: part(standingThigh, at(-20, -147.5)),
});

// ---- the arms

const upperArm = limb('_106');
const sleeve = (fill: string) => shape('M-15 -2C-13 -20 14 -20 17 -2L18 23C5 27 -5 27 -17 23Z', fill);

/** The near upper arm: 0 as she wears it, then with sleeves that no pose shows. */
const nearUpperArm = sheet('barm', 4, {
  leaf: shape('M-5 8C-2 3 3 3 5 8C3 12 -2 12 -5 8Z', '#7BC950').on(1),
  pink: sleeve('#FF9FC3').on(1),
  oneSpot: part(otherRaincoatSpot, at(-5, 0)).on(2),
  otherSpot: part(raincoatSpot, at(-2, 12)).on(2),
  patch: shape('M-6 -4H0V4H-6Z', '#9B5DE5').on(2),
  otherPatch: shape('M0 8H6V15H0Z', '#4FC0C9').on(2),
  blue: sleeve('#59B7E8').on(2),
  dot: part(polkaDot, at(-4, -2, 0.2)).on(3),
  secondDot: part(polkaDot, at(4, 5, 0.2)).on(3),
  thirdDot: part(polkaDot, at(-3, 12, 0.2)).on(3),
  purple: sleeve('#B441FF').on(3),
  arm: upperArm,
});
const farUpperArm = sheet('barmcopy2', 4, { arm: upperArm });

const forearm = limb('_31');
const standingForearm = sheet('bhand1', 7, { far: forearm.on(0), near: forearm.on(3), raised: forearm.on(4) });

// ---- the hands

/** The fair's map, folded. */
const foldedMap = motion('mc_feskomapcopy', 2, { map: centred('_185', at(0, 0, 0.297)).on(1) });

/** The pages of `standingHand`, by what the hand does. */
export const paw = {
  hangs: 0,
  pulls: 2,
  claps: 5,
  clapsEdge: 6,
  waves: 7,
  farHangs: 8,
  clapsToo: 9,
  speaks: 13,
  takes: 16,
  holdsMap: 18,
  wipes: 19,
  eats: 21,
  holdsBottle: 22,
  explains: 24,
  kisses: 25,
  cheers: 27,
  farExplains: 29,
  holdsString: 31,
  wins: 32,
  holdsToy: 33,
  speaksToo: 34,
  points: 35,
  shakesRattle: 36,
} as const;

const standingHand = sheet('bpaw', 37, {
  hangs: hands.relaxed.on(paw.hangs),
  pulls: handPicture('_190').on(paw.pulls),
  claps: handPicture('_119').on(paw.claps),
  clapsEdge: hands.edgeOn.on(paw.clapsEdge),
  waves: handPicture('_45').on(paw.waves),
  farHangs: handPicture('_111').on(paw.farHangs),
  clapsToo: hands.open.on(paw.clapsToo),
  speaks: hands.offering.on(paw.speaks),
  takes: hands.cupped.on(paw.takes),
  holdsMap: handPicture('_188').on(paw.holdsMap),
  map: part(foldedMap, at(-4, 50, 1.45, { turn: 24 }))
    .held(1)
    .on(paw.holdsMap),
  wipes: hands.flat.on(paw.wipes),
  eats: handPicture('_124').on(paw.eats),
  holdsBottle: handPicture('_125').on(paw.holdsBottle),
  explains: handPicture('_415').on(paw.explains),
  kisses: hands.flat.on(paw.kisses),
  cheers: hands.spread.on(paw.cheers),
  farExplains: hands.open.on(paw.farExplains),
  holdsString: hands.gripping.on(paw.holdsString),
  wins: handPicture('_39').on(paw.wins),
  holdsToy: hands.gripping.on(paw.holdsToy),
  speaksToo: hands.offering.on(paw.speaksToo),
  points: hands.pointing.on(paw.points),
  shakesRattle: hands.gripping.on(paw.shakesRattle),
  rattle: part(Mc_RattletoyS, at(-20, 3, 1, { turn: -20 })).on(paw.shakesRattle),
});

/** The arm on the viewer's right is the near one; the far one is a little smaller, and its shoulder is behind her body. */
export const standingArms: Record<Side, Build> = {
  left: {
    side: 'left',
    shoulder: [-41, 36],
    size: 0.95,
    upper: farUpperArm,
    fore: standingForearm,
    hand: standingHand,
  },
  right: { side: 'right', shoulder: [33, 35], size: 1, upper: nearUpperArm, fore: standingForearm, hand: standingHand },
};
