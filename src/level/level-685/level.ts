import { makeDraggable } from '../../component/gesture';
import { PieceLevel } from '../../component/piece-level';
import { component, type Figure, type Node } from '../../engine';

/** A bear with a zip: what is in there shows bit by bit. */
@component('kvorm_qev_level-685')
export class Level_685 extends PieceLevel {
  /** The handle, and the lower end of its way. */
  m1!: Node;
  m2!: Node;
  /** Opens with the handle. */
  spine!: Figure;

  /** How far the handle is: 0 at the top, 1 at the bottom. */
  progNum = 0;

  override onLoad(): void {
    const { m1: handle, m2: end } = this;
    const [top, bottom] = [handle.y, end.y];
    makeDraggable(handle, this, {
      when: () => !this.isWin,
      axis: 'y',
      within: { top, bottom },
      isFine: true,
      onMove: () => {
        this.progNum = (top - handle.y) / (top - bottom);
        this.updateAnimation();
      },
    });
  }

  private updateAnimation(): void {
    this.gameBase.onLongClickSound();
    this.spine.fraction = this.progNum;
    if (this.progNum === 1) this.gameBase.gameRight();
  }
}
