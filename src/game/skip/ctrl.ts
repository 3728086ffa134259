import { Ctrl, Data, eLayer, eUITranstorm, Manager, ResPath, VO } from '../../frame';

export class UISkipVO extends VO {}

export class UISkipData extends Data<UISkipVO> {
  override NAME = 'UISkipData';
  override _vo = new UISkipVO();
}

/** Opens the panel that skips a level for coins. */
export class UISkipCtrl extends Ctrl {
  static instance: UISkipCtrl;
  static data: UISkipData;

  constructor() {
    super();
    UISkipCtrl.instance = this;
    UISkipCtrl.data = new UISkipData();
  }

  override registerEventListener(): void {
    this.on(ResPath.UISkipView, this.onOpenUISkipView);
  }

  onOpenUISkipView(): void {
    Manager.UI.open(ResPath.UISkipView, eLayer.Panel, eUITranstorm.Scale, true);
  }
}
