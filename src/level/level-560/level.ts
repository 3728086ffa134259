import { callWheel } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import { component, type Node, type Point, type Touch, vec } from '../../engine';

/** He leans between these angles, in degrees: upright, and as far as nobody can. */
const [UPRIGHT, FARTHEST] = [0, -25];
/** From here on it counts as the famous move. */
const ENOUGH = -20;

const DEGREES = 180 / Math.PI;

/** A dancer who stands upright while everybody else leans forward against all laws of nature. */
@component('kvorm_qev_level-560')
export class Level_560 extends LevelRules {
  /** The dancer; he turns about the place of his parent. */
  role!: Node;
  touch!: Node;

  private lastTouchPoint: Point = vec();
  private currTouchPoint: Point = vec();

  override onLoad(): void {
    callWheel(this.role);
    this.touch.on('start', this.hold, this);
    this.touch.on('move', this.turn, this);
    this.touch.on('lift', () => void (this.isWin || this.gameBase.shakeNode(this.role)), this);
  }

  private hold({ location }: Touch): void {
    this.gameBase.onClickSound();
    this.currTouchPoint = this.role.parent!.toLocal(location);
  }

  private turn({ location }: Touch): void {
    if (this.isWin) return;
    const { role } = this;
    this.lastTouchPoint = this.currTouchPoint;
    this.currTouchPoint = role.parent!.toLocal(location);
    const turn = directionOf(this.currTouchPoint) - directionOf(this.lastTouchPoint);
    // To the left of his feet the directions begin anew.
    if (Math.abs(turn) > 180) return;
    // A quick finger turns him as far as a slow one.
    role.angle = Math.min(UPRIGHT, Math.max(FARTHEST, role.angle + turn));
    if (role.angle <= ENOUGH) this.gameBase.gameRight(1);
  }
}

const directionOf = ({ x, y }: Point): number => Math.atan2(y, x) * DEGREES;
