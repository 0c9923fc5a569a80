/**
 * Grandpa's eyes. He is drawn in three-quarter view, turned to the right; a pose places the near eye as it is and the
 * far one mirrored and smaller. All of them are one eye, blinking every 50 frames, with another gaze or mood.
 */
import {
  at,
  type Clip,
  centred,
  leaf,
  motion,
  move,
  type PictureId,
  part,
  pic,
  type Sym,
  shape,
  still,
} from '../../core';

const browScale = [0.345, 0.342] as const;
export const calmBrow = leaf('Grandpaeyebrocxfrd', '_5465470', at(0, 0, browScale));
const secondCalmBrow = leaf('Grandpaeyebrocxfrdsfsdd', '_5465470', at(0, 0, browScale));
const Grandpaeyebrotense = leaf('Grandpaeyebrotense', '_909', at(0, 0, 0.345));

// ---- the blink: half shut on frames 9 and 10, shut on 11 to 13

const sinking = (half: number, shut: number) =>
  move([0, 0], [9, { y: half }, 'cut'], [11, { y: shut }, 'cut'], [14, { y: 0 }, 'cut']);

/** The brow's outer end dips: it turns about the lower corner of its inner end. */
const dipping = move([11.8, -9.7], [9, { turn: -2.7 }, 'cut'], [11, { turn: -3.7 }, 'cut'], [14, { turn: 0 }, 'cut']);

// ---- the looks: calm, in two sets of the same pictures, and worried

/** The opening of the eye, with the lid up and halfway down; the eyeball shows only inside. */
const openings = (up: string, halfway: string) => ({
  up: shape(up, '#000').on(0, 8, 11, 49),
  halfway: shape(halfway, '#000').on(9, 10),
});
const wide = openings(
  'M-11.5,6 C-11.5,-1 -6,-6 .5,-6 C7,-6 11,-1.5 11,5 C11,10.5 6,13 0,13 C-6,13 -11,11 -11.5,6 Z',
  'M-12.2,7 C-10,0 -5,-1.6 .5,-1.6 C6,-1.6 9.6,0 11.2,5 C11,10.5 6,13 0,13 C-6,13 -11,11 -12.2,7 Z',
);
const slanting = openings(
  'M-11.8,8 C-11,2 -5,-3.6 1.5,-5.8 C8,-7.4 11.3,-1.5 11,5 C11,10.5 6,13 0,13 C-6,13 -11,12 -11.8,8 Z',
  'M-12.5,9.5 C-9.5,4.6 -4,.6 1.8,-1.1 C7,-2.4 10.6,0 11.2,4 C11,10.5 6,13 0,13 C-6,13 -11,12 -12.5,9.5 Z',
);
const calm = (ball: PictureId, lid: PictureId, brow: Sym<Clip>) => ({
  opening: wide,
  ball,
  lid: pic(lid, at(-18.3, -14.2, 0.345)),
  brow: part(brow, at(-1.2, -14, 1.1, { mirror: true }), dipping),
  open: pic('_2546451365', at(-16.2, -11.3, 0.345)),
  half: pic('_5465466', at(-16.2, -11.3, 0.345)),
  shut: pic('_584667', at(-16.2, -11.3, 0.345)),
  corner: { corner: pic('_4546546564571', at(-21.3, 1.5, 0.345), sinking(1.4, 2.9)) },
});
export const one = calm('_145468', '_4564', calmBrow);
export const two = calm('_14546dfssd', '_4564sdfs', secondCalmBrow);

/** The cheeks lift the lower lids, and the brows go up. */
const beaming = { ...one, brow: part(calmBrow, at(-1.2, -16.5, 1.1, { mirror: true }), dipping) };
const cheek = pic('grandpaCheek', at(-23, -11.3, 0.345)).on(0, 10, 14, 49);

const worried = (open: PictureId, half: PictureId, shut: PictureId, left: number) => ({
  opening: slanting,
  ball: '_14546dfssd' as const,
  lid: shape(
    'M-13.6,4.5 C-7,6.8 5,4.2 11.8,-.6 L24,-3 V-24 H-26 V6 Z',
    { fill: '#F5BE98', stroke: '#5A2E14', width: 2.8 },
    at(0, 7.5),
  ),
  brow: part(Grandpaeyebrotense, at(-1.2, -15.5, 1.3, { mirror: true, turn: -10 }), dipping, sinking(0.7, 1)),
  open: pic(open, at(left, -17.35, 0.345)),
  half: pic(half, at(left, -17.35, 0.345)),
  shut: pic(shut, at(left, -17.35, 0.345)),
  corner: {},
});
const worriedNear = worried('_910', '_911', '_912', -21.9);
const worriedFar = worried('_913', '_914', '_915', -18.3);

// ---- the eye

/** Where the eyeball rests, and which way is forward: the far eye is mirrored by its pose. */
export const near = { x: 1.6, y: 3.3, forward: 1 };
export const far = { x: -1, y: 3.3, forward: -1 };

/** An eye whose ball is moved forward and up from its rest. */
export const eye = (
  name: string,
  side: typeof near,
  look: typeof one | typeof worriedNear,
  [forward, up]: [forward: number, up: number],
) => {
  const ball = at(side.x + side.forward * forward, side.y - up, side === far ? [0.376, 0.349] : 0.349, {
    mirror: side === far,
  });
  return motion(name, 50, {
    brow: look.brow,
    ...(look === beaming && { cheek }),
    lid: look.lid.on(11, 13).inside(look.opening.up),
    ball: centred(look.ball, ball).inside(look.opening.up, look.opening.halfway),
    ...look.corner,
    open: look.open.on(0, 8, 14, 49),
    half: look.half.on(9, 10),
    shut: look.shut.on(11, 13),
  });
};

const laughingEye = still('grandpaLaughingEye', {
  brow: part(calmBrow, at(-1.2, -14.5, 1.1, { mirror: true, turn: -6 })),
  lid: pic('grandpaLaughEye', at(-23, -11.3, 0.345)),
});

const farEyeAtVelka = eye('Symbol32lookVK', far, two, [3, 0.8]);
const nearEyeAside = eye('Symbol32sasasaatside', near, one, [3.4, 0]);
const farEyeALittleUp = eye('Symbol32copywel', far, two, [0, 0.8]);
const nearEyeALittleUp = eye('Symbol32sasasawel', near, one, [0, 0.8]);

/** The far and the near eye. */
export type Eyes = readonly [far: Sym<Clip>, near: Sym<Clip>];

export const gazes = {
  ahead: [eye('Symbol32copychinchi2', far, two, [0, 0]), eye('Symbol32sasasaatchinchi', near, one, [0, 0])],
  // to the side he faces
  aside: [eye('Symbol32side', far, two, [3, 0]), nearEyeAside],
  atVelka: [farEyeAtVelka, nearEyeAside],
  acrossTheTable: [farEyeAtVelka, eye('Symbol32lookVK1', near, two, [3.4, 0.8])],
  atChildren: [eye('Symbol32lookVKst2', far, two, [3, -1.6]), eye('Symbol32lookVK1st2', near, one, [3.4, -1.6])],
  atMatt: [eye('Symbol32lookmatt', far, two, [2.6, -2.6]), eye('Symbol32sasalookmatt', near, one, [3, -2.6])],
  // back over his shoulder
  downAtVelka: [eye('Symbol32lookH', far, two, [-2.1, -1.6]), eye('Symbol32sasasaatlookH', near, two, [-3.4, -1.6])],
  aLittleUp: [farEyeALittleUp, nearEyeALittleUp.copy('Symbol32sasasafr')],
  farewell: [farEyeALittleUp, nearEyeALittleUp],
  // his moods
  beaming: [eye('Symbol32copy_1', far, beaming, [0, 1.2]), eye('Symbol32sasasa', near, beaming, [0, 1.2])],
  laughing: [laughingEye, laughingEye],
  tense: [
    eye('Symbol32copytense', far, worriedFar, [0, -0.7]),
    eye('Symbol32sasasafrtense', near, worriedNear, [0, -0.7]),
  ],
  sad: [
    eye('Symbol32copy3front', far, worriedFar, [-1.8, -0.7]),
    eye('Symbol32sasasafrtenseFront', near, worriedNear, [-2.1, -0.7]),
  ],
} satisfies Record<string, Eyes>;
