/*
 * Packs whatever lies in the opening of the box. look() goes through the items, and pack() marks
 * one in btnState, updates the tally and shrinks the item into the box. Once the last item is
 * hidden, close() shuts the box and celebrates.
 */
import { WatchfulLevel } from '../../component/numbered-level';
import { TouchDragger } from '../../component/touch-dragger';
import {
  audio,
  by,
  ClipPlayer,
  call,
  component,
  type Label,
  type Node,
  type Picture,
  parallel,
  type Sound,
  type Sprite,
  to,
  tween,
} from '../../engine';

/** How far from the box's place a thing may lie to be in it. */
const OPENING = { side: 130, below: 40, above: 120 };
const VANISHING = 0.01;

/** Everything has to go into the box. Really everything: the question, too. */
@component('kvorm_qev_level45')
export class Level45 extends WatchfulLevel {
  boxNode!: Node;
  itemNode: Node[] = [];
  /** How many things are in the box: written on it. */
  tally!: Label;
  box!: Sprite;
  shut!: Picture;
  tape!: Sound;

  protected override readonly finishedAfter = 2;

  protected look(): void {
    for (const [index, item] of this.itemNode.entries())
      if (this.isInBox(item, index)) this.pack(item, index);
  }

  private isInBox(item: Node, index: number): boolean {
    // A packed item must not be counted twice while it shrinks, and one still being dragged is
    // left alone.
    if (this.btnState[index] || item.get(TouchDragger).getMoveState()) return false;
    const { boxNode: box } = this;
    const { x, y } = item;
    // Both positions are compared directly, so items and box need the same parent. With the box at
    // y -470, an item must lie between -510 and -350, limits excluded.
    return Math.abs(x - box.x) < OPENING.side && y > box.y - OPENING.below && y < box.y + OPENING.above;
  }

  private pack(item: Node, index: number): void {
    this.btnState[index] = 1;
    const packed = this.btnState.filter((state) => state === 1).length;
    // The level ends with the last item packed, half a second before that item is hidden.
    this.isEnd = packed === this.itemNode.length;
    this.tally.string = `${packed}/${this.itemNode.length}`;
    tween(
      item,
      parallel<Node>(by(0.5, { angle: -360 }), to(0.5, { scale: VANISHING, ...this.boxNode.position })),
      call(() => this.hideItem(item, index)),
    );
  }

  hideItem(_item: Node, index: number): void {
    this.itemNode[index].active = false;
    // Shrinking items may overlap in time, so only the one hidden last closes the box.
    if (this.itemNode.every((item) => !item.active)) this.close();
  }

  private close(): void {
    this.box.frame = this.shut;
    audio.playEffect(this.tape);
    this.getComponent(ClipPlayer)?.play();
    this.celebrateWith(this.rightNode);
  }
}
