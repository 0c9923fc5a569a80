/** One full blow, shown on the stall in small: seen from close by, the button is pressed as the pointer stands in the middle. */
import { at, free, held, inStep, move, moved, part } from '../../core';
import { tutorialHand } from '../../widgets/hands';
import { demonstration, tapRing, tutorialPopup } from '../../widgets/tutorial';
import { axle, idleHammer, rockingHammer, strikes } from './hammer';
import { BUTTON, demoMeter, meterPlace } from './meter';
import { AT_BELL, RAIL, ringingBell, risingPuck, tower } from './tower';
import { leapingToy } from './toy';

const PRESSES = 79;
const SWINGS = 82;
const HITS = 111;
const RINGS = HITS + AT_BELL;

/** From the stage to the panel, with the stage's lower edge on the panel's: it draws near the meter, and back for the blow. */
const camera = move(
  [BUTTON.x, 480],
  [0, { x: -BUTTON.x, y: -281, scale: 0.89 }],
  [8, {}],
  [24, { scale: 2 }, 0.6],
  [90, {}],
  [106, { scale: 0.89 }, 0.6],
);

const [x, y] = [BUTTON.x + 14, BUTTON.y - 1];
const raised = { x: x + 24, y: y + 4, scale: 0.8 };
const hand = {
  hand: part(tutorialHand, { ...raised, turn: -32 })
    .on(73, 99)
    .keys([73, {}], [PRESSES, { x, y, scale: 0.7 }, -1], [87, {}], [93, raised], [99, { alpha: 0 }]),
  tap: tapRing(x, y, PRESSES, { width: 3, size: 1.4 }),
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
  tower: part(tower, atRail),
};

export const tutorial = tutorialPopup(
  'Mc_Tutorialpopup2',
  demonstration('mc_popupcopy', 200, moved(hand, camera), moved(play, camera)),
  at(0, 0),
  'tutMcGone',
  0.699,
);
