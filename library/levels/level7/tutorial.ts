/** How it is played, shown on a small copy of the stall: the gun stays under the joker until his balloon bursts. */
import type { Run } from '../../../display';
import { at, held, inStep, move, moved, type Parts, part } from '../../core';
import { tutorialHand } from '../../widgets/hands';
import { demonstration, tutorialPopup } from '../../widgets/tutorial';
import { tutorialBalloon } from './balloon';
import { tutorialGun } from './gun';
import { QUICK, swinging, TAP, tutorialJoker } from './joker';
import { COUNTER, GUN, JOKER } from './places';
import { booth, counter } from './stall';

/** Parts that are placed as on the stage, made to fit the panel's window. */
const inPanel = (parts: Parts) => moved(parts, move([0, 0], [0, { x: -322, y: -208, scale: 0.85 }]));

const twoSwings = swinging(QUICK, 31, 85);
const raised = { x: GUN.x + 70, y: GUN.y - 40, turn: 0, scale: 1.3 };
const pressing = { x: GUN.x + 2, y: GUN.y + 2, turn: -25, scale: 1.15 };
/** Each squirt skips the frame on which the gun rests, so that the jet has no break. */
const squirts = [31, 48, 65, 82, 99, 116, 133].map((frame): [number, Run] => [frame, inStep(1)]);

const demo = demonstration(
  'mc_popup',
  166,
  inPanel({
    hand: part(tutorialHand, raised)
      .on(2, 29)
      .keys([2, {}], [8, pressing, 1], [17, {}], [23, raised], [29, { alpha: 0 }]),
  }),
  inPanel({
    gun: part(tutorialGun, GUN, twoSwings).as([0, held(0)], ...squirts, [139, held(0)]),
    balloon: part(tutorialBalloon, at(JOKER.x + TAP.x, JOKER.y + TAP.y), twoSwings).as(
      [0, held(0)],
      [31, inStep()],
      [71, inStep(45, 'once')],
    ),
    joker: part(tutorialJoker, JOKER).as([0, held(0)], [31, inStep()], [85, inStep(0, 'once')]),
    counter: part(counter, COUNTER),
    ...booth,
  }),
);

export const tutorial = tutorialPopup('Mc_Tutorialpopup1', demo, at(0.3, -36, 0.85), 'tutMcGone');
