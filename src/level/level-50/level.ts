import { ColoringLevel } from '../../component/coloring';
import { component } from '../../engine';

/** Here the colours belong round the middle of the finished picture. */
@component('kvorm_qev_level-50')
export class Level_50 extends ColoringLevel {
  override start(): void {
    const { kind } = this;
    kind.colorAreaWPos = this.endWordNode.worldPosition;
    for (const board of kind.boards) kind.updateThingsPos(board);
  }
}
