import { LevelRules } from '../../component/level-base';
import { component, type Touch } from '../../engine';

/** A question about yesterday and tomorrow, with seven answers. */
@component('kvorm_qev_level-567')
export class Level_567 extends LevelRules {
  onBtn(touch: Touch, data: string): void {
    this.gameBase.playClickSound();
    if (data === '2') {
      this.gameBase.gameRight();
    } else {
      this.gameBase.showWrong(touch);
    }
  }
}
