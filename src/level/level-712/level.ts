import { CellGrid } from '../../component/cell-grid';
import { component, type Node, Sprite } from '../../engine';

/** Where the twins are among the sixty. */
const TWINS = [1, 29];
/** After so many taps a wrong pair is told, once. */
const TOLD_AT = 2;

/** Sixty animals, and only two of them are alike. */
@component('kvorm_qev_level-712')
export class Level_712 extends CellGrid {
  override readonly finshArr = Array.from({ length: 60 }, (_, index) => (TWINS.includes(index) ? 1 : 0));

  /** Taps so far. */
  finshNum = 0;

  protected override next(state: number): number {
    return 1 - state;
  }

  protected override showState(cell: Node, state: number): void {
    const mark = cell.getComponent(Sprite);
    if (mark) mark.enabled = state === 1;
  }

  /** A wrong pair is only a slip; whatever is marked too much has to be cleared again. */
  protected override afterTap(): void {
    this.finshNum++;
    if (this.isSolved) {
      this.isEnd = true;
      this.gameBase.gameRight();
    } else if (this.finshNum === TOLD_AT) this.gameBase.showWrong(this.itemLayout, 0.3);
  }
}
