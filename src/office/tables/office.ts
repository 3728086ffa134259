import { numbered, type Row } from '../../config';
import words from './words';

/** An office: its price is `UnlockCost` x 10^`CostUnit`. */
export interface OfficeRow extends Row {
  OfficeName: string;
  UnlockCost: number;
  CostUnit: number;
  /** How far advisers rise while it is in use. */
  LevelMax: number;
  /** Seconds. */
  BuildTime: number;
  /** The level of the map that gives the right to build it. */
  GainLevel: number;
}

const BUILD_TIME = 600;

/** Price, its exponent, the highest level of advisers, and the level that gives it. */
const figures = [
  [0, 0, 50, 0],
  [2, 4, 150, 15],
  [3, 8, 250, 40],
  [4, 12, 350, 65],
  [3, 16, 450, 90],
  [1, 19, 550, 100],
  [6, 20, 650, 110],
  [7, 22, 910, 120],
];

export const office = numbered(
  figures.map(
    ([UnlockCost, CostUnit, LevelMax, GainLevel], index): Omit<OfficeRow, 'id'> => ({
      OfficeName: words.offices[index].zh,
      UnlockCost,
      CostUnit,
      LevelMax,
      BuildTime: BUILD_TIME,
      GainLevel,
    }),
  ),
);
