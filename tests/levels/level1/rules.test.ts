/*
 * Plays the first level on a test table and checks its rules: when a press counts, how things are
 * carried, how Velka's patience runs out and what a pause holds back. Before each test the game is
 * led from the welcome through the play and start buttons into the bedroom. Time passes only by
 * ticks, so presses and moves between two ticks fall into the same moment.
 */
import { beforeEach, expect, test } from 'vitest';
import type { Wish } from '../../../game/hints';
import type { Level1 } from '../../../library/levels/level1/scene';
import { PLAY, START } from '../../support/hands';
import { gameOnTable, type Table } from '../../support/table';

type Bedroom = ReturnType<typeof Level1.create>;

let table: Table;
let scene: Bedroom;

beforeEach(async () => {
  table = await gameOnTable();
  table.game.createWelcome();
  table.tick();
  table.press(...PLAY);
  table.tick(10);
  table.press(...START);
  table.tick(6);
  scene = table.scene<Bedroom>();
});

/**
 * Ticks on until the wish is open; nothing is pressed meanwhile, so the wishes before it must have
 * been granted already.
 */
const until = (wish: Wish) => table.tickUntil(() => table.game.openWishes().includes(wish));

/** To the moment when Grandpa stands at the bed and wants her to be woken. */
const grandpaAtBed = () => {
  until('G.openDoor');
  table.press(75, 300);
  until('G.pickMe');
  table.press(124, 290);
  table.press(498, 300);
  until('G.wakeUpVelka');
};

test('the door opens when somebody has knocked and the hand points at it, not before', () => {
  table.press(75, 300);
  expect(scene.door.frame).toBe(0);
  until('G.openDoor');
  expect(scene.hand1.label).toBe('door');
  table.press(75, 300);
  expect([scene.door.frame, scene.hand1.frame]).toEqual([1, 0]);
});

test('a wish is granted only when its bubble is fully up', () => {
  until('G.openDoor');
  table.press(75, 300);
  // The loop ends with the bubble at frame 8, where a press still picks up nothing. One tick later
  // the same press works.
  while (scene.bubbleG.frame < 8) table.tick();
  table.press(124, 290);
  expect(table.game.state.dragObject).toBeUndefined();
  table.tick();
  table.press(124, 290);
  expect(table.game.state.dragObject).toBe(scene.Dgrandpa);
});

test('what is carried follows the pointer, and stays on it until it is put down in its place', () => {
  until('G.openDoor');
  table.press(75, 300);
  until('G.pickMe');
  table.press(124, 290);
  table.move(300, 100);
  // A press away from the right place must not put him down. He stays at the pointer, here 300,
  // 100.
  table.press(300, 100);
  expect([scene.Dgrandpa.x, scene.Dgrandpa.y]).toEqual([300, 100]);
  table.press(498, 300);
  // Once put down, the carried clip is parked at x -300 and grandpa2 shows him in the new place.
  expect([scene.Dgrandpa.x, scene.grandpa2.label]).toEqual([-300, 'normal']);
});

test('Velka wakes at the fifteenth touch of her face, however many come in a tick', () => {
  grandpaAtBed();
  table.move(500, 100);
  // Fourteen moves over the face without a tick between them. The move away that follows must not
  // count, so the next one on the face is the fifteenth.
  for (let i = 0; i < 14; i++) table.move(365 + i, 270);
  table.move(500, 100);
  expect(scene.velka.label).toBe('sleepAnim');
  table.move(380, 270);
  expect(scene.velka.label).toBe('eyeOpenAnim');
});

test('Velka grows impatient in stages, and a granted wish ends her sobbing', () => {
  grandpaAtBed();
  for (let i = 0; i < 15; i++) table.move(380, 270);
  until('G.pickMe1');
  table.press(500, 300);
  table.press(122, 281);
  until('H.openDoor');
  const moods = new Set<string>();
  // This makes 484 ticks, enough for four stages of 120. The set keeps a mood only where it first
  // appears, so the return from sobbing to tense is missing from the list and is checked by itself
  // below.
  for (let i = 0; i < 4 * 120 + 4; i++) {
    table.tick();
    moods.add(`${scene.velka.label}${table.loops().includes('sobbingSound') ? ' aloud' : ''}`);
  }
  expect([...moods]).toEqual(['normal', 'watch', 'tense', 'sobbing aloud']);
  expect(scene.velka.label).toBe('tense');
  table.tick(120);
  table.press(705, 340);
  expect([scene.velka.label, table.loops()]).toEqual(['normal', ['ingameSound1']]);
});

test('while the game is paused nothing is counted, and time that has been waited is kept', () => {
  table.tick(60);
  table.page.flags.Paused = true;
  table.tick(200);
  expect(table.game.openWishes()).toEqual([]);
  table.page.flags.Paused = false;
  // Sixty ticks were too few to bring the wish, so forty alone would be too few as well. It opens
  // only because the time before the pause still counts.
  table.tick(40);
  expect(table.game.openWishes()).toEqual(['G.openDoor']);
});

test('after a pause the mouse pointer does not show beside what is being carried', () => {
  let isShown = true;
  // The page's two mouse functions are replaced by ones that note which was called last.
  Object.assign(table.page, { showMouse: () => (isShown = true), hideMouse: () => (isShown = false) });
  until('G.openDoor');
  table.press(75, 300);
  until('G.pickMe');
  table.press(124, 290);
  table.game.callPause();
  expect(isShown).toBe(true);
  table.game.callUnpause();
  expect(isShown).toBe(false);
});
