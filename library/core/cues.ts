/**
 * What the scripts on a timeline can do. They reach the game through `game` alone, which the game itself fills in at
 * the start; so the library knows nothing of its rules, and every symbol also plays by itself in the viewer.
 */

import type { Clip, Script } from '../../display';
import type { SoundId } from './sounds';

/** Where a playing sound is kept so that it can be stopped: one sound at a time in each. */
export type Holder = `${Stem<SoundId>}SND` | 'levelupSND' | 'crySND' | 'drinkSND' | 'jokerSplashSND' | `${string}MSC`;
type Stem<Id> = Id extends `${infer Stem}Sound` ? Stem : Id;

/** A sound is kept under its own name: "laughSound" in `laughSND`, "mattWow" in `mattWowSND`. */
export const holderOf = (id: SoundId) => `${id.replace(/Sound$/, '')}SND` as Holder;

export interface Game {
  /** Tells the game that something has come to its point; a cue that means nothing in the present level does nothing. */
  cue(name: string, from: Clip): void;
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
  (clip) =>
    game.cue(name, clip);

/** Plays a sound once. */
export const sound =
  (id: SoundId, holder = holderOf(id)): Script =>
  () =>
    game.play(id, { in: holder });

/** Plays a sound round and round, until its holder is hushed or the clip goes off the display. */
export const loop =
  (id: SoundId, holder = holderOf(id)): Script =>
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

/** Goes round again from a frame other than the first, which counts as a pass; after the n-th it does the rest. */
export const again =
  (from: number, passes: number, ...scripts: Script[]): Script =>
  (clip) => {
    if (++clip.passes < passes) clip.playFrom(from);
    else for (const script of scripts) script(clip);
  };
