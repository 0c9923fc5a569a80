/*
 * Plays one whole day of the game after another. In real browsers the state is compared before and
 * after, so that nothing is carried over into the next day. On the table a fake bridge plays the
 * phone app: prepare calls mark an advertisement as loaded, show calls use it up, and the order of
 * the showings is compared on two days running.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { Ads } from '../../services/ads';
import type { AdBridge, AdEvent, AdType } from '../../services/container';
import { settings } from '../../services/settings';
import { playTheDay, THE_DAY } from '../support/day';
import { type Hand, type Hands, ON_PANEL } from '../support/hands';
import { inOldestBrowser } from '../support/oldest';
import { Player } from '../support/player';
import { gameOnTable } from '../support/table';

afterEach(() => vi.unstubAllGlobals());

const stateOf = (hands: Hands) => hands.ask(({ game }) => JSON.stringify(game.state));

test.concurrent.each<[Hand, string, typeof inOldestBrowser?]>([
  ['mouse', 'Chromium'],
  ['finger', 'Chromium without what the oldest browsers lack', inOldestBrowser],
])(
  'the whole day is played with the %s in %s, and the next begins as it did',
  async (hand, _, before) => {
    const player = await Player.sitDown(hand, before);
    try {
      const morning = await stateOf(player);
      expect(await playTheDay(player)).toEqual(THE_DAY);
      expect(await stateOf(player)).toBe(morning);
      expect(player.complaints).toEqual([]);
    } finally {
      await player.standUp();
    }
  },
  900_000,
);

test('in the phone app a video opens each padlock, and a still one ends the day; so on the second day', async () => {
  const { hands, game, page } = await gameOnTable();
  const handlers = new Map<AdEvent, (type: string) => void>();
  const happen = (type: AdType, ...events: AdEvent[]) => {
    for (const event of events) handlers.get(event)!(type);
  };
  const ready = new Set<AdType>();
  const shown: AdType[] = [];
  const prepare = (type: AdType) => () => {
    ready.add(type);
    happen(type, 'loaded');
  };
  const show = (type: AdType) => () => {
    // delete gives true only for one that was loaded and not shown since, so each showing needs a
    // new prepare call before it.
    expect(ready.delete(type), `a fresh ${type}`).toBe(true);
    shown.push(type);
    happen(type, 'willPresent', 'present', 'dismissed');
  };
  const bridge: AdBridge = {
    on: (event, handler) => handlers.set(event, handler),
    prepareInterstitial: prepare('interstitial'),
    prepareRewardVideo: prepare('rewardvideo'),
    isInterstitialReady: (answer) => answer(ready.has('interstitial')),
    showInterstitial: show('interstitial'),
    showRewardVideo: show('rewardvideo'),
    createBanner() {},
  };
  vi.stubGlobal('window', { gameContainer: { ads: bridge, isOnline: () => true, notice() {} } });
  settings.adUnits = { banner: '', interstitial: 'still', rewardvideo: 'video' };
  const ads = new Ads({ ...page, unlock: game.levelupLockUnlock, level: () => game.state, isStarted: () => true });
  // Ads was given a copy of what page held, so page itself learns of it only here, before the
  // welcome is built.
  Object.assign(page, { ads });
  ads.initAd();
  game.createWelcome();

  for (const _ of ['first', 'second']) {
    expect(await playTheDay(hands, () => hands.press(ON_PANEL.next))).toEqual(THE_DAY);
    // splice empties the list as it reads it, so the second day is counted from nothing: nine
    // videos, then one still.
    expect(shown.splice(0)).toEqual([...Array(9).fill('rewardvideo'), 'interstitial']);
    expect(page.flags.isAdPlaying).toBe(false);
  }
});
