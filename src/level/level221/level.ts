import { PlainCounter } from '../../component/counter';
import { remark } from '../../component/remark';
import { audio, component, type Node, type Picture, type Sound, type Sprite, type Touch } from '../../engine';

/** How many books lie on the table? A pile of five, and one can eat most of it. */
@component('kvorm_qev_level221')
export class Level221 extends PlainCounter {
  /** What the pile says when it is tapped. */
  confession!: Node;
  reader!: Sprite;
  eating!: Picture;
  bite!: Sound;

  protected readonly answer = 0;

  onMinusBtn(): void {
    this.press(() => this.count(this.shown - 1));
  }

  onAddBtn(): void {
    this.press(() => this.count(this.shown + 1));
  }

  onPile(touch: Touch): void {
    if (this.isEnd) return;
    this.wrongAt(touch);
    remark(this.confession);
  }

  protected override refused(): void {
    remark(this.confession);
  }

  protected override counted(): void {
    this.reader.frame = this.eating;
    audio.playEffect(this.bite);
  }
}
