import { SelfContained } from '../../component/self-contained';
import { component, type Node, type Point, type Touch, to, tween, vec } from '../../engine';

const DEGREES = 180 / Math.PI;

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
  lastAngle: number | null = null;

  override onLoad(): void {
    for (const touched of [this.hoursTouchNode, this.minutesTouchNode]) {
      touched.on('start', this.onTouchStart, this);
      touched.on('move', this.onTouchMove, this);
      touched.on('lift', this.onTouchEnd, this);
    }
  }

  private onTouchStart({ currentTarget }: Touch): void {
    this.curTouchNode = currentTarget;
    this.lastAngle = null;
    this.touchEndFlag = false;
  }

  /** A hand turns by as much as the finger goes round the middle. */
  private onTouchMove({ location, currentTarget }: Touch): void {
    if (this.touchEndFlag || this.isWin || currentTarget !== this.curTouchNode) return;
    const hand = currentTarget.parent!;
    const { x, y } = hand.parent!.toLocal(location);
    const angle = Math.atan2(y - hand.y, x - hand.x) * DEGREES - 90;
    if (this.lastAngle !== null) hand.angle = (hand.angle + angle - this.lastAngle + 360) % 360;
    this.lastAngle = angle;
  }

  private onTouchEnd(): void {
    this.onBtnSound();
    if (this.touchEndFlag || this.isWin) return;
    this.touchEndFlag = true;
    this.lastAngle = null;
    const isRight =
      this.stands(this.minutesTouchNode, this.minutesRightInfo) &&
      this.stands(this.hoursTouchNode, this.hoursRightInfo);
    if (!isRight) return;
    this.settle(this.minutesTouchNode, this.minutesRightInfo);
    this.settle(this.hoursTouchNode, this.hoursRightInfo);
    this.cuckoo.active = true;
    this.succeed({ start: 0.2, solved: 0.2, finished: 1 });
  }

  private settle(touched: Node, { x: angle }: Point): void {
    tween(touched.parent!, to(0.2, { angle }, 'backOut'));
  }

  private stands(touched: Node, { x: right, y: play }: Point): boolean {
    return Math.abs(folded(touched.parent!.angle - right)) <= play;
  }
}
