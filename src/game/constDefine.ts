import { PoolType } from '../frame';

/** What an item adds to. */
export enum ItemType {
  Currency = 0,
  Adviser = 1,
  Office = 2,
  SpecialCurrency = 3,
}

export enum Effect {
  /** The burst after a win. */
  winEffectID = 101,
}

/** What became of an upgrade; below zero it was refused. */
export enum UpgradeCode {
  LevelMax = -2,
  NotGold = -1,
  None = 0,
  Success = 1,
}

/** The numbers that several rooms share. */
export const ConstDefine = { ItemType, Effect, UpgradeCode, PoolType };
