/*
 * Connects the game to the QQ host: sharing, login and five kinds of advertisement. Calls go
 * through the `qq` global, except that banners are made through `wx`. Banners and block ads load
 * after they are created, so each has a flag that a show sets and a hide clears, and the load
 * listener asks the flag before it shows anything. The app box works in two steps instead:
 * `showBoxAd(true)` loads it and a later `showBoxAd()` shows it.
 */
import { host, type Node, screen } from '../../engine';
import { PlatformConfig } from '../config';
import { attempt, expectAd, outcome, Pending, refused } from '../promises';
import { KNOWN } from '../rewardedVideo';
import { settings } from '../settings';
import { showText } from '../toast';
import words from '../words';
import type { Home } from './baseSdk';
import { windowSize } from './countedBanner';
import type { AdUnit, BannerAd, MiniGame, Size } from './miniGame';
import { MiniSDK } from './miniSdk';

interface AppBox {
  load(): Promise<unknown>;
  show(): Promise<unknown>;
  destroy(): void;
}

interface BlockAd {
  style: { left: number; top: number };
  show(): void;
  hide(): void;
  onLoad(hear: () => void): void;
  onResize(hear: (size: Size) => void): void;
  onError(hear: (error: { errMsg: string; errCode: number }) => void): void;
}

interface QQGame extends MiniGame {
  createAppBox?(unit: AdUnit): AppBox;
  createBlockAd?(options: object): BlockAd;
}

/**
 * A share of the window's width; the rest is split between both sides. At a width of 400 the
 * banner gets 362.4 and begins at 18.8.
 */
const BANNER_WIDTH = 0.906;
/**
 * Stands in for the banner's height, in the host's units, until a resize gives `realHeight`.
 */
const BANNER_HEIGHT = 80;
/** Seconds after which the host changes a banner's content. */
const BANNER_INTERVAL = 30;
/** Units by which an anchored banner stands out over its node. */
const ANCHOR_MARGIN = 10;

/**
 * Texts added to the log for these two codes; any other code is logged with the error object
 * alone.
 */
const bannerErrors: Record<number, string> = { 1004: '无合适广告', 1000: '后端错误调用失败' };

const log = (...parts: unknown[]) => host.log('log', ...parts);

export class QQPlay extends MiniSDK {
  _bannerAd: BannerAd | null = null;
  isShowBanner = false;
  _appBox: AppBox | null = null;
  _hasAppBox = false;
  blockAd: BlockAd | null = null;
  private isBlockWanted = false;

  /**
   * Each call has an `attempt` of its own, so that the share content is still registered when the
   * menu can't be shown.
   */
  constructor(home: Home) {
    super(home);
    attempt(() => this.showShareMenu());
    attempt(() => this.onShareAppMessage());
  }

  /**
   * Looked up at every use and not stored. Where the global is missing, reading a member of it
   * throws.
   */
  protected override get api(): QQGame {
    return host.globals.qq;
  }

  override onShareAppMessage(): void {
    // The list is read when the host asks for content, not when this is registered, so entries
    // that arrive after the constructor still count. The first entry is taken; an empty title or
    // image falls back like a missing one.
    this.api.onShareAppMessage(() => {
      const [entry] = this.shareList;
      return {
        title: entry?.title || '《Quarzel3》 只有智商120才能过',
        imageUrl: entry?.image || settings.shareImage,
      };
    });
  }

  override shareAppMessage(): Promise<void> {
    // Without an entry, `share` refuses and the host's sheet stays shut.
    return this.share(this.randomShare());
  }

  override async silentLogin(): Promise<string> {
    // A failed login rejects here, so the menu is then not shown again.
    const code = await this.loginForCode('QQPlay');
    this.showShareMenu();
    return code;
  }

  /** One video at a time: while one is on, another request fails. */
  override showRewardVideo(): Promise<void> {
    // `watchAlone` sets `isShowReward` only after these checks and clears it once the video has
    // ended or failed, so a refusal leaves the flag as it was.
    if (!this.api.createRewardedVideoAd || this.isShowReward) return refused();
    const ad = this.api.createRewardedVideoAd({ adUnitId: PlatformConfig.getAppConfig().adConfig.rewardAd });
    if (!ad) {
      showText(words.noNetwork);
      return refused(KNOWN);
    }
    return this.watchAlone(ad);
  }

  /** A banner at the bottom, or over an anchor node. Any hide undoes all shows. */
  override showBannerAd(anchor?: Node): void {
    log('调用显示banner');
    if (!this.api.createBannerAd) return;
    // Must come before the banner is made or shown: the load listener shows a new banner only
    // while this is true.
    this.isShowBanner = true;
    // An anchor needs a new position, so the old banner is destroyed. Without one, a banner
    // already made is shown where it stands.
    if (anchor) this.forgetBanner();
    if (this._bannerAd) this.showBannerNow(this._bannerAd);
    else this._bannerAd = this.createBanner(anchor);
  }

  /** The host draws banners, and measures for them, through its WeChat-like interface. */
  private createBanner(anchor?: Node): BannerAd {
    const { wx } = host.globals;
    const { width, height } = windowSize(wx.getSystemInfoSync());
    // With a window height of 700 and no anchor, the banner begins at 620.
    const top = anchor ? topOver(anchor) : height - BANNER_HEIGHT;
    log('top值', top);
    const banner: BannerAd = wx.createBannerAd({
      adUnitId: PlatformConfig.getAppConfig().adConfig.bannerAd,
      adIntervals: BANNER_INTERVAL,
      style: { left: (width * (1 - BANNER_WIDTH)) / 2, top, width: width * BANNER_WIDTH },
    });
    banner.onResize(() => {
      // Once the real height is known, a bottom banner moves so that it ends at the lower edge: a
      // height of 100 in a window of 700 puts it at 600. An anchored one keeps its place.
      banner.style.top = anchor ? top : height - (banner.style.realHeight ?? BANNER_HEIGHT);
    });
    banner.onLoad(() => {
      if (anchor) log('计时隐藏广告');
      // A hide may have come while the banner loaded, or another banner may have taken its place;
      // either keeps this one from showing. `_bannerAd` is set only after `createBanner` returns,
      // so the comparison relies on the load being reported later than that.
      if (this.isShowBanner && this._bannerAd === banner) this.showBannerNow(banner);
    });
    banner.onError((error) => {
      host.log('error', '[QQPlay] --> ad error', error);
      const text = bannerErrors[error?.errCode];
      if (text) host.log('error', text);
    });
    return banner;
  }

  private showBannerNow(banner: BannerAd): void {
    // Both outcomes end in the log, so a failed show doesn't reach the caller as an error or an
    // unhandled rejection.
    outcome(() => banner.show()).then(
      () => log('[QQPlay] --> 广告展示成功'),
      (error) => host.log('error', '[QQPlay] --> 广告组件出现问题', error),
    );
  }

  override hideBannerAd(): void {
    this.isShowBanner = false;
    // The banner is kept, so the next show without an anchor needs no new load.
    this._bannerAd?.hide();
  }

  override destroyBannerAd(): void {
    log('销毁banner000');
    this.forgetBanner();
  }

  private forgetBanner(): void {
    // Clearing the field makes the next show create a banner, and makes a late load of the
    // destroyed one fail the comparison in its listener.
    this._bannerAd?.destroy();
    this._bannerAd = null;
  }

  override showFullAd(): void {
    this.showInterstitial({ adUnitId: PlatformConfig.getAppConfig().adConfig.fullAd });
  }

  override showBoxAd(isLoad = false): Promise<void> {
    if (!this.api.createAppBox) return refused();
    log('调用显示盒子广告');
    // Asking to load a box that is ready resolves at once. Asking to show one that isn't ready is
    // refused and starts no load.
    if (isLoad) return this._hasAppBox ? Promise.resolve() : this.loadBox();
    return this._hasAppBox && this._appBox ? this.showBox(this._appBox) : refused();
  }

  private loadBox(): Promise<void> {
    const loading = new Pending();
    const box = this.api.createAppBox!({ adUnitId: PlatformConfig.getAppConfig().adConfig.boxAd ?? '' });
    // Set before the load ends, so that `hideBoxAd` can destroy the box at any stage. `_hasAppBox`
    // becomes true only after a successful load, which is why `showBoxAd` tests both.
    this._appBox = box;
    log('加载盒子广告');
    const hasLoaded = expectAd(loading.reject);
    outcome(() => box.load()).then(
      () => {
        hasLoaded();
        log('[QQPlay] --> qq appbox load success', '盒子广告加载成功');
        this._hasAppBox = true;
        loading.resolve();
      },
      (error) => {
        hasLoaded();
        log('[QQPlay] --> appbox load fail', '盒子广告加载失败', error);
        loading.reject(error);
      },
    );
    return loading.promise;
  }

  private async showBox(box: AppBox): Promise<void> {
    try {
      await box.show();
      log('[QQPlay] --> showAppBox success');
    } catch (error) {
      log('[QQPlay] --> showAppBox fail');
      // Thrown again after logging, so the caller of `showBoxAd` learns of the failure.
      throw error;
    }
  }

  /** Closes the box and loads the next one. */
  hideBoxAd(): void {
    if (!this._appBox) return;
    this._appBox.destroy();
    // Has to be cleared first, or `showBoxAd(true)` would take the destroyed box for a loaded one
    // and resolve without loading.
    this._hasAppBox = false;
    this.showBoxAd(true);
  }

  override showBlockAd(): void {
    log('调用显示积木广告');
    // Set before creation, because a new block is shown by its load listener and not here. If the
    // host can't make blocks, `blockAd` stays null and the next call tries again.
    this.isBlockWanted = true;
    if (this.blockAd) this.blockAd.show();
    else this.blockAd = this.createBlock() ?? null;
  }

  private createBlock(): BlockAd | undefined {
    const { width } = windowSize(this.api.getSystemInfoSync());
    const block = this.api.createBlockAd?.({
      adUnitId: PlatformConfig.getAppConfig().adConfig.blockAd,
      style: { width: 330, left: 80, top: 350 },
      size: 5,
      orientation: 'landscape',
    });
    block?.onLoad(() => {
      log('积木广告加载成功');
      if (this.isBlockWanted) block.show();
    });
    block?.onResize((size) => {
      // The starting `left` and `top` hold only until the first resize. Then the block is centred
      // by its real width: 300 in a window of 800 begins at 250.
      block.style.left = (width - size.width) / 2;
      block.style.top = 50;
    });
    block?.onError(({ errMsg, errCode }) => log('积木报错', errMsg, errCode));
    return block;
  }

  override hideBlockAd(): void {
    // Keeps a block that finishes loading after this call from showing itself.
    this.isBlockWanted = false;
    this.blockAd?.hide();
  }
}

/** Where a banner begins that stands out a little over a node, in the host's units from the top. */
function topOver(anchor: Node): number {
  // The margin is shared between both edges, so the banner begins 5 units above the node.
  const boxHeight = anchor.height + ANCHOR_MARGIN;
  // The node's `y` counts upwards from the middle of the screen, the result downwards from the
  // top. With a screen height of 1280, a node 90 high at y = -400 gives 640 + 400 - 50 = 990.
  const fromTop = screen.height / 2 - anchor.y - boxHeight / 2;
  // Scales game units to the host's: 990 of 1280 in a frame 640 high is 495.
  return (fromTop / screen.height) * screen.frameHeight;
}
