import { Component, component, distance, intersects, type Node, type Sound, type Touch } from '../../engine';
import { celebrate, raise, reportWon, showSlip } from '../outcome';

/** The level base's twin with fixed times, for levels that find it beside them on their own node. */
@component('BaseLevel')
export class BaseLevel extends Component {
  rightNode: Node | null = null;
  rightSound: Sound | null = null;
  errorNode: Node | null = null;
  errorSound: Sound | null = null;
  clickSound: Sound | null = null;
  bgNode: Node | null = null;

  /** 0 while playing, 1 once solved: set by the level. */
  gameState = 0;

  onLoad(): void {
    this.bgNode?.on('start', this.onBackground, this);
  }

  gameRight(): void {
    reportWon();
    this.scheduleOnce(() => {
      if (!this.rightNode) return;
      raise(this.rightNode);
      celebrate(this.rightNode, this.rightSound, { solved: 0.2, finished: 2 });
    }, 0.5);
  }

  gameError(): void {
    if (this.gameState !== 1 && this.errorNode) showSlip(this.errorNode, this.errorSound);
  }

  isIntersects(a: Node, b: Node): boolean {
    return intersects(a.worldBox(), b.worldBox());
  }

  getInstance(a: Node, b: Node): number {
    return distance(a.worldPosition, b.worldPosition);
  }

  private onBackground(touch: Touch): void {
    if (touch.touches.length > 1) return;
    if (this.errorNode) this.errorNode.position = this.node.toLocal(touch.location);
    this.gameError();
  }
}
