import type { Daub } from '../../component/daub';
import { LevelRules } from '../../component/level-base';
import { component } from '../../engine';

const BRUSH = 50;
/** So much of the wall has to be clean. */
const ENOUGH = 0.8;

/** Under two layers of dirt there is more than a wall. */
@component('kvorm_qev_level-474')
export class Level_474 extends LevelRules {
  daub!: Daub;
  /** The one whose dirt is measured. */
  daub1!: Daub;

  override onLoad(): void {
    this.daub.init(BRUSH);
    this.daub1.onDaubCallBack = (_point, ratio) => this.onDaubCallBack(ratio);
    this.daub1.init(BRUSH);
  }

  private onDaubCallBack(ratio: number): void {
    this.gameBase.playClickSoundInterval();
    if (ratio <= ENOUGH) return;
    for (const daub of [this.daub, this.daub1]) daub.drawFinish();
    this.gameBase.gameRight(1);
    this.gameBase.playRightStarSound();
  }
}
