import { host, randomOf } from '../../engine';
import { BigNum, Data, Global, Manager, TimeUtils } from '../../frame';
import { type ConsultRow, Tables } from '../tables';
import { Offices } from './offices';

/** Seconds between two steps of the economy. */
const TICK = 0.1;
const SAVE_EVERY = 30;
/** Seconds between two coffee offers. */
const OFFER_EVERY = 120;
/** The group of the guide that asks the newcomer to work by hand. */
const WORK_GUIDE = 3;
const FIRST_GOLD = 300;

/** How many coins fly for an order, and the least seconds between two such flights. */
const COINS = 10;
const FLIGHT_EVERY = 0.5;

/**
 * The idle office: every screen of it reads and changes the economy here. While the office is open, one
 * order after the other is served and paid; what was earned in the player's absence, `IdleGameCtrl` adds.
 */
export class IdleGameData extends Offices {
  dialogPool: string[] = [];
  saveCounter = 0;
  /** The moments of the last two steps, in milliseconds. */
  lastTime = 0;
  currTime = 0;
  private sinceFlight = FLIGHT_EVERY;

  override init(): void {
    this.hearChanges();
    this.initConfig();
    this.initIdleGameTimer();
    this.initDefaultData();
    this.updateProdLineLevelMax();
    this.regEvent();
  }

  private initConfig(): void {
    this.initAimConfig();
    this.initOfficeConfig();
    this.initDialogConfig();
  }

  private initDialogConfig(): void {
    this.dialogPool = [...Tables.Dialog.getAll().values()].map(({ dialog }) => dialog);
  }

  private initIdleGameTimer(): void {
    this.schedule(() => this.tick(), TICK);
  }

  /** What a newcomer starts with; later starts only go on building. */
  private initDefaultData(): void {
    if (this.getIdleGold().lte(new BigNum())) this.addIdleGold(new BigNum(FIRST_GOLD));
    if (this.getOfficeLevelByID(1) <= 0) {
      this.setOfficeLevelByID(1, 1);
      this.setOfficeCanUnlock(2, true);
    }
    this.countAims();
    this.findOfficeInUse();
    this.resumeBuilding();
  }

  private regEvent(): void {
    this.on('guide-allEnd', this.onGuideAllEnd);
    this.on('guide-begin', this.onGuideBegin);
    this.on('guide-end', this.onGuideEnd);
  }

  /** The screens show what another page has bought and earned. */
  override onJoined(): void {
    this.countAims();
    this.resumeBuilding();
    this.updateProdLineLevelMax();
    this.emit('add-gold');
    this.emit('idlegame-joined');
  }

  // ---- Time --------------------------------------------------------------------------------------------

  /** A step of the economy: as long as the time since the last one, however late it comes. */
  tick(): void {
    this.lastTime = this.currTime;
    this.currTime = host.now();
    if (this.lastTime === 0) return;
    // A clock that was set back takes nothing away.
    const seconds = Math.max(0, (this.currTime - this.lastTime) / 1000);
    if (!this._vo.isOffline) this.work(seconds);
    this.saveCounter += seconds;
    if (this.saveCounter > SAVE_EVERY) {
      this.saveCounter = 0;
      Data.saveAllData();
    }
    this._vo.buffShowCounter += seconds;
    if (this._vo.buffShowCounter > OFFER_EVERY) {
      this._vo.buffShowCounter = 0;
      if (this._vo.isGuideAllEnd) this.emit('show-buff');
    }
  }

  private work(seconds: number): void {
    this.sinceFlight += seconds;
    if (this._vo.canProd) this.countDownProd(seconds);
    this.checkProd();
    this.countDownBuilding(seconds);
    this.countDownBuff(seconds);
    this.countOrder(seconds);
  }

  // ---- Orders ------------------------------------------------------------------------------------------

  getCurOrderID(): number {
    return this._vo.curOrderID;
  }
  setCurOrderID(id: number): void {
    this._vo.curOrderID = id;
    this.emit('idlegame-orderchange', id);
  }
  getCurOrderConfig(): ConsultRow {
    return this.getConfig(this.getCurOrderID());
  }

  /** The next order: each adviser has one in every round, in a new sequence. Nothing while nobody works. */
  private getOneOrder(): number | undefined {
    const { orderList } = this._vo;
    if (orderList.length === 0) {
      const ids = this.hired();
      while (ids.length > 0) orderList.push(...ids.splice(ids.indexOf(randomOf(ids)), 1));
    }
    return orderList.pop();
  }
  private takeNextOrder(): void {
    const next = this.getOneOrder();
    if (next !== undefined) this.setCurOrderID(next);
  }
  /** Whether somebody works on the order; one whose adviser isn't there goes to another. */
  private isServed(): boolean {
    const works = () => this.getCurOrderID() > 0 && this.getAdviserLevelByID(this.getCurOrderID()) > 0;
    if (!works()) this.takeNextOrder();
    return works();
  }

  private countDownProd(seconds: number): void {
    if (this.isServed()) this.addAdviceTimes(seconds);
  }

  /** Pays an order that is complete: at most one with each step, and what was worked beyond it stays. */
  private checkProd(): void {
    if (!this.isServed()) return;
    const id = this.getCurOrderID();
    const line = this.getProdLineData(id);
    const time = this.getCurrProdTime(id);
    if (line.timer < time) return;
    line.timer -= time;
    this.addIdleGold(this.getProductionByID(id));
    this.showCoins();
    this.takeNextOrder();
    void this.saveData();
  }

  /** Orders may be paid faster than coins fly. */
  private showCoins(): void {
    if (this.sinceFlight < FLIGHT_EVERY) return;
    this.sinceFlight = 0;
    Manager.Effect.showIdleGoldEffect(COINS);
  }

  /** The player lends a hand: coffee doubles that, too. */
  advise(): void {
    this.addAdviceTimes(Global.ButtonAdviceSubTime * (this.getDoubleTime() > 0 ? 2 : 1));
  }
  addAdviceTimes(seconds: number): void {
    this.getProdLineData(this.getCurOrderID()).timer += seconds;
  }

  getDialogText(): string {
    return randomOf(this.dialogPool);
  }

  // ---- Coffee ------------------------------------------------------------------------------------------

  getOrderCount(): number {
    return this._vo.orderCount;
  }
  setOrderCount(seconds: number): void {
    this._vo.orderCount = seconds;
  }
  private countOrder(seconds: number): void {
    if (this._vo.orderCount === 0) return;
    this._vo.orderCount -= seconds;
    if (this._vo.orderCount >= 0) return;
    this._vo.orderCount = 0;
    this.emit('order-end');
  }

  getDoubleTime(): number {
    return this._vo.doubleTime;
  }
  setDoubleTime(seconds: number): void {
    this._vo.doubleTime = seconds;
  }
  addDoubleTime(seconds: number): void {
    this._vo.doubleTime = Math.max(0, this._vo.doubleTime + seconds);
    if (this._vo.doubleTime === 0) this.emit('idlegame-doubleend');
  }
  /** Uses up double time; tells how much of the span it covered. */
  countDownBuff(seconds: number): number {
    const covered = Math.min(this._vo.doubleTime, seconds);
    if (this._vo.doubleTime > 0) this.addDoubleTime(-seconds);
    return covered;
  }

  // ---- Here and away -----------------------------------------------------------------------------------

  /** However the run ends, the absence begins at the last save: what was paid until then never counts twice. */
  override saveData(): Promise<void> {
    if (!this.getIdleIsOffline()) this.setIdleOfflineTime(TimeUtils.instance.getServerTime());
    return super.saveData();
  }

  getIdleOfflineTime(): number {
    return this._vo.idleOfflineTime;
  }
  setIdleOfflineTime(time: number): void {
    this._vo.idleOfflineTime = time;
  }
  getIdleLoginTime(): number {
    return this._vo.idleLoginTime;
  }
  setIdleLoginTime(time: number): void {
    this._vo.idleLoginTime = time;
  }
  getIdleIsOffline(): boolean {
    return this._vo.isOffline;
  }
  /** What lies before a return is paid as an absence: the steps of the economy count from here. */
  setIdleIsOffline(isOffline: boolean): void {
    this._vo.isOffline = isOffline;
    if (!isOffline) this.currTime = host.now();
  }
  getIsIdleGame(): boolean {
    return this._vo.isIdleGame;
  }
  setIsIdleGame(isOpen: boolean): void {
    this._vo.isIdleGame = isOpen;
  }
  getCanProd(): boolean {
    return this._vo.canProd;
  }
  setCanProd(canProd: boolean): void {
    this._vo.canProd = canProd;
  }

  // ---- The guide ---------------------------------------------------------------------------------------

  getGuideIsAllEnd(): boolean {
    return this._vo.isGuideAllEnd;
  }
  private onGuideAllEnd(): void {
    this._vo.isGuideAllEnd = true;
  }
  private onGuideBegin(group: number): void {
    if (group === WORK_GUIDE) this.setCanProd(false);
  }
  private onGuideEnd(): void {
    this.setCanProd(true);
  }
}
