import { Ctrl, Data, eLayer, eUITranstorm, Manager, ResPath, VO } from '../../frame';

export class UICheatVO extends VO {}

export class UICheatData extends Data<UICheatVO> {
  override NAME = 'UICheatData';
  override _vo = new UICheatVO();
}

/** Opens the panel of those who test the game. */
export class UICheatCtrl extends Ctrl {
  static instance: UICheatCtrl;
  static data: UICheatData;

  constructor() {
    super();
    UICheatCtrl.instance = this;
    UICheatCtrl.data = new UICheatData();
  }

  override registerEventListener(): void {
    this.on(ResPath.UICheatView, this.onOpenUICheatView);
  }

  onOpenUICheatView(): void {
    Manager.UI.open(ResPath.UICheatView, eLayer.Max, eUITranstorm.Scale, true);
  }
}
