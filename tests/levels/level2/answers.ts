/*
 * Gives the points to press and drop at for each wish at breakfast. Both tissue wishes start from
 * the same tissue, so only the drop tells whose mouth is meant.
 */
import type { Answers } from '../../support/hands';

const VELKA = [170, 270] as const;
const GRANDPA = [540, 250] as const;
const TISSUE = [640, 405] as const;

/**
 * The exact keys and pairs are kept, so that tests can derive their wish names from them.
 */
export const answers = {
  'H.pickMe': { press: [282, 215], drop: [175, 300] },
  'H.wantSandwich': { press: [190, 402], drop: VELKA },
  'H.wantBottle': { press: [312, 410], drop: VELKA },
  'H.wantTissue': { press: TISSUE, drop: VELKA },
  'G.wantSpoon': { press: [470, 425], drop: GRANDPA },
  'G.wantBottle': { press: [382, 414], drop: GRANDPA },
  'G.wantJuice': { press: [556, 410], drop: GRANDPA },
  'G.wantTissue': { press: TISSUE, drop: GRANDPA },
  'G.pickMe': { press: GRANDPA, drop: [495, 270] },
} as const satisfies Answers;
