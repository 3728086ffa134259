import { LevelRules } from '../../component/level-base';
import {
  component,
  distance,
  length,
  type Node,
  type Point,
  type PolygonCollider,
  subtract,
  type Touch,
} from '../../engine';

/** A flick reaches at least so far. */
const FLICK = 50;
/** Degrees a second for each unit of the last step. */
const SPIN = 12;
/** How far the spinner can be carried. */
const [LEFT, RIGHT, LOWEST, HIGHEST] = [-48, 70, -40, 300];

const between = (value: number, least: number, most: number) => Math.min(most, Math.max(least, value));
const degreesOf = ({ x, y }: Point) => (Math.atan2(y, x) * 180) / Math.PI;

/** A toy without an end: a spinner that goes on and on once it is flicked. */
@component('kvorm_qev_level-978')
export class Level_978 extends LevelRules {
  /** The spinner. */
  top!: Node;
  /** Carries the spinner. */
  circle!: Node;
  /** Where the spinner can be gripped. */
  topPolygonCollider!: PolygonCollider;
  touchMag = FLICK;

  /** The finger has gripped the spinner. */
  isContain = false;
  isRotate = false;
  rotateDir = 1;
  rotateSpeed = 1000;

  private touchStartPos: Point = { x: 0, y: 0 };
  private curTouchPoint: Point = { x: 0, y: 0 };
  private relativePos: Point = { x: 0, y: 0 };

  override onLoad(): void {
    const { circle, top } = this;
    this.relativePos = subtract(circle.position, top.position);
    circle.on('start', () => this.gameBase.onClickSound(), this);
    circle.on('move', this.carry, this);
    top.on('start', this.grip, this);
    top.on('move', this.turn, this);
    top.on('lift', this.letGo, this);
  }

  override update(dt: number): void {
    if (this.isRotate) this.top.angle += dt * this.rotateSpeed * SPIN * this.rotateDir;
  }

  private carry({ delta }: Touch): void {
    const { top } = this;
    top.x = between(top.x + delta.x, LEFT, RIGHT);
    top.y = between(top.y + delta.y, LOWEST, HIGHEST);
    this.circle.x = top.x + this.relativePos.x;
    this.circle.y = top.y + this.relativePos.y;
  }

  private grip({ location }: Touch): void {
    this.gameBase.onClickSound();
    this.curTouchPoint = this.aroundSpinner(location);
    if (!this.topPolygonCollider.holds(location)) return;
    this.isContain = true;
    this.isRotate = false;
    this.touchStartPos = location;
  }

  private turn({ location, delta }: Touch): void {
    if (!this.isContain) return;
    const before = this.curTouchPoint;
    this.curTouchPoint = this.aroundSpinner(location);
    let turned = degreesOf(this.curTouchPoint) - degreesOf(before);
    if (turned > 180) turned -= 360;
    else if (turned < -180) turned += 360;
    this.top.angle = (this.top.angle + turned) % 360;
    this.rotateDir = turned > 0 ? 1 : -1;
    this.rotateSpeed = length(delta);
  }

  private letGo({ location }: Touch): void {
    if (!this.isContain) return;
    this.isContain = false;
    const isFlicked = distance(location, this.touchStartPos) > this.touchMag;
    this.isRotate = isFlicked && !this.topPolygonCollider.holds(location);
  }

  /** A point as seen from the spinner's middle, wherever that has been carried. */
  private aroundSpinner(location: Point): Point {
    return subtract(this.top.parent!.toLocal(location), this.top.position);
  }
}
