import { isTap } from '../../component/gesture';
import { type MarkItem, MarkLevel } from '../../component/mark-slot';
import { remark } from '../../component/remark';
import { component, delay, type Node, repeat, sequence, to, tween } from '../../engine';

const PULSE = 1.15;

/** A photo studio in which everything is in the wrong place. Nobody clicks "like" on a light bulb. */
@component('kvorm_qev_level1046')
export class Level1046 extends MarkLevel {
  dialog1!: Node;
  dialog2!: Node;
  /** He would do it for free. */
  model!: Node;
  boast!: Node;
  /** What the photographer says to a photo without light. */
  tooDark!: Node;

  readonly states = [2, 0, 1];
  readonly answers = [1, 2, 0];
  override readonly startsFull = true;
  protected readonly markPlace = { x: 0, y: -400 };

  override onLoad(): void {
    super.onLoad();
    this.dialog1.scale = 0;
    this.dialog2.scale = 0;
    const [, , camera] = this.marks;
    camera.on('end', (touch) => isTap(touch) && remark(this.tooDark), this);
    this.model.on('start', () => remark(this.boast), this);
  }

  override missed({ node }: MarkItem): void {
    this.scheduleOnce(() => this.wrongAt(node), 0.2);
  }

  /** Every drop exchanges two things: most arrangements are only on the way. */
  override misjudged(): void {}

  override arranged(): void {
    if (this.isEnd) return;
    const beat = sequence<Node>(to(0.15, { scale: PULSE }), to(0.15, { scale: 1 }));
    tween(this.dialog1, delay(0.5), to(0.3, { scale: 1 }), repeat(3, beat));
    tween(this.dialog2, to(0.3, { scale: 1 }));
    this.isEnd = true;
    this.celebrateAfter(1.2);
  }
}
