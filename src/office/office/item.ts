import { component } from '../../engine';
import { Manager, ScrollItem } from '../../frame';
import { OfficeState, UIOfficeCtrl } from './ctrl';

const built = [OfficeState.IsUsing, OfficeState.IsGet];

/** An office in the list: built, or still to come. */
@component('UIOfficeItem')
export class UIOfficeItem extends ScrollItem {
  override setIsChoose(isChosen: boolean): void {
    super.setIsChoose(isChosen);
    this.updateItem();
  }

  updateItem(): void {
    const { Lock, Unlock, imgChooseFrame, imgDisplay } = this.dict;
    const id = this.index + 1;
    const isBuilt = built.includes(UIOfficeCtrl.data.getOfficeStateByID(id));
    imgChooseFrame.opacity = this.isChoose ? 255 : 0;
    Unlock.active = isBuilt;
    Lock.active = !isBuilt;
    if (isBuilt) Manager.Res.setSprite(`vipra3/ui/office/${id}`, imgDisplay);
  }
}
