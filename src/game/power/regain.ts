import { TimeUtils } from '../../frame';
import { GameData } from '../record';
import { givePower } from '../stamina';
import { switchNumber } from '../switches';

const DEFAULT_MAX = 10;
const DEFAULT_INTERVAL = 120;

/** How stamina comes back: one point each interval, up to a maximum, whether the game runs or not. */
export interface Regain {
  maxPower: number;
  /** Seconds for one point. */
  recoveryTime: number;
}

/** As the remote switches say; what can't be used counts as the default. */
export function regainRules(): Regain {
  const [most, interval] = [switchNumber('staminaMax'), switchNumber('staminaInterval')];
  return {
    maxPower: Number.isFinite(most) ? most : DEFAULT_MAX,
    recoveryTime: interval > 0 && Number.isFinite(interval) ? interval : DEFAULT_INTERVAL,
  };
}

/** Adds the points of the time since the stamp in the record. Returns the seconds until the next one, 0 at the maximum. */
export function catchUp({ maxPower, recoveryTime }: Regain): number {
  const player = GameData.instance;
  const missing = maxPower - player.getPower();
  const now = TimeUtils.instance.getServerTime();
  const passed = Math.max(0, now - (player.getPowerRestoreTime() || now));
  const regained = Math.min(missing, Math.floor(passed / recoveryTime));
  const isFull = regained === missing;
  const begun = passed % recoveryTime;
  player.setPowerRestoreTime(isFull ? null : now - begun);
  if (regained > 0) givePower(regained);
  return isFull ? 0 : recoveryTime - begun;
}
