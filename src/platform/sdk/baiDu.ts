/*
 * Serves the game inside Baidu's mini-program host, whose functions are read from the swan global
 * at each use. Advertisement ids come from the app configuration, and an ad request carries appSid
 * beside the unit id. Banner and clip state live in two helpers, CountedBanner and ClipRecorder,
 * which get functions instead of values and so reach the host only when called. Functions that a
 * host may lack are tested before use: a rewarded video is then refused, while a banner or the
 * favourites guide is skipped.
 */
import { host } from '../../engine';
import { PlatformConfig } from '../config';
import { askPlayer } from '../overlay';
import { refused } from '../promises';
import type { ShareEntry } from '../server/baseServer';
import { showText } from '../toast';
import words from '../words';
import { ClipRecorder } from './clipRecorder';
import { CountedBanner, windowSize } from './countedBanner';
import type { MiniGame, Recorder } from './miniGame';
import { MiniSDK } from './miniSdk';

interface BaiduGame extends MiniGame {
  showFavoriteGuide?(options: object): void;
  getVideoRecorderManager?(): Recorder;
  shareVideo(options: object): void;
}

const WIDEST_BANNER = 300;
/** A banner's height by its width. */
const BANNER_SHAPE = 0.285;

const log = (...parts: unknown[]) => host.log('log', ...parts);

export class BaiDu extends MiniSDK {
  private readonly banner = new CountedBanner(
    'BaiDu',
    () => {
      const { width, height } = windowSize(this.api.getSystemInfoSync());
      // On a 375 by 667 screen, space is 300, so the banner is 299 wide, with left at 37.5 and top
      // at 667 - 85.5 = 581.5. On a screen 280 wide, space is 280 and left is 0.
      const space = Math.min(width, WIDEST_BANNER);
      const { bannerAd, appSid } = PlatformConfig.getAppConfig().adConfig;
      return this.api.createBannerAd!({
        adUnitId: bannerAd,
        appSid,
        style: { width: space - 1, top: height - BANNER_SHAPE * space, left: (width - space) / 2 },
      });
    },
    () => windowSize(this.api.getSystemInfoSync()),
    true,
  );

  private readonly recorder = new ClipRecorder(
    () => this.api.getVideoRecorderManager?.(),
    (event, detail) => log(`[BaiDu] --> recored ${event}!!`, detail ?? ''),
  );

  /**
   * A getter lives on the prototype, so it works even while a base constructor runs, before the
   * fields above are set.
   */
  protected override get api(): BaiduGame {
    return host.globals.swan;
  }

  /** The menu shares one entry, drawn now; the game itself shares the first. */
  override onShareAppMessage(): void {
    const entry = this.randomShare();
    if (entry) this.api.onShareAppMessage(() => ({ title: entry.title, imageUrl: entry.image }));
  }

  override shareAppMessage(): Promise<void> {
    return this.share(this.shareList[0]);
  }

  override silentLogin(): Promise<string> {
    return this.loginForCode('BaiDu');
  }

  override record(isStart: boolean): Promise<string | undefined> {
    log('record', isStart);
    return this.recorder.record(isStart);
  }

  override async shareRecord(path = this.recorder.path): Promise<void> {
    const entry: ShareEntry | undefined = this.shareList[0];
    // The default applies just when no path is passed. With no clip at all, or an empty path, the
    // player is told and the host isn't asked.
    if (!path) {
      showText(words.noClip);
      return Promise.reject();
    }
    log('[BaiDu] --> 分享视频', path);
    try {
      await askPlayer((answers) =>
        this.api.shareVideo({ title: entry?.title ?? '1234', videoPath: path, ...answers }),
      );
    } catch (error) {
      showText(words.sharingFailed);
      // Thrown on after the message, so that the caller doesn't take the share for done.
      throw error;
    }
  }

  override showRewardVideo(): Promise<void> {
    const { rewardAd, appSid } = PlatformConfig.getAppConfig().adConfig;
    const ad = this.api.createRewardedVideoAd?.({ adUnitId: rewardAd, appSid });
    if (!ad) return refused();
    const watched = this.watchVideo(ad);
    // Logs on a side branch. The promise returned is the original one, so the caller still sees
    // the rejection.
    watched.catch(() => log('[BaiDu] --> 激励视频失败'));
    return watched;
  }

  override showBannerAd(): void {
    // The banner's factory calls createBannerAd without a test of its own and relies on this one.
    if (this.api.createBannerAd) this.banner.show();
  }

  override hideBannerAd(): void {
    this.banner.hide();
  }

  override showFullAd(): void {
    const { fullAd, appSid } = PlatformConfig.getAppConfig().adConfig;
    log('[BaiDu] --> 展示插屏', fullAd);
    this.showInterstitial({ adUnitId: fullAd, appSid });
  }

  override showAddToMyGameGuide(): void {
    if (!this.api.showFavoriteGuide) {
      host.log('error', '百度版本过低，没有添加到我的游戏功能');
      return;
    }
    log('[showAddToMyGameGuide]');
    this.api.showFavoriteGuide({
      type: 'tip',
      content: '一键添加到我的小程序',
      success: (result: unknown) => log('百度添加我的游戏成功：', result),
      fail: (error: unknown) => log('百度添加我的游戏失败：', error),
      complete: (result: unknown) => log('百度添加我的游戏调用完成：', result),
    });
  }
}
