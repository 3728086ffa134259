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

  isFinsh = false;
  isMoving = false;
  private from: Point | null = null;

  override onLoad(): void {
    for (const [index, sheet] of this.sheets.entries()) {
      sheet.on('start', this.onPress, this);
      sheet.on('lift', (touch) => this.onRelease(touch, index), this);
    }
    for (const [index, item] of this.items.entries()) item.on('end', () => this.onBtn(item, index + 1), this);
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
    if (location.y > from.y - PULL) {
      this.onBtn(this.items[index], index + 1);
      return;
    }
    const sheet = this.sheets[index];
    sheet.off('start', this.onPress, this);
    tween(sheet, to(0.3, { y: sheet.y - 160, opacity: 0 }, 'quadIn'));
    this.itemArrayNode[index].opacity = 255;
    if (index === 1) this.isFinsh = true;
    this.playBtnAudio();
  }

  onBtn(item: Node, data: number): void {
    if (this.isEnd || this.isMoving) return;
    if (data === 2 && this.isFinsh) {
      this.isEnd = true;
      this.playRightAction(item, { x: 0, y: -190 });
    } else this.playWrongAction(item);
  }
}
