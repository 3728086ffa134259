import { audio, engine, guarded, host, type Node } from '../../engine';
import { EventSystem } from '../../frame/eventSystem';
import { Overlay } from '../overlay';
import { refused } from '../promises';
import { tellVideosOfVisibility } from '../rewardedVideo';
import type { BaseServer } from '../server/baseServer';

/** Whom the adapter serves: through it, it reaches the backend client. */
export interface Home {
  readonly server: BaseServer;
}

export type ShowHandler = (info?: any) => void;

/** Seconds away from the game after which a share counts as done. */
const SHARE_TIME = 2;

/**
 * What the game can ask of its host. Each operation has a harmless default here, and an adapter replaces
 * those that its host offers. Every promise settles once; callers act only on success.
 */
export class BaseSDK extends EventSystem {
  /** Called on each return to the foreground and each move to the background, by their owners' names. */
  readonly onShowEventCallBacks = new Map<string, ShowHandler>();
  readonly onHideEventCallBacks = new Map<string, ShowHandler>();
  isInitRecord = false;
  /** When the game last left the foreground, in seconds. */
  shareHideTime = 0;
  /** How long it was away. */
  shareTimeDelt = 0;
  /** The player is elsewhere. Should the host forget to tell of the return, a finger on the game does. */
  private absence: Overlay | null = null;
  shareSucFunc: (() => void) | null = () => {};
  shareFaiFunc: (() => void) | null = () => {};

  hasShareRecord = true;
  hasPowerSystem = true;
  hasSetPanel = false;
  hasMoreBrilliant = false;
  hasCustomerService = false;
  hasFollow = true;
  hasVideos = true;

  constructor(protected readonly home: Home) {
    super();
    this.registerEvent();
    if (this.constructor === BaseSDK) host.log('error', '找不到对应平台sdk');
  }

  // Foreground and background

  /** Runs before the fields of a subclass are set: it only hooks up the host's events. */
  registerEvent(): void {
    host.onVisibility((isShown) => {
      this._runEvent(isShown ? 'onshow' : 'onhide');
      if (isShown) return;
      host.log('log', '切后台-----------------》》》》》');
      engine.pause(this);
      audio.pauseAll(this);
    });
  }

  _runEvent(kind: 'onshow' | 'onhide', info?: unknown): void {
    const now = host.uptime() / 1000;
    this.absence?.succeed();
    tellVideosOfVisibility(kind === 'onshow');
    if (kind === 'onhide') {
      this.shareHideTime = now;
      for (const call of this.onHideEventCallBacks.values()) guarded(() => call(info), kind);
      this.absence = new Overlay();
      this.absence.done.catch(() => this._runEvent('onshow'));
      return;
    }
    this.shareTimeDelt = Math.round((now - this.shareHideTime) * 1000) / 1000;
    for (const call of this.onShowEventCallBacks.values()) guarded(() => call(info), kind);
    this.settleShare();
    engine.resume(this);
    audio.resumeAll(this);
  }

  /** Where the host says nothing of a share, the time away tells: only the function called is cleared. */
  private settleShare(): void {
    if (this.shareTimeDelt >= SHARE_TIME) {
      this.shareSucFunc?.();
      this.shareSucFunc = null;
    } else {
      this.shareFaiFunc?.();
      this.shareFaiFunc = null;
    }
  }

  /** A share that the next return to the foreground decides. An older one that is still open has failed. */
  protected shareByTimeAway(): Promise<void> {
    this.shareFaiFunc?.();
    const share = new Overlay();
    this.shareSucFunc = share.succeed;
    this.shareFaiFunc = share.fail;
    return share.done;
  }

  /** The first handler under a name also runs at once; a later one takes its place. */
  registerOnShowEvent(callback: ShowHandler, owner: { name: string }): void {
    if (!this.onShowEventCallBacks.has(owner.name)) callback();
    this.onShowEventCallBacks.set(owner.name, callback);
  }

  registerOnHideEvent(callback: ShowHandler, owner: { name: string }): void {
    this.onHideEventCallBacks.set(owner.name, callback);
  }

  // Sharing and recording

  showShareMenu(): void {}
  hideShareMenu(): void {}
  /** Sets what a share from the host's own menu shows. */
  onShareAppMessage(): void {}
  /** There is something to share, and the host can share it. */
  get canShare(): boolean {
    return false;
  }
  shareAppMessage(): Promise<void> {
    return refused();
  }
  /** Starts or stops a recording of the screen. */
  record(_isStart: boolean): Promise<string | undefined> {
    return Promise.resolve(undefined);
  }
  shareRecord(_path?: string): Promise<void> {
    return refused();
  }
  screenShot(_node: Node): void {}

  // Login and user

  silentLogin(_isForced = false): Promise<unknown> {
    return refused();
  }
  authLogin(): Promise<unknown> {
    return refused();
  }
  getUserInfo(): Promise<unknown> {
    return refused();
  }
  saveLocalGuestKey(_key: string): void {}
  getLaunchOptionsSync(): { query?: Record<string, string> } | undefined {
    return undefined;
  }
  request(_url: string, _method = 'GET', _data?: unknown): Promise<any> {
    return refused();
  }

  // Advertisements

  /** Resolves when the video was watched to the end, rejects otherwise. */
  showRewardVideo(): Promise<void> {
    return refused();
  }
  loadRewardVideoAd(): void {}
  showSplashAd(): void {}
  saveNativeAdPosId(_id?: string): void {}
  showBannerAd(_anchor?: Node): void {}
  hideBannerAd(): void {}
  destroyBannerAd(): void {}
  showBlockAd(): void {}
  hideBlockAd(): void {}
  showNativeBanner(): void {}
  showNativeAdvanceBigBanner(_isCloseable: boolean): void {}
  hideNativeBanner(): void {}
  showNativeAdvanceBannerType(_type: number, _isCloseable: boolean): void {}
  hideNativeAdvanceBannerType(_type: number): void {}
  showFullAd(): void {}
  showOpenAd(): void {}
  /** Loads the box ad, or shows a loaded one. */
  showBoxAd(_isLoad = false): Promise<void> {
    return refused();
  }

  // Analytics

  gameLog(_event: string, _value: string | number): void {}
  authorizeTrack(_value: unknown): void {}
  gameTimePageLog(_isBegin: boolean, _page: string): void {}
  gameLevelLog(_level: number): void {}
  gameLoginDayLog(_day: number): void {}
  gameUserTypeLog(_type: string): void {}
  gainDayTime(_day: number): void {}

  // Native shells and host extras

  vibrate(_isStrong?: boolean): void {}
  getLevelMapRandIndex(): number {
    return 0;
  }
  gameComment(): void {}
  showMoreGame(): void {}
  buyRemoveADs(_isRestore = false): void {}
  getIsPurchaseRemoveAd(): boolean {
    return false;
  }
  readyGo(): void {}
  loadSubPackage(_name: string): Promise<void> {
    return refused();
  }
  /** Resolves when the desktop has no shortcut to the game yet. */
  hasShortcutInstalled(): Promise<void> {
    return refused();
  }
  showAddToMyGameGuide(): void {}
  setClipboardData(): Promise<void> {
    return refused();
  }
  checkFollowState(_callback: (state: any) => void): void {}
  follow(_callback?: () => void): void {}
  showMoreGamesModal(): void {}
  updateRealNameTime(): void {}
}
