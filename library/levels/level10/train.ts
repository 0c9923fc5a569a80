/** The toy train and its two rides. All is placed in stage units, where the train stands at the platform. */
import {
  at,
  book,
  type Clip,
  centred,
  cue,
  held,
  hush,
  inStep,
  type Key,
  type Move,
  motion,
  move,
  type Part,
  type Parts,
  part,
  pic,
  type Script,
  type Spot,
  type Sym,
  shape,
  sound,
  still,
  stop,
} from '../../core';
import { purpleBalloon, redBalloon, yellowBalloon } from '../../widgets/fair';
import { Mc_TeddybearsofttoyS, trainSmoke } from '../../widgets/props';
import { grandpaInCarriage, mattInCarriage } from './family';
import { callsMatt, looksAtMatt, velkaAlone, velkaWithFamily } from './velka';

/** How far the near rail falls for each unit to the right, and its height at an x. */
const FALL = 0.24;
const railAt = (x: number) => 296 + FALL * x;

// ---- wheels

/** The frames in which a wheel turns once. The first ride is seven turns long, and so ends as it began. */
const TURN = 19;
const everyFrame = (spot: (angle: number) => Partial<Spot>) =>
  Array.from({ length: TURN }, (_, frame): Key<Partial<Spot>> => [frame, spot((2 * Math.PI * frame) / TURN)]);

const wheel = (x: number, radius: number) =>
  centred('trainWheel', at(x, -radius, radius / 42)).keys([TURN, { turn: 360 }]);

const crank = move([0, 0], ...everyFrame((angle) => ({ x: -13 * Math.sin(angle), y: 13 * Math.cos(angle) })));
const ROD = 'M25 -42L136 -29H210';
const PINS = 'M25 -42h.1M136 -29h.1M210 -29h.1';

const engineWheels = motion('engineWheels', TURN, {
  pins: shape(PINS, { stroke: '#FFD24A', width: 7 }, at(0, 0), crank),
  pinEdges: shape(PINS, { stroke: '#5B7290', width: 12 }, at(0, 0), crank),
  rod: shape(ROD, { stroke: '#E6EDF5', width: 4.6 }, at(0, 0), crank),
  rodEdge: shape(ROD, { stroke: '#5B7290', width: 8.4 }, at(0, 0), crank),
  rear: wheel(25, 42),
  middle: wheel(136, 29),
  front: wheel(210, 29),
});
const carriageWheels = motion('carriageWheels', TURN, { rear: wheel(-42, 27), front: wheel(42, 27) });

/** Wheels are put together flat, and slanted to stand on the rail. */
const onRail = (wheels: Sym, x: number, size: number) =>
  part(wheels, at(x, railAt(x), [0.905 * size, size], { skew: [0, 13.5] })).as(inStep());

/** A car bounces on its wheels, twice in a turn. */
const bounce = (height: number, sway: number) =>
  move([0, 0], ...everyFrame((angle) => ({ y: -height * Math.sin(angle) ** 2 + sway * Math.sin(2 * angle) })));
const [engine, first, second] = [bounce(2.2, 0), bounce(1, 1.2), bounce(1, -1.2)];

// ---- smoke and balloons

/** Every page has a train of its own. Smoke and balloons keep time with the one wind, and so go on where they were. */
const wind = motion('windAtTheStation', 180, {});
const inTheWind: Script = (clip) => {
  let holder = clip.parent;
  while (holder && !('wind' in holder)) holder = holder.parent;
  const frame = holder && (holder.wind as Clip).frame % clip.symbol.frames;
  if (frame) clip.playFrom(frame);
};

/** A puff swells out of the funnel, trails back and melts away. */
const puff = motion('trainPuff', 36, {
  puff: centred('trainPuff', at(0, 4, 0.16)).keys(
    [5, { x: -3, y: -20, scale: 0.5 }],
    [14, { x: -26, y: -52, scale: 0.74, turn: -8 }],
    [26, { x: -78, y: -88, scale: 0.98, turn: -16 }],
    [35, { x: -122, y: -108, scale: 1.12, turn: -22, alpha: 0 }],
  ),
});
const plume = motion(
  'plume',
  puff.frames,
  {
    ...Object.fromEntries([0, 9, 18, 27].map((age) => [`puff${age}`, part(puff, at(0, 0)).as(inStep(age))])),
    wisps: part(trainSmoke, at(0, 0, 1.728, { mirror: true, turn: -4, pivot: [-31.2, 14.2] })),
  },
  { scripts: { 0: inTheWind } },
);
const firstSmoke = motion(
  'firstSmoke',
  15,
  { plume: part(plume, at(0, 0, 0.1)).keys([14, { scale: 1 }, 0.6]) },
  { scripts: { 14: stop } },
);
const smokeHolder = book('Symbol19', { out: null, lit: part(firstSmoke, at(0, 0)) });
const atFunnel = at(610, 176);

/** A balloon sways about its middle; this keeps its end on the string. */
const onString = (balloon: Sym, x: number, y: number, turn: number) =>
  part(balloon, at(x, y, 1, { turn, pivot: [20, 67] }), move([0, 0], [15, { x: -3.2 }], [29, { x: 0 }])).as(inStep());

/** Tied at its origin. */
const bunch = motion(
  'mc_ballonsontrain',
  redBalloon.frames,
  {
    red: onString(redBalloon, 0, -108, 0),
    yellow: onString(yellowBalloon, -11, -86, -24),
    purple: onString(purpleBalloon, 11, -86, 24),
    strings: shape('M0 0Q-2 -60 0 -109M0 0Q0 -60 -11.4 -87M0 0Q0 -60 11.4 -87', { stroke: '#8A745C', width: 1.3 }),
  },
  { scripts: { 0: inTheWind } },
);

// ---- the train

const shadow = (x: number, length: number) =>
  centred('_441', at(x + 22, railAt(x) - 8, [length / 144, 0.7], { skew: [0, 13.5] }));

const guard = still('mc_murgud', { guard: pic('_538', at(632, 378)) });

/** To and fro about a point, once in a turn of the wheels. */
const rocking = (x: number, y: number, turn: number) =>
  move([x, y], ...everyFrame((angle) => ({ turn: turn * Math.sin(angle) })));
const rabbitSways = rocking(138, 240, 4);

/** The toys in it sway, and the rabbit waves, as long as the train rolls. */
const secondCarriage = motion('mc_secondcompartment', TURN, {
  nearSide: pic('_547', at(90, 204)),
  teddy: part(Mc_TeddybearsofttoyS, at(186, 228, 0.72, { turn: 4 }), rocking(184, 256, -7)),
  rabbit: pic('trainRabbit', at(110, 138, 0.92), rabbitSways),
  paw: pic('rabbitPaw', at(99, 191, 0.92), rocking(126, 220, 16), rabbitSways),
  farSide: pic('_546', at(90, 178)),
  balloons: part(bunch, at(106, 236, 0.56, { turn: -8 })),
});

/** From front to back, with whoever is in the engine and in the first carriage. It rolls as its frames go by. */
const train = <E extends Parts, C extends Parts>(name: string, inEngine: E, inCarriage: C) =>
  motion(name, TURN, {
    smoke: part(smokeHolder, atFunnel),
    engineWheels: onRail(engineWheels, 400, 1),
    lamp: pic('_542', at(634, 292), engine),
    frontPlate: pic('_541', at(608, 258), engine),
    funnel: pic('_539', at(570, 168), engine),
    guard: part(guard, at(0, 0), engine),
    engine: pic('_540', at(352, 200), engine),
    steeringWheel: pic('steeringWheel', at(432, 230), engine),
    ...inEngine,
    frontBalloons: part(bunch, at(672, 322, 0.86, { turn: 7 }), engine),
    engineFarSide: pic('_543', at(356, 204), engine),
    coupling: pic('Bitmap10', at(346, 318)),
    firstWheels: onRail(carriageWheels, 278, 0.86),
    nearSide: pic('_544', at(212, 216), first),
    ...inCarriage,
    farSide: pic('_545', at(212, 188), first),
    middleBalloons: part(bunch, at(350, 258, 0.74, { turn: -1 }), first),
    secondWheels: onRail(carriageWheels, 148, 0.74),
    secondCarriage: part(secondCarriage, at(0, 0), second).as(inStep()),
    engineShadow: shadow(520, 400),
    firstShadow: shadow(278, 190),
    secondShadow: shadow(148, 160),
  });

/** The riders' legs end at the floor. */
const aboveFloor = shape('M100 0H560V366L100 262Z', '#000');
const riding = <T extends Clip>(rider: Sym<T>, spot: Spot, car: Move): Part<T> =>
  part(rider, spot, car).inside(aboveFloor);
const driving = <T extends Clip>(velka: Sym<T>) => riding(velka, at(432, 212, 0.41, { mirror: true }), engine);

const emptyTrain = train('mc_trainmovecopy', {}, {});
const velkasTrain = train('mc_trainmovecopy2', { velka2: driving(velkaAlone) }, {});
const familyTrain = train(
  'mc_trainmove',
  { velka1: driving(velkaWithFamily), puffing: part(plume, atFunnel) },
  {
    // on Grandpa's lap: beside him he would hide his far arm
    matt1: riding(mattInCarriage, at(296, 240, 0.29, { turn: 87.5 }), first),
    grandpa1: riding(grandpaInCarriage, at(283, 240, 0.93), first),
  },
);

// ---- the rides

const along = (x: number, scale: number) => ({ x, y: FALL * x, scale });

/** Along the rail and out at the right, coming nearer; then in from far away on the left, and home. */
const ride = <T extends Clip>(train: Sym<T>, leaves: number, gone: number, home: number) =>
  part(
    train,
    at(0, 0),
    move(
      [413, railAt(413)],
      [leaves, {}],
      [gone, along(1090, 1.92)],
      [gone + 1, along(-610, 0.565)],
      [home, along(0, 1)],
    ),
  ).as([0, held(0)], [leaves, inStep()]);

const departs = [sound('trainSound'), sound('trainAirRelease')];
const arrives = [stop, hush('trainSND'), cue('trainCame')];
const lightsSmoke: Script = (clip) => (clip as ReturnType<typeof velkasRide.create>).trainMc.smoke.stopAt('lit');

const velkasRide = motion(
  'mc_trainvelkacopy',
  134,
  { trainMc: ride(velkasTrain, 0, 72, 133) },
  { scripts: { 0: stop, 1: [...departs, lightsSmoke], 133: arrives } },
);
const familyRide = motion(
  'mc_trainvelka',
  185,
  { trainMc1: ride(familyTrain, 9, 89, 184) },
  { scripts: { 0: stop, 1: departs, 184: arrives } },
);

const standing = (train: Sym) => part(train, at(0, 0)).held(0);

export const toyTrain = book(
  'Mc_TrainS',
  {
    empty: part(still('mc_traincopy', { train: standing(emptyTrain) }), at(0, 0)),
    withVelka: { innerTrain: part(velkasRide, at(0, 0)) },
    withFamily: { innerTrain1: part(familyRide, at(0, 0)) },
    velkaCalls: standing(train('trainWithVelkaCalling', { velka: driving(callsMatt) }, {})),
    velkaWaits: standing(train('trainWithVelkaWaiting', { velka: driving(looksAtMatt) }, {})),
  },
  { front: { wind: part(wind, at(0, 0)) } },
);
