import { LevelRules } from '../../component/level-base';
import { stampRing } from '../../component/search-glass';
import { ClipPlayer, component, type Node } from '../../engine';

/** A man in socks. Two tips of shoes look out from under the curtain, and everybody thinks: there hides somebody. */
@component('kvorm_qev_level-555')
export class Level_555 extends LevelRules {
  touch!: Node;
  /** The red ring round what was found. */
  red!: Node;

  override onLoad(): void {
    this.touch.on('start', this.find, this);
  }

  private find(): void {
    if (this.isWin) return;
    this.isWin = true;
    this.gameBase.onClickSound();
    this.getComponent(ClipPlayer)?.play();
    stampRing(this.red, () => this.gameBase.gameRight(1));
  }
}
