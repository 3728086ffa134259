import type { Fixture, Contact as Touching } from 'planck';
import type { Collider } from '../collision';
import { guarded } from '../errors';
import { type Point, scaled, vec } from '../geometry';
import { UNITS_PER_METRE, units } from './pose';
import type { RigidBody } from './rigidBody';

/** What the scripts of a solid node can hear, given the contact, their own collider and the other one. */
type Hook = 'onBeginContact' | 'onEndContact' | 'onPreSolve' | 'onPostSolve';

/** Two solid colliders that touch. */
export interface Contact {
  /** Where they touch, in the world. */
  readonly points: readonly Point[];
  /** The direction from the own body to the other. */
  readonly normal: Point;
  /** Lets them pass through each other until they part. */
  disabled: boolean;
  /** Units a second by which their surfaces run past each other, as on a belt. */
  tangentSpeed: number;
}

interface Party {
  collider: Collider;
  body: RigidBody;
}

/** Two colliders that touch, in however many pieces they are built. */
interface Pair {
  parties: readonly [Party, Party];
  pieces: number;
  isTold: boolean;
  disabled: boolean;
}

const MOST_COLLIDERS = 2 ** 26;

const pairs = new Map<number, Pair>();
/** Pairs of which one has left the world. */
let parted: Pair[] = [];

const partyOf = (fixture: Fixture): Party => ({
  collider: fixture.getUserData() as Collider,
  body: fixture.getBody().getUserData() as RigidBody,
});

/** One number for two colliders, in either order. */
function keyOf({ collider: a }: Party, { collider: b }: Party): number {
  return a.id < b.id ? a.id * MOST_COLLIDERS + b.id : b.id * MOST_COLLIDERS + a.id;
}

/** Whether a collider still counts: callbacks may have switched it off in the middle of a step. */
const isLive = ({ collider, body }: Party) => collider.isRunning && body.isRunning;

const isStale = (fixture: Fixture) => partyOf(fixture).body.simulated !== fixture.getBody();

/** What the world tells of its contacts, turned into one begin and one end for each pair of colliders. */
export const contacts = {
  begin(touching: Touching): void {
    const parties = [partyOf(touching.getFixtureA()), partyOf(touching.getFixtureB())] as const;
    const key = keyOf(...parties);
    const pair = pairs.get(key) ?? { parties, pieces: 0, isTold: false, disabled: false };
    pairs.set(key, pair);
    pair.pieces++;
    if (pair.isTold || !canAct(touching, pair)) return;
    pair.isTold = true;
    tell(pair, 'onBeginContact', touching);
    if (pair.disabled) touching.setEnabled(false);
  },

  end(touching: Touching): void {
    const pair = pairOf(touching);
    if (pair) pair.pieces--;
  },

  preSolve(touching: Touching): void {
    const pair = pairOf(touching);
    if (pair && canAct(touching, pair)) tell(pair, 'onPreSolve', touching);
    const isSolid =
      pair && canAct(touching, pair) && !pair.disabled && !pair.parties.some((one) => one.collider.sensor);
    if (!isSolid) touching.setEnabled(false);
  },

  postSolve(touching: Touching): void {
    const pair = pairOf(touching);
    if (pair && canAct(touching, pair)) tell(pair, 'onPostSolve', touching);
  },

  /** Ends what a collider or a whole body touches, as it leaves the world. */
  part(leaver: Collider | RigidBody): void {
    for (const [key, pair] of pairs) {
      if (!pair.parties.some(({ collider, body }) => collider === leaver || body === leaver)) continue;
      pairs.delete(key);
      if (pair.isTold) parted.push(pair);
    }
  },

  /** Tells the partners of those that have left. */
  tellParted(): void {
    const gone = parted;
    parted = [];
    for (const pair of gone) tell(pair, 'onEndContact');
  },

  /** After a step of the world: tells the ends of all pairs that touch nowhere any more. */
  tellEnds(): void {
    for (const [key, pair] of pairs) {
      if (pair.pieces > 0) continue;
      pairs.delete(key);
      if (pair.isTold) tell(pair, 'onEndContact');
    }
    contacts.tellParted();
  },
};

const pairOf = (touching: Touching) =>
  pairs.get(keyOf(partyOf(touching.getFixtureA()), partyOf(touching.getFixtureB())));

const canAct = (touching: Touching, pair: Pair) =>
  pair.parties.every(isLive) && !isStale(touching.getFixtureA()) && !isStale(touching.getFixtureB());

function tell(pair: Pair, hook: Hook, touching: Touching | null = null): void {
  for (const [own, other] of [pair.parties, [pair.parties[1], pair.parties[0]]]) {
    if (!isLive(own) || !own.body.reportsContacts) continue;
    if (hook !== 'onEndContact' && !isLive(other)) continue;
    for (const script of own.collider.node.components as readonly any[]) {
      if (!script[hook] || !script.isValid) continue;
      const contact = contactFor(pair, own, other, touching);
      guarded(() => script[hook](contact, own.collider, other.collider), hook, script);
    }
  }
}

function contactFor(pair: Pair, own: Party, other: Party, touching: Touching | null): Contact {
  const manifold = touching?.getWorldManifold(null);
  const isFlipped = touching?.getFixtureA().getUserData() !== own.collider;
  const hasPoints = manifold && manifold.pointCount > 0;
  return {
    // A sensor touches without points: the other's place stands for them.
    points: hasPoints
      ? manifold.points.slice(0, manifold.pointCount).map(units)
      : [other.collider.node.worldPosition],
    normal: hasPoints ? scaled(manifold.normal, isFlipped ? -1 : 1) : vec(),
    get disabled() {
      return pair.disabled;
    },
    set disabled(value) {
      pair.disabled = value;
    },
    get tangentSpeed() {
      return (touching?.getTangentSpeed() ?? 0) * UNITS_PER_METRE;
    },
    set tangentSpeed(speed) {
      touching?.setTangentSpeed(speed / UNITS_PER_METRE);
    },
  };
}
