import { bagValues, GivingLevel, hop } from '../../component/bag-drag';
import { remark } from '../../component/remark';
import {
  audio,
  component,
  distance,
  type Node,
  type Point,
  type Sound,
  type Touch,
  to,
  tween,
} from '../../engine';

/** Two fingers on the ant that come so far apart make it grow: so much, and up to here. */
const SPREAD = 150;
const GROWN = { scale: 4, x: -200, y: -30 };
/** In the sky: both are seen whole. */
const MARK: Point = { x: -190, y: 205 };

/** An ant wants to be as big as an elephant. Food takes too long; a magnifying glass or two fingers take a moment. */
@component('kvorm_qev_level1058')
export class Level1058 extends GivingLevel {
  /** Whoever jumps at the sight. */
  woman!: Node;
  ant!: Node;
  /** The ant as one sees it through the glass. */
  giant!: Node;
  /** What the ant says to each of the other things, in the order of the bag. */
  replies: Node[] = [];
  trumpet!: Sound;

  /** Where those are that hold the ant. */
  private readonly fingers = new Map<number, Point>();

  protected override readonly values = bagValues({ isRaised: true, grows: true, low: -400 });

  override onLoad(): void {
    super.onLoad();
    const target = this.bagArray[this.taker];
    target.on('start', this.stretch, this);
    target.on('move', this.stretch, this);
    target.on('lift', ({ id }) => this.fingers.delete(id), this);
  }

  private stretch({ id, location }: Touch): void {
    this.fingers.set(id, location);
    const [one, other] = [...this.fingers.values()];
    if (this.isEnd || !other || distance(one, other) < SPREAD) return;
    this.isEnd = true;
    tween(this.ant, to(0.4, GROWN, 'backOut'));
    this.rejoice();
  }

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
