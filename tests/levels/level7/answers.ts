import type { Answers } from '../../support/hands';

export const answers: Answers = {
  /** Stays under the joker's mouth, with three small moves a tick. */
  async 'H.aim'(hands) {
    await hands.down([382, 420]);
    while ((await hands.look()).wishes.length) {
      const { x } = await hands.see('joker.face');
      for (const wiggle of [-3, 3, 0]) await hands.move([x + wiggle, 420]);
      await hands.wait(1);
    }
    await hands.up();
  },
};
