import { events, host } from '../../engine';
import type { Text } from '../../language/text';
import { PlatformConfig } from '../config';
import { isApple } from '../hostKind';
import { ask, expectAd, outcome, Pending, refused } from '../promises';
import { settings } from '../settings';
import { showText } from '../toast';
import { words } from '../words';
import { BaseSDK, type Home } from './baseSdk';

/** The recorder's operations call back with nothing on success and with an error otherwise. */
interface MediaRecorder {
  init(options: Back): void;
  start(options: Back): void;
  stop(options: Back): void;
  destroy(options: Back): void;
  publishVideo(options: Back): void;
  onError(options: { listener: (info: unknown) => void }): void;
}

interface Back {
  callback: (error?: unknown) => void;
}

const MOST_RETRIES = 3;
const accountType = 'CPServiceAccount';

const log = (...parts: unknown[]) => host.log('log', ...parts);
const complain = (...parts: unknown[]) => host.log('error', ...parts);

export class Kwaigame extends BaseSDK {
  /** What is known of the recorder; `isError` and a missing support last for the whole run. */
  isSupport = true;
  isInit = false;
  isError = false;
  /** The last recording has stopped and can be published. */
  isStop = false;
  /** A stopped recording has to be destroyed before the next one. */
  isOld = false;
  mediaRecorder: MediaRecorder | null = null;
  /** Failures in a row, of whichever operation. */
  retryTimes = 0;
  isOpenRecord = true;

  private onReturn: (() => void) | null = null;

  constructor(home: Home) {
    super(home);
    this.name = 'Kwaigame';
    this.hasPowerSystem = true;
    this.registerOnShowEvent(() => this.onReturn?.(), this);
    this.init();
    this.initRecord();
  }

  private get api(): any {
    return host.globals.kwaigame;
  }

  override registerEvent(): void {
    this.api.onShow((info: unknown) => this._runEvent('onshow', info));
    this.api.onHide((info: unknown) => this._runEvent('onhide', info));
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

  private supports(feature: 'Recorder' | 'Subpackage'): boolean {
    return Boolean(this.api.isSupport?.(this.api.Support?.features?.[feature]));
  }

  // Recording

  /** Makes a recorder ready, and starts it when asked. */
  initRecord(isStart = false): void {
    if (!this.supports('Recorder')) {
      this.isSupport = false;
      host.log('warn', '当前环境不支持录屏功能');
      return;
    }
    if (this.isInit) return;
    const recorder: MediaRecorder = this.api.createMediaRecorder();
    this.mediaRecorder = recorder;
    this.operate(
      'init',
      '录屏初始化',
      () => this.initRecord(),
      () => {
        this.onError();
        this.isInit = true;
        if (isStart) this.record(true);
      },
    );
  }

  onError(): void {
    this.mediaRecorder?.onError({
      listener: (info) => {
        this.isError = true;
        host.log('warn', '录屏终止: ', info);
      },
    });
  }

  /** Runs one of the recorder's operations; a failed one is tried again a few times. */
  private operate(
    name: 'init' | 'start' | 'stop' | 'destroy',
    title: string,
    retry: () => void,
    succeed: () => void,
    fail = () => {},
  ): void {
    this.mediaRecorder?.[name]({
      callback: (error) => {
        if (!error) {
          log(`${title}成功`);
          this.retryTimes = 0;
          succeed();
          return;
        }
        log(`${title}失败: `, JSON.stringify(error));
        fail();
        this.retryTimes++;
        if (this.retryTimes <= MOST_RETRIES) retry();
      },
    });
  }

  private setOpenRecord(isOpen: boolean): void {
    this.isOpenRecord = isOpen;
    host.globals.isOpenRecord = isOpen;
  }

  /** Resolves once the request is on its way; how it went shows in the flags. */
  override async record(isStart: boolean): Promise<undefined> {
    if (isStart) this.startRecord();
    else this.stopRecord();
  }

  private startRecord(): void {
    if (!this.isSupport) {
      this.setOpenRecord(false);
      complain('不支持录屏');
    } else if (!this.isInit) {
      this.setOpenRecord(false);
      complain('请先初始化!');
      this.initRecord(true);
    } else if (this.isOld) {
      log('有旧视频');
      this.destroyRecord(true);
    } else {
      log('没有旧视频');
      this.startNow();
    }
  }

  private startNow(): void {
    const succeed = () => {
      this.setOpenRecord(true);
      this.isStop = false;
    };
    this.operate(
      'start',
      '开始录屏',
      () => this.startNow(),
      succeed,
      () => this.setOpenRecord(false),
    );
  }

  private stopRecord(): void {
    if (!this.isSupport) host.log('warn', '不支持录屏');
    else if (!this.isInit) host.log('warn', '请先初始化录屏!');
    else
      this.operate(
        'stop',
        '停止录屏',
        () => this.stopRecord(),
        () => {
          this.isStop = true;
          this.isOld = true;
        },
      );
  }

  /** Clears the stopped recording away and makes a new recorder ready. */
  destroyRecord(isStart = false): void {
    if (!this.isSupport) complain('不支持录屏');
    else if (!this.isOld) complain('不需要再销毁');
    else
      this.operate(
        'destroy',
        '销毁录屏',
        () => this.destroyRecord(),
        () => {
          this.isInit = false;
          this.isOld = false;
          this.initRecord(isStart);
        },
      );
  }

  override async shareRecord(): Promise<void> {
    log('快手 分享路旁');
    const refusal = this.whyNoClip();
    if (refusal) {
      const [text, reason] = refusal;
      showText(text);
      complain(reason);
      return Promise.reject();
    }
    log('开始分享录屏。。。');
    const clip = new Pending();
    this.mediaRecorder?.publishVideo({
      callback: (error) => {
        if (error) {
          log('录屏不能低于3秒: ', JSON.stringify(error));
          clip.reject();
          return;
        }
        log('分享录屏成功');
        this.retryTimes = 0;
        log('销毁中。。。');
        this.destroyRecord();
        clip.resolve();
      },
    });
    return clip.promise;
  }

  /** Why no recording can be shared: what the player reads, and what the log says. */
  private whyNoClip(): [text: Text, reason: string] | null {
    if (!this.isSupport) return [words.noRecording, '不支持录屏'];
    if (this.isError) return [words.tryLater, '录屏错误'];
    if (!this.isStop) return [words.tryLater, '还未停止录屏'];
    return null;
  }

  // Sharing and following

  override shareAppMessage(): Promise<void> {
    const [entry] = this.home.server.shareList;
    log('主动转发', entry);
    if (!entry) return refused();
    const share = new Pending();
    const response = (answer: unknown) => {
      log('分享完成: ', JSON.stringify(answer));
      share.resolve();
    };
    this.api.shareToMsg({ title: entry.title, imageUrl: entry.image, extension: '', response });
    return share.promise;
  }

  override checkFollowState(callback: (state: any) => void): void {
    this.api.checkFollowState({ accountType, callback });
  }

  /** Opens the official account; whether the player follows it shows on the way back. */
  override follow(callback?: () => void): void {
    log('跳转关注');
    this.onReturn = () => {
      this.onReturn = null;
      this.checkFollowState((state) => {
        log('checkFollowState result:', '[是否关注]', state?.hasFollow);
        if (state?.hasFollow === true) callback?.();
        events.emit('refresh_point');
      });
    };
    this.api.openUserProfile({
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
      return refused();
    }
    log('激励广告组件获取成功');
    const video = new Pending();
    const hasBegun = expectAd(video.reject);
    const hear = (text: string, settle: () => void) => (info: unknown) => {
      log(text, JSON.stringify(info));
      if (isApple()) log('苹果需要兼容恢复音频');
      hasBegun();
      settle();
    };
    ad.onClose(hear('激励视频关闭回调: ', video.reject));
    ad.onReward(hear('激励视频奖励回调: ', video.resolve));
    ask((answers) => ad.show(answers)).then(
      () => {
        hasBegun();
        log('激励视频播放成功');
      },
      (error) => {
        hasBegun();
        showText(words.noMoreVideos);
        video.reject();
        log('激励视频播放失败');
        complain(`code: ${error?.code},msg: ${error?.msg}`);
      },
    );
    return video.promise;
  }

  override loadRewardVideoAd(): void {
    this.showRewardVideo().then(
      () => log('广告预加载成功'),
      (error) => log('广告预加载失败', JSON.stringify(error)),
    );
  }

  override async loadSubPackage(name: string): Promise<void> {
    if (!this.supports('Subpackage')) {
      complain('不支持支持分包功能');
      return;
    }
    const loading = new Pending();
    const task = this.api.loadSubpackage({ name, success: () => loading.resolve(), fail: loading.reject });
    outcome(() => task?.onProgressUpdate?.((progress: unknown) => log(progress))).catch(() => {});
    loading.promise.catch((error) => log(error));
    return loading.promise;
  }
}
