/*
 * Plays the first level through a Player who sits down at a page: once with the mouse, once with a
 * finger, and once with random presses mixed in. The shared player is kept outside the tests so
 * that afterEach can let it stand up even when a test fails halfway. Both tests wait between
 * presses that change the screen, and both end by asking that the player has noted no complaints.
 */
import { afterEach, expect, test } from 'vitest';
import { answers } from '../levels/level1/answers';
import type { Hand, Point } from '../support/hands';
import { Player } from '../support/player';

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
    await player.press(START);
    await player.wait(10);
    await player.playLevel(answers);
    await player.wait(40); // the panel drops, the padlock opens
    await player.press(NEXT);
    await player.wait(10);
    expect((await player.look()).loops).toHaveLength(1); // the music of the next level
    const { currentLevel } = await player.page.evaluate(() => window.joyloop.game.state);
    expect(currentLevel).toBe(2);
    expect(player.complaints).toEqual([]);
  },
  120_000,
);

test('a level played wildly, with a pause and a turn of the device in the middle, can still be finished', async () => {
  player = await Player.sitDown('finger');
  const { page } = player;
  await player.press(PLAY);
  await player.press(PLAY);
  await player.wait(10);
  await player.press(START);
  await player.press(START);
  await player.wait(10);

  let seed = 7;
  const random = (below: number) => {
    // The fixed seed makes each run press the same places: 7 becomes 117649, so the first x is
    // 117649 % 800 = 49, and the next seed gives y = 343.
    seed = (seed * 16807) % 2147483647;
    return seed % below;
  };
  const wildly = async () => {
    const point: Point = [random(800), random(480)];
    await player!.press(point);
    if (random(2)) await player!.press(point);
    await player!.wait(random(6));
  };
  const hide = (hidden: boolean) =>
    page.evaluate((hidden) => {
      // Without configurable, the second call could not change the value from true to false and
      // would throw.
      Object.defineProperty(document, 'hidden', { configurable: true, value: hidden });
      document.dispatchEvent(new Event('visibilitychange'));
    }, hidden);

  for (let round = 0; round < 9; round++) {
    for (let i = 0; i < 12; i++) await wildly();
    if (round === 2) {
      await hide(true);
      await hide(false);
      // Coming back is not enough to bring the sound back; the volume stays near zero until the
      // tap below.
      expect(await page.evaluate(() => window.joyloop.sounds.volume)).toBeLessThan(0.001);
      await page.getByText('Tap anywhere to start').tap();
      expect(await page.evaluate(() => window.joyloop.sounds.volume)).toBe(1);
    }
    if (round === 5) {
      await page.setViewportSize({ width: 480, height: 800 });
      await page.getByAltText('Play in landscape mode').waitFor({ state: 'visible' });
      await player.wait(50);
      await page.setViewportSize({ width: 800, height: 480 });
      await page.getByAltText('Play in landscape mode').waitFor({ state: 'hidden' });
    }
    // A run with this little patience may give up, and that is allowed here. The call after the
    // loop has no catch, so that one must finish the level.
    await player.playLevel(answers, { patience: 60 }).catch(() => {}); // a little further on the way
  }
  await player.playLevel(answers);
  expect(player.complaints).toEqual([]);
}, 120_000);
