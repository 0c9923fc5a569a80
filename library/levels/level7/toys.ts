/** The two prizes, their flight from the balloon to Velka, and their soap bubbles. */
import {
  at,
  book,
  centred,
  cue,
  type Key,
  leaf,
  motion,
  move,
  numbered,
  part,
  pic,
  type Spot,
  type Sym,
  still,
  stop,
} from '../../core';
import { PRIZE, VELKA } from './places';

export const fish = still('Mc_Fishsofttoy', { fish: part(leaf('fishfishfjf', '_494', at(0, 0, 0.248)), at(0, 0)) });

const bubbleGunPieces = still('mc_bublegun', {
  body: pic('_496', at(-26, -23.5, 0.297)),
  trigger: pic('_495', at(-8, 6, 0.297)),
});
export const bubbleGun = still('Mc_Gunsofttoy', { gun: part(bubbleGunPieces, at(0, 0)) });

// ---- the flight

/** Where the toy is when her catch begins, and how large, in the units of her poses. */
export const ARRIVING = { x: -146, y: -50, scale: 2.2 };

const landing = {
  x: VELKA.x + ARRIVING.x * VELKA.scale - PRIZE.x,
  y: VELKA.y + ARRIVING.y * VELKA.scale - PRIZE.y,
  scale: ARRIVING.scale * VELKA.scale,
};

/** It hops out of the burst and comes down in one somersault; on frame 19 her catch takes it over. */
const flight = (name: string, toy: Sym) => {
  const across = move([0, 0], [19, { x: landing.x }, 0.75]);
  const upAndDown = move([0, 0], [6, { y: -40 }, 1], [19, { y: landing.y }, -0.7]);
  const flying = part(toy, at(0, 0, 1.2), across, upAndDown).keys([19, { scale: landing.scale, turn: 360 }, 0.5]);
  const shining = centred('prizeShine', at(0, 0, 0.9), across, upAndDown).keys(
    [6, { scale: 1.15, turn: -30 }],
    [14, { turn: -70 }],
    [19, { scale: 0.5, turn: -95 }],
  );
  const parts = { toy: flying.on(0, 18), shine: shining.on(1, 18) };
  return motion(name, 20, parts, { scripts: { 0: stop, 19: [stop, cue('velkaCatch')] } });
};

export const prize = book('newtoymc', {
  fr_1: { toy: part(flight('fishgotoVKhand', fish), at(0, 0)) },
  fr_2: { toy_1: part(flight('GungotoVKhand', bubbleGun), at(0, 0)) },
});

// ---- soap bubbles

const bubble = leaf('Mc_Bubble', '_497');

/** The way of a bubble in 23 frames: out to the left, and up. */
const WAY = [
  [3, -97, -8],
  [6, -184, -56],
  [9, -247, -135],
  [12, -286, -228],
  [23, -336, -588],
] as const;

/** Five bubbles, one every three frames, each a little slower than the one before. */
export const bubbles = motion(
  'Symbol4copy2',
  44,
  numbered(
    'bubble',
    [0, 1, 2, 3, 4].map((i) => {
      const [start, frames] = [3 * i, 23 + 2 * i];
      const way = WAY.map(
        ([frame, x, y]): Key<Partial<Spot>> => [
          start + (frame * frames) / 23,
          { x, y, scale: 1.7 + frame / 9, alpha: frame < 23 ? 1 : 0.3 },
        ],
      );
      return part(bubble, at(0, 0, 0.6))
        .on(start, start + frames)
        .keys([start, {}], ...way);
    }),
  ),
);
