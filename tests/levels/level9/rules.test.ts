/*
 * Checks level 9, where a press on the button stops a swinging pointer and its frame decides how
 * strong the blow is. The tests wait until the strike is open, press at a chosen frame or a chosen
 * time before the clock runs out, and read the outcome from Velka's pose, the striker and the
 * sounds. Only strength 5 rings the bell and wins.
 */
import { beforeEach, expect, test } from 'vitest';
import type { Level9 } from '../../../library/levels/level9/scene';
import { gameOnTable, type Table } from '../../support/table';
import { answers, BUTTON } from './answers';

let table: Table;
let scene: ReturnType<typeof Level9.create>;

beforeEach(async () => {
  table = await gameOnTable();
  // Entered through the game directly, so the tutorial still lies ahead and each test has to wait
  // for isReady.
  table.game.enter(9);
  scene = table.scene();
});

const isReady = () => table.game.openWishes().includes('H.strike');
const hasLeft = () => !scene.parent;

function strikeAt(frame: number) {
  // The press follows in the same tick in which the pointer reaches the frame, before it can move
  // on. If the frame has just gone by, this waits for the next swing.
  table.tickUntil(() => isReady() && scene.indicator.pointerMc.frame === frame);
  table.press(...BUTTON);
}

/** Waits until the blow has been judged, and tells how Velka takes it. */
function verdict() {
  table.tickUntil(() => scene.velka.label !== 'lookHammer');
  return scene.velka.label;
}

// Several rows sit on either side of a limit: 3 and 4 part strength 5 from 4, 11 and 12 part 3
// from 2, and 23 and 24 part 1 from 2.
test.each([
  [1, 5],
  [3, 5],
  [4, 4],
  [11, 3],
  [12, 2],
  [23, 1],
  [24, 2],
  [35, 4],
  [43, 5],
  [48, 3],
  [56, 1],
  [76, 5],
])('the pointer at frame %i strikes with strength %i', (frame, strength) => {
  strikeAt(frame);
  expect(verdict()).toBe(strength === 5 ? 'lookBell' : 'moreDiag');
  table.tick(20);
  expect(scene.indicator.pointerMc.frame).toBe(frame);
  expect(scene.hammer.label).toBe(`strength${strength}`);
  // The puck comes to rest at ten frames for each degree of strength, so strength 3 ends at frame
  // 30.
  expect(scene.striker.mc.frame).toBe(10 * strength);
  expect([table.timesHeard('hammerHit'), table.timesHeard('ring')]).toEqual([1, strength === 5 ? 1 : 0]);
});

test('the tutorial is silent, and no press strikes before it is over, not even before the first tick', () => {
  table.heard.length = 0;
  table.tickUntil(() => {
    // The condition itself presses, so the button is hit each time it is asked while the strike is
    // still closed.
    if (!isReady()) table.press(...BUTTON);
    return isReady();
  });
  expect(table.heard).toEqual(['clockSound']);
  expect([scene.hammer.label, scene.toyMc.frame, scene.clock.frame]).toEqual(['idle', 0, 0]);
});

test('only the button strikes, and only once', () => {
  table.tickUntil(isReady);
  table.press(384, 432);
  expect(scene.hammer.label).toBe('idle');
  strikeAt(20);
  // The pointer is put where a blow would have full strength. If the second press counted, the
  // hammer would no longer show strength1.
  scene.indicator.pointerMc.stopAt(40);
  table.press(...BUTTON);
  expect(scene.hammer.label).toBe('strength1');
});

test('weak blows get her two answers in turn, and the game can still be won', async () => {
  // The three blows run one after another, as strikeAt waits until the next strike is open. The
  // third answer shows that the two lines alternate.
  const said = [20, 10, 6].map((frame) => {
    strikeAt(frame);
    return verdict();
  });
  expect(said).toEqual(['moreDiag', 'concentrateDiag', 'moreDiag']);
  expect(scene.toyMc.frame).toBe(0);
  await table.hands.playLevel(answers);
  expect(table.scene().symbol.name).toBe('LevelUp');
  expect([table.timesHeard('giftAppear'), table.timesHeard('velkaHurrayIwon')]).toEqual([1, 1]);
});

test('Velka points at the button every 90 ticks of waiting, and a strike ends that', () => {
  table.tickUntil(isReady);
  for (const _ of ['first', 'again']) {
    table.tickUntil(() => scene.velka.label === 'lookHammer');
    // With a precision of -0.5 the result may be off by less than 10^0.5 / 2, about 1.58, so 89 to
    // 91 ticks pass.
    expect(table.tickUntil(() => scene.velka.label === 'pointAnim')).toBeCloseTo(90, -0.5);
  }
  table.tickUntil(() => scene.velka.label === 'lookHammer');
  // Strikes when 50 of the 90 ticks are gone, so that pointing would fall due during the blow if
  // the count ran on.
  table.tick(50);
  strikeAt(40);
  expect(verdict()).toBe('lookBell');
  expect(table.tickUntil(() => scene.toyMc.frame > 0)).toBe(28);
});

test.each(['Paused', 'lockGame'] as const)('a puck that has run on while %s is put back, and rings no bell', (flag) => {
  strikeAt(13);
  table.page.flags[flag] = true;
  table.tick(150);
  table.page.flags[flag] = false;
  expect(verdict()).toBe('moreDiag');
  // Frame 13 gives strength 2, so the puck belongs at frame 20 however far it ran in the 150
  // ticks.
  expect(scene.striker.mc.frame).toBe(20);
  expect(table.tickUntil(isReady)).toBeLessThan(60);
  expect(table.timesHeard('ring')).toBe(0);
});

/** Strikes with the pointer at a frame, so many ticks before the clock runs out. */
function strikeLate(frame: number, ticks: number) {
  table.tickUntil(isReady);
  // The clock has 49 * 30 = 1470 ticks from the moment the strike opens; with 90 to be left, 1380
  // pass first.
  table.tick(49 * 30 - ticks);
  // Placing the pointer by hand makes the strength independent of the time of the press.
  scene.indicator.pointerMc.stopAt(frame);
  table.press(...BUTTON);
}

// A full blow with 90 ticks left is just too late, while the test below wins with 91.
test.each([
  ['while she waits', () => table.tickUntil(isReady)],
  ['during a full blow', () => strikeLate(40, 70)],
  ['a tick before the bell', () => strikeLate(40, 90)],
  [
    'in the middle of her line',
    () => {
      strikeLate(20, 60);
      table.tickUntil(() => table.loops().includes('velkaTalk'));
    },
  ],
])('a time-out %s leads straight to the map, where its music alone plays', (_, play) => {
  play();
  table.tickUntil(hasLeft);
  expect(table.scene().symbol.name).toBe('Level4');
  expect(table.loops()).toEqual(['ingameSound4']);
  expect([table.timesHeard('tick'), table.timesHeard('clockTickinCompleted')]).toEqual([43, 6]);
  expect([table.timesHeard('ring'), table.timesHeard('levelUpSound')]).toEqual([0, 0]);
});

test.each([95, 91])('the bell stops the clock, so a full blow with %i ticks left is celebrated', (ticks) => {
  strikeLate(40, ticks);
  table.tickUntil(() => table.game.state.endGame);
  expect(table.scene().symbol.name).toBe('LevelUp');
});
