import { BigNum, Data, withoutCrumbs } from '../../frame';
import { UpgradeCode } from '../../game/constDefine';
import words from '../adviser/words';
import { AddType, type ConsultlvRow, type ConsultRow, Tables } from '../tables';
import { Gold } from './gold';
import { ProductionLineData } from './idleGameVO';

/** Something that can be paid for, and its price. */
export type Offer = [id: number, price: BigNum];

export const cheapestFirst = (offers: Offer[]): Offer[] =>
  offers.sort(([, a], [, b]) => Number(a.gt(b)) - Number(b.gt(a)));

const AIM_NAMES = { [AddType.Income]: words.income.zh, [AddType.Speed]: words.speed.zh };

/** The advisers: what they cost, what they earn, and their milestones. */
export class Advisers extends Gold {
  readonly productionConfig = Tables.Consult;
  /** Each adviser's milestones, the nearest first. */
  readonly configAimListByID: Record<number, ConsultlvRow[]> = {};

  protected initAimConfig(): void {
    for (const row of Tables.Consultlv.getAll().values())
      (this.configAimListByID[row.ConsultID] ??= []).push(row);
  }

  getConfig(id: number): ConsultRow {
    return this.productionConfig.get(id)!;
  }
  getProductionConfigTimeByID(id: number): number {
    return this.getConfig(id).ProductionTime;
  }
  getProductionUpBase(id: number): number {
    return this.getConfig(id).Upgradebase;
  }
  getProductionSpend(id: number): number {
    return this.getConfig(id).SpendUp;
  }
  getProductionName(id: number): string {
    return this.getConfig(id).ProductionName;
  }

  // ---- Levels ------------------------------------------------------------------------------------------

  /** An adviser's line, made when it is first asked for. */
  getProdLineData(id: number): ProductionLineData {
    return (this._vo.prodLine[id] ??= new ProductionLineData());
  }
  getCurProductionLineData(id: number): ProductionLineData {
    return this.getProdLineData(id);
  }
  getAdviserLevelByID(id: number): number {
    return this.getProdLineData(id).level;
  }

  setAdviserLevelByID(id: number, level: number): void {
    this.getProdLineData(id).level = level;
    this.checkAimUp(id);
    if (level <= 0) return;
    this.emit('adviser-levelup', id, level);
    Data.saveAllData();
  }
  addAdviserLevelByID(id: number, count: number): void {
    if (count > 0) this.setAdviserLevelByID(id, this.getAdviserLevelByID(id) + count);
  }

  getProdLineLevelMax(): number {
    return this._vo.prodLineMaxLevel;
  }
  getHaveAdviser(): boolean {
    return this.getAdviserLevelByID(1) > 0;
  }
  /** Those who work, by their ids. */
  protected hired(): number[] {
    return Object.keys(this._vo.prodLine)
      .map(Number)
      .filter((id) => this._vo.prodLine[id].level > 0 && this.productionConfig.get(id));
  }

  /** The price of the level after the given one. */
  getAdviserUpgradeCost(id: number, level: number): BigNum {
    const { Upgradebase, SpendUp } = this.getConfig(id);
    return new BigNum(SpendUp).pow(level).mul(new BigNum(Upgradebase));
  }
  /** The price of the next level. A small one is paid in whole coins, as it is shown. */
  getPrice(id: number): BigNum {
    const cost = this.getAdviserUpgradeCost(id, this.getAdviserLevelByID(id));
    return cost._unit < 3 ? new BigNum(Math.ceil(withoutCrumbs(cost._num * 10 ** cost._unit))) : cost;
  }
  /** What `raise` would come to now. Whoever isn't hired yet would get the first level. */
  checkRaise(id: number): UpgradeCode {
    if (this.getAdviserLevelByID(id) >= this.getProdLineLevelMax()) return UpgradeCode.LevelMax;
    return this.canPay(this.getPrice(id)) ? UpgradeCode.Success : UpgradeCode.NotGold;
  }
  /** Whether an adviser who works here may be raised now. */
  canRaise(id: number): boolean {
    return this.getAdviserLevelByID(id) > 0 && this.checkRaise(id) === UpgradeCode.Success;
  }
  /** One level for gold. */
  raise(id: number): void {
    this.pay(this.getPrice(id));
    this.addAdviserLevelByID(id, 1);
  }
  getAdviserCanUpgradeMinList(): Offer[] {
    const ids = this.hired().filter((id) => this.canRaise(id));
    return cheapestFirst(ids.map((id) => [id, this.getPrice(id)]));
  }
  getAdviserCanUpgrade(): boolean {
    return this.getAdviserCanUpgradeMinList().length > 0;
  }

  // ---- Income ------------------------------------------------------------------------------------------

  getProdMulByLevel(id: number, level: number): BigNum {
    return new BigNum(this.getProdLineData(id).mult).mul(new BigNum(level));
  }
  getProdMultByCurLevel(id: number): BigNum {
    return this.getProdMulByLevel(id, this.getAdviserLevelByID(id));
  }
  /** What the next order pays. */
  getProductionByID(id: number): BigNum {
    const income = this.getProdMultByCurLevel(id).mul(new BigNum(this.getConfig(id).Produce));
    if (this._vo.doubleTime > 0) income.mul(new BigNum(2));
    return this.withGlobalMult(income);
  }
  /** The income of a second in which all advisers work: what they earn while the player is away. */
  getProdByEverySecond(): BigNum {
    const sum = new BigNum();
    for (const id of this.hired()) {
      const income = this.getProdMultByCurLevel(id).mul(new BigNum(this.getConfig(id).Produce));
      sum.add(this.withGlobalMult(income.div(new BigNum(this.getCurrProdTime(id)))));
    }
    return sum;
  }

  /** Seconds for an order. */
  getCurrProdTime(id: number): number {
    return this.getProductionConfigTimeByID(id) / this.getProdLineData(id).timeSpeed;
  }
  getProductionTimer(id: number): number {
    return this.getProdLineData(id).timer;
  }

  // ---- Milestones --------------------------------------------------------------------------------------

  getAimConfigList(id: number): ConsultlvRow[] {
    return this.configAimListByID[id] ?? [];
  }
  getCurAimIndex(id: number): number {
    return this.getProdLineData(id).aimIndex;
  }
  getCurrAimIndex(id: number): number {
    return this.getCurAimIndex(id);
  }
  private nextAim(id: number): ConsultlvRow | undefined {
    return this.getAimConfigList(id)[this.getCurAimIndex(id)];
  }
  /** The next milestone, if one more level reaches it. */
  private aimOfNextLevel(id: number): ConsultlvRow | undefined {
    return this.getNextAimLevelDt(id) === 1 ? this.nextAim(id) : undefined;
  }

  /** What the milestones multiply follows from the levels, whatever was stored. */
  protected countAims(): void {
    for (const id of this.hired()) {
      Object.assign(this.getProdLineData(id), { mult: new BigNum(1), timeSpeed: 1, aimIndex: 0 });
      this.checkAimUp(id);
    }
  }

  /** Lets every milestone count that the level has reached. */
  protected checkAimUp(id: number): void {
    const line = this.getProdLineData(id);
    for (let aim = this.nextAim(id); aim && aim.TargetUm <= line.level; aim = this.nextAim(id)) {
      if (aim.AddType === AddType.Speed) line.timeSpeed *= aim.Add;
      else line.mult.mul(new BigNum(aim.Add));
      line.aimIndex++;
    }
  }

  getNextAimLevelDt(id: number): number {
    const aim = this.nextAim(id);
    return aim ? aim.TargetUm - this.getAdviserLevelByID(id) : 0;
  }
  getNextAimType(id: number): AddType | undefined {
    return this.nextAim(id)?.AddType;
  }
  getNextAimMul(id: number): number | undefined {
    return this.nextAim(id)?.Add;
  }
  /** What the last milestone and the next one multiply. */
  getCurrAndNextAimName(id: number): [current: string, next: string] {
    const list = this.getAimConfigList(id);
    const nameOf = (aim?: ConsultlvRow) => (aim ? AIM_NAMES[aim.AddType] : '');
    const next = this.getCurAimIndex(id);
    return [nameOf(list[next - 1]), nameOf(list[next])];
  }

  getProductionAllMulNext(id: number): BigNum {
    const next = this.getProdMulByLevel(id, this.getAdviserLevelByID(id) + 1);
    const aim = this.aimOfNextLevel(id);
    return aim?.AddType === AddType.Income ? next.mul(new BigNum(aim.Add)) : next;
  }
  getProdAllTimeNextLevel(id: number): number {
    const aim = this.aimOfNextLevel(id);
    return this.getCurrProdTime(id) / (aim?.AddType === AddType.Speed ? aim.Add : 1);
  }
  getNextProdTime(id: number): number {
    return this.getProdAllTimeNextLevel(id);
  }
}
