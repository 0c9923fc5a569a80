/**
 * The yellow balloon on the joker's cap: how it fills, and how it bursts. His eyes are here too, since they show how it
 * goes with the balloon. All of it stands about the balloon's neck.
 */
import {
  at,
  centred,
  cue,
  inStep,
  type Key,
  motion,
  move,
  type Parts,
  type PictureId,
  part,
  pic,
  type Spot,
  shape,
  sound,
  still,
  stop,
} from '../../core';
import { splashall } from '../../widgets/props';
import { WATER } from './gun';

/** The middle of the full balloon. */
const MIDDLE = -48;

const eyes = (id: PictureId) => pic(id, at(-32, 47));

const merryEyes = motion('jokerMerryEyes', 60, {
  open: eyes('jokerMerry').on(0, 47),
  laughing: eyes('jokerLaughs').on(48, 59),
});

/** Once he has had a taste of the water, he hardly stops laughing. */
const tickledEyes = motion('jokerTickledEyes', 60, {
  laughing: eyes('jokerLaughs').on(0, 43),
  winking: eyes('jokerWinks').on(44, 59),
});

// ---- it bursts

const flash = motion('balloonblastyellow', 6, {
  star: centred('_211', at(0, 0, 0.6))
    .on(0, 1)
    .keys([1, { scale: 0.78 }]),
  rays: centred('_212', at(0, 0, 0.5))
    .on(2, 5)
    .keys([2, {}], [5, { scale: 0.6, turn: 12 }]),
});

const wholeBalloon = still('ghghballoon', { balloon: pic('_505', at(-48, -93, 0.5)) });

const popping = motion('mc_balloons_waterburstyellow', 10, {
  whole: part(wholeBalloon, at(0, 0)).on(0),
  flash: part(flash, at(0, MIDDLE, 2.2))
    .as([1, inStep(0, 'once')])
    .on(1, 6)
    .keys([3, { scale: 2.6 }], [4, {}], [7, { scale: 0.6 }]),
});

/** Things that the burst throws out all round, each at its angle from straight up and so far; then they fall. */
const thrown = (id: 'flyingDrop' | 'yellowScrap', spin: number, throws: [angle: number, far: number][]): Parts =>
  Object.fromEntries(
    throws.map(([angle, far], i) => {
      const [x, y] = [Math.sin((angle * Math.PI) / 180), -Math.cos((angle * Math.PI) / 180)];
      const side = Math.sign(angle);
      const falling = move([0, 0], [2, {}], [17, { y: 120 }, -1]);
      const fading = move([0, 0], [14, {}], [17, { alpha: 0 }]);
      const thing = centred(
        id,
        at(x * 34, MIDDLE + y * 38, 0.8 + (i % 3) * 0.15, { turn: angle - side * 180 }),
        falling,
        fading,
      );
      const out = { x: x * far, y: MIDDLE + y * far, turn: side * spin };
      return [`${id}${i}`, thing.on(1, 16).keys([1, {}], [17, out, 1])];
    }),
  );

/** The last of the water runs down over the joker's cap and beside his eyes. */
const RUNNING_DOWN = `M-40 0C-36-22 36-22 40 0C42 12 47 24 46 40C45 50 35 50 35 40V14C35 5 26 5 26 9C26 15 17 15 17 9
  C17 3 5 3 5 11V22C5 30-5 30-5 22V11C-5 3-16 3-16 8C-16 14-25 14-25 9C-25 4-34 5-34 14V46C-34 56-45 56-45 46C-46 26-42 12-40 0Z`;

const burst = motion(
  'Mc_WaterbolloonburstYellow',
  19,
  {
    ...thrown('yellowScrap', 260, [
      [-128, 120],
      [-76, 150],
      [-24, 105],
      [32, 112],
      [84, 146],
      [136, 116],
    ]),
    ...thrown('flyingDrop', 0, [
      [-100, 128],
      [-58, 124],
      [-42, 150],
      [-8, 84],
      [14, 100],
      [50, 146],
      [66, 112],
      [108, 132],
    ]),
    splashdrop: part(splashall, at(0, 26, [0.32, 0.16]))
      .on(5, 16)
      .keys(
        [5, {}],
        [10, { y: 8, scale: [0.72, 0.56] }, 1],
        [14, { y: 14, scale: [0.78, 0.48] }],
        [17, { y: 22, scale: [0.8, 0.3], alpha: 0 }],
      ),
    ball: centred('Bitmap8', at(0, MIDDLE, 1.6)).on(1),
    drop: centred('_352', at(0, -36, [0.8, 0.62]))
      .on(2, 3)
      .steps([3, { y: -20 }]),
    ragged: centred('_353', at(0, 2, [0.8, 0.62]))
      .on(4, 5)
      .steps([5, { y: 24 }]),
    spurt: centred('_347', at(0, -14, 0.7, { turn: 180 })).on(2),
    crown: centred('_348', at(0, -6, 0.85, { turn: 180 })).on(3),
    wideCrown: centred('_349', at(0, 6, [1, 0.8], { turn: 180 })).on(4),
    drops: centred('_350', at(0, 34, [0.8, 0.55], { turn: 180 })).on(5),
    runningDown: shape(RUNNING_DOWN, WATER, at(0, 30, [0.8, 0.5]))
      .on(6, 16)
      .keys([6, {}], [10, { y: 40, scale: 1 }], [14, { y: 42, scale: [1.04, 1.2] }], [17, { y: 46, alpha: 0 }]),
    popping: part(popping, at(0, 0)).as(inStep(0, 'once')),
    amazed: eyes('jokerAmazed').on(0, 5),
    laughing: eyes('jokerLaughs').on(6, 18),
  },
  { scripts: { 0: sound('ballonPop'), 4: sound('splash2'), 7: cue('toyPlay'), 12: cue('visibleWater'), 18: stop } },
);

// ---- it fills

const [WIDTH, HEIGHT] = [90, 90];
const OUTLINE = 'M-4 0C-4-10-45-14-45-49C-45-73-25-90 0-90S45-73 45-49C45-14 4-10 4 0Z';
const skin = still('hjh', { skin: pic('_504', at(-WIDTH / 2, -HEIGHT, 0.5)) });

/** How it stands at a level from 0, limp and drooping, to 1, full; grown by so much all round. */
function filled(level: number, by: number): Partial<Spot> {
  const wide = (17 + (WIDTH - 17) * level + 2 * by) / WIDTH;
  const high = (35 + (HEIGHT - 35) * level + 2 * by) / HEIGHT;
  return { scale: [wide, high], pivot: [0, -by / high], turn: Math.max(0, 42 - level * 144) };
}

/** It grows through its levels, is whole on the frame after the last, and bursts on the next, `end`. */
function filling(name: string, levels: Key<number>[], scripts = {}) {
  const full = levels.at(-1)![0];
  const growing = (by: number) => levels.map(([frame, level]): Key<Partial<Spot>> => [frame, filled(level, by)]);
  return motion(
    name,
    full + 3,
    {
      burst: part(burst, at(0, 0)).on(full + 2),
      whole: part(popping, at(0, 0))
        .held(0)
        .on(full + 1),
      skin: part(skin, at(0, 0))
        .keys(...growing(0))
        .on(0, full),
      // a shape of its own, so that it is equally thick however the skin is stretched
      edge: shape(OUTLINE, '#B9770E')
        .keys(...growing(2))
        .on(0, full),
      merry: part(merryEyes, at(0, 0)).on(0),
      tickled: part(tickledEyes, at(0, 0)).on(1, full + 1),
    },
    { labels: { end: full + 2 }, scripts },
  );
}

/** The game steps it; it never fills by itself. */
export const balloon = filling(
  'mc_balloons_fillingwater_1copy4',
  [
    [0, 0],
    [10, 10 / 34],
    [34, 1],
  ],
  { 0: stop, 35: cue('decideToy'), end: stop },
);

export const tutorialBalloon = filling('mc_balloons_fillingwater_1tuto', [
  [0, 0],
  [10, 0],
  [14, 0.14],
  [59, 0.14],
  [66, 0.3],
  [98, 1],
]);
