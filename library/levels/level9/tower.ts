/** The giraffe with the rail up its neck, its puck and its bell. Units are the stage's, with x counted from the rail. */
import {
  again,
  at,
  book,
  centred,
  cue,
  leaf,
  motion,
  numbered,
  type Parts,
  part,
  pic,
  still,
  stop,
  text,
} from '../../core';
import { flare } from '../../widgets/glows';

/** Where the rail stands on the stage. */
export const RAIL = 380;
/** The middle of the prize's shelf. */
export const SHELF_X = -74;

/** The height of the lamp of each strength; the puck needs ten frames from one to the next. */
const LAMPS = [299, 266, 234, 201, 169];
const LAMPS_X = -35;
export const puckFrame = (strength: number) => 10 * strength;

export const impactFlare = flare('glow_Starballthrowcopy', [1.41, 0.49], stop);

const SPARKS = ['goldSpark', 'pinkSpark', 'blueSpark'] as const;

/** Stars that spring from a point in these directions (0 is up), and dwindle, between two frames. */
export const sparks = (x: number, y: number, angles: number[], reach: number, [from, to]: [number, number]): Parts =>
  numbered(
    'spark',
    angles.map((angle, i) => {
      const radians = (angle * Math.PI) / 180;
      const far = reach * (i % 2 ? 0.75 : 1);
      const out = (share: number) => ({
        x: x + Math.sin(radians) * far * share,
        y: y - Math.cos(radians) * far * share,
        turn: angle * share,
      });
      const size = Math.min(reach / 110, 1.1) * (i % 2 ? 0.9 : 1.25);
      return centred(SPARKS[i % SPARKS.length]!, { ...out(0.4), scale: size / 2 })
        .keys([from, {}], [(from + to) / 2, { ...out(0.85), scale: size }, 0.6], [to, { ...out(1), scale: size / 6 }])
        .on(from, to);
    }),
  );

// ---- what the tower does when the puck is at the bell

const BELL = 154;
const AROUND = [50, 72, 94, 116, 138, 160, -160, -138, -116, -94, -72, -50];

const starBurst = motion('strikerStarBurst', 24, sparks(0, BELL, AROUND, 190, [0, 22]), { scripts: { 23: stop } });
const starShower = motion(
  'strikerStars',
  15,
  { first: part(starBurst, at(0, 0)), second: part(starBurst, at(0, 0, 1, { mirror: true })).on(14) },
  { scripts: { 14: stop } },
);

const boardLights = motion('strikerLights', 14, {
  lights: pic('boardLights', at(-116, 46)).keys([7, { alpha: 0.2 }], [14, { alpha: 1 }]),
});

const face = (picture: 'giraffeBlinks' | 'giraffeWonders' | 'giraffeLaughs') => pic(picture, at(-32, 58));

// ---- the puck

const puck = leaf('mc_ringr', '_522', at(0, 0));
const FOOT = 330;
/** The frame at which it meets the bell. */
export const AT_BELL = 45;

const restingPuck = still('mc_ringer', { puck: part(puck, at(0, FOOT)) });

/** It lights each lamp that it reaches, to the giraffe's wonder. The rules stop it on its way up, and never let it fall. */
export const risingPuck = motion(
  'mc_ringercopy',
  92,
  {
    wonder: face('giraffeWonders').on(1, AT_BELL - 1),
    laugh: face('giraffeLaughs').on(AT_BELL, 50),
    stars: part(starShower, at(0, 0)).on(AT_BELL, 50),
    puck: part(puck, at(0, FOOT)).keys(
      ...LAMPS.slice(0, -1).map((y, i) => [puckFrame(i + 1), { y }] as const),
      [AT_BELL, { y: 173 }],
      [50, { y: 178 }],
      [84, { y: FOOT + 1 }, -0.5],
      [88, { y: FOOT - 1 }, 0.5],
      [91, { y: FOOT }],
    ),
    ...numbered(
      'light',
      LAMPS.map((y, i) => centred('lampLight', at(LAMPS_X, y)).on(Math.min(puckFrame(i + 1) - 1, AT_BELL), 50)),
    ),
    lights: part(boardLights, at(0, 0)).on(AT_BELL, 50),
  },
  { labels: { end: 50 }, scripts: { 0: stop, end: stop } },
);

// ---- the bell

const bell = still('mc_bell', { bell: centred('_523', at(0, 0)), shadow: centred('_20', at(1, 6, [0.2, 0.65])) });
const soundWave = leaf('mc_soundvave', '_524', at(0, 0));
const wave = (from: number) =>
  part(soundWave, at(0, BELL, 0.55))
    .keys([from, {}], [from + 3, { scale: 0.8 }], [from + 6, { scale: 1.05, alpha: 0 }])
    .on(Math.max(from, 1), 8);

const restingBell = still('mc_bellmovement', { bell: part(bell, at(0, BELL)) });

/** It swings and rings four times. */
export const ringingBell = motion(
  'mc_bellmovementcopy',
  9,
  {
    bell: part(bell, at(0, BELL)).keys(
      [2, { turn: 20 }],
      [4, { turn: 0, scale: 1.2 }],
      [6, { turn: -20 }],
      [8, { turn: 0, scale: 1 }],
    ),
    firstWave: wave(0),
    secondWave: wave(2),
    flare: part(impactFlare, at(0, BELL, [0.71, 2])).on(1, 8),
  },
  { scripts: { 0: stop, 8: again(1, 4, stop, cue('bellDone')) } },
);

// ---- the tower

const giraffe = still('mc_jyraf', { picture: pic('_525', at(-84, 46)) });
const blink = motion('giraffeBlink', 85, { shut: face('giraffeBlinks').on(60, 63) });
const painting = still('mc_drawing', { picture: pic('_526', at(-96, 64)) });

export const tower = still('strikerTower', {
  ...numbered(
    'mark',
    LAMPS.map((y, i) => text(`${i + 1}`, { size: 15, colour: '#FFFFFF' }, at(LAMPS_X, y + 0.5))),
  ),
  lamps: pic('strengthLamps', at(-50, 154)),
  win: text('WIN', { size: 15, colour: '#7E3490' }, at(SHELF_X, 150.5)),
  shelf: pic('prizeShelf', at(SHELF_X - 43, 65)),
  pad: pic('strikePad', at(-40, 380)),
  rail: pic('_528', at(-9, 150)),
  blink: part(blink, at(0, 0)),
  giraffe: part(giraffe, at(0, 0)),
  foot: pic('_527', at(-134, 356)),
  painting: part(painting, at(0, 0)),
  board: pic('Bitmap9', at(-112, 48)),
  shadow: centred('_20', at(0, 420, [1.5, 0.5])),
});

export const striker = book(
  'mc_striker',
  {
    idle: { restingPuck: part(restingPuck, at(0, 0)), restingBell: part(restingBell, at(0, 0)) },
    struck: { mc: part(risingPuck, at(0, 0)), bell: part(ringingBell, at(0, 0)) },
  },
  { behind: { tower: part(tower, at(0, 0)) } },
);
