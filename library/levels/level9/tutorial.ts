/** One full blow, shown on the stall in small: the button is pressed as the pointer stands in the middle. */
import { at, free, held, inStep, move, type Parts, part, shape } from '../../core';
import { tutorialHand } from '../../widgets/hands';
import { demonstration, tutorialPopup } from '../../widgets/tutorial';
import { axle, idleHammer, rockingHammer, strikes } from './hammer';
import { BUTTON, demoMeter, meterPlace } from './meter';
import { AT_BELL, laughingGiraffe, RAIL, ringingBell, risingPuck, tower } from './tower';
import { leapingToy } from './toy';

const PRESSES = 79;
const SWINGS = 82;
const HITS = 111;
const RINGS = HITS + AT_BELL;

/** From the stage to the panel. */
const small = move([0, 0], [0, { x: -366, y: -228, scale: 0.89 }]);
const inPanel = (parts: Parts) =>
  Object.fromEntries(Object.entries(parts).map(([name, part]) => [name, part.moved(small)]));

const [x, y] = [BUTTON.x + 14, BUTTON.y + 2];
const raised = { x: x + 20, y: y + 14, scale: 1.4 };
const hand = {
  hand: part(tutorialHand, { ...raised, turn: -22, alpha: 0 })
    .on(60, 99)
    .keys(
      [60, {}],
      [65, { alpha: 1 }],
      [73, {}],
      [PRESSES, { x, y, scale: 1.2 }, -1],
      [87, {}],
      [93, raised],
      [99, { alpha: 0 }],
    ),
  tap: shape('M-20 0a20 20 0 1 0 40 0a20 20 0 1 0 -40 0Z', { stroke: '#FFFFFF', width: 4 }, at(x, y, 0.5))
    .on(PRESSES, PRESSES + 8)
    .keys([PRESSES, {}], [PRESSES + 9, { scale: 2, alpha: 0 }]),
};

const atRail = at(RAIL, 0);
const play = {
  toy: part(leapingToy, at(0, 0)).held(0),
  meter: part(demoMeter, meterPlace).as(inStep(0, 'once')),
  lifting: part(idleHammer, axle).as(inStep(0, 'once')).on(0, 22),
  rocking: part(rockingHammer, axle)
    .as([23, inStep()])
    .on(23, SWINGS - 1),
  striking: part(strikes[5], axle)
    .as([SWINGS, inStep(0, 'once')])
    .on(SWINGS, 199),
  mc: part(risingPuck, atRail).as([0, free], [HITS, inStep(0, 'once')], [RINGS, held(AT_BELL)]),
  bell: part(ringingBell, atRail).as([0, held(0)], [RINGS, inStep()]),
  laugh: laughingGiraffe.moved(move([0, 0], [0, atRail])).on(RINGS, 199),
  tower: part(tower, atRail),
};

export const strikeTutorial = tutorialPopup(
  'Mc_Tutorialpopup2',
  demonstration('mc_popupcopy', 200, inPanel(hand), inPanel(play)),
  at(0, 0),
  'tutMcGone',
  0.7,
);
