/** The map of the fair. */
import { at, centred, sheet } from '../../../core';

export const [HALF_OPEN, FOLDED] = [0, 1];

export const mc_feskomap = sheet('mc_feskomap', 2, {
  halfOpen: centred('_192', at(0, 0, 0.445)).on(HALF_OPEN),
  folded: centred('_191', at(0, 0, 0.445)).on(FOLDED),
});
