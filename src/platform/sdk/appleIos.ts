/*
 * Passes the game's requests to the native iOS shell through IosBridge, mostly as Objective-C
 * selectors, where a colon stands for one argument. Answers come back by three routes: a promise
 * from the bridge for a rewarded video, the direct result of the call for the level order and the
 * purchase state, and an overlay left on the bridge for a purchase.
 */
import { host } from '../../engine';
import { Overlay } from '../overlay';
import { BaseSDK, type Home } from './baseSdk';
import { IosBridge } from './iosBridge';

/** Login days are counted up to a week. */
const LAST_DAY = 7;

/** The native iOS shell. */
export class AppleIOS extends BaseSDK {
  constructor(home: Home) {
    super(home);
    this.name = 'AppleIOS';
    this.hasSetPanel = true;
    this.hasShareRecord = false;
    this.hasPowerSystem = false;
    this.hasFollow = false;
    IosBridge.initSDK();
    // The handler is stored under this.name, so the name has to be set by now.
    this.registerOnShowEvent(() => this.onShow(), this);
  }

  onShow(): void {
    IosBridge.isRewardVideo = false;
  }

  override showRewardVideo(): Promise<void> {
    return IosBridge.showRewardVideo();
  }

  override showBannerAd(): void {
    IosBridge.send('showBanner');
  }

  override hideBannerAd(): void {
    IosBridge.send('hiddenBanner');
  }

  override showFullAd(): void {
    IosBridge.send('fullscreenAds');
  }

  override gameLog(event: string, value: string | number): void {
    IosBridge.send('customTrackerWithName:andDictString:', event, value);
  }

  override authorizeTrack(value: unknown): void {
    IosBridge.send('gainGameState:', String(value));
  }

  override gameTimePageLog(isBegin: boolean, page: string): void {
    IosBridge.send(isBegin ? 'beginLogPageView:' : 'endLogPageView:', page);
  }

  override gameLevelLog(level: number): void {
    IosBridge.send('setupUserLevelId:', level);
  }

  override gameLoginDayLog(day: number): void {
    host.log('log', `%c[GameLog] 登录天数打点 ${day}}`, 'color:#F500FF');
    IosBridge.send('jsdayNum:', String(day));
  }

  override gameUserTypeLog(type: string): void {
    host.log('log', `%c[GameLog] 是否新用户打点 ${type}}`, 'color:#F500FF');
    IosBridge.send('gainUserType:', String(type));
  }

  override gainDayTime(day: number): void {
    // Day 3 is sent as 'day3', day 9 as 'day7'. There is no lower bound: 0 would go out as 'day0'.
    IosBridge.send('gainDayTime:', `day${Math.min(day, LAST_DAY)}`);
  }

  override vibrate(isStrong = false): void {
    IosBridge.send(isStrong ? 'ddd3' : 'ddd2');
  }

  /** Which order of levels the shell has chosen for this player. */
  override getLevelMapRandIndex(): number {
    // '3' gives 3. An answer that isn't a number becomes NaN and so 0, the same as the default in
    // BaseSDK.
    return Number(IosBridge.send('get_UMchannel')) || 0;
  }

  override gameComment(): void {
    IosBridge.send('onCommentBtn');
  }

  override buyRemoveADs(isRestore = false): void {
    // Put in place before the message goes out, so that it is there even if an answer arrives
    // during the call.
    IosBridge.purchase = new Overlay();
    IosBridge.sendToPurchases(isRestore ? 'restoreRemoveADs' : 'buyRemoveADs');
  }

  override getIsPurchaseRemoveAd(): boolean {
    // Just the exact text 'bought' counts; no answer or another one means the ads stay.
    return IosBridge.sendToPurchases('gainADsStatus') === 'bought';
  }
}
