import { events, guarded, host, motion, type Node } from '../engine';
import { Data } from '../frame/mvcs/data';
import { unawaited } from '../frame/unawaited';
import { PlatformConfig } from './config';
import { type AcceleType, eServerId, PlatformSetting } from './define';
import { detectHostKind, HostKind } from './hostKind';
import { isCovered, isSheetOpen, Overlay } from './overlay';
import { attempt, outcome } from './promises';
import { forgetVideos, KNOWN, payVideo, payWithKeptVideo } from './rewardedVideo';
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
import { showText } from './toast';
import words from './words';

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
  /** The player has bought the removal of advertisements; rewarded videos stay. */
  private isAdFree = false;
  private openVideos = 0;
  private readonly _sdk: BaseSDK;

  constructor() {
    const kind = detectHostKind();
    PlatformConfig.platformId = kind;
    this.serverId = PlatformConfig.getAppConfig().server;
    Platform._instance = this;
    const [id, adapter] = chooseAdapter(kind);
    PlatformConfig.platformId = id;
    this.platformId = id;
    Overlay.forgetAll();
    forgetVideos();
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
  /** Without them nothing is offered for a video. */
  getHasVideos = (): boolean => this._sdk.hasVideos;
  getAppName = (): string => PlatformConfig.getAppConfig().appName;

  /** Tells the host something. What it throws costs a line in the log and stops nobody. */
  private tell<T>(call: (sdk: BaseSDK) => T): T | undefined {
    return attempt(() => call(this._sdk));
  }

  /** Asks the host for something. What it throws is a refusal. */
  private ask<T>(call: (sdk: BaseSDK) => Promise<T>): Promise<T> {
    return unawaited(outcome(() => call(this._sdk)));
  }

  // Advertisements

  /** A rewarded video is on, or on its way. */
  get isVideoOn(): boolean {
    return this.openVideos > 0;
  }

  /** A video, a share or a purchase is under way: the page must not go now. */
  get isBusy(): boolean {
    return this.isVideoOn || isCovered();
  }

  /**
   * Resolves when a video was watched to the end, once every record is saved; rejects in every other case.
   * Only the success earns a reward.
   */
  showRewardVideoAd(): Promise<void> {
    const isPaid = !this._canShowAd || (!this.isVideoOn && payWithKeptVideo());
    const watched = isPaid ? Promise.resolve() : this.ask((sdk) => sdk.showRewardVideo());
    this.openVideos++;
    const end = () => void this.openVideos--;
    watched.then(end, end);
    return unawaited(
      watched.then(
        () => {
          host.log('log', '[platform][看完视频]');
          guarded(() => Data.saveAllData(), 'saving after a video');
        },
        (reason) => {
          if (reason !== KNOWN && !this.isVideoOn) showText(words.noVideos);
          return Promise.reject();
        },
      ),
    );
  }

  /** A video was watched for something that nobody needs any more: the player hears that the next one is free. */
  keepVideo(): void {
    payVideo();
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
    if (this.isAdFree) return;
    if (!this.server.getSwitchNumberFiled('bannerAd')) this.tell((sdk) => sdk.showBannerAd(anchor));
  }

  hideBannerAd(): void {
    host.log('error', 'hideBannerAd');
    if (this._canShowAd) this.tell((sdk) => sdk.hideBannerAd());
  }

  hideNativeBanner(): void {
    if (this._canShowAd) this.tell((sdk) => sdk.hideNativeBanner());
  }

  destroyBannerAd(): void {
    if (this._canShowAd) this.tell((sdk) => sdk.destroyBannerAd());
  }

  showOpenAd(): void {
    if (this._canShowAd) this.tell((sdk) => sdk.showOpenAd());
  }

  /**
   * Asks for an interstitial if the cool-down allows one, and if it can't get in the way of a rewarded video.
   * The event tells of the request, shown or not.
   */
  showFullAd(): void {
    host.log('log', '调用插屏', this._canShowAd, this.isCanShowInsert);
    if (!this._canShowAd || !this.isCanShowInsert || this.isVideoOn || this.isAdFree) return;
    this.tell((sdk) => sdk.showFullAd());
    events.emit('showInsert-success');
  }

  /** Who has paid for it sees neither interstitials nor banners any more. */
  removeAds(): void {
    this.isAdFree = true;
    this.tell((sdk) => sdk.hideBannerAd());
  }

  /** Stops all advertisements, or lets them show again. */
  stopAllAd(): void {
    this.tell((sdk) => sdk.hideBannerAd());
    this._canShowAd = !this._canShowAd;
  }

  showSplashAd = (): void => this.tell((sdk) => sdk.showSplashAd());
  loadRewardVideoAd = (): void => this.tell((sdk) => sdk.loadRewardVideoAd());
  saveNativeAdPosId = (id: string): void => this.tell((sdk) => sdk.saveNativeAdPosId(id));
  showNativeBanner = (_isCloseable?: boolean): void => this.tell((sdk) => sdk.showNativeBanner());
  showNativeAdvanceBigBanner = (isCloseable: boolean): void =>
    this.tell((sdk) => sdk.showNativeAdvanceBigBanner(isCloseable));
  showNativeAdvanceBannerType = (type: number, isCloseable: boolean): void =>
    this.tell((sdk) => sdk.showNativeAdvanceBannerType(type, isCloseable));
  hideNativeAdvanceBannerType = (type: number): void =>
    this.tell((sdk) => sdk.hideNativeAdvanceBannerType(type));
  showBlockAd = (): void => this.tell((sdk) => sdk.showBlockAd());
  hideBlockAd = (): void => this.tell((sdk) => sdk.hideBlockAd());
  showBoxAd = (isLoad = false): Promise<void> => this.ask((sdk) => sdk.showBoxAd(isLoad));

  // Device

  /** Vibrates, unless the player has switched that off. */
  vibrate(isStrong?: boolean): void {
    if (this.setting.isVibrate) this.tell((sdk) => sdk.vibrate(isStrong));
  }

  /** Tells when a gesture with the whole phone begins to hold, and when it stops. There is one at a time. */
  addAccelerometerEvent(kind: AcceleType, callback: (holds: boolean) => void): void {
    motion.watchGesture(kind, callback);
  }
  /** Ends that. */
  stopAccelerometerEvent(): void {
    motion.stopGesture();
  }

  /** Starts or stops a recording of the screen. */
  record(isStart: boolean): Promise<string | undefined> {
    host.log('log', '[Platform][record]', isStart);
    return this.ask((sdk) => sdk.record(isStart));
  }

  screenShot = (node: Node): void => this.tell((sdk) => sdk.screenShot(node));

  // Login, foreground and sharing

  silentLogin = (isForced = false): Promise<unknown> => this.ask((sdk) => sdk.silentLogin(isForced));
  getUserInfo = (): Promise<unknown> => this.ask((sdk) => sdk.getUserInfo());
  saveLocalGuestKey = (key: string): void => this.tell((sdk) => sdk.saveLocalGuestKey(key));
  registerOnShowEvent = (callback: ShowHandler, owner: { name: string }): void =>
    this._sdk.registerOnShowEvent(callback, owner);
  registerOnHideEvent = (callback: ShowHandler, owner: { name: string }): void =>
    this._sdk.registerOnHideEvent(callback, owner);
  onShareAppMessage = (): void => this.tell((sdk) => sdk.onShareAppMessage());
  /** The player is before a share sheet that the host closes. */
  get isSharing(): boolean {
    return isSheetOpen();
  }
  /** Whether `shareAppMessage` can do anything now. */
  get canShare(): boolean {
    return this._sdk.canShare;
  }
  shareAppMessage = (): Promise<void> => this.ask((sdk) => sdk.shareAppMessage());
  /** Shares a clip; without a path, the last recording that was kept. */
  shareRecord = (path?: string): Promise<void> => this.ask((sdk) => sdk.shareRecord(path));

  // Analytics

  gameLog = (event: string, parameters: string): void => this.tell((sdk) => sdk.gameLog(event, parameters));
  gameTimePageLog = (isBegin: boolean, page: string): void =>
    this.tell((sdk) => sdk.gameTimePageLog(isBegin, page));
  gameLevelLog = (level: number): void => this.tell((sdk) => sdk.gameLevelLog(level));
  gameLoginDayLog = (day: number): void => this.tell((sdk) => sdk.gameLoginDayLog(day));
  gameUserTypeLog = (type: string): void => this.tell((sdk) => sdk.gameUserTypeLog(type));
  gainDayTime = (day: number): void => this.tell((sdk) => sdk.gainDayTime(day));
  authorizeTrack = (value: unknown): void => this.tell((sdk) => sdk.authorizeTrack(value));

  // Native shells and host extras

  getLevelMapRandIndex = (): number => this.tell((sdk) => sdk.getLevelMapRandIndex()) ?? 0;
  gameComment = (): void => this.tell((sdk) => sdk.gameComment());
  /** Buys the removal of advertisements, or restores it; "buy-removeAdSuc" tells of the success. */
  buyRemoveADs = (isRestore = false): void => this.tell((sdk) => sdk.buyRemoveADs(isRestore));
  getIsPurchaseRemoveAd = (): boolean => this.tell((sdk) => sdk.getIsPurchaseRemoveAd()) ?? false;
  showMoreGame = (): void => this.tell((sdk) => sdk.showMoreGame());
  getLaunchOptionsSync = () => this.tell((sdk) => sdk.getLaunchOptionsSync());
  request = (url: string, method = 'GET', data?: unknown): Promise<any> =>
    this.ask((sdk) => sdk.request(url, method, data));
  /** Resolves when the desktop has no shortcut to the game yet. */
  hasShortcutInstalled = (): Promise<void> => this.ask((sdk) => sdk.hasShortcutInstalled());
  showAddToMyGameGuide = (): void => this.tell((sdk) => sdk.showAddToMyGameGuide());
  readyGo = (): void => this.tell((sdk) => sdk.readyGo());
  loadSubPackage = (name: string): Promise<void> => this.ask((sdk) => sdk.loadSubPackage(name));
  setClipboardData = (): Promise<void> => this.ask((sdk) => sdk.setClipboardData());
  follow = (callback?: () => void): void => this.tell((sdk) => sdk.follow(callback));
  checkFollowState = (callback: (state: any) => void): void =>
    this.tell((sdk) => sdk.checkFollowState(callback));
  updateRealNameTime = (): void => this.tell((sdk) => sdk.updateRealNameTime());
  showMoreGamesModal = (): void => this.tell((sdk) => sdk.showMoreGamesModal());
}
