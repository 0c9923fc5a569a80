/*
 * Tests the advertisements and the link service against fakes of the phone app, the instant-games
 * host and the browser. Before each test the settings are put back, a fresh phone app is stubbed
 * into the window, and an Ads is made on it and initialised. The tests then call Ads, let the
 * app's events happen by hand, and compare the log of what the app was asked. For the links,
 * answered stubs the network and the pictures, and the tests look at what was fetched and how the
 * welcome screen is dressed.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Welcome } from '../../library/screens';
import { type AdHost, Ads } from '../../services/ads';
import type { AdEvent, Container } from '../../services/container';
import { InstantAds } from '../../services/instant-games';
import { domainOf, iconsOf, Links } from '../../services/links';
import { settings } from '../../services/settings';

/** The phone app: it notes what is asked of it, and the test lets its events happen. */
function app() {
  const asked: string[] = [];
  const handlers = new Map<AdEvent, (type: string) => void>();
  const state = { online: true, interstitialReady: false };
  const container: Container = {
    isOnline: () => state.online,
    // The text goes into the same log as the requests, so their order can be checked together.
    // Only the latest notice can be pressed.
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
  // Taking the log also empties it, so each check sees only what was asked since the one before.
  const taken = () => asked.splice(0);
  return {
    container,
    state,
    taken,
    pressNotice: () => press?.(),
    // A handler must have been registered by then, which is why initAd runs in beforeEach; without
    // it this call would throw.
    happen: (event: AdEvent, type: string) => handlers.get(event)!(type),
  };
}

let phone: ReturnType<typeof app>;
let host: AdHost & { unlock: ReturnType<typeof vi.fn> };
let ads: Ads;
let currentLevel: number;

/**
 * This copy is taken before any test has run. It is shallow, but adUnits gets a new object before
 * each test, so a test that changes a name in it leaves the copy alone.
 */
const unset = { ...settings };

beforeEach(() => {
  Object.assign(settings, unset, { adUnits: { banner: 'b', interstitial: 'i', rewardvideo: 'r' } });
  phone = app();
  currentLevel = 1;
  vi.stubGlobal('window', { gameContainer: phone.container });
  host = {
    flags: { isAdPlaying: false },
    applyVolume() {},
    unlock: vi.fn(),
    // The level is read at the time of the call, so a test can still set currentLevel after Ads
    // has been made.
    level: () => ({ currentLevel, maxLevel: 10 }),
    isStarted: () => false,
  };
  ads = new Ads(host);
  ads.initAd();
});

test('a rewarded video silences the game, opens the padlock as it begins, and the next one is fetched when it goes', () => {
  ads.loadAd('rewardvideo', false);
  // The second request comes while the first is under way and must not reach the app: the log
  // below holds one 'load video'.
  ads.loadAd('rewardvideo', false);
  phone.happen('loaded', 'rewardvideo');
  ads.playAd('rewardvideo', 'levelup');
  expect(phone.taken()).toEqual(['load video', 'show video']);
  // The game falls silent as soon as the video is asked for, but the padlock waits for the
  // 'present' event.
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
  // This Ads has not been initialised yet, so the request below goes nowhere; initAd makes up for
  // it because the game has started.
  ads = new Ads(host);
  ads.loadAd('rewardvideo', false);
  expect(phone.taken()).toEqual([]);
  ads.initAd();
  expect(phone.taken()).toEqual(['load video']);
});

test('after the last level a still advertisement is fetched, and with it the next video', () => {
  currentLevel = 10;
  // Nothing is loaded yet, so this press brings the notice and a request rather than a video.
  ads.playAd('rewardvideo', 'levelup');
  phone.happen('loaded', 'rewardvideo');
  // The other spelling of the type must lead to the same video.
  ads.playAd('RewardVideo', 'levelup');
  phone.happen('dismissed', 'rewardvideo');
  phone.happen('loaded', 'interstitial');
  // Level 10 of 10 is over, so the dismissed video is followed by a request for the interstitial
  // and not by the video's alone. Having it loaded does not show it: the log holds no 'show
  // interstitial'.
  expect(phone.taken()).toEqual([
    'Reward is loading...',
    'load video',
    'show video',
    'load interstitial',
    'load video',
  ]);
});

test('a padlock pressed too early says what is missing; a video that failed is asked for again', () => {
  phone.state.online = false;
  ads.playAd('rewardvideo', 'levelup');
  // Pressing the notice tries again. Still offline, it brings the same notice; once online, it
  // brings the loading notice and a request.
  phone.pressNotice();
  phone.state.online = true;
  phone.pressNotice();
  const offline = 'Internet is required to fetch you the reward';
  expect(phone.taken()).toEqual([offline, offline, 'Reward is loading...', 'load video']);
  // The failure ends the request that was under way. Without that, the next press would find it
  // still pending and ask for nothing.
  phone.happen('loadFailed', 'rewardvideo');
  ads.playAd('rewardvideo', 'levelup');
  expect(phone.taken()).toEqual(['Reward is loading...', 'load video']);
});

/** The player presses something in the game so many milliseconds later. */
function pressAfter(milliseconds: number) {
  // Time must move before the press is told, because Ads judges a press by how long ago the video
  // was asked for: 6000 ms count as being back, 300 ms do not.
  vi.advanceTimersByTime(milliseconds);
  ads.pressed();
}

test.each<[string, () => void]>([
  ['a press reaches the game', () => pressAfter(6000)],
  ['it fails', () => phone.happen('loadFailed', 'rewardvideo')],
])(
  'an advertisement that never says goodbye lets the game sound again, and is not shown twice, when %s',
  (_, event) => {
    vi.useFakeTimers();
    phone.happen('loaded', 'rewardvideo');
    ads.playAd('rewardvideo', 'levelup');
    expect(host.flags.isAdPlaying).toBe(true);
    event();
    expect(host.flags.isAdPlaying).toBe(false);
    vi.useRealTimers();
    ads.playAd('rewardvideo', 'levelup');
    expect(host.flags.isAdPlaying).toBe(false);
    // The filter drops the loading notice. One 'show video' for two calls of playAd means that the
    // second found no video to show.
    expect(phone.taken().filter((asked) => asked.endsWith('video'))).toEqual(['show video', 'load video']);
  },
);

test('a tap that comes before the video does not end it, however long that lasts', () => {
  vi.useFakeTimers();
  // The second round finds out whether the first video left something behind that would end the
  // next one early.
  for (let videos = 0; videos < 2; videos++) {
    phone.happen('loaded', 'rewardvideo');
    ads.playAd('rewardvideo', 'levelup');
    pressAfter(300);
    phone.happen('present', 'rewardvideo');
    // Ten minutes pass after 'present' without a goodbye, and the game must stay silent
    // throughout.
    vi.advanceTimersByTime(600_000);
    expect(host.flags.isAdPlaying).toBe(true);
    phone.happen('dismissed', 'rewardvideo');
  }
  vi.useRealTimers();
});

test('a goodbye that comes after the player is back does not throw the next video away', () => {
  vi.useFakeTimers();
  phone.happen('loaded', 'rewardvideo');
  ads.playAd('rewardvideo', 'levelup');
  pressAfter(6000);
  vi.useRealTimers();
  // The press has already ended this video, so the late event must not count as the end of
  // another: one 'load video' is all that may follow.
  phone.happen('dismissed', 'rewardvideo');
  expect(phone.taken()).toEqual(['show video', 'load video']);
});

test('the network is not asked for a place that has no name, and no padlock waits for it', () => {
  // The name is taken away after initAd has run, so Ads has to look at the settings at each call
  // and not keep what it found at the start.
  settings.adUnits.rewardvideo = '';
  ads.loadAd('rewardvideo', false);
  ads.playAd('rewardvideo', 'levelup');
  expect([ads.present, phone.taken()]).toEqual([false, []]);
});

test('in an instant-games host a video opens the padlock even if it fails, a still advertisement only when seen', async () => {
  Object.assign(settings, { fb_INTERSTITIAL_PLACEMENT_ID: 'still', fb_REWARDAD_PLACEMENT_ID: 'video' });
  const loaded: string[] = [];
  const show = vi.fn().mockRejectedValue(new Error('no fill'));
  // Both kinds share one show, which fails until it is told to succeed further down, and each load
  // notes its placement.
  const ad = async (placement: string) => ({ load: async () => void loaded.push(placement), show });
  const instant = new InstantAds(
    { async start() {}, supports: () => true, interstitial: ad, rewardedVideo: ad },
    host.unlock,
  );
  // The timer lets the pending promises settle before the calls are counted. The count is a
  // running total, so 0, 1 and 2 mean that the second and third showings each added one.
  const unlocksAfter = async (act: () => void) => {
    act();
    await new Promise((done) => setTimeout(done));
    return host.unlock.mock.calls.length;
  };
  await instant.start();
  expect(await unlocksAfter(() => instant.showInterstitial())).toBe(0);
  expect(await unlocksAfter(() => instant.showRewardedVideo())).toBe(1);
  show.mockResolvedValue(undefined);
  expect(await unlocksAfter(() => instant.showInterstitial())).toBe(2);
  // Start loads both kinds, and after each showing the kind just shown is loaded again, also when
  // the showing failed.
  expect(loaded).toEqual(['still', 'video', 'still', 'video', 'still']);
});

test('a plain page has no advertisements and needs none', () => {
  // Without a gameContainer in the window there is no app to ask, and initAd must cope with that.
  vi.stubGlobal('window', {});
  settings.adUnits = unset.adUnits;
  ads = new Ads(host);
  ads.initAd();
  ads.loadAd('rewardvideo', false);
  ads.playAd('rewardvideo', 'levelup');
  expect([ads.present, host.flags.isAdPlaying]).toEqual([false, false]);
});

// The answers carry their switches as text: in the fourth row fb_Link is the boolean true and does
// not count, so the standard pictures come. In the third row one Play Store picture fills both
// places. In the last, a place that is switched on without a link for it gives undefined.
test.each([
  [{ fb_Link: 'true', facebook_icon_link: 'f', youtube_Link: 'true', youtube_icon_link: 'y' }, ['f', 'y']],
  [{ ios_logo: 'true', ios_icon_link: 'i', amazon_logo: 'true', amazon_icon_link: 'a' }, ['i', 'a']],
  [{ ios_logo: 'false', amazon_logo: 'false', playstore_logo: 'true', playstore_icon_link: 'p' }, ['p', 'p']],
  [
    { fb_Link: true, playstore_logo: 'true', playstore_icon_link: 'p' },
    ['../TabImages/apple_img.png', '../TabImages/amazon_img.png'],
  ],
  [{ fb_Link: 'true', amazon_logo: 'true', amazon_icon_link: '' }, [undefined, '../TabImages/amazon_img.png']],
])('the link service chooses the pictures: %o', (status, icons) => {
  expect(iconsOf(status)).toEqual(icons);
});

// The address of the page around goes before the page's own. In the third row the host is taken
// from REF without its first six characters: 'aaaaaahost.example' gives 'host.example'.
test.each([
  ['https://play.example/game?x=1', undefined, 'play.example'],
  ['https://play.example/', 'http://around.example/page', 'around.example'],
  ['https://cdn.example/game?REF=aaaaaahost.example&x=1', undefined, 'host.example'],
  ['https://cdn.example/game', undefined, ''],
])('the link service is asked for the host of %s', (own, around, domain) => {
  expect(domainOf(own, around)).toBe(domain);
});

/**
 * The row once the link service has given these two answers, and the addresses of the pictures that it has fetched from
 * hosts that lend none to other pages.
 */
async function answered(status: object, adText: object) {
  const images: { src?: string; crossOrigin?: string }[] = [];
  settings.linkService = 'https://links.example';
  vi.stubGlobal('location', { href: 'https://play.example/' });
  vi.stubGlobal('document', { referrer: '' });
  vi.stubGlobal(
    'Image',
    class {
      constructor() {
        // The picture is kept before its fields are set, so crossOrigin and src are read only at
        // the end, when the links have been checked.
        images.push(this);
      }
    },
  );
  // Links makes two requests, and the word 'adstext' in the address decides which of the two
  // answers it gets.
  vi.stubGlobal('fetch', async (url: string) => Response.json(url.includes('adstext') ? adText : status));
  const links = new Links(false);
  await links.checkLinkStatus();
  return { links, fetched: images.filter(({ crossOrigin }) => !crossOrigin).map(({ src }) => src) };
}

// The second address has a colon in its query but is still relative, so a colon alone must not
// rule it out. The last has a space in front and capitals, and must be recognised as plain http
// all the same.
test.each([
  ['https://icons.example/a.png', true],
  ['../icons/a.png?size=1:1', true],
  ['http://icons.example/a.png', false],
  [' HTTP://icons.example/a.png', false],
])('an icon is fetched with https or from beside the page: %s', async (url, isFetched) => {
  const { fetched } = await answered({ fb_Link: 'true', youtube_Link: 'true', youtube_icon_link: url }, {});
  expect(fetched).toEqual(isFetched ? [url] : []);
});

// The adcode comes as text or as a number, and both must be understood. In an instant-games host
// the row stays short even with adcode 1.
test.each([
  { adcode: '0', isInstantGames: false, shown: ['BtnVKG'], pressable: true },
  { adcode: 1, isInstantGames: false, shown: ['BtnYouTube', 'BtnVKG', 'moreBtn'], pressable: false },
  { adcode: '1', isInstantGames: true, shown: ['BtnVKG'], pressable: false },
])('the row follows the link service: %o', async ({ adcode, isInstantGames, shown, pressable }) => {
  settings.isInstantGames = isInstantGames;
  const { links } = await answered({}, { adcode });
  const screen = Welcome.create();
  links.dress(screen);
  const row = ['BtnFacebook', 'BtnYouTube', 'fullScreenBtn', 'BtnVKG', 'moreBtn'] as const;
  expect(row.filter((name) => screen[name].visible)).toEqual(shown);
  expect(screen.BtnVKG.pressable).toBe(pressable);
});

test('the full-screen button switches to and fro, and shows what its next press does', () => {
  // An async function without an await runs to its end at the call, so fullscreenElement has
  // changed by the time afterPress reads it.
  const page = {
    fullscreenEnabled: true,
    fullscreenElement: false,
    documentElement: { requestFullscreen: async () => (page.fullscreenElement = true) },
    exitFullscreen: async () => (page.fullscreenElement = false),
  };
  vi.stubGlobal('document', page);
  const links = new Links(false);
  const screen = Welcome.create();
  // allBtnLinks is given only a name, so the links must have met the screen here before they can
  // change its pictures.
  links.dress(screen);
  const { fullScreen1, fullScreen2 } = screen.fullScreenBtn;
  const afterPress = (name: string) => {
    links.allBtnLinks(name);
    return [page.fullscreenElement, fullScreen1.visible, fullScreen2.visible];
  };
  expect(afterPress('fullScreenBtn')).toEqual([true, false, true]);
  // Another button of the row must leave the full screen and its two pictures as they are.
  expect(afterPress('BtnVKG')).toEqual([true, false, true]);
  expect(afterPress('fullScreenBtn')).toEqual([false, true, false]);
});
