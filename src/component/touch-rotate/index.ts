import { Component, component, type Touch } from '../../engine';
import { callWheel } from '../gesture';

const DEGREES = 180 / Math.PI;

/** Turns its node with the finger that goes round it, and tells its user's hooks. */
@component('TouchRotate')
export class TouchRotate extends Component {
  canRotate = true;
  temporarilyCanRotate = true;

  /** Where the finger was, in degrees round the node, and its last step. */
  lastAngle: number | null = null;
  /**
   * Counter-clockwise is positive. Where the finger crosses the node's left side, the step is a full turn
   * too long or too short.
   */
  direction: number | undefined;

  touchStartCallBack: (touch: Touch) => void = () => {};
  touchMoveCallBack: (touch: Touch, step: number | undefined) => void = () => {};
  touchEndCallBack: (touch: Touch) => void = () => {};

  override onEnable(): void {
    callWheel(this.node);
    this.node.on('start', this.begin, this);
    this.node.on('move', this.turn, this);
    this.node.on('lift', this.end, this);
  }

  override onDisable(): void {
    this.node.offOwner(this);
  }

  switchRotateStatus(canRotate: boolean): void {
    this.canRotate = canRotate;
  }

  private begin(touch: Touch): void {
    this.lastAngle = null;
    this.touchStartCallBack(touch);
  }

  private turn(touch: Touch): void {
    if (!this.canRotate || !this.temporarilyCanRotate) return;
    const { node } = this;
    const { x, y } = node.parent!.toLocal(touch.location);
    const angle = Math.atan2(y - node.y, x - node.x) * DEGREES - 90;
    // An angle of exactly 0 counts as none.
    if (this.lastAngle) {
      this.direction = angle - this.lastAngle;
      const turned = (node.angle + this.direction) % 360;
      node.angle = turned < 0 ? turned + 360 : turned;
    }
    this.lastAngle = angle;
    this.touchMoveCallBack(touch, this.direction);
  }

  private end(touch: Touch): void {
    this.lastAngle = null;
    this.touchEndCallBack(touch);
  }
}
