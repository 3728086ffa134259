import {
  type Joint as Link,
  RevoluteJoint as Pivot,
  DistanceJoint as Rod,
  type Body as Solid,
  WeldJoint as Weld,
} from 'planck';
import { Component } from '../component';
import { type Point, vec } from '../geometry';
import { metres, UNITS_PER_METRE } from './pose';
import { RigidBody } from './rigidBody';
import { joints, whenUnlocked, world } from './world';

const RADIANS = Math.PI / 180;

interface Ends {
  bodyA: Solid;
  bodyB: Solid;
  localAnchorA: Point;
  localAnchorB: Point;
  collideConnected: boolean;
}

/** Ties the body of its node to another one. It holds as long as both are in the world. */
export abstract class Joint extends Component {
  static override readonly isEngineOwn = true;
  static override readonly properties: readonly string[] = [
    'connected',
    'anchor',
    'connectedAnchor',
    'collides',
  ];

  connected: RigidBody | null = null;
  /** Where it holds the own body, from the node's anchor. */
  anchor: Readonly<Point> = vec();
  /** Where it holds the other one, from that node's anchor. */
  connectedAnchor: Readonly<Point> | null = null;
  /** Whether the two bodies still push each other. */
  collides = false;

  private link: Link | null = null;
  private ends: readonly (Solid | null)[] = [];

  override onEnable(): void {
    joints.add(this);
  }

  override onDisable(): void {
    joints.delete(this);
    const { link, isTied } = this;
    this.link = null;
    if (link && isTied) whenUnlocked(() => void world.destroyJoint(link));
  }

  /** Ties the two once both are in the world, again when they come back. */
  connect(): void {
    const [own, other] = [this.node.getComponent(RigidBody)?.simulated, this.connected?.simulated];
    if (!own || !other || this.isTied) return;
    const end = this.node.toWorld(this.anchor);
    const otherEnd = this.connectedAnchor
      ? this.connected!.node.toWorld(this.connectedAnchor)
      : this.otherEnd(end);
    this.link = world.createJoint(
      this.make({
        bodyA: own,
        bodyB: other,
        localAnchorA: own.getLocalPoint(metres(end)),
        localAnchorB: other.getLocalPoint(metres(otherEnd)),
        collideConnected: this.collides,
      }),
    );
    this.ends = [own, other];
    own.setAwake(true);
    other.setAwake(true);
  }

  protected abstract make(ends: Ends): Link;

  /** Where it holds the other body when nothing is said: at the same place of the world. */
  protected otherEnd(end: Point): Point {
    return end;
  }

  /** The link goes with either body, also when a fresh one has come in its place. */
  private get isTied(): boolean {
    const [own, other] = this.ends;
    return (
      this.link !== null &&
      this.node.getComponent(RigidBody)?.simulated === own &&
      this.connected?.simulated === other
    );
  }
}

/** Keeps two bodies at a distance, as a rod or, with a frequency, as a spring. */
export class DistanceJoint extends Joint {
  static override readonly properties = [...Joint.properties, 'distance', 'frequency', 'dampingRatio'];

  /** Units; without it, as far as the two are apart at the start. */
  distance: number | null = null;
  /** Swings a second; 0 is stiff. */
  frequency = 0;
  dampingRatio = 0;

  protected make(ends: Ends): Link {
    const { distance, frequency, dampingRatio } = this;
    const [a, b] = [ends.bodyA.getWorldPoint(ends.localAnchorA), ends.bodyB.getWorldPoint(ends.localAnchorB)];
    const length = distance === null ? Math.hypot(a.x - b.x, a.y - b.y) : distance / UNITS_PER_METRE;
    return new Rod({ ...ends, length, frequencyHz: frequency, dampingRatio });
  }

  /** The other node's own place. */
  protected override otherEnd(): Point {
    return this.connected!.node.toWorld();
  }
}

/** Lets two bodies turn round a common point. */
export class RevoluteJoint extends Joint {
  static override readonly properties = [...Joint.properties, 'limits', 'motorSpeed', 'motorTorque'];

  /** How far the other body may turn from where it is at the start, in degrees. */
  limits: readonly [lower: number, upper: number] | null = null;
  /** Degrees a second, with the torque that keeps it up. */
  motorSpeed = 0;
  motorTorque = 0;

  protected make(ends: Ends): Link {
    const { limits, motorSpeed, motorTorque } = this;
    return new Pivot({
      ...ends,
      referenceAngle: ends.bodyB.getAngle() - ends.bodyA.getAngle(),
      enableLimit: limits !== null,
      lowerAngle: (limits?.[0] ?? 0) * RADIANS,
      upperAngle: (limits?.[1] ?? 0) * RADIANS,
      enableMotor: motorTorque > 0,
      motorSpeed: motorSpeed * RADIANS,
      maxMotorTorque: motorTorque,
    });
  }
}

/** Holds two bodies together as one. */
export class WeldJoint extends Joint {
  static override readonly properties = [...Joint.properties, 'referenceAngle'];

  /** The other body's angle less the own one, in degrees; without it, as at the start. */
  referenceAngle: number | null = null;

  protected make(ends: Ends): Link {
    const present = ends.bodyB.getAngle() - ends.bodyA.getAngle();
    const referenceAngle = this.referenceAngle === null ? present : this.referenceAngle * RADIANS;
    return new Weld({ ...ends, referenceAngle });
  }
}
