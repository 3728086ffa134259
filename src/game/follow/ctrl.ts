import { Ctrl, Data, eLayer, Manager, ResPath, VO } from '../../frame';

export class UIFollowVO extends VO {}

export class UIFollowData extends Data<UIFollowVO> {
  override NAME = 'UIFollowData';
  override _vo = new UIFollowVO();
}

/** Opens the floating button that leads to the official account. */
export class UIFollowCtrl extends Ctrl {
  static instance: UIFollowCtrl;
  static data: UIFollowData;

  constructor() {
    super();
    UIFollowCtrl.instance = this;
    UIFollowCtrl.data = new UIFollowData();
  }

  override registerEventListener(): void {
    this.on(ResPath.UIFollow, this.onOpenUIFollow);
  }

  onOpenUIFollow(): void {
    Manager.UI.open(ResPath.UIFollow, eLayer.Default);
  }
}
