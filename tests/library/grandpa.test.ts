/*
 * Plays Grandpa's poses on their own and compares what they tell the game, and at which tick, with
 * the expected story. The last test builds poses with a held thing and reads its place straight
 * from the baked tracks.
 */
import { expect, test } from 'vitest';
import { ROW } from '../../display/spot';
import { seated, standing } from '../../library/characters/grandpa/figure';
import { still } from '../../library/core';
import '../../library/characters/grandpa/at-the-stalls';
import '../../library/characters/grandpa/seated';
import '../../library/levels/level1/grandpa';
import { heard } from '../support/heard';

test.each([
  ['GPstandcometoHroom', ['18 grandpaCame']],
  ['GPstandgotoroom', ['18 grandpaGone']],
  ['GPstandtalktovelkastep1', ['13 grandpaGoodMorning', '85 morningDiagDone']],
  ['GPstandtalktovelka01copy2', ['15 grandpaGetReadyQuickly', '140 outingDiagDone']],
  ['GPstandnorstep4lookmatt', ['64 diagDone']],
  ['Mc_Grandpaseatdialog', ['10 grandpaLetsEatsomething', '74 mealDiagDone']],
])('%s is told once and hands over', (pose, story) => expect(heard(pose, 400)).toEqual(story));

// Only the last entry is compared, as his rocking goes round several times before Matt is done.
test('Matt finishes his lollipop though Grandpa, who rocks him, comes round five times meanwhile', () =>
  expect(heard('GPstandnorwithmatteatlolly', 400).at(-1)).toBe('127 endThisLevel'));

const cup = still('(cup)', {});

test.each([
  ['standing, far', standing, 'far', 0, [190, -70]],
  ['standing, near, across his body', standing, 'near', 0, [30, -40]],
  ['standing, near, behind him', standing, 'near', -4, [-170, -200]],
  ['seated, leaning over the table', seated, 'far', 10, [110, -50]],
] as const)(
  'a held thing arrives where he reaches, upright and at its own size: %s',
  (name, stance, side, lean, reach) => {
    const pose = stance(name, 10, {
      lean: [[9, lean]],
      [side]: [
        [3, { hand: 'grip', holds: { thing: cup, upright: true } }],
        [6, { reach, wrist: 20, forth: 12 }],
        [8, { hand: 'open' }],
      ],
    });
    const { places, present } = pose.tracks.find((track) => track.name.startsWith(`${side}Thing`))!;
    // Skips six rows to reach frame 6, where the reach is due. The first two numbers show turn and
    // size, the fifth and sixth the place.
    const [a, b, , , x, y] = places!.slice(6 * ROW);
    expect(Math.hypot(x! - reach[0], y! - reach[1])).toBeLessThan(0.1);
    // With a = 1 and b = 0 the thing is neither turned nor scaled, in spite of the wrist and the
    // lean.
    expect(Math.hypot(a! - 1, b!)).toBeLessThan(0.01);
    // It is there from the grip at frame 3 through frame 7 and gone once the hand opens at 8.
    expect(present!.join('')).toBe('0001111100');
  },
);
