/*
 * Checks library clips by ticking them with no game around them. The popcorn hand is measured as
 * it stands at a label, the hint bubble is raised twice while its cues are counted, and two poses
 * run through `heard`, which writes down their cues and sounds.
 */
import { afterEach, expect, test } from 'vitest';
import { connect, still } from '../../library/core';
import { popcornHand } from '../../library/levels/level6/hints';
import { hintBubble } from '../../library/widgets/bubbles';
import '../../library/screens';
import { heard } from '../support/heard';

afterEach(() => connect({}));

test.each([
  [popcornHand, 'machine', [722, 282]],
  [popcornHand, 'glass', [356, 250]],
  [popcornHand, 'box', [236, 244]],
] as const)('the hand of $name taps where it should at its place %s', (symbol, place, [x, y]) => {
  const holder = symbol.create();
  holder.stopAt(place);
  // The point to be tapped in the hand's own coordinates, where `e` and `f` are the ring's offset.
  const [handX, handY] = holder.hand1.inside(x, y);
  const { e, f } = holder.hand1.ring;
  expect(Math.hypot(handX - e, handY - f)).toBeLessThan(0.2);
});

test('a hint bubble tells once that it is up, each time that it is raised', () => {
  let ups = 0;
  connect({ cue: (name) => name === 'actHintH' && ups++ });
  const bubble = hintBubble('bubble', 'H', still('wish', {})).create();
  const tick = (times: number) => {
    for (let i = 0; i < times; i++) bubble.tick();
  };
  tick(20);
  expect([ups, bubble.hint.alpha]).toEqual([0, 0]);
  bubble.playFrom(1);
  // Seven ticks are too few: the cue comes within the twenty after them, and must not repeat while
  // the bubble stays up.
  tick(7);
  expect([ups, bubble.label]).toEqual([0, undefined]);
  tick(20);
  expect([ups, bubble.label, bubble.hint.alpha]).toEqual([1, 'canAct', 1]);
  bubble.playFrom(1);
  tick(20);
  expect(ups).toBe(2);
});

test('Velka laughs once when she has spun the wheel', () => {
  expect(heard('Mc_BabyVelkayouwin', 100)).toEqual([]);
  expect(heard('Mc_Babystndstp4Dmovewheelcopy', 100)).toEqual(['21 laughSound']);
});
