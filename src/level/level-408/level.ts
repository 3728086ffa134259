import { DaubRules } from '../../component/daub-game';
import { component } from '../../engine';
import { STEPS } from './mountain';

/** Seconds from the last bit of cloud to his first step, and for each step. */
const SETS_OFF_AFTER = 0.5;
export const STEP_TIME = 0.2;

/** He has to go, and there is no way down: a cloud lies over the stairs. Fingers rub it away. */
@component('kvorm_qev_level-408')
export class Level_408 extends DaubRules {
  protected readonly thresholds = [0.6];

  protected override onFull(): void {
    this.isWin = true;
    this.scheduleOnce(() => {
      this.schedule(() => this.onClickSound(), STEP_TIME, STEPS - 1);
      this.gameBase.gameRight(2);
    }, SETS_OFF_AFTER);
  }
}
