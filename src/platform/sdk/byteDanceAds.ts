import { audio, engine, events, host } from '../../engine';
import { PlatformConfig } from '../config';
import { attempt, outcome } from '../promises';
import { RewardedVideo } from '../rewardedVideo';
import { settings } from '../settings';
import { byteDanceGame } from './byteDanceGame';
import { windowSize } from './countedBanner';
import type { BannerAd, VideoAd } from './miniGame';
import { MiniSDK } from './miniSdk';

/** Milliseconds after the first request of the run in which a video that fails to show is tried again. */
const RETRY_WINDOW = 2000;
/** Milliseconds between two tries. */
const RETRY_PAUSE = 100;

const log = (...parts: unknown[]) => host.log('log', ...parts);
const complain = (...parts: unknown[]) => host.log('error', ...parts);

/** What the fans screens tell of the video that they ask for. */
export const fansVideo = {
  /** The id of the role that the reward screen gives at its present level, if it gives one. */
  roleOfLevel: (): number | null => null,
};

/** The advertisements of the ByteDance host. */
export abstract class ByteDanceAds extends MiniSDK {
  /** The video units take turns. */
  rewardAdIDArr = [settings.ads.tt.rewardAd, ...settings.moreRewardAds.filter(Boolean)];
  rewardAdIndex = 0;
  /** Whether a video that fails to show is tried again with the next unit. Once over, it stays so. */
  isCanPull = true;
  _bannerAd: BannerAd | null = null;
  _isShowBanner = false;

  protected override get api() {
    return byteDanceGame();
  }

  showLoading(): void {
    const fail = () => log('showLoading调用失败');
    attempt(() => this.api.showLoading({ title: '请求中，请稍后...', success: () => {}, fail }));
  }

  hideLoading(): void {
    const fail = () => log('hideLoading 调用失败');
    attempt(() => this.api.hideLoading({ success: () => {}, fail }));
  }

  // Banner

  override showBannerAd(): void {
    if (!this.api.createBannerAd) return;
    this._isShowBanner = true;
    if (this._bannerAd) this.showBannerNow();
    else this._bannerAd = this.createBanner();
  }

  private createBanner(): BannerAd {
    const screen = windowSize(this.api.getSystemInfoSync());
    const banner = this.api.createBannerAd!({
      adUnitId: PlatformConfig.getAppConfig().adConfig.bannerAd,
      style: { width: 300, height: 80 },
    });
    banner.onResize(({ width, height }) => {
      banner.style.top = screen.height - height;
      banner.style.left = (screen.width - width) / 2;
    });
    banner.onLoad(() => {
      if (this._isShowBanner) this.showBannerNow();
    });
    banner.onError((error) => complain('[ByteDance] --> ad error', error));
    return banner;
  }

  private showBannerNow(): void {
    outcome(() => this._bannerAd?.show()).catch((error) =>
      complain('[ByteDance] --> 广告组件出现问题', error),
    );
  }

  override hideBannerAd(): void {
    this._isShowBanner = false;
    this._bannerAd?.hide();
  }

  // Rewarded video

  addRewardIndex(): void {
    this.rewardAdIndex = (this.rewardAdIndex + 1) % this.rewardAdIDArr.length;
  }

  private createVideo(): VideoAd | null {
    log('拉取视频索引:', this.rewardAdIndex);
    const ad = this.api.createRewardedVideoAd?.({ adUnitId: this.rewardAdIDArr[this.rewardAdIndex] }) ?? null;
    if (!ad) {
      complain('tt.createRewardedVideoAd 失败');
      this.addRewardIndex();
    }
    return ad;
  }

  /** Shows a video, or only loads one. The game stands still and silent while a video is on. */
  override async showRewardVideo(isPreload = false): Promise<void> {
    host.setTimeout(() => {
      this.isCanPull = false;
      this.hideLoading();
    }, RETRY_WINDOW);
    const holder = {};
    try {
      const ad = this.createVideo();
      if (!ad) return await Promise.reject();
      audio.pauseAll(holder);
      if (isPreload) {
        await ad.load();
        return;
      }
      engine.pause(holder);
      this.showLoading();
      await this.playUntilShown(ad);
      attempt(() => this.home.server.playVideoEnd());
    } finally {
      this.hideLoading();
      engine.resume(holder);
      audio.resumeAll(holder);
    }
  }

  /** Resolves when a video was watched. One that fails to show gives way to the next unit's, if there is time. */
  private async playUntilShown(first: VideoAd): Promise<void> {
    for (let ad: VideoAd | null = first; ad; ad = this.createVideo()) {
      const video = this.play(ad);
      try {
        return await video.done;
      } catch (reason) {
        if (video.isHeardOf || !this.isCanPull) throw reason;
        log('重新拉取視頻');
        await new Promise<void>((done) => host.setTimeout(done, RETRY_PAUSE));
      } finally {
        this.addRewardIndex();
      }
    }
    return Promise.reject();
  }

  /** The host shows a video at once, loaded or not. */
  private play(ad: VideoAd): RewardedVideo {
    const video = new RewardedVideo();
    outcome(async () => {
      const player = this.playerOf(ad);
      outcome(() => ad.load()).catch(() => {});
      await player.show(video, () => ad.show());
      attempt(() => this.tellOfStart());
    }).catch((error) => {
      log('[err]', error);
      video.fail();
    });
    return video;
  }

  private tellOfStart(): void {
    events.emit('adStartPlay');
    this.home.server.playVideoShow();
    const role = this.fansRole();
    if (role) events.emit('gamelog', `Role_reward_ad_play_${role}`);
  }

  /** The role that a fans screen gives for this video, in three digits. */
  private fansRole(): string | null {
    const { currentVideoType, adrecruitGetFans_ID } = host.globals;
    if (currentVideoType === 'adrecruitGetFans') return adrecruitGetFans_ID;
    if (currentVideoType !== 'secondGetFans') return null;
    const id = fansVideo.roleOfLevel();
    return id === null ? null : String(id).padStart(3, '0');
  }

  override loadRewardVideoAd(): void {
    this.showRewardVideo(true).then(
      () => log('广告预加载成功'),
      (error) => complain('广告预加载失败', JSON.stringify(error)),
    );
  }

  // Interstitial

  override showFullAd(): void {
    const { fullAd } = PlatformConfig.getAppConfig().adConfig;
    log('[ByteDance] --> 展示插屏', fullAd);
    const { server } = this.home;
    this.showInterstitial(
      { adUnitId: fullAd },
      {
        onBegin: () => server.playInsertAdShow(),
        onClose: () => server.playInsertAdEnd(),
        onFail: (error) => log('[ByteDance] --> 插屏失败', error),
      },
    );
  }
}
