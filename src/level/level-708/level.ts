import { CellGrid } from '../../component/cell-grid';
import { Common } from '../../component/common';
import { component, type Node, type Picture, Sprite } from '../../engine';

/** Piles of blocks, to be painted as they look from above. */
@component('kvorm_qev_level-708')
export class Level_708 extends CellGrid {
  /** The looks that a cell takes in turn, first the empty one. */
  kuaiImgArr: Picture[] = [];
  override readonly finshArr = [1, 4, 4, 4, 0, 3, 2, 0, 1];

  override onLoad(): void {
    super.onLoad();
    Common.createResult({ parentNode: this.node, pos: { x: 300, y: 0 }, fn: () => this.onBtn() });
  }

  protected override next(state: number): number {
    return (state + 1) % this.kuaiImgArr.length;
  }

  protected override showState(cell: Node, state: number): void {
    const sprite = cell.getComponent(Sprite);
    if (sprite) sprite.frame = this.kuaiImgArr[state];
  }

  protected override afterTap(): void {}

  onBtn(): void {
    if (this.isEnd) return;
    if (!this.isSolved) {
      this.gameBase.showWrong();
      return;
    }
    this.isEnd = true;
    this.gameBase.gameRight();
  }
}
