/*
 * Lets the player tap a teacher's sentence to win, while taps on her or her tools count as wrong.
 * The win swaps her calm figure for a shouting one, which jumps three times before the ring
 * appears and the closing action runs.
 */
import { isTap } from '../../component/gesture';
import { offerGoods } from '../../component/goods';
import { QuietLevel } from '../../component/numbered-level';
import { by, call, component, delay, type Node, sequence, tween } from '../../engine';

/** Chalk? The pointer? No: this sentence. */
@component('kvorm_qev_level1240')
export class Level1240 extends QuietLevel {
  human1!: Node;
  human2!: Node;
  /** What she says. */
  triggerNode!: Node;
  chalk!: Node;
  pointer!: Node;
  redCirle!: Node;

  override onLoad(): void {
    const tools = [this.chalk, this.pointer];
    offerGoods(tools, this, { isRaised: true });
    // Whoever taps one says that she uses it most.
    for (const tool of tools) tool.on('end', (touch) => isTap(touch) && this.wrongAt(touch), this);
    this.triggerNode.on('end', this.onTrigger, this);
    this.human1.on('end', this.wrongAt, this);
  }

  private onTrigger(): void {
    if (this.isEnd) return;
    // Set before the animation, so that a second tap cannot start the jumps again.
    this.isEnd = true;
    this.human1.active = false;
    this.human2.active = true;
    const jump = sequence<Node>(
      call(() => this.playBtnAudio()),
      by(0.1, { y: 50 }),
      by(0.1, { y: -50 }),
    );
    // Each jump returns to its start, and the closing action comes after 0.3 + 3 × 0.2 + 0.3 = 1.2
    // seconds.
    tween(
      this.human2,
      delay(0.3),
      jump,
      jump,
      jump,
      call(() => void (this.redCirle.active = true)),
      delay(0.3),
      call(() => this.playRightAction(this.node, { x: 115, y: -45 })),
    );
  }
}
