import {
  component,
  delay,
  type Figure,
  jumpTo,
  type Node,
  sequence,
  stopAll,
  type Touch,
  to,
  tween,
} from '../../engine';
import { ActionUtils } from '../action-utils';
import { follow } from '../gesture';
import { raise } from '../outcome';
import { isAnchorInside, SelfContained } from '../self-contained';

/** Seconds between the hops of two neighbours once all is in order. */
const WAVE = 0.06;
/** Seconds in which things line up. */
const SLIDE = 0.2;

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
  /** It lay in no frame yet. */
  private wasLoose = false;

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
    this.wasLoose = !this.frameOf(item);
    stopAll(item);
    item.parent = this.node;
    raise(item);
  }

  private carry(touch: Touch): void {
    if (this.curTouchNode) follow(this.curTouchNode, touch);
  }

  private release(touch: Touch): void {
    this.onBtnSound();
    const item = this.curTouchNode;
    this.curTouchNode = null;
    if (this.isWin) return;
    if (item) this.lineUp(item);
    const frame = this.frameOfFirstKind();
    if (!frame) {
      // Who puts the last thing away, and has some wrong, hears of it. Then they are exchanged in peace.
      if (this.wasLoose && this.items.every((each) => this.frameOf(each))) this.wrongAt(touch);
      return;
    }
    this.welcomeFan(frame);
    for (const [index, item] of this.items.entries())
      tween(item, sequence(delay(SLIDE + index * WAVE), ActionUtils.hopAction(18, 2)));
    this.succeed({ start: 0.2, solved: 0.2, finished: 1 }, true);
  }

  private frameOf(item: Node): Node | undefined {
    return [this.frame1, this.frame2].find((each) => isAnchorInside(item, each));
  }

  /** What is let go onto another thing makes all in that frame line up: each one is seen. */
  private lineUp(item: Node): void {
    const frame = this.frameOf(item);
    if (!frame) return;
    const things = this.items.filter((each) => isAnchorInside(each, frame));
    if (!things.some((other) => other !== item && other.distanceTo(item) < item.width * 0.75)) return;
    const { x, y, width, height } = frame;
    const widest = Math.max(...things.map((each) => each.width));
    const tallest = Math.max(...things.map((each) => each.height));
    const columns = Math.round((width * 0.8) / widest);
    const across = (width * 0.9) / columns;
    // Calendars and lockers have something at their tops, so that the first row stands a little lower.
    const down = Math.min(tallest * 1.1, height / 2 / (Math.ceil(things.length / columns) - 1));
    for (const [index, each] of things.entries()) {
      const [column, row] = [index % columns, Math.floor(index / columns)];
      const place = { x: x + (column - (columns - 1) / 2) * across, y: y + height * 0.14 - row * down };
      stopAll(each);
      tween(each, to(SLIDE, place, 'quadOut'));
    }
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
