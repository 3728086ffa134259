import { type Row, rows } from '../../config';
import { ItemType } from '../../game/constDefine';
import { consult } from './consult';
import { office } from './office';
import words from './words';

/** Something that the map hands out. */
export interface ItemRow extends Row {
  itemName: string;
  itemDesc: string;
  itemType: ItemType;
  /** The picture's name among the items. */
  icon: string;
  scale: number;
  /** The picture's name among the small icons. */
  smallIcon: number;
}

/** An office's item is its id and this. */
export const OFFICE_ITEM = 1000;
export const CASH = 10001;
const LUCKY = 10002;

const { items } = words;

export const item = rows<ItemRow>([
  ...[...consult.values()].map(({ id, ProductionName }) => ({
    id,
    itemName: ProductionName,
    itemDesc: items.adviser.zh,
    itemType: ItemType.Adviser,
    icon: String(id),
    scale: 0.5,
    smallIcon: id,
  })),
  ...[...office.values()].map(({ id, OfficeName }) => ({
    id: OFFICE_ITEM + id,
    itemName: OfficeName,
    itemDesc: items.office.zh,
    itemType: ItemType.Office,
    icon: '1001',
    scale: 1,
    smallIcon: 1001,
  })),
  {
    id: CASH,
    itemName: items.cash.zh,
    itemDesc: items.cashIs.zh,
    itemType: ItemType.Currency,
    icon: '0',
    scale: 0.5,
    smallIcon: CASH,
  },
  {
    id: LUCKY,
    itemName: items.lucky.zh,
    itemDesc: items.luckyIs.zh,
    itemType: ItemType.SpecialCurrency,
    icon: '10002',
    scale: 0.5,
    smallIcon: LUCKY,
  },
]);
