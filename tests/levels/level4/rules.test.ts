/*
 * Plays the map of the fair through a table that takes presses and ticks, and checks which stall
 * shows off, what is heard and which level follows. Every test gets a fresh table, and the helpers
 * ask it for the scene at each call, because some tests leave the map and enter it again. All
 * tests but the first begin with comeBack, which sets the state before it enters the level, so
 * that the opening scene is skipped.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { Level4 } from '../../../library/levels/level4/scene';
import { answersOf, ON_PANEL, type Point } from '../../support/hands';
import { gameOnTable, type Table } from '../../support/table';
import { FINISH, STALLS } from './answers';

type Name = keyof typeof STALLS;
const NAMES = Object.keys(STALLS) as Name[];

let table: Table;
const map = () => table.scene<ReturnType<typeof Level4.create>>();
const shown = () => table.scene().symbol.name;
const isOpen = () => table.game.openWishes().length > 0;
const playing = () => NAMES.filter((name) => map()[name].label === 'playing');
const press = (name: Name) => table.press(STALLS[name][0], STALLS[name][1]);

/** Back at the map, with these stalls still to visit. */
function comeBack(left: Name[] = NAMES) {
  Object.assign(table.game.state, { diagFlag: true, stallArr: left });
  table.game.enter(4);
  // A map whose opening has been seen takes one tick to open its choice, as the first test
  // measures; without this tick a press would come too early.
  table.tick();
}

beforeEach(async () => {
  table = await gameOnTable();
});

afterEach(() => {
  vi.restoreAllMocks();
});

// The last column goes on from the 15 ticks already run: with luck 0 the choice opens 15 + 76 = 91
// ticks after entering.
test.each([
  [0, 'selectDiag', 'lookVelka', 76],
  [0.5, 'lookGrandpa', 'goDiag', 116],
  [0.9, 'letsDiag', 'lookVelka', 85],
])(
  'with luck %d the day opens with %s and %s, and no stall can be chosen before its end',
  (luck, velka, grandpa, last) => {
    vi.spyOn(Math, 'random').mockReturnValue(luck);
    table.game.enter(4);
    table.tick(15);
    expect([map().velka.label, map().grandpa.label]).toEqual([velka, grandpa]);
    press('stall1');
    expect(playing()).toEqual([]);
    expect(table.tickUntil(isOpen)).toBe(last);
    table.game.enter(4);
    expect(table.tickUntil(isOpen)).toBe(1);
  },
);

// The one who names the stall has its fr_ label while the other looks on, and the last sound of
// each row is the speaker's line.
test.each<[Name, number, string, string, string[]]>([
  ['stall1', 5, 'fr_stall1', 'lookVelka', ['splash', 'velkaTalk']],
  ['stall2', 6, 'lookGrandpa', 'fr_stall2', ['popcornComingOut', 'popcornComingOut1', 'grandpaLetseat']],
  ['stall3', 7, 'fr_stall3', 'lookVelka', ['ballonPop', 'splash', 'velkaTalk']],
  [
    'stall4',
    8,
    'lookGrandpa',
    'fr_stall4',
    [...[1, 2, 3, 1, 2, 3].map((n) => `giftAdd${n}`), 'grandpaLetseewhatprizeyouget'],
  ],
  ['stall5', 9, 'fr_stall5', 'lookVelka', ['hammerHit', 'velkaTalk']],
  ['stall6', 10, 'fr_stall6', 'lookVelka', ['trainHorn', 'trainAirRelease', 'velkaTalk']],
])('%s shows off, is named and leads to level %i', (name, level, velka, grandpa, sounds) => {
  comeBack();
  press(name);
  // A second choice during the show must change nothing, so the other stall is pressed too.
  press(name === 'stall1' ? 'stall2' : 'stall1');
  expect(playing()).toEqual([name]);
  table.tickUntil(() => !playing().length);
  expect([map().velka.label, map().grandpa.label]).toEqual([velka, grandpa]);
  table.tickUntil(() => shown() === `Level${level}`);
  // The whole list is compared, so an extra sound fails as well. ingameSound5 is right for each
  // stall here, because the music goes by the order of visits and this is the first one on a fresh
  // table.
  expect(table.heard).toEqual(['ingameSound4', ...sounds, 'ingameSound5']);
  expect(table.loops()).toEqual(['ingameSound5']);
  expect(table.game.state).toMatchObject({ currentLevel: level, stallArr: NAMES.filter((other) => other !== name) });
});

test('the stalls that are left show off once in each round, without a glow, and come back to their size', () => {
  const left: Name[] = ['stall1', 'stall4', 'stall6'];
  comeBack(left);
  const sizes = () => NAMES.map((name) => map()[name].scaleX.toFixed(3));
  const placed = sizes();
  for (const _ of ['first round', 'second']) {
    const round = left.map(() => {
      table.tickUntil(() => playing().length);
      const [name] = playing();
      // A stall grows to 1.2 times its placed size: the wheel, placed at 0.866, reaches about
      // 1.039.
      expect(map()[name!].scaleX).toBeCloseTo(1.2 * Number(placed[NAMES.indexOf(name!)]));
      expect([...map()[name!].all()].filter((node) => node.name === `${name}glow` && node.visible)).toEqual([]);
      table.tickUntil(() => !playing().length);
      table.tick(10);
      expect([sizes(), table.loops()]).toEqual([placed, ['ingameSound4']]);
      return name;
    });
    // The order within a round is free, so the names are sorted; a stall shown twice or left out
    // would still differ from the list.
    expect(round.sort()).toEqual(left);
  }
});

test.each([
  ['grows', 51],
  ['turns', 60],
  ['gives', 100],
])('a choice while the wheel %s calls its show off', (_, ticks) => {
  comeBack(['stall4']);
  table.tick(ticks);
  // At rest the wheel has a scale of 0.866, so anything above 0.87 proves that the tick count has
  // landed inside its show.
  expect(map().stall4.scaleX).toBeGreaterThan(0.87);
  press('stall1');
  // Emptied in place after the press, so that the list below holds what follows the choice; a
  // prize sound still to come from the wheel would show up in it.
  table.heard.length = 0;
  table.tick(100);
  expect(map().stall4.scaleX).toBeCloseTo(0.866);
  expect([table.heard, table.loops()]).toEqual([['splash', 'velkaTalk'], ['ingameSound4']]);
});

test.each([
  ['stall1', true],
  ['stall3', false],
] as const)('a choice cuts the splash of %s short: %s', (name, isCut) => {
  comeBack([name]);
  const play = vi.spyOn(table.page.sounds, 'play');
  table.tickUntil(() => table.heard.includes('splash'));
  // The loop stops as soon as the splash is heard, so the last call to play is the splash, and its
  // options name the holder that a stop would have to address.
  const holder = play.mock.lastCall?.[1]?.in;
  const stop = vi.spyOn(table.page.sounds, 'stop');
  press('stall5');
  expect(stop.mock.calls.flat().includes(holder!)).toBe(isCut);
});

test('the wheel, chosen in the middle of its own show, gives all its prizes anew', () => {
  comeBack(['stall4']);
  table.tick(120);
  press('stall4');
  // Counted from the press at tick 120, not from the start of the interrupted show.
  expect(table.tickUntil(() => !playing().length)).toBe(113);
});

test('a line that ends behind the pause starts its game only after it', () => {
  comeBack();
  press('stall1');
  table.game.callPause();
  table.tick(200);
  expect(shown()).toBe('Level4');
  table.game.callUnpause();
  // The end of the line has been kept through the 200 paused ticks, so one tick is enough to
  // change the level.
  table.tick();
  expect(shown()).toBe('Level5');
});

test('the whole fair: one music at a time, in turn; the finish button comes after the sixth stall and ends the day', () => {
  comeBack();
  const musics = NAMES.map((name) => {
    expect([map().btnFinish.visible, table.loops()]).toEqual([false, ['ingameSound4']]);
    press(name);
    table.tickUntil(() => shown() !== 'Level4');
    const music = table.loops().join();
    // Going straight back leaves the game unplayed; the stall counts as visited from the moment
    // its level starts.
    table.game.enter(4);
    table.tick();
    return music;
  });
  // Three pieces take turns by visit, so the fourth game has the music of the first again.
  expect(musics).toEqual([5, 6, 7, 5, 6, 7].map((n) => `ingameSound${n}`));

  table.tick(100);
  expect(playing()).toEqual([]);
  table.press(...FINISH);
  // Once the day is ending, a stall must no longer answer, which the empty playing list below
  // confirms.
  press('stall1');
  table.tickUntil(() => map().velka.label === 'endLaugh');
  expect([playing(), table.loops()]).toEqual([[], ['ingameSound4', 'laughSound', 'clapSound']]);
  expect(table.tickUntil(() => shown() === 'YouWinScreen')).toBe(60);
  expect(table.loops()).toEqual(['winSound']);
});

/** A press on the panel that drops over a won level. */
function pressOnPanel([x, y]: Point) {
  table.tickUntil(() => shown() === 'LevelUp');
  // The panel needs time to come down before its buttons are where ON_PANEL says.
  table.tick(40);
  table.press(x, y);
  table.tickUntil(() => shown() !== 'LevelUp');
}

test.each(NAMES)('the game behind %s keeps its music through a replay, and leaves it behind', async (name) => {
  comeBack();
  press(name);
  table.tickUntil(() => shown() !== 'Level4');
  // The level number is known only after the stall has led there, so the answers are fetched by
  // it.
  const answers = await answersOf(table.game.state.currentLevel);
  await table.hands.playLevel(answers);
  pressOnPanel(ON_PANEL.replay);
  expect(table.loops()).toEqual(['ingameSound5']);
  await table.hands.playLevel(answers);
  pressOnPanel(ON_PANEL.next);
  expect([shown(), table.loops()]).toEqual(['Level4', ['ingameSound4']]);
});

test('when the time at the strength tester runs out, the map is back with its own music alone', () => {
  comeBack();
  press('stall5');
  table.tickUntil(() => shown() === 'Level9');
  // Nobody plays here: the level is left to run until its own time is up.
  table.tickUntil(() => shown() === 'Level4');
  expect(table.loops()).toEqual(['ingameSound4']);
});

test('no stall lies on another, with its pad or with what is drawn of it', () => {
  comeBack();
  const stalls = NAMES.map((name) => map()[name]);
  const shared: string[] = [];
  // A grid of every third pixel, 267 by 160 points, covers the 800 by 480 stage.
  for (let y = 1; y < 480; y += 3)
    for (let x = 1; x < 800; x += 3) {
      const here = stalls.filter((stall) => stall.isAt(x, y));
      if (here.length > 1) shared.push(`${here.map(({ name }) => name)} at ${x} ${y}`);
    }
  expect(shared).toEqual([]);
});

test.each<[string, Point, Name | undefined]>([
  ['where the panel had its button, beside the wheel', [553, 366], undefined],
  ['where the panel had its button, below the balloon', [508, 334], undefined],
  ['on the booth beside the finish button', [712, 398], 'stall4'],
])('a tap %s', (_, point, name) => {
  // With no stall left the finish button is up, so the taps are tried against the map in its last
  // state.
  comeBack([]);
  expect(map().pressed(...point)?.name).toBe(name);
});
