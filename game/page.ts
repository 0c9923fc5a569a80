import type { Clip, Stage } from '../display';
import type { Holder } from '../library/core';
import type { SoundId } from '../library/core/sounds';
import type { AdType } from '../services/container';

/** What decides whether the game is heard. The page, the game and the advertisements each set their own. */
export interface Flags {
  /** The player's sound switch. */
  isSound: boolean;
  /** A level is paused behind the overlay. */
  Paused: boolean;
  /** The device is held upright: the game waits behind the hint to turn it. */
  lockGame: boolean;
  isAdPlaying: boolean;
  /** The page is in the foreground. */
  active: boolean;
}

interface Sounds {
  play(id: SoundId, how?: { in?: Holder; loop?: boolean; volume?: number }): void;
  stop(...holders: Holder[]): void;
  /** Stops all that plays but the music. */
  stopEffects(): void;
}

interface Ads {
  /** Whether there is an advertising network at all; a plain page has none. */
  readonly present: boolean;
  loadAd(type: AdType, autoShow: boolean): void;
  playAd(type: AdType, closeAction: 'welcome' | 'levelup'): void;
}

interface Links {
  /** Puts pictures and looks on the link row of a screen. */
  dress(screen: Clip): void;
}

/** All that the game asks of the page on which it plays. */
export interface Page {
  readonly stage: Stage;
  readonly sounds: Sounds;
  readonly ads: Ads;
  readonly links: Links;
  readonly flags: Flags;
  /** Played with a finger: there is no pointer to show. */
  readonly isMobile: boolean;
  /** To be called whenever a flag has changed. */
  applyVolume(): void;
  /** Draws as sharply as the display can again, until that proves too slow. */
  sharpen(): void;
  showMouse(): void;
  hideMouse(): void;
  showPauseOverlay(): void;
}

export let page: Page;

export function playOn(next: Page) {
  page = next;
}
