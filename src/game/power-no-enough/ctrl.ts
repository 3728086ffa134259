import { Data, eLayer, eUITranstorm, opens, ResPath, VO } from '../../frame';

export class UIPowerNoEnoughVO extends VO {
  /** Why it opened: see `Type` in its view. */
  panelType = 0;
}

export class UIPowerNoEnoughData extends Data<UIPowerNoEnoughVO> {
  override NAME = 'UIPowerNoEnoughData';
  override _vo = new UIPowerNoEnoughVO();

  getPanelType(): number {
    return this._vo.panelType;
  }
  setPanelType(type: number): void {
    this._vo.panelType = type;
  }
}

/** Opens the panel that gives stamina for a video. */
export class UIPowerNoEnoughCtrl extends opens({
  path: ResPath.UIPowerNoEnough,
  layer: eLayer.Panel,
  effect: eUITranstorm.Scale,
  showMask: true,
  record: UIPowerNoEnoughData,
}) {
  override open(type: number): void {
    UIPowerNoEnoughCtrl.data.setPanelType(type);
    super.open();
  }
}
