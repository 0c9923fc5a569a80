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

/** An advertisement that never says that it has gone must not keep the game silent. */
const LONGEST = 120_000;

export class Ads {
  private readonly slots: { [type: string]: Slot } = { interstitial: 'empty', rewardvideo: 'empty' };
  private closeAction = '';
  private showing: AdType | undefined;
  private limit: ReturnType<typeof setTimeout> | undefined;
  private bridge: AdBridge | undefined;

  constructor(private readonly host: AdHost) {}

  get present() {
    return this.bridge !== undefined;
  }

  /** The app is ready: from now on it can be asked for advertisements, and tells how they fare. */
  initAd() {
    const { slots } = this;
    const bridge = container()?.ads;
    if (!bridge) return;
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
    bridge.on('willPresent', (type) => this.silence(type.toLowerCase() as AdType));
    bridge.on('present', (type) => {
      this.silence(type.toLowerCase() as AdType);
      if (type.toLowerCase() === 'rewardvideo' && this.closeAction === 'levelup') this.host.unlock();
    });
    bridge.on('dismissed', (type) => this.dismissed(type.toLowerCase()));
    if (this.host.isStarted()) this.loadAd('rewardvideo', false); // what the first screen asked for too early
  }

  private dismissed(type: string) {
    if (!(type in this.slots)) return;
    this.silence(undefined);
    this.slots[type] = 'empty';
    const { currentLevel, maxLevel } = this.host.level();
    const lastLevel = type === 'rewardvideo' && this.closeAction === 'levelup' && currentLevel >= maxLevel;
    this.loadAd(lastLevel ? 'interstitial' : 'rewardvideo', false);
  }

  /** Keeps the game silent while an advertisement is on the screen. */
  private silence(showing: AdType | undefined) {
    clearTimeout(this.limit);
    if (showing) this.limit = setTimeout(() => this.silence(undefined), LONGEST);
    this.showing = showing;
    this.host.flags.isAdPlaying = showing !== undefined;
    this.host.applyVolume();
  }

  /** The player is back in the game, so no advertisement covers it. */
  resumed() {
    if (this.showing) this.silence(undefined);
  }

  loadAd(type: AdType, autoShow: boolean) {
    const { bridge, slots } = this;
    if (!bridge || type === 'banner' || slots[type] !== 'empty') return;
    slots[type] = 'loading';
    const request = { unit: settings.adUnits[type], autoShow, childDirected: true } as const;
    if (type === 'interstitial') bridge.prepareInterstitial(request);
    else bridge.prepareRewardVideo(request);
  }

  playAd(type: AdType, closeAction: string) {
    this.closeAction = closeAction;
    const { bridge } = this;
    const app = container();
    if (!bridge || !app) return;
    if (type === 'interstitial') {
      bridge.isInterstitialReady((ready) => {
        if (!ready) return;
        this.silence('interstitial');
        bridge.showInterstitial();
      });
    } else if (type === 'banner') {
      const unit = settings.adUnits.banner;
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
