/*
 * Holds two checks against every level in the table. The first gathers the cues that a scene's
 * timelines give and expects each cue the level answers to be among them; it runs the scripts
 * directly, without a ticking clock. The second plays the level twice on one table with the stored
 * answers and looks at the loops that remain.
 */
import { describe, expect, test } from 'vitest';
import { Clip, type Sym } from '../../display';
import { levels } from '../../game/levels';
import { connect } from '../../library/core';
import { answersOf } from '../support/hands';
import { gameOnTable } from '../support/table';

/** All cues that the timelines of a clip and of all in it give, in whichever pass. */
function cuesOf(scene: Clip): Set<string> {
  const given = new Set<string>();
  // Symbols are remembered, not clips, so a symbol used in many places is searched once and the
  // search ends even if symbols contain each other.
  const seen = new Set<Sym>();
  connect({ cue: (name) => given.add(name) });
  const search = ({ symbol }: Clip) => {
    if (seen.has(symbol)) return;
    seen.add(symbol);
    const clip = symbol.create();
    // Each script runs with passes at 0 and at 1000, so that a cue held back until some later pass
    // is found too.
    for (const script of symbol.scripts.flat()) for (const passes of [0, 1000]) script(Object.assign(clip, { passes }));
    for (const part of symbol.tracks.map((_, i) => clip.part(i))) if (part instanceof Clip) search(part);
  };
  search(scene);
  return given;
}

describe.each(Object.keys(levels).map(Number))('level %i', (level) => {
  test('answers no cue that its scene never gives', async () => {
    await gameOnTable();
    const { scene, cues } = levels[level]!();
    const given = cuesOf(scene);
    expect(Object.keys(cues).filter((name) => !given.has(name))).toEqual([]);
  });

  test('can be played twice in a row, and leaves nothing sounding but one music', async () => {
    const { hands, loops } = await gameOnTable();
    for (const _ of ['first', 'again']) {
      await hands.enter(level);
      await hands.playLevel(await answersOf(level));
      if (level !== 4) await hands.wait(40); // the map leads straight into a game, which has sounds of its own
      expect(loops()).toEqual([expect.stringMatching(/^ingameSound/)]);
    }
  });
});
