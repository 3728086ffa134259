import { audio } from '../../engine';
import { RewardedVideo } from '../overlay';
import { attempt, outcome } from '../promises';
import { type CloseResult, type VideoAd, wasWatched } from './miniGame';

/** What still listens to videos that are over. */
let leftOver: (() => void)[] = [];

/**
 * Listens to a video, and gives what to call when it is over. The ears stay on until the next video, since a host may
 * show one that the game has given up; they don't stay longer, since it may hand out the same object again.
 */
export function listenTo(
  ad: VideoAd,
  hear: { succeed(): void; fail(): void },
  onError: () => void,
): () => void {
  for (const stop of leftOver) attempt(stop);
  leftOver = [];
  const onClose = (result?: CloseResult) => (wasWatched(result) ? hear.succeed() : hear.fail());
  ad.onClose(onClose);
  ad.onError?.(onError);
  return () => {
    leftOver.push(() => {
      ad.offClose(onClose);
      ad.offError?.(onError);
    });
  };
}

/**
 * Loads and shows a rewarded video, with the game's sound held. Resolves when it was watched to the end and
 * rejects in every other case.
 */
export function watchVideo(ad: VideoAd): Promise<void> {
  let isOver = false;
  let stopListening = () => {};
  const video = new RewardedVideo(() => {
    isOver = true;
    audio.resumeAll(video);
    stopListening();
  });
  audio.pauseAll(video);
  outcome(() => {
    stopListening = listenTo(ad, video, video.fail);
    return ad.load();
  })
    .then(() => (isOver ? undefined : ad.show()))
    .then(video.begin, video.fail);
  return video.done;
}
