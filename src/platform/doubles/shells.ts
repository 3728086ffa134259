import { host } from '../../engine';
import { Double, type VideoCourse } from './double';

/** A native shell: it takes static calls and answers through the game's global callbacks. */
abstract class ShellDouble extends Double {
  override answers: Record<string, unknown> = {};

  readonly callStatic = (className: string, method: string, ...parts: unknown[]): unknown => {
    this.note(method, parts);
    if (method === this.videoCall) this.later(async () => this.tellOfVideo(await this.playVideo()));
    return this.answers[`${className}.${method}`] ?? this.answers[method];
  };

  protected abstract readonly videoCall: string;
  protected abstract tellOfVideo(course: VideoCourse): void;

  protected say(...messages: string[]): void {
    for (const message of messages) host.globals.iOSSendMsg(message);
  }
}

export class AndroidShellDouble extends ShellDouble {
  protected readonly videoCall = 'showVideo';

  protected tellOfVideo(course: VideoCourse): void {
    if (course === 'never begins') return;
    if (course === 'does not load' || course === 'does not show' || course === 'no ad') {
      this.say('adsVideoFail');
      return;
    }
    this.say('rewardVideoSuccess');
    if (course === 'never ends') return;
    this.later(() => {
      if (course === 'breaks off') this.say('adsVideoFail');
      else if (course === 'closed early' || course === 'closed') this.say('adSkipped');
      else if (this.isSeen(course)) this.say('adCompleted');
      if (course === 'told twice') host.globals.onVideoCallBack(1);
    });
  }
}

export class IosShellDouble extends ShellDouble {
  protected readonly videoCall = 'showAds';

  protected tellOfVideo(course: VideoCourse): void {
    if (course === 'never begins') return;
    this.say('playAds');
    if (course === 'never ends') return;
    this.later(() => {
      this.say('playAdsEnd', this.isSeen(course) ? 'unityAds1' : 'unityAds0');
      if (course === 'told twice') this.say('unityAds1');
    });
  }
}
