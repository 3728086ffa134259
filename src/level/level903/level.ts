import { bagValues, GivingLevel } from '../../component/bag-drag';
import { remark } from '../../component/remark';
import {
  by,
  component,
  delay,
  distance,
  type Label,
  type Node,
  parallel,
  sequence,
  to,
  tween,
} from '../../engine';

/** So far from its place in the pouch the joey is out. */
const OUT = 160;
/** Where the joey lands: before the scales, between the salad and the shoe. */
const LAWN = { left: -130, right: 150, y: -390 };

/** A kangaroo has tried salad and running. The kilo too much has ears, and looks out of her pouch. */
@component('kvorm_qev_level903')
export class Level903 extends GivingLevel {
  /** Rises over the scales: "-1 kg". */
  float!: Node;
  display!: Label;
  sigh!: Node;
  /** What the joey says as long as it is in there. */
  doze!: Node;

  /** 0 is the joey, the last one its mother. */
  protected override readonly values = bagValues({
    isRaised: true,
    grows: true,
    low: -400,
  });

  protected override grownWith(index: number): Node[] {
    return [this.bagArray[index === 0 ? this.taker : index]];
  }

  protected override isRight(index: number): boolean {
    return index === 0;
  }

  /** Who tugs at the mother, or at the joey but not out of the pouch, has answered nothing yet: it only wakes up. */
  protected override released(index: number, isTap: boolean): void {
    const isTugged =
      index === 0
        ? distance(this.bagArray[0].position, this.initPos[0].pos) <= OUT
        : index === this.taker && !isTap;
    if (!isTugged) {
      super.released(index, isTap);
      return;
    }
    remark(this.doze);
    this.judgeAndReturn(index, isTap, false);
  }

  protected override refused(index: number): void {
    if (index < this.taker) remark(this.sigh);
  }

  protected succeed(): void {
    const [joey] = this.bagArray;
    const mother = this.bagArray[this.taker];
    tween(joey, to(0.3, { x: Math.min(LAWN.right, Math.max(LAWN.left, joey.x)), y: LAWN.y }, 'quadIn'));
    this.display.string = '29 kg';
    this.playBtnAudio();
    tween(
      this.float,
      parallel<Node>(
        by(0.5, { y: 100 }),
        sequence<Node>(to(0.1, { opacity: 255 }), delay(0.7), to(0.1, { opacity: 0 })),
      ),
    );
    this.scheduleOnce(() => this.playRightAction(this.node, { x: mother.x + 50, y: mother.y - 250 }), 0.9);
  }
}
