/** The mallet on its stand: it waits, or strikes the pad with one of five strengths. Its origin is the axle. */
import {
  at,
  book,
  type Clip,
  cue,
  here,
  type Key,
  leaf,
  motion,
  move,
  numbered,
  part,
  pic,
  type Spot,
  sound,
  still,
  stop,
  turned,
} from '../../core';
import { impactFlare, sparks } from './tower';

export const axle = at(549, 375);
/** Where its head comes down. */
const PAD = [-169, 17] as const;

/** Degrees: lying on the pad, lifted clear of the puck to wait, and at the top of its rocking. */
const DOWN = { turn: -0.3 };
const LIFTED = { turn: 31 };
const ROCKED = { turn: 36 };

const mallet = still('mc_hammer', { picture: pic('_520', at(-196, -28)) });
const stand = pic('malletStand', at(-54, -18));
const shadow = part(leaf('mc_shadowhammer', '_20', at(0, 0, [0.24, 0.14], { alpha: 0.6 })), at(PAD[0], PAD[1] - 1));

const waiting = (...swing: Key<Partial<Spot>>[]) => ({ mallet: part(mallet, at(0, 0)).keys(...swing), shadow, stand });

export const idleHammer = motion(
  'Mc_Hammerhitpadcopy',
  24,
  waiting([0, DOWN], [9, LIFTED], [16, ROCKED], [23, LIFTED]),
  {
    labels: { fr_loop: 9 },
    scripts: { 0: stop, 23: (clip) => clip.playFrom('fr_loop') },
  },
);

export const rockingHammer = motion('Mc_Hammerhitpadtuto', 15, waiting([0, LIFTED], [7, ROCKED], [14, LIFTED]), {
  labels: { fr_loop: 0 },
});

/** All numbers but the angles are frames. */
interface Blow {
  lift: [frame: number, angle: number][];
  /** Its sound begins with the rush through the air. */
  heard: number;
  impact: number;
  bounce: [frame: number, angle: number];
  rests: number;
  last: number;
}

const SPRAY = [-64, -84, 64, 84, -40, -22, 40, 22];

/** The harder the blow, the more it gathers speed and the more stars fly. */
function strike(name: string, strength: number, { lift, heard, impact, bounce, rests, last }: Blow) {
  const [top] = lift.at(-1)!;
  const swing = move(
    [0, 0],
    [0, LIFTED],
    ...turned(lift),
    [impact, DOWN, strength >= 3 ? -0.5 : 0],
    [bounce[0], { turn: bounce[1] }, 1],
    [rests, DOWN, -0.8],
  );
  const size = 0.6 + strength / 8;
  const bang = move(
    [0, 0],
    [0, { x: PAD[0], y: PAD[1], scale: 0.7 * size }],
    [impact, {}],
    [impact + 2, { scale: size }],
    [impact + 4, { scale: 0.4 * size }],
  );
  const full = { scale: 1, alpha: 1 };
  return motion(
    name,
    last + 1,
    {
      ...sparks(...PAD, SPRAY.slice(0, 4 * Math.floor(strength / 2)), 45 + 19 * strength, [
        impact,
        Math.min(impact + 14, last - 1),
      ]),
      mallet: part(mallet, at(0, 0), swing),
      rush: pic('malletRush', at(-196, -116, 1, { alpha: 0 }), swing)
        .keys([top + 2, {}], [impact - 1, { alpha: Math.min(strength / 3, 1) }])
        .on(top + 2, impact - 1),
      bang: pic('malletBang', at(-64, -52), bang).on(impact, impact + 4),
      flare: part(impactFlare, at(...PAD, [0.7, 1.2])).on(impact, last),
      shadow: shadow.keys(
        [Math.min(top, 10), { scale: 0.64, alpha: 0 }],
        [Math.max(impact - 5, top + 3), {}],
        [impact, full],
        [bounce[0], { scale: 0.87, alpha: 0.6 }],
        [rests, full],
      ),
      stand,
    },
    { scripts: { [heard]: sound('hammerHit'), [last]: [stop, cue('hammerDone')] } },
  );
}

// biome-ignore format: a table
export const strikes = [
  strike('Mc_Hammerhitpadcopy2', 0, { lift: [[4, 33]],              heard: 0,  impact: 9,  bounce: [16, 9],    rests: 21, last: 24 }),
  strike('Mc_Hammerhitpadcopy3', 1, { lift: [[6, 42]],              heard: 5,  impact: 13, bounce: [19, 15.4], rests: 23, last: 28 }),
  strike('Mc_Hammerhitpadcopy4', 2, { lift: [[14, 52]],             heard: 19, impact: 23, bounce: [29, 15.4], rests: 33, last: 35 }),
  strike('Mc_Hammerhitpadcopy5', 3, { lift: [[15, 61]],             heard: 20, impact: 24, bounce: [30, 15.4], rests: 34, last: 36 }),
  strike('Mc_Hammerhitpad',      4, { lift: [[15, 58], [20, 70]], heard: 27, impact: 29, bounce: [35, 15.4], rests: 39, last: 41 }),
  strike('Mc_Hammerhitpadcopy6', 5, { lift: [[15, 66], [20, 84]], heard: 24, impact: 29, bounce: [35, 15.4], rests: 39, last: 41 }),
] as const;

export const hammer = book('Symbol12', {
  idle: { innerHammer: part(idleHammer, at(0, 0)) },
  ...numbered('strength', strikes.map(here<Clip>)),
});
/** Its page for a blow of this strength. */
export const blowFrame = (strength: number) => strength + 1;
