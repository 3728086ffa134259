import { PieceLevel } from '../../component/piece-level';
import { component, type Node } from '../../engine';

/** Two wise ones compete, and whoever hands in the answer is wiser. */
@component('kvorm_qev_level-721')
export class Level_721 extends PieceLevel {
  /** The answer. */
  m1!: Node;

  override onLoad(): void {
    const { m1: answer } = this;
    answer.opacity = 0;
  }

  onOKBtn(): void {
    const { m1: answer } = this;
    answer.opacity = 255;
    this.gameBase.gameRight(0.2);
  }
}
