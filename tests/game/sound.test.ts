import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { SoundPlayer } from '../../boot/sound';

let sounds: SoundPlayer;
let starts: number;

/** An audio graph on the test's clock, in which every clip is over after 50 ms. */
beforeEach(async () => {
  vi.useFakeTimers({ now: 0, toFake: ['Date', 'setTimeout'] });
  starts = 0;
  const node = () => ({ connect: node, gain: { setTargetAtTime() {} } });
  vi.stubGlobal(
    'AudioContext',
    class {
      createGain = node;
      createDynamicsCompressor = node;
      decodeAudioData = async () => ({});
      get currentTime() {
        return Date.now() / 1000;
      }
    },
  );
  vi.stubGlobal(
    'AudioBufferSourceNode',
    class {
      connect = node;
      onended() {}
      stop() {}
      start() {
        starts++;
        setTimeout(() => this.onended(), 50);
      }
    },
  );
  sounds = new SoundPlayer();
  for (const id of ['splash1', 'ring', 'waterSound'] as const) await sounds.add(id, new ArrayBuffer(0));
});

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

const plip = () => sounds.play('splash1', { in: 'splash1SND' });

test.each([
  ['well-aimed water', 125, 10],
  ['quick taps', 8, 8],
])('%s: a clip that is asked for %i times in a second begins %i times', (_, asked, begun) => {
  for (let i = 0; i < asked; i++) {
    plip();
    vi.advanceTimersByTime(1000 / asked);
  }
  expect(starts).toBe(begun);
});

test('what belongs together begins together: two clips, and one loop in two holders', () => {
  plip();
  sounds.play('ring');
  sounds.play('waterSound', { in: 'waterSND', loop: true });
  sounds.play('waterSound', { in: 'drinkSND', loop: true });
  expect(starts).toBe(4);
});

test('a clip that was stopped as soon as it began can begin again at once', () => {
  plip();
  sounds.stop('splash1SND');
  plip();
  expect(starts).toBe(2);
});
