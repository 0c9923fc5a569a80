/*
 * Checks the breakfast, where Velka and Grandpa are served in turns. The breakfast helper fixes
 * who begins, enters the level and returns the table with two more moves: until plays up to a
 * wish, and serve grants it as well. The tests then follow the order of wishes, the length of each
 * meal, the sounds and the state of the dishes and mouths.
 */
import { afterEach, expect, test, vi } from 'vitest';
import type { Level2 } from '../../../library/levels/level2/scene';
import { gameOnTable } from '../../support/table';
import { answers } from './answers';

type Wish = keyof typeof answers;

afterEach(() => vi.restoreAllMocks());

/** Breakfast, with the side that the lot lets begin. */
async function breakfast(first: 'Velka' | 'Grandpa') {
  // The draw must be fixed before the level is entered: 0 lets Velka begin, 0.9 Grandpa. The mock
  // is taken back after each test.
  vi.spyOn(Math, 'random').mockReturnValue(first === 'Velka' ? 0 : 0.9);
  const table = await gameOnTable();
  await table.hands.enter(2);
  const until = (wish: Wish) => table.hands.playLevel(answers, { until: wish });
  return {
    ...table,
    scene: table.scene<ReturnType<typeof Level2.create>>(),
    until,
    async serve(wish: Wish) {
      await until(wish);
      // Press and drop follow each other without a tick, so serving costs no time of its own.
      for (const [x, y] of [answers[wish].press, answers[wish].drop]) table.press(x, y);
    },
  };
}

test.each([
  ['Velka', 'H.wantSandwich G.wantSpoon H.wantBottle G.wantBottle G.wantJuice H.wantTissue G.wantTissue'],
  ['Grandpa', 'G.wantSpoon H.wantSandwich G.wantBottle G.wantJuice H.wantBottle G.wantTissue H.wantTissue'],
] as const)(
  '%s begins: the sides take turns, however slow the player, and the meal is cleared',
  async (first, order) => {
    const { game, scene, serve, until, tick, hands, effects } = await breakfast(first);
    for (const wish of [...order.split(' '), 'G.pickMe'] as Wish[]) {
      await until(wish);
      // However long the player waits, no second wish may open beside this one and it may not
      // lapse.
      tick(400);
      expect(game.openWishes()).toEqual([wish]);
      await serve(wish);
    }
    const { sandwich, spoon, puree, puree1, table, bottle1, bottle2, juice, tissue } = scene;
    expect([sandwich, spoon, puree].some(({ visible }) => visible)).toBe(false);
    expect([puree1, table, bottle1, bottle2, juice].every(({ visible }) => visible)).toBe(true);
    expect([juice.frame, tissue.frame, effects()]).toEqual([1, 2, []]);
    await hands.playLevel(answers);
    expect(game.state.endGame).toBe(true);
  },
);

test.each([
  ['Velka', 'H.wantSandwich', 'G.wantSpoon', 'velka2', 199, 'eatSound', 4],
  ['Grandpa', 'G.wantSpoon', 'H.wantSandwich', 'grandpa1', 206, 'matttSlurp', 3],
] as const)(
  '%s has every mouthful, though the other side is served at once',
  async (first, own, other, who, ticks, sound, times) => {
    const { scene, serve, tick, heard } = await breakfast(first);
    await serve(own);
    let passed = 0;
    // Counting starts as soon as the first side is served, so it includes the ticks that pass
    // before the other side's wish opens.
    scene.onTick(() => passed++);
    await serve(other);
    while (scene[who].label === 'eatAnim') tick();
    // One tick either way is allowed; for Velka 198, 199 and 200 all pass.
    expect(Math.abs(passed - ticks)).toBeLessThanOrEqual(1);
    expect(heard.filter((id) => id === sound)).toHaveLength(times);
  },
);

test('the bowl empties by spoonfuls and stays empty while Grandpa has to wait', async () => {
  const { scene, serve, tick } = await breakfast('Grandpa');
  await serve('G.wantSpoon');
  // The bowl is looked at every 70 ticks. Its frame goes up by one for each of the first three
  // looks and then stays at 3, though 140 more ticks pass.
  const levels = [0, 1, 2, 3, 4].map(() => {
    tick(70);
    return (Reflect.get(scene.grandpa1.GtakePure, 'pureeBowl') as typeof scene.puree).frame;
  });
  expect(levels).toEqual([1, 2, 3, 3, 3]);
});

test.each([
  ['Velka', 'H.wantSandwich', answers['G.wantSpoon'].drop],
  ['Grandpa', 'G.wantSpoon', answers['H.wantSandwich'].drop],
  ['Velka', 'H.wantTissue', answers['G.wantTissue'].drop],
] as const)('%s began: what is meant for %s stays in the hand at the other side', async (first, wish, otherSide) => {
  const { game, scene, until, hands } = await breakfast(first);
  await until(wish);
  await hands.press(answers[wish].press);
  // The thing is dropped where the same kind of thing belongs on the other side, which is the
  // mistake a player is likeliest to make.
  await hands.press(otherSide);
  expect(game.state.dragObject).toBe(scene.Dobject);
});

test('the meal stays round both mouths until each is wiped', async () => {
  const { scene, serve, until } = await breakfast('Velka');
  const mouths = () => [scene.velkasMouth.label, scene.mattsMouth.label];
  await until('H.wantSandwich');
  expect(mouths()).toEqual(['clean', 'clean']);
  await until('H.wantTissue');
  expect(mouths()).toEqual(['smeared', 'smeared']);
  await serve('H.wantTissue');
  expect(mouths()).toEqual(['clean', 'smeared']);
  await serve('G.wantTissue');
  expect(mouths()).toEqual(['clean', 'wiped']);
});

test('when both drink at once, each gulping ends with its own drink', async () => {
  const { scene, serve, until, tick, effects } = await breakfast('Velka');
  // Waiting for frame 1 fixes how far she is in her drink, so that the tick counts below always
  // fall at the same points.
  await until('G.wantJuice');
  // her pass has just begun, so that she still drinks when he starts
  while (scene.velka2.drinkAnim.frame !== 1) tick();
  await serve('G.wantJuice');
  // After 12 ticks both gulps sound. After 32 she has finished and one remains, and after 62 his
  // has ended too. An ending that stopped every waterSound would silence him too early.
  tick(12);
  expect(effects()).toEqual(['waterSound', 'waterSound']);
  tick(20);
  expect([scene.velka2.label, effects()]).toEqual(['normal', ['waterSound']]);
  tick(30);
  expect(effects()).toEqual([]);
});

test('her munching ends with a level that is left in the middle of a bite', async () => {
  const { serve, tick, hands, effects } = await breakfast('Velka');
  await serve('H.wantSandwich');
  // Twenty ticks bring her into a bite, and the sound is checked first, since its absence later
  // would otherwise prove nothing.
  tick(20);
  expect(effects()).toEqual(['eatSound']);
  await hands.enter(1);
  expect(effects()).not.toContain('eatSound');
});

test('a meal that ends behind the pause goes on with the next wish after it', async () => {
  const { game, page, serve, tick } = await breakfast('Velka');
  await serve('H.wantSandwich');
  await serve('G.wantSpoon');
  page.flags.Paused = true;
  // The two meals take about 199 and 206 ticks, so both end within these 600. No wish may open
  // before the pause is lifted.
  tick(600);
  expect(game.openWishes()).toEqual([]);
  page.flags.Paused = false;
  tick(45);
  expect(game.openWishes()).toEqual(['H.wantBottle']);
});
