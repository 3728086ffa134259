import { numbered, type Row } from '../../config';
import words from '../rank/words';

/** A rival on the list of the rich: with `money` x 10^`unit` of gold. */
export interface RankRow extends Row {
  name: string;
  money: number;
  unit: number;
  iconID: string;
}

/** From the richest to the poorest. */
const wealth = [9, 4, 1, 2, 1, 5, 6, 8, 4, 3, 5, 7, 8, 9, 3, 2, 5, 4, 3, 8, 2, 5, 9, 4, 2];
/** One less with each row, until the last few. */
const units = [...wealth.keys()].map((index) => [15, 13, 10, 6, 3][index - 20] ?? 35 - index);

export const rank = numbered(
  wealth.map(
    (money, index): Omit<RankRow, 'id'> => ({
      name: words.rivals[index].zh,
      money,
      unit: units[index],
      iconID: `richlist_${String(wealth.length - index).padStart(3, '0')}`,
    }),
  ),
);
