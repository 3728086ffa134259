import { follow } from '../../component/gesture';
import { raise } from '../../component/outcome';
import { isAnchorInside, SelfContained } from '../../component/self-contained';
import { component, type Figure, type Node, stopAll, type Touch, to, tween } from '../../engine';

/** A cell with the right mark. */
const LIT = '#b4f5a8';

/** Who has money, time and energy? Everybody lacks something else. */
@component('kvorm_qev_level-89')
export class Level_89 extends SelfContained {
  /** A touched mark hangs here, over the others. */
  touchParentNode!: Node;
  /** Ticks, named "right", and crosses, named "wrong". */
  touchNodeArr: Node[] = [];
  /** The nine cells, row by row. */
  girdNodeArr: Node[] = [];
  /** Somebody who lacks nothing. */
  cat!: Figure;

  /** What each cell wants: 1 is a tick, -1 a cross. */
  readonly rightDataArr = [-1, 1, 1, 1, -1, 1, 1, 1, -1];
  /** What each cell holds; 0 is empty. */
  readonly curDataArr = [0, 0, 0, 0, 0, 0, 0, 0, 0];
  private curTouchNode: Node | null = null;

  override onLoad(): void {
    for (const mark of this.touchNodeArr) {
      mark.on('start', () => this.take(mark), this);
      mark.on('move', this.carry, this);
      mark.on('lift', this.release, this);
    }
  }

  private take(mark: Node): void {
    this.curTouchNode = mark;
    mark.parent = this.touchParentNode;
    raise(mark);
  }

  private carry(touch: Touch): void {
    if (this.curTouchNode && !this.isWin) follow(this.curTouchNode, touch);
  }

  private release(): void {
    this.onBtnSound();
    const mark = this.curTouchNode;
    if (!mark || this.isWin) return;
    this.judge(mark);
    this.curTouchNode = null;
    if (this.curDataArr.includes(0)) return;
    this.cat.play('boast');
    this.succeed({ start: 0.2, solved: 0.2, finished: 1 }, true);
  }

  private judge(mark: Node): void {
    const index = this.girdNodeArr.findIndex((cell) => isAnchorInside(mark, cell));
    if (index < 0) return;
    const cell = this.girdNodeArr[index];
    const kind = mark.name === 'right' ? 1 : -1;
    if (this.curDataArr[index] !== 0 || this.rightDataArr[index] !== kind) return;
    this.curDataArr[index] = kind;
    cell.color = LIT;
    // It stays there for good.
    mark.offOwner(this);
    stopAll(mark);
    tween(mark, to(0.2, this.touchParentNode.toLocal(cell.worldPosition), 'expoOut'));
  }
}
