import { callWheel } from '../../component/gesture';
import { SelfContained } from '../../component/self-contained';
import {
  add,
  audio,
  component,
  delay,
  during,
  type Figure,
  forever,
  hide,
  type Node,
  type Point,
  type Sound,
  type Sprite,
  show,
  stopAll,
  type Touch,
  to,
  tween,
  vec,
} from '../../engine';
import { flight, hasLanded } from './water';

const DEGREES = 180 / Math.PI;
/** The share of the stream that comes out each second. */
const FLOW = 2;
/** Where the duck drifts to, from its place, and the seconds for each way. */
const [DRIFT, DRIFT_TIME] = [[vec(-20, 20), vec(10, -10), vec(-10, -20), vec(10, 20)], 1.5];
/** A short squirt: seconds between its drops, and the longest flight of one. */
const [DRIP, FLIGHT] = [0.05, 0.8];

/** An elephant aims at a duck behind glass. Water falls: who aims high fills the glass, and the duck comes up. */
@component('kvorm_qev_level-86')
export class Level_86 extends SelfContained {
  /** The stream, as it falls into the glass. */
  piss1!: Sprite;
  /** The water in the glass. */
  piss2!: Node;
  target1!: Node;
  winTarget2!: Node;
  /** The trunk: it turns round the scene's middle. */
  touchNode!: Node;
  /** The right angle, and the play on either side. */
  rightInfo: Point = vec();
  /** What a shot in vain looks like. */
  drops: Node[] = [];
  elephant!: Figure;
  waterSound!: Sound;

  private touchEndFlag = true;
  private lastAngle = 0;
  private showPissFlag = false;
  private winTargetOldPos: Point = vec();

  override onLoad(): void {
    callWheel(this.touchNode);
    this.touchNode.on('start', this.onTouchStart, this);
    this.touchNode.on('move', this.onTouchMove, this);
    this.touchNode.on('lift', this.onTouchEnd, this);
  }

  override start(): void {
    this.winTargetOldPos = this.winTarget2.position;
  }

  private onTouchStart(touch: Touch): void {
    this.lastAngle = this.angleOf(touch);
    this.touchEndFlag = false;
  }

  /** Where the finger is, seen from the trunk's root. */
  private angleOf({ location }: Touch): number {
    const { x, y } = this.node.toLocal(location);
    return Math.atan2(y, x) * DEGREES;
  }

  /** Turns the trunk by as much as the finger went round the middle. */
  private onTouchMove(touch: Touch): void {
    if (this.touchEndFlag || this.isWin) return;
    const angle = this.angleOf(touch);
    const turned = (this.touchNode.angle + angle - this.lastAngle) % 360;
    this.touchNode.angle = turned < 0 ? turned + 360 : turned;
    this.lastAngle = angle;
  }

  private onTouchEnd(): void {
    this.onBtnSound();
    if (this.touchEndFlag || this.isWin) return;
    this.touchEndFlag = true;
    audio.playEffect(this.waterSound);
    if (!this.isRight()) {
      this.squirt();
      return;
    }
    this.isWin = true;
    this.showPissFlag = true;
  }

  private isRight(): boolean {
    const { touchNode, rightInfo } = this;
    touchNode.angle %= 360;
    const turns = Math.ceil((touchNode.angle - 180) / 360);
    return Math.abs(touchNode.angle - 360 * turns - rightInfo.x) <= rightInfo.y;
  }

  /** Some drops show where water goes from here. */
  private squirt(): void {
    const { angle } = this.touchNode;
    for (const [index, drop] of this.drops.entries()) {
      stopAll(drop);
      const fly = during(FLIGHT, (share) => {
        drop.position = flight(angle, share * FLIGHT);
        if (hasLanded(drop.position)) drop.active = false;
      });
      drop.active = false;
      tween(drop, delay(index * DRIP), show(), fly, hide());
    }
  }

  override update(dt: number): void {
    if (!this.showPissFlag) return;
    this.piss1.fillRange += dt * FLOW;
    if (this.piss1.fillRange < 1) return;
    this.showPissFlag = false;
    this.fill();
  }

  private fill(): void {
    const { winTarget2, winTargetOldPos } = this;
    this.piss2.active = true;
    this.target1.active = false;
    winTarget2.active = true;
    stopAll(winTarget2);
    tween(winTarget2, forever(...DRIFT.map((way) => to(DRIFT_TIME, add(winTargetOldPos, way)))));
    this.elephant.play('proud');
    this.succeed({ start: 0.2, solved: 0.2, finished: 2 });
  }
}
