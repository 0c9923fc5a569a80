/**
 * Advertisements, in the phone app only. A rewarded video opens the way to the next level; the way back from the end of
 * the day may show a still one. While one is on the screen the game is silent.
 */
import { type AdBridge, type AdType, type Container, container } from './container';
import { settings } from './settings';

type Slot = 'empty' | 'loading' | 'loaded';

/** What the advertisements need of the game. */
export interface AdHost {
  flags: { isAdPlaying: boolean };
  applyVolume(): void;
  /** Opens the padlock of the level-up screen. */
  unlock(): void;
  level(): { currentLevel: number; maxLevel: number };
  isStarted(): boolean;
}

/** So many milliseconds after it was asked for an advertisement covers the game, if it comes at all. */
const COMING = 5000;

/** A type of advertisement may be written in any case. */
const typeOf = (word: string) => word.toLowerCase() as AdType;

export class Ads {
  private readonly slots: { [type: string]: Slot } = { interstitial: 'empty', rewardvideo: 'empty' };
  private closeAction = '';
  private showing: AdType | undefined;
  private askedAt = 0;
  private bridge: AdBridge | undefined;

  constructor(private readonly host: AdHost) {}

  /** Whether a video can be had for the padlock. */
  get present() {
    return this.bridge !== undefined && settings.adUnits.rewardvideo !== '';
  }

  /** The app is ready: from now on it can be asked for advertisements, and tells how they fare. */
  initAd() {
    const { slots } = this;
    const bridge = container()?.ads;
    if (!Object.values(settings.adUnits).some(Boolean)) return;
    if (!bridge) return alert('The ad plug-in is not ready.');
    this.bridge = bridge;
    bridge.on('loaded', (type) => {
      if (!(type in slots)) return;
      slots[type] = 'loaded';
      if (type === 'interstitial') this.loadAd('rewardvideo', false);
    });
    bridge.on('loadFailed', (type) => {
      if (type in slots) slots[type] = 'empty';
      if (type === this.showing) this.silence(undefined);
    });
    bridge.on('willPresent', (type) => this.silence(typeOf(type)));
    bridge.on('present', (type) => {
      this.silence(typeOf(type));
      if (typeOf(type) === 'rewardvideo' && this.closeAction === 'levelup') this.host.unlock();
    });
    bridge.on('dismissed', (type) => this.dismissed(typeOf(type)));
    if (this.host.isStarted()) this.loadAd('rewardvideo', false); // what the first screen asked for too early
  }

  /** The advertisement on the screen is used up, whether it has said so or not. */
  private dismissed(type: AdType) {
    if (type !== this.showing) return;
    this.silence(undefined);
    if (!(type in this.slots)) return;
    this.slots[type] = 'empty';
    const { currentLevel, maxLevel } = this.host.level();
    const lastLevel = type === 'rewardvideo' && this.closeAction === 'levelup' && currentLevel >= maxLevel;
    this.loadAd(lastLevel && settings.adUnits.interstitial ? 'interstitial' : 'rewardvideo', false);
  }

  /** Keeps the game silent while an advertisement is on the screen. */
  private silence(showing: AdType | undefined) {
    if (showing !== this.showing) this.askedAt = performance.now();
    this.showing = showing;
    this.host.flags.isAdPlaying = showing !== undefined;
    this.host.applyVolume();
  }

  /** A press has reached the game, so nothing covers it: an advertisement may go without a word. */
  pressed() {
    if (this.showing && performance.now() - this.askedAt > COMING) this.dismissed(this.showing);
  }

  loadAd(word: string, autoShow: boolean) {
    const type = typeOf(word);
    const unit = settings.adUnits[type];
    const { bridge, slots } = this;
    if (!bridge || !unit || slots[type] !== 'empty') return;
    slots[type] = 'loading';
    const request = { unit, autoShow, childDirected: true } as const;
    if (type === 'interstitial') bridge.prepareInterstitial(request);
    else bridge.prepareRewardVideo(request);
  }

  playAd(word: string, closeAction: string) {
    const type = typeOf(word);
    const unit = settings.adUnits[type];
    this.closeAction = closeAction;
    const { bridge } = this;
    const app = container();
    if (!bridge || !app || !unit) return;
    if (type === 'interstitial') {
      bridge.isInterstitialReady((ready) => {
        if (!ready) return;
        this.silence('interstitial');
        bridge.showInterstitial();
      });
    } else if (type === 'banner') {
      bridge.createBanner({ unit, childDirected: true, position: 'bottom', overlap: false, colour: '#000000' });
    } else if (this.slots.rewardvideo === 'loaded') {
      this.silence('rewardvideo');
      bridge.showRewardVideo();
    } else if (closeAction === 'levelup') {
      if (app.isOnline()) this.fetchReward(app);
      else this.startInternet(app);
    }
  }

  private fetchReward(app: Container) {
    app.notice('Reward is loading...', 'long', 'Dismiss');
    this.loadAd('rewardvideo', false);
  }

  private startInternet(app: Container) {
    app.notice('Internet is required to fetch you the reward', 'untilPressed', 'Ok', () => {
      if (!app.isOnline()) this.startInternet(app);
      else if (this.closeAction === 'levelup' && this.slots.rewardvideo !== 'loaded') this.fetchReward(app);
    });
  }

  onOnline() {
    if (this.host.isStarted()) container()?.notice('Connected', 'short', 'Done');
  }

  onOffline() {
    container()?.notice('Turn on Data/Wi-Fi!', 'untilPressed', 'OK');
  }
}
