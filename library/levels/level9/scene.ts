/** The strength tester: the scene of the ninth level. */
import { Mc_Grandpainstp4E } from '../../characters/grandpa/at-the-stalls';
import { mattclap, mattcry, mattlaugh, mattnormal1, mattnormal1lookballoon } from '../../characters/matt/seated';
import { inStroller } from '../../characters/matt/stroller';
import { at, part, pic, still, text } from '../../core';
import { stallClock } from '../../widgets/clock';
import { cornerTree } from '../../widgets/fair';
import { area, mouseHand } from '../../widgets/hands';
import { links } from '../../widgets/links';
import { axle, hammer } from './hammer';
import { BUTTON, meter, meterPlace } from './meter';
import { RAIL, striker } from './tower';
import { leapingToy } from './toy';
import { tutorial } from './tutorial';
import { velkaAtTheTester } from './velka';

export { blowFrame } from './hammer';
export { puckFrame } from './tower';

/**
 * Each key names one seated pose for the stroller. The view mood uses mattnormal1lookballoon,
 * which comes from the shared seated set.
 */
const mattWatching = inStroller('Mc_MattinStrollerstp4E', {
  normal: mattnormal1,
  cry: mattcry,
  laugh: mattlaugh,
  clap: mattclap,
  view: mattnormal1lookballoon,
});

/**
 * The hammer, meter, button and striker stand at points exported by their own modules. The
 * tutorial imports the same points, so both pictures stay in step. The mallet lands 169 left of
 * its axle, and 549 - 169 = 380 is RAIL: move one without the other and it misses the puck. BUTTON
 * and meterPlace are separate constants, so move them together. The toy is placed at 0, 0 because
 * its own motion already counts in stage units.
 */
export const Level9 = still('Level9', {
  bigHand: part(mouseHand, at(1041.2, -65.2, 1.21, { turn: 2.5 })),
  ...links,
  hitForce: area(BUTTON.x, BUTTON.y, BUTTON.width, BUTTON.height),
  tutMc: part(tutorial, at(398.6, 230, 0.84)),

  toyMc: part(leapingToy, at(0, 0)),
  clock: part(stallClock, at(82, 170, 0.632)),
  indicator: part(meter, meterPlace),
  leftTree: part(cornerTree, at(0, 470, 0.902, { mirror: true })),
  rightTree: part(cornerTree, at(842, 480, 0.902)),

  matt: part(mattWatching, at(156, 366, 0.73)),
  velka: part(velkaAtTheTester, at(612, 378, 0.47)),
  grandpa: part(Mc_Grandpainstp4E, at(718, 288, 1.02)),

  hammer: part(hammer, axle),
  striker: part(striker, at(RAIL, 0)),
  sign: text('Strongest kid', { size: 22, colour: '#1E2A5A' }, at(RAIL, 22)),
  fair: pic('cbnhjkjh', at(0, 0)),
});
