/*
 * Holds Scaling to its choice of picture density, from the frame times that it is told.
 * densityAfter imitates a device and feeds onFrame with costs that may depend on the density
 * chosen so far, so each choice changes what comes next. The last test does the same to the real
 * stage in a page and reads the canvas width instead.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { Scaling } from '../../boot/scaling';
import type { Stage } from '../../display';
import { Player } from '../support/player';

let player: Player | undefined;
afterEach(() => {
  vi.unstubAllGlobals();
  return player?.standUp();
});

/** The density after so many milliseconds on a screen of density 3; `cost` is how long each frame takes. */
function densityAfter(time: number, cost: (density: number, frame: number) => number) {
  const nothing = () => {};
  const device = { innerWidth: 800, innerHeight: 480, devicePixelRatio: 3, navigator: { userAgent: 'Android' } };
  const page = { addEventListener: nothing, document: { addEventListener: nothing } };
  for (const [name, value] of Object.entries({ ...device, ...page })) vi.stubGlobal(name, value);
  let density = 0;
  // The width is turned back into a density: 2400 on a screen 800 wide is 3.
  const stage = { canvas: { style: {} }, resize: (width: number) => (density = width / 800) } as unknown as Stage;
  new Scaling(stage, nothing);
  // The frames use up the time themselves, so a slow device gets fewer of them: at 500 ms each,
  // 3000 ms hold six.
  for (let frame = 0; time > 0; frame++) {
    const took = cost(density, frame);
    time -= took;
    stage.onFrame!(took);
  }
  return density;
}

test.each([6, 15, 40, 55])('a device that needs %i ms for a plain picture has settled after 3 s', (plain) => {
  // The cost grows with the number of pixels, the square of the density: 15 ms for a plain picture
  // become 135 ms at density 3.
  const cost = (density: number) => plain * density ** 2;
  const settled = densityAfter(3000, cost);
  expect(settled).toBe(densityAfter(30_000, cost));
  // A device that needs 55 ms even at density 1 cannot get under 42 ms, so density 1 is accepted
  // at any cost.
  expect(settled === 1 || cost(settled) <= 42).toBe(true);
});

test.each<[string, (frame: number) => boolean]>([
  ['stumbles now and then', (frame) => frame % 50 < 2],
  ['is busy at first', (frame) => frame < 3],
])('a fast device that %s keeps its sharp picture', (_, isHeldUp) => {
  expect(densityAfter(30_000, (_, frame) => (isHeldUp(frame) ? 500 : 17))).toBe(3);
});

test('a picture that has become coarse is a little sharper in the next level, and when the game comes back', async () => {
  player = await Player.sitDown('finger', (page) =>
    page.addInitScript(() => Object.defineProperty(window, 'devicePixelRatio', { value: 2 })),
  );
  const widths = await player.page.evaluate(() => {
    const { stage, game } = window.joyloop;
    const nextLevel = () => game.enter(5);
    const comeBack = () => document.dispatchEvent(new Event('visibilitychange'));
    // Fifty frames of 200 ms, all told within one evaluate, bring the density down to 1.
    for (let frame = 0; frame < 50; frame++) stage.onFrame!(200);
    const coarse = stage.canvas.width;
    const sharper = [nextLevel, comeBack, nextLevel].map((event) => {
      event();
      return stage.canvas.width;
    });
    return [coarse, ...sharper];
  });
  // Each event multiplies the density by 1.4: 800, 1120, then 1567 after rounding down. The third
  // stops at 1600, which is the full density of 2.
  expect(widths).toEqual([800, 1120, 1567, 1600]);
});
