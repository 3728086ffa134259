import { audio, engine, events, host } from '../../engine';
import { expectAd, Pending, refused } from '../promises';
import { settings } from '../settings';
import { showText } from '../toast';
import words from '../words';
import { callStatic } from './shellCall';

/** A request is taken for lost after so many milliseconds: another may follow. */
const GUARD_TIME = 4000;

let hasBegun = () => {};
let guard = 0;

function pause(): void {
  audio.pauseAll(IosBridge);
  engine.pause();
}

function resume(): void {
  audio.resumeAll(IosBridge);
  engine.resume();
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
    hasBegun();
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
    const video = new Pending();
    IosBridge.onRewardSucFunc = video.resolve;
    IosBridge.onRewardFaiFunc = video.reject;
    hasBegun();
    hasBegun = expectAd(video.reject);
    return video.promise;
  },

  /** The game has left the foreground: if a video was asked for, it is on. */
  onHide: (): void => hasBegun(),
};
