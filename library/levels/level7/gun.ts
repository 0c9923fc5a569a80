/** The water gun, its jet, and the puddle of what misses. */
import {
  at,
  centred,
  inStep,
  leaf,
  motion,
  type Parts,
  type PictureId,
  part,
  pic,
  shape,
  still,
  stop,
} from '../../core';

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

/** A drop at the nozzle; the jet rises, stands in the joker's mouth, and falls back. */
const LENGTHS = [4, 16, 29, 42, 54, 66, 77, 87, 95, 97, 94, 97, 95, 97, 94, 66, 34, 4];

/** Drops fly ahead of a jet that is short, so that the water always reaches the joker. */
const drops = (length: number, frame: number) =>
  [0, 1, 2, 3]
    .map((i) => [i % 2 ? 2 : -2, 12 + i * 22 + ((frame * 9) % 22)] as const)
    .filter(([, height]) => frame > 0 && height > length + 14)
    .map(([x, height]) => `M${x} ${NOZZLE - height + 8}l-3.5-7a4 4 0 1 1 7 0Z`)
    .join('');

const jet: Parts = Object.fromEntries(
  LENGTHS.flatMap((length, frame) => [
    [`gleam${frame}`, shape(stream(length, 2, frame), '#FFFFFFCC', at(-1, 0)).on(frame)],
    [`jet${frame}`, shape(stream(length, 8.5, frame) + drops(length, frame), WATER).on(frame)],
  ]),
);

const spray = motion('Waterspray', 18, jet, { scripts: { 0: stop, 17: (clip) => clip.playFrom(1) } });

/** The splash in the joker's mouth: seven frames, from a frame on. */
const splash = (from: number) => {
  const crown = (id: PictureId, y: number, scale: number) => centred(id, at(0, y, scale));
  return {
    spurt: crown('_347', -46, 0.4).on(from, from + 1),
    crown: crown('_348', -49, 0.38).on(from + 2, from + 3),
    wideCrown: crown('_349', -52, 0.42).on(from + 4, from + 5),
    drops: crown('_350', -52, 0.2).on(from + 6),
  };
};

const hitSplash = motion('Waterspraycopy', 8, splash(1), { scripts: { 0: stop } });
const splashingSpray = motion('Waterspraytuto', 18, { ...splash(10), ...jet });

// ---- the gun

const screw = leaf('mc_machingunbuton', '_488');

const pieces = {
  body: pic('_489', at(-44, -59, 0.445)),
  leftScrew: part(screw, at(-19, 29)),
  rightScrew: part(screw, at(19, 29, 1, { mirror: true })),
  plate: part(leaf('plateongun', '_490'), at(0, 31.1)),
  hose: pic('_491', at(36, 10, 0.445)),
  shadow: centred('_441', at(6, 36, [0.52, 0.3])),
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
