import { Ctrl, Data, eLayer, eUITranstorm, Manager, ResPath, VO } from '../../frame';

export class UILevelVideoTipVO extends VO {}

export class UILevelVideoTipData extends Data<UILevelVideoTipVO> {
  override NAME = 'UILevelVideoTipData';
  override _vo = new UILevelVideoTipVO();
}

/** Opens the offer of a clue to a player who is stuck. */
export class UILevelVideoTipCtrl extends Ctrl {
  static instance: UILevelVideoTipCtrl;
  static data: UILevelVideoTipData;

  constructor() {
    super();
    UILevelVideoTipCtrl.instance = this;
    UILevelVideoTipCtrl.data = new UILevelVideoTipData();
  }

  override registerEventListener(): void {
    this.on(ResPath.UILevelVideoTip, this.onOpenUILevelVideoTip);
  }

  onOpenUILevelVideoTip(): void {
    Manager.UI.open(ResPath.UILevelVideoTip, eLayer.Panel, eUITranstorm.Scale, true);
  }
}
