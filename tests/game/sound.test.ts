/*
 * Counts how often SoundPlayer really starts a clip, with the browser's audio classes replaced by
 * stubs. The stub of the source node raises starts and reports its end 50 ms later on the fake
 * clock, unless it loops. The stub of the context hands itself to the tests, so they can suspend
 * and resume it.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { SoundPlayer } from '../../boot/sound';

let sounds: SoundPlayer;
let starts: number;

let context: { state: string; onstatechange(): void };

/** An audio graph on the test's clock, in which every single clip is over after 50 ms. */
beforeEach(async () => {
  vi.useFakeTimers({ now: 0, toFake: ['performance', 'setTimeout'] });
  starts = 0;
  // connect gives back another such node, so calls can be chained to any length.
  const node = () => ({ connect: node, gain: { setTargetAtTime() {} } });
  vi.stubGlobal(
    'AudioContext',
    class {
      state = 'running';
      currentTime = 0;
      createGain = node;
      createDynamicsCompressor = node;
      decodeAudioData = async () => ({});
      onstatechange() {}
      constructor() {
        context = this;
      }
    },
  );
  vi.stubGlobal(
    'AudioBufferSourceNode',
    class {
      connect = node;
      loop = false;
      onended() {}
      stop() {}
      start() {
        starts++;
        // The loop flag is read when the 50 ms are over, and a looping clip then does not end.
        setTimeout(() => this.loop || this.onended(), 50);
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
  // 125 requests come 8 ms apart and are thinned to about one start in 100 ms; 8 requests come 125
  // ms apart, and each one starts.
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
  // The splash, the ring and the same loop in two holders make four, all without any time passing:
  // the limit on repeats must not treat the second holder as a repeat.
  expect(starts).toBe(4);
});

test('a clip that was stopped as soon as it began can begin again at once', () => {
  plip();
  // stop takes the name of the holder, not that of the clip. It must also lift the wait that would
  // hold back a repeat.
  sounds.stop('splash1SND');
  plip();
  expect(starts).toBe(2);
});

test('what was missed while the browser held the sound is dropped, but the tap that wakes it is heard, and loops go on', async () => {
  const turn = (state: string) => {
    context.state = state;
    context.onstatechange();
  };
  sounds.play('ring');
  turn('suspended');
  sounds.play('waterSound', { in: 'waterSND', loop: true });
  for (let i = 0; i < 10; i++) {
    plip();
    sounds.play('ring');
    await vi.advanceTimersByTimeAsync(1000);
  }
  // The two starts are the first ring and the loop; the twenty requests made in the loop above
  // added none.
  expect([starts, sounds.loops]).toEqual([2, ['waterSound']]);
  sounds.play('ring');
  await vi.advanceTimersByTimeAsync(100);
  turn('running');
  await vi.advanceTimersByTimeAsync(1000);
  // The ring asked for 100 ms before the waking is the third start. The one before it was already
  // 1.1 s old and is dropped.
  expect(starts).toBe(3);
});
