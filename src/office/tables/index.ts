import { TConfig } from '../../config';
import { consult } from './consult';
import { consultlv } from './consultlv';
import { dialog } from './dialog';
import { guide } from './guide';
import { item } from './item';
import { office } from './office';
import { rank } from './rank';

export type { ConsultRow } from './consult';
export { AddType, type ConsultlvRow } from './consultlv';
export { GuideButton, type GuideRow, GuideType } from './guide';
export { CASH, OFFICE_ITEM } from './item';
export type { OfficeRow } from './office';

/** The tables of the idle office; those of the rest of the game don't hold them. */
export const Tables = {
  /** The advisers. */
  Consult: new TConfig('Consult', consult),
  /** Their milestones. */
  Consultlv: new TConfig('Consultlv', consultlv),
  Dialog: new TConfig('Dialog', dialog),
  Guide: new TConfig('Guide', guide),
  Item: new TConfig('Item', item),
  Office: new TConfig('Office', office),
  /** The rivals on the list of the rich. */
  Rank: new TConfig('Rank', rank),
};
