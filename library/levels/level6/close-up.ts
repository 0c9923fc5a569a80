/** The close-up: the machine and the ingredients come near, and the stall behind them darkens. It has props of its own. */
import { at, type Clip, cue, motion, part, pic, type Spot, type Sym, still, stop } from '../../core';
import { Blackpatch } from '../../widgets/dimmers';
import { evening } from '../../widgets/evening';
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
    evening: evening('goldenEvening', near.cornMachine),
    veil: part(Blackpatch, at(400, 240, 1, { alpha: 0 })).keys([9, { alpha: 0.801 }], [18, { alpha: 0 }]),
    stall: pic('xvbghj', at(0, 0, 1, { alpha: 0 })).keys([4, {}], [8, { alpha: 1 }], [10, {}], [14, { alpha: 0 }]),
    onlookers: part(onlookers, at(0, 0)).on(0, 7, 11, 18),
  },
  { scripts: { 0: stop, 9: [stop, cue('zoomInDone')], 18: [stop, cue('zoomOutDone')] } },
);
