import { Ctrl, Data, eLayer, eUITranstorm, Manager, ResPath, VO } from '../../frame';

export class UIOppoResultVO extends VO {}

export class UIOppoResultData extends Data<UIOppoResultVO> {
  override NAME = 'UIOppoResultData';
  override _vo = new UIOppoResultVO();
}

/** Opens the offer of stamina over the result, on hosts that make one to players who have little. */
export class UIOppoResultCtrl extends Ctrl {
  static instance: UIOppoResultCtrl;
  static data: UIOppoResultData;

  constructor() {
    super();
    UIOppoResultCtrl.instance = this;
    UIOppoResultCtrl.data = new UIOppoResultData();
  }

  override registerEventListener(): void {
    this.on(ResPath.UIOppoResult, this.onOpenUIOppoResult);
  }

  onOpenUIOppoResult(): void {
    Manager.UI.open(ResPath.UIOppoResult, eLayer.Common, eUITranstorm.None);
  }
}
