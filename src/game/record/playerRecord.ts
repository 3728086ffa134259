/*
 * Keeps one GameUserVO in `_vo` and lets callers read and change it through small accessors;
 * LevelProgress extends the class and works on the same `_vo`. Getters answer from memory. Setters
 * come in two kinds: some write the record out at once through saveData, the others change memory
 * alone, so their value reaches the storage only when a later saveData takes it along. Changes of
 * the coins and of the restore time are also announced by events.
 */
import { events } from '../../engine';
import { GameUserVO } from './gameUserVO';

/** Holds the player's record and gives access to its plain fields. */
export class PlayerRecord {
  _vo = new GameUserVO();

  readData(): void {
    this._vo.readData();
  }
  saveData(): void {
    this._vo.saveData();
  }

  // ---- Logins and flags --------------------------------------------------------------------------------

  getLoginDay(): number {
    return this._vo.loginDay;
  }
  getCurDayLoginNum(): number {
    return this._vo.curDayLoginNum;
  }
  getIsNewUser(): boolean {
    return this._vo.isNewUser;
  }
  getIsFristLogin(): boolean {
    return this._vo.isFristLogin;
  }
  /**
   * Called without an argument, it clears the flag. Memory alone is changed.
   */
  setIsFristLogin(isFirst = false): void {
    this._vo.isFristLogin = isFirst;
  }
  getIsRemoveAd(): boolean {
    return this._vo.isRemoveAd;
  }
  setIsRemoveAd(isRemoved: boolean): void {
    this._vo.isRemoveAd = isRemoved;
  }
  getIsHasBoxAd(): boolean {
    return this._vo.isHasBoxAd;
  }
  setIsHasBoxAd(isLoaded: boolean): void {
    this._vo.isHasBoxAd = isLoaded;
  }

  /** The player has rated the game. */
  getIsMark(): boolean {
    return this._vo.isMark;
  }
  setIsMark(isRated: boolean): void {
    this._vo.isMark = isRated;
    this.saveData();
  }
  /** The rating was closed without a star at this level. */
  getIsMarkByList(level: number): boolean {
    return this._vo.isMarkList[level] ?? false;
  }
  setIsMarkByList(level: number): void {
    this._vo.isMarkList[level] = true;
    this.saveData();
  }

  getJieYaVideoUnlock(levelID: string | number): boolean {
    return Boolean(this._vo.jieyaUnlock[levelID]);
  }
  setJieYaVideoUnlock(levelID: string | number, isUnlocked: boolean): void {
    // Kept as 1 or 0. The getter turns that into a boolean, and a level without an entry reads as
    // false.
    this._vo.jieyaUnlock[levelID] = isUnlocked ? 1 : 0;
    this.saveData();
  }

  // ---- Coins -------------------------------------------------------------------------------------------

  getKey(): number {
    return this._vo.key2;
  }
  /**
   * Takes the new balance, not the change: with 100 held, setKey(70) emits -30, 70, 100. Undefined
   * or an equal balance emits nothing. There is no save here, so the caller has to see to it.
   */
  setKey(balance?: number): void {
    const before = this._vo.key2;
    if (balance === undefined || balance === before) return;
    // The balance is stored before the event goes out, so a listener that calls getKey reads the
    // new one.
    this._vo.key2 = balance;
    events.emit('key-change', balance - before, balance, before);
  }

  // ---- Stamina -----------------------------------------------------------------------------------------

  getPower(): number {
    return this._vo.power;
  }
  /** Whoever changes the stamina emits "power-change". */
  setPower(power?: number): void {
    if (power === undefined || power === this._vo.power) return;
    this._vo.power = power;
    this.saveData();
  }
  /** May go above what comes back by itself. */
  addPower(change: number): void {
    // No limit is applied on either side: 10 and a change of 5 give 15, and a loss larger than
    // what is held goes below 0.
    this.setPower(this._vo.power + change);
    this.saveData();
  }
  /** Server time from which stamina comes back. */
  getPowerRestoreTime(): number | null {
    return this._vo.powerRestore;
  }
  /**
   * Null is a value of its own and is stored, while undefined means that nothing is to change. An
   * equal time ends early, without a save or an event.
   */
  setPowerRestoreTime(time?: number | null): void {
    if (time === undefined || time === this._vo.powerRestore) return;
    this._vo.powerRestore = time;
    this.saveData();
    events.emit('powerRestore-change');
  }
  getHasPowerBug(): boolean {
    return this._vo.hasPowerBug;
  }
  setHasPowerBug(isArmed: boolean): void {
    this._vo.hasPowerBug = isArmed;
  }
  getIsEmitPowerBug(): boolean {
    return this._vo.isEmitPowerBug;
  }
  /**
   * Saved at once, whereas setHasPowerBug changes memory alone.
   */
  setIsEmitPowerBug(isTaken: boolean): void {
    this._vo.isEmitPowerBug = isTaken;
    this.saveData();
  }

  // ---- Counters ----------------------------------------------------------------------------------------

  /** The present level is solved or skipped. */
  getCurrentIsSuc(): boolean {
    return this._vo.currentIsSuc;
  }
  setCurrentIsSuc(isSolved: boolean): void {
    this._vo.currentIsSuc = isSolved;
  }
  /** New levels entered in this run. */
  getResultTimes(): number {
    return this._vo.resultTimes;
  }
  setResultTimes(count: number): void {
    this._vo.resultTimes = count;
  }
  addResultTimes(change: number): void {
    this._vo.resultTimes += change;
  }
  getResultTimes2(): number {
    return this._vo.resultTimes2;
  }
  setResultTimes2(count: number): void {
    this._vo.resultTimes2 = count;
  }
  addResultTimes2(change: number): void {
    this._vo.resultTimes2 += change;
  }
  getResultButtonClickCount(): number {
    return this._vo.resultButtonClickCount;
  }
  setResultButtonClickCount(count: number): void {
    this._vo.resultButtonClickCount = count;
  }
  addResultButtonClickCount(change: number): void {
    this._vo.resultButtonClickCount += change;
  }
  getPigRate(): number {
    return this._vo.pigRate;
  }
  setPigRate(progress: number): void {
    this._vo.pigRate = progress;
    this.saveData();
  }
  getEnterEggTimes(): number {
    return this._vo.enterEggTimes;
  }
  addEnterEggTimes(change = 1): void {
    this._vo.enterEggTimes += change;
  }
}
