import { Cfg } from '../../config';
import { events, host } from '../../engine';
import { Data, Manager, TimeUtils } from '../../frame';
import { Platform } from '../../platform';
import { Fans } from './fans';
import { FIRST_MODE } from './levelProgress';

/** What one unit of the older currency is worth in coins. */
const OLD_KEY_WORTH = 50;

/** The player: everything that the game reads or changes in the record goes through this one object. */
export class GameData extends Fans {
  static instance: GameData;
  /** The music of the game scene: 0 none, 1 that of the level select, 2 that of the levels. */
  static bgmID = 0;

  /** Set by the cheat panel: an interstitial at every level. */
  isFullAdTest = false;
  /** The lines of the chat mode by their number. */
  chatLibrary: Record<string, { chatContent: string; istrue: number }> = {};

  constructor() {
    super();
    GameData.instance = this;
  }

  /** Brings the stored record into today's form and gets everything ready that hangs on it. */
  init(): void {
    this.readData();
    if (this.getIsRemoveAd()) Platform.instance.removeAds();
    events.on('bms-switch', this.updateMapCount, this);
    events.on('buy-removeAdSuc', this.onBuyRemoveAd, this);
    events.on('server-time-update', this.onServerTime, this);
    // Pages that were asleep don't hear of each other: they look when they come back.
    events.on('onshow', this.catchUp, this);
    host.onForeignWrite(() => this.catchUp());
    this.oldDataAdapt();
    this.updateTempVarring();
    events.emit('player-login');
    this.saveData();
    this.initLevelMapBySpecialUnlock();
    this.initFansRole();
    this.initDialogLibraray();
  }

  /** Joins in what another page of the game has stored, and lets the open screens show it. */
  private catchUp(): void {
    if (GameData.instance !== this) return;
    Data.joinAllData();
    if (!this._vo.catchUp()) return;
    this.updateTempVarring();
    events.emit('key-change', 0, this.getKey(), this.getKey());
    events.emit('power-change');
  }

  /** Takes over what older versions kept in other fields. */
  oldDataAdapt(): void {
    const vo = this._vo;
    vo.key2 += OLD_KEY_WORTH * vo.key;
    vo.key = 0;
    if (!vo.topLevel) return;
    vo.topLevels[FIRST_MODE] = vo.topLevel;
    delete vo.topLevel;
  }

  updateTempVarring(): void {
    this.updateMapCount();
    this.updateCurUnlockGameModeIndex();
  }

  /** Changes the balance; coins that come in fly to the balance on the screen. */
  addKey(change: number): void {
    const before = this.getKey();
    this.setKey(before + change);
    this.saveData();
    if (change > 0) Manager.Effect.showKeyEffect(change, change, before);
  }

  // ---- The chat mode's lines ---------------------------------------------------------------------------

  initDialogLibraray(): void {
    const lines = [...Cfg.ChatLibrary.getAll().values()];
    this.chatLibrary = Object.fromEntries(
      lines.map(({ dialogID, chatContent, istrue }) => [dialogID, { chatContent, istrue }]),
    );
  }
  getDialogByID(id: number): string | undefined {
    // The table comes with the first chat.
    if (!this.chatLibrary[id]) this.initDialogLibraray();
    const line = this.chatLibrary[id];
    if (!line) host.log('warn', `没有id为${id}字库`);
    return line?.chatContent;
  }
  /** 0 a lie, 1 the truth, 2 neither. */
  getDialogIsTrue(id: number): number {
    return this.chatLibrary[id]?.istrue ?? 0;
  }

  // ---- Events ------------------------------------------------------------------------------------------

  /** Counts a run, and a day when it is the first run of one. */
  private onServerTime(): void {
    const vo = this._vo;
    if (vo.curDayIsLogin) return;
    const time = TimeUtils.instance;
    vo.curDayIsLogin = true;
    vo.lastLoginTimestamp = vo.loginTimestamp;
    vo.loginTimestamp = time.getServerTime();
    if (time.getIsSecondDay(vo.lastLoginTimestamp)) {
      if (vo.loginDay !== 0) events.emit('player-secondDay');
      vo.loginDay++;
      vo.curDayLoginNum = 1;
    } else {
      vo.curDayLoginNum++;
    }
    vo.isNewUser = vo.loginDay === 1;
    const dates = [time.getLocalTime(), vo.loginTimestamp].map((moment) => time.timestamp2date(moment));
    host.log('log', '[GameData]', ...dates, vo.loginDay);
  }

  private onBuyRemoveAd(): void {
    this.setIsRemoveAd(true);
    Platform.instance.removeAds();
    events.emit('update-isRemoveAd');
    events.emit('gamelog', 'Purchase_NoAD_succeed');
    this.saveData();
  }
}
