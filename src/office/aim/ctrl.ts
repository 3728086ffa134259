import { Ctrl, eLayer, eUITranstorm, ResPath } from '../../frame';
import { IdleGameCtrl } from '../idle-game/ctrl';
import { OpenedData, OpenedVO } from '../openedVO';
import { openPage } from '../pages';
import type { ConsultlvRow } from '../tables';

export class UIAimVO extends OpenedVO {
  adviserID = 1;
}

export class UIAimData extends OpenedData<UIAimVO> {
  override NAME = 'UIAimData';
  override _vo = new UIAimVO();

  getAdviserID(): number {
    return this._vo.adviserID;
  }
  setAdviserID(id: number): void {
    this._vo.adviserID = id;
  }
  getConfigListByID(id: number): ConsultlvRow[] {
    return IdleGameCtrl.data.getAimConfigList(id);
  }
  getCurConfigList(): ConsultlvRow[] {
    return this.getConfigListByID(this.getAdviserID());
  }
  getCurrAimIndex(): number {
    return IdleGameCtrl.data.getCurrAimIndex(this.getAdviserID());
  }
}

/** Opens the list of an adviser's milestones. */
export class UIAimCtrl extends Ctrl {
  static instance: UIAimCtrl;
  static data: UIAimData;

  constructor() {
    super();
    UIAimCtrl.instance = this;
    UIAimCtrl.data = new UIAimData();
  }

  override registerEventListener(): void {
    this.on(ResPath.UIAim, this.onOpenUIAimView);
  }

  onOpenUIAimView(adviserID: number): void {
    UIAimCtrl.data.setAdviserID(adviserID);
    openPage(ResPath.UIAim, eLayer.PopPanel, eUITranstorm.Scale, true);
  }
}
