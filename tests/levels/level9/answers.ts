import type { Answers, Point } from '../../support/hands';

export const BUTTON: Point = [384, 465];

/** Timing is the game. */
export const aimed = ['hitForce'];

export const answers: Answers = {
  async 'H.strike'(hands) {
    const { frame } = await hands.see('indicator.pointerMc');
    await hands.wait(39 - (frame % 40)); // until it stands in the middle
    await hands.press(BUTTON);
  },
};
