/** Plays the published game in a real browser as a child does, with real pointer events; only the time runs faster. */
import { type Browser, type CDPSession, chromium, type Page } from 'playwright-core';
import { findBrowser } from '../../tools/browser.mjs';
import { type Hand, type Handle, Hands, type Point } from './hands';

export class Player extends Hands {
  /** Whatever the console and the network had to complain about. */
  readonly complaints: string[] = [];
  private touch: CDPSession | undefined;

  private constructor(
    readonly page: Page,
    hand: Hand,
    private readonly browser: Browser,
  ) {
    super(hand);
  }

  /** Among the tests the address is known; the bench, which can't load them, brings its own. */
  static async sitDown(hand: Hand, before?: (page: Page) => Promise<unknown>, url?: string) {
    const browser = await chromium.launch({ executablePath: findBrowser() });
    const context = await browser.newContext({ viewport: { width: 800, height: 480 }, hasTouch: hand === 'finger' });
    const page = await context.newPage();
    page.setDefaultTimeout(0); // the test's own limit counts: on a busy machine the loading alone can take a minute
    const player = new Player(page, hand, browser);
    page.on('console', (message) => message.type() === 'error' && player.complaints.push(message.text()));
    page.on('pageerror', (error) => player.complaints.push(String(error)));
    page.on('requestfailed', (request) => player.complaints.push(`${request.url()} was lost`));
    if (hand === 'finger') player.touch = await context.newCDPSession(page);
    await before?.(page);
    await page.goto(url ?? (await import('vitest')).inject('published').url);
    await page.waitForFunction(() => window.joyloop);
    await page.evaluate(() => {
      window.joyloop.stage.manual = true;
    });
    await player.wait(2);
    return player;
  }

  async standUp() {
    await this.browser.close();
  }

  /** Lets so many ticks go by, and looks for pictures that are not there. */
  async wait(ticks: number) {
    const missing = await this.page.evaluate((ticks) => {
      const { stage, root, pictures } = window.joyloop;
      stage.step(ticks);
      return [...root.all()].flatMap((node) => ('id' in node && !pictures.entries.has(`${node.id}`) ? [node.id] : []));
    }, ticks);
    for (const id of missing) this.complaints.push(`picture ${id} is missing`);
  }

  async down(point: Point) {
    if (this.touch) return this.feel('touchStart', point);
    await this.page.mouse.move(...point);
    await this.page.mouse.down();
  }

  move(point: Point) {
    return this.touch ? this.feel('touchMove', point) : this.page.mouse.move(...point);
  }

  up() {
    return this.touch ? this.feel('touchEnd') : this.page.mouse.up();
  }

  /** Two fingers that land together and leave together. */
  async pressBoth(one: Point, other: Point) {
    await this.feel('touchStart', one, other);
    await this.feel('touchEnd');
  }

  /** The page goes out of sight, or comes back. */
  hide(hidden: boolean) {
    return this.page.evaluate((hidden) => {
      Object.defineProperty(document, 'hidden', { configurable: true, value: hidden });
      document.dispatchEvent(new Event('visibilitychange'));
    }, hidden);
  }

  async turn(way: 'upright' | 'sideways') {
    await this.page.setViewportSize(way === 'upright' ? { width: 480, height: 800 } : { width: 800, height: 480 });
    await this.page.getByAltText('Play in landscape mode').waitFor({ state: way === 'upright' ? 'visible' : 'hidden' });
  }

  private async feel(type: 'touchStart' | 'touchMove' | 'touchEnd', ...points: Point[]) {
    await this.touch?.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: points.map(([x, y], id) => ({ x, y, id })),
    });
  }

  ask<R, A>(question: (handle: Handle, arg: A) => R, arg?: A): Promise<R> {
    return this.page.evaluate(`(${question})(window.joyloop, ${JSON.stringify(arg)})`);
  }
}
