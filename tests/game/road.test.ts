/*
 * Follows the player's way between the screens with the game on a table, where the tests
 * themselves move time on by ticks. Each test starts on the welcome screen, and finishLevel leads
 * from there to the panel of the finished first level. The presses go to places on the stage, so
 * what lies on top at a place decides who gets them. The results are read from the scene's symbol
 * name, the running loops and the game's state.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { answers } from '../levels/level1/answers';
import { ON_PANEL, PLAY, type Point, START } from '../support/hands';
import { gameOnTable, type Table } from '../support/table';

const { home: HOME, replay: REPLAY, next: NEXT } = ON_PANEL;

let table: Table;
/**
 * The six ticks give the game time to act on the press. Tests that need two presses in the same
 * moment call table.press directly instead.
 */
const press = (place: Point) => {
  table.press(...place);
  table.tick(6);
};
const screen = () => table.scene().symbol.name;

beforeEach(async () => {
  table = await gameOnTable();
  table.game.createWelcome();
  table.tick();
});

const finishLevel = async () => {
  press(PLAY);
  press(START);
  await table.hands.playLevel(answers);
  table.tick(40);
};

test('with advertisements the padlock opens when a video has begun, and only then the way goes on', async () => {
  const playAd = vi.fn();
  Object.assign(table.page.ads, { present: true, playAd });
  await finishLevel();
  press(NEXT);
  press(NEXT);
  // The fake playAd opens nothing, so each press asks for a video again and the screen stays where
  // it is.
  expect(playAd.mock.calls).toEqual([
    ['rewardvideo', 'levelup'],
    ['rewardvideo', 'levelup'],
  ]);
  expect(screen()).toBe('LevelUp');
  // Here the test plays the part of a video that has begun.
  table.game.levelupLockUnlock();
  press(NEXT);
  expect([screen(), table.game.state.currentLevel]).toEqual(['LevelInstruction', 2]);
});

test('the padlock keeps presses from the button beneath it only while it is shut', async () => {
  // The padlock and the button beneath it both cover this place, so the same press tells which of
  // them gets it.
  const PADLOCK: Point = [544, 346];
  const playAd = vi.fn();
  Object.assign(table.page.ads, { present: true, playAd });
  await finishLevel();
  press(PADLOCK);
  expect(playAd).not.toHaveBeenCalled();
  table.game.levelupLockUnlock();
  table.tick();
  press(PADLOCK);
  expect(screen()).toBe('LevelInstruction');
});

test.each<[string, Point, string, string]>([
  ['home', HOME, 'Welcome', 'welcomeSound'],
  ['again', REPLAY, 'Level1', 'ingameSound1'],
  ['on', NEXT, 'LevelInstruction', 'ingameSound2'],
])('from the finished level %s; two buttons at once count as the first', async (_, button, next, music) => {
  await finishLevel();
  table.press(...button);
  // No tick has passed yet: home and replay silence the level at once, while on the way to the
  // next level its music plays on for now.
  expect(table.loops()).toEqual(button === NEXT ? ['ingameSound1'] : []);
  // The second button leads to another screen than the first, so a wrong winner would show in the
  // screen's name.
  const other: Point = button === HOME ? NEXT : HOME;
  table.press(...other);
  table.tick(12);
  expect([screen(), table.loops()]).toEqual([next, [music]]);
});

test('the settings fan opens, folds when something else is pressed, and hides its buttons only when it is shut', () => {
  const SETTINGS: Point = [724, 404];
  const { BtnSound } = table.scene<ReturnType<typeof import('../../library/screens').Welcome.create>>();
  press(SETTINGS);
  press(SETTINGS); // a double tap
  table.tick(10);
  // Open, the button stands at 154; folded, it lies at 404, the height of the settings button
  // itself.
  expect([BtnSound.visible, Math.round(BtnSound.y)]).toEqual([true, 154]);
  press([400, 20]);
  // Only six ticks have passed since the fold began, so this press must turn the fan round and
  // leave it open.
  press(SETTINGS); // while it folds
  table.tick(20);
  expect([BtnSound.visible, Math.round(BtnSound.y)]).toEqual([true, 154]);
  press([400, 20]);
  table.tick(20);
  expect([BtnSound.visible, Math.round(BtnSound.y)]).toEqual([false, 404]);
});

test('the sound switch shows what it does', () => {
  const { BtnSound } = table.scene<ReturnType<typeof import('../../library/screens').Welcome.create>>();
  press([724, 404]);
  table.tick(10);
  press([724, 154]);
  expect([table.page.flags.isSound, BtnSound.s1.visible, BtnSound.s2.visible]).toEqual([false, false, true]);
});

test('the play button pulses without a jump', () => {
  const { BtnPlay } = table.scene<ReturnType<typeof import('../../library/screens').Welcome.create>>();
  // One size is taken after each tick, so two neighbours in the list are one tick apart.
  const sizes = Array.from({ length: 100 }, () => {
    table.tick();
    return BtnPlay.scaleX;
  });
  expect(Math.min(...sizes)).toBeCloseTo(0.9);
  // Because slice(1) shifts the list by one, sizes[i] is the size just before: the first
  // comparison is between sizes[1] and sizes[0].
  expect(Math.max(...sizes.slice(1).map((size, i) => Math.abs(size - sizes[i]!)))).toBeLessThan(0.02);
});
