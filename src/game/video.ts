import { GameUtils } from '../frame';
import { Platform } from '../platform';
import words from './words';

/**
 * Resolves when a rewarded video was watched to its end, and rejects in every other case. There is one at a time:
 * who asks again meanwhile is told that it is on its way.
 */
export function watchVideo(): Promise<void> {
  const platform = Platform.instance;
  if (!platform.isVideoOn) return platform.showRewardVideoAd();
  GameUtils.showText(words.videoComes.zh);
  return Promise.reject();
}

/** Calls when a rewarded video was watched to its end. One that was closed early or failed changes nothing. */
export function afterVideo(reward: () => void): void {
  watchVideo().then(reward, () => {});
}
