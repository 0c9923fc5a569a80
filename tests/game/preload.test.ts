import { expect, test, vi } from 'vitest';
import { preload } from '../../boot/preload';

vi.useFakeTimers();

test('a player on a slow line is told of a lost game at once, not when all else has come', async () => {
  const lost = { name: 'the game', load: () => Promise.reject(), vital: true };
  const slow = { name: 'a picture', load: () => new Promise((done) => setTimeout(done, 20_000)) };
  const told = vi.fn();
  preload([lost, slow]).catch(told);
  await vi.advanceTimersByTimeAsync(5000);
  expect(told).toHaveBeenCalled();
});
