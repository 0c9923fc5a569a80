/** The phone app in which the game may run. A plain page has none of this. */

export type AdType = 'interstitial' | 'rewardvideo' | 'banner';
export type AdEvent = 'loaded' | 'loadFailed' | 'willPresent' | 'present' | 'dismissed';

export interface AdRequest {
  unit: string;
  autoShow: boolean;
  childDirected: true;
}

export interface AdBridge {
  on(event: AdEvent, handler: (type: string) => void): void;
  prepareInterstitial(request: AdRequest): void;
  isInterstitialReady(answer: (ready: boolean) => void): void;
  showInterstitial(): void;
  prepareRewardVideo(request: AdRequest): void;
  showRewardVideo(): void;
  createBanner(banner: { unit: string; childDirected: true; position: 'bottom'; overlap: false; colour: string }): void;
}

export interface Container {
  ads?: AdBridge;
  isOnline(): boolean;
  /** A short notice with one button. */
  notice(text: string, lasts: 'short' | 'long' | 'untilPressed', button: string, pressed?: () => void): void;
}

declare global {
  interface Window {
    gameContainer?: Container;
  }
}

export const container = () => window.gameContainer;
