import { tremble } from '../../component/action-utils';
import { NumberedLevel } from '../../component/numbered-level';
import { component, type Node, type Point, type Touch, to, tween } from '../../engine';

/** A finger that ends lower than this has pulled. */
const PULL = 10;

/** Two look over a wall, and both seem as tall. What do they stand on? */
@component('kvorm_qev_level313')
export class Level313 extends NumberedLevel {
  /** The two, and what is painted on the wall below each. */
  items: Node[] = [];
  itemArrayNode: Node[] = [];
  /** The sheets that hang before them. */
  sheets: Node[] = [];

  isMoving = false;
  private from: Point | null = null;

  override onLoad(): void {
    for (const [index, item] of this.items.entries()) {
      for (const picture of [this.sheets[index], this.itemArrayNode[index]]) {
        picture.on('start', this.onPress, this);
        picture.on('lift', (touch) => this.onRelease(touch, index), this);
      }
      item.on('end', () => this.onBtn(item, index + 1), this);
    }
  }

  private onPress({ location }: Touch): void {
    if (this.isEnd) return;
    this.isMoving = true;
    this.from = location;
  }

  private onRelease({ location }: Touch, index: number): void {
    const { from } = this;
    this.isMoving = false;
    this.from = null;
    if (!from || this.isEnd) return;
    if (location.y < from.y - PULL) this.uncover(index);
    else this.onBtn(this.items[index], index + 1);
  }

  private isUncovered(index: number): boolean {
    return this.itemArrayNode[index].opacity > 0;
  }

  private uncover(index: number): void {
    if (this.isUncovered(index)) return;
    const sheet = this.sheets[index];
    sheet.offOwner(this);
    tween(sheet, to(0.3, { y: sheet.y - 160, opacity: 0 }, 'quadIn'));
    this.itemArrayNode[index].opacity = 255;
    this.playBtnAudio();
  }

  onBtn(item: Node, data: number): void {
    if (this.isEnd || this.isMoving) return;
    if (data === 2 && this.isUncovered(1)) {
      this.isEnd = true;
      this.celebrateWith(this.rightNode);
      return;
    }
    this.wrongAt(item);
    // The sheets are loose.
    for (const [index, sheet] of this.sheets.entries())
      if (!this.isUncovered(index)) tween(sheet, tremble(0.05, 9));
  }
}
