import { expect, test } from 'vitest';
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
