/**
 * Velka standing, in three-quarter view: she looks to the viewer's left. This file has the pieces she is put together from
 * and the places where they go in every pose; `standing-poses.ts` makes poses of them.
 *
 * The near arm (on the viewer's right) lies in front of her body, the far one behind it. Limbs hang from the joint at
 * their origin: shoulder, elbow, wrist.
 */
import {
  at,
  type Clip,
  centred,
  type Key,
  leaf,
  type Move,
  motion,
  move,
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
import { mc_earing } from './front-face';

/** A picture of a limb: its scale, where in it the joint is, and how far it must turn to hang down. */
const hung = (id: PictureId, scale: Spot['scale'], joint: readonly [x: number, y: number], turn = 0, mirror = false) =>
  pic(id, at(0, 0, scale, { pivot: joint, turn, mirror }));

export const vlkshadow = leaf('vlkshadow', '_20', at(0, 0, [0.603, 0.729]));

// ---- the raincoat, which no pose shows: hood, ears, dots and sleeves

export const raincoatear = motion('raincoatear', 1, {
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
export const design_rainvite = motion('design_rainvite', 1, {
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
      part(design_rainvite, at(-far * Math.cos(angle), 36 - 1.08 * far * Math.sin(angle), [0.23, 0.257])).on(1),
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
  nearEarring: part(mc_earing, at(41.9, 44.7, 0.649)),
  face: centred('_109', at(0, 0, 0.445)),
  farEarring: part(mc_earing, at(-54.2, 47.9, 0.649)),
});

/** The pages of `leaps34`. */
export const lips = { smile: 0, laugh: 1, sad: 3, cheer: 5, chew: 9, oh: 14 } as const;

const mouths = {
  smile: pic('_108', at(-13, -9.7, 0.445)),
  laugh: pic('_115', at(-21.6, -12.4, 0.445)),
  sad: pic('_116', at(-10.7, -5.9, 0.445)),
  cheer: pic('_117', at(-24.1, -13.9, 0.445)),
  speak: pic('_121', at(-22.5, -11.5, 0.445)),
  chew: pic('_122', at(-26.5, -12.1, 0.445)),
  oh: centred('_43', at(-1, 3, [0.304, 0.318], { turn: 15 })),
};

export const standingMouths = sheet('leaps34', 15, {
  smile: mouths.smile.on(lips.smile),
  laugh: mouths.laugh.on(lips.laugh),
  sad: mouths.sad.on(lips.sad),
  cheer: mouths.cheer.on(lips.cheer),
  chew: mouths.chew.on(lips.chew),
  oh: mouths.oh.on(lips.oh),
});

/** She talks. Held at frame 0 she is silent. */
export const lipsingcopy2 = motion('lipsingcopy2', 60, {
  smile: mouths.smile.on(0, 8, 30, 36, 53, 59),
  laugh: mouths.laugh.on(9, 16, 44, 52),
  speak: mouths.speak.on(17, 21, 37, 43),
  chew: mouths.chew.on(22, 29),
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

export const B_leg1 = sheet('B_leg1', 3, { thigh: hung('_15', 0.445, [192, 47.4], -90) });
export const standingShin = sheet('B_leg2copysdsd', 3, { shin: hung('_17', 0.445, [42.5, 31.5]) });
export const standingFoot = sheet('babylegLsdsdcopy', 2, { foot: hung('_113', 0.445, [78.8, 9]) });
export const otherStandingFoot = sheet('babylegLsdsdcopy2', 2, { foot: hung('_114', 0.445, [78.8, 9]) });

/** Both legs; the origin is on the ground between the feet. */
export const legscopy = motion('legscopy', 1, {
  nearFoot: part(standingFoot, at(21, -19)).held(0),
  nearShin: part(standingShin, at(21, -77)),
  nearThigh: part(B_leg1, at(21, -144)),
  farFoot: part(otherStandingFoot, at(-20, -22.5)).held(0),
  farShin: part(standingShin, at(-20, -80.5)),
  farThigh: part(B_leg1, at(-20, -147.5)),
});

// ---- the arms

const upperArm = hung('_106', [0.4815, 0.547], [23.5, 27.6]);
const sleeve = (fill: string) =>
  shape('M7 -9C10 -2 11 10 9 19C4 23 -4 23 -9 19C-10 10 -9 0 -7 -6C-4 -12 3 -14 7 -9Z', fill);

/** The near upper arm: 0 as she wears it, then with sleeves that no pose shows. */
export const barm = sheet('barm', 4, {
  leaf: shape('M-5 8C-2 3 3 3 5 8C3 12 -2 12 -5 8Z', '#7BC950').on(1),
  pink: sleeve('#FF9FC3').on(1),
  oneSpot: part(otherRaincoatSpot, at(-5, 0)).on(2),
  otherSpot: part(raincoatSpot, at(-2, 12)).on(2),
  patch: shape('M-6 -4H0V4H-6Z', '#9B5DE5').on(2),
  otherPatch: shape('M0 8H6V15H0Z', '#4FC0C9').on(2),
  blue: sleeve('#59B7E8').on(2),
  dot: part(design_rainvite, at(-4, -2, 0.2)).on(3),
  secondDot: part(design_rainvite, at(4, 5, 0.2)).on(3),
  thirdDot: part(design_rainvite, at(-3, 12, 0.2)).on(3),
  purple: sleeve('#B441FF').on(3),
  arm: upperArm,
});
export const barmcopy2 = sheet('barmcopy2', 4, { arm: upperArm });

const forearm = hung('_31', [0.449, 0.497], [29.5, 18.5]);
export const bhand1 = sheet('bhand1', 7, { far: forearm.on(0), near: forearm.on(3), raised: forearm.on(4) });

// ---- the hands

/** The fair's map, folded. */
export const mc_feskomapcopy = motion('mc_feskomapcopy', 2, { map: centred('_185', at(0, 0, 0.297)).on(1) });

/** The pages of `bpaw`, by what the hand does. */
export const paw = {
  hangs: 0,
  pulls: 2,
  claps: 5,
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

const back = hung('_188', 0.589, [17.8, 10.4]);
const thumb = pic('_187', at(-1.5, 8, 0.571, { pivot: [8.5, 8.6] }));

export const bpaw = sheet('bpaw', 37, {
  hangs: hung('_8', 0.445, [40, 5.8], 0, true).on(paw.hangs),
  pulls: hung('_190', 0.662, [22.7, 9.6]).on(paw.pulls),
  claps: hung('_119', 0.562, [12.4, 19.3], 90).on(paw.claps),
  waves: hung('_45', 0.514, [55.9, 15.2], 45, true).on(paw.waves),
  farHangs: hung('_111', 0.581, [19, 10.5]).on(paw.farHangs, paw.farHangs, paw.takes, paw.takes),
  clapsToo: hung('_118', 0.547, [11.2, 20.9], 90).on(paw.clapsToo),
  speaks: hung('_120', 0.551, [30.2, 12]).on(paw.speaks),
  wipes: hung('_118', 0.547, [11.2, 20.9], 90).on(paw.wipes),
  eats: hung('_124', 0.734, [16.7, 8.3]).on(paw.eats),
  holdsBottle: hung('_125', 0.566, [26.1, 10.8]).on(paw.holdsBottle),
  explains: hung('_415', 0.679, [13.3, 15.2], -45, true).on(paw.explains),
  kisses: hung('_480', 0.395, [33.8, 15.4], 0, true).on(paw.kisses),
  cheers: hung('_515', 0.722, [22.4, 8.5]).on(paw.cheers),
  farExplains: hung('_415', 0.679, [13.3, 15.2], 45).on(paw.farExplains),
  holdsString: hung('_118', 0.547, [11.2, 20.9], 90).on(paw.holdsString),
  wins: hung('_39', 0.545, [25.6, 11.2]).on(paw.wins),
  holdsToy: hung('_118', 0.547, [11.2, 20.9], 90).on(paw.holdsToy),
  speaksToo: hung('_120', 0.551, [30.2, 12], 0, true).on(paw.speaksToo),
  points: hung('_521', 0.671, [26.9, 9.1]).on(paw.points),
  thumb: thumb.on(paw.holdsMap, paw.holdsMap, paw.shakesRattle, paw.shakesRattle),
  map: part(mc_feskomapcopy, at(-6, 32, 1.3, { turn: 10 }))
    .held(1)
    .on(paw.holdsMap),
  rattle: part(Mc_RattletoyS, at(-20, 3, 1, { turn: -20 })).on(paw.shakesRattle),
  back: back.on(paw.holdsMap, paw.holdsMap, paw.shakesRattle, paw.shakesRattle),
});

// ---- where everything goes

interface Head {
  /** The eyes on the viewer's left and right. */
  eyes: readonly [left: Sym, right: Sym];
  hair: Sym;
  /** A page of `leaps34`, or the talking mouth. */
  mouth: number | Sym;
}

/** Her head, from front to back; it turns about the chin at (-10, 13). */
export const standingHead = ({ eyes: [left, right], hair, mouth }: Head, ...moves: Move[]) => {
  const lips = at(-19.2, -9.7, [1.403, 1.232], { mirror: true, turn: 15 });
  return {
    leftEye: part(left, at(-57.6, -49.7, [0.907, 0.967], { turn: -7.5 }), ...moves),
    rightEye: part(right, at(17.4, -51.7, [1.043, 1.017], { mirror: true, turn: 2 }), ...moves),
    hair: part(hair, at(-5.2, -99.5, [1.082, 0.938], { mirror: true, turn: -8 }), ...moves),
    mouth: typeof mouth === 'number' ? part(standingMouths, lips, ...moves).held(mouth) : part(mouth, lips, ...moves),
    face: part(baby_face, at(-1.5, -73.6, [1.56, 1.52], { turn: 1.5 }), ...moves),
  };
};

/** How an arm is bent: each piece in degrees from hanging straight down, growing towards the side she looks to. */
export interface Bend {
  upper: number;
  fore: number;
  hand: number;
}

type Point = readonly [x: number, y: number];

interface Arm {
  shoulder: Point;
  size: number;
  rest: Bend;
  upper: Sym;
  /** The pages of forearm and hand while it hangs. */
  pages: readonly [fore: number, hand: number];
}

const ARMS: Record<'near' | 'far', Arm> = {
  near: {
    shoulder: [39.5, 38],
    size: 1,
    rest: { upper: -19, fore: 18, hand: 17 },
    upper: barm,
    pages: [3, paw.hangs],
  },
  far: {
    shoulder: [-36, 37],
    size: 0.87,
    rest: { upper: 12, fore: 32, hand: 12 },
    upper: barmcopy2,
    pages: [0, paw.farHangs],
  },
};
const UPPER = 38;
const FORE = 43;

/**
 * An arm, bent as given (hanging, where nothing is said) and on as at each key; it holds together on the way. Its three
 * pieces lie apart, so that a pose can put each of them before or behind body and head.
 */
export const standingArm = (
  side: keyof typeof ARMS,
  bend: Partial<Bend> = {},
  keys: readonly Key<Partial<Bend>>[] = [],
  ...moves: Move[]
) => {
  const { shoulder, size, rest, upper, pages } = ARMS[side];
  const start: Bend = { ...rest, ...bend };
  const end = ([x, y]: Point, length: number, angle: number): Point => {
    const a = (angle * Math.PI) / 180;
    return [x - size * length * Math.sin(a), y + size * length * Math.cos(a)];
  };
  const elbow = end(shoulder, UPPER, start.upper);
  const wrist = end(elbow, FORE, start.fore);

  let now = start;
  const bends = keys.map(([frame, change, pace]) => {
    now = { ...now, ...change };
    return [frame, now, pace] as const;
  });
  const joint = (pivot: Point, angle: (bend: Bend) => number) =>
    move(pivot, ...bends.map(([frame, bend, pace]) => [frame, { turn: angle(bend) - angle(start) }, pace] as const));
  const atShoulder = joint(shoulder, ({ upper }) => upper);
  const atElbow = joint(elbow, ({ upper, fore }) => fore - upper);
  const atWrist = joint(wrist, ({ fore, hand }) => hand - fore);

  const limb = (piece: Sym, [x, y]: Point, turn: number, ...joints: Move[]) =>
    part(piece, at(x, y, size, { turn }), ...joints, ...moves);
  return {
    hand: limb(bpaw, wrist, start.hand, atWrist, atElbow, atShoulder).held(pages[1]),
    fore: limb(bhand1, elbow, start.fore, atElbow, atShoulder).held(pages[0]),
    upper: limb(upper, shoulder, start.upper, atShoulder),
  };
};
