import { PhysicsCollider } from '../../component/physics-contact';
import { ToyBox } from '../../component/toy-box';
import {
  audio,
  type Collider,
  clickLock,
  component,
  length,
  motion,
  type Node,
  type Point,
  type Sound,
  subtract,
} from '../../engine';
import { type Contact, physics, RigidBody } from '../../engine/physics';

/** How fast a ball follows the finger, and how hard the phone's tilt pushes it. */
const [DRAG, TILT] = [100, 200];
/** Balls clink when their ways differ by more degrees than this, and one of them is faster than that. */
const [APART, FAST] = [15, 70];

const degreesOf = ({ x, y }: Point) => (Math.atan2(y, x) * 180) / Math.PI;

/** A toy without an end: glass balls that roll as the phone is tilted, or after a finger. */
@component('kvorm_qev_level-958')
export class Level_958 extends ToyBox {
  /** Its children are the balls. */
  balls!: Node;
  /** Its children are their shadows, in the same order. */
  shadowLayer!: Node;
  colliderSound!: Sound;

  private relativePosMap: Point[] = [];

  override onLoad(): void {
    physics.runFor(this);
    motion.enabled = true;
    motion.on(this.tilt, this);
    this.relativePosMap = this.shadowLayer.children.map((shadow, index) =>
      subtract(this.balls.children[index].position, shadow.position),
    );
    for (const ball of this.balls.children) {
      Object.assign(ball.get(RigidBody), { linearDamping: 0.9, angularDamping: 0.4 });
      const contact = ball.addComponent(GlassContact, { gameMgr: this });
      this.addThing(ball, DRAG, () => contact.reset());
    }
  }

  override lateUpdate(): void {
    for (const [index, shadow] of this.shadowLayer.children.entries()) {
      shadow.position = subtract(this.balls.children[index].position, this.relativePosMap[index]);
    }
  }

  override onDestroy(): void {
    motion.off(this.tilt, this);
    motion.enabled = false;
  }

  @clickLock(0.1)
  playColliderSound(): void {
    audio.playEffect(this.colliderSound);
  }

  private tilt({ x, y }: Point): void {
    for (const ball of this.balls.children) {
      ball.get(RigidBody).applyLinearImpulse({ x: x * TILT, y: y * TILT });
    }
  }
}

/** Hears what a ball runs into. */
class GlassContact extends PhysicsCollider {
  gameMgr!: Level_958;
  /** It may begin a clink. */
  isSound = true;

  reset(): void {
    this.isSound = true;
  }

  override onBeginContact(_contact: Contact, _own: Collider, { node }: Collider): void {
    const other = node.getComponent(GlassContact);
    if (!other) return;
    const ways = [this, other].map((ball) => ball.get(RigidBody).linearVelocity);
    const [one, two] = ways.map(degreesOf);
    const isLoud = Math.abs(one - two) > APART && ways.some((way) => length(way) > FAST);
    if (!isLoud || !(this.isSound || other.isSound)) return;
    this.isSound = false;
    other.isSound = false;
    this.scheduleOnce(() => {
      this.reset();
      other.reset();
      this.gameMgr.playColliderSound();
    });
  }
}
