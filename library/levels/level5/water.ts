/** The water balloon, its burst, and what the water does to whoever sits below. */
import {
  at,
  book,
  centred,
  held,
  inStep,
  leaf,
  motion,
  numbered,
  type Parts,
  part,
  pic,
  type Spot,
  stop,
} from '../../core';
import { splashall, waterBalloonBlast } from '../../widgets/props';

/** Where the balloon hangs on the stage. */
export const balloonPlace = at(160.7, 98.8, 1.103);

const whole = pic('_333', at(23.6, 30.9, [0.445, 0.371], { turn: 180 }));

const pop = motion('mc_balloons_waterburst', 10, {
  scraps: part(waterBalloonBlast, at(0, 4, 1.5))
    .as([1, inStep(0, 'once')])
    .on(1, 6)
    .keys([3, { scale: 1.7 }], [4, { scale: 1.3 }], [7, { y: 14, scale: 1.5, alpha: 0 }]),
  balloon: whole.on(0),
});

const STREAM = { x: 0, y: 14, pivot: [30, 0] } as const;

/** Its first frame is the whole balloon. Five frames later the water has fallen as far as a head. */
export const burst = motion('Mc_Waterbolloonburst', 18, {
  pop: part(pop, at(0, 0)).as(inStep(0, 'once')),
  spurt1: centred('_347', at(0, -14, 0.6)).on(2),
  spurt2: centred('_348', at(0, -18, 0.6)).on(3),
  spurt3: centred('_349', at(0, -18, 0.62)).on(4),
  spurt4: centred('_350', at(0, -20, [0.55, 0.36])).on(5),
  round: centred('_351', at(0, 10, [0.62, 0.44], { turn: 180 })).on(1),
  sagging: centred('_352', at(0, 24, [0.6, 0.52], { turn: 180 }))
    .on(2, 3)
    .steps([3, { y: 42 }]),
  falling: centred('_353', at(0, 62, 0.56, { turn: 180 }))
    .on(4, 5)
    .steps([5, { y: 84 }]),
  stream: pic('dunkStream', { ...STREAM, scale: [1, 0.3] })
    .on(3, 16)
    .keys([3, {}], [6, { scale: 1 }], [10, { scale: [1.15, 1] }], [17, { y: 165, scale: [0.5, 0.1] }, -0.6]),
});

export const waterBalloon = book('Mc_Pitchburstballoon', { whole, gone: null, bursting: part(burst, at(0, 0)) });

/** The crown that the water raises where it lands. */
export const crown = motion(
  'mc_watersplash',
  10,
  Object.fromEntries(
    (['Bitmap17', 'Bitmap18', 'Bitmap19', 'Bitmap20', 'Bitmap21', 'Bitmap22', 'Bitmap23', 'Bitmap24'] as const).map(
      (id, frame) => [id, pic(id, at(-80, -66)).on(frame)],
    ),
  ),
);

export const puddlePlace = at(160, 441.5, 1.104);
export const puddle = motion(
  'water1',
  15,
  {
    water: part(leaf('tytytyt', '_386', at(0, 0)), at(0, 0, 0.5, { alpha: 0 })).keys(
      [3, { scale: 0.8, alpha: 1 }],
      [14, { scale: [1.09, 1.12] }, 1],
    ),
  },
  { scripts: { 0: stop, 14: stop } },
);

// ---- the drench, in the units of the stage and about the top of the hood

/** A drop that is thrown sideways and up, and falls head first. */
const thrown = (sideways: number, up: number, start: number, size: number) =>
  centred('dunkDrop', at(0, 0, size))
    .on(start + 2, start + 14)
    .steps(
      ...Array.from({ length: 15 }, (_, age): [number, Partial<Spot>] => [
        start + age,
        {
          x: sideways * (age + 3),
          y: 1.3 * age ** 2 - up * age,
          turn: (-Math.atan2(sideways, 2.6 * age - up) * 180) / Math.PI,
          alpha: Math.min(1, (15 - age) / 3),
        },
      ]),
    );

const shower = motion('dunkShower', 22, {
  ...numbered(
    'drop',
    [5, -6.5, 7.5, -4.5, 6, -7, 4.2, -5.4, 6.8, -6, 5.2, -4].map((sideways, i) =>
      thrown(sideways, 4 + ((i * 5) % 9), i >> 1, 0.8 + (i % 3) * 0.2),
    ),
  ),
  crown: part(crown, at(0, 2)).held(
    [0, 0],
    [1, 1],
    [2, 2],
    [3, 3],
    [4, 4],
    [5, 2],
    [6, 3],
    [7, 4],
    [8, 3],
    [9, 5],
    [10, 6],
    [11, 7],
    [12, 8],
  ),
  cascade: pic('dunkCascade', at(0, 0, [0.6, 0.2], { pivot: [72, 8] }))
    .on(1, 9)
    .keys([1, {}], [3, { scale: [0.92, 0.6] }], [7, { scale: 1 }], [9, { scale: [1.04, 1.1] }]),
});

/** The height on the stage at which water meets the pool. */
const POOL = 442;

/**
 * The layers of a drench, for a pose whose origin lies at `place` on the stage: its own balloon hangs exactly on the
 * scene's, bursts at frame `pops` and pours on a hood whose top is at y `hood` of the stage.
 */
export function drench(place: { x: number; y: number; scale: number }, pops: number, hood: number, width = 1) {
  const inPose = (x: number, y: number, wide: number, high = wide) =>
    at((x - place.x) / place.scale, (y - place.y) / place.scale, [wide / place.scale, high / place.scale]);
  const lands = pops + 5;
  const { x, y } = balloonPlace;
  /** The sheet of water leaves the hood, drops down one side and splashes into the pool. */
  const runOff = (side: -1 | 1) => {
    const beside = x + side * 58 * width;
    return {
      [`gush${side}`]: pic('dunkGush', { ...inPose(beside, hood + 160, 1, 1.25), pivot: [18, 112] })
        .on(lands + 10, lands + 13)
        .keys([lands + 10, {}], [lands + 12, inPose(beside, POOL, 1)], [lands + 13, inPose(beside, POOL, 1.1, 0.45)]),
      [`plop${side}`]: part(crown, inPose(beside, POOL - 4, 0.55))
        .held(...[0, 1, 3, 5, 6, 7].map((page, i): [number, number] => [lands + 12 + i, page]))
        .on(lands + 12, lands + 19),
    };
  };
  return {
    front: {
      shower: part(shower, inPose(x, hood, width, 1))
        .as([lands, inStep(0, 'once')])
        .on(lands, lands + 21),
      ...runOff(-1),
      ...runOff(1),
    } satisfies Parts,
    behind: {
      balloon: part(burst, inPose(x, y, 1.103)).as([0, held(0)], [pops, inStep(1, 'once')]),
      splashdrop: part(splashall, inPose(x, hood + 20, 0.3))
        .on(lands + 2, lands + 10)
        .keys(
          [lands + 2, {}],
          [lands + 8, inPose(x, hood + 40, 1.05), 1],
          [lands + 11, { ...inPose(x, hood + 56, 1.12), alpha: 0 }, -1],
        ),
    } satisfies Parts,
  };
}

const drip = (x: number, y: number, start: number) =>
  centred('dunkDrop', at(x, y, 0.2))
    .on(start, start + 11)
    .keys(
      [start, {}],
      [start + 4, { y: y + 4, scale: 0.8 }],
      [start + 9, { y: y + 30 }, -1],
      [start + 12, { y: y + 62, alpha: 0 }],
    );

/** Afterwards hood and hem go on dripping. About the seat of the chair. */
export const dripping = motion('dunkDrips', 24, {
  hoodLeft: drip(-44, -104, 0),
  hoodRight: drip(45, -100, 9),
  hemLeft: drip(-48, 4, 12),
  hemRight: drip(46, 4, 4),
});
