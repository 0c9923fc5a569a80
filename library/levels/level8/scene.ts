/** The stall of the prize wheel: the scene of the eighth level. */
import { Mc_Grandpainstp4E } from '../../characters/grandpa/at-the-stalls';
import { Mc_MattinStrollerstp4A } from '../../characters/matt/stroller';
import { at, part, pic, still, text } from '../../core';
import { area, mouseHand } from '../../widgets/hands';
import { links } from '../../widgets/links';
import { carried } from './carried';
import { grandpasBubble, velkasBubble, wheelHand } from './hints';
import { Mc_HandobjectA } from './prizes';
import { Mc_BabyVelkaStep4D34 } from './velka';
import { atTheStall, Spinwheelzoom, settlingWheelOnStand } from './wheel';

const mirror = true;

/**
 * Parts are listed from front to back: the hands and what is carried come first, the background
 * last. Grandpa's symbol stands twice, mirrored at the left in front of Velka and unmirrored at
 * the right behind her, so a change to the symbol shows in both. The keeper's hands, wheel, sign,
 * booth and lamps take their place from atTheStall, but the hands and the sign have a fixed height
 * and the lamps a fixed x, so moving the stall up or down means adjusting those two heights as
 * well.
 */
export const Level8 = still('Level8', {
  bigHand: part(mouseHand, at(1100.9, -107.4, 1.313, { turn: 2.5 })),
  hand1: part(wheelHand, at(0, 0)),
  ...carried,
  ...links,

  hitMatt: area(222, 380, 180, 200),
  hitGrandpa: area(135, 270, 250, 400),
  hitWheel: area(370, 250, 236, 250),
  hitObject: area(370, 386, 180, 188),

  bubbleG: part(grandpasBubble, at(566, 112, 0.911, { mirror })),
  bubbleH: part(velkasBubble, at(496, 174, 0.911, { mirror })),
  zoomMc: part(Spinwheelzoom, at(0, 0)),
  handMc: part(Mc_HandobjectA, at(atTheStall.x, 446.8, 0.911)),
  matt: part(Mc_MattinStrollerstp4A, at(222, 372, 0.75)),
  grandpa1: part(Mc_Grandpainstp4E, at(104, 296, 1.06, { mirror })).padded(128, 275, 210, 370),
  velka: part(Mc_BabyVelkaStep4D34, at(560, 360, 0.49)).padded(558, 340, 160, 250),
  grandpa: part(Mc_Grandpainstp4E, at(704, 298, 1.06)).padded(710, 286, 180, 380),
  prizeWheel: part(settlingWheelOnStand, atTheStall),
  sign: text('Spin the wheel', { size: 21, colour: '#1E2A5A' }, at(atTheStall.x, 49)),
  booth: pic('wheelBooth', at(atTheStall.x - 180, atTheStall.y - 244)),
  lamps: pic('wheelLamps', at(0, atTheStall.y - 192)),
  background: pic('hhffhfhgj', at(-7.9, -4.7, 1.02)),
});
