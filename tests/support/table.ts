import { type Clip, type Stage, still, welcomeArrivals } from '../../display';
import { type Page, start } from '../../game';
import { removeLevel } from '../../game/level';
import { resetGame } from '../../game/state';
import { Links } from '../../services/links';
import { loadPictures } from '../../tools/canvas';
import { type Hand, type Handle, Hands, type Point } from './hands';
import { newStage } from './stage';

const root = still('Joyloop', {});
let loaded: Promise<void> | undefined;

type PointerKind = 'pointerdown' | 'pointermove' | 'pointerup';

class TableHands extends Hands {
  private at: Point = [0, 0];

  constructor(
    hand: Hand,
    private readonly handle: Handle,
    private readonly stage: Stage,
    private readonly point: (kind: PointerKind, x: number, y: number) => void,
  ) {
    super(hand);
  }

  async down(point: Point) {
    if (this.hand === 'mouse') await this.move(point);
    this.at = point;
    this.point('pointerdown', ...point);
  }

  async move(point: Point) {
    this.at = point;
    this.point('pointermove', ...point);
  }

  async up() {
    this.point('pointerup', ...this.at);
  }

  async wait(ticks: number) {
    this.stage.step(ticks);
  }

  async ask<R, A>(question: (handle: Handle, arg: A) => R, arg?: A) {
    return question(this.handle, arg as A);
  }
}

export type Table = Awaited<ReturnType<typeof gameOnTable>>;

/**
 * A new day on a table: no browser around it and nothing drawn, the test gives the ticks and the presses, and sounds
 * are written down.
 */
export async function gameOnTable(hand: Hand = 'finger') {
  loaded ??= loadPictures();
  await loaded;
  removeLevel();
  resetGame();
  const { stage, give } = newStage(root.create());
  stage.draw = welcomeArrivals;
  const playing = new Map<string, string>();
  const heard: string[] = [];
  const sounds: Page['sounds'] & Handle['sounds'] = {
    play(id, how) {
      heard.push(id);
      if (how?.in) playing.delete(how.in);
      if (how?.in && how.loop) playing.set(how.in, id);
    },
    stop(...holders) {
      for (const holder of holders) playing.delete(holder);
    },
    stopEffects() {
      for (const holder of playing.keys()) if (holder.endsWith('SND')) playing.delete(holder);
    },
    get loops() {
      return [...playing.values()];
    },
  };
  const page: Page = {
    stage,
    sounds,
    ads: { present: false, loadAd() {}, playAd() {} },
    links: new Links(hand === 'finger'),
    flags: { isSound: true, Paused: false, lockGame: false, isAdPlaying: false, active: true },
    isMobile: hand === 'finger',
    applyVolume() {},
    sharpen() {},
    showMouse() {},
    hideMouse() {},
    showPauseOverlay() {},
  };
  const game = start(page);
  const point = (kind: PointerKind, x: number, y: number) => give(kind, { clientX: x, clientY: y });
  return {
    game,
    page,
    /** A pointer event as the browser gives it. */
    give,
    heard,
    hands: new TableHands(hand, { root: stage.root, game, sounds }, stage, point) as Hands,
    loops: () => sounds.loops,
    /** The loops that sound, the music left out. */
    effects: () => sounds.loops.filter((id) => !id.startsWith('ingameSound')),
    timesHeard: (sound: string) => heard.filter((id) => id === sound).length,
    /** The screen or level that is up; of two, the one in front. */
    scene: <T extends Clip>() => [...stage.root.all()].find((node) => node.parent === stage.root) as T,
    tick: (times = 1) => stage.step(times),
    /** Lets time go by until it is so, which has to come; tells the ticks that it took. */
    tickUntil(isSo: () => unknown) {
      for (let ticks = 0; ticks < 3000; ticks++, stage.step(1)) if (isSo()) return ticks;
      throw new Error(`Never: ${isSo}`);
    },
    /** A press and its release, with no time passing. */
    press(x: number, y: number) {
      point('pointerdown', x, y);
      point('pointerup', x, y);
    },
    move: (x: number, y: number) => point('pointermove', x, y),
  };
}
