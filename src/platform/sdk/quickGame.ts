/*
 * Gives typed access to the `qg` global and a login shared by the OPPO and vivo adapters.
 * `quickGame` reads the global at each call, so the adapters store the ads they create but not the
 * interface.
 */
import { host } from '../../engine';
import { askSoon } from '../promises';
import type { BannerAd } from './miniGame';

export interface QuickVideoAd {
  /**
   * Need not return a promise; `onLoad` and `onError` tell how loading went.
   */
  load(): unknown;
  show(): unknown;
  onLoad(hear: () => void): void;
  onError(hear: (error: unknown) => void): void;
  onClose(hear: (result?: { isEnded?: boolean }) => void): void;
}

export interface QuickBannerAd extends Pick<BannerAd, 'show' | 'hide' | 'destroy' | 'onError'> {
  offError(hear: (error: unknown) => void): void;
  onShow(hear: () => void): void;
  offShow(hear: () => void): void;
}

/** The interface of the OPPO and vivo quick-game hosts. */
export interface QuickGame {
  login(options: object): void;
  setEnableDebug?(options: object): void;
  createBannerAd?(unit: { adUnitId: string }): QuickBannerAd;
  createRewardedVideoAd?(unit: { adUnitId: string }): QuickVideoAd | null;
  hasShortcutInstalled?(options: object): void;
}

export const quickGame = (): QuickGame => host.globals.qg;

/** Logs in and gives the player's id. */
export async function quickLogin(name: string): Promise<string> {
  const user = await askSoon((answers) => quickGame().login(answers));
  // Rejects with a plain string, not an `Error`, so there is no `message` to read.
  if (!user) throw `[${name}] --> data is null`;
  return user.uid;
}
