/*
 * Checks how a press finds its thing. The first tests ask a clip directly, with isAt for one point
 * and with pressed for the topmost thing there, over pictures with clear pixels, masks and stacked
 * parts. The last one sends pointer events of several fingers through a stage; its handlers write
 * down what they are told and answer through isMeant, and that answer steers which finger the
 * stage listens to next.
 */
import { beforeEach, expect, test } from 'vitest';
import { at, part, picture, pictures, shape, still, symbols } from '../../display';
import { newCanvas } from '../../tools/canvas';
import { shown } from '../support/shown';
import { newStage } from '../support/stage';

const square = 'M0 0h20v20h-20z';

beforeEach(() => {
  symbols.clear();
  const half = newCanvas(20, 20);
  half.getContext('2d').fillRect(0, 0, 10, 20); // only its left half is drawn
  pictures.add('half', half as unknown as OffscreenCanvas, 20, 20);
});

// Each spot comes with one point over the drawn half and one over the clear half. Mirrored, x runs
// leftwards from 100, so 95 is the picture's own 5 and 85 its 15. Slanted at twice the size, a
// point 28 down is shifted right by 28: 130 leaves 2, which is the picture's own x 1, and 152
// leaves 24, its own x 12.
test.each([
  ['plain', at(100, 100), [105, 110], [115, 110]],
  ['mirrored', at(100, 100, 1, { mirror: true }), [95, 110], [85, 110]],
  ['turned about its middle', at(100, 100, 1, { turn: 90, pivot: [10, 10] }), [100, 95], [100, 105]],
  ['slanted', at(100, 100, 2, { skew: [-45, 0] }), [130, 128], [152, 128]],
])('a picture is hit on its drawn pixels only: %s', (_, spot, hit, miss) => {
  const thing = still('thing', { picture: picture('half', at(0, 0)) });
  const { it } = shown(still('scene', { it: part(thing, spot) }).create()).clip;
  expect([it.isAt(hit[0]!, hit[1]!), it.isAt(miss[0]!, miss[1]!)]).toEqual([true, false]);
});

test('an area too faint to be seen is hit; a mask cuts what can be hit', () => {
  const opening = shape('M0 0h5v20h-5z', '#000');
  const { faint, cut } = shown(
    still('scene', {
      faint: shape(square, '#45454502', at(0, 0, 1, { alpha: 0.008 })),
      cut: part(still('cut', { area: shape(square, '#000').inside(opening) }), at(50, 0)),
    }).create(),
  ).clip;
  // A fill alpha of 2 in 255 times 0.008 is about 0.00006, which an 8-bit pixel would round to
  // nothing, so the hit must not depend on the visible strength.
  expect(faint.isAt(10, 10)).toBe(true);
  expect([cut.isAt(53, 10), cut.isAt(60, 10)]).toEqual([true, false]);
});

test('a press finds the topmost pressable thing; scenery, hands and hidden things let it through', () => {
  const area = shape(square, '#000');
  const door = still('door', { leaf: area });
  const { clip: scene } = shown(
    still('scene', {
      hand: area,
      ghost: part(door, at(0, 0)),
      front: part(door, at(0, 0)),
      back: part(door, at(0, 0)),
    }).create(),
  );
  // The hand stays out of this list and, though it lies on top, does not catch the press. The
  // ghost is pressable but hidden, so the press goes on to the front.
  for (const thing of [scene.ghost, scene.front, scene.back]) thing.pressable = true;
  scene.ghost.visible = false;
  expect(scene.pressed(10, 10)).toBe(scene.front);
  scene.front.pressable = false;
  expect(scene.pressed(10, 10)).toBe(scene.back);
  expect(scene.pressed(30, 10)).toBeUndefined();
});

test('a press does not reach what a mask hides', () => {
  const door = still('door', { leaf: shape(square, '#000') });
  const opening = shape('M0 0h5v20h-5z', '#000');
  const { clip: scene } = shown(still('scene', { door: part(door, at(0, 0)).inside(opening) }).create());
  scene.door.pressable = true;
  expect(scene.pressed(3, 10)).toBe(scene.door);
  expect(scene.pressed(10, 10)).toBeUndefined();
});

/** What fingers do, as `milliseconds finger deed x`, and what the stage makes of it. From 200 to 400 lies what is meant. */
test.each([
  ['of two on one thing, one plays', '0 A down 300, 50 B down 380, 90 B up 380', 'press 300'],
  [
    'what has found nothing makes way for the next',
    '0 B down 500, 25 A down 300, 90 A up 300, 95 B up 500',
    'press 500, press 300, release 300',
  ],
  [
    'one that holds the device, and slides a little, lets another tap',
    '0 A down 10, 550 A move 40, 600 B down 300, 650 B up 300, 1200 A move 10',
    'press 10, move 40, press 300, release 300',
  ],
  [
    'a heel that slides along does not keep the turn, nor takes it in the air',
    '0 B down 500, 100 B move 560, 110 A down 300, 170 A up 300, 400 B move 640, 410 A down 10, 470 A up 10',
    'press 500, move 560, press 300, release 300, press 10, release 10',
  ],
  [
    'a palm that comes down does not stop the stroking, nor does its end',
    '0 A down 300, 400 A move 360, 700 B down 500, 750 B cancel 500, 800 A move 300',
    'press 300, move 360, move 300',
  ],
  [
    'beside a palm that came first, stroking counts at once',
    '0 B down 500, 50 A down 300, 300 A move 360, 600 A move 300, 700 A up 300',
    'press 500, press 300, move 360, move 300, release 300',
  ],
  [
    'stroking that finds nothing yet soon wins over a palm',
    '0 A down 10, 50 B down 500, 100 A move 40, 110 B move 505, 200 A move 100, 300 A move 180, 350 A up 180',
    'press 10, press 500, move 505, move 100, move 180, release 180',
  ],
  [
    'a button hears its finger, whatever has come down and rolled since',
    '0 A down 300, 700 B down 500, 750 B move 540, 760 B move 560, 800 A up 300',
    'press 300, press 500, move 560, release 300',
  ],
])('fingers: %s', (_, deeds, heard) => {
  const { stage, give } = newStage(still('stage', {}).create());
  const told: string[] = [];
  for (const kind of ['press', 'move', 'release'] as const)
    stage.on(kind, (pointer) => {
      told.push(`${kind} ${pointer.x}`);
      // The answer goes back to the stage on the pointer itself. With B at 500 it is false, so A
      // coming down at 300 is heard as well; with A at 300 it is true, and a B that follows at 380
      // stays unheard.
      pointer.isMeant = pointer.x >= 200 && pointer.x <= 400;
    });
  for (const [timeStamp, pointerId, deed, clientX] of deeds.split(', ').map((deed) => deed.split(' ')))
    give(`pointer${deed}`, {
      pointerType: 'touch',
      pointerId,
      clientX: +clientX!,
      clientY: 0,
      timeStamp: +timeStamp!,
    });
  expect(told.join(', ')).toBe(heard);
});
