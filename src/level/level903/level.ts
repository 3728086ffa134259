import { bagValues, GivingLevel } from '../../component/bag-drag';
import { remark } from '../../component/remark';
import { by, component, delay, type Label, type Node, parallel, sequence, to, tween } from '../../engine';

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
    otherPart: 4,
  });

  protected override grownWith(index: number): Node[] {
    return [this.bagArray[index === 0 ? this.taker : index]];
  }

  /** The joey has to be out of the pouch. */
  protected override isRight(index: number, isGiven: boolean): boolean {
    return index === 0 && !isGiven;
  }

  protected override refused(index: number): void {
    remark(index === 0 ? this.doze : this.sigh);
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
