/** The close-up: the machine and the ingredients come near, and the stall behind them darkens. It has props of its own. */
import { at, type Clip, cue, motion, part, pic, type Spot, type Sym, shape, still, stop } from '../../core';
import { Mc_Popcornpaperbox } from './box';
import { Mc_PopcornmachineA } from './machine';
import {
  Mc_BowlwithbutterA,
  Mc_BowlwithCorn,
  Mc_Oilbottle,
  mc_chocolatecase,
  mc_honeypotA,
  mc_honeystick,
  mc_spoon,
  mc_spoonstand,
  saltbotle,
} from './props';
import { afar, counter, family, onThePost } from './stall';

/** Goes from far to near in nine frames, and back in nine more. */
const zooming = <T extends Clip>(symbol: Sym<T>, far: Spot, near: Partial<Spot>) =>
  part(symbol, far).keys([9, near], [18, far]);

/** The family stands quite still while the dark comes and goes. */
const onlookers = still('onlookers', {
  velka: family.velka.held(1),
  grandpa: family.grandpa.held(1),
  matt: family.matt.held(1),
  ...onThePost,
});

/** Twelve rays that go slowly round behind the machine. */
const RAYS = Array.from({ length: 12 }, (_, ray) => {
  const rim = (degrees: number) => [Math.cos, Math.sin].map((f) => Math.round(420 * f((degrees * Math.PI) / 180)));
  return `M0 0L${rim(ray * 30)}L${rim(ray * 30 + 15)}Z`;
}).join('');
const rays = motion('rays', 120, {
  rays: shape(RAYS, {
    along: [0, 0, 60, 0, 0, 400],
    stops: [
      [0, 'rgba(255,240,190,0.34)'],
      [1, 'rgba(255,190,200,0)'],
    ],
  }).keys([120, { turn: 30 }]),
});

export const Pmachinezoom = motion(
  'Pmachinezoom',
  19,
  {
    honey: zooming(mc_honeypotA, afar.honey, at(132, 340, 0.96)),
    spoon: zooming(mc_spoon, afar.spoon, at(452, 446, 1.12)),
    butter: zooming(Mc_BowlwithbutterA, afar.butter, at(516, 390, 1.01)),
    stick: zooming(mc_honeystick, afar.stick, at(232, 438, 1.02)),
    salt: zooming(saltbotle, afar.salt, at(312, 372, 1.02)),
    box: part(Mc_Popcornpaperbox, { ...afar.box, alpha: 0 }).keys([9, at(242, 304, 1.2, { alpha: 1 })], [18, afar.box]),
    oil: zooming(Mc_Oilbottle, afar.oil, at(622, 400, 1.02)),
    corn: zooming(Mc_BowlwithCorn, afar.corn, at(396, 390, 1.01)),
    spoon1: zooming(mc_spoonstand, afar.spoon1, at(716, 378, 1.3)),
    chocoCase: zooming(mc_chocolatecase, afar.chocoCase, { x: -120, y: 326 }),
    cornMachine: zooming(Mc_PopcornmachineA, afar.cornMachine, at(430, 200, 1.46)),
    counter: zooming(counter, afar.counter, { y: 410 }),
    rays: zooming(rays, at(678, 262, 1, { alpha: 0 }), { x: 438, y: 200, alpha: 1 }),
    dusk: pic('xvbghj', at(0, 0, 1, { alpha: 0 })).keys([7, { alpha: 1 }], [11, {}], [18, { alpha: 0 }]),
    onlookers: part(onlookers, at(0, 0)).on(0, 6, 12, 18),
  },
  { scripts: { 0: stop, 9: [stop, cue('zoomInDone')], 18: [stop, cue('zoomOutDone')] } },
);
