import { ActionUtils } from '../../component/action-utils';
import { callTied } from '../../component/gesture';
import { LevelBase } from '../../component/level-base';
import {
  add,
  component,
  type Node,
  type Picture,
  type Point,
  type Sprite,
  screen,
  subtract,
  type Touch,
  tween,
  vec,
} from '../../engine';

/** So near the eyes, in units, the glasses put themselves on. */
const NEAR = 70;
/** How far up and down the glasses can be taken. */
const HIGHEST = 500;

const between = (value: number, limit: number) => Math.min(limit, Math.max(-limit, value));

/** An old man looks for his glasses. They hang on the wall, as the wheels of a bicycle. */
@component('kvorm_qev_level-172')
export class Level_172 extends LevelBase {
  startPosNode!: Node;
  endPosNode!: Node;
  /** The glasses, and their shadow. */
  eyeGlass: Node[] = [];
  bicycle!: Node;
  /** The glasses as they are worn. */
  glassNode!: Node;
  roleGlass!: Sprite;
  roleGlassFrame!: Picture;
  roleGlass2: Sprite | null = null;
  roleGlassFrame2: Picture | null = null;

  /** From the glasses to their shadow. */
  private offset: Point = vec();

  override start(): void {
    const [glasses, shadow] = this.eyeGlass;
    this.offset = subtract(shadow.position, glasses.position);
    glasses.position = this.startPosNode.position;
    callTied(glasses, () => [[shadow, 1]]);
    glasses.on('start', this.loosen, this);
    glasses.on('move', this.drag, this);
    // Who takes the bicycle takes its wheels off.
    glasses.touchParts.outline = (point) =>
      glasses.holds(point) || (glasses.overlaps(this.bicycle) && this.bicycle.holds(point));
  }

  override update(dt: number): void {
    super.update(dt);
    const [glasses, shadow] = this.eyeGlass;
    shadow.position = add(glasses.position, this.offset);
  }

  /** Wheels don't do that. */
  private loosen(): void {
    this.onClickSound();
    tween(this.eyeGlass[0], ActionUtils.rockAction(0.4, 5));
  }

  private drag({ delta }: Touch): void {
    const [glasses] = this.eyeGlass;
    glasses.x = between(glasses.x + delta.x, screen.width / 2);
    glasses.y = between(glasses.y + delta.y, HIGHEST);
    if (glasses.distanceTo(this.endPosNode) < NEAR) this.putOn();
  }

  private putOn(): void {
    const [glasses] = this.eyeGlass;
    glasses.offOwner(this);
    glasses.worldPosition = this.endPosNode.worldPosition;
    this.gameRight(1);
    this.roleGlass.frame = this.roleGlassFrame;
    if (this.roleGlass2 && this.roleGlassFrame2) this.roleGlass2.frame = this.roleGlassFrame2;
    this.glassNode.opacity = 255;
  }
}
