import { audio } from '../../engine';
import { expectAd, outcome, Pending } from '../promises';
import { type CloseResult, type VideoAd, wasWatched } from './miniGame';

/**
 * Loads and shows a rewarded video, with the game's sound held. Resolves when it was watched to the end and
 * rejects in every other case: closed early, failed, or not begun in time.
 */
export function watchVideo(ad: VideoAd): Promise<void> {
  const video = new Pending();
  let isOver = false;

  const settle = (isWatched: boolean) => {
    if (isOver) return;
    isOver = true;
    hasBegun();
    ad.offClose(onClose);
    ad.offError?.(onError);
    audio.resumeAll(video);
    if (isWatched) video.resolve();
    else video.reject();
  };
  const onClose = (result?: CloseResult) => settle(wasWatched(result));
  const onError = () => settle(false);
  const hasBegun = expectAd(onError);

  audio.pauseAll(video);
  ad.onClose(onClose);
  ad.onError?.(onError);
  outcome(() => ad.load())
    .then(() => (isOver ? undefined : ad.show()))
    .then(hasBegun, onError);
  return video.promise;
}
