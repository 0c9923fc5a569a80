/*
 * Tries the rules for steps, cues and the end of a level on a tiny kitchen built here, without the
 * art of a real level. Each test puts a game on the table, starts playLevel with its own rules,
 * and then presses places or calls cues. Whether a tap picks up, puts down or goes on to press is
 * seen from a spy or from the state's dragObject.
 */
import { expect, test, vi } from 'vitest';
import { at, part, shape, still } from '../../display';
import { allow, cue, endLevel, playLevel, rules } from '../../game/level';
import { gameOnTable } from '../support/table';

const thing = still('thing', { area: shape('M0 0h20v20h-20z', '#000') });
/**
 * The lid and the pot lie on the same spot, so one tap hits both and only the rules can tell them
 * apart.
 */
const closeUp = still('closeUp', { lid: part(thing, at(0, 0)), pot: part(thing, at(0, 0)) });
const kitchen = still('kitchen', {
  counter: part(still('counter', { area: shape('M0 0h200v20h-200z', '#000') }), at(0, 0)),
  zoomMc: part(closeUp, at(100, 0)),
  corn: part(thing, at(0, 0)),
  Dcorn: part(thing, at(900, 0)),
  bigHand: part(thing, at(900, 0)),
});

test.each([
  ['goes on to press that very place', 'pot', 1],
  ['presses nothing else that lies there', 'lid', 0],
] as const)('a tap that puts something down %s', async (_, next, times) => {
  const table = await gameOnTable();
  const pressed = vi.fn();
  const cooking = rules(kitchen, ({ corn, Dcorn, zoomMc }) => ({
    setUp: () => allow('H.corn'),
    steps: [
      { wish: 'H.corn', press: corn, carry: Dcorn, to: zoomMc.pot, dropped: () => allow('H.shut') },
      { wish: 'H.shut', press: zoomMc[next], pressed },
    ],
    cues: {},
  }));
  playLevel(cooking, () => {});
  table.press(10, 10);
  // This tap puts the corn into the pot, which allows H.shut. The same tap may count for that step
  // only if the step presses the pot itself, and not the lid.
  table.press(110, 10);
  expect(pressed).toHaveBeenCalledTimes(times);
  table.tick(10);
  table.press(110, 10);
  // After a pause a new tap does press the lid, while the pot's step is already done and is not
  // repeated.
  expect(pressed).toHaveBeenCalledTimes(1);
});

// The counter spans x from 0 to 200 and so covers the corn at 0 to 20: each tap on the corn is
// also a tap on its goal. The number is the ticks between taps. Two taps at 10 and 14 leave the
// corn in the hand, but a second tap at 110, or further taps at 10, put it down.
test.each([
  ['a double tap picks it up, and no more', 4, [10, 14], false],
  ['two quick taps on two spots put it down', 2, [10, 110], true],
  ['drumming on one spot gets on', 3, [10, 10, 10, 10], true],
])('where the place for a thing reaches over it, %s', async (_, ticksBetween, taps, isDown) => {
  const table = await gameOnTable();
  playLevel(
    rules(kitchen, ({ corn, Dcorn, counter }) => ({
      setUp() {},
      steps: [{ wish: 'H.corn', press: corn, carry: Dcorn, to: counter, dropped() {} }],
      cues: { wanted: () => allow('H.corn') },
    })),
    () => {},
  );
  table.press(10, 10); // nobody wants it yet, and so the next tap is a first one
  cue('wanted', table.scene());
  for (const x of taps) {
    table.press(x, 10);
    table.tick(ticksBetween);
  }
  expect(table.game.state.dragObject === undefined).toBe(isDown);
});

test('a level that ends behind the pause gives the mouse pointer back', async () => {
  const table = await gameOnTable();
  const hideMouse = vi.spyOn(table.page, 'hideMouse');
  playLevel(
    rules(kitchen, () => ({ setUp() {}, steps: [], cues: { served: () => endLevel() } })),
    () => {},
  );
  table.game.callPause();
  // The level ends while the pause is still on, so the unpause that follows must not hide the
  // pointer as it would in a running level.
  cue('served', table.scene());
  table.game.callUnpause();
  expect(hideMouse).not.toHaveBeenCalled();
  expect(table.game.state.showHand).toBe(false);
});
