/** The gate seen from near, and what the scene around it needs to play there. */
import { at, cue, motion, type Part, part, pic, shape, stop } from '../../../core';
import { area, taps } from '../../../widgets/hands';
import { grandpaAtTheEntrance } from '../grandpa';
import { ticketChecker } from './checker';
import { mattAtTheGate } from './matt';
import { velkaAtTheGate } from './velka';

const mirror = true;

/** An oval that grows until it is all open at frame 9, and shrinks again after that. */
const oval = (look: Parameters<typeof shape>[1]) =>
  shape('M-600 0a600 420 0 1 0 1200 0a600 420 0 1 0 -1200 0Z', look, at(-0.9, -17.7, 0.2))
    .on(1, 8, 10, 17)
    .keys([1, {}], [8, { scale: 1.1 }], [10, {}], [17, { scale: 0.2 }]);
const iris = oval('#000');

const seen = <P extends Part>(thing: P) => thing.on(1, 17).inside(iris) as P;

export const gateCloseUp = motion(
  'Mc_Gatezoom',
  18,
  {
    rim: oval({ stroke: '#FFFDF6', width: 24 }),
    matt2: seen(part(mattAtTheGate, at(150, 100, 0.674, { mirror, turn: -2.8 }))),
    grandpa3: seen(part(grandpaAtTheEntrance, at(28.3, 37, 0.803)).padded(28, 37, 140, 260)),
    velka3: seen(part(velkaAtTheGate, at(-196, 110.5, 0.375, { mirror })).padded(-196, 98, 140, 190)),
    tMan: seen(part(ticketChecker, at(-98.3, 35.5, 1.622)).padded(-98, 28, 130, 270)),
    gate: seen(pic('msk123k', at(-381.5, -311.8, 1.072))),
    aroundTheIris: pic('vghfhg', at(-384, -309.4, 1.073)).on(1, 8, 10, 17),
  },
  { labels: { open: 9 }, scripts: { 0: stop, open: [stop, cue('zoomInDone')] } },
);

/** The map in the checker's hand, on the stage. */
export const hitMap = area(322, 286, 120, 120);

/** Places 10 to 12 of the scene's pointing hand: on Grandpa, on the checker, on Velka. */
export const handAtTheGate = [taps(400, 296, 'right'), taps(272, 362, 'below'), taps(160, 412, 'left')] as const;
