/*
 * Continues a manicure once the polish is on: two list entries are ticked, the ornament choice
 * opens, and the bar goes back to 0 shortly after.
 */
import { OrnateManicure } from '../../component/beauty-parlour';
import { component } from '../../engine';

/** New polish, and something pretty on each nail. */
@component('kvorm_qev_level-281')
export class Level_281 extends OrnateManicure {
  protected readonly finalShape = 2;
  protected readonly ornaments = 0;

  protected onPolished(): void {
    const { makeUpProgress } = this;
    makeUpProgress.checkOff(1);
    makeUpProgress.checkOff(2);
    // `levelID` comes from the prefab as -281 or -282, so this one class serves both levels.
    this.decorateSelectRoot.initView(0, this.levelID, false);
    this.scheduleOnce(() => makeUpProgress.updateProgress(0), 0.3);
  }
}
