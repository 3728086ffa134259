import { DaubSteps } from '../../component/daub-game';
import { by, component, type Node, type Point, tween } from '../../engine';

/** How much of each layer has to be done: oiling, wiping. */
const ENOUGH = [0.8, 0.7];

/** A ladybird has had cups on her back. Off they come, then there is a massage with oil, and a towel. */
@component('kvorm_qev_level-214')
export class Level_214 extends DaubSteps {
  pots: Node[] = [];
  starsNode!: Node;
  /** The one on the table. */
  roleNode!: Node;

  protected readonly stepAvgeProg = 1 / 3;
  /** 1 for each cup that is off. */
  private potIsClickList: Record<number, number> = {};
  private potCount = 0;

  override start(): void {
    super.start();
    for (const [index, pot] of this.pots.entries()) pot.on('start', () => this.takeOff(index), this);
    this.roleNode.on('start', () => this.playClickSoundInterval(), this);
  }

  private takeOff(index: number): void {
    if (this.gameStep !== 0 || this.potIsClickList[index]) return;
    this.onClickSound();
    const pot = this.pots[index];
    // It flies over others, which have to stay in reach.
    pot.offOwner(this);
    tween(pot, by(0.5, { x: 100, y: 100, opacity: -255 }));
    this.potIsClickList[index] = 1;
    this.potCount++;
    this.currProg += this.stepAvgeProg / this.pots.length;
    if (this.potCount === this.pots.length) this.gameStep = 1;
    this.progBar.fillRange = this.currProg;
  }

  override onItemDragStart(index: number): void {
    if (this.gameStep === index + 1) this.daubs[index].canDraw = true;
  }

  override onDaubCollisonCallBack(): void {
    const tool = this.currTouchItemIndex;
    if (tool !== -1 && this.gameStep !== tool + 1) this.showWrong();
  }

  override onDaubCallBack(_point: Point, ratio: number): void {
    const share = Math.min(1, ratio / ENOUGH[this.gameStep - 1]);
    this.currProg = (this.gameStep + share) * this.stepAvgeProg;
    if (share === 1) this.endStep();
    this.showProgress();
  }

  private endStep(): void {
    this.daubs[this.gameStep - 1].drawFinish();
    const next = this.daubs[this.gameStep];
    if (next) next.node.active = true;
    this.resetItemPos(this.currTouchItemIndex);
    this.gameStep++;
    if (!next) this.finish(this.starsNode);
  }
}
