import { Ctrl, Data, eLayer, eUITranstorm, Manager, ResPath, VO } from '../../frame';

export class UIShareQqVO extends VO {}

export class UIShareQqData extends Data<UIShareQqVO> {
  override NAME = 'UIShareQqData';
  override _vo = new UIShareQqVO();
}

/** Opens the share for stamina that lies over the result on QQ. */
export class UIShareQqCtrl extends Ctrl {
  static instance: UIShareQqCtrl;
  static data: UIShareQqData;

  constructor() {
    super();
    UIShareQqCtrl.instance = this;
    UIShareQqCtrl.data = new UIShareQqData();
  }

  override registerEventListener(): void {
    this.on(ResPath.UIQQShare, this.onOpenUIQQShare);
  }

  onOpenUIQQShare(): void {
    Manager.UI.open(ResPath.UIQQShare, eLayer.Panel, eUITranstorm.Scale);
  }
}
