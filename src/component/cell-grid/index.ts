import { type ComponentClass, instantiate, type Move, type Node, tap, to, tween } from '../../engine';
import { PieceLevel } from '../piece-level';

/** A held cell grows by this much. */
const GROWTH = 0.05;

/** A grid of cells, each with a state that a tap moves on. Solved when all are as they should be. */
export abstract class CellGrid extends PieceLevel {
  /** Lines the cells up: their order there is their number. */
  itemLayout!: Node;
  /** What every cell is a copy of. */
  itemNode!: Node;

  isEnd = false;
  /** The cells' states now, and as they have to be. */
  nowArr: number[] = [];
  abstract readonly finshArr: readonly number[];

  override onLoad(): void {
    this.nowArr = this.finshArr.map(() => 0);
    for (const index of this.finshArr.keys()) {
      const cell = this.itemLayout.add(instantiate(this.itemNode));
      cell.name = `cell${index}`;
      cell.active = true;
      this.setUpTouch(cell, index);
      this.showState(cell, 0);
    }
  }

  override update(dt: number): void {
    if (!this.isEnd) super.update(dt);
  }

  /** What a tap makes of a state. */
  protected abstract next(state: number): number;
  protected abstract showState(cell: Node, state: number): void;
  /** Follows each tap. */
  protected abstract afterTap(): void;

  protected get isSolved(): boolean {
    return this.nowArr.every((state, index) => state === this.finshArr[index]);
  }

  private setUpTouch(cell: Node, index: number): void {
    const { scaleX, scaleY } = cell;
    const larger = {
      scaleX: scaleX + Math.sign(scaleX) * GROWTH,
      scaleY: scaleY + Math.sign(scaleY) * GROWTH,
    };
    const letGo = () => {
      if (this.isEnd) return;
      tween(cell, to(0.1, { scaleX, scaleY }));
      this.nowArr[index] = this.next(this.nowArr[index]);
      this.showState(cell, this.nowArr[index]);
      this.onClickSound();
      this.afterTap();
    };
    cell.on('start', () => void (this.isEnd || tween(cell, to(0.1, larger))), this);
    cell.on('lift', letGo, this);
  }
}

/** Taps each cell until it is as it should be, where a cell takes so many states in turn. */
export const setCells =
  (Grid: ComponentClass<CellGrid>, states: number): Move =>
  async (hands) => {
    const { nowArr, finshArr } = hands.root.get(Grid);
    for (const [index, state] of [...nowArr].entries())
      await tap(`cell${index}`, (finshArr[index] - state + states) % states)(hands);
  };
