import { BigNum, Data } from '../../frame';
import { IdleGameVO } from './idleGameVO';

/** The gold, and what multiplies it. */
export class Gold extends Data<IdleGameVO> {
  override NAME = 'IdleGameData';
  override _vo = new IdleGameVO();

  /** The live number: who pays subtracts from it. */
  getIdleGold(): BigNum {
    return this._vo.idleGold;
  }
  addIdleGold(amount: BigNum): void {
    this._vo.idleGold.add(amount);
  }
  getTotalGold(): BigNum {
    return this._vo.totalGold;
  }
  getGlobalMult(): BigNum {
    return this._vo.idleGlobalMul;
  }
  addGlobalMult(amount: BigNum): void {
    this._vo.idleGlobalMul.add(amount);
  }

  /** The numbers of a stored record are new objects, so this comes after they were loaded. */
  protected hearChanges(): void {
    const { idleGold, idleGlobalMul } = this._vo;
    idleGold.changeCallBack = (old, now) => this.onIdleGoldChangeCallBack(old, now);
    idleGlobalMul.changeCallBack = (old, now) => this.onIdleGolbalMulChangeCallBack(old, now);
  }

  private onIdleGoldChangeCallBack(old: BigNum, now: BigNum): void {
    this.emit('idlegame-goldchange', { old, new: now });
    const gain = new BigNum(now).sub(old);
    if (!gain.gt(new BigNum())) return;
    this._vo.totalGold.add(gain);
    this.emit('add-gold');
  }
  private onIdleGolbalMulChangeCallBack(old: BigNum, now: BigNum): void {
    this.emit('idlegame-globalMulChange', { old, new: now });
  }

  /** An income with the multiplier that counts for all. */
  protected withGlobalMult(income: BigNum): BigNum {
    const mult = this._vo.idleGlobalMul;
    return mult.gt(new BigNum()) ? income.mul(mult) : income;
  }
}
