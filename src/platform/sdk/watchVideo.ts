import { audio } from '../../engine';
import { RewardedVideo } from '../overlay';
import { attempt, outcome } from '../promises';
import { type CloseResult, type VideoAd, wasWatched } from './miniGame';

/** What still listens to videos that are over. */
let leftOver: { ad: VideoAd; stop(): void }[] = [];

/**
 * Listens to a video, and gives what to call when it is over. The ears stay on, since a host may show one that the
 * game has given up, unless it hands out the same object again.
 */
export function listenTo(
  ad: VideoAd,
  hear: { succeed(): void; fail(): void },
  onError: () => void,
): () => void {
  for (const each of leftOver) if (each.ad === ad) attempt(each.stop);
  leftOver = leftOver.filter((each) => each.ad !== ad);
  const onClose = (result?: CloseResult) => (wasWatched(result) ? hear.succeed() : hear.fail());
  ad.onClose(onClose);
  ad.onError?.(onError);
  return () => {
    const stop = () => {
      ad.offClose(onClose);
      ad.offError?.(onError);
    };
    leftOver.push({ ad, stop });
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
