import { LevelRules } from '../../component/level-base';
import { stampRing } from '../../component/search-glass';
import { ClipPlayer, component, type Node, stopAll, to, tween } from '../../engine';

/** A man in socks. Two tips of shoes look out from under the curtain, and everybody thinks: there hides somebody. */
@component('kvorm_qev_level-555')
export class Level_555 extends LevelRules {
  touch!: Node;
  /** The red ring round what was found. */
  red!: Node;
  curtain!: Node;

  override onLoad(): void {
    this.touch.on('start', this.find, this);
    this.curtain.on('start', this.ruffle, this);
  }

  /** It swings, and its hem stays up a little: more is seen of what stands there. */
  private ruffle(): void {
    if (this.isWin) return;
    this.gameBase.onClickSound();
    stopAll(this.curtain);
    tween(this.curtain, to(0.15, { scaleX: 0.86, scaleY: 0.93 }), to(0.35, { scaleX: 1 }, 'backOut'));
  }

  private find(): void {
    if (this.isWin) return;
    this.isWin = true;
    stopAll(this.curtain);
    this.gameBase.onClickSound();
    this.getComponent(ClipPlayer)?.play();
    stampRing(this.red, () => this.gameBase.gameRight(1));
  }
}
