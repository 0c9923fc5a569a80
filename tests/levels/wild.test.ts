/*
 * Throws random but repeatable input at each level in a real page and then checks that the
 * ordinary answers still finish it. Every round begins with a break, goes on with up to ten wild
 * acts and ends with a stretch of proper play. Since any of these may end the level, goesOn is
 * asked again before each next part.
 */
import { expect, test } from 'vitest';
import { levels } from '../../game/levels';
import { answersOf, type Point } from '../support/hands';
import { Player } from '../support/player';

const ROUNDS = 9;

test.concurrent.each(Object.keys(levels).map(Number))(
  'level %i can still be finished after wild taps, drags, second fingers, pauses and turns of the device',
  async (level) => {
    let seed = 7 + level;
    const random = (below: number) => {
      // The start depends on the level alone, so a failing run can be repeated. For level 1 the
      // seed 8 becomes 8 * 16807 = 134456, and random(800) gives 56.
      seed = (seed * 16807) % 2147483647;
      return seed % below;
    };
    const anywhere = (): Point => [random(800), random(480)];

    const answers = await answersOf(level);
    const player = await Player.sitDown('finger');
    const volume = () => player.page.evaluate(() => window.joyloop.sounds.volume);
    const goesOn = async () => {
      const { scene, isOver } = await player.look();
      return scene === `Level${level}` && !isOver;
    };

    const antics = [
      () => player.press(anywhere()),
      async (point = anywhere()) => {
        await player.press(point);
        await player.press(point);
      },
      () => player.stroke([anywhere(), anywhere(), anywhere()]),
      () => player.pressBoth(anywhere(), anywhere()),
    ];
    const breaks = [
      async () => {
        await player.hide(true);
        await player.hide(false);
        await player.wait(random(80));
        // Coming back to the page is not enough: the sound stays off until the player taps.
        expect(await volume()).toBeLessThan(0.001);
        await player.page.getByText('Tap anywhere to start').tap();
        expect(await volume()).toBe(1);
      },
      async () => {
        await player.turn('upright');
        await player.wait(random(80));
        await player.turn('sideways');
      },
    ];

    try {
      await player.enter(level);
      for (let round = 0; round < ROUNDS && (await goesOn()); round++) {
        // Even rounds hide the page and odd ones turn the device.
        await breaks[round % 2]!();
        for (let i = 0; i < 10 && (await goesOn()); i++) {
          await antics[random(antics.length)]!();
          await player.wait(random(6));
        }
        if (await goesOn()) await player.playOn(answers, 40 + random(200));
      }
      if (await goesOn()) await player.playLevel(answers);
      expect(player.complaints).toEqual([]);
    } finally {
      // Runs after a failure as well, so no player is left sitting.
      await player.standUp();
    }
  },
  300_000,
);
