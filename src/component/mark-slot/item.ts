import { call, type Node, type Point, type Touch, to, tween } from '../../engine';
import { follow, isTap } from '../gesture';
import type { MarkBoard, MarkState } from './board';
import type { MarkLevel } from './level';

/** A mark that a finger drags, and hands to its board. */
export class MarkItem {
  /** The slot it lies in; null while it waits outside of all. */
  posIndex: number | null;
  /** Where it returns to. */
  lastPosition: Point;
  /** On its way back. */
  isAnim = false;

  constructor(
    readonly ui: MarkLevel,
    readonly markRoot: MarkBoard,
    readonly node: Node,
    readonly markState: MarkState,
    readonly index: number,
    slot: number | null,
  ) {
    this.posIndex = slot;
    this.lastPosition = node.position;
    this.click_event2(node);
  }

  /** Lies here from now on. */
  settle(place: Point): void {
    this.node.position = place;
    this.lastPosition = place;
  }

  backToLastPos(): void {
    this.isAnim = true;
    tween(
      this.node,
      to(0.1, this.lastPosition),
      call(() => {
        this.isAnim = false;
      }),
    );
  }

  private click_event2(node: Node): void {
    node.on('move', (touch) => this.drag(touch), this.ui);
    node.on('lift', (touch) => this.end_cancel_event2(touch), this.ui);
  }

  private drag(touch: Touch): void {
    touch.stopPropagation();
    if (this.ui.isEnd || this.isAnim) return;
    this.node.zIndex = 1;
    follow(this.node, touch);
  }

  private end_cancel_event2(touch: Touch): void {
    this.node.zIndex = 0;
    if (this.ui.isEnd || this.isAnim) return;
    this.ui.clickMusic();
    if (isTap(touch)) this.node.position = this.lastPosition;
    else if (!this.markRoot.itemCheck(this)) this.ui.missed(this);
  }
}
