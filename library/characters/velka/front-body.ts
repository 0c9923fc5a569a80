/**
 * Velka's body from the front: trunk and clothes, arms and hands, legs. Every piece stands at one place in all poses.
 * A limb is a chain: a pose says how far each piece is turned, and `frontArm` puts them together at their joints.
 */
import {
  at,
  centred,
  type Key,
  leaf,
  type Move,
  motion,
  type PictureId,
  part,
  pic,
  type Sym,
  shape,
  sheet,
} from '../../core';
import { otherRaincoatSpot, raincoatSpot } from './standing';

export const frontShadow = leaf('shdw', '_20', at(0, 0, 0.296));

// ---- the body in one piece, with arms and without

export const frontBodyWithArms = leaf('Symbol39', 'z10', at(0, 0, 0.333));
export const frontBodyWithoutArms = leaf('Symbol40', 'z11', at(0, 0, 0.333));

// ---- trunk and clothes

/** Her clothes: 0 day dress, 1 nightdress, 2 bathrobe, 3 raincoat. */
export const frontClothes = sheet('swimdress01', 4, {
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
export const VKdresscopy = dressed('VKdresscopy');
export const VKdressseat = dressed('VKdressseat');

/** In her bathrobe. */
export const VKdressbathrobe = motion('VKdressbathrobe', 1, {
  robe: part(frontClothes, at(0, 0)).held(2),
  trunk: pic('_13', at(-38.1, -41.9, 0.445)),
  collar: pic('_12', at(-20.4, -25.1, 0.445)),
});

/** The same for the small Velka in her wishes. */
export const VKdressbathrobecopy = VKdressbathrobe.copy('VKdressbathrobecopy');
export const swimdress01copy = frontClothes.copy('swimdress01copy');

/** In undershirt and shorts. */
export const shortsSheet = sheet('nappycopyHairwash', 7, { shorts: centred('_25', at(0, 0, 0.445)) });
export const underwear = motion('swimdress03', 1, { shorts: part(shortsSheet, at(0, 0, 0.814)).held(0) });
export const VKdresswoutbathrobe = motion('VKdresswoutbathrobe', 1, {
  shorts: part(underwear, at(3.5, 80.5)),
  trunk,
});

// ---- limbs

type Side = 'left' | 'right';
type Point = readonly [x: number, y: number];

/**
 * Where the pieces of a limb begin and how they are turned. The limb hangs from a point, given for the viewer's right;
 * the angles say how far each piece is turned outward from hanging straight down.
 */
const chain = (side: Side, [x, y]: Point, lengths: readonly number[], angles: readonly number[]) => {
  const out = side === 'left' ? -1 : 1;
  return angles.map((angle, i) => {
    const place = { x: out * x, y, turn: -out * angle };
    x += (lengths[i] ?? 0) * Math.sin((angle * Math.PI) / 180);
    y += (lengths[i] ?? 0) * Math.cos((angle * Math.PI) / 180);
    return place;
  });
};

// ---- arms: every piece hangs from its joint

const shoulder = [-7.9, -25.9] as const;
const elbow = [-0.1, -26.7] as const;
const wrist = [6.2, -14.3] as const;

/** A picture whose joint lies at `joint` in the symbol; in the picture itself the joint is at `within`, in units. */
const hung = (id: PictureId, joint: Point, within: Point) =>
  pic(id, at(joint[0] - within[0], joint[1] - within[1], 0.445));

/** The upper arm: 0 bare, then in the sleeves of 1 her nightdress, 2 a festive dress that she never wears, 3 her raincoat. */
export const VKarm1copy = sheet('VKarm1copy', 4, {
  nightdress: hung('_35', shoulder, [16.5, 10.5]).on(1),
  oneSpot: part(otherRaincoatSpot, at(-12, -22)).on(2),
  otherSpot: part(raincoatSpot, at(-8, -12)).on(2),
  festive: shape('M-17 -28C-14 -38 -2 -38 1 -28L3 -4C-3 0 -13 0 -19 -4Z', '#59B7E8').on(2),
  raincoat: hung('_382', shoulder, [15.8, 8.6]).on(3),
  arm: hung('_14', shoulder, [12.68, 7]),
});

/** The forearm: 0 bare, 1 in the raincoat. */
export const VKhand1copy2 = sheet('VKhand1copy2', 2, {
  raincoat: hung('_380', elbow, [13.8, 10.5]).on(1),
  forearm: hung('_9', elbow, [13.13, 7.7]),
});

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

/** Hands drawn in the place of the resting one have their wrist at the same point of their drawing. */
const palm = (id: PictureId, left: number, top: number) => hung(id, wrist, [6.1 - left, -15 - top]);

/**
 * Hands that she also has when she stands turned: drawn larger, with the wrist at a point of the picture, some turned. A
 * palm is mirrored, so that the thumb is on the side of her head when the arm is up.
 */
const lent = (id: PictureId, scale: number, [x, y]: Point, turn = 0, mirror = false) =>
  pic(id, at(wrist[0], wrist[1], scale, { turn, mirror, pivot: [x / scale, y / scale] }));

const hands = {
  rest: hung('_8', wrist, [17.8, 2.6]),
  cheer: hung('_383', wrist, [19.58, 6]),
  clap: palm('_173', -15, -21),
  clapEdge: hung('_174', wrist, [8.1, 3.6]),
  wave: lent('_45', 0.514, [28.75, 7.8], 45, true),
  fist: palm('_30', -15.9, -18),
  thumbUp: palm('_478', -20.4, -16.6),
  atLips: lent('_480', 0.395, [13.36, 6.1]),
  explain: lent('_415', 0.679, [9.05, 10.34], 45),
  offer: lent('_120', 0.551, [16.65, 6.63]),
  pinch: palm('_37', -15, -18.4),
  roundBox: palm('_479', -10.7, -18.2),
  roundString: lent('_118', 0.547, [6.13, 11.45], 90),
};

export const VKpam = sheet(
  'VKpam',
  31,
  Object.fromEntries(
    Object.entries(hands).map(([name, picture]) => [name, picture.on(hand[name as keyof typeof hand])]),
  ),
);

/** Some of the same hands, for a girl just out of bed. */
export const sleepyHands = sheet('c_finger', 25, {
  rest: hands.rest.on(0),
  pinch: hands.pinch.on(4),
  wave: hands.wave.on(12),
  fist: hands.fist.on(15),
  raised: lent('_39', 0.545, [13.95, 6.1]).on(16),
  stretched: palm('_41', -13.7, -18.6).on(23),
  turned: lent('_39', 0.545, [13.95, 6.1], -20).on(24),
});

/** How an arm is bent: each piece in degrees outward from hanging straight down; the hand goes on like the forearm. */
export interface Bend {
  upper: number;
  fore: number;
  hand?: number;
}

export const hanging: Bend = { upper: 30, fore: -4 };

/** The bend on every frame of a path, so that the joints hold on the way. */
const frameByFrame = (rest: Bend, path: readonly Key<Bend>[]): Key<Bend>[] =>
  path.flatMap(([to, end], i) => {
    const [from, start] = path[i - 1] ?? [0, rest];
    return Array.from({ length: to - from }, (_, step): Key<Bend> => {
      const between = (a: number, b: number) => a + ((b - a) * (step + 1)) / (to - from);
      const fore = between(start.fore, end.fore);
      const hand = between(start.hand ?? start.fore, end.hand ?? end.fore);
      return [from + step + 1, { upper: between(start.upper, end.upper), fore, hand }];
    });
  });

/**
 * An arm on the viewer's left or right, bent as given at rest, and then as at each step of its path. Hand and forearm lie
 * in front of the body, the upper arm behind it: a pose puts them where it wants them.
 */
export const frontArm = (
  side: Side,
  page: number,
  rest: Bend = hanging,
  path: readonly Key<Bend>[] = [],
  ...moves: Move[]
) => {
  const bent = ({ upper, fore, hand = fore }: Bend) => chain(side, [37, 37.5], [43.5, 45.5], [upper, fore, hand]);
  const steps = frameByFrame(rest, path);
  const piece = (symbol: Sym, index: number, pivot: Point) =>
    part(symbol, { ...bent(rest)[index]!, pivot, mirror: side === 'left' }, ...moves).keys(
      ...steps.map(([frame, bend]) => [frame, bent(bend)[index]!] as const),
    );
  return {
    upper: piece(VKarm1copy, 0, shoulder),
    fore: piece(VKhand1copy2, 1, elbow),
    palm: piece(VKpam, 2, wrist).held(page),
  };
};

// ---- the legs

/** A thigh, lying with the hip to the right: 0 bare, 1 in the shade of a skirt. */
export const B_leg1copy = sheet('B_leg1copy', 2, {
  shade: pic('_16', at(-33.4, -20.2, 0.445)).on(1),
  thigh: pic('_15', at(-52.4, -21.1, 0.445)),
});
export const B_leg2copy = sheet('B_leg2copy', 3, { shin: pic('_17', at(-18.9, -43.9, 0.445)).on(0) });
/** A foot: 0 in its sandal, 1 bare. */
export const B_leg3copy = sheet('B_leg3copy', 2, {
  sandal: pic('_19', at(-5.5, -7.7, 0.445)).on(0),
  bare: pic('_18', at(-5.5, -7.7, 0.445)).on(1),
});

/** Both legs: the pages of thighs and feet, and how far thighs and shins are turned outward. */
const legs = (thigh: 0 | 1, foot: 0 | 1, spread: readonly number[] = [0, 0]) => {
  const leg = (side: Side) => {
    const [hip, knee, ankle] = chain(side, [21, -94], [67, 58], [...spread, 0]);
    const mirror = side === 'left';
    return [
      part(B_leg3copy, { ...ankle!, mirror, pivot: [15, -5.2] }).held(foot),
      part(B_leg2copy, { ...knee!, mirror, pivot: [0, -29.9] }).held(0),
      part(B_leg1copy, { ...hip!, turn: hip!.turn + (mirror ? 90 : -90), mirror, pivot: [33, 0] }).held(thigh),
    ] as const;
  };
  const [leftFoot, leftShin, leftThigh] = leg('left');
  const [rightFoot, rightShin, rightThigh] = leg('right');
  return { leftFoot, rightFoot, leftShin, rightShin, leftThigh, rightThigh };
};

const SANDAL = 0;
const BARE = 1;
/** Her legs under a skirt in sandals, under a skirt barefoot, and barefoot in her shorts. */
export const Velk_legscopy = sheet('Velk_legscopy', 2, legs(1, SANDAL));
export const Velk_legscopy2 = sheet('Velk_legscopy2', 2, legs(1, BARE));
export const Velk_legscopy3 = sheet('Velk_legscopy3', 2, legs(0, BARE));
/** Seated, knees apart. */
export const Velk_legsseat = motion('Velk_legsseat', 1, legs(1, SANDAL, [36, -26]));
