import { LevelRules } from '../../component/level-base';
import {
  audio,
  call,
  component,
  type Easing,
  type Node,
  type Sound,
  type Tween,
  to,
  tween,
} from '../../engine';

/** How far the pendulum swings, in degrees. */
const SWING = 25;
/** Seconds in which everything comes to its first turn. */
const START = 0.6;

/** A toy without an end: a pendulum that ticks in three tempos. A tap changes to the next. */
@component('kvorm_qev_level-959')
export class Level_959 extends LevelRules {
  /** The pendulum. */
  clock!: Node;
  /** Rocks in the same tempo. */
  hand!: Node;
  /** Turns all the time. */
  circle!: Node;
  /** Sounds at the left end of a swing, and at the right one. */
  clockSounds: Sound[] = [];
  maxAngle = 13;
  minAngle = 7;
  /** Seconds of a swing in each tempo. */
  clockTimes = [1.2, 0.72, 0.48];
  handTimes = [1.2, 0.72, 0.48];
  /** Degrees a second. */
  circleSpeed = 300;

  clickIndex = 0;
  clockTime = 1.2;
  handTime = 1.2;
  /** Where the pendulum and the hand are going. */
  clockRange = SWING;
  handRange = 0;

  private swing: Tween | null = null;
  private rocking: Tween | null = null;

  override onLoad(): void {
    this.handRange = this.maxAngle;
    this.finishTurns(START);
    this.node.on('end', this.changeTempo, this);
  }

  override update(dt: number): void {
    this.circle.angle += this.circleSpeed * dt;
  }

  runAction(): void {
    this.clockRange = -this.clockRange;
    this.swingTo(this.clockTime, 'sineInOut');
  }

  runAction2(): void {
    this.handRange = this.handRange === this.maxAngle ? this.minAngle : this.maxAngle;
    this.rockTo(this.handTime, 'sineInOut');
  }

  /** The present swing is finished in the new tempo. */
  private changeTempo(): void {
    this.gameBase.onClickSound();
    this.clickIndex = (this.clickIndex + 1) % this.clockTimes.length;
    this.clockTime = this.clockTimes[this.clickIndex];
    this.handTime = this.handTimes[this.clickIndex];
    const share = (this.clockRange - this.clock.angle) / (2 * SWING);
    this.finishTurns(Math.abs(this.clockTime * share));
  }

  private finishTurns(seconds: number): void {
    this.swing?.stop();
    this.rocking?.stop();
    this.swingTo(seconds, 'sineOut');
    this.rockTo(seconds, 'sineOut');
  }

  private swingTo(seconds: number, easing: Easing): void {
    this.swing = tween(
      this.clock,
      to(seconds, { angle: this.clockRange }, easing),
      call(() => {
        audio.playEffect(this.clockSounds[this.clockRange > 0 ? 1 : 0]);
        this.runAction();
      }),
    );
  }

  private rockTo(seconds: number, easing: Easing): void {
    this.rocking = tween(
      this.hand,
      to(seconds, { angle: this.handRange }, easing),
      call(() => this.runAction2()),
    );
  }
}
