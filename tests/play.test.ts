/*
 * Plays through the levels in a browser page, once with the mouse and once with a finger. One
 * player keeps the same page from the welcome screen to the end, so a level starts from what the
 * one before it left behind.
 */
import { afterEach, expect, test } from 'vitest';
import { ANSWERS } from './play/answers';
import { type Hand, Player, type Point } from './play/player';

const PLAY: Point = [164, 400];
const START: Point = [722, 413];
const NEXT: Point = [510, 375];

let player: Player | undefined;
afterEach(() => player?.standUp());

test.each<Hand>(['mouse', 'finger'])(
  'the day is played with the %s, from the welcome screen on',
  async (hand) => {
    player = await Player.sitDown(hand);
    await player.press(PLAY);
    await player.wait(10);
    for (const answers of Object.values(ANSWERS)) {
      await player.press(START);
      await player.wait(10);
      await player.playLevel(answers);
      await player.wait(40); // the panel drops, the padlock opens
      await player.press(NEXT);
      await player.wait(10);
      expect((await player.look()).loops).toHaveLength(1); // the music of the next level
    }
    const { currentLevel } = await player.page.evaluate(() => window.joyloop.game.state);
    // NEXT is pressed after the last level too: three sets of answers would leave this at 4.
    expect(currentLevel).toBe(Object.keys(ANSWERS).length + 1);
    expect(player.complaints).toEqual([]);
  },
  120_000,
);
