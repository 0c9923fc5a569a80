import { afterEach, expect, test, vi } from 'vitest';
import { playTheDay, THE_DAY } from '../support/day';
import { Hands, type Point } from '../support/hands';
import { gameOnTable, type Table } from '../support/table';

/** What the rest of the hand does, below and to the right of the finger that plays. */
interface Manner {
  /** It lies on the glass all day, and slides along by this part of the finger's way. */
  slides?: number;
  /**
   * It comes down so many milliseconds after the finger (or before), moves with it, and lifts after it. Not on the map,
   * where it would choose another stall.
   */
  lands?: number;
}

class WholeHand extends Hands {
  presses = 0;
  private at: Point = [400, 240];
  private time = 1000;

  constructor(
    private readonly table: Table,
    private readonly manner: Manner,
  ) {
    super('finger');
    if (manner.slides !== undefined) this.rest('down', manner.slides);
  }

  private give(kind: string, pointerId: number, [clientX, clientY]: Point) {
    this.table.give(`pointer${kind}`, { pointerType: 'touch', pointerId, clientX, clientY, timeStamp: this.time });
  }

  private rest(kind: string, part = 1) {
    this.give(kind, 2, [this.at[0] * part + 110, this.at[1] * part + 150]);
  }

  /** Through the air or along the glass, in strides, as a busy device tells of it. */
  private async go([x, y]: Point, onGlass: boolean) {
    const [fromX, fromY] = this.at;
    const { slides, lands } = this.manner;
    const steps = Math.ceil(Math.hypot(x - fromX, y - fromY) / 70);
    for (let i = 1; i <= steps; i++) {
      this.time += 50;
      this.at = [fromX + ((x - fromX) * i) / steps, fromY + ((y - fromY) * i) / steps];
      if (slides) this.rest('move', slides);
      if (lands && onGlass) this.rest('move');
      if (onGlass) this.give('move', 1, this.at);
    }
  }

  async down(point: Point) {
    this.presses++;
    await this.go(point, false);
    const isOnMap = (await this.look()).scene === 'Level4';
    const lands = isOnMap ? 0 : (this.manner.lands ?? 0);
    if (lands < 0) this.rest('down');
    this.time += Math.abs(lands);
    this.give('down', 1, point);
    if (lands > 0) this.rest('down');
  }

  move(point: Point) {
    return this.go(point, true);
  }

  async up() {
    this.time += 60;
    this.give('up', 1, this.at);
    if (this.manner.lands) this.rest('up');
  }

  async wait(ticks: number) {
    this.time += ticks * 42;
    this.table.tick(ticks);
  }

  ask: Hands['ask'] = (...question) => this.table.hands.ask(...question);
}

afterEach(() => vi.restoreAllMocks());

/** How many presses the day takes, with the same luck each time. */
async function pressesOfTheDay(manner: Manner) {
  let luck = 7;
  vi.spyOn(Math, 'random').mockImplementation(() => (luck = (luck * 16807) % 2147483647) / 2147483647);
  const table = await gameOnTable();
  const hand = new WholeHand(table, manner);
  table.game.createWelcome();
  expect(await playTheDay(hand)).toEqual(THE_DAY);
  return hand.presses;
}

test('the whole day is played with the whole hand, and no press has to be made again', async () => {
  const withOneFinger = await pressesOfTheDay({});
  for (const manner of [{ slides: 0 }, { slides: 0.1 }, { slides: 0.25 }, { lands: -25 }, { lands: 25 }])
    expect([manner, await pressesOfTheDay(manner)]).toEqual([manner, withOneFinger]);
});
