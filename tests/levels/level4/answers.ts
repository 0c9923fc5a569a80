import type { Answers, Point } from '../../support/hands';

export const STALLS = {
  stall1: [436, 276],
  stall2: [130, 200],
  stall3: [648, 184],
  stall4: [680, 360],
  stall5: [286, 146],
  stall6: [466, 126],
} as const satisfies Record<string, Point>;

export const FINISH: Point = [756, 440];

export const answers: Answers = {
  /** The first stall that has not been visited; after the last, the end of the day. */
  async 'H.choose'(hands) {
    const next = await hands.ask(({ game }) => game.state.stallArr[0] as keyof typeof STALLS | undefined);
    await hands.press(next ? STALLS[next] : FINISH);
  },
};
