import { Component, instantiate, type Node, type Prefab, ScrollView } from '../../engine';

type ItemHook = (index: number, node: Node) => void;

/**
 * A long list or grid with only as many item nodes as fit the view: those that leave it come back at the other
 * end with another index. It sits beside a `ScrollView`; the item's prefab gives the size of the cells.
 *
 *     list.onItemRender = (index, node) => ...;
 *     list.numItems = 221;
 */
export class RecycleScroll extends Component {
  static override readonly properties = [
    'itemPrefab',
    'spacingX',
    'spacingY',
    'canScroll',
    'borderTop',
    'borderBot',
    'isReverse',
  ];

  itemPrefab: Prefab | null = null;
  spacingX = 0;
  spacingY = 0;
  canScroll = true;
  /** Room before the first item: above it, or left of it in a list that runs across. */
  borderTop = 0;
  borderBot = 0;
  /** The last item comes first. */
  isReverse = false;

  /** Makes a node show an item. */
  onItemRender: ItemHook | null = null;
  onItemClick: ItemHook | null = null;
  /** All item nodes exist. */
  onItemFinish: (() => void) | null = null;
  onScrollingCallBack: () => void = () => {};

  private _numItems = 0;
  private _spawnCount = 0;
  /** How many cells stand side by side, across the way of the list. */
  private _col = 1;
  private readonly _items: Node[] = [];
  private readonly _itemsUidToIndex = new Map<string, number>();
  private cell = { width: 0, height: 0 };
  private shownOffset = -1;
  private shownFrom = -1;

  get numItems(): number {
    return this._numItems;
  }
  /** Renders all items anew. */
  set numItems(count: number) {
    this._numItems = count;
    if (this._items.length > 0) this.updateAllItem();
  }

  /** The nodes in view by the index that they show. */
  getItemList(): Record<number, Node> {
    const shown = this._items.filter((node) => node.active);
    return Object.fromEntries(shown.map((node) => [this._itemsUidToIndex.get(node.uuid)!, node]));
  }

  getContent(): Node {
    return this.scroll.content!;
  }

  /** Brings an item into view; in a grid it is counted from 1, and 0 is the top. */
  scrollToIndex(index: number, seconds = 0): void {
    if (this._numItems === 0) return;
    const place = this.isReverse ? this._numItems - index : index;
    if (this._isHorizon) {
      this.scroll.scrollTo({ x: share(place, this._numItems - 1) }, seconds);
    } else {
      const row = Math.ceil(place / this._col);
      this.scroll.scrollTo({ y: 1 - share(row - 1, this.lines - 1) }, seconds);
    }
  }

  override start(): void {
    this.scroll.enabled = this.canScroll;
    this._createItem();
  }

  /** After the tweens and the drags of the step, so that no row is ever late. */
  override lateUpdate(): void {
    if (this._items.length === 0 || this.offset === this.shownOffset) return;
    this.showItems();
    this.onScrollingCallBack();
  }

  updateAllItem(): void {
    this.sizeContent();
    this.shownFrom = -1;
    this.showItems();
  }

  // ---- Measures: along the list, and across it ---------------------------------------------------------

  private get scroll(): ScrollView {
    return this.get(ScrollView);
  }
  private get _isHorizon(): boolean {
    return this.scroll.horizontal && !this.scroll.vertical;
  }
  private get offset(): number {
    return this._isHorizon ? this.scroll.offset.x : this.scroll.offset.y;
  }
  private get lines(): number {
    return Math.ceil(this._numItems / this._col);
  }
  /** From one line of cells to the next. */
  private get pitch(): number {
    return this._isHorizon ? this.cell.width + this.spacingX : this.cell.height + this.spacingY;
  }

  // ---- Nodes -------------------------------------------------------------------------------------------

  private _createItem(): void {
    if (!this.itemPrefab) return;
    const first = instantiate(this.itemPrefab);
    this.cell = { width: first.width, height: first.height };
    this.measure();
    this.sizeContent();
    this.scroll.scrollToOffset({ x: 0, y: 0 });
    for (let slot = 0; slot < this._spawnCount; slot++) {
      this.addItem(slot === 0 ? first : instantiate(this.itemPrefab));
    }
    this.showItems();
    this.onItemFinish?.();
  }

  private addItem(node: Node): void {
    node.active = false;
    this._items.push(this.getContent().add(node));
    node.on('end', () => this.onItemClick?.(this._itemsUidToIndex.get(node.uuid)!, node), this);
  }

  /** Enough nodes for all lines that can show at once, even in part. */
  private measure(): void {
    const { width, height } = this.node;
    const { cell, spacingX } = this;
    const fitting = (room: number, size: number, spacing: number) =>
      Math.max(1, Math.floor((room + spacing) / (size + spacing)));
    this._col = this._isHorizon ? 1 : fitting(width, cell.width, spacingX);
    const along = this._isHorizon ? width : height;
    this._spawnCount = (Math.ceil(along / this.pitch) + 1) * this._col;
  }

  /** The content grows away from its start, so that it needn't move. */
  private sizeContent(): void {
    const content = this.getContent();
    const spacing = this._isHorizon ? this.spacingX : this.spacingY;
    const length = this.borderTop + Math.max(0, this.lines * this.pitch - spacing) + this.borderBot;
    const { offset } = this.scroll;
    if (this._isHorizon) content.put({ anchorX: 0, width: length });
    else content.put({ anchorY: 1, height: length });
    this.scroll.scrollToOffset(offset);
  }

  /** Gives each node the place that falls to it: place n belongs to node n modulo their number. */
  private showItems(): void {
    this.shownOffset = this.offset;
    const firstLine = Math.floor((this.offset - this.borderTop) / this.pitch);
    const from = Math.max(0, firstLine) * this._col;
    if (from === this.shownFrom) return;
    const before = this.shownFrom;
    this.shownFrom = from;
    for (let place = from; place < from + this._spawnCount; place++) {
      const wasShown = before >= 0 && place >= before && place < before + this._spawnCount;
      if (!wasShown) this.updateItem(this._items[place % this._spawnCount], place);
    }
  }

  private updateItem(node: Node, place: number): void {
    const index = this.isReverse ? this._numItems - 1 - place : place;
    this._itemsUidToIndex.set(node.uuid, index);
    node.active = place < this._numItems;
    if (!node.active) return;
    node.position = this.positionOf(place);
    this.onItemRender?.(index, node);
  }

  private positionOf(place: number) {
    const { cell, spacingX } = this;
    const content = this.getContent().rectangle;
    const along = this.borderTop + Math.floor(place / this._col) * this.pitch;
    if (this._isHorizon) return { x: content.x + along + cell.width / 2, y: content.y + content.height / 2 };
    const across = ((place % this._col) - (this._col - 1) / 2) * (cell.width + spacingX);
    return {
      x: content.x + content.width / 2 + across,
      y: content.y + content.height - along - cell.height / 2,
    };
  }
}

const share = (part: number, whole: number) => (whole > 0 ? Math.min(1, Math.max(0, part / whole)) : 0);
