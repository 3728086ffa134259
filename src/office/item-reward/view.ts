import { audio, clickLock, component, instantiate, type Prefab } from '../../engine';
import { type ClickEntry, eUITranstorm, Manager } from '../../frame';
import { write } from '../../game/widget';
import { unlock } from '../../sound';
import { OfficeView } from '../officeView';
import { Tables } from '../tables';
import { UIItemRewardCtrl } from './ctrl';

/** What came along stands in lines of so many, so far apart. */
const PER_LINE = 7;
const STEP = 90;

/** An item that was just won. A tap anywhere takes it. */
@component('UIItemRewardView')
export class UIItemRewardView extends OfficeView {
  /** The small picture of one that came along. */
  small: Prefab | null = null;

  override clickHandlers(): ClickEntry[] {
    return [[this.node, this.onBtnOKClick, this]];
  }

  override onOpen(): void {
    const { data } = UIItemRewardCtrl;
    const { icon, itemName, itemDesc } = Tables.Item.get(data.getItemID())!;
    Manager.Res.setSprite(`vipra3/ui/item/${icon}`, this.dict.itemDisplay);
    write(this, 'lblItemName', itemName);
    write(this, 'lblItemDesc', itemDesc);
    this.showOthers(data.getOthers());
    audio.playEffect(unlock);
  }

  private showOthers(ids: readonly number[]): void {
    const { others } = this.dict;
    others.destroyAllChildren();
    for (const [index, id] of ids.entries()) {
      const line = Math.floor(index / PER_LINE);
      const inLine = Math.min(PER_LINE, ids.length - line * PER_LINE);
      const picture = others.add(instantiate(this.small!));
      picture.position = { x: ((index % PER_LINE) - (inLine - 1) / 2) * STEP, y: -line * STEP };
      Manager.Res.setSprite(`vipra3/ui/item/${Tables.Item.get(id)!.icon}`, picture);
    }
  }

  @clickLock(1)
  async onBtnOKClick(): Promise<void> {
    this.click();
    const { data } = UIItemRewardCtrl;
    const id = data.getItemID();
    data.getOKFunc()?.();
    data.clear();
    const { itemDisplay } = this.dict;
    const place = itemDisplay.worldPosition;
    await UIItemRewardCtrl.instance.close(true, eUITranstorm.None);
    this.emit('itemReward-close', id, place, Tables.Item.get(id)!.icon);
  }
}
