/*
 * Holds the state of the adviser page and raises advisers, for gold or for a video. Levels,
 * prices, times and multipliers stay with IdleGameCtrl.data, which UIAdviserData asks on each
 * call. Its own record keeps just the chosen adviser, the video countdown and the upgrade counts.
 * UIAdviserCtrl changes both and emits events for the log and for listeners.
 */
import { BigNum, eLayer, eUITranstorm, GameUtils, Global, opens, ResPath } from '../../frame';
import { UpgradeCode } from '../../game';
import { afterVideo } from '../../game/video';
import { IdleGameCtrl } from '../idle-game/ctrl';
import { OpenedData, OpenedVO } from '../openedVO';
import words from './words';

/** The levels that a video gives. */
const VIDEO_LEVELS = 5;

export class UIAdviserVO extends OpenedVO {
  /**
   * Stays 0 until setAdviserID is called. Real ids count from 1.
   */
  adviserID = 0;
  /** Seconds until a video may be offered again. */
  upgradeX5Counter = 0;
  /** The upgrades of this run, by adviser from 0. */
  upgradeNum: number[] = [];
}

export class UIAdviserData extends OpenedData<UIAdviserVO> {
  override NAME = 'UIAdviserData';
  override _vo = new UIAdviserVO();

  private get game() {
    return IdleGameCtrl.data;
  }

  override init(): void {
    // The count has no floor and runs on below zero, so readers should test for zero or less, not
    // for exactly zero.
    this.on('every-second', () => this.addUpgradeX5Counter(-1));
  }

  getAdviserID(): number {
    return this._vo.adviserID;
  }
  setAdviserID(id: number): void {
    this._vo.adviserID = id;
  }
  getAdviserLevelByID(id: number): number {
    return this.game.getAdviserLevelByID(id);
  }
  getAdviserIsLock(id: number): boolean {
    return this.getAdviserLevelByID(id) <= 0;
  }
  getAdviserUpgradeCost(id: number): BigNum {
    return this.game.getPrice(id);
  }
  /**
   * No check and no price at this point: gold upgrades go through checkRaise and raise instead.
   */
  addAdviserLevel(id: number, count: number): void {
    this.game.addAdviserLevelByID(id, count);
  }
  getAdviserName(id: number): string {
    return this.game.getProductionName(id);
  }
  getProdLineLevelMax(): number {
    return this.game.getProdLineLevelMax();
  }
  getCurOrderID(): number {
    return this.game.getCurOrderID();
  }

  /** The income of an order at this level and at the next, without what doubles or multiplies all. */
  getProd(id: number): BigNum {
    return this.game.getProdMultByCurLevel(id).mul(new BigNum(this.game.getConfig(id).Produce));
  }
  getNextProd(id: number): BigNum {
    // Uses the same Produce as getProd, so the two differ by their multiplier alone. With a
    // Produce of 10, multipliers of 3 and 4 give 30 and 40.
    return this.game.getProductionAllMulNext(id).mul(new BigNum(this.game.getConfig(id).Produce));
  }
  /**
   * Takes no id but asks about the chosen adviser, as do the time and aim getters below, so
   * setAdviserID must come first.
   */
  getCurrProdTime(): number {
    return this.game.getCurrProdTime(this.getAdviserID());
  }
  getNextProdTime(): number {
    return this.game.getNextProdTime(this.getAdviserID());
  }

  getNextAimLevelDt(): number {
    return this.game.getNextAimLevelDt(this.getAdviserID());
  }
  getCurrAndNextAimName(): [current: string, next: string] {
    return this.game.getCurrAndNextAimName(this.getAdviserID());
  }
  getNextAimMul(): number | undefined {
    return this.game.getNextAimMul(this.getAdviserID());
  }

  getCanUpgrade(id: number): boolean {
    // Turns down id 0, no adviser chosen, before the game is asked.
    return id > 0 && this.game.canRaise(id);
  }
  getCurAdviserCanUpgrade(): boolean {
    return this.getCanUpgrade(this.getAdviserID());
  }
  /** Whom to show first: the one who is cheapest to raise, else who is at work. */
  getCostMinAdviserID(): number {
    // Takes the id from the first entry and relies on the game's order of the list. An empty list
    // gives undefined and falls back to the current order.
    return this.game.getAdviserCanUpgradeMinList()[0]?.[0] ?? this.getCurOrderID();
  }

  getUpgradeX5Counter(): number {
    return this._vo.upgradeX5Counter;
  }
  setUpgradeX5Counter(seconds: number): void {
    this._vo.upgradeX5Counter = seconds;
  }
  addUpgradeX5Counter(seconds: number): void {
    this._vo.upgradeX5Counter += seconds;
  }
  getUpgradeNum(id: number): number {
    return this._vo.upgradeNum[id - 1] ?? 0;
  }
  setUpgradeNum(id: number, count: number): void {
    // Id 3 goes to index 2. Skipped entries stay empty, and getUpgradeNum reads them as 0.
    this._vo.upgradeNum[id - 1] = count;
  }
  addUpgradeNum(id: number, count: number): void {
    this.setUpgradeNum(id, this.getUpgradeNum(id) + count);
  }
}

/** Opens the page of the advisers, and raises them. */
export class UIAdviserCtrl extends opens({
  path: ResPath.UIAdviser,
  layer: eLayer.Panel,
  effect: eUITranstorm.MoveBotToTop,
  showMask: true,
  record: UIAdviserData,
  yieldsTo: ResPath.UIHome,
}) {
  declare static instance: UIAdviserCtrl;

  /** One level for gold. */
  onBtnInfoUpgradeClick(id: number): UpgradeCode {
    const { data } = UIAdviserCtrl;
    const code = IdleGameCtrl.data.checkRaise(id);
    // A refusal leaves before anything is counted, logged or raised, and the caller gets the
    // reason.
    if (code !== UpgradeCode.Success) return code;
    data.addUpgradeNum(id, 1);
    // Must follow the count: 1 here means the first raise for gold in this run. Levels from videos
    // are not counted.
    if (data.getUpgradeNum(id) === 1) this.emit('gamelog', `Unlock_consult_${GameUtils.getZeroNum(id, 2)}`);
    IdleGameCtrl.data.raise(id);
    return code;
  }

  /** Five levels for a video, even above what the office allows. */
  onBtnUpgradeX5(id: number): void {
    this.emit('gamelog', 'UpgradeX5_click');
    afterVideo(() => {
      UIAdviserCtrl.data.addAdviserLevel(id, VIDEO_LEVELS);
      GameUtils.showText(words.raised.zh);
      UIAdviserCtrl.data.setUpgradeX5Counter(Global.AdviserUpgradeX5Time);
      // Emitted after the levels and the countdown are set, so listeners find the new values.
      this.emit('adviser-videoUpgrade');
      this.emit('gamelog', 'UpgradeX5_end');
    });
  }
}
