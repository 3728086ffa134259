import { numbered, type Row } from '../../config';
import words from './words';

/** An adviser and what an order brings. */
export interface ConsultRow extends Row {
  ProductionName: string;
  /** The trade, as the title of the order. */
  CaseName: string;
  /** What only this adviser says. */
  Sayings: readonly string[];
  /** Seconds that an order takes. */
  ProductionTime: number;
  /** Gold for an order at level 1. */
  Produce: number;
  /** The price of the first level, and by how much each further one is dearer. */
  Upgradebase: number;
  SpendUp: number;
}

/** Gold for an order, and the price of the first level. An order of each adviser takes 20 seconds longer. */
const economy = [
  [2, 80],
  [16, 320],
  [60, 800],
  [170, 1700],
  [560, 4480],
  [1400, 9332],
  [3800, 21712],
  [7000, 35000],
  [18000, 80000],
  [111111, 444444],
];

export const consult = numbered(
  economy.map(
    ([Produce, Upgradebase], index): Omit<ConsultRow, 'id'> => ({
      ProductionName: words.advisers[index].name.zh,
      CaseName: words.advisers[index].trade.zh,
      Sayings: words.advisers[index].sayings.map(({ zh }) => zh),
      ProductionTime: 20 * (index + 1),
      Produce,
      Upgradebase,
      SpendUp: 1.07,
    }),
  ),
);
