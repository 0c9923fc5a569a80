/*
 * Plays each level to its end through a Player, once with the mouse and once with a finger, and
 * expects no complaints, even after a further wait.
 */
import { describe, expect, test } from 'vitest';
import { levels } from '../../game/levels';
import { answersOf, type Hand } from '../support/hands';
import { Player } from '../support/player';

describe.each(Object.keys(levels).map(Number))('level %i', (level) => {
  test.concurrent.each<Hand>(['mouse', 'finger'])(
    'is won with the %s',
    async (hand) => {
      const player = await Player.sitDown(hand);
      try {
        await player.enter(level);
        await player.playLevel(await answersOf(level));
        await player.wait(40);
        expect(player.complaints).toEqual([]);
      } finally {
        // Done in finally, so that the player stands up after a failed step too.
        await player.standUp();
      }
    },
    300_000,
  );
});
