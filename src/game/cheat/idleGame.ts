import { type BigNum, Data } from '../../frame';

/** What the panel changes in the idle office mode. */
export interface IdleGame {
  setAdviserLevelByID(id: number, level: number): void;
  setOfficeLevelByID(id: number, level: number): void;
  setOfficeCanUnlock(id: number, canUnlock: boolean): void;
  addIdleGold(amount: BigNum): void;
}

const OFFICES = 8;

/** The mode's record; there is none until something starts the mode. */
export const idleGame = (): IdleGame | undefined =>
  Data.allData.get('IdleGameData') as unknown as IdleGame | undefined;

export const isAdviser = (id: number): boolean => Number.isInteger(id) && id >= 1;
export const isOffice = (id: number): boolean => isAdviser(id) && id <= OFFICES;
