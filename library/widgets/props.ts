/** Things that the family carries, plays with and eats in more than one level, and what happens to them. */
import { at, leaf, motion, part, pic, shape, still } from '../core';

// ---- balloons

/** An outline round the whole balloon dog, so that a press between its legs counts as well. */
const round = shape('M-44 -46 H44 V42 H-44 Z', 'rgba(128,128,128,0.008)', at(4.6, -2.7));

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
export const balloonblastcopypp = burst(
  'balloonblastcopypp',
  { scraps: [-18.2, -18.2], flash: [-17, -18.7], last: [-40.7, -21.6] },
  -15.1,
);

// ---- toys and sweets

export const Mc_TeddybearsofttoyS = leaf('Mc_TeddybearsofttoyS', '_510', at(0, 0, 0.373));
export const Mc_RattletoyS = leaf('Mc_RattletoyS', '_513');
export const Mc_IcecreamS = leaf('Mc_IcecreamS', '_512');
export const mc_candy = leaf('mc_candy', '_215');
export const mc_candycopy = leaf('mc_candycopy', '_217');

// ---- the other prizes, money and tickets

export const Mc_MoneywalletS = still('Mc_MoneywalletS', { wallet: pic('_511', at(-38.7, -38.3, 0.445)) });
export const mc_wristwatch = leaf('mc_wristwatch', '_364', at(0, 0, 0.2));
export const Mc_Babywatch2S = still('Mc_Babywatch2S', {
  watch: part(mc_wristwatch, at(-1.1, -1, 1.901)),
  dial: pic('_363', at(-21.2, -19.2, 0.847)),
});
export const mc_babywatch2 = still('mc_babywatch2', {
  watch: part(mc_wristwatch, at(-0.7, 0.2)),
  dial: pic('_363', at(-11.2, -9.4, 0.445)),
});
export const mc_feskoticket1 = leaf('mc_feskoticket1', 'hjgkjk', at(0.5, -1.2, 0.136, { mirror: true }));
export const doller = leaf('doller', '_202');
