/** Things that the family carries, plays with and eats, and the water and smoke of more than one level. */
import { at, centred, leaf, motion, numbered, part, pic, shape, still, UNSEEN } from '../core';

// ---- balloons

/** An outline round the whole balloon dog, so that a press between its legs counts as well. */
const round = shape('M-44 -46 H44 V42 H-44 Z', UNSEEN, at(4.6, -2.7));

export const dogballon = still('dogballon', { touch: round, dog: pic('_214', at(-39.3, -38.8, 0.445)) });
export const dogballonred = still('dogballonred', { dog: pic('_207', at(-40.9, -37.2, 0.445)) });

/** A balloon bursts: a flash, then a larger one. */
const burst = (
  name: string,
  { scraps, flash, last }: Record<'scraps' | 'flash' | 'last', [x: number, y: number]>,
  turn: number,
) =>
  motion(name, 6, {
    scraps: pic('_210', at(...scraps, 0.445)).on(0, 2),
    flyingScraps: pic('_210', at(...last, 0.81, { turn })).on(3, 5),
    flash: pic('_211', at(...flash, 0.445)).on(0, 2),
    largeFlash: pic('_212', at(-39.4, -30.2, 0.445)).on(3, 5),
  });

export const balloonblast = burst(
  'balloonblast',
  { scraps: [-18.4, -18.2], flash: [-17.2, -18.7], last: [-40.7, -21.8] },
  -15,
);
export const waterBalloonBlast = burst(
  'balloonblastcopypp',
  { scraps: [-18.2, -18.2], flash: [-17, -18.7], last: [-40.7, -21.6] },
  -15.1,
);

// ---- toys and sweets

export const Mc_TeddybearsofttoyS = leaf('Mc_TeddybearsofttoyS', '_510', at(0, 0, 0.373));
export const Mc_RattletoyS = leaf('Mc_RattletoyS', '_513');
export const Mc_IcecreamS = leaf('Mc_IcecreamS', '_512');
export const mc_candy = leaf('mc_candy', '_215');
export const lollipopStick = leaf('mc_candycopy', '_217');

/** What is left of the ice cream after each bite, and how far the hand has let it slide up by then. */
const LEFT_OF_IT = [
  ['_512', 0],
  ['iceCreamBitten', 4],
  ['iceCreamHalf', 9],
  ['iceCreamRest', 10],
] as const;

/** The ice cream while it is eaten: `bites` are the frames from which one, two and three bites are missing. */
export const dwindlingIceCream = (name: string, frames: number, bites: readonly [number, number, number]) =>
  motion(
    name,
    frames,
    numbered(
      'after',
      LEFT_OF_IT.map(([picture], i) =>
        centred(picture, at(0, 0, 0.445))
          .keys(...bites.map((frame, bite) => [frame, { y: -LEFT_OF_IT[bite + 1]![1] }] as const))
          .on(bites[i - 1] ?? 0, (bites[i] ?? frames) - 1),
      ),
    ),
  );

/** The candy of the lollipop, about its middle; `lollipopStick` is its stick. */
export const bareCandy = leaf('bareCandy', 'lollipopCandy');

// ---- the other prizes, money and tickets

export const Mc_MoneywalletS = still('Mc_MoneywalletS', { wallet: pic('_511', at(-38.7, -38.3, 0.445)) });
const mc_wristwatch = leaf('mc_wristwatch', '_364', at(0, 0, 0.2));
export const Mc_Babywatch2S = still('Mc_Babywatch2S', {
  watch: part(mc_wristwatch, at(-1.1, -1, 1.901)),
  dial: pic('_363', at(-21.2, -19.2, 0.847)),
});
export const mc_babywatch2 = still('mc_babywatch2', {
  watch: part(mc_wristwatch, at(-0.7, 0.2)),
  dial: pic('_363', at(-11.2, -9.4, 0.445)),
});
export const mc_feskoticket1 = leaf('mc_feskoticket1', 'hjgkjk', at(0.5, -1.2, 0.136, { mirror: true }));
export const banknote = leaf('doller', '_202');

// ---- water

/** A splash that comes down on somebody; its holders let it grow and fade. */
export const splashall = motion(
  'splashall',
  1,
  { water: pic('_385', at(-120.3, -95.5, 0.445, { alpha: 0.9 })) },
  { labels: { water: 0 } },
);

// ---- smoke

export const puff1 = leaf('sg06', '_537');
export const puff2 = leaf('sg07', '_531');
export const puff3 = leaf('sg08', '_532');
const puff4 = leaf('sg09', '_533');
const puff5 = leaf('sg10', '_534');
const puff6 = leaf('sg11', '_536');
const puff7 = leaf('sg12', '_535');

/** The life of a puff: its size, its opacity and how far it has drifted from the middle at an age. */
const LIFE = [
  [0, 0.3, 0.2, 2],
  [6, 0.48, 1, 8],
  [10, 0.6, 1, 14],
  [17, 0.76, 1, 22],
  [24, 1.2, 0, 34],
] as const;

function puffAt(age: number, towards: number) {
  const next = LIFE.findIndex(([until]) => until > age);
  const [from, to] = [LIFE[next - 1]!, LIFE[next]!];
  const value = (i: 1 | 2 | 3) => from[i] + ((to[i] - from[i]) * (age - from[0])) / (to[0] - from[0]);
  return { x: Math.cos(towards) * value(3), y: Math.sin(towards) * value(3), scale: value(1), alpha: value(2) };
}

/** Fourteen puffs, one born after the other on all sides, so that the cloud billows without a break. */
const Smoke = motion(
  'Smoke',
  24,
  numbered(
    'puff',
    [puff1, puff2, puff3, puff4, puff5, puff6, puff7, puff4, puff1, puff6, puff2, puff7, puff3, puff5].map(
      (puff, i) => {
        const life = Array.from({ length: 24 }, (_, frame) => puffAt((frame + (i * 24) / 14) % 24, i * 2.4));
        return part(puff, at(0, 0)).steps(...life.map((spot, frame): [number, typeof spot] => [frame, spot]));
      },
    ),
  ),
);

/** The smoke of the toy train: two clouds that rise, grow and fade, one after the other. */
const risen = { x: 25.9, y: -66.9, scale: 0.44, alpha: 0 };
export const trainSmoke = motion('Symbol14_A', 35, {
  first: part(Smoke, at(-31.2, 14.2, 0.071))
    .on(0, 23)
    .keys([24, risen]),
  second: part(Smoke, at(-31.2, 14.2, 0.071))
    .on(9, 32)
    .keys([9, {}], [33, risen]),
});
