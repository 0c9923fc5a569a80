/** The close-up: the machine and the ingredients come near, and the stall behind them darkens. It has props of its own. */
import { at, type Clip, cue, motion, part, pic, type Spot, type Sym, shape, still, stop } from '../../core';
import { Mc_Popcornpaperbox } from './box';
import { Mc_PopcornmachineA } from './machine';
import { afar, near } from './places';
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
import { counter, family, onThePost } from './stall';

/** Goes from far to near in nine frames, and back in nine more. */
const zooming = <T extends Clip>(symbol: Sym<T>, far: Spot, close: Partial<Spot>) =>
  part(symbol, far).keys([9, close], [18, far]);

/** The family stands quite still while the dark comes and goes. */
const onlookers = still('onlookers', {
  velka: family.velka.held(1),
  grandpa: family.grandpa.held(1),
  matt: family.matt.held(1),
  ...onThePost,
});

/** Twelve rays that go slowly round behind the machine. */
const RAYS = Array.from({ length: 12 }, (_, ray) => {
  const rim = (degrees: number) => [Math.cos, Math.sin].map((f) => Math.round(520 * f((degrees * Math.PI) / 180)));
  return `M0 0L${rim(ray * 30)}L${rim(ray * 30 + 15)}Z`;
}).join('');
const rays = motion('rays', 120, {
  rays: shape(RAYS, 'rgba(255,220,190,0.11)').keys([120, { turn: 30 }]),
});

export const Pmachinezoom = motion(
  'Pmachinezoom',
  19,
  {
    box: part(Mc_Popcornpaperbox, { ...afar.box, alpha: 0 }).keys([9, { ...near.box, alpha: 1 }], [18, afar.box]),
    honey: zooming(mc_honeypotA, afar.honey, near.honey),
    spoon: zooming(mc_spoon, afar.spoon, near.spoon),
    butter: zooming(Mc_BowlwithbutterA, afar.butter, near.butter),
    // from afar its bowl is empty afterwards: the stick fades on the way
    stick: part(mc_honeystick, afar.stick).keys([9, near.stick], [18, { ...afar.stick, alpha: 0 }]),
    emptyBowl: zooming(mc_honeystick, afar.stick, near.stick).held(1).on(10, 18),
    salt: zooming(saltbotle, afar.salt, near.salt),
    oil: zooming(Mc_Oilbottle, afar.oil, near.oil),
    corn: zooming(Mc_BowlwithCorn, afar.corn, near.corn),
    spoon1: zooming(mc_spoonstand, afar.spoon1, near.spoon1),
    chocoCase: zooming(mc_chocolatecase, afar.chocoCase, { x: -120, y: 326 }),
    cornMachine: zooming(Mc_PopcornmachineA, afar.cornMachine, near.cornMachine),
    counter: zooming(counter, afar.counter, { y: 410 }),
    rays: zooming(rays, { ...afar.cornMachine, alpha: 0 }, { x: 438, y: 200, alpha: 1 }),
    dusk: pic('xvbghj', at(0, 0, 1, { alpha: 0 })).keys([7, { alpha: 1 }], [11, {}], [18, { alpha: 0 }]),
    onlookers: part(onlookers, at(0, 0)).on(0, 6, 12, 18),
  },
  { scripts: { 0: stop, 9: [stop, cue('zoomInDone')], 18: [stop, cue('zoomOutDone')] } },
);
