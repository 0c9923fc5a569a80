import { beforeEach, expect, test, vi } from 'vitest';
import { type AdHost, Ads } from '../../services/ads';
import type { AdEvent, Container } from '../../services/container';
import { domainOf, iconsOf } from '../../services/links';

/** The phone app: it notes what is asked of it, and the test lets its events happen. */
function app() {
  const asked: string[] = [];
  const handlers = new Map<AdEvent, (type: string) => void>();
  const state = { online: true, interstitialReady: false };
  const container: Container = {
    isOnline: () => state.online,
    notice(text, _, __, pressed) {
      asked.push(text);
      press = pressed;
    },
    ads: {
      on: (event, handler) => handlers.set(event, handler),
      prepareInterstitial: () => asked.push('load interstitial'),
      prepareRewardVideo: () => asked.push('load video'),
      isInterstitialReady: (answer) => answer(state.interstitialReady),
      showInterstitial: () => asked.push('show interstitial'),
      showRewardVideo: () => asked.push('show video'),
      createBanner: () => asked.push('banner'),
    },
  };
  let press: (() => void) | undefined;
  const taken = () => asked.splice(0);
  return {
    container,
    state,
    taken,
    pressNotice: () => press?.(),
    happen: (event: AdEvent, type: string) => handlers.get(event)!(type),
  };
}

let phone: ReturnType<typeof app>;
let host: AdHost & { unlock: ReturnType<typeof vi.fn> };
let ads: Ads;
let currentLevel: number;

beforeEach(() => {
  phone = app();
  currentLevel = 1;
  vi.stubGlobal('window', { gameContainer: phone.container });
  host = {
    flags: { isAdPlaying: false },
    applyVolume() {},
    unlock: vi.fn(),
    level: () => ({ currentLevel, maxLevel: 10 }),
    isStarted: () => false,
  };
  ads = new Ads(host);
  ads.initAd();
});

test('a rewarded video silences the game, opens the padlock as it begins, and the next one is fetched when it goes', () => {
  ads.loadAd('rewardvideo', false);
  ads.loadAd('rewardvideo', false);
  phone.happen('loaded', 'rewardvideo');
  ads.playAd('rewardvideo', 'levelup');
  expect(phone.taken()).toEqual(['load video', 'show video']);
  expect(host.flags.isAdPlaying).toBe(true);
  expect(host.unlock).not.toHaveBeenCalled();
  phone.happen('present', 'rewardvideo');
  expect(host.unlock).toHaveBeenCalledOnce();
  phone.happen('dismissed', 'rewardvideo');
  expect(host.flags.isAdPlaying).toBe(false);
  expect(phone.taken()).toEqual(['load video']);
});

test('an app that is ready after the game has begun is asked for the first video then', () => {
  host.isStarted = () => true;
  ads = new Ads(host);
  ads.loadAd('rewardvideo', false);
  expect(phone.taken()).toEqual([]);
  ads.initAd();
  expect(phone.taken()).toEqual(['load video']);
});

test('after the last level a still advertisement is fetched, and with it the next video', () => {
  currentLevel = 10;
  ads.playAd('rewardvideo', 'levelup');
  phone.happen('loaded', 'rewardvideo');
  phone.happen('dismissed', 'rewardvideo');
  phone.happen('loaded', 'interstitial');
  expect(phone.taken()).toEqual(['Reward is loading...', 'load video', 'load interstitial', 'load video']);
});

test('a padlock pressed too early says what is missing; a video that failed is asked for again', () => {
  phone.state.online = false;
  ads.playAd('rewardvideo', 'levelup');
  phone.pressNotice();
  phone.state.online = true;
  phone.pressNotice();
  const offline = 'Internet is required to fetch you the reward';
  expect(phone.taken()).toEqual([offline, offline, 'Reward is loading...', 'load video']);
  phone.happen('loadFailed', 'rewardvideo');
  ads.playAd('rewardvideo', 'levelup');
  expect(phone.taken()).toEqual(['Reward is loading...', 'load video']);
});

test.each<[string, () => void]>([
  ['the player is back in the game', () => ads.resumed()],
  ['it fails', () => phone.happen('loadFailed', 'rewardvideo')],
  ['it lasts too long', () => vi.advanceTimersByTime(130_000)],
])('an advertisement that never says goodbye lets the game sound again when %s', (_, event) => {
  vi.useFakeTimers();
  phone.happen('loaded', 'rewardvideo');
  ads.playAd('rewardvideo', 'levelup');
  expect(host.flags.isAdPlaying).toBe(true);
  event();
  expect(host.flags.isAdPlaying).toBe(false);
  vi.useRealTimers();
});

test('a plain page has no advertisements and needs none', () => {
  vi.stubGlobal('window', {});
  ads = new Ads(host);
  ads.initAd();
  ads.loadAd('rewardvideo', false);
  ads.playAd('rewardvideo', 'levelup');
  expect([ads.present, host.flags.isAdPlaying]).toEqual([false, false]);
});

test.each([
  [{ fb_Link: 'true', facebook_icon_link: 'f', youtube_Link: 'true', youtube_icon_link: 'y' }, ['f', 'y']],
  [{ ios_logo: 'true', ios_icon_link: 'i', amazon_logo: 'true', amazon_icon_link: 'a' }, ['i', 'a']],
  [{ ios_logo: 'false', amazon_logo: 'false', playstore_logo: 'true', playstore_icon_link: 'p' }, ['p', 'p']],
  [{ fb_Link: true, playstore_logo: 'true', playstore_icon_link: 'p' }, ['', '']],
])('the link service chooses the pictures: %o', (status, icons) => {
  expect(iconsOf(status)).toEqual(icons);
});

test.each([
  ['https://play.example/game?x=1', undefined, 'play.example'],
  ['https://play.example/', 'http://around.example/page', 'around.example'],
  ['https://cdn.example/game?REF=aaaaaahost.example&x=1', undefined, 'host.example'],
  ['https://cdn.example/game', undefined, ''],
])('the link service is asked for the host of %s', (own, around, domain) => {
  expect(domainOf(own, around)).toBe(domain);
});
