/*
 * Describes, as types, what the adapters use of the mini-game hosts, with `wasWatched` as the only
 * code that runs. The `create...Ad` methods hand out ad objects; an adapter adds its listeners to
 * one, then loads or shows it. A video reports its end through `onClose`, and `wasWatched` turns
 * that report into the yes or no that decides a reward.
 */
import type { Answers } from '../promises';

/** What the interfaces of the mini-game hosts have in common. A host may lack what has a question mark. */
export interface MiniGame {
  onShow(hear: (info: unknown) => void): void;
  onHide(hear: (info: unknown) => void): void;
  showShareMenu(options: { withShareTicket: boolean }): void;
  hideShareMenu(options?: object): void;
  onShareAppMessage(content: (request?: any) => ShareContent): void;
  shareAppMessage(content: ShareContent): void;
  /**
   * All answers are optional here, unlike in `getSetting` or `authorize`, so a login may be
   * started without listening for its end.
   */
  login(options: Partial<Answers<any>> & { force?: boolean }): void;
  getSetting(options: Answers<{ authSetting: Record<string, boolean> }>): void;
  authorize(options: Answers<unknown> & { scope: string }): void;
  getUserInfo(options: Answers<any> & { withRealNameAuthenticationInfo?: boolean }): void;
  openSetting(options: Partial<Answers<unknown>>): void;
  getSystemInfoSync(): ScreenInfo;
  createBannerAd?(options: object): BannerAd;
  /**
   * Both the method and its result may be missing, so a caller has to check twice: once before the
   * call and once for the ad it gives.
   */
  createRewardedVideoAd?(options: AdUnit): VideoAd | null | undefined;
  createInterstitialAd?(options: AdUnit): InterstitialAd | null | undefined;
}

export interface ShareContent {
  title?: string;
  imageUrl?: string;
  [more: string]: unknown;
}

export interface ScreenInfo {
  screenWidth: number;
  screenHeight: number;
  windowWidth: number;
  windowHeight: number;
  platform?: string;
}

export interface AdUnit {
  adUnitId: string;
  /** Baidu knows the publisher too. */
  appSid?: string;
}

export interface Size {
  width: number;
  height: number;
}

export interface BannerAd {
  /**
   * Also written after creation: `QQPlay` sets `top` anew on a resize, when `realHeight` can tell
   * the height actually drawn.
   */
  style: Partial<Size> & { top?: number; left?: number; realHeight?: number };
  show(): Promise<unknown>;
  hide(): void;
  destroy(): void;
  onResize(hear: (size: Size) => void): void;
  onLoad(hear: () => void): void;
  onError(hear: (error: any) => void): void;
}

/** How a video was closed. Some hosts say nothing when it was watched. */
export type CloseResult = { isEnded?: boolean } | undefined;

/**
 * No result at all counts as watched, while a result must say so itself: `undefined` gives true,
 * `{ isEnded: false }` and `{}` give false.
 */
export const wasWatched = (result?: CloseResult): boolean => !result || result.isEnded === true;

export interface VideoAd {
  load(): Promise<unknown>;
  show(): Promise<unknown>;
  onClose(hear: (result?: CloseResult) => void): void;
  onError?(hear: (error: unknown) => void): void;
}

export interface InterstitialAd {
  load(): Promise<unknown>;
  show(): Promise<unknown>;
  onClose(hear: () => void): void;
  offClose(hear: () => void): void;
  destroy(): void;
}

export interface Recorder {
  start(options: { duration: number }): void;
  stop(): void;
  onStart(hear: () => void): void;
  onPause(hear: () => void): void;
  onResume(hear: () => void): void;
  onStop(hear: (result: { videoPath: string }) => void): void;
  onError(hear: (error: unknown) => void): void;
}
