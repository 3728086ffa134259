/*
 * Draws one cell of the adviser list, either as a portrait with its level or as a shadow under a
 * lock. UIAdviserView sets isLock and then calls updateItem(), which chooses nodes and sprite by
 * it.
 */
import { component } from '../../engine';
import { Manager, ScrollItem } from '../../frame';
import { write } from '../../game/widget';
import { UIAdviserCtrl } from './ctrl';

type Part = 'imgChooseFrame' | 'imgDisplay' | 'imgShadow' | 'lblLevel' | 'Lock' | 'Unlock';

/** An adviser in the list: at work, or still a shadow. */
@component('UIAdviserItem')
export class UIAdviserItem extends ScrollItem<Part> {
  isLock = true;

  override onLoadComplete(): void {
    // The index is read each time the check runs, and the boolean goes out as 1 or 0.
    const checkFunc = () => Number(UIAdviserCtrl.data.getCanUpgrade(this.index + 1));
    this.emit('reg-remind', { parent: this.node, checkFunc });
  }

  override setIsChoose(isChosen: boolean): void {
    super.setIsChoose(isChosen);
    this.dict.imgChooseFrame.opacity = isChosen ? 255 : 0;
  }

  updateItem(): void {
    // List positions start at 0 and adviser ids at 1, so cell 0 shows adviser 1.
    const id = this.index + 1;
    const { Lock, Unlock, imgDisplay, imgShadow } = this.dict;
    write(this, 'lblLevel', `LV.${UIAdviserCtrl.data.getAdviserLevelByID(id)}`);
    Unlock.active = !this.isLock;
    Lock.active = this.isLock;
    if (this.isLock) Manager.Res.setSprite(`vipra3/ui/adviser_shadow/${id}`, imgShadow);
    else Manager.Res.setSprite(`vipra3/ui/adviser/${id}`, imgDisplay);
  }
}
