/** The paper box, and the five things that go into it. */
import {
  at,
  book,
  cue,
  held,
  inStep,
  leaf,
  motion,
  type Part,
  type Parts,
  type PictureId,
  part,
  pic,
  type Script,
  sound,
  still,
  stop,
} from '../../core';
import { area } from '../../widgets/hands';
import { fullPile, inBox, mcpopcorn, mcpopcorn_2, pieces } from '../../widgets/popcorn';
import { drippingStick, honeyStrand, saltShaker, scoop, shadow, spoonOfButter, strand } from './props';

const standing = (content: Parts) => ({ ...inBox(content), shadow: shadow(-0.7, 47, 72) });
const full = part(fullPile, at(0, 0));
const topping = (id: PictureId) => pic(id, at(-34, -66, 1 / 3));
const [butter, honey, salt] = [topping('butterOnTop'), topping('honeyOnTop'), topping('saltOnTop')];
const seasoned = { salt, honey, butter, full };
/** A topping comes to lie on the popcorn between two frames. */
const spreading = (topping: Part, from: number, to: number) =>
  topping.keys([0, { alpha: 0 }], [from, {}], [to, { alpha: 1 }]);

const half = part(
  still(
    'firstSpoonful',
    pieces(0.213, [
      [mcpopcorn, -17, -27, 21],
      [mcpopcorn, 0, -26, -40],
      [mcpopcorn, 17, -27, 60],
      [mcpopcorn_2, -8, -32, 110],
      [mcpopcorn, 8, -34, 170],
    ]),
  ),
  at(0, 0),
);

/** Plays once, and tells the game at its last frame. */
const filling = (name: string, frames: number, done: string, content: Parts, scripts: Record<number, Script> = {}) =>
  motion(name, frames, standing(content), { scripts: { ...scripts, [frames - 1]: [stop, cue(done)] } });

const tipping = part(scoop, at(-50, -94, 0.94))
  .held([0, 1], [7, 0])
  .on(0, 15)
  .keys([6, { x: -32, y: -98, turn: 38 }], [9, { turn: 50 }], [15, { x: -46, y: -92, turn: 2.4 }]);

/** What slides off the scoop. */
const tumbling = Object.fromEntries(
  Array.from({ length: 8 }, (_, n) => {
    const [x, y, end] = [-22 + (n % 3) * 10, -74 - n * 3, 9 + (n >> 1)];
    const falling = part(n % 3 ? mcpopcorn : mcpopcorn_2, at(x, y, 0.17, { turn: n * 137 }))
      .on(7, end)
      .keys([7, {}], [end, { x: 16 * Math.sin(n * 2.4), y: -36, turn: n * 137 + 120 }, -0.5]);
    return [`falling${n}`, falling];
  }),
);

/** The pile rises in the box as the pieces come down. */
const landing = (pile: typeof full) => pile.on(9, 16).keys([9, { y: 16 }], [13, { y: -2 }], [15, { y: 0 }]);

const firstSpoonful = filling('mc_popcornboxcopy7', 17, 'popcornDroped', { ...tumbling, tipping, half: landing(half) });
const secondSpoonful = filling('mc_popcornbox', 17, 'popcornDroped1', {
  ...tumbling,
  tipping,
  half: half.on(0, 11),
  full: landing(full),
});

const buttering = filling('mc_popcornboxcopy4', 28, 'butterDroped', {
  spoon: part(spoonOfButter, at(-62, -108, 0.899, { turn: 5.7 }))
    .as([0, held(0)], [7, inStep(0, 'once')])
    .on(0, 26)
    .keys([7, { x: -44, y: -112, turn: 33.8 }], [19, {}], [26, { x: -38.7, y: -106, turn: 2.4 }]),
  running: strand('#FFE566', '#D9A81E', -2, -87)
    .on(7, 18)
    .keys([7, {}], [10, { scale: 1 }], [15, {}], [18, { scale: [0.4, 1] }]),
  butter: spreading(butter, 9, 16),
  full,
});

const sweetening = filling('mc_popcornboxcopy5', 39, 'honeyDroped', {
  stick: part(drippingStick, at(8.1, -112, 1, { turn: 80.2 }))
    .as([0, held(1)], [7, inStep(1, 'once')], [30, held(0)])
    .on(0, 37)
    .keys([7, { x: 4, y: -106, turn: 36.8 }], [30, {}], [37, { x: 7.7, y: -110, turn: 70.7 }]),
  running: honeyStrand(-1, -86)
    .on(7, 29)
    .keys([7, {}], [14, { scale: 1 }], [21, {}], [29, { scale: [0.5, 0.3] }]),
  honey: spreading(honey, 12, 24),
  butter,
  full,
});

const SHAKES = [0, 11, 22];
const raised = at(48, -134, 0.9, { turn: -138.2 });
const lowered = at(32, -114, 0.9, { turn: -142.8 });
const pinch = leaf('powder00', '_442', at(0, 0, 0.297));
const salting = filling(
  'mc_popcornboxcopy6',
  42,
  'saltDroped',
  {
    shaker: part(saltShaker, raised)
      .on(0, 40)
      .keys(
        ...SHAKES.flatMap((start) => [[start + 7, lowered] as const, [start + 11, raised] as const]),
        [34, {}],
        [40, { turn: 0 }],
      ),
    ...Object.fromEntries(
      SHAKES.map((start) => [
        `pinch${start}`,
        part(pinch, at(16, -92, 1, { turn: 31 }))
          .on(start + 3, start + 7)
          .keys([start + 3, {}], [start + 7, { x: -1.8, y: -54, turn: 24, scale: 1.3 }]),
      ]),
    ),
    ...seasoned,
    salt: spreading(salt, 6, 29),
  },
  Object.fromEntries(SHAKES.map((start) => [start + 3, sound('saltDrop')])),
);

const here = at(2.2, 2.7);
export const Mc_Popcornpaperbox = book('Mc_Popcornpaperbox', {
  empty: part(still('mc_popcornboxcopy2', standing({})), here),
  firstSpoonful: part(firstSpoonful, here),
  secondSpoonful: part(secondSpoonful, here),
  butter: part(buttering, here),
  honey: part(sweetening, here),
  salt: part(salting, here),
  full: { pad: area(1.5, -4, 140, 150), box: part(still('finishedBox', standing(seasoned)), here) },
});

/** The finished popcorn, for Velka's hands, the player's and Grandpa's wish. */
export const Mc_Popcornboxvelka = motion('Mc_Popcornboxvelka', 1, inBox(seasoned), { labels: { Popcorn: 0 } });
