import type { Answers } from '../../support/hands';

const GRANDPA = [205, 250] as const;

export const answers = {
  'H.pickMe': { press: [312, 370], drop: [436, 262] },
  'H.startTrain': [580, 310],
  'G.wantMatt': { press: [140, 376], drop: GRANDPA },
  'G.pickMe': { press: GRANDPA, drop: [296, 256] },
} satisfies Answers;
