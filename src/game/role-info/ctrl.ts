import { Ctrl, Data, eLayer, eUITranstorm, Manager, ResPath, VO } from '../../frame';

export class UIRoleInfoVO extends VO {}

export class UIRoleInfoData extends Data<UIRoleInfoVO> {
  override NAME = 'UIRoleInfoData';
  override _vo = new UIRoleInfoVO();
}

/** Opens the popup about the player's own figure. */
export class UIRoleInfoCtrl extends Ctrl {
  static instance: UIRoleInfoCtrl;
  static data: UIRoleInfoData;

  constructor() {
    super();
    UIRoleInfoCtrl.instance = this;
    UIRoleInfoCtrl.data = new UIRoleInfoData();
  }

  override registerEventListener(): void {
    this.on(ResPath.UIRoleInfo, this.onOpenUIRoleInfo);
  }

  onOpenUIRoleInfo(): void {
    Manager.UI.open(ResPath.UIRoleInfo, eLayer.PopPanel, eUITranstorm.Scale, true);
  }
}
