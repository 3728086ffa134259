import { type Row, rows, TConfig } from './table';

/** How a big number is written: the suffix of each thousandfold. */
interface UnitRow extends Row {
  Unit: string;
  /** The decimal exponent from which on it is used. */
  Pow: number;
}

const letters = [...'abcdefghijklmnopqrstuvwxyz'];
const pairs = letters.slice(0, 15).flatMap((first) => letters.map((second) => first + second));
const suffixes = [' ', 'K', 'M', 'B', 'T', ...pairs];

export const Unit = new TConfig(
  'Unit',
  rows<UnitRow>(suffixes.map((suffix, id) => ({ id, Unit: suffix, Pow: 3 * id }))),
);
