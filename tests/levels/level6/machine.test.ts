/*
 * Runs single symbols of level 6 without their level, and checks the cues and sounds they send and
 * when. The after helper connects a log in place of the game, does the deed and ticks on, so each
 * expectation is a list of moments and names.
 */
import { afterEach, expect, test } from 'vitest';
import { type Clip, connect, type Sym } from '../../../library/core';
import { Mc_Popcornpaperbox } from '../../../library/levels/level6/box';
import { Mc_PopcornmachineA } from '../../../library/levels/level6/machine';
import { Mc_BowlwithbutterA, mc_honeypotA } from '../../../library/levels/level6/props';
import { shown } from '../../support/shown';

// Replaces the logging listeners, so that nothing is written to a finished test's log.
afterEach(() => connect({}));

/** What the game hears in the ten seconds after a deed, with the ticks since then. */
function after(deed: () => void, tick: () => void) {
  const log: string[] = [];
  let now = 0;
  const note = (what: string) => log.push(`${now} ${what}`);
  connect({ cue: note, play: note, stop: (holder) => note(`no ${holder}`) });
  deed();
  // What the deed itself sets off is noted at 0, and so is the first tick; 4 therefore means the
  // fifth tick. 240 ticks are ten seconds at 24 a second.
  for (now = 0; now < 240; now++) tick();
  return log.join(', ');
}

test.each<[string, Sym, string]>([
  ['oil', Mc_PopcornmachineA, '4 liquidDrop, 16 no liquidDropSND, 24 oilDroped'],
  ['lidOn', Mc_PopcornmachineA, ''],
  ['glass', Mc_PopcornmachineA, '8 glassDroped'],
  ['heating', Mc_PopcornmachineA, '107 popcornComingOut1, 143 popcornComingOut2, 185 popcornReady'],
  ['ready', Mc_PopcornmachineA, ''],
  ['scooping', Mc_PopcornmachineA, ''],
  ['used', Mc_PopcornmachineA, ''],
  ['firstSpoonful', Mc_Popcornpaperbox, '16 popcornDroped'],
  ['secondSpoonful', Mc_Popcornpaperbox, '16 popcornDroped1'],
  ['butter', Mc_Popcornpaperbox, '27 butterDroped'],
  ['honey', Mc_Popcornpaperbox, '38 honeyDroped'],
  ['salt', Mc_Popcornpaperbox, '3 saltDrop, 14 saltDrop, 25 saltDrop, 41 saltDroped'],
  ['taking', Mc_BowlwithbutterA, '14 butterTaken'],
  ['taking', mc_honeypotA, '41 honeyTaken'],
])('the page %s plays once and tells its end once (%#)', (page, symbol, expected) => {
  const { clip, tick } = shown<Clip>(symbol.create());
  expect(after(() => clip.stopAt(page), tick)).toBe(expected);
});

test('the machine gives two scoops, and waits after each', () => {
  const { clip, tick } = shown(Mc_PopcornmachineA.create());
  const first = () => {
    clip.stopAt('scooping');
    clip.innerMachine.playFrom(1);
  };
  // The pattern leaves the moment open but allows one entry: a second would add a comma and more
  // text.
  expect(after(first, tick)).toMatch(/^\d+ popcornTaken$/);
  expect(clip.innerMachine.frame).toBe(19);
  // The first scoop has stopped at frame 19, so a plain play goes on from there to the second stop
  // at 39.
  expect(after(() => clip.innerMachine.play(), tick)).toMatch(/^\d+ popcornTaken$/);
  expect(clip.innerMachine.frame).toBe(39);
});
