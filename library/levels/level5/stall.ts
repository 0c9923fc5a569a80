/** The booth, and the lever whose target sets its sharp end on the balloon. */
import {
  at,
  book,
  centred,
  cue,
  free,
  inStep,
  leaf,
  type Move,
  motion,
  move,
  part,
  pic,
  shape,
  sound,
  still,
  stop,
  text,
  UNSEEN,
} from '../../core';
import { purpleBalloon, redBalloon, yellowBalloon } from '../../widgets/fair';
import { flare } from '../../widgets/glows';

const disc = leaf('mc_pointereggf', '_421', at(0, 0));

const wobblingDisc = motion(
  'mc_ballpointer',
  17,
  {
    disc: part(disc, at(0, 0)).keys([4, { scale: 0.91 }], [8, { scale: 1 }], [12, { scale: 0.95 }], [16, { scale: 1 }]),
  },
  { scripts: { 0: sound('giftAdd3'), 4: sound('shake'), 16: stop } },
);
const hitGlow = flare('glow_Starballthrow', [1.1, 1.1], stop, cue('ringDone'));

const rod = pic('_422', at(-176, -14));
const onRod = at(133, 0);

/** The lever dips its sharp end and jabs it up into the balloon, which bursts at frame `pricks`. */
const jabbing = (pricks: number) =>
  move(
    [0, 0],
    [0, {}],
    [Math.floor(pricks * 0.7), { turn: -9 }, 1],
    [pricks, { turn: 2.5 }, -1],
    [pricks + 4, { turn: -1 }],
    [pricks + 7, { turn: 0 }],
  );
const struck = (name: string, run: typeof free, jab: Move) =>
  motion(
    name,
    21,
    { flare: part(hitGlow, onRod, jab).as(run), disc: part(wobblingDisc, onRod, jab).as(run), rod: rod.moved(jab) },
    { scripts: { 20: stop } },
  );
/** In the demonstration it is quicker, makes no sound and tells nobody. */
export const silentlyStruck = struck('silentlyStruckLever', inStep(0, 'once'), jabbing(2));

export const needle = book('mc_needle', {
  still: { disc: part(disc, onRod), rod },
  hit: part(struck('struckLever', free, jabbing(13)), at(0, 0)),
});
export const needlePlace = at(317.7, 218.1, 1.104, { turn: 34.2 });

export const hitCircle = still('hitCircle', {
  disc: shape('M-34.6 0a34.6 34.6 0 1 0 69.2 0a34.6 34.6 0 1 0 -69.2 0Z', UNSEEN),
});

// ---- what never moves, in the units of the stage

const tied = (turn: number, size: number) => at(0, 0, size, { turn, pivot: [20, 68] });
const bunch = still('mc_ballons', {
  red: part(redBalloon, tied(4, 1)),
  yellow: part(yellowBalloon, tied(40, 1.05)),
  purple: part(purpleBalloon, tied(76, 0.95)),
});

const pole = still('mc_standstick', { pole: pic('_601', at(-10, 48)) });

export const booth = still('dunkBooth', {
  title: text('Pitch-a-burst', { size: 21, colour: '#1E2A5A' }, at(358, 27)),
  sign: pic('Bitmap653543', at(240, 2)),
  bunch: part(bunch, at(506, 82)),
  valance: pic('Bitmap12', at(28, 32)),
  ringBack: pic('_426', at(124, 80)),
  arm: pic('Bitmap16', at(188, 82)),
  leftPole: part(pole, at(44, 0)),
  rightPole: part(pole, at(500, 0)),
  counter: pic('_600', at(316, 358)),
  cloth: pic('jkioioio', at(306, 48)),
  wall: pic('Bitmap11', at(40, 48)),
});
export const fair = pic('hjhj', at(0, 0));
export const chairPlace = at(159.8, 359.2, 1.104);
export const pool = pic('jll', at(48, 406));

/** What holds the balloon from the front. */
export const cradle = still('dunkCradle', {
  ringFront: pic('_424', at(124, 86)),
  net: pic('_354', at(128.9, 91, [0.639, 0.724])),
});

export const pebble = still('ccaCc', { pebble: centred('_371', at(0, 0, [1.516, 1.35], { turn: 6 })) });
