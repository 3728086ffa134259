/*
 * Fills the popup with the item in the controller's record and hands that item over when the
 * player taps. Opening reads the record and draws the large picture, the texts and the small
 * pictures below. A tap closes the popup first; only then does the stored callback run, the record
 * empty and `itemReward-close` go out.
 */
import { audio, component, instantiate, Label, type Prefab } from '../../engine';
import { type ClickEntry, eUITranstorm, Manager } from '../../frame';
import { ItemType } from '../../game';
import { write } from '../../game/widget';
import { unlock } from '../../sound';
import { OfficeView } from '../officeView';
import { Tables } from '../tables';
import { UIItemRewardCtrl } from './ctrl';
import words from './words';

/** What came along stands in lines of so many, so far apart. */
const PER_LINE = 7;
const STEP = 90;

/**
 * Typed by `ItemType`, so a new type doesn't compile until it has a headline.
 */
const headlines: Record<ItemType, string> = {
  [ItemType.Adviser]: words.found.zh,
  [ItemType.Office]: words.permit.zh,
  [ItemType.Currency]: words.luck.zh,
  [ItemType.SpecialCurrency]: words.luck.zh,
};

type Part = 'itemDisplay' | 'lblFound' | 'lblItemDesc' | 'lblItemName' | 'others';

/** An item that was just won. A tap anywhere takes it. */
@component('UIItemRewardView')
export class UIItemRewardView extends OfficeView<Part> {
  override comesUnasked = true;
  /** The small picture of one that came along. */
  small: Prefab | null = null;
  /** It is collected once, however many fingers tap. */
  private isTaken = false;

  override clickHandlers(): ClickEntry[] {
    return [[this.node, this.onBtnOKClick, this]];
  }

  override onOpen(): void {
    const { data } = UIItemRewardCtrl;
    const { icon, itemName, itemDesc, itemType } = Tables.Item.get(data.getItemID())!;
    const isPermit = itemType === ItemType.Office;
    Manager.Res.setSprite(`vipra3/ui/item/${icon}`, this.dict.itemDisplay);
    write(this, 'lblItemName', itemName);
    write(this, 'lblFound', headlines[itemType]);
    write(this, 'lblItemDesc', isPermit ? words.mayBuild.zh : itemDesc);
    this.showOthers(data.getOthers());
    audio.playEffect(unlock);
  }

  /** Each kind once, with its number. */
  private showOthers(ids: readonly number[]): void {
    const { others } = this.dict;
    const icons = ids.map((id) => Tables.Item.get(id)!.icon);
    // Kinds are told apart by picture, not by id: two ids with the same icon share one small
    // picture and count together.
    const kinds = [...new Set(icons)];
    // Pictures of an earlier opening would otherwise stay below the new ones.
    others.destroyAllChildren();
    for (const [index, icon] of kinds.entries()) {
      const line = Math.floor(index / PER_LINE);
      // Centres each line by its own length. With 9 kinds the first line holds 7, from x -270 to
      // 270, and the second holds 2, at x -45 and 45 and y -90.
      const inLine = Math.min(PER_LINE, kinds.length - line * PER_LINE);
      const small = others.add(instantiate(this.small!));
      const count = icons.filter((each) => each === icon).length;
      small.position = { x: ((index % PER_LINE) - (inLine - 1) / 2) * STEP, y: -line * STEP };
      small.child('count')!.get(Label).string = count > 1 ? `x${count}` : '';
      Manager.Res.setSprite(`vipra3/ui/item/${icon}`, small);
    }
  }

  /** Takes the item, unless it is only just coming in. */
  onBtnOKClick(): void {
    const { data, instance } = UIItemRewardCtrl;
    // Read before closing, as `clear` sets the stored id to 0 and the event still needs it.
    const id = data.getItemID();
    const place = this.dict.itemDisplay.worldPosition;
    const take = () => {
      if (this.isTaken) return;
      this.isTaken = true;
      this.click();
      data.getOKFunc()?.();
      // Emptied before the event, so a listener that opens the next reward starts a fresh record.
      data.clear();
      this.emit('itemReward-close', id, place, Tables.Item.get(id)!.icon);
    };
    // If closing is refused, nothing is taken and the record stays, so a later tap can try again.
    instance.close(true, eUITranstorm.None).then(take, () => {});
  }
}
