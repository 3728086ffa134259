/*
 * Turns an item id into its picture or into its effect on the economy. Both look the id up in the
 * item table, so it must have a row there.
 */
import { Node, type Sprite } from '../engine';
import { BigNum, LogUtils, Manager } from '../frame';
import { ItemType } from '../game';
import { IdleGameCtrl } from './idle-game/ctrl';
import { OFFICE_ITEM, Tables } from './tables';

/** What the map hands out: shows it, and gives it to the player. */
export const Item = {
  // The scale belongs to the node, so a sprite passes it on to its own.
  setSpriteByItemID(id: number, target: Node | Sprite): void {
    const { icon, scale } = Tables.Item.get(id)!;
    (target instanceof Node ? target : target.node).scale = scale;
    Manager.Res.setSprite(`vipra3/ui/item/${icon}`, target);
  },

  addPlayerItem(id: number, value: number): void {
    const { itemType } = Tables.Item.get(id)!;
    LogUtils.important('获得物品 id: ', id, ' value: ', value, ' type: ', itemType);
    give[itemType](id, value);
  },
};

/**
 * What `value` means depends on the type: an amount of gold, an addition to the multiplier, a
 * number of levels, or for an office a switch, where 0 withdraws the permit.
 */
const give: Record<ItemType, (id: number, value: number) => void> = {
  [ItemType.Currency]: (_, value) => IdleGameCtrl.data.addIdleGold(new BigNum(value)),
  [ItemType.SpecialCurrency]: (_, value) => IdleGameCtrl.data.addGlobalMult(new BigNum(value)),
  [ItemType.Adviser]: (id, value) => IdleGameCtrl.data.addAdviserLevelByID(id, value),
  [ItemType.Office]: (id, value) => IdleGameCtrl.data.setOfficeCanUnlock(id - OFFICE_ITEM, value !== 0),
};
