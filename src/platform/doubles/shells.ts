/*
 * Stands in for the hosts around the game, so that a video or an interstitial can run a chosen
 * course. The two native shells take a call through `callStatic`, return an entry of `answers` at
 * once, and tell the rest later through the game's globals, in the words that `wordsFor` picks for
 * the course. The page's double keeps the real `pageShell` and swaps only how it fetches the video
 * card.
 */
import { host } from '../../engine';
import { pageShell } from '../page/shell';
import { Double, type VideoCourse, type Words } from './double';

/** A native shell: it takes static calls and answers through the game's global callbacks. */
abstract class ShellDouble extends Double {
  /**
   * Keyed by `Class.method` or by the bare method, and the longer key wins. A call without an
   * entry returns undefined.
   */
  override answers: Record<string, unknown> = {};

  readonly callStatic = (className: string, method: string, ...parts: unknown[]): unknown => {
    this.note(method, parts);
    // The words are picked once the course has loaded, so the game's callbacks are looked up then
    // and not at the call.
    if (method === this.videoCall) this.load().then((course) => this.show(course, this.wordsFor(course)));
    if (method === this.interstitialCall) this.later(() => this.show('closed', this.interstitial));
    return this.answers[`${className}.${method}`] ?? this.answers[method];
  };

  protected abstract readonly videoCall: string;
  protected abstract readonly interstitialCall: string;
  protected abstract readonly interstitial: Words;
  protected abstract wordsFor(course: VideoCourse): Words;

  protected say(...messages: string[]): void {
    for (const message of messages) host.globals.iOSSendMsg(message);
  }
}

/** It tells of a video by messages or by callbacks, and what it tells again by a code. */
export class AndroidShellDouble extends ShellDouble {
  protected readonly videoCall = 'showVideo';
  protected readonly interstitialCall = 'showInsert';
  protected readonly interstitial = {
    begin: () => this.say('insetVideoSuccess'),
    end: () => this.say('adCompleted'),
    refuse: () => {},
  };
  /**
   * With true, the reward and a normal first end go through `unionSdkCallback`; beginnings and
   * failures stay messages.
   */
  usesCallbacks = false;

  protected wordsFor(course: VideoCourse): Words {
    const { unionSdkCallback, onVideoCallBack } = host.globals;
    const isWatched = course === 'watched';
    return {
      reward: this.usesCallbacks ? () => unionSdkCallback.onRewardVideoComplete() : undefined,
      begin: () => this.say('rewardVideoSuccess'),
      end: (times) => {
        // A repeated end brings only the code, 1 for watched and 0 otherwise, whichever channel
        // told the first one.
        if (times > 0) onVideoCallBack(isWatched ? 1 : 0);
        else if (course === 'breaks off') this.say('adsVideoFail');
        else if (this.usesCallbacks) unionSdkCallback.onRewardVideoClose();
        else this.say(isWatched ? 'adCompleted' : 'adSkipped');
      },
      refuse: () => this.say('adsVideoFail'),
      err: () => this.say('adsVideoFail'),
    };
  }
}

export class IosShellDouble extends ShellDouble {
  protected readonly videoCall = 'showAds';
  protected readonly interstitialCall = 'fullscreenAds';
  protected readonly interstitial = {
    begin: () => this.say('playAds'),
    end: () => this.say('playAdsEnd'),
    refuse: () => {},
  };

  protected wordsFor(course: VideoCourse): Words {
    const result = course === 'watched' ? 'unityAds1' : 'unityAds0';
    return {
      begin: () => this.say('playAds'),
      // A watched video first says `playAdsEnd`, then `unityAds1`; a repeat says `unityAds1`
      // alone.
      end: (times) => this.say(...(times === 0 ? ['playAdsEnd'] : []), result),
      refuse: () => this.say(result),
    };
  }
}

/** The page itself, with another video. */
export class PageDouble extends Double {
  /** Opens the page's shell, and gives the way back. */
  open(): () => void {
    const { fetchCard } = pageShell;
    pageShell.fetchCard = async () => {
      const course = await this.load();
      if (course === 'does not load') throw new Error('no network');
      return { playVideo: (onWatched) => this.play(course, onWatched) };
    };
    const close = pageShell.open();
    return () => {
      close();
      // `pageShell.open` sets this global directly, not through `replaceHost`, so it is removed by
      // hand. Left behind, it would make `detectHostKind` take an unnamed host for a native shell.
      delete host.globals.callStatic;
      pageShell.fetchCard = fetchCard;
    };
  }

  private play(course: VideoCourse, reward: () => void): Promise<void> {
    // Once it has come, the page's own card shows at once.
    this.manner.showing = 0;
    // An early close resolves as well, since only `reward` tells of a watched video. A refusal
    // rejects, and `showVideo` in the shell catches it.
    return new Promise((end, refuse) =>
      this.show(course, { begin: () => {}, reward, end: () => end(), refuse }),
    );
  }
}
