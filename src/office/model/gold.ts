/*
 * Keeps the gold and the global multiplier, and announces their changes. Other code changes them
 * through the methods here; the numbers then call back, which emits the events and adds gains to
 * the total ever earned. `hearChanges` must run before the first change that should count.
 */
import { BigNum, Data, type ReadonlyBigNum } from '../../frame';
import { IdleGameVO } from './idleGameVO';

/** The gold, and what multiplies it. */
export class Gold extends Data<IdleGameVO> {
  override NAME = 'IdleGameData';
  override _vo = new IdleGameVO();

  getIdleGold(): ReadonlyBigNum {
    return this._vo.idleGold;
  }
  addIdleGold(amount: ReadonlyBigNum): void {
    this._vo.idleGold.add(amount);
  }
  canPay(price: ReadonlyBigNum): boolean {
    return this._vo.idleGold.gte(price);
  }
  /**
   * Doesn't look at the balance itself; `canPay` answers that beforehand.
   */
  pay(price: ReadonlyBigNum): void {
    this._vo.idleGold.sub(price);
  }
  getTotalGold(): ReadonlyBigNum {
    return this._vo.totalGold;
  }
  getGlobalMult(): ReadonlyBigNum {
    return this._vo.idleGlobalMul;
  }
  addGlobalMult(amount: ReadonlyBigNum): void {
    this._vo.idleGlobalMul.add(amount);
  }

  /** The numbers of a stored record are new objects, so this comes after they were loaded. */
  protected hearChanges(): void {
    const { idleGold, idleGlobalMul } = this._vo;
    idleGold.changeCallBack = (old, now) => this.onIdleGoldChangeCallBack(old, now);
    idleGlobalMul.changeCallBack = (old, now) => this.onIdleGolbalMulChangeCallBack(old, now);
  }

  private onIdleGoldChangeCallBack(old: ReadonlyBigNum, now: ReadonlyBigNum): void {
    this.emit('idlegame-goldchange', { old, new: now });
    // Works on a copy, as `sub` changes its number in place. From 300 to 250 the gain is -50 and
    // the total stays; from 250 to 400 it grows by 150.
    const gain = new BigNum(now).sub(old);
    if (!gain.gt(new BigNum())) return;
    this._vo.totalGold.add(gain);
    this.emit('add-gold');
  }
  private onIdleGolbalMulChangeCallBack(old: ReadonlyBigNum, now: ReadonlyBigNum): void {
    this.emit('idlegame-globalMulChange', { old, new: now });
  }

  /** An income with the multiplier that counts for all. */
  protected withGlobalMult(income: BigNum): BigNum {
    // A multiplier of 0 means none: an income of 50 stays 50 instead of vanishing, and with 3
    // becomes 150.
    const mult = this._vo.idleGlobalMul;
    return mult.gt(new BigNum()) ? income.mul(mult) : income;
  }
}
