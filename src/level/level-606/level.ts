import { HomingPieceLevel } from '../../component/piece-level';
import { component, type Node, to, tween } from '../../engine';

/** A bull has seen the circle on his shirt. Red things don't help. */
@component('kvorm_qev_level-606')
export class Level_606 extends HomingPieceLevel {
  /** The rag, and the circle. */
  m1!: Node;
  m2!: Node;

  override onLoad(): void {
    const { m1: rag } = this;
    this.addPiece(rag);
    rag.on('start', () => this.gameBase.onClickSound(), this);
  }

  protected override onRelease(): void {
    this.gameBase.onClickSound();
  }

  protected override judge(rag: Node): boolean {
    const { m2: circle } = this;
    if (!circle.overlaps(rag)) return false;
    this.state = 1;
    tween(rag, to(0.3, circle.position));
    this.scheduleOnce(() => this.gameBase.gameRight(), 0.5);
    return true;
  }
}
