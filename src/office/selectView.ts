import type { Node } from '../engine';
import { RecycleScroll, ScrollItem } from '../frame';
import { OfficeView } from './officeView';

/** A page with a list of which one entry is chosen. */
export class SelectView<Part extends string = string> extends OfficeView<Part | 'ScrollView'> {
  /** The chosen entry and the one before it; -1 while there is none. */
  curSelIndex = -1;
  preSelIndex = -1;

  get scrollView(): RecycleScroll {
    return this.dict.ScrollView.get(RecycleScroll);
  }

  override onLoadComplete(): void {
    const list = this.scrollView;
    list.onItemClick = (index, node) => this.onItemClick(index, node);
    list.onItemRender = (index, node) => this.renderItem(index, node);
    list.onItemFinish = () => this.onItemFinish();
  }

  /** The entries in view, by their index. */
  get itemList(): Record<number, Node> {
    return this.scrollView.getItemList();
  }

  /** Makes a node show an entry. */
  onItemRender(_index: number, _node: Node): void {}
  onChooseItemCallBack(_index: number): void {}
  onItemFinish(): void {
    this.showChosen();
  }
  onItemClick(index: number, _node: Node): void {
    this.chooseItem(index);
  }

  /** Chooses an entry; by force also the one that is chosen already, or none. */
  chooseItem(index: number, force = false): void {
    const isThere = index >= 0 && index < this.scrollView.numItems;
    if (!force && (!isThere || index === this.curSelIndex)) return;
    this.preSelIndex = this.curSelIndex;
    this.curSelIndex = index;
    this.mark(this.preSelIndex, false);
    this.mark(index, true);
    this.onChooseItemCallBack(index);
  }

  /** Brings the chosen entry into view. */
  protected showChosen(): void {
    this.scrollView.scrollToIndex(this.curSelIndex + 1);
  }

  private mark(index: number, isChosen: boolean): void {
    this.itemList[index]?.getComponent(ScrollItem)?.setIsChoose(isChosen);
  }

  private renderItem(index: number, node: Node): void {
    const item = node.getComponent(ScrollItem);
    if (!item) return;
    item.index = index;
    item.setIsChoose(index === this.curSelIndex);
    this.onItemRender(index, node);
    item.onRefresh();
  }
}
