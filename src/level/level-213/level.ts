import { DaubSteps } from '../../component/daub-game';
import { component, type Node, type Point } from '../../engine';

/** How much of each layer has to be done: wiping, creaming. */
const ENOUGH = [0.9, 0.65];

/** A pig on the beach, covered in foam. It wants to be wiped dry before the sun cream goes on. */
@component('kvorm_qev_level-213')
export class Level_213 extends DaubSteps {
  starNode!: Node;

  protected readonly stepAvgeProg = 0.5;
  /** The tool in hand has moved since it was taken. */
  private isTouchMove = false;

  override onItemDragStart(index: number): void {
    if (index === this.gameStep) this.daubs[index].canDraw = true;
  }

  override onItemDragMove(): void {
    this.isTouchMove = true;
  }

  /** A tool stays where it was put down. */
  override onItemDragEnd(): void {
    this.isTouchMove = false;
  }

  override onDaubCollisonCallBack(): void {
    const tool = this.currTouchItemIndex;
    if (tool !== -1 && tool !== this.gameStep && this.isTouchMove) this.showWrong();
  }

  override onDaubCallBack(_point: Point, ratio: number): void {
    const share = Math.min(1, ratio / ENOUGH[this.gameStep]);
    this.currProg = (this.gameStep + share) * this.stepAvgeProg;
    if (share === 1) this.endStep();
    this.showProgress();
  }

  private endStep(): void {
    this.daubs[this.gameStep].drawFinish();
    this.gameStep++;
    this.resetAllItemPos();
    const next = this.daubs[this.gameStep];
    if (next) next.node.active = true;
    else this.finish(this.starNode);
  }
}
