import { Platform } from '../platform';

/** Calls when a rewarded video was watched to its end. One that was closed early or failed changes nothing. */
export function afterVideo(reward: () => void): void {
  Platform.instance.showRewardVideoAd().then(reward, () => {});
}
