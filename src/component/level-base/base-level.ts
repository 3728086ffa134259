import { Component, component, type Node, type Sound, type Touch } from '../../engine';
import { click, right, wrong } from '../../sound';
import { rightMark, showSlip, win, wrongMark } from '../outcome';

/** The level base's twin with fixed times, for levels that find it beside them on their own node. */
@component('BaseLevel')
export class BaseLevel extends Component {
  /** What it shows and plays unless the level names something else. */
  static readonly usual: object = {
    rightNode: rightMark,
    rightSound: right,
    errorNode: wrongMark,
    errorSound: wrong,
    clickSound: click,
  };

  rightNode: Node | null = null;
  rightSound: Sound | null = null;
  errorNode: Node | null = null;
  errorSound: Sound | null = null;
  clickSound: Sound | null = null;
  bgNode: Node | null = null;

  /** 0 while playing, 1 once solved: set by the level. */
  gameState = 0;

  override onLoad(): void {
    this.bgNode?.on('start', this.onBackground, this);
  }

  gameRight(): void {
    win(this, this.rightNode, this.rightSound);
  }

  gameError(): void {
    if (this.gameState !== 1 && this.errorNode) showSlip(this.errorNode, this.errorSound);
  }

  isIntersects(a: Node, b: Node): boolean {
    return a.overlaps(b);
  }

  getInstance(a: Node, b: Node): number {
    return a.distanceTo(b);
  }

  private onBackground(touch: Touch): void {
    if (touch.touches.length > 1) return;
    if (this.errorNode) this.errorNode.position = this.node.toLocal(touch.location);
    this.gameError();
  }
}
