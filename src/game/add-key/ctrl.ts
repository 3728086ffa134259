import { Ctrl, Data, eLayer, eUITranstorm, Manager, ResPath, VO } from '../../frame';

export class UIAddKeyVO extends VO {}

export class UIAddKeyData extends Data<UIAddKeyVO> {
  override NAME = 'UIAddKeyData';
  override _vo = new UIAddKeyVO();
}

/** Opens the panel that gives coins for videos. */
export class UIAddKeyCtrl extends Ctrl {
  static instance: UIAddKeyCtrl;
  static data: UIAddKeyData;

  constructor() {
    super();
    UIAddKeyCtrl.instance = this;
    UIAddKeyCtrl.data = new UIAddKeyData();
  }

  override registerEventListener(): void {
    this.on(ResPath.UIAddKey, this.onOpenUIAddKey);
  }

  onOpenUIAddKey(): void {
    Manager.UI.open(ResPath.UIAddKey, eLayer.PopPanel, eUITranstorm.Scale, true);
  }
}
