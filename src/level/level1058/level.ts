import { bagValues, GivingLevel, hop } from '../../component/bag-drag';
import { remark } from '../../component/remark';
import { audio, component, type Node, type Point, type Sound, to, tween } from '../../engine';

/** In the sky: both are seen whole. */
const MARK: Point = { x: -190, y: 205 };

/** An ant wants to be as big as an elephant. Food takes too long; a magnifying glass takes a moment. */
@component('kvorm_qev_level1058')
export class Level1058 extends GivingLevel {
  /** Whoever jumps at the sight. */
  woman!: Node;
  /** The ant as one sees it through the glass. */
  giant!: Node;
  /** What the ant says to each of the other things, in the order of the bag. */
  replies: Node[] = [];
  trumpet!: Sound;

  protected override readonly values = bagValues({ isRaised: true, grows: true, low: -400 });

  protected override refused(index: number): void {
    if (index > 0 && index < this.taker) remark(this.replies[index - 1]);
  }

  protected succeed(): void {
    const [glass] = this.bagArray;
    tween(glass, to(0.2, this.bagArray[this.taker].position), to(0.4, { scale: 2 }, 'backOut'));
    this.giant.active = true;
    this.rejoice();
  }

  private rejoice(): void {
    audio.playEffect(this.trumpet);
    hop(this, this.woman, 0.125);
    this.scheduleOnce(() => this.playRightAction(this.node, MARK), 1);
  }
}
