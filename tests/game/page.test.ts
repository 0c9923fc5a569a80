/*
 * Plays the published page in a real browser and spoils something on the way: files that fail,
 * hang or come back broken, strict headers, a lost origin, a second finger. Each test seats a
 * player, and a callback handed to sitDown gets hold of the browser's page early enough to set up
 * routes, listeners and a clock. After that the test acts through the player or asks the page
 * through evaluate, where window.joyloop gives access to the game.
 */
import type { Page, Route } from 'playwright-core';
import { afterEach, expect, inject, test } from 'vitest';
import { answersOf, PLAY, type Point, START } from '../support/hands';
import { Player } from '../support/player';

let player: Player | undefined;
afterEach(() => player?.standUp());

/** As strict hosts serve it: what is written into the page itself neither runs nor styles anything. */
const serveStrictly = (page: Page) =>
  page.route(
    ({ pathname }) => pathname.endsWith('/'),
    async (route) => {
      const response = await route.fetch();
      const headers = { ...response.headers(), 'content-security-policy': "default-src 'self'" };
      await route.fulfill({ response, headers });
    },
  );

test.each([
  ['any script', '**/*.js'],
  ['the page script', '**/js/main-*.js'],
  ['the game itself', '**/js/game-*.js'],
  ['every picture', '**/images/*'],
])('without %s the player is told, even in a low window, and a second try plays', async (_, files) => {
  let tryAgain: Promise<number> | undefined;
  player = await Player.sitDown('finger', async (page) => {
    await page.setViewportSize({ width: 568, height: 232 });
    await serveStrictly(page);
    await page.route(files, (route) => route.abort());
    // Started but not awaited, so that the callback can end while this still waits for the page,
    // the button and the second try.
    tryAgain = (async () => {
      await page.waitForEvent('load'); // before the styles are there nothing is painted, but all counts as visible
      const button = page.getByText('Try again');
      await button.waitFor();
      const { y, height } = (await button.boundingBox())!;
      // The files must be let through before the tap, or the second try would fail like the first.
      await page.unroute(files);
      await button.tap();
      return y + height;
    })();
  });
  expect(await tryAgain).toBeLessThan(232);
  expect(await page().getByText('Try again').isVisible()).toBe(false);
});

test('under a strict policy of the host a level is paused, goes on at a touch of two fingers, and is won', async () => {
  player = await Player.sitDown('finger', serveStrictly);
  await player.enter(9);
  await player.hide(true);
  await player.hide(false);
  const picture = page().locator('#blackpatch img');
  await picture.waitFor();
  // A picture counts as visible once it takes up room, even a broken one; decode fails the test
  // unless its data has really come.
  await picture.evaluate((image: HTMLImageElement) => image.decode());
  await player.pressBoth([300, 200], [500, 200]);
  expect(await picture.isVisible()).toBe(false);
  await player.playLevel(await answersOf(9));
  expect(player.complaints).toEqual([]);
});

test('a picture that is lost on the way comes while the game is played, and so does the music', async () => {
  let tries = 0;
  player = await Player.sitDown('finger', async (page) => {
    // The first four requests fail and the fifth goes through.
    await page.route('**/images/_1.webp*', (route) => (++tries > 4 ? route.continue() : route.abort()));
    await page.addInitScript(() => {
      const { start } = AudioBufferSourceNode.prototype;
      AudioBufferSourceNode.prototype.start = function (...when) {
        if (this.loop) document.title = 'music';
        start.apply(this, when);
      };
    });
  });
  await page().waitForFunction(() => document.title === 'music' && window.joyloop.pictures.entries.has('_1'));
});

test('files that nobody answers for are asked for again, and the game waits for them', async () => {
  const asked = new Set<string>();
  player = await Player.sitDown('finger', async (page) => {
    await page.clock.install();
    await page.route(/Bitmap14\.webp|Fredoka/, (route) => {
      const url = route.request().url();
      if (asked.has(url)) return route.continue();
      // A first request is left without an answer. Only when a second address has been asked for
      // does the page's clock jump 31 seconds, so both are overdue together; what is asked for
      // again goes through by the line above.
      if (asked.add(url).size === 2) return page.clock.fastForward(31_000);
    });
  });
  const came = await page().evaluate(() => [
    window.joyloop.pictures.entries.has('Bitmap14'),
    [...document.fonts].some(({ family, status }) => family === 'Fredoka' && status === 'loaded'),
  ]);
  expect(came).toEqual([true, true]);
});

test('in a frame without an origin of its own the game takes presses, where its host allows it', async () => {
  player = await Player.sitDown('finger', (page) =>
    page.route('**', async (route) => {
      const response = await route.fetch();
      // Allowing scripts alone takes the page's origin away, and its requests then count as coming
      // from elsewhere; the second header lets it read the answers all the same.
      const strict = { 'content-security-policy': 'sandbox allow-scripts', 'access-control-allow-origin': '*' };
      await route.fulfill({ response, headers: { ...response.headers(), ...strict } });
    }),
  );
  await player.press(PLAY);
  await player.wait(10);
  await player.press(START);
  await player.wait(10);
  expect((await player.look()).wishes).toBeDefined();
  expect(player.complaints).toEqual([]);
});

test.each<[string, (route: Route) => Promise<void>]>([
  ['lost', (route) => route.abort()],
  ['not understood', (route) => route.fulfill({ body: 'no sound' })],
])('with dozens of sounds %s the game is played in silence', async (_, answer) => {
  const errors: Error[] = [];
  player = await Player.sitDown('finger', async (page) => {
    page.on('pageerror', (error) => errors.push(error));
    // Only names that begin with A to D or W are hit; files with other initials load as usual.
    await page.route(/sounds\/[A-DW]/, answer);
  });
  await player.press(PLAY);
  await player.wait(10);
  expect((await player.look()).loops).toEqual(['ingameSound1']);
  expect(errors).toEqual([]);
});

test('every address that the page asks for carries a stamp, so that an update reaches a returning player', async () => {
  const asked: string[] = [];
  player = await Player.sitDown('mouse', async (page) => page.on('request', (request) => asked.push(request.url())));
  // A stamp is 12 hex digits after a question mark, or, between a hyphen and the extension, 12 hex
  // digits or 8 capitals and digits. The page's own address is the one exception, and it has to be
  // asked for exactly once.
  const unstamped = asked.filter((url) => !/(\?[0-9a-f]{12}|-([0-9a-f]{12}|[A-Z0-9]{8})\.\w+)$/.test(url));
  expect(unstamped).toEqual([inject('published').url]);
});

test('the pointer is a hand over the logo, and only there', async () => {
  player = await Player.sitDown('mouse');
  const cursor = () => page().evaluate(() => getComputedStyle(window.joyloop.stage.canvas).cursor);
  await player.move([731, 32]);
  expect(await cursor()).toBe('pointer');
  await player.move([400, 240]);
  expect(await cursor()).toBe('auto');
});

test('a finger that holds the device does not keep another from playing, two on one button count once', async () => {
  player = await Player.sitDown('finger');
  const touches = await page().context().newCDPSession(page());
  // A finger's id is its place in the list, so one that stays down has to keep its place from call
  // to call.
  const touch = (type: string, ...points: Point[]) =>
    touches.send('Input.dispatchTouchEvent', {
      type: type as 'touchStart',
      touchPoints: points.map(([x, y], id) => ({ x, y, id })),
    });
  const presses = () => page().evaluate(() => (window as unknown as { presses: number[] }).presses);
  await page().evaluate(() => {
    const presses: number[] = [];
    Object.assign(window, { presses });
    window.joyloop.stage.on('press', ({ x }) => presses.push(Math.round(x)));
  });

  await touch('touchStart', [300, 20]);
  await touch('touchStart', [300, 20], [500, 20]);
  expect(await presses()).toEqual([300, 500]); // the first has found nothing
  await touch('touchEnd');

  await touch('touchStart', [10, 200]);
  await touch('touchStart', [10, 200], PLAY);
  await touch('touchStart', [10, 200], PLAY, [PLAY[0] + 20, PLAY[1]]);
  await touch('touchEnd', [10, 200]);
  // 164 is the first finger on the button, heard because the one at 10 found nothing; the other,
  // 20 further right, would show as 184.
  expect(await presses()).toEqual([300, 500, 10, 164]);
  await player.wait(10);
  await touch('touchEnd');
  await player.press(START);
  await player.wait(10);
  expect((await player.look()).wishes).toBeDefined();
});

test('a level is drawn as often as it moves, not as often as the display can', async () => {
  player = await Player.sitDown('mouse');
  await player.press(PLAY);
  await player.wait(10);
  await player.press(START);
  await player.wait(30);
  const drawings = await page().evaluate(async () => {
    const { stage } = window.joyloop;
    const draw = stage.draw.bind(stage);
    let drawings = 0;
    // Replaced on the stage itself, so that drawings made by its own loop are counted here. A
    // display of 60 pictures a second would bring about 60 of them if each were drawn.
    stage.draw = () => {
      drawings++;
      draw();
    };
    stage.manual = false;
    await new Promise((done) => setTimeout(done, 1000));
    return drawings;
  });
  expect(drawings).toBeGreaterThan(5);
  expect(drawings).toBeLessThan(30);
});

/**
 * player is set only when sitDown has come back, so callbacks handed to sitDown use the page they
 * are given instead of this.
 */
const page = (): Page => player!.page;
