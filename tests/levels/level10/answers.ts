/*
 * Gives the points to press and drop at for each wish; Grandpa's place serves both ways.
 */
import type { Answers } from '../../support/hands';

const GRANDPA = [230, 250] as const;

export const answers = {
  'H.pickMe': { press: [382, 370], drop: [436, 262] },
  'H.startTrain': [580, 310],
  'G.wantMatt': { press: [120, 370], drop: GRANDPA },
  'G.pickMe': { press: GRANDPA, drop: [296, 256] },
} satisfies Answers;
