import { follow } from '../../component/gesture';
import { NumberedLevel } from '../../component/numbered-level';
import {
  audio,
  by,
  component,
  distance,
  type Node,
  type Picture,
  repeat,
  type Sound,
  type Sprite,
  type Touch,
  to,
  tween,
} from '../../engine';

/** Less than this is a tap, not a drag. */
const TAP = 5;

/** Nothing here can be eaten, until two of the things lie on each other. */
@component('kvorm_qev_level271')
export class Level271 extends NumberedLevel {
  dish!: Node;
  cushion!: Node;
  footprint!: Node;
  clock!: Node;
  bucket!: Node;
  /** What the two make: a biscuit, from which somebody has had a bite. */
  biscuit!: Sprite;
  bitten!: Picture;
  biteSound!: Sound;
  /** Who left the footprint, and has the bite. */
  guest!: Node;

  /** This near the cushion has to lie to the footprint. */
  readonly targetDis = 80;
  protected override readonly finishedAfter = 1.5;
  private isClicked = false;
  private redMoveDistence = 0;

  override onLoad(): void {
    for (const thing of [this.dish, this.cushion, this.footprint, this.clock, this.bucket])
      this.click_event(thing);
  }

  private click_event(thing: Node): void {
    thing.on('start', (touch) => this.take(thing, touch), this);
    thing.on('move', (touch) => this.carry(thing, touch), this);
    thing.on('end', () => this.letGo(thing), this);
  }

  private take(thing: Node, { location }: Touch): void {
    if (this.isEnd) return;
    this.isClicked = true;
    thing.worldPosition = location;
  }

  private carry(thing: Node, touch: Touch): void {
    touch.stopPropagation();
    if (!this.isClicked) return;
    follow(thing, touch);
    this.redMoveDistence += Math.abs(touch.delta.x) + Math.abs(touch.delta.y);
  }

  private letGo(thing: Node): void {
    if (this.isEnd) return;
    this.isClicked = false;
    if (this.redMoveDistence < TAP) this.onBtn(thing);
    this.redMoveDistence = 0;
    if (distance(this.footprint.position, this.cushion.position) < this.targetDis) this.bake();
  }

  onBtn(thing: Node): void {
    this.playWrongAction(this.node, this.node.toLocal(thing.worldPosition));
  }

  private bake(): void {
    this.isEnd = true;
    tween(this.cushion, to(0.5, this.footprint.position));
    this.scheduleOnce(() => {
      this.footprint.active = false;
      this.biscuit.frame = this.bitten;
      audio.playEffect(this.biteSound);
      tween(this.guest, repeat<Node>(3, by(0.12, { y: 22 }), by(0.12, { y: -22 })));
    }, 0.6);
    this.scheduleOnce(() => {
      const { cushion, rightNode } = this;
      if (rightNode) rightNode.worldPosition = cushion.toWorld({ x: 45, y: -0.75 * cushion.height });
      this.celebrateWith(rightNode);
    }, 1);
  }
}
