/** Advertisements inside an instant-games host, for a build with `isInstantGames`. No screen asks to show one. */
import { settings } from './settings';

export interface InstantAd {
  load(): Promise<void>;
  /** Done when the advertisement has been seen. */
  show(): Promise<void>;
}

export interface InstantHost {
  start(): Promise<void>;
  supports(call: 'interstitial' | 'rewardedVideo'): boolean;
  interstitial(placement: string): Promise<InstantAd>;
  rewardedVideo(placement: string): Promise<InstantAd>;
}

declare global {
  interface Window {
    instantHost?: InstantHost;
  }
}

/** An advertisement that is ready to be shown, or none. */
const preloaded = (asked: Promise<InstantAd>) => asked.then((ad) => ad.load().then(() => ad)).catch(() => undefined);

export class InstantAds {
  private fb_preloadedInterstitial: InstantAd | undefined;
  private fb_preloadedRewardedVideo: InstantAd | undefined;

  constructor(
    private readonly host: InstantHost,
    /** Opens the padlock of the level-up screen. */
    private readonly getReward: () => void,
  ) {}

  async start() {
    await this.host.start();
    if (this.host.supports('interstitial') && this.host.supports('rewardedVideo'))
      await Promise.all([this.loadInterstitial(), this.loadRewardVideo()]);
  }

  private async loadInterstitial() {
    this.fb_preloadedInterstitial = await preloaded(this.host.interstitial(settings.fb_INTERSTITIAL_PLACEMENT_ID));
  }

  private async loadRewardVideo() {
    this.fb_preloadedRewardedVideo = await preloaded(this.host.rewardedVideo(settings.fb_REWARDAD_PLACEMENT_ID));
  }

  showInterstitial() {
    this.fb_preloadedInterstitial?.show().then(this.getReward, () => {});
    this.loadInterstitial();
  }

  /** A video that can't be shown opens the padlock too. */
  showRewardedVideo() {
    Promise.resolve(this.fb_preloadedRewardedVideo?.show()).then(this.getReward, this.getReward);
    this.loadRewardVideo();
  }
}
