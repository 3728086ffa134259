/*
 * Turns the callbacks of the Kuaishou host into the promises and events that the rest of the game
 * works with. Construction hooks into the return to the game, then initialises the host and after
 * it the recorder inherited from the parent class. Sharing, videos and subpackages settle a
 * promise, while following a account leaves a step behind that runs when the player comes back.
 */
import { events, host } from '../../engine';
import { PlatformConfig } from '../config';
import { isApple } from '../hostKind';
import { askPlayer } from '../overlay';
import { ask, attempt, outcome, Pending, refused } from '../promises';
import { KNOWN, playerOf, RewardedVideo } from '../rewardedVideo';
import { settings } from '../settings';
import { showText } from '../toast';
import words from '../words';
import type { Home } from './baseSdk';
import { KuaishouRecording } from './kuaishouRecording';

const accountType = 'CPServiceAccount';
/** Milliseconds after a video's close in which its reward may still come. */
const REWARD_DELAY = 300;

const log = (...parts: unknown[]) => host.log('log', ...parts);
const complain = (...parts: unknown[]) => host.log('error', ...parts);

/** The Kuaishou host. It has videos, but no banners and no interstitials. */
export class Kwaigame extends KuaishouRecording {
  /**
   * Set by `follow` and cleared by the step itself, so it runs once; a second `follow` before the
   * return replaces the first one's step.
   */
  private onReturn: (() => void) | null = null;

  constructor(home: Home) {
    super(home);
    this.name = 'Kwaigame';
    this.hasPowerSystem = true;
    // Registered once for the object's life; `onReturn` is looked up at each return, so it may be
    // set later.
    this.registerOnShowEvent(() => this.onReturn?.(), this);
    attempt(() => this.init());
    attempt(() => this.initRecord());
  }

  override registerEvent(): void {
    attempt(() => this.api.onShow((info: unknown) => this._runEvent('onshow', info)));
    attempt(() => this.api.onHide((info: unknown) => this._runEvent('onhide', info)));
  }

  init(): void {
    this.api.init({ appId: settings.kuaishouAppId });
  }

  login(): void {
    ask((answers) => this.api.login(answers)).then(
      () => log('登录成功:'),
      (error) => log('登录失败:', JSON.stringify(error)),
    );
  }

  override readyGo(): void {
    this.api.readyGo();
  }

  // Sharing and following

  override get canShare(): boolean {
    // Matches `shareAppMessage`, which refuses when the list is empty.
    return this.home.server.shareList.length > 0;
  }

  override shareAppMessage(): Promise<void> {
    const [entry] = this.home.server.shareList;
    log('主动转发', entry);
    if (!entry) return refused();
    return askPlayer(({ success }) => {
      // The host has this one callback for its answer, and whatever it holds counts as success.
      const response = (answer: unknown) => {
        log('分享完成: ', JSON.stringify(answer));
        success(answer);
      };
      this.api.shareToMsg({ title: entry.title, imageUrl: entry.image, extension: '', response });
    });
  }

  override checkFollowState(callback: (state: any) => void): void {
    this.api.checkFollowState({ accountType, callback });
  }

  /** Opens the official account; whether the player follows it shows on the way back. */
  override follow(callback?: () => void): void {
    log('跳转关注');
    // Put in place before the profile opens, so that the return finds it.
    this.onReturn = () => {
      this.onReturn = null;
      this.checkFollowState((state) => {
        log('checkFollowState result:', '[是否关注]', state?.hasFollow);
        // Only a strict `true` counts as following, but the refresh event goes out after either
        // answer.
        if (state?.hasFollow === true) callback?.();
        events.emit('refresh_point');
      });
    };
    // The start scene takes it away where the host can't tell who follows.
    this.api.openUserProfile?.({
      accountType,
      callback: (result: unknown) => log('openUserProfile result:', result),
    });
  }

  // Advertisements

  override showRewardVideo(): Promise<void> {
    const ad = this.api.createRewardedVideoAd?.({
      adUnitId: PlatformConfig.getAppConfig().adConfig.rewardAd,
    });
    if (!ad) {
      log('激励广告组件获取失败', '请先获取激励视频组件');
      showText(words.getVideoFirst);
      return refused(KNOWN);
    }
    log('激励广告组件获取成功');
    const player = playerOf(ad, false, (heard) => {
      const hear = (text: string, tell: () => void) => (info: unknown) => {
        log(text, JSON.stringify(info));
        if (isApple()) log('苹果需要兼容恢复音频');
        tell();
      };
      // Close and reward come as separate callbacks, so a close passes on a wait of 300 ms: a
      // reward 200 ms after it still falls inside.
      ad.onClose(hear('激励视频关闭回调: ', () => heard.leave(REWARD_DELAY)));
      ad.onReward(hear('激励视频奖励回调: ', () => heard.reward()));
    });
    const video = new RewardedVideo();
    player
      .show(video, () => ask((answers) => ad.show(answers)))
      .then(
        () => log('激励视频播放成功'),
        (error) => {
          // Tested before `fail()` below, so that it tells whether the video was already over when
          // the error came.
          if (!video.isOver) showText(words.noMoreVideos);
          video.isHeardOf = true;
          video.fail();
          log('激励视频播放失败');
          complain(`code: ${error?.code},msg: ${error?.msg}`);
        },
      );
    // Callers wait for the video's own result; a successful `show` is merely logged.
    return video.done;
  }

  override loadRewardVideoAd(): void {
    this.showRewardVideo().then(
      () => log('广告预加载成功'),
      (error) => log('广告预加载失败', JSON.stringify(error)),
    );
  }

  override async loadSubPackage(name: string): Promise<void> {
    // Without support the promise resolves with nothing loaded, so the caller carries on.
    if (!this.supports('Subpackage')) {
      complain('不支持支持分包功能');
      return;
    }
    const loading = new Pending();
    const task = this.api.loadSubpackage({ name, success: () => loading.resolve(), fail: loading.reject });
    // Progress is only logged, and a failure to listen for it must not fail the load.
    outcome(() => task?.onProgressUpdate?.((progress: unknown) => log(progress))).catch(() => {});
    // This branch just logs; the promise returned below still rejects for the caller.
    loading.promise.catch((error) => log(error));
    return loading.promise;
  }
}
