import { Component, component, type Node, type Point, stopAll, type Touch } from '../../engine';
import { follow, glide } from '../gesture';

type Hook = (touch: Touch, index: number) => void;

/**
 * Lets one of its items at a time follow one finger. It knows nothing of places and answers: the rules put
 * their own functions into its three hooks, which hear the item by its place in the list.
 */
@component('DragItem')
export class DragItem extends Component {
  items: Node[] = [];
  /** While it is off, no hold begins and nothing moves. */
  active = true;

  /** Where each item stood when the level began. */
  itemOriginPos: Point[] = [];
  /** Whether an item follows the finger. A hold is told all the same, so that the rules can allow it again. */
  canDrag: Record<number, boolean> = {};
  /** The held item, also while the end of the hold is told. */
  currDragItem: Node | null = null;
  touchIndex = -1;

  onItemDragStartCallBack: Hook = () => {};
  onItemDragMoveCallBack: Hook = () => {};
  onItemDragEndCallBack: Hook = () => {};

  override onLoad(): void {
    for (const [index, item] of this.items.entries()) {
      this.canDrag[index] = true;
      this.itemOriginPos[index] = item.position;
      item.on('start', (touch) => this.hold(touch, index), this);
      item.on('move', (touch) => this.drag(touch, index), this);
      item.on('lift', (touch) => this.release(touch, index), this);
    }
  }

  /** Sends an item home, at once or within some seconds. */
  resetItemPos(index: number, time = 0): void {
    const home = this.itemOriginPos[index];
    if (!home) return;
    if (time > 0) {
      glide(this.items[index], home, time);
      return;
    }
    stopAll(this.items[index]);
    this.items[index].position = home;
  }

  /** Sends an item home, where it stays until the rules allow it to move again. */
  resetItem(index: number): void {
    this.resetItemPos(index);
    this.canDrag[index] = false;
  }

  resetAllItem(): void {
    for (const index of this.items.keys()) this.resetItem(index);
  }

  private hold(touch: Touch, index: number): void {
    if (!this.active || this.touchIndex >= 0) return;
    this.touchIndex = index;
    this.currDragItem = this.items[index];
    this.onItemDragStartCallBack(touch, index);
  }

  private drag(touch: Touch, index: number): void {
    if (!this.canDrag[index] || !this.active || this.touchIndex !== index) return;
    follow(this.items[index], touch);
    this.onItemDragMoveCallBack(touch, index);
  }

  private release(touch: Touch, index: number): void {
    if (this.touchIndex !== index) return;
    this.touchIndex = -1;
    this.onItemDragEndCallBack(touch, index);
    this.currDragItem = null;
  }
}
