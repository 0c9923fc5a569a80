/*
 * Plays the water gun stall of level 7 and checks how shots fill the balloon or the puddle, how
 * the clock ends the game and how the toy reaches Velka. Shots come from moves of the pointer, not
 * from ticks, so a test can fire any number within one tick. The helpers read the joker's mouth at
 * the moment of use, because it swings. The tutorial has to be played first, since shots before it
 * do not count.
 */
import { afterEach, expect, test, vi } from 'vitest';
import type { Clip } from '../../../display';
import type { Level7 } from '../../../library/levels/level7/scene';
import { heard as story } from '../../support/heard';
import { gameOnTable } from '../../support/table';
import { answers } from './answers';

afterEach(() => vi.restoreAllMocks());

/** The ticks that the clock gives. */
const TIME = 49 * 15;

async function atTheStall() {
  const table = await gameOnTable();
  await table.hands.enter(7);
  const scene = table.scene<ReturnType<typeof Level7.create>>();
  const mouth = () => scene.joker.face.onStage()[0];
  return {
    ...table,
    scene,
    mouth,
    // Stops as soon as H.aim is open, with the balloon empty and the clock at its first frame.
    tutorial: () => table.hands.playLevel(answers, { until: 'H.aim' }),
    /** So many moves within one tick, so far beside the mouth. */
    shoot(times: number, beside = 0) {
      for (let i = 0; i < times; i++) table.move(mouth() + beside, 420);
    },
  };
}

test('the tutorial takes no shots, and its burst gives neither toy nor water', async () => {
  const { scene, shoot, tick, tutorial, heard } = await atTheStall();
  tick(60);
  shoot(20, 10);
  await tutorial();
  // The 20 moves during the tutorial have neither moved the gun from 382 nor filled the balloon.
  expect([scene.gun.x, scene.joker.balloon.frame, scene.clock.frame]).toEqual([382, 0, 0]);
  expect([scene.winToy.visible, scene.water.visible]).toEqual([false, false]);
  expect(heard.filter((id) => !id.startsWith('ingameSound'))).toEqual(['ballonPop', 'splash2', 'clockSound']);
});

// Shots 14 pixels to either side of the mouth still hit, and at 16 they miss. 25 misses bring the
// puddle to frame 2, but 400 bring it to 29 and not to sixteen times as much.
test.each([
  { shots: 25, beside: 14, balloon: 2, puddle: 0 },
  { shots: 25, beside: -14, balloon: 2, puddle: 0 },
  { shots: 25, beside: 16, balloon: 0, puddle: 2 },
  { shots: 400, beside: -16, balloon: 0, puddle: 29 },
])('$shots shots $beside beside the mouth: balloon $balloon, puddle $puddle', async (shots) => {
  const { scene, shoot, tick, tutorial, heard } = await atTheStall();
  await tutorial();
  shoot(shots.shots, shots.beside);
  tick(100); // a still pointer adds nothing
  expect([scene.joker.balloon.frame, scene.waterMc.frame]).toEqual([shots.balloon, shots.puddle]);
  // The sound belongs to the jet as a whole and not to the single shot.
  expect(heard.filter((id) => id === 'waterSound')).toHaveLength(1);
});

test('the gun stays on its groove', async () => {
  const { scene, move, tutorial } = await atTheStall();
  await tutorial();
  // The gun follows the pointer from 201 to 549, so 199 is held at 201 and 551 at 549. The height
  // of the pointer has no say in it.
  const places = [201, 199, 549, 551].map((x) => {
    move(x, 100);
    return Math.round(scene.gun.x);
  });
  expect(places).toEqual([201, 201, 549, 549]);
});

test('moves behind the pause do not count', async () => {
  const { scene, page, shoot, tick, tutorial } = await atTheStall();
  await tutorial();
  page.flags.Paused = true;
  // 360 hits would fill the balloon and TIME ticks would use up the clock, so both would show if
  // the pause let them through.
  shoot(360);
  tick(TIME);
  expect([scene.joker.balloon.frame, scene.clock.frame]).toEqual([0, 0]);
});

// Luck picks the toy, and the ticks before the shots let the joker swing to another place. The
// second row pauses after the burst: the flight has to finish all the same.
test.each([
  { toy: 'fish', luck: 0.1, swung: 17, paused: false },
  { toy: 'gun', luck: 0.9, swung: 57, paused: true },
])('the $toy flies without a jump from the balloon into her hands', async ({ toy, luck, swung, paused }) => {
  const { scene, page, shoot, mouth, tick, tutorial, heard, effects, hands } = await atTheStall();
  await tutorial();
  vi.spyOn(Math, 'random').mockReturnValue(luck);
  tick(swung);
  shoot(360);
  page.flags.Paused = paused;
  expect(effects()).toEqual([]);

  const drawing = toy === 'fish' ? 'Mc_Fishsofttoy' : 'Mc_Gunsofttoy';
  let [x, y] = [mouth(), scene.winToy.y];
  for (let ticks = 0; ticks < 45; ticks++) {
    tick();
    const shown = [scene.winToy, scene.velka].flatMap((holder) =>
      [...holder.all()].filter((node) => (node as Clip).symbol?.name === drawing),
    );
    // The toy is drawn by winToy first and by Velka later. Finding exactly one drawing at every
    // tick rules out a moment with two toys or none at the handover.
    expect(shown).toHaveLength(1);
    const [nextX, nextY] = shown[0]!.onStage();
    // The limit of 32 pixels a tick also holds for the first step, measured from the mouth, and
    // for the handover.
    expect(Math.hypot(nextX - x, nextY - y)).toBeLessThan(32);
    [x, y] = [nextX, nextY];
  }
  tick(50);
  expect([scene.velka.label, scene.grandpa.label, scene.water.frame]).toEqual([`${toy}Laugh`, 'laugh', 29]);
  expect(heard.filter((id) => id === 'bubbleMovement')).toHaveLength(2);
  page.flags.Paused = false;
  tick(80);
  expect((await hands.look()).isOver).toBe(true);
});

test('a full balloon stops the clock, so a win in the last moment stays a win', async () => {
  const { scene, shoot, tick, tutorial, timesHeard } = await atTheStall();
  await tutorial();
  tick(TIME - 10);
  shoot(360);
  tick(100);
  // At the burst the clock had run 725 ticks, and 725 / 15 gives frame 48, the last of 49. It
  // stands there although the 100 ticks go past the end of the time.
  expect([scene.clock.frame, timesHeard('velkaNiceTry')]).toEqual([48, 0]);
});

// 359 is one hit short of a full balloon, so even the closest loss stays a loss.
test.each([5, 359])('the time is up after %i hits: the jet stops at once, and there is no toy', async (hits) => {
  const { scene, shoot, tick, tutorial, effects, hands } = await atTheStall();
  await tutorial();
  shoot(hits);
  tick(TIME);
  expect([scene.velka.label, scene.gun.water.frame, effects()]).toEqual(['tryDiag', 0, []]);
  // Hits after the end must not bring the toy, even when they would make up the missing one.
  shoot(10);
  tick(45);
  expect([scene.velka.label, scene.grandpa.label, scene.winToy.visible]).toEqual(['endLaugh', 'clap', false]);
  tick(80);
  expect([(await hands.look()).isOver, effects()]).toEqual([true, []]);
});

test('she says "Nice try" once its bubble stands', () => {
  // The bubble has 10 ticks to appear before she speaks, and tryDone follows 34 ticks after the
  // voice.
  expect(story('Mc_Babystndstp4Cnicetry', 100)).toEqual(['10 velkaNiceTry', '44 tryDone']);
});
