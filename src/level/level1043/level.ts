import { MarkLevel } from '../../component/mark-slot';
import { component } from '../../engine';

/** Four children read, each in a way of their own. Only one of them will have a straight back at forty. */
@component('kvorm_qev_level1043')
export class Level1043 extends MarkLevel {
  /** Ticks and crosses take turns in the tray. */
  readonly states = [true, false, true, false, true, false];
  readonly answers = [false, false, true, false];
  protected readonly markPlace = { x: -30, y: -230 };
}
