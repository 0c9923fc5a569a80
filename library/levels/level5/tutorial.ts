/** How the gun works, shown on the stall in small: it is taken, swept until its marker rests on the target, and fired. */
import { at, inStep, move, moved, part, type Spot } from '../../core';
import { mc_chair } from '../../widgets/fair';
import { tutorialHand } from '../../widgets/hands';
import { demonstration, tapRing, tutorialPopup } from '../../widgets/tutorial';
import { demoGun, demoShot, GUN_WAITS, MARKER } from './gun';
import { booth, chairPlace, cradle, fair, needle, needlePlace, pool, silentlyStruck } from './stall';
import { drench, puddle, puddlePlace } from './water';

/** From the stage to the panel. */
const small = move([0, 0], [0, { x: -262, y: -251, scale: 0.94 }]);

/** Where the gun is held when it aims at the middle of the target. */
const AIMED = { x: 439 - MARKER.x, y: 300 - MARKER.y };
/**
 * The aimed spot shifted sideways, for the sweep: 65 puts the gun at x 340.5 instead of 275.5.
 */
const aside = (by: number) => ({ ...AIMED, x: AIMED.x + by });
/**
 * The lever pricks on its own frame 2, so starting it at 103 makes the balloon burst at 105.
 * Change one and the other must follow.
 */
const HITS = 103;
const BURSTS = 105;
const SPILLS = BURSTS + 16;
/**
 * Place 0, 0 and scale 1, because the demonstration is laid out in stage units and shrunk as a
 * whole by `small`.
 */
const water = drench({ x: 0, y: 0, scale: 1 }, BURSTS, 280, 0.9);

const tap = ({ x, y }: Spot, down: number) => tapRing(x, y, down, { width: 5, size: 2.2 });
/**
 * Larger and off to the lower right, as if lifted towards the viewer; `pressing` is smaller and
 * exactly on the spot.
 */
const raised = ({ x, y }: Spot) => ({ x: x + 26, y: y + 20, scale: 1.55 });
const pressing = ({ x, y }: Spot) => ({ x, y, scale: 1.3 });

/**
 * The hand is seen twice, from 1 to 29 and from 86 to 98. Its jump from the waiting gun to the
 * aimed one falls between 85 and 86, while it is hidden. The rings start at 7 and 92, the frames
 * on which it presses.
 */
const hand = {
  hand: part(tutorialHand, { ...raised(GUN_WAITS), turn: -25 })
    .on(1, 29, 86, 98)
    .keys(
      [1, {}],
      [7, pressing(GUN_WAITS)],
      [17, {}],
      [23, raised(GUN_WAITS)],
      [29, { alpha: 0 }],
      [85, {}],
      [86, { ...raised(AIMED), alpha: 1 }],
      [92, pressing(AIMED), -1],
      [95, {}],
      [99, { ...raised(AIMED), alpha: 0 }],
    ),
  firstTap: tap(GUN_WAITS, 7),
  secondTap: tap(AIMED, 92),
};

/**
 * Still things give way to moving ones at the same spot without a gap: the gun until 96 and the
 * shot from 97, the lever until 102 and the struck one from 103. The sweep swings past the target
 * by 65, 90 and 45 before it settles at 84. Frame 139 is the last of the 140.
 */
const play = {
  gun: part(demoGun, GUN_WAITS)
    .held(0)
    .on(0, 96)
    .keys([29, {}], [42, aside(65), 1], [56, aside(-90)], [70, aside(45)], [84, AIMED, 1]),
  shot: part(demoShot, AIMED)
    .as([97, inStep(0, 'once')])
    .on(97, 139),
  cradle: part(cradle, at(0, 0)),
  ...water.front,
  chair: part(mc_chair, chairPlace),
  ...water.behind,
  lever: part(needle, needlePlace)
    .held(0)
    .on(0, HITS - 1),
  struck: part(silentlyStruck, needlePlace)
    .as([HITS, inStep(0, 'once')])
    .on(HITS, 139),
  puddle: part(puddle, puddlePlace)
    .as([SPILLS, inStep(0, 'once')])
    .on(SPILLS, 139),
  pool,
  booth: part(booth, at(0, 0)),
  fair,
};

/**
 * Hand and stall are separate layers, but both must go through `small`, or the hand would miss the
 * gun.
 */
export const tutorial = tutorialPopup(
  'Mc_Tutorialpopup3',
  demonstration('mc_popupcopy2', 140, moved(hand, small), moved(play, small)),
  at(0.4, -52, 0.86),
  'tutGone',
);
