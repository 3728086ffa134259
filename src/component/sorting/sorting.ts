import { component, delay, type Figure, jumpTo, type Node, sequence, type Touch, tween } from '../../engine';
import { ActionUtils } from '../action-utils';
import { follow } from '../gesture';
import { raise } from '../outcome';
import { isAnchorInside, SelfContained } from '../self-contained';

/** Seconds between the hops of two neighbours once all is in order. */
const WAVE = 0.06;

/** Things of two kinds for two frames; either kind may have either frame. */
@component('kvorm_qev_level-67')
export class Level_67 extends SelfContained {
  frame1!: Node;
  frame2!: Node;
  /** The things of one kind, and those of the other. */
  frameArr1: Node[] = [];
  frameArr2: Node[] = [];
  /** Somebody with a clip "cheer" who loves the first kind, and in the end goes to its frame. */
  fan: Figure | null = null;

  private curTouchNode: Node | null = null;

  override onLoad(): void {
    for (const item of this.items) {
      item.on('start', () => this.take(item), this);
      item.on('move', this.carry, this);
      item.on('lift', this.release, this);
    }
  }

  private get items(): Node[] {
    return [...this.frameArr1, ...this.frameArr2];
  }

  private take(item: Node): void {
    this.curTouchNode = item;
    item.parent = this.node;
    raise(item);
  }

  private carry(touch: Touch): void {
    if (this.curTouchNode) follow(this.curTouchNode, touch);
  }

  private release(): void {
    this.onBtnSound();
    this.curTouchNode = null;
    const frame = this.isWin ? null : this.frameOfFirstKind();
    if (!frame) return;
    this.welcomeFan(frame);
    for (const [index, item] of this.items.entries())
      tween(item, sequence(delay(index * WAVE), ActionUtils.hopAction(18, 2)));
    this.succeed({ start: 0.2, solved: 0.2, finished: 1 }, true);
  }

  /** Where the first kind is, once everything is sorted. */
  private frameOfFirstKind(): Node | null {
    const { frame1, frame2, frameArr1, frameArr2 } = this;
    const fills = (items: Node[], frame: Node, other: Node) =>
      items.every((item) => isAnchorInside(item, frame) && !isAnchorInside(item, other));
    if (fills(frameArr1, frame1, frame2) && fills(frameArr2, frame2, frame1)) return frame1;
    return fills(frameArr1, frame2, frame1) && fills(frameArr2, frame1, frame2) ? frame2 : null;
  }

  private welcomeFan({ x, y, height }: Node): void {
    if (!this.fan) return;
    const { node } = this.fan;
    raise(node);
    this.fan.play('cheer');
    tween(node, jumpTo(0.5, { x, y: y - height / 2 }, 130));
  }
}
