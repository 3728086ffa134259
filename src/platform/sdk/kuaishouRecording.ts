import { host } from '../../engine';
import type { Text } from '../../language/text';
import { askPlayer } from '../overlay';
import { showText } from '../toast';
import words from '../words';
import { BaseSDK } from './baseSdk';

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

/** A failed operation is tried again so many times. */
const MOST_RETRIES = 3;

const log = (...parts: unknown[]) => host.log('log', ...parts);
const complain = (...parts: unknown[]) => host.log('error', ...parts);

/** Recording the screen on Kuaishou. A recording has to be cleared away before the next one starts. */
export abstract class KuaishouRecording extends BaseSDK {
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

  protected get api(): any {
    return host.globals.kwaigame;
  }

  protected supports(feature: 'Recorder' | 'Subpackage'): boolean {
    return Boolean(this.api.isSupport?.(this.api.Support?.features?.[feature]));
  }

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
    this.operate('init', '录屏初始化', {
      retry: () => this.initRecord(),
      succeed: () => {
        this.onError();
        this.isInit = true;
        if (isStart) this.record(true);
      },
    });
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
    { retry, succeed, fail }: { retry(): void; succeed(): void; fail?(): void },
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
        fail?.();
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
    this.operate('start', '开始录屏', {
      retry: () => this.startNow(),
      succeed: () => {
        this.setOpenRecord(true);
        this.isStop = false;
      },
      fail: () => this.setOpenRecord(false),
    });
  }

  private stopRecord(): void {
    if (!this.isSupport) host.log('warn', '不支持录屏');
    else if (!this.isInit) host.log('warn', '请先初始化录屏!');
    else
      this.operate('stop', '停止录屏', {
        retry: () => this.stopRecord(),
        succeed: () => {
          this.isStop = true;
          this.isOld = true;
        },
      });
  }

  /** Clears the stopped recording away and makes a new recorder ready. */
  destroyRecord(isStart = false): void {
    if (!this.isSupport) complain('不支持录屏');
    else if (!this.isOld) complain('不需要再销毁');
    else
      this.operate('destroy', '销毁录屏', {
        retry: () => this.destroyRecord(),
        succeed: () => {
          this.isInit = false;
          this.isOld = false;
          this.initRecord(isStart);
        },
      });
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
    return askPlayer(({ success, fail }) => {
      this.mediaRecorder?.publishVideo({
        callback: (error) => {
          if (error) {
            log('录屏不能低于3秒: ', JSON.stringify(error));
            fail();
            return;
          }
          log('分享录屏成功');
          this.retryTimes = 0;
          log('销毁中。。。');
          success(undefined);
          this.destroyRecord();
        },
      });
    });
  }

  /** Why no recording can be shared: what the player reads, and what the log says. */
  private whyNoClip(): [text: Text, reason: string] | null {
    if (!this.isSupport) return [words.noRecording, '不支持录屏'];
    if (this.isError) return [words.tryLater, '录屏错误'];
    if (!this.isStop) return [words.tryLater, '还未停止录屏'];
    return null;
  }
}
