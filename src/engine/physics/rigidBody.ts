import type { Fixture, Body as Solid } from 'planck';
import { groups } from '../collision';
import { Body, Collider } from '../collision/collider';
import { distance, type Matrix, type Point, vec } from '../geometry';
import type { Node } from '../node';
import { contacts } from './contacts';
import { solidPieces } from './pieces';
import { forgetSpaceOf, metres, ownPlace, type Pose, poseOf, units } from './pose';
import { bodies, wakeAround, whenUnlocked, world } from './world';

/** Differences of places, angles and scales below this are rounding. */
const ROUNDING = 1e-5;

/** A collider as it is built at present. */
interface Built {
  measures: readonly number[];
  fixtures: readonly Fixture[];
}

/**
 * Makes its node and the colliders on it solid. A dynamic body moves its node; whoever writes the node's own place
 * moves the body, which keeps its speed. Out of sight it is out of the world, and comes back at rest.
 */
export class RigidBody extends Body {
  static override readonly properties = [
    'type',
    'gravityScale',
    'linearDamping',
    'angularDamping',
    'fixedRotation',
    'reportsContacts',
  ];

  /** Static stands, kinematic moves as it is told, dynamic falls and is pushed. */
  type: 'static' | 'kinematic' | 'dynamic' = 'dynamic';
  gravityScale = 1;
  linearDamping = 0;
  angularDamping = 0;
  fixedRotation = false;
  /** Tells the scripts of the node: `onBeginContact`, `onEndContact`, `onPreSolve` and `onPostSolve`. */
  reportsContacts = true;

  /** The body in the simulation, made with the next step. */
  simulated: Solid | null = null;

  private built = new Map<Collider, Built>();
  /** What the node was when body and node last agreed. */
  private seen: { x: number; y: number; angle: number; parent: Node | null } | null = null;
  /** What was asked of the body before it could do it. */
  private wanted: ((body: Solid) => void)[] = [];
  private wantedVelocity: Point | null = null;
  private wantedSpin: number | null = null;

  override onEnable(): void {
    bodies.add(this);
  }

  override onDisable(): void {
    bodies.delete(this);
    const { simulated } = this;
    this.simulated = null;
    this.built.clear();
    this.wantedVelocity = null;
    this.wantedSpin = null;
    this.wanted = [];
    if (simulated) whenUnlocked(() => void world.destroyBody(simulated));
    contacts.part(this);
  }

  /** Units a second. */
  get linearVelocity(): Readonly<Point> {
    return this.wantedVelocity ?? (this.simulated ? units(this.simulated.getLinearVelocity()) : vec());
  }
  set linearVelocity({ x, y }: Point) {
    const body = this.ready;
    this.wantedVelocity = body ? null : { x, y };
    body?.setLinearVelocity(metres({ x, y }));
  }
  get velocityX(): number {
    return this.linearVelocity.x;
  }
  set velocityX(x: number) {
    this.linearVelocity = { x, y: this.velocityY };
  }
  get velocityY(): number {
    return this.linearVelocity.y;
  }
  set velocityY(y: number) {
    this.linearVelocity = { x: this.velocityX, y };
  }

  /** Radians a second, counter-clockwise. */
  get angularVelocity(): number {
    return this.wantedSpin ?? this.simulated?.getAngularVelocity() ?? 0;
  }
  set angularVelocity(spin: number) {
    const body = this.ready;
    this.wantedSpin = body ? null : spin;
    body?.setAngularVelocity(spin);
  }

  /** A push at the centre of mass, in mass times metres a second: tune it by the density of the colliders. */
  applyLinearImpulse(impulse: Point): void {
    const push = (body: Solid) => body.applyLinearImpulse(impulse, body.getWorldCenter(), true);
    if (this.ready) push(this.ready);
    else this.wanted.push(push);
  }

  /** The simulated body, when it already is what this one has become. */
  private get ready(): Solid | null {
    return this.simulated?.getType() === this.type ? this.simulated : null;
  }

  // ---- Before a step of the world ----------------------------------------------------------------------

  /** Brings the simulated body in line with the node, its colliders and the settings. */
  followNode(): void {
    const pose = poseOf(this.node);
    const body = this.simulated ?? this.enter(pose);
    if (this.hasNodeMoved(pose, body)) {
      wakeAround(body);
      body.setTransform(pose.place, pose.turn);
      wakeAround(body);
    }
    this.see();
    this.settle(body);
    this.rebuild(body, pose.stretch);
    this.grant(body);
  }

  private enter({ place, turn }: Pose): Solid {
    this.simulated = world.createBody({ type: this.type, position: place, angle: turn, userData: this });
    return this.simulated;
  }

  /** A moved parent carries standing bodies along; a dynamic one goes its own way. */
  private hasNodeMoved({ place, turn }: Pose, body: Solid): boolean {
    const { node, seen } = this;
    if (!seen) return false;
    const isWritten =
      node.x !== seen.x || node.y !== seen.y || node.angle !== seen.angle || node.parent !== seen.parent;
    if (isWritten || this.type === 'dynamic') return isWritten;
    return distance(place, body.getPosition()) > ROUNDING || Math.abs(turn - body.getAngle()) > ROUNDING;
  }

  private see(): void {
    const { x, y, angle, parent } = this.node;
    this.seen = { x, y, angle, parent };
  }

  private settle(body: Solid): void {
    if (body.getType() !== this.type) {
      wakeAround(body);
      body.setType(this.type);
    }
    if (body.getGravityScale() !== this.gravityScale) {
      body.setGravityScale(this.gravityScale);
      wakeAround(body);
    }
    if (body.isFixedRotation() !== this.fixedRotation) body.setFixedRotation(this.fixedRotation);
    body.setLinearDamping(this.linearDamping);
    body.setAngularDamping(this.angularDamping);
  }

  /** Builds the colliders that have changed anew; those that still touch report nothing of it. */
  private rebuild(body: Solid, { a, b, c, d }: Matrix): void {
    const stretch = { a, b, c, d, tx: 0, ty: 0 };
    const present = this.node.getComponents(Collider).filter((one) => one.isRunning);
    for (const collider of this.built.keys()) {
      if (present.includes(collider)) continue;
      this.takeDown(body, collider);
      contacts.part(collider);
    }
    for (const collider of present) {
      const { friction, density, restitution, sensor } = collider;
      const measures = [...collider.measures, a, b, c, d, friction, density, restitution, Number(sensor)];
      if (isSame(measures, this.built.get(collider)?.measures)) continue;
      this.takeDown(body, collider);
      const fixtures = collider.pieces
        .flatMap((piece) => solidPieces(piece, stretch))
        .map((shape) => {
          const fixture = body.createFixture({
            shape,
            friction,
            density,
            restitution,
            isSensor: sensor,
            userData: collider,
          });
          fixture.shouldCollide = (other) =>
            groups.meet(this.node.group, (other.getUserData() as Collider).node.group);
          return fixture;
        });
      this.built.set(collider, { measures, fixtures });
      wakeAround(body);
    }
  }

  private takeDown(body: Solid, collider: Collider): void {
    const fixtures = this.built.get(collider)?.fixtures ?? [];
    if (fixtures.length > 0) wakeAround(body);
    for (const fixture of fixtures) body.destroyFixture(fixture);
    this.built.delete(collider);
  }

  /** Does what was asked for before the body could do it. */
  private grant(body: Solid): void {
    if (this.wantedVelocity) body.setLinearVelocity(metres(this.wantedVelocity));
    if (this.wantedSpin !== null) body.setAngularVelocity(this.wantedSpin);
    this.wantedVelocity = null;
    this.wantedSpin = null;
    for (const act of this.wanted.splice(0)) act(body);
  }

  /** Asks anew whom the colliders meet. */
  regroup(): void {
    for (const { fixtures } of this.built.values()) for (const fixture of fixtures) fixture.refilter();
  }

  // ---- After it ----------------------------------------------------------------------------------------

  /** Puts the node where the body has come to, unless a callback has just moved the node itself. */
  leadNode(): void {
    const { node, simulated: body, seen } = this;
    if (!body || !seen || body.isStatic()) return;
    if (node.x !== seen.x || node.y !== seen.y || node.angle !== seen.angle || node.parent !== seen.parent)
      return;
    const { position, angle } = ownPlace(node, body.getPosition(), body.getAngle());
    if (distance(position, node.position) > ROUNDING) node.position = position;
    if (Math.abs(angle - node.angle) > ROUNDING) node.angle = angle;
    forgetSpaceOf(node);
    this.see();
  }
}

const isSame = (now: readonly number[], before?: readonly number[]) =>
  before?.length === now.length && now.every((value, index) => Math.abs(value - before[index]) < ROUNDING);
