import { callPiece, callScrolled, isTap } from '../../component/gesture';
import { NumberedLevel } from '../../component/numbered-level';
import { remark } from '../../component/remark';
import { audio, component, jumpBy, type Node, type Sound, screen, type Touch, tween } from '../../engine';

/** Three boxes on a belt. The right-most one isn't the last one that fits on the screen. */
@component('kvorm_qev_level258')
export class Level258 extends NumberedLevel {
  touchNode!: Node;
  /** The belt with all that stands on it. */
  content!: Node;
  case1!: Node;
  case2!: Node;
  case3!: Node;
  case4!: Node;
  /** What the third box says: it has neighbours. */
  doubt!: Node;
  cat!: Node;
  meow!: Sound;

  protected override readonly finishedAfter = 1.5;
  private isClicked = false;

  override onLoad(): void {
    const { touchNode, content, case1, case2, case3, case4 } = this;
    callScrolled(content);
    callPiece(content);
    touchNode.on('start', () => this.hold(true), this);
    touchNode.on('move', this.pull, this);
    touchNode.on('lift', () => this.hold(false), this);
    for (const box of [case1, case2, case3])
      box.on('end', (touch) => this.taps(touch) && this.onBtn(box), this);
    case4.on('end', () => !this.isEnd && this.find(), this);
  }

  /** One pulls the belt by its boxes, too. */
  private taps(touch: Touch): boolean {
    return !this.isEnd && isTap(touch);
  }

  private hold(isClicked: boolean): void {
    if (!this.isEnd) this.isClicked = isClicked;
  }

  private pull({ delta }: Touch): void {
    if (this.isEnd || !this.isClicked) return;
    this.content.x = Math.max(-screen.width, Math.min(0, this.content.x + delta.x));
  }

  onBtn(box: Node): void {
    this.playWrongAction(box.parent!, box.position);
    if (box === this.case3) remark(this.doubt);
  }

  private find(): void {
    this.isEnd = true;
    audio.playEffect(this.meow);
    tween(this.cat, jumpBy(0.9, { x: 0, y: 0 }, 50, 3));
    this.celebrateWith(this.rightNode);
  }
}
