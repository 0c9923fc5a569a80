/** The wheel at the stall, and its close-up with the arrow along which it is spun. Both are placed about the hub. */
import {
  at,
  book,
  type Clip,
  centred,
  cue,
  each,
  inPass,
  type Key,
  motion,
  move,
  numbered,
  part,
  pic,
  type Spot,
  type Sym,
  shape,
  still,
  stop,
} from '../../core';
import { Blackpatch } from '../../widgets/dimmers';
import { evening } from '../../widgets/evening';
import { hitarea } from '../../widgets/hands';
import { Prizewheel, Prizewheelmove } from '../../widgets/prize-wheel';
import { prizePages } from './prizes';

/** The frame of a turn at which each field is under the marker. */
const FIELDS = { fr_1: 0, fr_8: 3, fr_7: 5, fr_6: 8, fr_5: 11, fr_4: 14, fr_3: 16, fr_2: 19 };
export type Field = keyof typeof FIELDS;

const TURN = 23;
const onHub = at(0, 0, 1.706);
const marker = pic('vnh', at(0, -210, 0.36, { pivot: [80.5, 99] }));

/** Between two fields a peg pushes the marker aside. */
const clatter = Array.from({ length: TURN }, (_, frame): [number, Partial<Spot>] => {
  const nextField = Object.values(FIELDS).find((field) => field >= frame) ?? TURN - 1;
  return [frame, { turn: [0, -26, -13][nextField - frame] }];
});

/** When it is stopped, the disc swings on a little and settles. */
const settlingDisc = motion(
  'settlingDisc',
  13,
  {
    disc: part(Prizewheel, onHub).keys([3, { turn: 15 }, 1], [8, { turn: -5 }, 0.5], [12, { turn: 0 }]),
  },
  { labels: { settle: 1 }, scripts: { 0: stop, 12: stop } },
);

const turning = {
  marker: marker.steps(...clatter),
  disc: part(settlingDisc, at(0, 0)).keys(
    ...[...Object.values(FIELDS), TURN - 1].map((frame, i) => [frame, { turn: 45 * i }] as const),
  ),
};

/** Stands at the field that it is sent to; when played, it turns on to its rest. */
const settlingWheel = motion('Prizewheelmovecopy3', TURN, turning, { labels: FIELDS, scripts: { 0: stop } });

/** Makes three full turns, and from then on tells of each field that comes under the marker. */
const spinningWheel = motion('Prizewheelmovecopy', TURN, turning, {
  labels: FIELDS,
  scripts: each(FIELDS, () => inPass(4, cue('fieldCame'))),
});

const onItsStand = <T extends Clip>(name: string, turned: Sym<T>) =>
  book(
    name,
    { atRest: { marker, disc: part(Prizewheelmove, onHub) }, turned: { innerMc: part(turned, at(0, 0)) } },
    { behind: { stand: pic('_514', at(-74, -210)), shadow: centred('_20', at(0, 344, [0.95, 0.5])) } },
  );

export const settlingWheelOnStand = onItsStand('PrizewheelAAAScopy2', settlingWheel);
const spinningWheelOnStand = onItsStand('PrizewheelAAAScopy', spinningWheel);

// ---- the prize under the marker leaps out of its field, in a burst of stars

/** How far it comes down from its field, clear of the marker. */
const DOWN = 58;

const leap = move(
  [0, 0],
  [0, { scale: 0.95, alpha: 0 }],
  [6, {}],
  [7, { scale: 1.2, y: 16, alpha: 1 }],
  [11, { scale: 2, y: DOWN }, 1],
  [14, { scale: 1.8 }],
  [20, {}],
  [25, { scale: 0.95, y: 0 }],
  [27, { alpha: 0 }],
);

/** Every other one flies further. */
const stars = Array.from({ length: 10 }, (_, i) => {
  const [far, scale] = i % 2 ? [135, 0.8] : [170, 1.1];
  return centred('wheelStar', at(0, -40, 0.2), move([0, 0], [0, { y: DOWN, turn: 36 * i + 18 }]))
    .keys([7, {}], [15, { y: -far, scale, turn: 70 }, 1], [24, { y: -far - 14, scale: 0, turn: 140 }])
    .on(7, 23);
});

const leapingPrize = book(
  'leapingPrize',
  prizePages((prize) => part(prize, at(0, 0))),
);

const prizeLeaps = motion(
  'prizeLeaps',
  28,
  {
    prize: part(leapingPrize, at(0, 0), leap),
    rosette: centred('prizeRosette', at(0, 0, 0.8), leap).keys([27, { turn: 40 }]),
    ...numbered('star', stars),
  },
  { labels: { leap: 1 }, scripts: { 0: stop, 27: stop } },
);

// ---- the arrow, clockwise down the large wheel's right side

const traceSpot = hitarea.copy('Symbol15_01');

/** An unseen spot on the arrow, so many degrees above the hub. It has room for a finger that strays, but no point is on all three. */
const spot = (degrees: number) =>
  part(traceSpot, at(240, 0, [180 / 44, 120 / 102]), move([0, 0], [0, { turn: -degrees }]));

const arrowHead = still('arroww12_01', { head: pic('_507', at(190, -8)) });
const glide = move([0, 0], [0, { turn: -44 }], [12, { turn: 0 }, 0.4]);
const behindTheHead = shape('M0 -1H320V-320H0Z', '#000', at(0, 0), glide);

const arrowToTrace = motion('arrow1copy2', 15, {
  hitA1: spot(47),
  hitA2: spot(24.4),
  hitA3: spot(1),
  head: part(arrowHead, at(0, 0), glide),
  body: pic('_508', at(104, -232)).inside(behindTheHead),
  way: pic('arrowWay', at(120, -220)),
});

// ---- the close-up, in the units of the stage

export const atTheStall = at(370, 252, 0.532);
const large = at(405, 279, 1.048);

const zooming = (far: Partial<Spot>, near: Partial<Spot>): Key<Partial<Spot>>[] => [
  [1, far],
  [9, near],
  [18, far],
];

export const Spinwheelzoom = motion(
  'Spinwheelzoom',
  19,
  {
    arr1: part(arrowToTrace, at(large.x, large.y)).on(9),
    won: part(prizeLeaps, at(0, -124), move([0, 0], ...zooming(atTheStall, large))).on(1, 18),
    prizeWheel: part(spinningWheelOnStand, atTheStall)
      .keys(...zooming(atTheStall, large))
      .on(1, 18),
    evening: evening('rosyEvening', large),
    veil: part(Blackpatch, at(400, 240))
      .keys(...zooming({ alpha: 0 }, { alpha: 0.809 }))
      .on(1, 18),
  },
  {
    labels: { zoomIn: 1, zoomOut: 10 },
    scripts: { 0: stop, 9: [stop, cue('zoomInDone')], 18: [stop, cue('zoomOutDone')] },
  },
);
