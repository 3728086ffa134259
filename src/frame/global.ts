import { host } from '../engine';
import { EventSystem } from './eventSystem';

/** Emits "every-second" for the whole run, also while the game is paused. */
export class Global {
  static instance?: Global;

  // Times of the idle office, in seconds: away for an offline reward; an upgrade that works fivefold;
  // what one tap of advice is worth; and until the map's button is highlighted.
  static readonly OfflineViewTime = 120;
  static readonly AdviserUpgradeX5Time = 180;
  static readonly ButtonAdviceSubTime = 4;
  static readonly MapRemindTime = 180;

  constructor() {
    Global.instance = this;
    host.setInterval(() => this.everySecond(), 1000);
  }

  everySecond(): void {
    EventSystem.emit('every-second');
  }
}
