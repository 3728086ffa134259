import { Ctrl, Data, eLayer, Manager, ResPath, VO } from '../../frame';

export class UIEffectVO extends VO {
  effectID = 0;
}

export class UIEffectData extends Data<UIEffectVO> {
  override NAME = 'UIEffectData';
  override _vo = new UIEffectVO();

  getEffectID(): number {
    return this._vo.effectID;
  }
  setEffectID(id: number): void {
    this._vo.effectID = id;
  }
}

/** Plays an effect over all screens. */
export class UIEffectCtrl extends Ctrl {
  static instance: UIEffectCtrl;
  static data: UIEffectData;

  constructor() {
    super();
    UIEffectCtrl.instance = this;
    UIEffectCtrl.data = new UIEffectData();
  }

  override registerEventListener(): void {
    this.on(ResPath.UIEffect, this.onOpenUIEffect);
  }

  onOpenUIEffect(id: number): void {
    UIEffectCtrl.data.setEffectID(id);
    Manager.UI.open(ResPath.UIEffect, eLayer.Effect);
  }
}
