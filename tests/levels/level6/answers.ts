/*
 * Says where to press and drop for each wish of level 6. An entry with a drop alone is for
 * something already in the hand. The satisfies clause checks the shape but keeps the exact keys,
 * so tests can read a single press or drop from it.
 */
import type { Answers, Point } from '../../support/hands';

const pot: Point = [439, 203];
const heap: Point = [445, 280];
const box: Point = [236, 298];

/** Each point is the middle of the thing as it is drawn. */
export const answers = {
  'H.zoomMachine': [680, 270],
  'H.takeOil': { press: [618, 400], drop: pot },
  'H.dropCorn': { press: [396, 386], drop: pot },
  'H.closeGlass': [364, 241],
  'H.openCap': pot,
  'H.wantSpoon': { press: [452, 446], drop: heap },
  'H.fillBag': { drop: box },
  'H.takeCorn1': { drop: heap },
  'H.wantSpoon1': { press: [716, 370], drop: [516, 388] },
  'H.dropButter': { drop: box },
  'H.wantStick': { press: [226, 434], drop: [116, 340] },
  'H.dropHoney': { drop: box },
  'H.putSalt': { press: [312, 374], drop: box },
  'H.openCase': [106, 342],
  'H.wantCandy': { press: [130, 314], drop: [530, 270] },
  'G.wantPopcorn': { press: [270, 330], drop: [392, 270] },
} satisfies Answers;
