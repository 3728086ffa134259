import { events, guarded, host, type Node } from '../engine';
import { Data } from '../frame/mvcs/data';
import { PlatformConfig } from './config';
import { eServerId, PlatformSetting } from './define';
import { detectHostKind, HostKind } from './hostKind';
import { quiet } from './promises';
import { AnZhuo } from './sdk/anZhuo';
import { AppleIOS } from './sdk/appleIos';
import { BaiDu } from './sdk/baiDu';
import { BaseSDK, type Home, type ShowHandler } from './sdk/baseSdk';
import { ByteDance } from './sdk/byteDance';
import { Kwaigame } from './sdk/kwaigame';
import { OPPO } from './sdk/oppo';
import { QQPlay } from './sdk/qqPlay';
import { VIVO } from './sdk/vivo';
import { WeChat } from './sdk/weChat';
import { BaseServer } from './server/baseServer';
import { Tamsel } from './server/tamsel';

type Adapter = new (home: Home) => BaseSDK;

/** The mini-game hosts that the engine takes for one: the first whose object is there counts. */
const likeWeChat: [id: string, adapter: Adapter][] = [
  ['tt', ByteDance],
  ['qq', QQPlay],
  ['wx', WeChat],
];

const adapters: Record<string, Adapter> = {
  [HostKind.OppoGame]: OPPO,
  [HostKind.BaiduGame]: BaiDu,
  [HostKind.VivoGame]: VIVO,
  [HostKind.Android]: AnZhuo,
  [HostKind.IOS]: AppleIOS,
};

/** The host's short name in the configuration, and its adapter. */
function chooseAdapter(kind: string): [id: string, adapter: Adapter] {
  if (host.globals.kwaigame) {
    host.log('log', '我是快手');
    return ['ks', Kwaigame];
  }
  if (kind === HostKind.WeChatGame) {
    return likeWeChat.find(([id]) => host.globals[id]) ?? ['wx', WeChat];
  }
  return [kind, adapters[kind] ?? BaseSDK];
}

/**
 * The game's one way to its host and to the backend. Screens and levels ask it for videos, banners, shares
 * and all else that a host offers; what the host lacks does nothing.
 */
export class Platform {
  static _instance: Platform | null = null;

  /** Made when it is first asked for, and there for the whole run. */
  static get instance(): Platform {
    return Platform._instance ?? new Platform();
  }

  platformId: string;
  serverId: eServerId;
  server: BaseServer = new BaseServer();
  setting = new PlatformSetting();
  /** Whether an interstitial may show now; the cool-down keeps it. */
  isCanShowInsert = true;

  private _canShowAd = true;
  private readonly _sdk: BaseSDK;

  constructor() {
    const kind = detectHostKind();
    PlatformConfig.platformId = kind;
    this.serverId = PlatformConfig.getAppConfig().server;
    Platform._instance = this;
    const [id, adapter] = chooseAdapter(kind);
    PlatformConfig.platformId = id;
    this.platformId = id;
    this._sdk = new adapter(this);
    if (this.serverId === eServerId.Tamsel) this.server = new Tamsel(this);
  }

  get sdk(): BaseSDK {
    return this._sdk;
  }

  // Which host

  getIsByteDance = (): boolean => this.platformId === 'tt';
  getIsQQ = (): boolean => this.platformId === 'qq';
  getIsWeChat = (): boolean => this.platformId === 'wx';
  getIsKs = (): boolean => this.platformId === 'ks';
  getIsOppo = (): boolean => this.platformId === HostKind.OppoGame;
  getIsVivo = (): boolean => this.platformId === HostKind.VivoGame;
  getIsBaidu = (): boolean => this.platformId === HostKind.BaiduGame;
  getIsAnzhuo = (): boolean => this.platformId === HostKind.Android;
  getIsIOS = (): boolean => this.platformId === HostKind.IOS;
  getIsCN = (): boolean => PlatformConfig.getIsCN();
  getIsHuaWei = (): boolean => false;
  getIsOppoAndroid = (): boolean => false;
  getIsXiaomiAndroid = (): boolean => false;
  getIsKsAndroid = (): boolean => false;

  // What the host has

  getHasShareRecord = (): boolean => this._sdk.hasShareRecord;
  getHasPowerSystem = (): boolean => this._sdk.hasPowerSystem;
  getHasSetPanel = (): boolean => this._sdk.hasSetPanel;
  getHasMoreBrilliant = (): boolean => this._sdk.hasMoreBrilliant;
  getHasCustomerService = (): boolean => this._sdk.hasCustomerService;
  getHasFollow = (): boolean => this._sdk.hasFollow;
  getAppName = (): string => PlatformConfig.getAppConfig().appName;

  // Advertisements

  /**
   * Resolves when a video was watched to the end, once every record is saved; rejects in every other case.
   * Only the success earns a reward.
   */
  showRewardVideoAd(): Promise<void> {
    const watched = this._canShowAd ? this._sdk.showRewardVideo() : Promise.resolve();
    return quiet(
      watched.then(
        () => {
          host.log('log', '[platform][看完视频]');
          guarded(() => Data.saveAllData(), 'saving after a video');
        },
        () => Promise.reject(),
      ),
    );
  }

  showBannerAd(anchor?: Node): void {
    host.log('log', 'showBannerAd1111----------');
    this.requestBanner(anchor);
  }

  showBannerAd2(anchor?: Node): void {
    host.log('log', 'showBannerAd2222--------');
    this.requestBanner(anchor);
  }

  /** Banners stay away until the backend switches them on with a 0. */
  private requestBanner(anchor?: Node): void {
    if (!this.server.getSwitchNumberFiled('bannerAd')) this._sdk.showBannerAd(anchor);
  }

  hideBannerAd(): void {
    host.log('error', 'hideBannerAd');
    if (this._canShowAd) this._sdk.hideBannerAd();
  }

  hideNativeBanner(): void {
    if (this._canShowAd) this._sdk.hideNativeBanner();
  }

  destroyBannerAd(): void {
    if (this._canShowAd) this._sdk.destroyBannerAd();
  }

  showOpenAd(): void {
    if (this._canShowAd) this._sdk.showOpenAd();
  }

  /** Asks for an interstitial if the cool-down allows one. The event tells of the request, shown or not. */
  showFullAd(): void {
    host.log('log', '调用插屏', this._canShowAd, this.isCanShowInsert);
    if (!this._canShowAd || !this.isCanShowInsert) return;
    this._sdk.showFullAd();
    events.emit('showInsert-success');
  }

  /** Stops all advertisements, or lets them show again. */
  stopAllAd(): void {
    this._sdk.hideBannerAd();
    this._canShowAd = !this._canShowAd;
  }

  showSplashAd = (): void => this._sdk.showSplashAd();
  loadRewardVideoAd = (): void => this._sdk.loadRewardVideoAd();
  saveNativeAdPosId = (id: string): void => this._sdk.saveNativeAdPosId(id);
  showNativeBanner = (_isCloseable?: boolean): void => this._sdk.showNativeBanner();
  showNativeAdvanceBigBanner = (isCloseable: boolean): void =>
    this._sdk.showNativeAdvanceBigBanner(isCloseable);
  showNativeAdvanceBannerType = (type: number, isCloseable: boolean): void =>
    this._sdk.showNativeAdvanceBannerType(type, isCloseable);
  hideNativeAdvanceBannerType = (type: number): void => this._sdk.hideNativeAdvanceBannerType(type);
  showBlockAd = (): void => this._sdk.showBlockAd();
  hideBlockAd = (): void => this._sdk.hideBlockAd();
  showBoxAd = (isLoad = false): Promise<void> => quiet(this._sdk.showBoxAd(isLoad));

  // Device

  /** Vibrates, unless the player has switched that off. */
  vibrate(isStrong?: boolean): void {
    if (this.setting.isVibrate) this._sdk.vibrate(isStrong);
  }

  /** Starts or stops a recording of the screen. */
  record(isStart: boolean): Promise<string | undefined> {
    host.log('log', '[Platform][record]', isStart);
    return quiet(this._sdk.record(isStart));
  }

  screenShot = (node: Node): void => this._sdk.screenShot(node);

  // Login, foreground and sharing

  silentLogin = (isForced = false): Promise<unknown> => quiet(this._sdk.silentLogin(isForced));
  getUserInfo = (): Promise<unknown> => quiet(this._sdk.getUserInfo());
  saveLocalGuestKey = (key: string): void => this._sdk.saveLocalGuestKey(key);
  registerOnShowEvent = (callback: ShowHandler, owner: { name: string }): void =>
    this._sdk.registerOnShowEvent(callback, owner);
  registerOnHideEvent = (callback: ShowHandler, owner: { name: string }): void =>
    this._sdk.registerOnHideEvent(callback, owner);
  onShareAppMessage = (): void => this._sdk.onShareAppMessage();
  shareAppMessage = (): Promise<void> => quiet(this._sdk.shareAppMessage());
  /** Shares a clip; without a path, the last recording that was kept. */
  shareRecord = (path?: string): Promise<void> => quiet(this._sdk.shareRecord(path));

  // Analytics

  gameLog = (event: string, parameters: string): void => this._sdk.gameLog(event, parameters);
  gameTimePageLog = (isBegin: boolean, page: string): void => this._sdk.gameTimePageLog(isBegin, page);
  gameLevelLog = (level: number): void => this._sdk.gameLevelLog(level);
  gameLoginDayLog = (day: number): void => this._sdk.gameLoginDayLog(day);
  gameUserTypeLog = (type: string): void => this._sdk.gameUserTypeLog(type);
  gainDayTime = (day: number): void => this._sdk.gainDayTime(day);
  authorizeTrack = (value: unknown): void => this._sdk.authorizeTrack(value);

  // Native shells and host extras

  getLevelMapRandIndex = (): number => this._sdk.getLevelMapRandIndex();
  gameComment = (): void => this._sdk.gameComment();
  /** Buys the removal of advertisements, or restores it; "buy-removeAdSuc" tells of the success. */
  buyRemoveADs = (isRestore = false): void => this._sdk.buyRemoveADs(isRestore);
  getIsPurchaseRemoveAd = (): boolean => this._sdk.getIsPurchaseRemoveAd();
  showMoreGame = (): void => this._sdk.showMoreGame();
  getLaunchOptionsSync = () => this._sdk.getLaunchOptionsSync();
  request = (url: string, method = 'GET', data?: unknown): Promise<any> =>
    quiet(this._sdk.request(url, method, data));
  /** Resolves when the desktop has no shortcut to the game yet. */
  hasShortcutInstalled = (): Promise<void> => quiet(this._sdk.hasShortcutInstalled());
  showAddToMyGameGuide = (): void => this._sdk.showAddToMyGameGuide();
  readyGo = (): void => this._sdk.readyGo();
  loadSubPackage = (name: string): Promise<void> => quiet(this._sdk.loadSubPackage(name));
  setClipboardData = (): Promise<void> => quiet(this._sdk.setClipboardData());
  follow = (callback?: () => void): void => this._sdk.follow(callback);
  checkFollowState = (callback: (state: any) => void): void => this._sdk.checkFollowState(callback);
  updateRealNameTime = (): void => this._sdk.updateRealNameTime();
  showMoreGamesModal = (): void => this._sdk.showMoreGamesModal();
}
