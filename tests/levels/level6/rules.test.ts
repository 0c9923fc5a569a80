/*
 * Plays the popcorn stall of level 6 and checks what each step accepts, shows and sounds like.
 * Before each test the level is entered anew and its scene kept; playUntil then carries the usual
 * answers as far as a named wish, and the test goes on with its own presses. The state's
 * dragObject tells what is in the hand, and the open wishes tell what can be done next.
 */
import { beforeEach, expect, test } from 'vitest';
import { Picture } from '../../../display';
import { seeMatt } from '../../../game/levels/level6';
import type { Level6 } from '../../../library/levels/level6/scene';
import type { Point } from '../../support/hands';
import { gameOnTable, type Table } from '../../support/table';
import { answers } from './answers';

let table: Table;
let scene: ReturnType<typeof Level6.create>;

beforeEach(async () => {
  table = await gameOnTable();
  await table.hands.enter(6);
  scene = table.scene();
});

/**
 * The named wish is left open and unanswered, so the next press is up to the test.
 */
const playUntil = (until: string) => table.hands.playLevel(answers, { until });
const wishes = () => table.game.openWishes();

const pot = answers['H.openCap'];
const box = answers['H.fillBag'].drop;

// The usual answer drops at the pot's middle, (439, 203). These points lie well off it, such as
// the lid 79 pixels higher, and must count as the pot too.
test.each<[string, Point]>([
  ['its left side', [395, 200]],
  ['its right side', [484, 200]],
  ['its bottom', [440, 228]],
  ['the raised lid', [440, 124]],
])('the oil goes into the pot at %s', async (_, point) => {
  await playUntil('H.takeOil');
  table.press(...answers['H.takeOil'].press);
  table.press(...point);
  expect(scene.zoomMc.cornMachine.label).toBe('oil');
});

test('nothing but what the hand shows can be taken, and a miss keeps it in the hand', async () => {
  // Pressed right after entering, before the wish is open, so the view must not change to the
  // close-up.
  table.press(...answers['H.zoomMachine']);
  expect(scene.label).toBe('stall');
  await playUntil('H.takeOil');
  for (const wish of ['H.dropCorn', 'H.wantSpoon', 'H.wantStick', 'H.putSalt'] as const)
    table.press(...answers[wish].press);
  // Each of these things is on the table, but its wish is not open yet, so the hand has to stay
  // empty.
  expect(table.game.state.dragObject).toBeUndefined();
  table.press(...answers['H.takeOil'].press);
  table.press(...box);
  expect([table.game.state.dragObject, scene.Dobject.label]).toEqual([scene.Dobject, 'fr_oil']);
});

test('the press that pours the corn shuts the lid too, and no more', async () => {
  await playUntil('H.dropCorn');
  table.press(...answers['H.dropCorn'].press);
  table.press(...pot);
  // One press does both steps, and the level waits at the glass instead of closing that as well.
  expect([scene.zoomMc.cornMachine.label, scene.hand1.label, wishes()]).toEqual(['lidOn', 'glass', ['H.closeGlass']]);
  expect(table.heard.at(-1)).toBe('doorClose');
});

test('the clock stands until the glass is up, runs while nothing can be done, and goes', async () => {
  await playUntil('H.closeGlass');
  expect([scene.clock.visible, scene.clock.frame]).toEqual([true, 0]);
  table.press(...answers['H.closeGlass']);
  table.tick(100);
  // The popcorn is still heating, so this press on the pot must open nothing.
  table.press(...pot);
  expect(scene.clock.frame).toBeGreaterThan(80);
  expect([scene.zoomMc.cornMachine.label, wishes()]).toEqual(['heating', []]);
  expect(table.loops()).toContain('clockSound');
  await playUntil('H.openCap');
  expect(scene.clock.visible).toBe(false);
  expect(table.loops()).not.toContain('clockSound');
});

test('a tool that is handed over waits where it is until the finger moves, also through a pause', async () => {
  await playUntil('H.wantSpoon');
  table.press(...answers['H.wantSpoon'].press);
  table.press(...answers['H.wantSpoon'].drop);
  table.page.flags.Paused = true;
  table.tick(60);
  // A press behind the pause must neither move the spoon nor empty it into the box; H.fillBag is
  // still open afterwards.
  table.press(...box);
  table.page.flags.Paused = false;
  const { Dobject } = scene;
  expect([Dobject.label, Dobject.x, Dobject.y, wishes()]).toEqual(['fr_spoon1', 348, 228, ['H.fillBag']]);
  // The spoon stays at (348, 228) until this first move, and from then on it is exactly where the
  // finger is.
  table.move(100, 120);
  expect([Dobject.x, Dobject.y]).toEqual([100, 120]);
  table.press(...box);
  expect(scene.zoomMc.box.label).toBe('firstSpoonful');
});

test('no topping lies on the popcorn before it is poured', async () => {
  const { box } = scene.zoomMc;
  const poured = new Set<string>();
  const early = new Set<string>();
  box.onTick(() => {
    // The box's page names what is being poured, so the butter page allows butterOnTop from that
    // tick on. The page is added before the pictures are searched, since a topping may appear on
    // its own page.
    poured.add(`${box.label}OnTop`);
    for (const part of box.all())
      if (part instanceof Picture && part.id.endsWith('OnTop') && !poured.has(part.id)) early.add(part.id);
  });
  await playUntil('H.openCase');
  // The first value proves that the watch was running when the honey was poured. The names of
  // early toppings are spread behind it, so a failure tells which they are.
  expect([poured.has('honeyOnTop'), ...early]).toEqual([true]);
});

test('after the close-up the stall shows what has been used, and the full box', async () => {
  // Checked before anything is played, so that the full box at the end is known to come from the
  // close-up.
  expect(scene.box.visible).toBe(false);
  await playUntil('H.openCase');
  const { cornMachine, oil, corn, stick, butter, box, grandpa, matt } = scene;
  expect([cornMachine, oil, corn, stick, butter, box, grandpa, matt].map(({ label }) => label).join(' ')).toBe(
    'used poured empty taken full full normal normal',
  );
  expect(box.visible).toBe(true);
});

test.each([
  ['H.zoomMachine', 'normal', 'normal'],
  ['H.putSalt', 'fr_stat', 'normal1'],
  ['H.openCase', 'sobbing', 'normal'],
  ['H.wantCandy', 'sobbing', 'normal'],
  ['G.wantPopcorn', 'normal', 'tense'],
])('left waiting at %s, Velka is %s and Grandpa %s; the level can still be won', async (wish, velka, grandpa) => {
  await playUntil(wish);
  // Long enough for both to lose patience, and the labels show the mood that belongs to this wish.
  // The rest is then played as usual and must reach the same last laugh from each of them.
  table.tick(400);
  expect([scene.velka.label, scene.grandpa.label]).toEqual([velka, grandpa]);
  await table.hands.playLevel(answers);
  expect([scene.velka.label, scene.grandpa.label, scene.matt.label]).toEqual(['endLaugh', 'laugh', 'laugh']);
  // No effect may be left running once the level is won.
  expect(table.effects()).toEqual([]);
});

test('Velka cries on while the lollipop is carried, and stops when Matt has it', async () => {
  await playUntil('H.wantCandy');
  table.press(...answers['H.wantCandy'].press);
  // The lollipop is in the hand during this wait; taking it up is not enough to comfort her.
  table.tick(400);
  expect(table.loops()).toContain('sobbingSound');
  table.press(...answers['H.wantCandy'].drop);
  table.tick();
  expect([scene.matt.label, scene.chocoCase.label]).toEqual(['eatAnim', 'shutAgain']);
  expect(table.loops()).not.toContain('sobbingSound');
});

test.each([
  ['thumbsUpAnim', 'H.closeGlass'],
  ['lookBox', 'H.wantSpoon'],
] as const)('her spare pose %s ends by asking for %s', async (pose, wish) => {
  await playUntil('H.zoomMachine');
  // The pose is set directly, because the usual answers stop at an earlier wish; its end must
  // still open the wish that belongs to it.
  scene.velka.stopAt(pose);
  table.tick(40);
  expect(scene.velka.label).toBe('normal');
  expect(wishes()).toContain(wish);
});

test('a look at Matt leads to the last laugh too', async () => {
  await playUntil('G.wantPopcorn');
  // Called directly in place of the last answer, to show that this way ends the level in the same
  // poses.
  seeMatt(scene);
  table.tick(40);
  expect([scene.velka.label, scene.grandpa.label, scene.matt.label]).toEqual(['endLaugh', 'laugh', 'laugh']);
});

test('she eats three mouthfuls before she speaks, in a replay too', async () => {
  await table.hands.playLevel(answers);
  expect([table.timesHeard('eatSound'), table.timesHeard('velkaTasty')]).toEqual([3, 1]);
  await table.hands.enter(6);
  await table.hands.playLevel(answers);
  // The table counts over both plays, so 3 + 3 mouthfuls and 1 + 1 lines are expected. More or
  // fewer mouthfuls in the second play would mean that something was carried over from the first.
  expect([table.timesHeard('eatSound'), table.timesHeard('velkaTasty')]).toEqual([6, 2]);
});
