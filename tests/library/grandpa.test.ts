import { expect, test } from 'vitest';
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

test('Matt finishes his lollipop though Grandpa, who rocks him, comes round five times meanwhile', () =>
  expect(heard('GPstandnorwithmatteatlolly', 400).at(-1)).toBe('127 endThisLevel'));
