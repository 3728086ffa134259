import { DaubRules } from '../../component/daub-game';
import { component, type Node, type Point } from '../../engine';

/** A window that nobody has cleaned for years. The squeegee turns into the way it is pulled. */
@component('kvorm_qev_level-413')
export class Level_413 extends DaubRules {
  /** The squeegee's blade and handle. */
  brushNode!: Node;
  dir: Point = { x: 0, y: 0 };

  protected readonly thresholds = [0.6];

  override start(): void {
    super.start();
    this.daubGame.onItemDragMove = (_index, { delta }) => {
      this.dir = delta;
    };
  }

  override update(dt: number): void {
    super.update(dt);
    const { x, y } = this.dir;
    if (x || y) this.brushNode.angle = (Math.atan2(y, x) * 180) / Math.PI + 45;
  }

  protected override onFull(): void {
    this.gameBase.gameRight(1);
  }
}
