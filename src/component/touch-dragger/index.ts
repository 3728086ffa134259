import { Component, component, events, type Touch } from '../../engine';

/** Lets its node follow the finger. Rules ask it whether a finger holds the node, and never hear the drag itself. */
@component('kvorm_qev_TouchDragger')
export class TouchDragger extends Component {
  /** Called at the end of each touch, moved or not. */
  moveEndFun: ((touch: Touch) => void) | null = null;

  private isHeld = false;
  private isStopped = false;

  onLoad(): void {
    this.node.on('start', this.onStart, this);
    this.node.on('move', this.onMove, this);
    this.node.on('end', this.onEnd, this);
    this.node.on('cancel', this.onEnd, this);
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
  }

  private onMove({ delta }: Touch): void {
    if (this.isStopped) return;
    this.node.x += delta.x;
    this.node.y += delta.y;
  }

  private onEnd(touch: Touch): void {
    this.isHeld = false;
    this.moveEndFun?.(touch);
    events.emit('gameRightAnim');
  }
}

/** Stands on nodes that their level moves itself, and does nothing. */
@component('kvorm_qev_TouchDragger_cz')
export class TouchDraggerIdle extends Component {}
