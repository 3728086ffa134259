import { Ctrl, Data, eLayer, Manager, ResPath, VO } from '../../frame';

export class UILevelSelectVO extends VO {}

export class UILevelSelectData extends Data<UILevelSelectVO> {
  override NAME = 'UILevelSelectData';
  override _vo = new UILevelSelectVO();
}

/** Opens the level select. */
export class UILevelSelectCtrl extends Ctrl {
  static instance: UILevelSelectCtrl;
  static data: UILevelSelectData;

  constructor() {
    super();
    UILevelSelectCtrl.instance = this;
    UILevelSelectCtrl.data = new UILevelSelectData();
  }

  override registerEventListener(): void {
    this.on(ResPath.UILevelSelectView, this.onOpenUILevelSelectView);
  }

  onOpenUILevelSelectView(): void {
    Manager.UI.open(ResPath.UILevelSelectView, eLayer.Common);
  }
}
