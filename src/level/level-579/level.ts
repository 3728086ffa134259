import { LevelRules } from '../../component/level-base';
import { component, type Node, type Sprite } from '../../engine';

/** The red line grows to its whole length in so many seconds. */
const DRAWN = 0.5;

/** A lap is a ring: whoever has only just started is nearest to the finish. */
@component('kvorm_qev_level-579')
export class Level_579 extends LevelRules {
  manNode!: Node;
  redCirle!: Node;
  /** From the finish to the one who is nearest. */
  imgRedLine!: Sprite;

  private isDrawing = false;

  override onLoad(): void {
    this.manNode.on('start', this.onMan, this);
  }

  override update(dt: number): void {
    if (!this.isDrawing) return;
    this.imgRedLine.fillRange = Math.min(1, this.imgRedLine.fillRange + dt / DRAWN);
    this.isDrawing = this.imgRedLine.fillRange < 1;
  }

  private onMan(): void {
    const { gameBase, redCirle, imgRedLine } = this;
    if (this.isWin) return;
    redCirle.active = true;
    imgRedLine.node.active = true;
    this.isDrawing = true;
    gameBase.gameRight(1.2);
  }
}
