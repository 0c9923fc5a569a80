/*
 * Loads every library module into one registry, then creates each symbol once to show that none
 * throws.
 */
import { expect, test } from 'vitest';
import { symbols } from '../../display';

test('all symbols load side by side, and a clip can be made of each', async () => {
  for (const load of Object.values(import.meta.glob('../../library/**/*.ts'))) await load();
  for (const symbol of symbols.values()) expect(() => symbol.create(), symbol.name).not.toThrow();
});
