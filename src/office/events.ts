import type { Point } from '../engine';
import type { ReadonlyBigNum } from '../frame';
import type { GuideTarget } from './guide/ctrl';

declare global {
  interface GameEvents {
    // ---- Gold ------------------------------------------------------------------------------------------
    'add-gold': [];
    'idlegame-goldchange': [gold: { old: ReadonlyBigNum; new: ReadonlyBigNum }];
    'idlegame-globalMulChange': [multiplier: { old: ReadonlyBigNum; new: ReadonlyBigNum }];
    /** The time of doubled income is over. */
    'idlegame-doubleend': [];
    'show-buff': [];

    /** Another page of the game has changed the office. */
    'idlegame-joined': [];

    // ---- Advisers and offices --------------------------------------------------------------------------
    'adviser-levelup': [id: number, level: number];
    'adviser-videoUpgrade': [];
    'adviser-open': [];
    'adviser-close': [];
    'idlegame-orderchange': [id: number];
    'order-end': [];
    'office-levelup': [id: number, level: number];
    'office-canUnlock': [id: number];
    'office-build': [id: number];
    'office-close': [];

    // ---- Where the player is ---------------------------------------------------------------------------
    'enter-idle': [];
    'enter-map': [];
    'goto-map': [];
    'uihome-open': [];
    'rank-click': [];
    'rank-close': [];
    'reward-item': [item: number, count: number];
    /** Collected: the item, where its picture stood in the world, and that picture's name. */
    'itemReward-close': [item: number, place: Point, icon: string];
    'reward-effend': [item: number];

    // ---- The guide -------------------------------------------------------------------------------------
    /** A button that the guide may point at. */
    'reg-guide': [target: GuideTarget];
    'guide-run': [];
    'guide-begin': [group: number, step: number];
    'guide-end': [group: number, step: number];
    'guide-allEnd': [];
  }
}
