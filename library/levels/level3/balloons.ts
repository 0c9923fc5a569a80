/** The long balloons on the cart, and the sparkle in which one of them becomes a dog. */
import { at, centred, inStep, leaf, motion, move, numbered, type PictureId, part, pic, type Sym } from '../../core';
import { wideGlow } from '../../widgets/glows';

/** A long balloon sways about its knot. */
const swaying = (name: string, balloon: string, id: PictureId, turn: number) =>
  motion(name, 19, {
    balloon: part(leaf(balloon, id, at(0, -44)), at(0, 44)).keys([9, { turn }], [18, { turn: 0 }]),
  });
const longYellowBalloon = swaying('Balloon1', 'BalloonY', '_252', -2.7);
export const longRedBalloon = swaying('Balloon2', 'BalloonA', '_253', -1);

const inTheWind = move([0, 0], [35, { turn: 1.5 }], [70, { turn: 0 }]);

/** About its knot. No round one has the colour of a dog, and the long one is well away from the yellow dog. */
export const bunchOfBalloons = motion('bunchOfBalloons', 71, {
  round: pic('balloonBunch', at(-24, -198), inTheWind),
  long: part(longYellowBalloon, at(49, -42, 0.72, { turn: 20, pivot: [0, 44] }), inTheWind),
});

// ---- the sparkle

const STARS = ['_263', '_264', '_265', '_266', '_263', '_267', '_264', '_268'] as const;

/** Eight stars fly apart, turning and shrinking. */
const puffOfStars = motion(
  'mcParticleInternalewrwe',
  14,
  numbered(
    'star',
    STARS.map((id, i) => {
      const [x, y] = [Math.cos((i * Math.PI) / 4), Math.sin((i * Math.PI) / 4)];
      const far = i % 2 ? 100 : 82;
      return centred(id, at(14 * x, 14 * y, 1.2)).keys([13, { x: far * x, y: far * y, scale: 0.3, turn: 120 }, 0.7]);
    }),
  ),
);

const burstOfStars = motion(
  'starw3q5352',
  15,
  numbered(
    'puff',
    [1.15, 0.95, 0.7, 0.5].map((scale, i) => part(puffOfStars, at(0, 0, scale, { turn: 68 * i })).on(0, 13)),
  ),
);

const glint = motion('glow_Star', 20, { glint: centred('_269', at(0, 0, 0.7)).keys([19, { turn: 143.1 }]) });
const lastingGlint = glint.copy('glow_Starcopyknsdfknl');

/** A glint sets out at a frame, flies outwards for half a second, and fades unless it is a lasting one. */
const flying = (kind: Sym, start: number, from: [x: number, y: number], [x, y]: [x: number, y: number]) =>
  part(kind, at(...from))
    .on(start, Math.min(start + 12, 18))
    .keys(
      [start, {}],
      [start + 6, { x: from[0] + 0.75 * (x - from[0]), y: from[1] + 0.75 * (y - from[1]), scale: 0.7 }],
      [start + 12, { x, y, scale: 0.5, alpha: kind === glint ? 0 : 1 }],
    );

const burstOfGlints = motion(
  'glow_Star2',
  20,
  numbered('glint', [
    flying(glint, 7, [-19, -24], [-92, -27]),
    flying(glint, 4, [37, -34], [104, -64]),
    flying(glint, 2, [13, 5], [23, 78]),
    flying(glint, 0, [-7, -48], [-48, -109]),
    flying(glint, 6, [32, -39], [90, -84]),
    flying(glint, 4, [-4, 6], [-36, 71]),
    flying(lastingGlint, 2, [-12, -40], [-66, -89]),
    flying(glint, 0, [38, -13], [109, 7]),
  ]),
);

export const sparkle = motion('glow_Starmainsetcopy', 50, {
  spark: centred('_262', at(11, -8.1, 0.8, { turn: 8 }))
    .on(0, 1)
    .keys([1, { scale: 1.4 }]),
  glints: part(burstOfGlints, at(-8.4, 12, 0.9))
    .on(2, 49)
    .as([2, inStep(0, 'once')]),
  stars: part(burstOfStars, at(0, 0))
    .on(2, 49)
    .as([2, inStep(0, 'once')]),
  softGlow: centred('_271', at(0, 0, 0.45, { alpha: 0 }))
    .on(2, 4, 7, 9)
    .keys([2, {}], [4, { alpha: 0.5 }], [7, {}], [9, { alpha: 0 }]),
  brightGlow: centred('_272', at(0, 0, 0.81, { alpha: 0.75 }))
    .on(5, 6)
    .steps([6, { alpha: 0.625 }]),
  flash: part(wideGlow, at(0, 0, 0.048, { alpha: 0 }))
    .on(0, 12)
    .keys([5, { scale: 0.24, alpha: 1 }], [9, { scale: 0.37, alpha: 0.4 }], [12, { scale: 0.5, alpha: 0 }]),
});
