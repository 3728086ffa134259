import { expectAd, outcome } from '../promises';
import type { InterstitialAd } from './miniGame';

interface Hearing {
  onBegin?(): void;
  /** The player has closed it. */
  onClose?(): void;
  onFail?(error: unknown): void;
}

/** Shows an interstitial once; it is destroyed when it closes, fails or does not begin in time. */
export function playInterstitial(ad: InterstitialAd, hearing: Hearing = {}): void {
  let isOver = false;
  const end = (): boolean => {
    if (isOver) return false;
    isOver = true;
    hasBegun();
    ad.offClose(onClose);
    ad.destroy();
    return true;
  };
  const onClose = () => {
    if (end()) hearing.onClose?.();
  };
  const onFail = (error?: unknown) => {
    if (end()) hearing.onFail?.(error);
  };
  const onBegin = () => {
    hasBegun();
    if (!isOver) hearing.onBegin?.();
  };
  const hasBegun = expectAd(onFail);
  ad.onClose(onClose);
  outcome(() => ad.load())
    .then(() => (isOver ? undefined : ad.show()))
    .then(onBegin, onFail);
}
