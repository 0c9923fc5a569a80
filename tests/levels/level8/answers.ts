/*
 * Holds the moves that win level 8 for both turns. Each prize gets an entry, so whichever one is
 * won has its answer.
 */
import { PRIZES } from '../../../library/levels/level8/prizes';
import type { Answers, Point } from '../../support/hands';

/** A finger's way round the large wheel, between two angles above its hub. */
export const alongArrow = (from: number, to: number, radius = 240) =>
  Array.from({ length: 9 }, (_, i): Point => {
    // Nine points in equal steps: from 53 to -8 degrees the fifth lies at 22.5, about (627, 187).
    // The sine is subtracted because y grows downwards.
    const angle = ((from + ((to - from) * i) / 8) * Math.PI) / 180;
    return [405 + radius * Math.cos(angle), 279 - radius * Math.sin(angle)];
  });

const prizes = (side: string, drop: Point) =>
  Object.fromEntries(PRIZES.map((prize) => [`${side}.${prize}`, { press: [370, 390], drop } as const]));

export const answers: Answers = {
  'H.clickMe': [370, 252],
  'U.trace': (hands) => hands.stroke(alongArrow(53, -8)),
  ...prizes('H', [554, 360]),
  'G.pickMe': { press: [712, 290], drop: [125, 300] },
  'G.wantMatt': { press: [224, 380], drop: [140, 250] },
  'G.clickMe': [370, 252],
  ...prizes('G', [150, 250]),
};
