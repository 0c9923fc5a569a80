/** What flies up round Velka: hearts when she laughs, and the kiss that she blows. */
import { at, centred, leaf, motion, move, part, stop } from '../../core';

const heartShape = leaf('Mc_Baloon11', '_28', at(0, 0, 1));

/** A heart that sets out at a frame, swings to the left until `swing`, is largest then, and fades on its way up. */
const heart = (start: number, swing: number, [width, height]: readonly [number, number]) => {
  const fade = move([0, 0], [swing + 2, {}], [swing + 20, { alpha: 0.512 }], [82, { alpha: 0 }]);
  return part(heartShape, at(-1, 0.7, [0.145, 0.111], { turn: -26 }), fade)
    .on(start, 82)
    .keys(
      [start, {}],
      [start + 10, { x: -34, y: -30, scale: [0.8 * width, 0.8 * height], turn: -30 }],
      [(start + swing) / 2 + 6, { x: -76, y: -62, turn: -12 }],
      [swing, { x: -107, y: -107, scale: [width, height], turn: -28 }],
      [swing + 20, { x: -97, y: -162, turn: -10 }],
      [82, { x: -161, y: -243.3, scale: [0.14, 0.11], turn: -50 }],
    );
};

const Heart001 = motion('Heart001', 83, {
  front: heart(10, 50, [0.28, 0.22]),
  back: heart(0, 41, [0.42, 0.33]),
});

/** They come up `behind` her head and rise in a narrow fan, so that they keep off whoever stands beside her. */
export const hearts = {
  heart1: part(Heart001, at(-84, -96, 1.35, { turn: 16 })),
  heart2: part(Heart001, at(-50, -160, 1.1, { turn: 24 })),
  heart3: part(Heart001, at(-6, -130, 1.45, { turn: 32 })),
  heart4: part(Heart001, at(20, -164, 0.95, { mirror: true, turn: -36 })),
};

export const kissLips = motion('lipsfdhdf', 1, { lips: centred('_481', at(0, 0, 0.445)) });

/** The blown kiss flies out to the right, curves back and fades as it grows. */
export const blownKiss = motion(
  'fdddfsfwe',
  15,
  {
    Dlip: part(kissLips, at(-4.2, -5.9, 0.971))
      .on(1, 14)
      .keys(
        [1, {}],
        [3, { x: 48.9, y: -3.1, scale: 1.65 }],
        [5, { x: 102.4, y: 29.4, scale: 2.33 }],
        [7, { x: 157, y: 14, scale: 3.02 }],
        [10, { x: 124.8, y: -70.3, scale: 4.04 }],
        [12, { x: 68.4, y: -81.1, scale: 4.63, alpha: 0.5 }],
        [14, { x: 11.8, y: -69.6, scale: 5.23, alpha: 0 }],
      ),
  },
  { scripts: { 14: stop } },
);
