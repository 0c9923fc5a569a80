/*
 * Checks the third level up to the gate: the ticket lady, the balloon man, the balloon dogs and
 * Matt's crying. Each test enters the level and lets the hands play up to a wish, then does the
 * next step itself with tap, or with pick and drop, at the stored points. It then reads labels,
 * sounds and who shows which thing. Since nothing moves without a tick, the numbers of ticks are
 * exact.
 */
import { beforeEach, expect, test } from 'vitest';
import type { Clip } from '../../../display';
import type { Level3 } from '../../../library/levels/level3/scene';
import type { Point } from '../../support/hands';
import { gameOnTable, type Table } from '../../support/table';
import { answers } from './answers';

let table: Table;
let scene: ReturnType<typeof Level3.create>;

beforeEach(async () => {
  table = await gameOnTable();
  await table.hands.enter(3);
  scene = table.scene();
});

const playUntil = (until: string) => table.hands.playLevel(answers, { until });
const wishes = () => table.game.openWishes();
/**
 * The answers hold bare points as well as pairs of press and drop. The casts do not check which it
 * is, so tap needs a wish with a bare point, and pick and drop need one with a pair.
 */
const tap = (wish: string) => table.press(...(answers[wish] as Point));
const pick = (wish: string) => table.press(...(answers[wish] as { press: Point }).press);
const drop = (wish: string) => table.press(...(answers[wish] as { drop: Point }).drop);

/**
 * Searches the whole clip, however deeply the thing is nested, by the name of its symbol. Nodes
 * without a symbol are passed over.
 */
const shows = (clip: Clip, name: string) =>
  [...clip.all()].some((node) => (node as Clip).symbol?.name === name && node.visible);

test('Grandpa and the lady talk in turns for as long as the balloons take, and then no more', async () => {
  await playUntil('H.pickMe');
  // Collects each pair of poses that occurs. With exactly two pairs in the set, one talks while
  // the other is quiet, and they never talk together.
  const turnsIn = (ticks: number) =>
    new Set(
      Array.from({ length: ticks }, () => {
        table.tick();
        return `${scene.grandpa2.label}, ${scene.tGirl.label}`;
      }),
    );
  // A thousand ticks go by first, to show that the talk does not run dry while the player is slow.
  table.tick(1000);
  expect(turnsIn(160)).toEqual(new Set(['talkAnim, normal', 'lookGirl, talking']));
  await playUntil('G.clickMe');
  expect(turnsIn(160)).toEqual(new Set(['normal, normal', 'tense, normal']));
});

test('Velka says thank you once her line stands', async () => {
  await playUntil('U.giveYellow');
  pick('U.giveYellow');
  drop('U.giveYellow');
  table.tick();
  // The count begins after the one tick above, so the thanks come twelve ticks after the drop.
  expect(table.tickUntil(() => table.heard.includes('thankYou'))).toBe(11);
});

test('the red balloon and the dog made of it can each be taken once, in their turn', async () => {
  await playUntil('H.pickMe');
  // Tapped before it is wished for, the balloon must leave the man as he was.
  tap('H.clickRed');
  expect(scene.bMan.label).toBe('normal');
  await playUntil('H.clickRed');
  tap('H.clickRed');
  table.tickUntil(() => {
    // Checked at every tick until he twists: the balloon is seen either in its place or with him,
    // never in both and never in neither.
    expect(shows(scene.bMan, 'Balloon2')).toBe(!scene.redBalloon.visible);
    return scene.bMan.label === 'twisting';
  });
  tap('H.clickRed');
  expect(scene.bMan.label).toBe('twisting');
  await playUntil('H.pickMe1');
  expect([scene.hitRed.pressable, scene.redBalloon.visible, scene.yellowBalloon.visible]).toEqual([
    false,
    false,
    false,
  ]);
});

test.each([
  { wish: 'H.wantBalloon', dog: 'dogballonred', sobs: 'sobbing', after: 'normalRed' },
  { wish: 'H.giveRed', dog: 'dogballonred', sobs: 'sobbing2', after: 'lookMattBallon' },
  { wish: 'H.giveYellow', dog: 'dogballon', sobs: 'sobbing', after: 'lookMatt' },
])('$wish: Velka goes on waiting while the dog is carried, and is content when it is there', async (row) => {
  await playUntil(row.wish);
  // The clip is kept from before the pick, so that the same Velka is looked at while the dog is
  // carried and after it is dropped.
  const velka = table.game.state.currentVelka!;
  pick(row.wish);
  table.press(700, 60);
  // Three stages of 120 ticks and two to spare bring her to sobbing, although the dog is already
  // in the hand.
  table.tick(3 * 120 + 2);
  expect([shows(scene.Dobject, row.dog), shows(velka, row.dog)]).toEqual([true, false]);
  expect([velka.label, scene.bubbleH.label, table.effects()]).toEqual([row.sobs, 'canAct', ['sobbingSound']]);
  drop(row.wish);
  // Dropping the dog must change the pose, take down the bubble and stop the sobbing at once,
  // since no tick comes between.
  expect([velka.label, scene.bubbleH.frame, table.effects()]).toEqual([row.after, 0, []]);
});

test.each(['H.pickMe', 'H.pickMe1', 'H.pickMe2'])('%s: her sobbing ends when she is picked up', async (wish) => {
  await playUntil(wish);
  // Waits until she is really heard, since silence after the pick would mean nothing otherwise.
  table.tickUntil(() => table.effects().includes('sobbingSound'));
  pick(wish);
  expect(table.effects()).toEqual([]);
});

test.each([
  { wish: 'G.pickMe', on: 'the ticket lady', x: 130, y: 170, who: 'grandpa2' },
  { wish: 'H.pickMe', on: 'the balloon man', x: 680, y: 180, who: 'velka2' },
  { wish: 'G.pickMe1', on: 'the balloon man', x: 680, y: 180, who: 'grandpa4' },
] as const)('$wish: a tap on $on counts as the place before the stall', async ({ wish, x, y, who }) => {
  await playUntil(wish);
  pick(wish);
  // This point lies on the figure at the stall, not at the stored drop, and the one who was
  // carried must still appear there.
  table.press(x, y);
  expect(scene[who].label).not.toBe('blank');
});

test('after the kiss the dog bursts, Velka is sorry, and at last she asks for Matt to be stroked', async () => {
  await playUntil('H.giveRed');
  pick('H.giveRed');
  drop('H.giveRed');
  table.tickUntil(() => scene.velka1.label === 'playAnim');
  const burst = table.tickUntil(() => scene.matt1.label === 'brustAnim');
  // Each search starts where the last one ended, so the counts are added up: 69, then 70 more make
  // 139, and 59 more make 198.
  const sorry = burst + table.tickUntil(() => scene.velka1.label === 'lookMattSad');
  const asks = sorry + table.tickUntil(() => scene.velka1.label === 'normal3');
  expect([burst, sorry, asks]).toEqual([69, 139, 198]);
});

test('Matt cries until the thirtieth stroke of his face, and moves beside it count for nothing', async () => {
  await playUntil('H.moveHand');
  // Each round moves onto the face and away again, so 29 rounds give 58 moves but only 29 strokes.
  for (let i = 0; i < 29; i++) {
    table.move(150 + i, 320);
    table.move(600, 400);
  }
  // Waiting must not end the crying either; only the next move onto the face, the thirtieth, does.
  table.tick(400);
  expect([scene.matt1.label, scene.velka1.label, table.effects()]).toEqual(['crying', 'normal3', ['mattCry']]);
  table.move(160, 320);
  expect([scene.matt1.label, scene.velka1.label, table.effects()]).toEqual(['sad', 'normal2', []]);
});

test('while Matt cries, Velka is sorry for him and grows impatient all the same', async () => {
  await playUntil('H.moveHand');
  const moods = new Set<string | undefined>();
  // The pose is noted before each tick, so the one she starts with is in the list. The set then
  // gives the stages in the order in which they first appear.
  for (let ticks = 0; ticks < 400; ticks++, table.tick()) moods.add(scene.velka1.label);
  expect([...moods]).toEqual(['normal3', 'watch3', 'tense3', 'sobbing3']);
});

test.each([
  { wish: 'G.clickMe', thing: 'doller', from: 'grandpa2', to: 'tGirl', frame: 18 },
  { wish: 'G.wantTicket', thing: 'mc_feskoticket1', from: 'tGirl', to: 'grandpa2', frame: 25 },
  { wish: 'G.clickMe1', thing: 'doller', from: 'grandpa4', to: 'bMan', frame: 18 },
] as const)('$wish: $thing passes from $from to $to on frame $frame', async ({ wish, thing, from, to, frame }) => {
  await playUntil(wish);
  tap(wish);
  const holders = () => [from, to].filter((who) => shows(scene[who], thing));
  // After this many ticks the giver still has the thing, and one tick later only the receiver has
  // it. Both lists name a single holder, so it is never doubled or lost at the change.
  table.tick(frame);
  expect(holders()).toEqual([from]);
  table.tick();
  expect(holders()).toEqual([to]);
});

test.each([
  { during: 'Matt marvels', after: 'G.pickMe', when: () => scene.matt1.label === 'wowAnim', next: 'H.pickMe' },
  { during: 'she kisses', after: 'H.giveRed', when: () => scene.velka1.label === 'kissAnim', next: 'H.moveHand' },
  { during: 'the dog bursts', after: 'H.giveRed', when: () => scene.matt1.label === 'brustAnim', next: 'H.moveHand' },
  { during: 'she is sorry', after: 'H.giveRed', when: () => scene.velka1.label === 'lookMattSad', next: 'H.moveHand' },
  { during: 'she laughs', after: 'H.giveYellow', when: () => scene.velka1.label === 'laugh', next: 'G.clickMe' },
])('a long pause while $during loses nothing of the story', async ({ after, when, next }) => {
  await playUntil(after);
  pick(after);
  drop(after);
  table.tickUntil(when);
  table.page.flags.Paused = true;
  // The pause is far longer than the poses it falls into, so what would have followed them comes
  // due while the game stands still. The next wish must open all the same afterwards.
  table.tick(600);
  table.page.flags.Paused = false;
  table.tickUntil(() => wishes().length);
  expect([wishes(), scene.velka1.label]).toEqual([[next], expect.stringMatching(/^normal/)]);
});

test.each([
  { sound: 'velkaTalk', after: 'G.pickMe' },
  { sound: 'velkaTalk', after: 'H.pickMe' },
  { sound: 'mattCry', after: 'H.giveRed' },
])('$sound after $after ends with the scene', async ({ sound, after }) => {
  await playUntil(after);
  pick(after);
  drop(after);
  // The sound has to be running before the scene is left. Entering the same level again must then
  // end it, although the new scene could use the same sound.
  table.tickUntil(() => table.effects().includes(sound));
  await table.hands.enter(3);
  expect(table.effects()).toEqual([]);
});
