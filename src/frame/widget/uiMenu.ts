import { instantiate, type Node, type Prefab, type ScrollView } from '../../engine';
import { View } from '../mvcs';

/** A screen with a short menu: one node for each item, in a scroll view. */
export class UIMenu extends View {
  static override readonly properties = ['menuScroll', 'menuItemPrefab'];

  menuScroll: ScrollView | null = null;
  menuItemPrefab: Prefab | null = null;
  itemCount = 0;
  itemList: Node[] = [];

  onClickItem(_index: number, _node: Node): void {}
  onCreateItemCallBack(_index: number, _node: Node): void {}
  /** Runs when items were added. */
  updateAllItem(): void {}

  setItemCount(count: number): void {
    this.itemCount = count;
    for (const item of this.itemList.splice(count)) item.destroy();
    if (this.itemList.length === count) return;
    while (this.itemList.length < count) this.addItem();
    this.updateAllItem();
  }

  scrollToTop(): void {
    this.menuScroll?.scrollToTop();
  }

  private addItem(): void {
    const index = this.itemList.length;
    const item = this.menuScroll!.content!.add(instantiate(this.menuItemPrefab!));
    this.itemList.push(item);
    const click = (touch: { stopPropagation(): void }) => {
      touch.stopPropagation();
      this.onClickItem(index, item);
    };
    item.on('end', click, this);
    this.onCreateItemCallBack(index, item);
  }
}
