import { Ctrl, Data, eLayer, eUITranstorm, Manager, ResPath, VO } from '../../frame';

export class UIFollowPanelVO extends VO {}

export class UIFollowPanelData extends Data<UIFollowPanelVO> {
  override NAME = 'UIFollowPanelData';
  override _vo = new UIFollowPanelVO();
}

/** Opens the invitation to follow the official account. */
export class UIFollowPanelCtrl extends Ctrl {
  static instance: UIFollowPanelCtrl;
  static data: UIFollowPanelData;

  constructor() {
    super();
    UIFollowPanelCtrl.instance = this;
    UIFollowPanelCtrl.data = new UIFollowPanelData();
  }

  override registerEventListener(): void {
    this.on(ResPath.UIFollowPanel, this.onOpenUIFollowPanel);
  }

  onOpenUIFollowPanel(): void {
    Manager.UI.open(ResPath.UIFollowPanel, eLayer.Panel, eUITranstorm.Scale, true);
  }
}
