import { Ctrl, Data, eLayer, eUITranstorm, Manager, ResPath, VO } from '../../frame';

export class UIPowerNoEnoughVO extends VO {
  /** Why it opened: see `panelTypes` of its view. */
  panelType = 0;
}

export class UIPowerNoEnoughData extends Data<UIPowerNoEnoughVO> {
  override NAME = 'UIPowerNoEnoughData';
  override _vo = new UIPowerNoEnoughVO();

  getPanelType(): number {
    return this._vo.panelType;
  }
  setPanelType(type: number): void {
    this._vo.panelType = type;
  }
}

/** Opens the panel that gives stamina for a video. */
export class UIPowerNoEnoughCtrl extends Ctrl {
  static instance: UIPowerNoEnoughCtrl;
  static data: UIPowerNoEnoughData;

  constructor() {
    super();
    UIPowerNoEnoughCtrl.instance = this;
    UIPowerNoEnoughCtrl.data = new UIPowerNoEnoughData();
  }

  override registerEventListener(): void {
    this.on(ResPath.UIPowerNoEnough, this.onOpenUIPowerNoEnough);
  }

  onOpenUIPowerNoEnough(type: number): void {
    UIPowerNoEnoughCtrl.data.setPanelType(type);
    Manager.UI.open(ResPath.UIPowerNoEnough, eLayer.Panel, eUITranstorm.Scale, true);
  }
}
