import { type Clip, Stage, still } from '../../display';
import { type Page, start } from '../../game';
import { loadPictures, newCanvas } from '../../tools/canvas';
import type { Answers } from './player';

const root = still('Joyloop', {});

/** The game on a table: no browser around it, the test gives the ticks and the presses, and sounds are written down. */
export async function gameOnTable() {
  await loadPictures();
  const handlers: Record<string, (event: object) => void> = {};
  const canvas = Object.assign(newCanvas(800, 480), {
    addEventListener: (kind: string, handler: (event: object) => void) => {
      handlers[kind] = handler;
    },
    getBoundingClientRect: () => ({ left: 0, top: 0, width: 800, height: 480 }),
  });
  const stage = new Stage(canvas as unknown as HTMLCanvasElement, root.create());
  const playing = new Map<string, string>();
  const heard: string[] = [];
  const page: Page = {
    stage,
    sounds: {
      play(id, how) {
        heard.push(id);
        if (how?.in && how.loop) playing.set(how.in, id);
      },
      stop: (...holders) => {
        for (const holder of holders) playing.delete(holder);
      },
      stopEffects() {
        for (const holder of playing.keys()) if (holder.endsWith('SND')) playing.delete(holder);
      },
    },
    ads: { present: false, loadAd() {}, playAd() {} },
    links: { dress() {} },
    flags: { isSound: true, Paused: false, lockGame: false, isAdPlaying: false, active: true },
    isMobile: true,
    applyVolume() {},
    showMouse() {},
    hideMouse() {},
    showPauseOverlay() {},
  };
  const game = start(page);
  const point = (kind: string, x: number, y: number) => handlers[kind]!({ isPrimary: true, clientX: x, clientY: y });
  const press = (x: number, y: number) => {
    point('pointerdown', x, y);
    point('pointerup', x, y);
  };
  return {
    game,
    page,
    heard,
    loops: () => [...playing.values()],
    /** The screen or level that is up. */
    scene: <T extends Clip>() => [...stage.root.all()].find((node) => node.parent === stage.root) as T,
    tick: (times = 1) => stage.step(times),
    press,
    move: (x: number, y: number) => point('pointermove', x, y),
    /** Grants every wish of a level, to its end. */
    playLevel(answers: Answers) {
      for (let ticks = 0; !game.state.endGame; ticks++) {
        if (ticks > 4000) throw new Error('The level does not end');
        const answer = answers[game.openWishes()[0] ?? ''];
        if (answer && 'rub' in answer) point('pointermove', ...answer.rub[0]);
        else if (answer) press(...(game.state.dragObject ? answer.drop! : answer.press));
        stage.step();
      }
    },
  };
}
