import { expect, test, vi } from 'vitest';
import { Scaling } from '../../boot/scaling';
import type { Stage } from '../../display';

/** The density after so many milliseconds on a screen of density 3; `cost` is how long each frame takes. */
function densityAfter(time: number, cost: (density: number, frame: number) => number) {
  const nothing = () => {};
  const device = { innerWidth: 800, innerHeight: 480, devicePixelRatio: 3, navigator: { userAgent: 'Android' } };
  const page = { addEventListener: nothing, document: { addEventListener: nothing } };
  for (const [name, value] of Object.entries({ ...device, ...page })) vi.stubGlobal(name, value);
  let density = 0;
  const stage = { canvas: { style: {} }, resize: (width: number) => (density = width / 800) } as unknown as Stage;
  new Scaling(stage, nothing);
  for (let frame = 0; time > 0; frame++) {
    const took = cost(density, frame);
    time -= took;
    stage.onFrame!(took);
  }
  return density;
}

test.each([6, 15, 40, 55])('a device that needs %i ms for a plain picture has settled after 3 s', (plain) => {
  const cost = (density: number) => plain * density ** 2;
  const settled = densityAfter(3000, cost);
  expect(settled).toBe(densityAfter(30_000, cost));
  expect(settled === 1 || cost(settled) <= 42).toBe(true);
});

test('a fast device that stumbles now and then keeps its sharp picture', () => {
  expect(densityAfter(30_000, (_, frame) => (frame % 50 < 2 ? 500 : 17))).toBe(3);
});
