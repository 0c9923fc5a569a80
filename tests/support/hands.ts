/** What a player can do and see, the same on the table and in the browser, and the loop that plays a level with it. */
import type { Clip } from '../../display';
import type { start } from '../../game';

export type Point = readonly [x: number, y: number];
export type Hand = 'mouse' | 'finger';

/** What a player does when a wish is up: press here, put a thing down there (and pick it up first), or anything. */
export type Answer = Point | { press?: Point; drop: Point } | ((hands: Hands) => Promise<void>);
export type Answers = { [wish: string]: Answer };

/** What the page hands out as `window.joyloop`, as far as a player needs it. */
export interface Handle {
  root: Clip;
  game: ReturnType<typeof start>;
  sounds: { readonly loops: string[] };
}

export abstract class Hands {
  constructor(readonly hand: Hand) {}

  abstract down(point: Point): Promise<void>;
  abstract move(point: Point): Promise<void>;
  abstract up(): Promise<void>;
  /** Lets so many ticks go by. */
  abstract wait(ticks: number): Promise<void>;
  /** Asks the game something. In the browser the question travels as text: it can use nothing but its arguments. */
  abstract ask<R, A = undefined>(question: (handle: Handle, arg: A) => R, arg?: A): Promise<R>;

  async press(point: Point) {
    await this.down(point);
    await this.up();
    await this.wait(1);
  }

  /** A held finger, or button, along these points, one a tick. */
  async stroke(points: Point[]) {
    await this.down(points[0]!);
    for (const point of points) {
      await this.move(point);
      await this.wait(1);
    }
    await this.up();
  }

  /** Where a clip of the scene is on the stage, and at which frame: `see('joker.face')`. */
  see(path: string) {
    return this.ask(({ root }, path: string) => {
      const scene = [...root.all()].findLast((node) => node.parent === root);
      const clip = path.split('.').reduce((clip, name) => Reflect.get(clip, name), scene as Clip) as Clip;
      const [x, y] = clip.onStage();
      return { x, y, frame: clip.frame, label: clip.label };
    }, path);
  }

  look() {
    return this.ask(({ root, game, sounds }) => ({
      /** The level or screen that is up; of two, the one behind. */
      scene: ([...root.all()].findLast((node) => node.parent === root) as Clip | undefined)?.symbol.name,
      wishes: game.openWishes() as string[],
      isCarrying: !!game.state.dragObject,
      isOver: game.state.endGame,
      loops: sounds.loops,
    }));
  }

  /** Straight into a level. */
  async enter(level: number) {
    await this.ask(({ game }, level: number) => game.enter(level), level);
    await this.wait(1);
  }

  /**
   * Grants what is wished for, for about so many ticks, or until the level is over or the wish `until` is up; tells
   * which it was. Of two open wishes the one is granted that stands first among the answers.
   */
  async playOn(answers: Answers, patience: number, until = '') {
    const { scene: level } = await this.look();
    for (let ticks = 0; ticks < patience; ticks += 4) {
      const { scene, wishes, isCarrying, isOver } = await this.look();
      if (wishes.includes(until)) return 'wished';
      if (isOver || scene !== level) return 'over';
      const answer = Object.entries(answers).find(([wish]) => wishes.includes(wish))?.[1];
      if (typeof answer === 'function') await answer(this);
      else if (answer) await this.press('drop' in answer ? (!isCarrying && answer.press) || answer.drop : answer);
      await this.wait(4);
    }
    return 'unfinished';
  }

  /** The same to the end of the level, or to the wish `until`, which has to come. */
  async playLevel(answers: Answers, { until = '', patience = 12_000 } = {}) {
    const end = await this.playOn(answers, patience, until);
    if (end !== (until ? 'wished' : 'over'))
      throw new Error(`${until || 'The end'} never came: ${JSON.stringify(await this.look())}`);
  }
}

/** The answer of rubbing to and fro between two corners. */
export const rub =
  ([left, top]: Point, [right, bottom]: Point): Answer =>
  (hands) =>
    hands.stroke(Array.from({ length: 20 }, (_, i) => [left + ((right - left) * (i % 5)) / 4, i % 2 ? bottom : top]));

/** The buttons of the welcome screen, of the instructions and of the win screen. */
export const PLAY: Point = [164, 400];
export const START: Point = [722, 413];
export const PLAY_AGAIN: Point = [684, 370];

/** The buttons of the panel that drops over a won level. */
export const ON_PANEL = { home: [274, 364], replay: [399, 365], next: [510, 375] } as const;

/** Each level keeps its answers in its own folder. */
export const answersOf = async (level: number | string): Promise<Answers> =>
  (await import(`../levels/level${level}/answers.ts`)).answers;
