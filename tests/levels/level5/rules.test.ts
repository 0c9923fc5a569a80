/*
 * Plays the shooting stall of level 5 by mouse and by finger, and checks when the gun fires, what
 * counts as a hit and what a turn leaves behind. atTheStall plays the usual answers up to a named
 * wish and stops there, so that a test can do the next steps by hand. Velka and Grandpa take one
 * turn each, and the same gun wishes serve both turns.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { type Level5, MARKER } from '../../../library/levels/level5/scene';
import type { Hand, Point } from '../../support/hands';
import { gameOnTable } from '../../support/table';
import { answers, CHAIR, GUN_BUTTON, ON_TARGET, releaseAt } from './answers';

afterEach(() => vi.restoreAllMocks());

const BESIDE_TARGET: Point = [200, 300];

async function atTheStall(first: 'velka' | 'grandpa', hand: Hand, until: string) {
  // Luck decides who goes first: 0 gives Velka, 0.9 gives Grandpa. It stays fixed until afterEach
  // restores it.
  vi.spyOn(Math, 'random').mockReturnValue(first === 'velka' ? 0 : 0.9);
  const table = await gameOnTable(hand);
  await table.hands.enter(5);
  const scene = table.scene<ReturnType<typeof Level5.create>>();
  await table.hands.playLevel(answers, { until });
  return { ...table, scene };
}

test.each([
  ['velka', 'mouse', true],
  ['velka', 'finger', false],
  ['grandpa', 'finger', true],
  ['grandpa', 'mouse', false],
] as const)('%s first, by %s, hitting: %s', async (first, hand, hits) => {
  const { hands, scene, heard, effects, timesHeard } = await atTheStall(
    first,
    hand,
    first === 'velka' ? 'H.pickMe' : 'G.pickMe',
  );
  expect([scene.balloon.label, heard.includes('giftAdd3')]).toEqual(['whole', false]);
  const aim = releaseAt(hits ? ON_TARGET : BESIDE_TARGET);
  // A mouse fires with its first release, a finger aims with one and fires with the next, so both
  // answers go to the same point.
  const shooting = { ...answers, 'H.aim': aim, 'H.fire': aim };

  await hands.playLevel(shooting, { until: first === 'velka' ? 'G.pickMe' : 'H.pickMe' });
  // The second turn has to find the stall as the first one did, whether or not that was a hit.
  expect([scene.balloon.label, scene.needle.label, scene.waterMc.frame]).toEqual(['whole', 'still', 0]);
  expect(effects()).toEqual([]);

  await hands.playLevel(shooting);
  // These counts cover both turns: two splashes for two hits, or one complaint from each of them
  // for two misses.
  expect(['splash2', 'velkaOhNo', 'grandpaOhComeOn'].map(timesHeard)).toEqual(hits ? [2, 0, 0] : [0, 1, 1]);
  const shot = hits ? ['ballFire2', 'giftAdd3'] : ['ballFire2'];
  expect(heard.filter((sound) => ['ballFire2', 'giftAdd3'].includes(sound))).toEqual([...shot, ...shot]);
  expect([scene.stand1.label, scene.stand2.label]).toEqual(hits ? ['wet', 'wet'] : ['dry', 'dry']);
  expect(scene.waterMc.frame).toBe(hits ? 14 : 0);
});

// The edges count as hits: x from 256.5 to 291.5 and y from 407.45 to 467.45. A tenth of a pixel
// beyond any of them leaves the lever still.
test.each([
  [256.5, 437, 'hit'],
  [291.5, 437, 'hit'],
  [275, 407.45, 'hit'],
  [275, 467.45, 'hit'],
  [256.4, 437, 'still'],
  [291.6, 437, 'still'],
  [275, 407.35, 'still'],
  [275, 467.55, 'still'],
])('the mouse is at %f, %f when the ball arrives: the lever is %s', async (x, y, lever) => {
  const { scene, press, move, tick } = await atTheStall('velka', 'mouse', 'H.fire');
  press(...BESIDE_TARGET);
  tick(3);
  // The ball follows the mouse while it flies. It arrives 3 + 6 = 9 ticks after the shot, and the
  // place of the mouse at that moment decides, not the place of the press.
  move(x, y);
  tick(6);
  expect(scene.needle.label).toBe(lever);
});

test('a ball that misses falls from where it arrived, and no longer follows the mouse', async () => {
  const { scene, press, move, tick } = await atTheStall('velka', 'mouse', 'H.fire');
  move(...BESIDE_TARGET);
  press(...BESIDE_TARGET);
  tick(9);
  move(...ON_TARGET);
  tick(3);
  const [x, y] = BESIDE_TARGET;
  expect([scene.ball1.x, scene.ball1.y]).toEqual([x + MARKER.x, y + MARKER.y]);
  // The stage's y grows downwards, so a larger value means that the ball has dropped below its
  // holder.
  expect(scene.ball1.ball.onStage()[1]).toBeGreaterThan(scene.ball1.y);
});

test("a finger's first release leaves the gun where it is, and its second fires from there", async () => {
  const { scene, press, move, tick } = await atTheStall('velka', 'finger', 'H.aim');
  move(...ON_TARGET);
  press(...BESIDE_TARGET);
  expect(scene.gun.label).toBe('ready');
  move(...BESIDE_TARGET);
  press(...BESIDE_TARGET);
  tick(9);
  // The finger was beside the target at both releases, so a hit proves that the gun stayed where
  // the first move had brought it.
  expect(scene.needle.label).toBe('hit');
});

test('in both turns the gun waits with its line of fire well clear of the target', async () => {
  const { hands, scene } = await atTheStall('velka', 'finger', 'H.aim');
  const { gun, hitCircle: target } = scene;
  const fromLineOfFire = () =>
    Math.abs((target.x - gun.x) * MARKER.y - (target.y - gun.y) * MARKER.x) / Math.hypot(MARKER.x, MARKER.y);
  expect(fromLineOfFire()).toBeGreaterThan(80);
  // H.aim is open already, so the play must first get past this turn before it can stop at the
  // same wish in the next.
  await hands.playLevel(answers, { until: 'G.pickMe' });
  await hands.playLevel(answers, { until: 'H.aim' });
  expect(fromLineOfFire()).toBeGreaterThan(80);
});

test('the button hands out the gun only once it is up, and a press held until it is gone fires', async () => {
  const { hands, scene, press, tick } = await atTheStall('velka', 'mouse', 'H.wantDress');
  press(534, 350);
  press(...CHAIR);
  tick(8);
  // One tick too early: the gun stays off the stage at -500, and the same button works after the
  // next tick.
  press(...GUN_BUTTON);
  expect(scene.gun.x).toBe(-500);
  tick();
  await hands.down(GUN_BUTTON);
  tick(11);
  await hands.up();
  expect(scene.gun.label).toBe('firing');
});

test('a slow double click on the button does not fire the gun that it has called', async () => {
  const { hands, scene, press, tick } = await atTheStall('velka', 'mouse', 'H.takeGun');
  press(...GUN_BUTTON);
  tick(7);
  await hands.down(GUN_BUTTON);
  tick(5);
  // This release comes 7 + 5 = 12 ticks after the first press. It belongs to a press that began on
  // the button, so the gun must stay ready.
  await hands.up();
  expect(scene.gun.label).toBe('ready');
});

test('a release behind the pause fires nothing, and a drench that ends there is not lost', async () => {
  const { hands, page, scene, press, move, tick } = await atTheStall('velka', 'mouse', 'H.fire');
  move(...ON_TARGET);
  page.flags.Paused = true;
  press(...ON_TARGET);
  expect(scene.gun.label).toBe('ready');
  page.flags.Paused = false;
  press(...ON_TARGET);
  // The pause begins right after the shot, so the ball's flight and the drench fall into the 300
  // paused ticks; the level must still go on to H.removeDress.
  page.flags.Paused = true;
  tick(300);
  page.flags.Paused = false;
  await hands.playLevel(answers, { until: 'H.removeDress' });
  expect([scene.velka1.label, scene.waterMc.frame]).toEqual(['normal1', 14]);
});

test('she sobs in her raincoat until it is taken off', async () => {
  const { scene, press, tick, loops } = await atTheStall('velka', 'finger', 'H.removeDress');
  // Left alone this long, she has begun to sob, and the press on the chair must end both the pose
  // and its looping sound.
  tick(370);
  expect([scene.velka1.label, loops().includes('sobbingSound')]).toEqual(['sobbing1', true]);
  press(...CHAIR);
  expect([scene.velka1.label, loops().includes('sobbingSound')]).toEqual(['normal', false]);
});
