import { Data, eLayer, eUITranstorm, opens, ResPath, VO } from '../../frame';

export class UIBeforeVideoTipVO extends VO {
  /** 0 for a hint, 1 for a skip. */
  panelType = 0;
}

export class UIBeforeVideoTipData extends Data<UIBeforeVideoTipVO> {
  override NAME = 'UIBeforeVideoTipData';
  override _vo = new UIBeforeVideoTipVO();

  getPanelType(): number {
    return this._vo.panelType;
  }
  setPanelType(type: number): void {
    this._vo.panelType = type;
  }
}

/** Opens the question before a video that pays for a hint or a skip. */
export class UIBeforeVideoTipCtrl extends opens({
  path: ResPath.UIBeforeVideoTip,
  layer: eLayer.Panel,
  effect: eUITranstorm.Scale,
  showMask: true,
  record: UIBeforeVideoTipData,
}) {
  override open(type: number): void {
    UIBeforeVideoTipCtrl.data.setPanelType(type);
    super.open();
  }
}
