import type { Answers, Point } from '../../support/hands';

export const STALLS = {
  stall1: [454, 240],
  stall2: [170, 210],
  stall3: [620, 190],
  stall4: [690, 340],
  stall5: [333, 150],
  stall6: [480, 130],
} as const satisfies Record<string, Point>;

export const FINISH: Point = [756, 440];

export const answers: Answers = {
  /** The first stall that has not been visited; after the last, the end of the day. */
  async 'H.choose'(hands) {
    const next = await hands.ask(({ game }) => game.state.stallArr[0] as keyof typeof STALLS | undefined);
    await hands.press(next ? STALLS[next] : FINISH);
  },
};
