import { host, type Node } from '../../engine';
import { Platform } from '../../platform';

/** Whether a video has been paid for an option; the key is its place in the host's storage. */
export const isBought = (key: string): boolean => Boolean(host.storage.get(key));

/**
 * Gives an option, for a video while its badge shows. What was paid for once stays free. Who doesn't watch the video
 * to its end is asked again.
 */
export function offer(key: string, badge: Node | null, give: () => void, askAgain: () => void): void {
  if (!badge?.active) {
    give();
    return;
  }
  const pay = () => {
    host.storage.set(key, '1');
    if (!badge.isValid) return;
    badge.active = false;
    give();
  };
  Platform.instance.showRewardVideoAd().then(pay, askAgain);
}
