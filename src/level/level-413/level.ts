import { DaubRules } from '../../component/daub-game';
import { component, events, type Node, type Point, subtract, to, tween } from '../../engine';

/** A window that nobody has cleaned for years. The squeegee turns square to the way it is pulled. */
@component('kvorm_qev_level-413')
export class Level_413 extends DaubRules {
  /** The squeegee's blade and handle. */
  brushNode!: Node;
  dir: Point = { x: 0, y: 0 };

  protected readonly thresholds = [0.6];

  override onLoad(): void {
    super.onLoad();
    events.on(
      'daub_rotate',
      (way) => {
        this.dir = way;
      },
      this,
    );
  }

  override start(): void {
    super.start();
    const { daubGame, brushNode } = this;
    const { onItemDragStart } = daubGame;
    // It wipes where its blade is, wherever it is held.
    daubGame.onItemDragStart = (index, touch) => {
      daubGame.daubs[0].aim(subtract(brushNode.worldPosition, touch.location));
      onItemDragStart(index, touch);
    };
  }

  override update(dt: number): void {
    super.update(dt);
    const { x, y } = this.dir;
    if (x || y) this.brushNode.angle = (Math.atan2(y, x) * 180) / Math.PI + 45;
  }

  protected override onFull(): void {
    // Laid aside, it doesn't cover what it has brought to light.
    tween(this.brushNode.parent!, to(0.4, this.daubGame.itemOriginPos[0], 'sineInOut'));
    this.gameBase.gameRight(1);
  }
}
