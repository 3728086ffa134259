import { Ctrl, Data, eLayer, eUITranstorm, Manager, ResPath, VO } from '../../frame';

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
export class UIBeforeVideoTipCtrl extends Ctrl {
  static instance: UIBeforeVideoTipCtrl;
  static data: UIBeforeVideoTipData;

  constructor() {
    super();
    UIBeforeVideoTipCtrl.instance = this;
    UIBeforeVideoTipCtrl.data = new UIBeforeVideoTipData();
  }

  override registerEventListener(): void {
    this.on(ResPath.UIBeforeVideoTip, this.onOpenUIBeforeVideoTip);
  }

  onOpenUIBeforeVideoTip(type: number): void {
    UIBeforeVideoTipCtrl.data.setPanelType(type);
    Manager.UI.open(ResPath.UIBeforeVideoTip, eLayer.Panel, eUITranstorm.Scale, true);
  }
}
