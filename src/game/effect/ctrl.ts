/*
 * Opens the effect view for an id, which travels through a shared record instead of as an argument
 * of the view.
 */
import { Data, eLayer, opens, ResPath, VO } from '../../frame';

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
export class UIEffectCtrl extends opens({
  path: ResPath.UIEffect,
  layer: eLayer.Effect,
  record: UIEffectData,
}) {
  /**
   * The id is stored before opening, because the view's onOpen reads it.
   */
  override open(id: number): void {
    UIEffectCtrl.data.setEffectID(id);
    super.open();
  }
}
