import { BigNum, count, like, listOf, mapOf, VO } from '../../frame';

/** One adviser's work. */
export class ProductionLineData {
  /** 0 until the adviser is hired. */
  level = 0;
  /** Seconds worked towards the next payment. */
  timer = 0;
  /** What the milestones so far multiply: the income, and the speed. */
  mult = new BigNum(1);
  timeSpeed = 1;
  /** The next milestone in the adviser's list. */
  aimIndex = 0;
}

/** One office. */
export class OfficeLineData {
  /** 0 until it is built. */
  level = 0;
  canUnlock = false;
  /** Seconds of work left; above 0 while it is being built. */
  buildTime = 0;

  constructor(readonly id: number) {}
}

/** The state of the idle office. */
export class IdleGameVO extends VO {
  idleGold = new BigNum();
  /** Multiplies all income; 0 as long as there is none. */
  idleGlobalMul = new BigNum();
  /** The adviser whose order is being served. */
  curOrderID = 1;
  /** The orders still to come; the last one is next. */
  orderList: number[] = [];
  prodLine: Record<number, ProductionLineData> = {};
  officeLines: Record<number, OfficeLineData> = {};
  curOfficeID = 0;
  /** Seconds left in which orders pay double. */
  doubleTime = 0;
  /** When the office was last left and last entered, in seconds of server time; 0 means never. */
  idleOfflineTime = 0;
  idleLoginTime = 0;
  /** All gold that was ever earned. */
  totalGold = new BigNum();

  preOfficeID = 0;
  prodLineMaxLevel = 60;
  isGuideAllEnd = false;
  isOffline = true;
  /** Seconds that the coffee offer still stands. */
  orderCount = 0;
  canProd = true;
  buffShowCounter = 0;
  isIdleGame = false;

  override forms() {
    return {
      orderList: listOf(count),
      prodLine: mapOf(like(() => new ProductionLineData())),
      officeLines: mapOf(like(() => new OfficeLineData(0))),
    };
  }
  override balances(): string[] {
    return ['idleGold', 'totalGold', 'idleGlobalMul', 'doubleTime', 'level', 'timer', 'buildTime'];
  }
  override saveField(): string[] {
    return [
      'idleGold',
      'idleGlobalMul',
      'curOrderID',
      'orderList',
      'prodLine',
      'officeLines',
      'curOfficeID',
      'doubleTime',
      'idleOfflineTime',
      'idleLoginTime',
      'totalGold',
    ];
  }
}
