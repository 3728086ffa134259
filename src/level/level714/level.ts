import { NumberedLevel } from '../../component/numbered-level';
import { component, type Node, type Touch } from '../../engine';

/** A whole crowd with masks. One of them has better things to do with his mouth. */
@component('kvorm_qev_level714')
export class Level714 extends NumberedLevel {
  pic!: Node;
  /** A circle over each one who is sought. */
  spots: Node[] = [];

  isFinsh = false;
  finshNum = 0;
  finshArr: number[] = [];

  protected override readonly finishedAfter = 1.5;

  override onLoad(): void {
    this.finshArr = this.spots.map(() => 0);
    this.pic.on('lift', this.onPicture, this);
  }

  private onPicture(touch: Touch): void {
    if (this.isEnd) return;
    this.playBtnAudio();
    this.wrongAt(touch);
  }

  clickBtn({ target }: Touch, data: string): void {
    this.playBtnAudio();
    const index = Number(data);
    if (this.isEnd || this.finshArr[index]) return;
    this.finshArr[index] = 1;
    target.opacity = 255;
    this.finshNum++;
    if (this.finshNum < this.spots.length) return;
    this.isFinsh = true;
    this.isEnd = true;
    this.celebrateWith(this.rightNode);
  }
}
