import { call, type Node, type Point, type Touch, to, tween } from '../../engine';
import { follow } from '../gesture';
import type { MarkBoard, MarkState } from './board';
import type { MarkLevel } from './level';

/** A shorter way of the finger is no drag. */
const TAP = 5;

/** A mark that a finger drags, and hands to its board. */
export class MarkItem {
  /** The slot it lies in; null while it waits outside of all. */
  posIndex: number | null;
  /** Where it returns to. */
  lastPosition: Point;
  /** How far the finger has gone with it, to and fro. */
  moveDistence = 0;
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
    node.on('lift', () => this.end_cancel_event2(), this.ui);
  }

  private drag(touch: Touch): void {
    touch.stopPropagation();
    if (this.ui.isEnd || this.isAnim) return;
    this.node.zIndex = 1;
    follow(this.node, touch);
    this.moveDistence += Math.abs(touch.delta.x) + Math.abs(touch.delta.y);
  }

  private end_cancel_event2(): void {
    this.node.zIndex = 0;
    if (this.ui.isEnd || this.isAnim) return;
    this.ui.clickMusic();
    const way = this.moveDistence;
    this.moveDistence = 0;
    if (way < TAP) this.backToLastPos();
    if (way < TAP || !this.markRoot.itemCheck(this)) this.ui.missed(this);
  }
}
