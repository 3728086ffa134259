import { Component, component, events, type Touch } from '../../engine';
import { follow } from '../gesture';

/** Lets its node follow the finger. Rules ask it whether a finger holds the node, and never hear the drag itself. */
@component('kvorm_qev_TouchDragger')
export class TouchDragger extends Component {
  /** Called at the end of each touch, moved or not. */
  moveEndFun: ((touch: Touch) => void) | null = null;
  /** Draws the node over its siblings when it is taken. */
  isRaised = false;

  private isHeld = false;
  private isStopped = false;

  override onLoad(): void {
    this.node.on('start', this.onStart, this);
    this.node.on('move', this.onMove, this);
    this.node.on('lift', this.onEnd, this);
  }

  /** Whether a finger holds the node. */
  getMoveState(): boolean {
    return this.isHeld;
  }

  /** The node follows no finger any more. */
  stopMove(): void {
    this.isStopped = true;
  }

  private onStart(): void {
    this.isHeld = true;
    if (this.isRaised && !this.isStopped) this.node.setSiblingIndex(this.node.parent!.children.length);
  }

  private onMove(touch: Touch): void {
    if (!this.isStopped) follow(this.node, touch);
  }

  private onEnd(touch: Touch): void {
    this.isHeld = false;
    this.moveEndFun?.(touch);
    events.emit('gameRightAnim');
  }
}

/** Where a bounded picture is held: a step beyond an edge puts it back to the other value. */
const BOUNDS = { bottom: -380, top: 320, farTop: 330, left: -330, leftAgain: -320 };

/** Lets its node follow the finger, and brings it back from below, above and the left. */
@component('kvorm_qev_TouchDragger_f')
export class TouchDraggerBounded extends Component {
  isMoving = false;
  canMove = true;

  override onLoad(): void {
    this.node.on('start', () => this.hold(true), this);
    this.node.on('move', this.onMove, this);
    this.node.on('lift', () => this.hold(false), this);
  }

  /** Whether a finger holds the node. */
  getMoveState(): boolean {
    return this.isMoving;
  }

  /** The node follows no finger any more. */
  stopMove(): void {
    this.canMove = false;
  }

  private hold(isMoving: boolean): void {
    this.isMoving = isMoving;
  }

  private onMove(touch: Touch): void {
    if (!this.canMove) return;
    const { node } = this;
    if (node.y < BOUNDS.bottom) node.y = BOUNDS.bottom;
    else if (node.y > BOUNDS.farTop) node.y = BOUNDS.top;
    else if (node.x < BOUNDS.left) node.x = BOUNDS.leftAgain;
    else if (node.y > BOUNDS.top) node.y = BOUNDS.top;
    else {
      follow(node, touch);
      touch.stopPropagation();
    }
  }
}

/** Stands on nodes that their level moves itself, and does nothing. */
@component('kvorm_qev_TouchDragger_cz')
export class TouchDraggerIdle extends Component {}
