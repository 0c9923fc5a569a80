/*
 * Runs the loaders on fake time, so that waits of up to 101 seconds cost the tests nothing. The
 * items handed to preload and loadLate are small fakes that fail, dawdle or recover at a set
 * moment, and each test moves the clock and then looks at what was reported.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { loadData, loadLate, preload } from '../../boot/preload';

vi.useFakeTimers();

test('a player on a slow line is told of a lost game at once, not when all else has come', async () => {
  const lost = { name: 'the game', load: () => Promise.reject(), vital: true };
  const slow = { name: 'a picture', load: () => new Promise((done) => setTimeout(done, 20_000)) };
  const told = vi.fn();
  preload([lost, slow]).catch(told);
  await vi.advanceTimersByTimeAsync(5000);
  // Only 5 of the picture's 20 seconds have passed, so the rejection cannot have waited for it.
  expect(told).toHaveBeenCalled();
});

test('on a slow line nothing that is still on its way is thrown away', async () => {
  let pieces = 4;
  const slowly = new ReadableStream({
    async pull(line) {
      await new Promise((done) => setTimeout(done, 20_000));
      // The count is tested before it is lowered: four pieces come at 20, 40, 60 and 80 s, and the
      // fifth pull closes the stream at 100 s, just before the check at 101 s.
      if (pieces--) line.enqueue(new Uint8Array(1000));
      else line.close();
    },
  });
  const fetch = vi.fn(async () => new Response(slowly));
  vi.stubGlobal('fetch', fetch);
  onTestFinished(() => void vi.unstubAllGlobals());
  const picture = { name: 'a picture', load: vi.fn(() => new Promise((done) => setTimeout(done, 90_000))) };
  const loaded = vi.fn();
  preload([{ name: 'a sound', load: (signal) => loadData('a sound', signal) }, picture]).then(loaded);
  await vi.advanceTimersByTimeAsync(101_000);
  expect(loaded).toHaveBeenCalledWith([]);
  // One call each shows that neither load was given up and begun again.
  expect([fetch, picture.load].map((asked) => asked.mock.calls.length)).toEqual([1, 1]);
});

test('after a break all music comes in its order, and a piece that is missing holds up none', async () => {
  const back = Date.now() + 15_000;
  const came: string[] = [];
  const piece = (name: string) => ({
    name,
    load: async () => {
      if (name === 'missing' || Date.now() < back) throw new Error(name);
      came.push(name);
    },
  });
  loadLate(['welcome', 'missing', 'morning', 'breakfast'].map(piece));
  await vi.advanceTimersByTimeAsync(30_000);
  expect(came).toEqual(['welcome', 'morning', 'breakfast']);
});
