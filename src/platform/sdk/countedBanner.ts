import { host } from '../../engine';
import { outcome } from '../promises';
import type { BannerAd, ScreenInfo, Size } from './miniGame';

/** A banner at the bottom of the screen that stays as long as somebody wants it. */
export class CountedBanner {
  /** Requests that no hide has matched yet. */
  _showBannerNum = 0;
  _bannerAd: BannerAd | null = null;

  constructor(
    private readonly name: string,
    private readonly create: () => BannerAd,
    /** The size of the area whose bottom the banner keeps to. */
    private readonly area: () => Size,
    /** Whether an error ends the banner; the next request then makes a new one. */
    private readonly diesOfErrors = false,
  ) {}

  show(): void {
    this._showBannerNum++;
    if (!this._bannerAd) this._bannerAd = this.createBanner();
    else if (this._showBannerNum <= 1) this.showNow();
  }

  hide(): void {
    this._showBannerNum = Math.max(0, this._showBannerNum - 1);
    if (this._showBannerNum === 0) this._bannerAd?.hide();
  }

  private createBanner(): BannerAd {
    const banner = this.create();
    banner.onResize(({ width, height }) => {
      const area = this.area();
      banner.style.top = area.height - height;
      banner.style.left = (area.width - width) / 2;
    });
    banner.onLoad(() => {
      if (this._showBannerNum > 0) this.showNow();
    });
    banner.onError((error) => {
      host.log('error', `[${this.name}] --> ad error`, error);
      if (!this.diesOfErrors) return;
      this._showBannerNum = 0;
      this._bannerAd = null;
      banner.destroy();
    });
    return banner;
  }

  private showNow(): void {
    const banner = this._bannerAd;
    if (!banner) return;
    outcome(() => banner.show()).catch((error) => {
      host.log('error', `[${this.name}] --> 广告组件出现问题`, error);
      this._showBannerNum = Math.max(0, this._showBannerNum - 1);
    });
  }
}

export const screenSize = ({ screenWidth, screenHeight }: ScreenInfo): Size => ({
  width: screenWidth,
  height: screenHeight,
});

export const windowSize = ({ windowWidth, windowHeight }: ScreenInfo): Size => ({
  width: windowWidth,
  height: windowHeight,
});
