import { isLevelWon } from '../component/outcome';
import { Data, GameUtils } from '../frame';
import { Platform } from '../platform';
import { LevelGameCtrl } from './level-game/ctrl';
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

/**
 * Calls when a rewarded video was watched to its end, and saves what it has brought. One that was closed early or
 * failed changes nothing. Who has no use for its reward any more keeps the video for the next time.
 */
export function afterVideo(reward: () => void, isOfUse = () => true): void {
  watchVideo().then(
    () => {
      if (isOfUse()) reward();
      else Platform.instance.keepVideo();
      Data.saveAllData();
    },
    () => {},
  );
}

/** Calls when a video was watched for help with the level that is played now, and neither solved nor left meanwhile. */
export function afterVideoForLevel(help: () => void): void {
  const { data } = LevelGameCtrl;
  const asked = data.shownID;
  afterVideo(help, () => data.shownID === asked && !!data.shownLevel?.isValid && !isLevelWon());
}
