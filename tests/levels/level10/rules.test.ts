/*
 * Checks the two train rides of the level and the waiting between them. Each test enters the level
 * afresh, lets the hands play with the stored answers up to a named wish, and then taps, carries
 * or waits by itself. playUntil stops when the wish is open and leaves it ungranted, so the test
 * makes the next move.
 */
import { beforeEach, expect, test } from 'vitest';
import type { Level10 } from '../../../library/levels/level10/scene';
import { gameOnTable, type Table } from '../../support/table';
import { answers } from './answers';

let table: Table;
let scene: ReturnType<typeof Level10.create>;

beforeEach(async () => {
  table = await gameOnTable();
  await table.hands.enter(10);
  scene = table.scene();
});

const playUntil = (wish: string) => table.hands.playLevel(answers, { until: wish });
const tapTrain = () => table.press(...answers['H.startTrain']);

const rides = {
  first: () => playUntil('H.startTrain'),
  // The train is asked for twice. Stopping at Grandpa's wish first carries the play past the first
  // ride; otherwise the second call would end at the first request.
  async second() {
    await playUntil('G.pickMe');
    await playUntil('H.startTrain');
  },
};

test.each([
  ['first', 133, 1, () => scene.train.innerTrain.trainMc.velka2, 'lookMatt'],
  ['second', 183, 0, () => scene.train.innerTrain1.trainMc1.velka1, 'hurrayAnim'],
] as const)('the %s ride takes %i ticks, however often the train is tapped', async (ride, ticks, byes, velka, back) => {
  await rides[ride]();
  // Empties the record of sounds, so that only those of this ride are counted.
  table.heard.length = 0;
  // The train is tapped before every tick, yet Velka must wave throughout and trainSound must come
  // once. A tap that restarted the ride would break both the length and the count.
  for (let tick = 0; tick < ticks; tick++) {
    tapTrain();
    expect(velka().label).toBe('byeAnim');
    table.tick();
  }
  expect(velka().label).toBe(back);
  expect([table.timesHeard('trainSound'), table.timesHeard('byeSound')]).toEqual([1, byes]);
});

test('a second finger on the train, just as they get in, does not spoil the ride', async () => {
  await playUntil('G.pickMe');
  table.press(...answers['G.pickMe'].press);
  table.press(...answers['G.pickMe'].drop);
  tapTrain();
  table.tick();
  tapTrain();
  table.tick(20);
  const { innerTrain1 } = scene.train;
  const { velka1, matt1, grandpa1 } = innerTrain1.trainMc1;
  expect([velka1.label, matt1.label, grandpa1.label]).toEqual(['byeAnim', 'byeAnim', 'byeAnim']);
  // One tick and then twenty make 21, so the taps before and after the first tick have not set the
  // ride back.
  expect(innerTrain1.frame).toBe(21);
});

test('the smoke is lit by the first ride and goes on after it', async () => {
  const { smoke } = scene.train.innerTrain.trainMc;
  await rides.first();
  expect(smoke.label).toBe('out');
  await playUntil('G.wantMatt');
  expect(smoke.label).toBe('lit');
});

// The wrong places matter in the story: Matt is offered where Velka was put down, and Grandpa
// where the train is tapped.
test.each([
  ['H.pickMe', 'Dvelka', [640, 320]],
  ['G.wantMatt', 'Dmatt', [436, 262]],
  ['G.pickMe', 'Dgrandpa', [580, 310]],
] as const)('%s: whoever is put down in the wrong place stays in the hand', async (wish, carried, [x, y]) => {
  await playUntil(wish);
  const [pickX, pickY] = answers[wish].press;
  table.press(pickX, pickY);
  table.press(x, y);
  expect(table.game.state.dragObject).toBe(scene[carried]);
});

test('Velka sobs if she is kept waiting, and stops when she is picked up', async () => {
  await playUntil('H.pickMe');
  table.tick(365);
  expect(table.loops()).toContain('sobbingSound');
  table.press(...answers['H.pickMe'].press);
  expect(table.loops()).not.toContain('sobbingSound');
});

test.each([
  ['G.wantMatt', 'tense'],
  ['G.pickMe', 'tense1'],
])('%s: Grandpa who is kept waiting turns %s, and the level goes on', async (wish, pose) => {
  await playUntil(wish);
  table.tick(155);
  expect(scene.grandpa.label).toBe(pose);
  await table.hands.playLevel(answers);
  expect(table.game.state.endGame).toBe(true);
});

test('a train that comes back behind the pause leaves the story waiting for the player', async () => {
  await rides.first();
  tapTrain();
  table.page.flags.Paused = true;
  // The ride takes 133 ticks, so the train is back long before these 400 are over, while Matt must
  // keep his pose.
  table.tick(400);
  expect(scene.matt.label).toBe('lookVelka');
  table.page.flags.Paused = false;
  await playUntil('G.wantMatt');
});
