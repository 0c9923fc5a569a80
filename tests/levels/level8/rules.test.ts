/*
 * Plays level 8 on a test table and checks what the wheel gives, first to Velka, who may have to
 * spin several times, and then to Grandpa. Each test starts from a fresh table, lets the level's
 * own answers play until a given wish is open, and then takes over by hand. The draw is steered by
 * fixing Math.random for a single press; the turn itself starts only when the arrow is traced.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { type Node, Picture } from '../../../display';
import { PRIZES } from '../../../library/levels/level8/prizes';
import type { Level8 } from '../../../library/levels/level8/scene';
import type { Field } from '../../../library/levels/level8/wheel';
import type { Point } from '../../support/hands';
import { gameOnTable, type Table } from '../../support/table';
import { alongArrow, answers } from './answers';

let table: Table;
let scene: ReturnType<typeof Level8.create>;

beforeEach(async () => {
  table = await gameOnTable();
  await table.hands.enter(8);
  scene = table.scene();
});
// Undoes what a test leaves replaced, such as the spy on the sounds' stop, or the fixed
// Math.random if the press throws before it is restored.
afterEach(() => vi.restoreAllMocks());

const playUntil = (until: string) => table.hands.playLevel(answers, { until });

/** Taps the wheel with the luck that draws a field from those that are left, and waits for the arrow. */
async function tapWheel(wish: string, field: Field, left: readonly Field[]) {
  await playUntil(wish);
  // Half a step past the index lands in the middle of the field's share: index 2 of 8 gives 2.5 /
  // 8 = 0.3125, and times 8 that rounds down to 2 again. The list must match the fields still in
  // play in order and length, or another field comes up.
  const luck = vi.spyOn(Math, 'random').mockReturnValue((left.indexOf(field) + 0.5) / left.length);
  table.press(370, 252);
  // Restored at once, so the field has to be drawn within the press itself.
  luck.mockRestore();
  await playUntil('U.trace');
}

/**
 * The order counts, because tapWheel turns a field's position in this list into luck.
 */
const ALL: Field[] = [...PRIZES, 'fr_2', 'fr_6'];
const trace = () => table.hands.stroke(alongArrow(53, -8));
/**
 * Judged by the looping sound of the wheel, not by the position of the disc.
 */
const isSpinning = () => table.loops().includes('wheelRotate');

/** The fields lie clockwise in the order of their numbers. */
const underMarker = ({ a, b }: Node) => `fr_${((8 - Math.round(Math.atan2(b, a) / (Math.PI / 4))) % 8) + 1}`;

/**
 * The fields fr_2 and fr_6 have no picture here; pictures with other ids simply drop out of
 * prizesIn.
 */
const PICTURES = { _510: 'fr_1', _511: 'fr_3', _512: 'fr_4', _364: 'fr_5', _513: 'fr_7', _215: 'fr_8' };
const prizesIn = (clip: { all(): Iterable<Node> }) =>
  [...clip.all()].flatMap((node) => (node instanceof Picture && Reflect.get(PICTURES, node.id)) || []);

test.each([
  // her spins, her sound, her last pose, whether she keeps it; his spin, his sound, his last pose
  [['fr_1'], 'teddySound', 'endLaugh2', true, 'fr_3', 'mattLaugh', 'fr_3Laugh'],
  [['fr_2', 'fr_3'], 'laughSound', 'endLaugh2', true, 'fr_4', 'eatSound', 'laugh1'],
  [['fr_6', 'fr_4'], 'eatSound', 'endLaugh', false, 'fr_5', 'mattLaugh', 'fr_5Laugh'],
  [['fr_6', 'fr_2', 'fr_5'], 'laughSound', 'endLaugh1', true, 'fr_1', 'teddySound', 'fr_1Laugh'],
  [['fr_7'], 'rattleSound', 'endLaugh1', true, 'fr_7', 'rattleSound', 'fr_7Laugh'],
  [['fr_8'], 'lollipopSound', 'endLaugh', false, 'fr_8', 'lollipopSound', 'laugh1'],
] as const)('Velka spins %j, and gets what stands under the marker', async (...row) => {
  const [spins, herSound, herPose, keeps, his, hisSound, hisPose] = row;
  const hers = spins.at(-1)!;

  // One whole turn: tap, trace, wait until the wheel has stopped, then hold the large disc, the
  // prize shown and the small wheel against the same field.
  async function spin(wish: string, field: Field, left: readonly Field[]) {
    await tapWheel(wish, field, left);
    expect(scene.zoomMc.prizeWheel.label).toBe('atRest');
    await trace();
    table.tickUntil(() => !isSpinning());
    expect(underMarker(scene.zoomMc.prizeWheel.innerMc.disc)).toBe(field);
    table.tick(12);
    const { prize } = scene.zoomMc.won;
    // For a field outside PRIZES the filter gives an empty list, so after fr_2 or fr_6 no prize
    // may be showing.
    expect(prize.alpha ? prizesIn(prize) : []).toEqual(PRIZES.filter((won) => won === field));
    table.tickUntil(() => scene.prizeWheel.visible);
    expect(underMarker(scene.prizeWheel.innerMc.disc)).toBe(field);
  }

  let left = ALL;
  for (const field of spins) {
    await spin('H.clickMe', field, left);
    // A field that has been drawn is out of her next spin, so the luck is reckoned over a list one
    // shorter. The filter makes a new list, which keeps ALL whole for the other rows.
    left = left.filter((other) => other !== field);
  }
  await playUntil(`H.${hers}`);
  expect([prizesIn(scene.handMc), prizesIn(scene.bubbleH)]).toEqual([[hers], [hers]]);
  await playUntil('G.pickMe');
  // Before his turn the disc is back at fr_1. The expected passes are 0 if her last spin had left
  // it there already, otherwise 1.
  expect([underMarker(scene.prizeWheel.innerMc.disc), scene.prizeWheel.innerMc.passes]).toEqual([
    'fr_1',
    hers === 'fr_1' ? 0 : 1,
  ]);
  expect(table.timesHeard('velkaLetstryoncemore')).toBe(spins.length - 1);
  // Taking the sounds out empties the list, so hers cannot satisfy the later check for his. That
  // matters in the rows with fr_7 and fr_8, where both hear the same sound.
  expect(table.heard.splice(0)).toContain(herSound);
  expect(table.loops()).toHaveLength(1);

  await spin('G.clickMe', his, PRIZES);
  await playUntil(`G.${his}`);
  expect([prizesIn(scene.handMc), prizesIn(scene.bubbleG)]).toEqual([[his], [his]]);
  await table.hands.playLevel(answers);
  expect(table.heard).toContain(hisSound);
  expect([scene.velka.label, scene.grandpa1.label]).toEqual([herPose, hisPose]);
  expect(prizesIn(scene.velka)).toEqual(keeps ? [hers] : []);
  expect(table.loops()).toHaveLength(1);
});

test.each<[string, Point[][], boolean]>([
  ['along the arrow', [alongArrow(53, -8)], true],
  ['on the rim of the wheel', [alongArrow(53, -8, 170)], true],
  ['that trembles on the wheel', [alongArrow(25, 24, 135)], false],
  ['against it', [alongArrow(-8, 53)], true],
  ['in two strokes', [alongArrow(53, 25), alongArrow(25, -8)], true],
  ['along half of it', [alongArrow(53, 25)], false],
  ['round the other side', [alongArrow(127, 188)], false],
])('a finger %s', async (_, strokes, spins) => {
  await playUntil('U.trace');
  for (const stroke of strokes) await table.hands.stroke(stroke);
  // The arrow shows exactly as long as the wheel has not been started.
  expect([isSpinning(), scene.zoomMc.arr1.visible]).toEqual([spins, !spins]);
});

test('each spin needs a trace of its own', async () => {
  await playUntil('G.clickMe');
  await playUntil('U.trace');
  // Her own trace is already behind, and it must not count for his spin: a bare press leaves the
  // wheel at rest.
  table.press(400, 240);
  expect(isSpinning()).toBe(false);
});

test.each([
  ['fr_1', 69],
  ['fr_2', 88],
] as const)('to %s the wheel turns %i ticks, also behind a pause, and its chime rings out', async (field, ticks) => {
  await tapWheel('H.clickMe', field, ALL);
  await trace();
  table.page.flags.Paused = true;
  // One tick passes under the pause before the counting starts, so 69 or 88 are the ticks after
  // it.
  table.tick();
  const stopped = vi.spyOn(table.page.sounds, 'stop');
  expect(table.tickUntil(() => !isSpinning())).toBe(ticks);
  table.tick(100);
  // The wheel runs out during the pause, but zoomMc must still stand at frame 9 a hundred ticks
  // later.
  expect(scene.zoomMc.frame).toBe(9);
  table.page.flags.Paused = false;
  table.tickUntil(() => scene.velka.label === 'lookWheel');
  expect(table.timesHeard('clockTickinCompleted')).toBe(1);
  // One call of stop can name several holders, hence the flattening.
  expect(stopped.mock.calls.flat()).not.toContain('clockTickinCompletedSND');
});

test('her prize stays on the pointer until it reaches her, and she grows impatient meanwhile', async () => {
  await tapWheel('H.clickMe', 'fr_7', ALL);
  await playUntil('H.fr_7');
  table.press(370, 390);
  table.press(370, 252);
  table.press(712, 290);
  table.tick(152);
  // After three presses elsewhere the prize has gone from handMc to Dobject and is still there;
  // only the press at her place hands it over.
  expect([prizesIn(scene.Dobject), prizesIn(scene.handMc), scene.velka.label]).toEqual([['fr_7'], [], 'watch']);
  table.press(554, 360);
  expect(scene.velka.label).toBe('fr_7Anim');
});

test.each(['fr_3', 'fr_7'] as const)('in no tick does she hold another toy than her %s', async (prize) => {
  await tapWheel('H.clickMe', prize, ALL);
  const seen = new Set<string>();
  const { stage } = table.page;
  const draw = stage.draw.bind(stage);
  // Looks at her after every drawing, so a wrong toy that shows for a single tick is caught too.
  // The set must end up with her prize alone, which also proves that she held it at all.
  stage.draw = () => {
    draw();
    for (const toy of prizesIn(scene.velka)) seen.add(toy);
  };
  await table.hands.playLevel(answers);
  expect([...seen]).toEqual([prize]);
});

test("Grandpa's bubble turns round with him and keeps its size", async () => {
  await playUntil('G.pickMe');
  const { scaleX } = scene.bubbleG;
  await playUntil('G.wantMatt');
  expect(scene.bubbleG.scaleX).toBe(-scaleX);
});
