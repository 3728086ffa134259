/*
 * Turns the game's requests into calls on the native Android shell by way of AndroidBridge. A
 * request names a shell method and, where it carries values, the signature they must fit. Answers
 * return through the global callbacks that initSDK installs, so the constructor has to run before
 * a video or a full ad is asked for. The state touched here is AndroidBridge.isRewardVideo,
 * lowered on each return to the foreground.
 */
import { host } from '../../engine';
import { PlatformConfig } from '../config';
import { AndroidBridge } from './androidBridge';
import { BaseSDK, type Home } from './baseSdk';

/** The native Android shell. */
export class AnZhuo extends BaseSDK {
  constructor(home: Home) {
    super(home);
    this.name = 'AnZhuo';
    this.hasSetPanel = true;
    this.hasShareRecord = false;
    this.hasPowerSystem = false;
    this.hasFollow = false;
    AndroidBridge.initSDK();
    // Needs this.name, the key under which the handler is stored.
    this.registerOnShowEvent(() => this.onShow(), this);
    host.log('log', '安卓初始化');
  }

  onShow(): void {
    // Lowered, the flag lets the next showRewardVideo count a 'TotalADS_click' again. Requests
    // repeated while it is up add no click.
    AndroidBridge.isRewardVideo = false;
  }

  override showSplashAd(): void {
    AndroidBridge.send('showSplashAd');
  }

  override saveNativeAdPosId(id = ''): void {
    host.log('log', '传入原生广告id', id);
    AndroidBridge.sendText('saveNativeAdPosId', id);
  }

  override loadRewardVideoAd(): void {
    AndroidBridge.sendText('loadRewardVideo', PlatformConfig.getAppConfig().adConfig.rewardAd);
  }

  override showRewardVideo(): Promise<void> {
    return AndroidBridge.showRewardVideo();
  }

  override showBannerAd(): void {
    AndroidBridge.sendText('addBanner', PlatformConfig.getAppConfig().adConfig.bannerAd);
  }

  override hideBannerAd(): void {
    AndroidBridge.send('hideBanner');
  }

  override showNativeAdvanceBigBanner(isCloseable: boolean): void {
    AndroidBridge.send('showNativeAdvanceBigBanner', '(Z)V', isCloseable);
  }

  override hideNativeBanner(): void {
    AndroidBridge.send('hideNativeAdvanceBigBanner');
  }

  override showNativeAdvanceBannerType(type: number, isCloseable: boolean): void {
    // JNI signature: an int, a boolean, no result. The values must follow in that order.
    AndroidBridge.send('showNativeAdvanceBannerType', '(IZ)V', type, isCloseable);
  }

  override hideNativeAdvanceBannerType(type: number): void {
    AndroidBridge.send('hideNativeAdvanceBannerType', '(I)V', type);
  }

  override showFullAd(): void {
    AndroidBridge.showFullAd();
  }

  override gameLog(event: string, value: string | number): void {
    AndroidBridge.sendMsg(event, value);
  }

  override vibrate(): void {
    AndroidBridge.send('vibrate');
  }

  override showMoreGame(): void {
    AndroidBridge.send('jumpLeisureSubject');
  }
}
