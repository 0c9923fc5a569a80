/*
 * Checks when Matt's poses tell the game that he is done, and that a thing in his hand goes where
 * the arm is sent.
 */
import { expect, test } from 'vitest';
import { bake } from '../../display/spot';
import { arm, BACK, bent, FRONT, to } from '../../library/characters/matt/arms';
import '../../library/characters/matt/held';
import '../../library/characters/matt/seated';
import { heard } from '../support/heard';

test.each([
  ['mattplayteddy', ['0 teddySound, looping', '69 no teddySND', '69 endThisLevel']],
  ['mattplayrattle', ['0 rattleSound, looping', '86 no rattleSND', '86 endThisLevel']],
  ['mattnoreaticecream', ['13 eatSound', '44 eatSound', '61 endThisLevel']],
  [
    'mattnoreatcandycopy2',
    ['8 lollipopSound', '57 no lollipopSND', '72 lollipopSound', '121 no lollipopSND', '127 endThisLevel'],
  ],
  ['mattnormal1noanimation', ['41 mattNoDone']],
  ['mattplayballoonburst', ['17 blastSound', '27 blastDone']],
])('%s ends when he has done it often enough, once', (pose, story) => expect(heard(pose, 400)).toEqual(story));

// The fourth row asks for -500 but gets -107, since the arm ends there; the fifth gives angles and
// names the place that follows from them.
test.each([
  ['front hand to his mouth', FRONT, to(9, 5), [9, 5]],
  ['back hand to his tummy', BACK, to(20, 50), [20, 50]],
  ['back hand out and up', BACK, to(90, -20), [90, -20]],
  ['front hand no further than his arm is long', FRONT, to(-500, 13), [-107, 13]],
  ['back hand sideways, by angles', BACK, bent(90, 0), [111, 13]],
])('a held thing follows the %s', (_, side, reach, place) => {
  const { grip, level } = arm(side, 1, { reach }, []);
  // Both tracks, grip and level, must put the thing at the same place, read from the fifth and
  // sixth numbers of the row.
  for (const moves of [grip, level])
    expect([...bake(1, { x: 0, y: 0 }, [], moves).slice(4, 6)].map(Math.round)).toEqual(place);
});
