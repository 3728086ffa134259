import { call, delay, type Node, to, tween } from '../../engine';
import { reportSolved } from '../outcome';
import { NumberedLevel } from './numbered-level';

/** Levels that put a red ring round the right answer first; the right mark follows after a second. */
export abstract class RingedAnswer extends NumberedLevel {
  redCircleNode!: Node;
  protected override readonly finishedAfter = 2;

  override onLoad(): void {
    this.redCircleNode.active = false;
  }

  showRedCircle(): void {
    this.isEnd = true;
    this.playBtnAudio();
    this.revealed();
    this.redCircleNode.put({ active: true, opacity: 0 });
    tween(
      this.redCircleNode,
      call(reportSolved),
      to(0.1, { opacity: 255 }),
      delay(1),
      call(() => this.celebrateWith(this.rightNode)),
    );
  }

  /** What a level shows when the answer is found. */
  protected revealed(): void {}
}
