import type { Answer, Answers, Point } from '../../support/hands';

export const CHAIR: Point = [160, 330];
export const GUN_BUTTON: Point = [412, 400];
/** Held here, the gun aims at the middle of the target. */
export const ON_TARGET: Point = [275, 437];

/** Brings the gun to a point and lets go: a mouse has fired then, a finger has aimed. */
export const releaseAt =
  (point: Point): Answer =>
  (hands) =>
    hands.stroke([[380, 420], point]);

export const answers: Answers = {
  'H.pickMe': { press: [610, 380], drop: CHAIR },
  'H.wantDress': { press: [514, 370], drop: CHAIR },
  'H.removeDress': { press: CHAIR, drop: [514, 370] },
  'H.pickMe1': { press: CHAIR, drop: [610, 380] },
  'G.pickMe': { press: [676, 260], drop: CHAIR },
  'G.wantDress': { press: [570, 220], drop: CHAIR },
  'G.removeDress': { press: CHAIR, drop: [570, 220] },
  'G.pickMe1': { press: CHAIR, drop: [676, 260] },
  'H.takeGun': GUN_BUTTON,
  'H.aim': releaseAt(ON_TARGET),
  'H.fire': ON_TARGET,
};
