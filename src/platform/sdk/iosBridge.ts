import { audio, engine, events, host } from '../../engine';
import { Overlay } from '../overlay';
import { refused } from '../promises';
import { RewardedVideo } from '../rewardedVideo';
import { settings } from '../settings';
import { showText } from '../toast';
import { VideoPlayer } from '../videoPlayer';
import words from '../words';
import { callStatic } from './shellCall';

/** A request is taken for lost after so many milliseconds: another may follow. */
const GUARD_TIME = 4000;

/** Milliseconds after a video in which the shell tells whether it was watched. */
const REWARD_DELAY = 3000;

/** The shell plays all videos. */
let player = new VideoPlayer();
/** A video that nobody asked for as a reward: an interstitial. */
let interstitial: Overlay | null = null;
let guard = 0;

function begin(): void {
  if (player.begin()) return;
  interstitial?.succeed();
  interstitial = new Overlay(() => {
    audio.resumeAll(IosBridge);
    engine.resume(IosBridge);
  });
  audio.pauseAll(IosBridge);
  engine.pause(IosBridge);
}

function end(): void {
  interstitial?.succeed();
  player.leave(REWARD_DELAY);
}

const replies: Record<string, () => void> = {
  playAds: begin,
  playAdsEnd: end,
  unityAds1() {
    interstitial?.succeed();
    player.end(true);
  },
  unityAds0() {
    interstitial?.succeed();
    showText(words.notWatched);
    player.end(false);
  },
};

/** The wire to the iOS shell: class methods there, one global callback here. */
export const IosBridge = {
  defaultClass: 'AppController',
  /** A video has been asked for, and nothing has been heard of it yet. */
  isRewardVideo: false,
  onRewardSucFunc: () => {},
  onRewardFaiFunc: () => {},

  send: (selector: string, ...values: unknown[]): unknown =>
    callStatic(IosBridge.defaultClass, selector, ...values),

  sendToPurchases: (selector: string): unknown => callStatic(settings.iosPurchaseClass, selector),

  /** The shell's messages are handled in a later turn of the game loop. */
  initSDK(): void {
    player = new VideoPlayer();
    host.globals.iOSSendMsg = (message: string) => void host.setTimeout(() => IosBridge.hear(message), 0);
  },

  hear(message: string): void {
    if (message === 'paySuccessful') {
      events.emit('buy-removeAdSuc');
      return;
    }
    replies[message]?.();
    IosBridge.isRewardVideo = false;
  },

  showRewardVideo(): Promise<void> {
    if (IosBridge.isRewardVideo) return refused();
    IosBridge.onRewardFaiFunc();
    IosBridge.isRewardVideo = true;
    host.clearTimeout(guard);
    guard = host.setTimeout(() => {
      IosBridge.isRewardVideo = false;
    }, GUARD_TIME);
    IosBridge.send('showAds');
    const video = player.expect(new RewardedVideo());
    video.isSilent = true;
    IosBridge.onRewardSucFunc = video.succeed;
    IosBridge.onRewardFaiFunc = video.fail;
    return video.done;
  },
};
