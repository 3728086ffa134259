import type { Gesture } from '../engine';

/** Hosts by number. */
export enum ePlatformId {
  None = 0,
  Wechat = 1,
  ByteDance = 2,
  Android_ZiJia = 3,
  OPPO = 4,
  VIVO = 5,
}

/** Backend clients. */
export enum eServerId {
  None = 0,
  Tamsel = 1,
}

/** What the player has set and the facade applies. */
export class PlatformSetting {
  isVibrate = true;
}

/** What the phone's sensor can tell. */
export const AcceleType = {
  SHAKE: 'shake',
  SIDE_LIE_TOWARD_RIGHT: 'lie on the right side',
} as const satisfies Record<string, Gesture>;
export type AcceleType = (typeof AcceleType)[keyof typeof AcceleType];
