/*
 * Checks that the tap which drops a carried thing also counts as a press for the wish that the
 * drop opens, if that wish names the place itself. A small kitchen of equal squares is played in
 * two steps, the second wanting either the pot or the lid on the same spot.
 */
import { expect, test, vi } from 'vitest';
import { at, part, shape, still, symbols } from '../display';
import { expect as expectOf, playLevel, rules } from '../game/level';
import { gameOnTable } from './table';

test.each([
  ['the very place', 'pot', 1],
  ['something else that lies there', 'lid', 0],
] as const)('one tap puts the corn into the pot and also presses %s', async (_, next, times) => {
  const table = await gameOnTable();
  const area = still('area', { area: shape('M0 0h20v20h-20z', '#000') });
  const kitchen = still('kitchen', {
    lid: part(area, at(100, 0)),
    pot: part(area, at(100, 0)),
    corn: part(area, at(0, 0)),
    Dcorn: part(area, at(900, 0)),
    bigHand: part(area, at(900, 0)),
  });
  const shut = vi.fn();
  const cooking = rules(kitchen, {
    setUp: () => expectOf('H.corn'),
    steps: [
      { wish: 'H.corn', press: 'corn', carry: 'Dcorn', to: 'pot', dropped: () => expectOf('H.shut') },
      { wish: 'H.shut', press: next, pressed: shut },
    ],
    cues: {},
  });
  playLevel(cooking, () => {});
  table.press(10, 10);
  // Both squares span 100 to 120 here. Dropping the corn opens `H.shut`, so the pot is pressed at
  // once, while the lid needs the next tap.
  table.press(110, 10);
  expect(shut).toHaveBeenCalledTimes(times);
  table.press(110, 10);
  expect(shut).toHaveBeenCalledTimes(1);
  for (const name of ['area', 'kitchen']) symbols.delete(name);
});
