/*
 * Remembers whose milestones are to be shown and opens their dialog. The record holds no more than
 * the adviser's id of its own; the list and the count of milestones reached are fetched from
 * IdleGameCtrl.data on each call, so they can't go stale here.
 */
import { eLayer, eUITranstorm, opens, ResPath } from '../../frame';
import { IdleGameCtrl } from '../idle-game/ctrl';
import { OpenedData, OpenedVO } from '../openedVO';
import type { ConsultlvRow } from '../tables';

export class UIAimVO extends OpenedVO {
  /**
   * Ids start at 1, so the default already names an adviser.
   */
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
export class UIAimCtrl extends opens({
  path: ResPath.UIAim,
  layer: eLayer.PopPanel,
  effect: eUITranstorm.Scale,
  showMask: true,
  record: UIAimData,
  yieldsTo: ResPath.UIHome,
}) {
  override open(adviserID: number): void {
    // The id has to be stored first, since UIAimView.onOpen() reads the list of the stored
    // adviser.
    UIAimCtrl.data.setAdviserID(adviserID);
    super.open();
  }
}
