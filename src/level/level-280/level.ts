/*
 * Adds the win rule to Manicure: the end of step 1 wins, and finished polish ticks off the last
 * list entry before the result is shown.
 */
import { Manicure } from '../../component/beauty-parlour';
import { component } from '../../engine';

/** Old polish off, nails filed, new colour on. */
@component('kvorm_qev_level-280')
export class Level_280 extends Manicure {
  override levelID = -280;

  protected override onStepEnd(step: number): void {
    // Set before the base method runs, so that it already finds the outcome of this step.
    this.isWin = step === 1;
    super.onStepEnd(step);
  }

  protected onPolished(): void {
    this.makeUpProgress.checkOff(2);
    this.showResult(1, 0.5);
  }
}
