/*
 * Hooks the core library up to the level's cues and the page's sounds, then hands back the menu
 * functions and the live game state.
 */
import { connect } from '../library/core';
import { cue, openWishes } from './level';
import { callPause, callUnpause, createWelcome, enter, levelupLockUnlock } from './menus';
import { type Page, playOn } from './page';
import { G } from './state';

export type { Flags, Page } from './page';

/** Makes the game play on a page. */
export function start(page: Page) {
  playOn(page);
  connect({
    cue,
    // `page.sounds` is read at each call, so a later replacement takes effect.
    play: (id, how) => page.sounds.play(id, how),
    stop: (...holders) => page.sounds.stop(...holders),
  });
  return { createWelcome, enter, callPause, callUnpause, levelupLockUnlock, openWishes, state: G };
}
