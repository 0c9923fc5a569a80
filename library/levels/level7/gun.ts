/** The water gun, its jet, and the puddle of what misses. */
import { at, centred, inStep, leaf, motion, numbered, type Parts, part, pic, shape, still, stop } from '../../core';

export const WATER = { fill: '#9BDCFA', stroke: '#3F9FD4', width: 1.5 };

// ---- the jet

const NOZZLE = 52;

/** A stream that widens towards its round head and wavers a little from frame to frame. */
function stream(length: number, width: number, frame: number) {
  const sway = ([1, 0, -1][frame % 3]! * length) / 28;
  const [top, lower, upper] = [NOZZLE - length, NOZZLE - length / 3, NOZZLE - (length * 2) / 3];
  const [foot, head] = [width * 0.45, width * (0.5 + length / 200)];
  return `M${-foot} ${NOZZLE}C${sway - foot} ${lower} ${-sway - foot} ${upper} ${-head} ${top}
    A${head} ${head} 0 0 1 ${head} ${top}C${foot - sway} ${upper} ${foot + sway} ${lower} ${foot} ${NOZZLE}Z`;
}

/** A drop at the nozzle; then a surge of water rises, stands in the joker's mouth, and falls back. */
const SURGE = [4, 16, 29, 42, 54, 66, 77, 87, 95, 97, 94, 97, 95, 97, 94, 66, 34, 4];
const FULL = 97;

const jet: Parts = Object.fromEntries(
  SURGE.flatMap((length, frame) => {
    // a thinner stream runs on between two surges, so that the water always reaches him
    const water = stream(length, 10, frame) + (frame ? stream(FULL, 6, frame) : '');
    return [
      [`gleam${frame}`, shape(stream(frame ? FULL : length, 1.6, frame), '#FFFFFFCC', at(-1, 0)).on(frame)],
      [`jet${frame}`, shape(water, WATER.fill).on(frame)],
      [`edge${frame}`, shape(water, { ...WATER, width: 3 }).on(frame)],
    ];
  }),
);

/** Drops spring from a point to both sides and fall, round and round. */
const sprinkle = motion(
  'sprinkle',
  8,
  numbered(
    'drop',
    [-34, 28, -24, 36].map((far, i) => {
      const side = Math.sign(far);
      const start = i < 2 ? 0 : 3;
      const drop = centred('flyingDrop', at(far / 4, -4, 0.45, { turn: -side * 150 }));
      const top = { x: far * 0.7, y: -10, scale: 0.7, turn: -side * 95 };
      const down = { x: far * 1.2, y: 10, scale: 0.5, turn: -side * 35 };
      return drop.on(start, start + 4).keys([start, {}], [start + 2, top], [start + 4, down]);
    }),
  ),
);

const TOP = NOZZLE - FULL;
const spraying = { sprinkle: part(sprinkle, at(0, TOP)).on(1, 17), ...jet };
const spray = motion('Waterspray', 18, spraying, { scripts: { 0: stop, 17: (clip) => clip.playFrom(1) } });

/** It leaps by itself, for hit upon hit keeps the splash on its first frames. */
const splash = motion('leapingSplash', 6, {
  splash: pic('mouthSplash', at(0, 0, 0.85, { pivot: [21, 30] })).keys([3, { scale: [1.1, 1] }], [6, { scale: 0.85 }]),
});

const hitSplash = motion(
  'Waterspraycopy',
  8,
  {
    splash: part(splash, at(0, TOP + 12))
      .on(1, 7)
      .keys([4, {}], [7, { scale: 0.4 }]),
  },
  { scripts: { 0: stop } },
);
const splashingSpray = motion('Waterspraytuto', 18, { splash: part(splash, at(0, TOP + 12)).on(1, 17), ...spraying });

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
