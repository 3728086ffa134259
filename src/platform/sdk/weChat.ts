/*
 * Connects the game to the WeChat host through the `wx` global. `MiniSDK` does the login, sharing
 * and videos; this class chooses the ad units, adds an error listener to videos and leaves the
 * banner to a `CountedBanner`.
 */
import { host } from '../../engine';
import { PlatformConfig } from '../config';
import { refused } from '../promises';
import type { VideoPlayer } from '../rewardedVideo';
import { CountedBanner, screenSize } from './countedBanner';
import type { MiniGame, VideoAd } from './miniGame';
import { MiniSDK } from './miniSdk';

/** How far above the lower edge a new banner begins. */
const BANNER_TOP = 107;

export class WeChat extends MiniSDK {
  private readonly banner = new CountedBanner(
    'WeChat',
    () => {
      const { width, height } = screenSize(this.api.getSystemInfoSync());
      const { bannerAd } = PlatformConfig.getAppConfig().adConfig;
      // `showBannerAd` checks that the method exists before it asks for a banner. At a screen
      // height of 667 the top is 560.
      return this.api.createBannerAd!({ adUnitId: bannerAd, style: { width, top: height - BANNER_TOP } });
    },
    () => screenSize(this.api.getSystemInfoSync()),
  );

  protected override get api(): MiniGame {
    return host.globals.wx;
  }

  override onShareAppMessage(): void {
    // The entry is fixed when this runs, not when the player shares. With an empty list nothing is
    // registered, so a list that arrives later needs another call.
    const [entry] = this.shareList;
    if (entry) this.api.onShareAppMessage(() => ({ title: entry.title, imageUrl: entry.image }));
  }

  override shareAppMessage(): Promise<void> {
    return this.share(this.randomShare());
  }

  override async silentLogin(): Promise<string> {
    const code = await this.loginForCode('Wechat');
    this.showShareMenu();
    // Registers the content again with the list as it is after the login; a failed login skips
    // this and the menu.
    this.onShareAppMessage();
    return code;
  }

  /** One video at a time: while one is on, another request fails. */
  override showRewardVideo(): Promise<void> {
    if (this.isShowReward) return refused();
    const { rewardAd } = PlatformConfig.getAppConfig().adConfig;
    const ad = this.api.createRewardedVideoAd?.({ adUnitId: rewardAd });
    if (!ad) return refused();
    return this.watchAlone(ad);
  }

  /** Here an error ends the request, too. */
  protected override listen(ad: VideoAd, player: VideoPlayer): void {
    // The close listener of `MiniSDK` is still needed: it alone reports whether the video was
    // watched.
    super.listen(ad, player);
    ad.onError?.(() => player.lose());
  }

  override showBannerAd(): void {
    if (this.api.createBannerAd) this.banner.show();
  }

  override hideBannerAd(): void {
    this.banner.hide();
  }

  override showFullAd(): void {
    this.showInterstitial({ adUnitId: PlatformConfig.getAppConfig().adConfig.fullAd });
  }
}
