import { events, host } from '../../engine';
import type { Overlay } from '../overlay';
import { refused } from '../promises';
import { RewardedVideo, VideoPlayer } from '../rewardedVideo';
import { settings } from '../settings';
import { showText } from '../toast';
import words from '../words';
import { callStatic } from './shellCall';

/** A request is taken for lost after so many milliseconds: another may follow. */
const GUARD_TIME = 4000;

/** The shell plays all videos, interstitials too. It tells only of the others whether they were watched. */
let player: VideoPlayer;
let guard = 0;

const replies: Record<string, () => void> = {
  playAds: () => player.begin(),
  playAdsEnd: () => player.leave(),
  unityAds1: () => IosBridge.onRewardSucFunc(),
  unityAds0() {
    showText(words.notWatched);
    IosBridge.onRewardFaiFunc();
  },
};

/** The wire to the iOS shell: class methods there, one global callback here. */
export const IosBridge = {
  defaultClass: 'AppController',
  /** A video has been asked for, and nothing has been heard of it yet. */
  isRewardVideo: false,
  /** The player buys something. The shell only tells of a success. */
  purchase: null as Overlay | null,
  /** The video of the pending request was watched to its end, or wasn't. */
  onRewardSucFunc: (): void => player.end(true),
  onRewardFaiFunc: (): void => player.end(false),

  send: (selector: string, ...values: unknown[]): unknown =>
    callStatic(IosBridge.defaultClass, selector, ...values),

  sendToPurchases: (selector: string): unknown => callStatic(settings.iosPurchaseClass, selector),

  /** The shell's messages are handled in a later turn of the game loop. */
  initSDK(): void {
    player = VideoPlayer.ofShell();
    host.globals.iOSSendMsg = (message: string) => void host.setTimeout(() => IosBridge.hear(message), 0);
  },

  hear(message: string): void {
    if (message === 'paySuccessful') {
      IosBridge.purchase?.succeed();
      events.emit('buy-removeAdSuc');
      return;
    }
    replies[message]?.();
    IosBridge.isRewardVideo = false;
  },

  showRewardVideo(): Promise<void> {
    if (IosBridge.isRewardVideo) return refused();
    IosBridge.isRewardVideo = true;
    host.clearTimeout(guard);
    guard = host.setTimeout(() => {
      IosBridge.isRewardVideo = false;
    }, GUARD_TIME);
    const video = player.expect(new RewardedVideo());
    IosBridge.send('showAds');
    return video.done;
  },
};
