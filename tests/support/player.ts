/** Plays the game in a real browser as a child does, with real pointer events; only the time runs faster. */
import { type Browser, type CDPSession, chromium, type Page } from 'playwright-core';
import { findBrowser } from '../../tools/browser.mjs';
import { serve } from '../../tools/bundle';

export type Point = readonly [x: number, y: number];

/** What a player does when a wish is up: press here, put it down there, or rub between two corners. */
export type Answer = { press: Point; drop?: Point } | { rub: readonly [from: Point, to: Point] };
export type Answers = { [wish: string]: Answer };

export type Hand = 'mouse' | 'finger';

export class Player {
  /** Whatever the console and the network had to complain about. */
  readonly complaints: string[] = [];
  private touch: CDPSession | undefined;

  private constructor(
    readonly page: Page,
    private readonly hand: Hand,
    private readonly browser: Browser,
    private readonly stopServer: () => Promise<void>,
  ) {}

  static async sitDown(hand: Hand, before?: (page: Page) => Promise<unknown>): Promise<Player> {
    const { url, stop } = await serve(0);
    const browser = await chromium.launch({ executablePath: findBrowser() });
    const context = await browser.newContext({ viewport: { width: 800, height: 480 }, hasTouch: hand === 'finger' });
    const page = await context.newPage();
    const player = new Player(page, hand, browser, stop);
    page.on('console', (message) => message.type() === 'error' && player.complaints.push(message.text()));
    page.on('pageerror', (error) => player.complaints.push(String(error)));
    page.on('requestfailed', (request) => player.complaints.push(`${request.url()} was lost`));
    if (hand === 'finger') player.touch = await context.newCDPSession(page);
    await before?.(page);
    await page.goto(url);
    await page.waitForFunction(() => window.joyloop);
    await page.evaluate(() => {
      window.joyloop.stage.manual = true;
    });
    await player.wait(2);
    return player;
  }

  async standUp() {
    await this.browser.close();
    await this.stopServer();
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

  async press([x, y]: Point) {
    if (this.hand === 'mouse') await this.page.mouse.click(x, y);
    else await this.page.touchscreen.tap(x, y);
    await this.wait(1);
  }

  /** To and fro between two corners. */
  async rub([from, to]: readonly [Point, Point]) {
    const points = Array.from({ length: 20 }, (_, i): Point => {
      const part = (i % 5) / 4;
      return [from[0] + (to[0] - from[0]) * part, from[1] + (to[1] - from[1]) * (i % 2)];
    });
    const touch = (type: string, points: Point[]) =>
      this.touch?.send('Input.dispatchTouchEvent', { type, touchPoints: points.map(([x, y]) => ({ x, y })) } as never);
    await touch('touchStart', [points[0]!]);
    for (const point of points) {
      if (this.touch) await touch('touchMove', [point]);
      else await this.page.mouse.move(...point);
      await this.wait(1);
    }
    await touch('touchEnd', []);
  }

  look() {
    return this.page.evaluate(() => {
      const { game, sounds } = window.joyloop;
      const { dragObject, endGame } = game.state;
      return { wishes: game.openWishes(), isCarrying: !!dragObject, isOver: endGame, loops: sounds.loops };
    });
  }

  /** Grants whatever is wished for until the level is over. */
  async playLevel(answers: Answers, patience = 4000) {
    for (let ticks = 0; ticks < patience; ticks += 4) {
      const { wishes, isCarrying, isOver } = await this.look();
      if (isOver) return;
      const answer = wishes.map((wish) => answers[wish]).find((answer) => answer);
      if (answer && 'rub' in answer) await this.rub(answer.rub);
      else if (answer) await this.press(isCarrying ? answer.drop! : answer.press);
      await this.wait(4);
    }
    throw new Error(`The level does not end: ${JSON.stringify(await this.look())}`);
  }

  shot(file: string) {
    return this.page.screenshot({ path: file });
  }
}
