import { type Body as Solid, World } from 'planck';
import { STEP } from '../clock';
import type { Collider } from '../collision';
import { groups } from '../collision';
import { onReset, onStep } from '../engine';
import { distance, type Point } from '../geometry';
import { OnDemand } from '../onDemand';
import { stillness } from '../stillness';
import { contacts } from './contacts';
import type { Joint } from './joints';
import { LineCollider } from './lineCollider';
import { forgetSpaces, metres, units } from './pose';
import type { RigidBody } from './rigidBody';

const GRAVITY: Point = { x: 0, y: -320 };

/** Rounds in which the world settles speeds and places in a step: enough for a tower to stand still. */
const ITERATIONS = 10;

/** The simulation. Only this folder knows it; its lengths are metres. */
export const world = new World({ gravity: metres(GRAVITY), allowSleep: true });

world.on('begin-contact', contacts.begin);
world.on('end-contact', contacts.end);
world.on('pre-solve', contacts.preSolve);
world.on('post-solve', contacts.postSolve);

/** All that are switched on. */
export const bodies = new Set<RigidBody>();
export const joints = new Set<Joint>();

let waiting: (() => void)[] = [];

/** Changes what the world doesn't let be changed in the middle of its step. */
export function whenUnlocked(change: () => void): void {
  if (world.isLocked()) waiting.push(change);
  else change();
}

/** Wakes all that lies at a body or hangs on it: the world itself wakes nobody when a body is moved by hand. */
export function wakeAround(body: Solid): void {
  body.setAwake(true);
  for (let joint = body.getJointList(); joint; joint = joint.next ?? null) joint.other?.setAwake(true);
  for (let fixture = body.getFixtureList(); fixture; fixture = fixture.getNext()) {
    world.queryAABB(fixture.getAABB(0), (near) => {
      near.getBody().setAwake(true);
      return true;
    });
  }
}

/** A collider on the way of a ray. */
export interface Hit {
  collider: Collider;
  tag: number;
  body: RigidBody;
  /** Where the ray goes in. */
  point: Point;
}

const falling = new OnDemand();

/** The physics world. While somebody needs it, bodies fall, push and report; else they hold where they are. */
export const physics = {
  get enabled(): boolean {
    return falling.isOn;
  },
  /** Runs until `stopFor`, or until the user dies. */
  runFor: (user: object) => falling.runFor(user),
  stopFor: (user: object) => falling.stopFor(user),
  /** Kept for those who ask; draws nothing. */
  debugDrawFlags: 0,

  /** Units per second, every second. */
  get gravity(): Readonly<Point> {
    return units(world.getGravity());
  },
  set gravity(gravity: Point) {
    if (distance(gravity, physics.gravity) === 0) return;
    world.setGravity(metres(gravity));
    for (let body = world.getBodyList(); body; body = body.getNext()) body.setAwake(true);
  },

  /** Every collider that a line crosses, in the order in which it does. */
  rayCast(from: Point, to: Point): Hit[] {
    if (distance(from, to) === 0) return [];
    followNodes();
    const hits = new Map<Collider, Hit & { share: number }>();
    world.rayCast(metres(from), metres(to), (fixture, point, _normal, share) => {
      const collider = fixture.getUserData() as Collider;
      const body = fixture.getBody().getUserData() as RigidBody;
      const known = hits.get(collider);
      if (!known || share < known.share)
        hits.set(collider, { collider, tag: collider.tag, body, point: units(point), share });
      return 1;
    });
    return [...hits.values()].sort((a, b) => a.share - b.share);
  },

  get bodyCount(): number {
    return world.getBodyCount();
  },
};

let groupsBefore = 0;

/** Takes over what rules have done to nodes, colliders, bodies and joints since the last step. */
function followNodes(): void {
  if (world.isLocked()) return;
  forgetSpaces();
  for (const body of bodies) body.followNode();
  for (const joint of joints) joint.connect();
  if (groupsBefore === groups.version) return;
  groupsBefore = groups.version;
  for (const body of bodies) body.regroup();
}

/**
 * Whether the world looks ahead for what would pass through a standing body within one step. Once a loose line is
 * wedged between standing ones, as a ring round somebody's feet is, that would take longer than the step lasts.
 */
const looksAhead = (): boolean =>
  ![...bodies].some((body) => body.type === 'dynamic' && body.getComponent(LineCollider));

onStep('physics', () => {
  if (stillness.place) return;
  contacts.tellParted();
  if (!physics.enabled) return;
  followNodes();
  // Bodies that were moved or changed their type meet their new neighbours in this step, not in the next.
  (world as unknown as { findNewContacts(): void }).findNewContacts();
  world.setContinuousPhysics(looksAhead());
  world.step(STEP, ITERATIONS, ITERATIONS);
  const changes = waiting;
  waiting = [];
  for (const change of changes) change();
  forgetSpaces();
  for (const body of bodies) body.leadNode();
  forgetSpaces();
  contacts.tellEnds();
});

onReset(() => {
  falling.stop();
  physics.debugDrawFlags = 0;
  physics.gravity = GRAVITY;
});
