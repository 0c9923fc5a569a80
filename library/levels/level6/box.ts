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
import { fullPile, inBox, mcpopcorn_2, pieces } from '../../widgets/popcorn';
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
      [mcpopcorn_2, -14, -27, 21],
      [mcpopcorn_2, 1, -27, -40],
      [mcpopcorn_2, 16, -26, 60],
      [mcpopcorn_2, 5, -33, 21],
    ]),
  ),
  at(0, 0),
);

/** Plays once, and tells the game at its last frame. */
const filling = (name: string, frames: number, done: string, content: Parts, scripts: Record<number, Script> = {}) =>
  motion(name, frames, standing(content), { scripts: { ...scripts, [frames - 1]: [stop, cue(done)] } });

const tipping = part(scoop, at(-62, -100, 1.093, { turn: 0 }))
  .held([0, 1], [8, 0])
  .on(0, 15)
  .keys([7, { x: -34, y: -88, turn: 38 }], [9, { turn: 46 }], [15, { x: -50, y: -100, turn: 2.4 }]);

/** A spoonful drops from the scoop, and settles. */
const landing = (pile: typeof full) => pile.on(8, 16).keys([8, { y: -12 }], [10, { y: 2 }, -1], [12, { y: 0 }]);

const firstSpoonful = filling('mc_popcornboxcopy7', 17, 'popcornDroped', { tipping, half: landing(half) });
const secondSpoonful = filling('mc_popcornbox', 17, 'popcornDroped1', {
  tipping,
  half: half.on(0, 7),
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
