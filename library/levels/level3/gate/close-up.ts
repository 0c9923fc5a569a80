/** The gate seen from near, and what the scene around it needs to play there. */
import { at, cue, motion, type Part, part, pic, shape, still, stop } from '../../../core';
import { area, taps } from '../../../widgets/hands';
import { grandpaAtTheEntrance } from '../grandpa';
import { behindTheCart, booth, cart, cornerTrees, forecourt } from '../scenery';
import { ticketChecker } from './checker';
import { mattAtTheGate } from './matt';
import { velkaAtTheGate } from './velka';

const mirror = true;

/** An oval that grows until it is all open at frame 9, and shrinks again after that. */
const oval = (look: Parameters<typeof shape>[1]) =>
  shape('M-600 0a600 420 0 1 0 1200 0a600 420 0 1 0 -1200 0Z', look, at(356, 272, 0.2))
    .on(1, 8, 10, 17)
    .keys([1, {}], [8, { scale: 1.1 }], [10, {}], [17, { scale: 0.2 }]);

/** Cutting takes time, so a thing is cut only until the frame from which the oval holds it whole. */
const wholeFrom = <P extends Part>(frame: number, thing: P) =>
  thing.on(1, 17).inside(oval('#000').on(1, frame - 1, 19 - frame, 17)) as P;

/** The far view stays round the oval for as long as that does not fill the stage. */
const farView = still('entranceRoundTheIris', { ...cornerTrees, cart, ...behindTheCart, ...booth, forecourt });

/** The children stand a step before the men, where what they hold is large enough to be seen. */
export const gateCloseUp = motion(
  'Mc_Gatezoom',
  18,
  {
    rim: oval({ stroke: '#FFFDF6', width: 24 }),
    matt2: wholeFrom(5, part(mattAtTheGate, at(606, 379, 0.71, { mirror }))),
    grandpa3: wholeFrom(4, part(grandpaAtTheEntrance, at(456, 322, 0.86)).padded(456, 322, 150, 290)),
    velka3: wholeFrom(5, part(velkaAtTheGate, at(136, 381, 0.46, { mirror })).padded(136, 362, 180, 230)),
    tMan: wholeFrom(3, part(ticketChecker, at(318, 320, 1.74)).padded(318, 312, 140, 300)),
    gate: wholeFrom(8, pic('msk123k', at(-5.7, -7.3, 1.02))),
    farView: part(farView, at(0, 0)).on(1, 7, 11, 17),
  },
  { labels: { open: 9 }, scripts: { 0: stop, open: [stop, cue('zoomInDone')] } },
);

/** The map in the checker's hand. */
export const hitMap = area(220, 288, 140, 140);

/** The places of the scene's pointing hand that lie in the close-up. */
export const handAtTheGate = {
  grandpaAtGate: taps(474, 300, 'right'),
  checker: taps(330, 280, 'right'),
  velkaAtGate: taps(120, 404, 'left'),
};
