import { callWheel } from '../../component/gesture';
import { SelfContained } from '../../component/self-contained';
import { component, type Node, type Point, type Touch, to, tween, vec } from '../../engine';

const DEGREES = 180 / Math.PI;
/** Where both hands come to rest, in degrees. */
const HALF_PAST_SEVEN = { hours: 135, minutes: 180 };

/** An angle between -180 and 180. */
const folded = (angle: number): number => {
  const rest = ((angle % 360) + 360) % 360;
  return rest > 180 ? rest - 360 : rest;
};

/** Two hands of a clock, each turned by its own finger. */
@component('kvorm_qev_level-44')
export class Level_44 extends SelfContained {
  /** What a finger takes: the hands themselves are their parents. */
  hoursTouchNode!: Node;
  minutesTouchNode!: Node;
  /** The right angle in degrees, and the play on either side. */
  hoursRightInfo: Point = vec();
  minutesRightInfo: Point = vec();
  /** Comes out when the time is right. */
  cuckoo!: Node;

  curTouchNode: Node | null = null;
  touchEndFlag = true;
  lastAngle = 0;

  override onLoad(): void {
    for (const touched of [this.hoursTouchNode, this.minutesTouchNode]) {
      callWheel(touched.parent!);
      touched.on('start', this.onTouchStart, this);
      touched.on('move', this.onTouchMove, this);
      touched.on('lift', this.onTouchEnd, this);
    }
  }

  private onTouchStart(touch: Touch): void {
    this.curTouchNode = touch.currentTarget;
    this.lastAngle = this.angleOf(touch);
    this.touchEndFlag = false;
  }

  /** Where the finger is, seen from the middle of the dial. */
  private angleOf({ location, currentTarget }: Touch): number {
    const hand = currentTarget.parent!;
    const { x, y } = hand.parent!.toLocal(location);
    return Math.atan2(y - hand.y, x - hand.x) * DEGREES;
  }

  /** A hand turns by as much as the finger goes round the middle. */
  private onTouchMove(touch: Touch): void {
    if (this.touchEndFlag || this.isWin || touch.currentTarget !== this.curTouchNode) return;
    const hand = touch.currentTarget.parent!;
    const angle = this.angleOf(touch);
    hand.angle = (hand.angle + angle - this.lastAngle + 360) % 360;
    this.lastAngle = angle;
  }

  private onTouchEnd(): void {
    this.onBtnSound();
    if (this.touchEndFlag || this.isWin) return;
    this.touchEndFlag = true;
    const isRight =
      this.stands(this.minutesTouchNode, this.minutesRightInfo) &&
      this.stands(this.hoursTouchNode, this.hoursRightInfo);
    if (!isRight) return;
    tween(this.minutesTouchNode.parent!, to(0.2, { angle: HALF_PAST_SEVEN.minutes }, 'backOut'));
    tween(this.hoursTouchNode.parent!, to(0.2, { angle: HALF_PAST_SEVEN.hours }, 'backOut'));
    this.cuckoo.active = true;
    this.succeed({ start: 0.2, solved: 0.2, finished: 1 });
  }

  private stands(touched: Node, { x: right, y: play }: Point): boolean {
    return Math.abs(folded(touched.parent!.angle - right)) <= play;
  }
}
