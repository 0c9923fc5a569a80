/** The water gun, its jet, and the puddle of what misses. */
import { at, centred, inStep, leaf, motion, numbered, type Part, part, pic, shape, still, stop } from '../../core';

export const WATER = { fill: '#9BDCFA', stroke: '#3F9FD4', width: 1.5 };

// ---- the jet

/** The heights of the nozzle and of the joker's mouth. */
const [NOZZLE, MOUTH] = [52, -47];

/** A stream that narrows from the nozzle to its round head and wavers a little from frame to frame. */
function stream(length: number, frame: number) {
  const sway = [1, 0, -1][frame % 3]!;
  const [lower, upper, top] = [0.25, 0.6, 1].map((share) => NOZZLE - length * share);
  return `M-5 ${NOZZLE}C-9 ${lower} ${sway - 4} ${upper} -4 ${top}
    A4 4 0 0 1 4 ${top}C${sway + 4} ${upper} 9 ${lower} 5 ${NOZZLE}Z`;
}

/** How far the water surges: it rises, stands and falls back, but never breaks off. */
const SURGE = [50, 52, 54, 56, 57, 58, 59, 60, 61, 59, 61, 59, 61, 59, 56, 53, 50];

/** Three of a thing rise in single file, each to the place of the one ahead, and grow small with the distance. */
function rising(name: string, thing: Part, from: number, to: number) {
  const place = (n: number) => ({ y: from + ((to - from) * n) / 3, scale: 1 - n * 0.11 });
  const file = [0, 1, 2].map((n) => thing.keys([0, place(n)], [4, place(n + 1)]));
  return motion(name, 4, numbered('riser', file));
}

const ripple = shape('M-5 4Q-3.5-2 0-5Q3.5-2 5 4Q0-1-5 4Z', '#FFFFFF');
const headFirst = part(leaf('risingDrop', 'flyingDrop', at(0, 0, [0.8, 0.85], { turn: 180 })), at(0, 0));
const fan = motion('nozzleFan', 4, {
  fan: pic('nozzleSpray', at(0, 0, 0.85, { pivot: [22, 42] })).keys([3, { scale: 1.1 }]),
});

/**
 * Even a single frame shows which way the water goes: it fans out of the nozzle, its ripples point up, and only drops
 * reach the joker. A stream that touched his mouth would seem to pour out of it.
 */
const spraying = {
  bead: shape('M-4 0A4 5 0 0 1 4 0Z', WATER, at(0, NOZZLE - 3)).on(0),
  ripples: part(rising('risingRipples', ripple, NOZZLE - 4, NOZZLE - 46), at(0, 0)).on(1, 17),
  ...numbered(
    'jet',
    SURGE.map((length, i) => shape(stream(length, i), WATER).on(i + 1)),
  ),
  drops: part(rising('risingDrops', headFirst, MOUTH + 48, MOUTH), at(0, 0)).on(1, 17),
  fan: part(fan, at(0, NOZZLE)).on(1, 17),
};
const spray = motion('Waterspray', 18, spraying, { scripts: { 0: stop, 17: (clip) => clip.playFrom(1) } });

/** It leaps by itself, for hit upon hit keeps the splash on its first frames. */
const splash = motion('leapingSplash', 6, {
  splash: pic('mouthSplash', at(0, 0, 0.95, { pivot: [17, 16] })).keys([3, { scale: 1.2 }], [6, { scale: 0.95 }]),
});
const inMouth = part(splash, at(0, MOUTH + 2));

const hitSplash = motion(
  'Waterspraycopy',
  8,
  {
    splash: inMouth.on(1, 7).keys([4, {}], [7, { scale: 0.4 }]),
  },
  { scripts: { 0: stop } },
);
const splashingSpray = motion('Waterspraytuto', 18, { splash: inMouth.on(1, 17), ...spraying });

// ---- the gun

const arrow = leaf('mc_machingunbuton', '_488');

const pieces = {
  body: pic('_489', at(-51, -60, 0.445)),
  leftArrow: part(arrow, at(-32, 33)),
  rightArrow: part(arrow, at(32, 33, 1, { mirror: true })),
  plate: part(leaf('plateongun', '_490'), at(0, 31.1)),
  hose: pic('_491', at(52, 8, 0.445)),
  shadow: centred('_441', at(4, 42, [0.8, 0.24])),
};
const aboveNozzle = at(0, -106.6);

export const waterGun = still('Mc_WatergunApopup', {
  water1: part(hitSplash, aboveNozzle),
  ...pieces,
  water: part(spray, aboveNozzle),
});

/** The gun of the tutorial hits with every squirt. */
export const tutorialGun = motion('Mc_WatergunApopup1', 18, {
  ...pieces,
  water: part(splashingSpray, aboveNozzle).as(inStep()),
});

// ---- the puddle

export const puddle = motion(
  'mc_waterspread',
  30,
  {
    pool: part(leaf('ghghg', '_492'), at(0, -10.4, [0.431, 0.494]))
      .on(1, 29)
      .keys([1, {}], [29, { y: 9.8, scale: 1 }]),
  },
  { scripts: { 0: stop, 29: stop } },
);
