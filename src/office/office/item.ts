/*
 * Draws one cell of the list of offices from the state that UIOfficeCtrl's data works out, and
 * draws it again whenever it is chosen or loses the choice.
 */
import { component } from '../../engine';
import { Manager, ScrollItem } from '../../frame';
import { write } from '../../game/widget';
import { price } from '../officeView';
import { OfficeState, UIOfficeCtrl } from './ctrl';

const built = [OfficeState.IsUsing, OfficeState.IsGet];

type Part = 'imgChooseFrame' | 'imgDisplay' | 'lblPrice' | 'Lock' | 'padlock' | 'price' | 'Unlock';

/** An office in the list: built, or still to come. */
@component('UIOfficeItem')
export class UIOfficeItem extends ScrollItem<Part> {
  /**
   * The base call comes first, because updateItem reads isChoose.
   */
  override setIsChoose(isChosen: boolean): void {
    super.setIsChoose(isChosen);
    this.updateItem();
  }

  updateItem(): void {
    const { Lock, Unlock, imgChooseFrame, imgDisplay, padlock } = this.dict;
    const { data } = UIOfficeCtrl;
    // Cells count from 0 and offices from 1.
    const id = this.index + 1;
    const state = data.getOfficeStateByID(id);
    const isBuilt = built.includes(state);
    imgChooseFrame.opacity = this.isChoose ? 255 : 0;
    Unlock.active = isBuilt;
    Lock.active = !isBuilt;
    // An office being built shows neither padlock nor price, just the grey site.
    padlock.active = state === OfficeState.Goto;
    this.dict.price.active = state === OfficeState.Lock;
    write(this, 'lblPrice', price(data.getBuildCost(id)));
    if (isBuilt) Manager.Res.setSprite(`vipra3/ui/office/${id}`, imgDisplay);
  }
}
