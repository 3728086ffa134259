import { host } from '../../engine';
import { PlatformConfig } from '../config';
import { askSoon, attempt, outcome, refused } from '../promises';
import { RewardedVideo, VideoPlayer } from '../rewardedVideo';
import { BaseSDK, type Home } from './baseSdk';
import { type QuickBannerAd, type QuickVideoAd, quickGame, quickLogin } from './quickGame';

const log = (...parts: unknown[]) => host.log('log', ...parts);

export class OPPO extends BaseSDK {
  /** Seconds after the launch in which no banner shows. */
  firstBannerDelayTime = 90;
  launchTime = host.uptime();
  _banner: QuickBannerAd | null = null;
  /** One object for all videos of the run. */
  videoAd: QuickVideoAd | null = null;
  /** The request whose video is being loaded. */
  private loading: RewardedVideo | null = null;
  private readonly player = new VideoPlayer();

  /** The video of the pending request was watched to its end. */
  readonly succFunc = (): void => this.player.end(true);
  /** It can't be shown. */
  readonly failFunc = (): void => {
    this.player.lose();
    this.loading?.fail();
  };

  constructor(home: Home) {
    super(home);
    attempt(() => this.enabledDebug());
  }

  enabledDebug(): void {
    log('[OPPO] --> 关闭调试模式');
    const nothing = () => {};
    quickGame().setEnableDebug?.({ enableDebug: false, success: nothing, complete: nothing, fail: nothing });
  }

  override silentLogin(): Promise<string> {
    return quickLogin('OPPO');
  }

  override showBannerAd(): void {
    if (!quickGame().createBannerAd) return;
    if (host.uptime() - this.launchTime <= this.firstBannerDelayTime * 1000) {
      log(`游戏启动${this.firstBannerDelayTime}秒内不展示广告条`);
      return;
    }
    this.hideBannerAd();
    const banner = quickGame().createBannerAd!({ adUnitId: PlatformConfig.getAppConfig().adConfig.bannerAd });
    const stopHearing = () => {
      banner.offError(onError);
      banner.offShow(onShow);
    };
    const onError = (error: unknown) => {
      log('banner广告加载失败', JSON.stringify(error));
      stopHearing();
    };
    const onShow = () => {
      log('banner 广告显示');
      stopHearing();
    };
    banner.onError(onError);
    banner.onShow(onShow);
    this._banner = banner;
    outcome(() => banner.show()).catch(onError);
  }

  override hideBannerAd(): void {
    this._banner?.hide();
    this._banner?.destroy();
    this._banner = null;
  }

  /** A newer request takes the place of an open one, which fails. */
  override showRewardVideo(): Promise<void> {
    log('[OPPO][showRewardVideo]');
    this.loading?.fail();
    this.videoAd ??= this.createVideo();
    const ad = this.videoAd;
    if (!ad) return refused();

    const video = new RewardedVideo();
    this.loading = video;
    outcome(() => ad.load()).catch(video.fail);
    return video.done;
  }

  /** A successful load shows the video, once, unless nobody waits for it any more. */
  private createVideo(): QuickVideoAd | null {
    const { rewardAd } = PlatformConfig.getAppConfig().adConfig;
    const ad = quickGame().createRewardedVideoAd?.({ adUnitId: rewardAd }) ?? null;
    ad?.onError((error) => {
      log('oppo激励视频加载失败', JSON.stringify(error));
      this.failFunc();
    });
    ad?.onLoad(() => {
      log('oppo激励视频加载成功');
      const video = this.loading;
      this.loading = null;
      if (video && !video.isOver) this.player.show(video, () => ad.show()).catch(video.fail);
    });
    ad?.onClose((result) => {
      const isWatched = result?.isEnded === true;
      log(isWatched ? 'oppo激励视频广告完成，发放奖励' : 'oppo激励视频广告取消关闭，不发放奖励');
      if (isWatched) this.succFunc();
      else this.player.end(false);
    });
    return ad;
  }

  /** Resolves when there is no shortcut yet. */
  override async hasShortcutInstalled(): Promise<void> {
    if (!quickGame().hasShortcutInstalled) return Promise.reject();
    const isInstalled = await askSoon((answers) => quickGame().hasShortcutInstalled!(answers));
    if (isInstalled) return Promise.reject();
  }
}
