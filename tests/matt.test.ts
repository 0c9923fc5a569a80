/*
 * Runs poses one by one and compares all that they cue, play and stop with a written story. The
 * two imports without names are there for their effect: they fill `symbols`, from which `heard`
 * takes the pose, to tick it in a scene of its own with a log connected in place of the game.
 */
import { afterEach, expect, test } from 'vitest';
import { still, symbols, welcomeArrivals } from '../display';
import '../library/characters/matt/held';
import '../library/characters/matt/seated';
import { at, connect, part } from '../library/core';

afterEach(() => connect(undefined));

/** What a pose tells the game and sounds, with the tick since it came on display. */
function heard(pose: string, ticks: number): string[] {
  const log: string[] = [];
  let now = 0;
  connect({
    cue: (name) => log.push(`${now} ${name}`),
    play: (id, how) => log.push(`${now} ${id}${how?.loop ? ', looping' : ''}`),
    stop: (...holders) => log.push(`${now} no ${holders.join(', ')}`),
    state: {},
  });
  const scene = still('', { pose: part(symbols.get(pose)!, at(0, 0)) }).create();
  symbols.delete('');
  scene.present = true;
  // `now` goes up after the tick, so what the first tick brings is stamped 0.
  for (; now < ticks; now++) {
    scene.tick();
    welcomeArrivals();
  }
  return log;
}

// The whole log has to match, and the longest story ends at tick 127 of 400, so an end cued again
// on a later round would fail.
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
