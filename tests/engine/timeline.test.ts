/*
 * Drives clips tick by tick and checks which frame the parts are in, which scripts run, and in
 * what order. stageWith puts the clip under an empty root and hands out its ticks; film builds a
 * motion in which each frame notes its name and number in the shared list seen. The first tick
 * enters frame 0 and does not advance, so three ticks bring a free clip to frame 2.
 */
import { beforeEach, expect, test } from 'vitest';
import {
  at,
  book,
  type Clip,
  held,
  inStep,
  motion,
  move,
  part,
  type Script,
  Stage,
  shape,
  still,
  symbols,
} from '../../display';
import { newCanvas } from '../../tools/canvas';

/** A stage whose ticks the test gives itself. */
function stageWith<T extends Clip>(clip: T) {
  const canvas = Object.assign(newCanvas(800, 480), { addEventListener() {} }) as unknown as HTMLCanvasElement;
  const stage = new Stage(canvas, still('root', {}).create());
  stage.root.add(clip);
  return { clip, tick: (times = 1) => stage.step(times), draw: () => stage.draw() };
}

let seen: string[] = [];
const note =
  (what: string): Script =>
  (clip) =>
    seen.push(`${what}${clip.frame}`);
const dot = shape('M0 0h10v10h-10z', '#000');
const film = (name: string, frames: number) =>
  motion(name, frames, { dot }, { scripts: Object.fromEntries([...Array(frames).keys()].map((i) => [i, note(name)])) });

beforeEach(() => {
  symbols.clear();
  seen = [];
});

test('a free clip plays a frame a tick and comes round; the topmost part goes first', () => {
  const { tick } = stageWith(
    still('pair', { front: part(film('a', 2), at(0, 0)), back: part(film('b', 3), at(0, 0)) }).create(),
  );
  tick(4);
  expect(seen).toEqual(['a0', 'b0', 'a1', 'b1', 'a0', 'b2', 'a1', 'b0']);
});

test('a pose starts anew whenever its book is sent to it from another page, and only then', () => {
  const poses = book('poses', { rest: null, wave: part(film('wave', 9), at(0, 0)) });
  const { clip, tick } = stageWith(poses.create());
  tick();
  clip.stopAt('wave');
  tick(3);
  // The book is on this page already, so the film goes on to wave3; only the way over rest makes
  // it begin at wave0 again.
  clip.stopAt('wave');
  tick();
  clip.stopAt('rest');
  tick();
  clip.stopAt('wave');
  tick();
  expect(seen).toEqual(['wave0', 'wave1', 'wave2', 'wave3', 'wave0']);
});

test('a jump runs the script of its target alone, at once, and the script has the last word', () => {
  const clip = motion(
    'm',
    5,
    { dot },
    { labels: { end: 4 }, scripts: { 1: note('skipped'), 4: [note('end'), (clip) => clip.stop()] } },
  );
  const { clip: m, tick } = stageWith(clip.create());
  tick();
  // Frame 1 is jumped over, so its script stays silent. The second script of frame 4 stops the
  // clip after playFrom has set it going; otherwise two more ticks would bring it round to frame
  // 1.
  m.playFrom('end');
  expect(seen).toEqual(['end4']);
  tick(2);
  expect(m.frame).toBe(4);
});

// Three ticks lead to frame 2. Frame 7 in a clip of five comes round to 7 - 5 = 2, and the two
// ticks after the jump show that the clip has stopped.
test.each([
  ['an unknown label stays, but stops', 'nowhere', 2],
  ['a frame past the end comes round', 7, 2],
  ['a frame in reach', 4, 4],
])('jumping to %s', (_, target, frame) => {
  const { clip, tick } = stageWith(film('m', 5).create() as Clip);
  tick(3);
  clip.stopAt(target);
  tick(2);
  expect(clip.frame).toBe(frame);
});

test('a jump before the first tick of a new scene is lost: its parts start when they come on display', () => {
  const scene = still('scene', { door: part(film('door', 4), at(0, 0)) });
  const { clip, tick } = stageWith(scene.create());
  clip.door.stopAt(3);
  tick();
  expect(clip.door.frame).toBe(0);
});

test('held parts and those in step take their frame from the parent and run no scripts; free parts inside them do', () => {
  const inner = still('inner', { free: part(film('free', 9), at(0, 0)) });
  // With the parent in frame 4, mouth has held 5 since frame 3, once has counted from 0 at frame 2
  // up to its last frame, 2, where it stays, and round gives (1 + 4) mod 3 = 2.
  const parent = motion('parent', 8, {
    mouth: part(film('mouth', 9), at(0, 0)).held([0, 1], [3, 5]),
    once: part(film('once', 3), at(0, 0)).as([0, held(0)], [2, inStep(0, 'once')]),
    round: part(film('round', 3), at(0, 0)).as(inStep(1)),
    inner: part(inner, at(0, 0)).held(0),
  });
  const { clip, tick } = stageWith(parent.create());
  const frames: number[][] = [];
  for (let i = 0; i < 7; i++) {
    tick();
    frames.push([clip.mouth.frame, clip.once.frame, clip.round.frame]);
  }
  expect(frames).toEqual([
    [1, 0, 1],
    [1, 0, 2],
    [1, 0, 0],
    [5, 1, 1],
    [5, 2, 2],
    [5, 2, 0],
    [5, 2, 1],
  ]);
  expect(seen).toEqual(['free0', 'free1', 'free2', 'free3', 'free4', 'free5', 'free6']);
});

test('a part that a later part brings on display in the same tick still enters its first frame before it is seen', () => {
  const poses = book('poses', { rest: null, cheer: part(film('cheer', 3), at(0, 0)) });
  // In the second tick poses has had its turn before this script runs, so cheer0 is noted only if
  // parts that have just come on display are entered afterwards.
  const caller = motion(
    'caller',
    2,
    { dot },
    { scripts: { 1: (clip) => (clip.parent as typeof clip & { poses: Clip }).poses.stopAt('cheer') } },
  );
  const { tick } = stageWith(still('scene', { poses: part(poses, at(0, 0)), caller: part(caller, at(0, 0)) }).create());
  tick(2);
  expect(seen).toEqual(['cheer0']);
  tick();
  expect(seen).toEqual(['cheer0', 'cheer1']);
});

test('what comes on display between two ticks is in its first frame when it is drawn, and moves on from there', () => {
  const poses = book('poses', { rest: null, wave: part(film('wave', 9), at(0, 0)) });
  const { clip, tick, draw } = stageWith(poses.create());
  tick();
  clip.stopAt('wave');
  draw();
  expect(seen).toEqual(['wave0']);
  tick();
  expect(seen).toEqual(['wave0', 'wave1']);
});

test('places follow the keys, a group turns about its point, and what code has moved stays', () => {
  const swing = motion('swing', 5, {
    slider: dot.keys([4, { x: 8 }]),
    jumper: dot.steps([2, { x: 6 }]),
    head: shape('M0 0h1v1h-1z', '#000', at(10, 0), move([10, 10], [4, { turn: 90 }])),
    free: dot,
  });
  const { clip, tick } = stageWith(swing.create());
  tick(2);
  // Two ticks bring swing to frame 1: a quarter of the way to 8 is 2, while the step waits for
  // frame 2.
  expect([clip.slider.e, clip.jumper.e]).toEqual([2, 0]);
  clip.free.x = 50;
  tick(3);
  expect([clip.slider.e, clip.jumper.e, clip.free.e]).toEqual([8, 6, 50]);
  // The head's place (10, 0) lies 10 above the turning point (10, 10); a quarter turn brings it 10
  // to the right of that point, to (20, 10).
  expect([clip.head.e, clip.head.f].map(Math.round)).toEqual([20, 10]);
});

test('a clip that counts its passes deep in a pose starts anew when the pose is shown again', () => {
  // Frame 2 is first met with passes at 0 and lets the clip go round; on the next pass it stops
  // there. The second turn of the loop below can match the first only if passes falls back to 0.
  const counting = motion('counting', 3, { dot }, { scripts: { 2: (clip) => clip.passes === 1 && clip.stop() } });
  const pose = still('pose', { counting: part(counting, at(0, 0)) });
  const { clip, tick } = stageWith(book('poses', { rest: null, play: { pose: part(pose, at(0, 0)) } }).create());
  for (const _ of ['first', 'again']) {
    clip.stopAt('play');
    tick(2);
    expect(clip.pose.counting).toMatchObject({ passes: 0, frame: 1, playing: true });
    tick(10);
    expect(clip.pose.counting.playing).toBe(false);
    clip.stopAt('rest');
  }
});

test.each(['frame', 'name', 'a', 'stop'])('a part called %s is refused: the clip itself would hide it', (name) =>
  expect(() => still('thing', { [name]: dot }).create()).toThrow(`can't be called ${name}`),
);
