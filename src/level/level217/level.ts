import { NumberedLevel } from '../../component/numbered-level';
import { reportSolved } from '../../component/outcome';
import { call, component, delay, type Node, type Touch, to, tween } from '../../engine';

/** What the button over the cat hands over; all else is owls. */
const CAT = '2';

/** A whole tree full of owls. One of them is not. */
@component('kvorm_qev_level217')
export class Level217 extends NumberedLevel {
  redCircleNode!: Node;

  protected override readonly finishedAfter = 2;
  /** A wrong mark is on its way: further slips on the same button wait for its end. */
  private btnState = 0;

  onLoad(): void {
    this.redCircleNode.active = false;
  }

  onBtn({ location }: Touch, data: string): void {
    if (this.isEnd) return;
    if (data === CAT) {
      this.showRedCircle();
      return;
    }
    if (this.btnState) return;
    this.btnState = 1;
    this.playWrongAction(this.node, this.node.toLocal(location), () => {
      this.btnState = 0;
    });
  }

  showRedCircle(): void {
    this.isEnd = true;
    this.playBtnAudio();
    Object.assign(this.redCircleNode, { active: true, opacity: 0 });
    tween(
      this.redCircleNode,
      call(reportSolved),
      to(0.1, { opacity: 255 }),
      delay(1),
      call(() => this.celebrateWith(this.rightNode)),
    );
  }
}
