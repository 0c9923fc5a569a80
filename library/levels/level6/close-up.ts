/** The close-up: the machine comes near, and the ingredients fade in round it. It has props of its own. */
import { at, type Clip, cue, leaf, motion, part, type Spot, type Sym, shape, stop } from '../../core';
import { Blackpatch } from '../../widgets/hands';
import { Mc_Popcornpaperbox } from './box';
import { Mc_PopcornmachineA } from './machine';
import {
  Mc_BowlwithbutterA,
  Mc_BowlwithCorn,
  Mc_Oilbottle,
  mc_honeypotA,
  mc_honeystick,
  mc_spoon,
  mc_spoonstand,
  saltbotle,
} from './props';

export const counter = leaf('mc_table_', 'ptbl', at(0, 0));

/** Goes from far to near in nine frames, and back in nine more. */
const zooming = <T extends Clip>(symbol: Sym<T>, far: Spot, near: Partial<Spot>) =>
  part(symbol, far).keys([9, near], [18, far]);

const prop = <T extends Clip>(symbol: Sym<T>, x: number, y: number, scale: number) =>
  zooming(symbol, at(x, y, scale * 0.81, { alpha: 0 }), { scale, alpha: 1 });

const spotlight = shape(
  'M-420-300H460V100H-420Z',
  {
    along: [55, -60, 90, 55, -60, 400],
    stops: [
      [0, 'rgba(255,196,120,0.7)'],
      [1, 'rgba(214,90,150,0)'],
    ],
  },
  at(0, 0, 1, { alpha: 0 }),
);

export const Pmachinezoom = motion(
  'Pmachinezoom',
  19,
  {
    honey: prop(mc_honeypotA, -278.1, 99.3, 1.1),
    butter: prop(Mc_BowlwithbutterA, 127.5, 129.4, 1.09),
    spoon: prop(mc_spoon, 57.1, 193.1, 1.21),
    stick: prop(mc_honeystick, -110.4, 183.8, 1.1),
    box: prop(Mc_Popcornpaperbox, -159.6, 48.3, 1.1),
    oil: prop(Mc_Oilbottle, 239.3, 147.6, 1.1),
    corn: prop(Mc_BowlwithCorn, -0.5, 127.9, 1.09),
    spoon1: prop(mc_spoonstand, 318, 104.4, 1.22),
    salt: prop(saltbotle, -85.7, 105.7, 1.1),
    cornMachine: zooming(Mc_PopcornmachineA, at(258, -20, 1), { x: 50, y: -72, scale: 1.53 }),
    counter: part(counter, at(18, 172, [1.135, 1])),
    spotlight: spotlight.keys([9, { alpha: 1 }], [18, { alpha: 0 }]),
    dark: zooming(Blackpatch, at(18, -39, 1.05, { alpha: 0 }), { alpha: 0.801 }),
  },
  { scripts: { 0: stop, 9: [stop, cue('zoomInDone')], 18: [stop, cue('zoomOutDone')] } },
);
