import { NumberedLevel } from '../../component/numbered-level';
import { reportSolved } from '../../component/outcome';
import {
  audio,
  by,
  call,
  component,
  delay,
  type Node,
  type Picture,
  repeat,
  type Sound,
  type Sprite,
  type Touch,
  to,
  tween,
} from '../../engine';

/** What the button over the cat hands over; all else is owls. */
const CAT = 2;

/** A whole tree full of owls. One of them is not. */
@component('kvorm_qev_level217')
export class Level217 extends NumberedLevel {
  redCircleNode!: Node;
  cat!: Sprite;
  /** The cat when there is nothing left to pretend. */
  caught!: Picture;
  meow!: Sound;

  protected override readonly finishedAfter = 2;

  override onLoad(): void {
    this.redCircleNode.active = false;
  }

  onBtn({ location }: Touch, data: string): void {
    if (this.isEnd) return;
    if (Number(data) === CAT) this.showRedCircle();
    else this.refuse(data, this.node, this.node.toLocal(location));
  }

  showRedCircle(): void {
    this.isEnd = true;
    this.playBtnAudio();
    this.confess();
    this.redCircleNode.put({ active: true, opacity: 0 });
    tween(
      this.redCircleNode,
      call(reportSolved),
      to(0.1, { opacity: 255 }),
      delay(1),
      call(() => this.celebrateWith(this.rightNode)),
    );
  }

  private confess(): void {
    this.cat.frame = this.caught;
    audio.playEffect(this.meow);
    tween(this.cat.node, repeat<Node>(2, by(0.12, { y: 18 }), by(0.12, { y: -18 })));
  }
}
