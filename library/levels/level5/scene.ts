/*
 * Puts the whole dunk stall together as one still picture with named parts. It holds no rules of
 * play: the parts bring their own frames and cues, and the names are the handles by which they can
 * be reached. The order of the parts is their stacking, from the guns in front to the fair at the
 * back. Both children's places appear twice, seated at the chair and standing on the right. The
 * gun's waiting place and marker are passed on from here as well.
 */
import { Mc_MattinStrollerstp4A } from '../../characters/matt/stroller';
import { at, part, still } from '../../core';
import { cornerTree, mc_chair } from '../../widgets/fair';
import { area, mouseHand } from '../../widgets/hands';
import { links } from '../../widgets/links';
import { grandpasStand, velkasStand } from './coats';
import { standingGrandpa, standingVelka } from './family';
import { grandpasSeat, seatedGrandpa } from './grandpa-seated';
import { gunButton, liveGun, missedBall, spareGun } from './gun';
import { dunkHand, grandpasBubble, velkasBubble } from './hints';
import { booth, chairPlace, cradle, fair, hitCircle, needle, needlePlace, pebble, pool } from './stall';
import { tutorial } from './tutorial';
import { seatedVelka, velkasSeat } from './velka-seated';
import { balloonPlace, puddle, puddlePlace, waterBalloon } from './water';

export { GUN_WAITS, MARKER } from './gun';

import { carried } from './carried';

const mirror = true;

/**
 * Several neighbours depend on this order. The cradle comes before the seated figures and the
 * balloon far after them, so the balloon hangs behind its net. `ball1` follows the needle, so a
 * missed ball falls behind the target but in front of the booth. Both guns start at x -500, left
 * of the stage.
 */
export const Level5 = still('Level5', {
  gun: part(liveGun, at(-500, 0)),
  gun1: part(spareGun, at(-500, 355)),
  ...carried,
  bigHand: part(mouseHand, at(1238.9, -141.1, 1.59, { turn: 2.5 })),
  ...links,

  hitGrandpa: area(672, 294, 182, 312),
  hitVelka: area(598, 378, 142, 200),
  hitDress: area(160, 310, 170, 260),
  hitChair: area(160, 340, 180, 230),
  hitGdress: area(562, 256, 140, 270),
  hitHdress: area(524, 374, 136, 200),
  hitCircle: part(hitCircle, at(438.9, 300.5, 1.104)),

  tutMc: part(tutorial, at(394.6, 301.3, 1.104)),
  hand1: part(dunkHand, at(0, 0)),
  gunMc: part(gunButton, at(411.8, 533.2, 0.834)),
  bubbleH: part(velkasBubble, at(504, 220, 1.104, { mirror })),
  bubbleG: part(grandpasBubble, at(552, 90, 1.104, { mirror })),

  leftTree: part(cornerTree, at(-4, 502, 1.104, { mirror })),
  pebble: part(pebble, at(682.7, 517.3, 0.85, { mirror })),
  rightTree: part(cornerTree, at(844, 520, 1.104)),

  cradle: part(cradle, at(0, 0)),
  velka1: part(seatedVelka, velkasSeat).padded(160, 320, 160, 230),
  grandpa1: part(seatedGrandpa, grandpasSeat).padded(160, 318, 160, 270),
  chair: part(mc_chair, chairPlace),
  waterMc: part(puddle, puddlePlace),
  pool,

  velka: part(standingVelka, at(600, 390, 0.42)).padded(600, 378, 130, 200),
  matt: part(Mc_MattinStrollerstp4A, at(722, 390, 0.62, { mirror })),
  grandpa: part(standingGrandpa, at(682, 284, 0.86)).padded(682, 290, 140, 290),

  balloon: part(waterBalloon, balloonPlace),
  needle: part(needle, needlePlace),
  ball1: part(missedBall, at(0, 0)),
  stand1: part(velkasStand, at(514, 346)),
  stand2: part(grandpasStand, at(560, 180)),
  booth: part(booth, at(0, 0)),
  fair,
});
