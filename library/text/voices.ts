import { held, inStep, type Run } from '../core';

/** The spoken lines, and for how many frames each is heard: for so long its speaker's mouth moves. */
export const HEARD = {
  hGoodMorning: 32,
  wowSound: 41,
  velkaHurrayIwon: 24,
  velkaTasty: 44,
  velkaLetstryoncemore: 33,
  velkaNiceTry: 20,
  velkaOhNo: 17,
  thankYou: 17,
  yummy: 18,
  grandpaGoodMorning: 41,
  grandpaGetReadyQuickly: 105,
  grandpaHowmanyballons: 77,
  grandpaLetseat: 32,
  grandpaLetsEatsomething: 29,
  grandpaLetseewhatprizeyouget: 44,
  grandpaLetsExplore: 51,
  grandpaLetsGoNow: 23,
  grandpaYes: 9,
  guardWelcomeToFesko: 37,
  manTwo: 15,
};
export type Voice = keyof typeof HEARD;

/** How a talking mouth runs in a pose that says a line from a frame on. Its frame 0 is at rest. */
export const mouthSaying = (voice: Voice, from: number): [frame: number, run: Run][] => [
  [0, held(0)],
  [from, inStep(1)],
  [from + HEARD[voice], held(0)],
];
