import { audio, engine, events, host } from '../../engine';
import { Overlay, RewardedVideo, strayVideo } from '../overlay';
import { refused } from '../promises';
import { settings } from '../settings';
import { showText } from '../toast';
import words from '../words';
import { callStatic } from './shellCall';

/** A request is taken for lost after so many milliseconds: another may follow. */
const GUARD_TIME = 4000;

/** The rewarded video that was asked for last. */
let video: Overlay | null = null;
/** What holds the game: a rewarded video or an interstitial, the shell doesn't say which. */
let present: Overlay | null = null;
let guard = 0;

function pause(): void {
  present?.succeed();
  present = new Overlay(release);
  present.begin();
  // The shell may play one that was given up, or an interstitial.
  if (!video || video.isOver) listenTo(strayVideo());
  else video.begin();
  audio.pauseAll(IosBridge);
  engine.pause(IosBridge);
}

function listenTo(asked: Overlay): Overlay {
  video = asked;
  IosBridge.onRewardSucFunc = asked.succeed;
  IosBridge.onRewardFaiFunc = asked.fail;
  return asked;
}

function release(): void {
  audio.resumeAll(IosBridge);
  engine.resume(IosBridge);
}

function resume(): void {
  present?.succeed();
  release();
}

const replies: Record<string, () => void> = {
  playAds: pause,
  playAdsEnd: resume,
  unityAds1() {
    resume();
    IosBridge.onRewardSucFunc();
  },
  unityAds0() {
    resume();
    showText(words.notWatched);
    IosBridge.onRewardFaiFunc();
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
    return listenTo(new RewardedVideo()).done;
  },
};
