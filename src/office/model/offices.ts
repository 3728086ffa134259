import { BigNum } from '../../frame';
import { type OfficeRow, Tables } from '../tables';
import { Advisers, cheapestFirst, type Offer } from './advisers';
import { OfficeLineData } from './idleGameVO';

/** The office that may be built from the start. */
const SECOND_OFFICE = 2;

/** The offices: what they cost, how they are built, and how far advisers rise in them. */
export class Offices extends Advisers {
  configOffice: Record<number, OfficeRow> = {};
  readonly officeBuildingList: OfficeLineData[] = [];

  protected initOfficeConfig(): void {
    this.configOffice = Object.fromEntries(Tables.Office.getAll());
  }

  getOfficeConfig(): Record<number, OfficeRow> {
    return this.configOffice;
  }
  getOfficeConfigByID(id: number): OfficeRow {
    return this.configOffice[id];
  }
  officeIds(): number[] {
    return Object.keys(this.configOffice).map(Number);
  }

  /** An office's record, made when it is first asked for. */
  getOfficeInfoByID(id: number): OfficeLineData {
    const info = (this._vo.officeLines[id] ??= new OfficeLineData(id));
    if (id === SECOND_OFFICE) info.canUnlock = true;
    return info;
  }
  getOfficeLevelByID(id: number): number {
    return this.getOfficeInfoByID(id).level;
  }

  /** A higher office than the one in use is moved into at once; those below it come with it. */
  setOfficeLevelByID(id: number, level: number): void {
    this.getOfficeInfoByID(id).level = level;
    if (id > this.getCurUseOfficeID()) {
      for (const below of this.officeIds().filter((each) => each <= id)) {
        const info = this.getOfficeInfoByID(below);
        info.level ||= 1;
      }
      this.setCurUseOfficeID(id);
      this.updateProdLineLevelMax();
    }
    if (level <= 0) return;
    this.emit('office-levelup', id, level);
    void this.saveData();
  }
  addOfficeLevelByID(id: number, count: number): void {
    this.setOfficeLevelByID(id, this.getOfficeLevelByID(id) + count);
  }

  setOfficeCanUnlock(id: number, canUnlock: boolean): void {
    this.getOfficeInfoByID(id).canUnlock = canUnlock;
    if (canUnlock) this.emit('office-canUnlock', id);
  }

  getCurUseOfficeID(): number {
    return this._vo.curOfficeID;
  }
  /** Whether there is none to build above the one in use. */
  getIsLastOffice(): boolean {
    return !this.getOfficeConfigByID(this.getCurUseOfficeID() + 1);
  }
  getPreUseOfficeID(): number {
    return this._vo.preOfficeID;
  }
  setCurUseOfficeID(id: number): void {
    this._vo.preOfficeID = this._vo.curOfficeID;
    this._vo.curOfficeID = id;
  }
  /** It is the highest one that is built, whatever was stored. */
  protected findOfficeInUse(): void {
    this._vo.curOfficeID = Math.max(...this.officeIds().filter((id) => this.getOfficeLevelByID(id) > 0));
  }
  updateProdLineLevelMax(): void {
    this._vo.prodLineMaxLevel = this.getOfficeConfigByID(this.getCurUseOfficeID()).LevelMax;
  }

  // ---- Building ----------------------------------------------------------------------------------------

  getOfficeUnlockCost(id: number): BigNum {
    const { UnlockCost, CostUnit } = this.getOfficeConfigByID(id);
    return new BigNum(UnlockCost, CostUnit);
  }
  getOfficeCanBuildMin(): Offer[] {
    const free = this.officeIds().filter((id) => {
      const { level, buildTime, canUnlock } = this.getOfficeInfoByID(id);
      return level <= 0 && buildTime <= 0 && canUnlock;
    });
    const offers = free.map((id): Offer => [id, this.getOfficeUnlockCost(id)]);
    return cheapestFirst(offers.filter(([, price]) => this.canPay(price)));
  }
  getOfficeCanBuild(): boolean {
    return this.getOfficeCanBuildMin().length > 0;
  }

  /** Begins to build; whoever calls has paid. */
  buildOffice(id: number): void {
    const info = this.getOfficeInfoByID(id);
    if (!this.officeBuildingList.includes(info)) {
      info.buildTime = this.getOfficeConfigByID(id).BuildTime;
      this.officeBuildingList.push(info);
    }
    this.emit('office-build', id);
  }
  setOfficeBuildTime(id: number, seconds: number): void {
    this.getOfficeInfoByID(id).buildTime = seconds;
  }
  /** The work goes on that was begun before a restart, or in another page. */
  protected resumeBuilding(): void {
    for (const id of this.officeIds()) {
      const info = this.getOfficeInfoByID(id);
      const isKnown = this.officeBuildingList.includes(info);
      if (info.level <= 0 && info.buildTime > 0 && !isKnown) this.officeBuildingList.push(info);
    }
  }

  countDownBuilding(seconds: number): void {
    for (const office of [...this.officeBuildingList].reverse()) {
      if (office.level <= 0) office.buildTime -= seconds;
      if (office.level <= 0 && office.buildTime > 0) continue;
      this.officeBuildingList.splice(this.officeBuildingList.indexOf(office), 1);
      if (office.level > 0) continue;
      office.buildTime = 0;
      this.addOfficeLevelByID(office.id, 1);
    }
  }
}
