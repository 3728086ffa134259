import { type BigNum, Data, eLayer, eUITranstorm, opens, ResPath } from '../../frame';
import { afterVideo } from '../../game/video';
import { IdleGameCtrl } from '../idle-game/ctrl';
import type { OfficeLineData } from '../model/idleGameVO';
import { OpenedData, OpenedVO } from '../openedVO';
import type { OfficeRow } from '../tables';

export enum OfficeState {
  /** May be built now. */
  Lock = 1,
  IsUsing = 2,
  /** Built, and not the one in use. */
  IsGet = 3,
  /** The right to build it is still to be won on the map. */
  Goto = 4,
  Building = 5,
}

export class UIOfficeVO extends OpenedVO {}

export class UIOfficeData extends OpenedData<UIOfficeVO> {
  override NAME = 'UIOfficeData';
  override _vo = new UIOfficeVO();

  private get game() {
    return IdleGameCtrl.data;
  }

  getOfficeConfig(): Record<number, OfficeRow> {
    return this.game.getOfficeConfig();
  }
  getOfficeConfigAllNum(): number {
    return Object.keys(this.getOfficeConfig()).length;
  }
  getOfficeConfigByID(id: number): OfficeRow {
    return this.game.getOfficeConfigByID(id);
  }
  getOfficeInfoByID(id: number): OfficeLineData {
    return this.game.getOfficeInfoByID(id);
  }
  getOfficeLevelByID(id: number): number {
    return this.game.getOfficeLevelByID(id);
  }
  getBuildingTime(id: number): number {
    return this.getOfficeInfoByID(id).buildTime;
  }
  getCanUnlock(id: number): boolean {
    return this.getOfficeInfoByID(id).canUnlock;
  }
  getCurUseOfficeID(): number {
    return this.game.getCurUseOfficeID();
  }
  getBuildCost(id: number): BigNum {
    return this.game.getOfficeUnlockCost(id);
  }
  getCanBuild(id: number): boolean {
    return this.game.canPay(this.getBuildCost(id));
  }
  buildOffice(id: number): void {
    this.game.buildOffice(id);
  }
  setOfficeBuildTime(id: number, seconds: number): void {
    this.game.setOfficeBuildTime(id, seconds);
  }

  getOfficeStateByID(id: number): OfficeState {
    if (this.getOfficeLevelByID(id) > 0) {
      return id === this.getCurUseOfficeID() ? OfficeState.IsUsing : OfficeState.IsGet;
    }
    if (this.getBuildingTime(id) > 0) return OfficeState.Building;
    return this.getCanUnlock(id) ? OfficeState.Lock : OfficeState.Goto;
  }
  /** The highest office about which something can be done. */
  getDefaultIndex(): number {
    for (let id = this.getOfficeConfigAllNum(); id > 0; id--) {
      if (this.getOfficeStateByID(id) !== OfficeState.Goto) return id - 1;
    }
    return 0;
  }
}

/** Opens the page of the offices, and has them built. */
export class UIOfficeCtrl extends opens({
  path: ResPath.UIOffice,
  layer: eLayer.Panel,
  effect: eUITranstorm.MoveBotToTop,
  showMask: true,
  record: UIOfficeData,
}) {
  declare static instance: UIOfficeCtrl;

  /** Has an office built, for gold, or for a video when there is too little. */
  unLockOffice(id: number): void {
    const { data } = UIOfficeCtrl;
    if (data.getCanBuild(id)) {
      this.build(id);
      IdleGameCtrl.data.pay(data.getBuildCost(id));
      Data.saveAllData();
      return;
    }
    this.emit('gamelog', 'Officemoney_click');
    const build = () => {
      this.emit('gamelog', 'Officemoney_end');
      this.build(id);
    };
    // It may have been built for gold meanwhile.
    afterVideo(build, () => data.getOfficeStateByID(id) === OfficeState.Lock);
  }

  /** Has an office finished at once, for a video. */
  skipBuilding(id: number): void {
    this.emit('gamelog', 'Officetime_click');
    const finish = () => {
      UIOfficeCtrl.data.setOfficeBuildTime(id, 0);
      this.emit('gamelog', 'Officetime_end');
    };
    afterVideo(finish, () => UIOfficeCtrl.data.getOfficeStateByID(id) === OfficeState.Building);
  }

  private build(id: number): void {
    UIOfficeCtrl.data.buildOffice(id);
    this.emit('gamelog', `Unlock_office_0${id}`);
  }
}
