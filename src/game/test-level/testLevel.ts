import { LevelRules } from '../../component/level-base';
import { component } from '../../engine';

/** Wins by itself: to see what follows a win. */
@component('kvorm_qev_level-20000')
export class TestLevel extends LevelRules {
  override start(): void {
    this.gameBase.gameRight(1);
  }
}
