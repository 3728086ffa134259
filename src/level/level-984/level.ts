import { follow } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import {
  audio,
  component,
  type Node,
  type Point,
  type Sound,
  stopAll,
  type Touch,
  to,
  tween,
} from '../../engine';
import { physics, RigidBody } from '../../engine/physics';

/** Seconds in which a petal grows back, and until the flower can be plucked again. */
const [GROWTH, REST] = [0.5, 0.5];
/** How fast it turns as it falls, so that none stays standing on its end. */
const SPIN = 1.5;
/** Seconds after which a plucked petal asks whether it was the last. */
const FALL = 3;

/** A toy without an end: a flower whose petals fall when they are plucked, and grow back when all are gone. */
@component('kvorm_qev_level-984')
export class Level_984 extends LevelRules {
  /** Its children are the petals. */
  petal!: Node;
  sound!: Sound;

  posMap = new Map<string, Point>();
  angleMap = new Map<string, number>();
  /** Which petals have been plucked. */
  stateMap = new Map<string, boolean>();
  clickNum = 0;
  canClick = false;

  override onLoad(): void {
    physics.runFor(this);
    for (const petal of this.petal.children) {
      this.posMap.set(petal.uuid, petal.position);
      this.angleMap.set(petal.uuid, petal.angle);
      petal.addComponent(RigidBody, { type: 'static', gravityScale: 1 });
      petal.on('start', () => void audio.playEffect(this.sound), this);
      petal.on('move', (touch) => this.move(petal, touch), this);
      petal.on('lift', () => this.pluck(petal), this);
    }
    this.reset();
  }

  /** Lets the flower grow anew. */
  reset(): void {
    this.canClick = false;
    this.clickNum = 0;
    for (const petal of this.petal.children) {
      this.stateMap.set(petal.uuid, false);
      petal.get(RigidBody).type = 'static';
      stopAll(petal);
      Object.assign(petal, this.posMap.get(petal.uuid), { angle: this.angleMap.get(petal.uuid), scale: 0 });
      tween(petal, to(GROWTH, { scale: 1 }));
    }
    this.scheduleOnce(() => {
      this.canClick = true;
    }, GROWTH + REST);
  }

  private move(petal: Node, touch: Touch): void {
    if (this.canClick) follow(petal, touch);
  }

  private pluck(petal: Node): void {
    if (!this.canClick || this.stateMap.get(petal.uuid)) return;
    this.stateMap.set(petal.uuid, true);
    const body = petal.get(RigidBody);
    body.type = 'dynamic';
    body.angularVelocity = petal.x > 0 ? -SPIN : SPIN;
    this.clickNum++;
    this.scheduleOnce(() => {
      if (this.clickNum === this.petal.children.length) this.reset();
    }, FALL);
  }
}
