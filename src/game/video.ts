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
 * failed changes nothing.
 */
export function afterVideo(reward: () => void): void {
  watchVideo().then(
    () => {
      reward();
      Data.saveAllData();
    },
    () => {},
  );
}

/**
 * Calls when a video was watched for help with the level that is played now. Who has solved or left it meanwhile
 * keeps the video for the next time.
 */
export function afterVideoForLevel(help: () => void): void {
  const { data } = LevelGameCtrl;
  const asked = data.shownID;
  afterVideo(() => {
    const isPlayed = data.shownID === asked && data.shownLevel?.isValid;
    if (isPlayed && !isLevelWon()) help();
    else Platform.instance.keepVideo();
  });
}
