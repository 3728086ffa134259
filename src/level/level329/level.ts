import { NumberedLevel } from '../../component/numbered-level';
import { call, component, type Node, type Touch, to, tween } from '../../engine';

/** How far the halves come apart. */
const APART = 100;

/** A cheque is torn with two hands. One finger gets nowhere. */
@component('kvorm_qev_level329')
export class Level329 extends NumberedLevel {
  bookSItem1!: Node;
  /** Its first two children are the halves, the right one first. */
  bookSItem2!: Node;

  /** Two fingers have held it side by side. */
  isFinsh = false;

  protected override readonly finishedAfter = 1.2;

  override onLoad(): void {
    this.bookSItem1.on('move', this.tear, this);
    this.bookSItem1.on('lift', () => this.onBtn(null, 2), this);
  }

  private tear({ touches }: Touch): void {
    if (touches.length < 2) return;
    const [one, other] = touches.map(({ location }) => location);
    if (Math.abs(one.x - other.x) > Math.abs(one.y - other.y)) this.isFinsh = true;
  }

  onBtn(_touch: Touch | null, data: number): void {
    if (this.isEnd) return;
    if (Number(data) !== 2 || !this.isFinsh) {
      this.playWrongAction(this.bookSItem1);
      return;
    }
    this.isEnd = true;
    this.playBtnAudio();
    this.bookSItem2.active = true;
    this.bookSItem1.active = false;
    const [right, left] = this.bookSItem2.children;
    tween(right, to(0.5, { x: right.x + APART, angle: -8 }));
    tween(
      left,
      to(0.5, { x: left.x - APART, angle: 8 }),
      call(() => this.celebrateWith(this.rightNode)),
    );
  }
}
