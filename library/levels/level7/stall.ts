/** The booth, the counter, the prize corner and the gauge. */
import { at, leaf, motion, part, pic, shape, still, stop, text } from '../../core';
import { Mc_TeddybearsofttoyS } from '../../widgets/props';
import { BOOTH } from './places';

export const booth = {
  sign: text('Hit the joker', { size: 21 }, at(381, 24.5)),
  booth: pic('Bitmap13', BOOTH),
};

export const counter = leaf('ftblll', 'ftbbbbl', at(0, 0));

export const prizeStands = {
  giftBox: part(leaf('MC_GIFTBOX7', '_498', at(0, 0, 0.363)), at(84, 247, 0.824)),
  nearStand: pic('_499', at(54.6, 256, 0.445)),
  teddy: part(Mc_TeddybearsofttoyS, at(36, 183, 0.68)),
  farStand: pic('_500', at(6.6, 205, 0.445)),
};

const glass = leaf('mc_inershadowfilupf', '_485');
const backGlass = still('mc_filupbarbackpatchff', { glass: part(glass, at(0, 5.3)) });
const waterLevel = shape('M-18 0Q-9-6 0 0T18 0V130H-18Z', '#000', at(0, 36)).keys([35, { y: -57 }]);

/** It could fill, but nothing moves it on: the balloon shows how far the player has come. */
export const gauge = motion(
  'mc_filupbarfdff',
  36,
  {
    glass: part(glass, at(0, 5.3)).inside(waterLevel),
    water: pic('_487', at(-13.6, -51.2, 0.445)).inside(waterLevel),
    waterEdge: pic('_486', at(-17.8, -57, 0.445)).inside(waterLevel),
    back: part(backGlass, at(0, 0)),
  },
  { scripts: { 0: stop } },
);
