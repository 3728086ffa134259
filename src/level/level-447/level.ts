import { swipeOf } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import { ClipPlayer, component, type Node, type Touch } from '../../engine';

/** Too dear? Then the price has to come down: with a finger. */
@component('kvorm_qev_level-447')
export class Level_447 extends LevelRules {
  touchNode!: Node;
  /** The buyer before and after. */
  face0!: Node;
  face1!: Node;
  /** The price, which rolls down. */
  numberNode!: Node;

  override start(): void {
    const { touchNode, gameBase } = this;
    touchNode.on('start', () => gameBase.onClickSound(), this);
    touchNode.on('lift', this.haggle, this);
  }

  private haggle(touch: Touch): void {
    if (this.isWin || swipeOf(touch) !== 'down') return;
    this.isWin = true;
    this.numberNode.getComponent(ClipPlayer)?.play();
    this.scheduleOnce(() => {
      this.face0.active = false;
      this.face1.active = true;
      this.gameBase.gameRight(1);
    }, 0.3);
  }
}
