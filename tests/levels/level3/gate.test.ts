/*
 * Checks the last part of the third level, at the gate, where the ticket is handed over, the map
 * is taken and Velka reads it. Before each test the level is played up to the wish for the ticket,
 * and gate is the zoomed clip of that scene. From there the tests press by themselves and compare
 * poses, open wishes and loops after a given number of ticks.
 */
import { beforeEach, expect, test } from 'vitest';
import type { Level3 } from '../../../library/levels/level3/scene';
import { gameOnTable, type Table } from '../../support/table';
import { answers } from './answers';

const GRANDPA = [456, 322] as const;
const CHECKER = [318, 320] as const;
const MAP = [216, 288] as const;
const VELKA = [136, 375] as const;

let table: Table;
let gate: ReturnType<typeof Level3.create>['zoomMc'];

const playUntil = (until: string) => table.hands.playLevel(answers, { until });

beforeEach(async () => {
  table = await gameOnTable();
  await table.hands.enter(3);
  await playUntil('U.wantTicket');
  gate = table.scene<ReturnType<typeof Level3.create>>().zoomMc;
});

test('the ticket is in one hand at a time, and passes at the sixteenth frame', () => {
  table.press(...GRANDPA);
  const holders: string[] = [];
  // Each entry is taken after a tick, so entry 15 shows the state after 16 ticks and is the last
  // with Grandpa. The first five entries are left out. If both held the ticket, the joined names
  // would show it, and if neither did, the entry would be empty.
  for (let frame = 0; frame <= 17; frame++) {
    table.tick();
    const holding = (['grandpa3', 'tMan'] as const).filter((who) =>
      [...gate[who].all()].some((node) => 'symbol' in node && (node as typeof gate).symbol.name === 'mc_feskoticket1'),
    );
    holders.push(holding.join());
  }
  expect(holders.slice(5)).toEqual([...Array(11).fill('grandpa3'), 'tMan', 'tMan']);
});

test('the checker holds out the map for as long as it takes, and lowers his hand when it is gone', async () => {
  await playUntil('U.takeMap');
  table.tick(500);
  expect(gate.tMan.innerMan.label).toBe('fr_loop');
  table.press(...MAP);
  // The map is offered back to the checker, which is no place for it, so the wish stays open
  // although his hand is already down.
  table.press(...CHECKER);
  table.tick(10);
  expect([gate.tMan.label, table.game.openWishes()]).toEqual(['Normal', ['U.takeMap']]);
});

test('a map that reaches Velka before his hand is down does not cut off the welcome', async () => {
  await playUntil('U.takeMap');
  table.press(...MAP);
  // The map arrives in the same tick in which it was taken, so his hand has had no time to go
  // down.
  table.press(...VELKA);
  table.tick(20);
  expect([gate.tMan.label, gate.velka3.label]).toEqual(['welcomeDiag', 'lookMan']);
  await playUntil('H.clickMe');
  expect(table.loops()).not.toContain('clapSound');
});

test('Grandpa is heard for as long as he claps', async () => {
  await playUntil('U.takeMap');
  table.press(...MAP);
  table.press(...VELKA);
  const claps: [seen: boolean, heard: boolean][] = [];
  while (!table.game.openWishes().includes('H.clickMe')) {
    table.tick();
    claps.push([gate.grandpa3.label === 'clap', table.loops().includes('clapSound')]);
  }
  // At least one clap must be seen and heard together; without this the next check would also pass
  // if he never clapped.
  expect(claps).toContainEqual([true, true]);
  expect(claps.filter(([seen, heard]) => seen !== heard)).toEqual([]);
});

test('kept waiting, Velka sobs; a tap quiets her, and she reads for three passes all the same', async () => {
  await playUntil('H.clickMe');
  table.tick(370);
  expect([gate.velka3.label, table.loops()]).toEqual(['sobbing1', expect.arrayContaining(['sobbingSound'])]);
  table.press(...VELKA);
  expect(table.loops()).not.toContain('sobbingSound');
  // After 92 ticks she still reads, and 6 more bring her line. The tap that ended her sobbing must
  // not shorten the reading.
  table.tick(22 + 70);
  expect(gate.velka3.label).toBe('seeMap');
  table.tick(6);
  expect(gate.velka3.label).toBe('diagAnim');
});

test('a pause during her line only puts off the end of the level', async () => {
  await playUntil('H.clickMe');
  table.press(...VELKA);
  table.tick(120);
  table.page.flags.Paused = true;
  // The pose may run on to endLaugh behind the pause, but the game may not end until it is lifted.
  table.tick(500);
  expect([gate.velka3.label, table.game.state.endGame]).toEqual(['endLaugh', false]);
  table.page.flags.Paused = false;
  table.tick(80);
  expect(table.game.state.endGame).toBe(true);
  expect(table.loops()).not.toContain('laughSound');
});
