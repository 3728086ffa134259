import type { numSoldier_base } from './base';

/** Through it the soldiers reach the running game. */
export class numSoldier_ctl {
  private static only: numSoldier_ctl | null = null;

  static GetInstance(): numSoldier_ctl {
    numSoldier_ctl.only ??= new numSoldier_ctl();
    return numSoldier_ctl.only;
  }

  base: numSoldier_base | null = null;
}
