import type { Node, Point, Touch } from '../../engine';
import { follow, Homes } from '../gesture';
import { Rubbing } from './rubbing';

/** Seconds in which the finished picture is looked at. */
const LOOKED_AT = 1.5;

/** The same with a tool: it paints where it is, not where the finger is, and only while it is held. */
export class Clipping extends Rubbing {
  clipperNode!: Node;

  protected readonly enough: number = 0.6;
  /** Where it painted last, in the brush's own space. */
  private last: Point | null = null;
  private homes!: Homes;

  override start(): void {
    super.start();
    const { clipperNode } = this;
    this.homes = new Homes([clipperNode]);
    this.daubCom.canDraw = false;
    this.daubCom.touchSwitch(false);
    clipperNode.on('start', this.touchStart, this);
    clipperNode.on('move', this.touchMove, this);
    clipperNode.on('lift', this.touchEnd, this);
  }

  touchStart(): void {
    this.daubCom.canDraw = true;
    this.paint();
  }

  touchMove(touch: Touch): void {
    if (this.isWin) return;
    follow(this.clipperNode, touch);
    this.paint();
  }

  touchEnd(): void {
    // Laid aside, it doesn't cover what it has brought to light.
    if (this.isWin) this.homes.send(this.clipperNode, 0.3);
    this.daubCom.canDraw = false;
    this.last = null;
  }

  private paint(): void {
    const { x, y } = this.daubCom.node.toLocal(this.clipperNode.worldPosition);
    const point = { x: Math.floor(x), y: Math.floor(y) };
    if (this.daubCom.getCanDraw(point)) this.daubCom.daubCircle(point, this.last ?? point);
    this.last = point;
  }

  protected onEnough(): void {
    this.daubCom.drawFinish();
    this.scheduleOnce(() => this.gameRight(), LOOKED_AT);
  }
}
