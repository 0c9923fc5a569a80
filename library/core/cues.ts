/**
 * What the scripts on a timeline can do. They reach the game through `game` alone, which the game itself fills in at
 * the start; so the library knows nothing of its rules, and every symbol also plays by itself in the viewer.
 */

import type { Clip, Script } from '../../display';
import type { SoundId } from './sounds';

/** Where a playing sound is kept so that it can be stopped: one sound at a time in each. */
export type Holder = `${string}SND` | `${string}MSC`;

export interface Game {
  /** Tells the game that something has come to its point; a cue that means nothing in the present level does nothing. */
  cue(name: string): void;
  /** Plays a sound. In a holder it takes the place of what still plays there. */
  play(id: SoundId, how?: { in?: Holder; loop?: boolean }): void;
  stop(...holders: Holder[]): void;
}

const silent: Game = { cue() {}, play() {}, stop() {} };
let game = silent;

export function connect(to: Partial<Game>) {
  game = { ...silent, ...to };
}

// ---- scripts, as they stand in the tables

/** Stays at this frame. */
export const stop: Script = (clip) => clip.stop();

/** Calls the game's routine of that name. */
export const cue =
  (name: string): Script =>
  () =>
    game.cue(name);

/** Plays a sound once, kept in a holder if one is named. */
export const sound =
  (id: SoundId, holder?: Holder): Script =>
  () =>
    game.play(id, { in: holder });

/** Plays a sound round and round, until its holder is hushed or the clip goes off the display. */
export const loop =
  (id: SoundId, holder: Holder): Script =>
  (clip) => {
    game.play(id, { in: holder, loop: true });
    clip.onLeave(() => game.stop(holder));
  };

/** Stops what plays in these holders. */
export const hush =
  (...holders: Holder[]): Script =>
  () =>
    game.stop(...holders);

/** Sends the clip that holds this one to another page. */
export const sendParent =
  (label: string): Script =>
  (clip) =>
    clip.parent?.stopAt(label);

/** Does it when the clip comes here in its n-th pass since it came on display, or later. */
export const inPass =
  (n: number, ...scripts: Script[]): Script =>
  (clip: Clip) => {
    if (clip.passes + 1 >= n) for (const script of scripts) script(clip);
  };
