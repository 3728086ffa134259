/*
 * Plays small scenes through the physics world and checks where things end up and what their
 * scripts hear. Before each test the engine is cleared, a scene is opened that keeps the world
 * running, and the shared log is emptied. `thing` and `ground` build the solid nodes; the `Told`
 * on each of them writes begins and ends to the log, unless a test puts its own callback on that
 * instance. Then time passes in steps, and only afterwards are places, speeds and log entries
 * compared, mostly with some tolerance, since the solver works in steps.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { pass } from '../../../test/time';
import {
  BoxCollider,
  CircleCollider,
  type Collider,
  Component,
  engine,
  errors,
  groups,
  instantiate,
  Node,
  type Point,
  PolygonCollider,
} from '../index';
import { type Contact, DistanceJoint, physics, RevoluteJoint, RigidBody, WeldJoint } from './index';

let scene: Node;
let log: string[];

/**
 * Writes down what its node hears, the own name first, so that one touch between two such nodes
 * gives two entries, one from each side.
 */
class Told extends Component {
  onBeginContact(_contact: Contact, own: Collider, other: Collider) {
    log.push(`${own.node.name} begins ${other.node.name}`);
  }
  onEndContact(_contact: Contact, own: Collider, other: Collider) {
    log.push(`${own.node.name} ends ${other.node.name}`);
  }
}

beforeEach(() => {
  engine.clear();
  scene = engine.openScene(null);
  physics.runFor(scene);
  log = [];
  // An error that is reported, for instance from a contact callback, is thrown on, so that the
  // test fails with it.
  errors.report = (error) => {
    throw error;
  };
});

/**
 * Settings that are not listed here go to the RigidBody.
 */
interface Thing extends Partial<RigidBody> {
  name?: string;
  width?: number;
  height?: number;
  shape?: new () => Collider;
  collider?: object;
  parent?: Node;
}

/** A solid thing; 100 x 100 and dynamic when nothing else is said. */
function thing(x: number, y: number, { name = 'thing', parent = scene, ...values }: Thing = {}) {
  const { width = 100, height = 100, shape = BoxCollider, collider: given = {}, ...settings } = values;
  const node = new Node(name);
  node.put({ x, y, width, height });
  const collider = node.addComponent(shape, given);
  const body = node.addComponent(RigidBody, settings);
  const told = node.addComponent(Told);
  // The node joins its parent last, so that it enters the scene with its collider, body and
  // listener all in place.
  parent.add(node);
  return { node, collider, body, told };
}

/**
 * With the usual height of 100 its top lies at y = 0, so a block of 100 rests on it at y = 50. The
 * given values come last and can replace the type, name and width.
 */
const ground = (y = -50, values: Thing = {}) =>
  thing(0, y, { name: 'ground', type: 'static', width: 2000, ...values });

describe('bodies', () => {
  it('fall with the gravity of the world, each in the space of its parent', () => {
    const tilted = scene.add(new Node());
    tilted.put({ x: 300, angle: 90, scale: 0.5 });
    const straight = thing(0, 0);
    const inside = thing(0, 0, { parent: tilted });
    pass(1);
    expect(straight.body.velocityY).toBeCloseTo(-320);
    // Each step adds to the speed before it moves the body, so 60 steps fall 320 / 3600 * (60 * 61
    // / 2) = 162.7 units, not the 160 of an unbroken fall.
    expect(straight.node.y).toBeCloseTo(-162.7, 0);
    // The parent is turned by 90 degrees and halved, yet the fall goes straight down in the world
    // and by the same way. The node's own angle, counted within the parent, stays 0.
    expect(inside.node.worldPosition.x).toBeCloseTo(300);
    expect(inside.node.worldPosition.y).toBeCloseTo(straight.node.y);
    expect(inside.node.angle).toBe(0);
  });

  it('hold where they are while the world is off', () => {
    physics.stopFor(scene);
    const { node } = thing(0, 0);
    pass(1);
    expect(node.y).toBe(0);
  });

  it('stand still when ten blocks with common edges are let go at once', () => {
    ground();
    // Two columns of five, edge to edge. They settle as static bodies first and are then all let
    // go in the same moment; any push between the shared edges would show as drift within the 20
    // seconds.
    const blocks = Array.from({ length: 10 }, (_, index) =>
      thing((index % 2) * 100, 50 + Math.floor(index / 2) * 100, {
        type: 'static',
        shape: PolygonCollider,
        collider: { points: square },
      }),
    );
    pass(0.5);
    const places = blocks.map(({ node }) => node.position);
    for (const { body } of blocks) body.type = 'dynamic';
    pass(20);
    blocks.forEach(({ node }, index) => {
      expect(Math.abs(node.x - places[index].x)).toBeLessThan(0.5);
      expect(Math.abs(node.y - places[index].y)).toBeLessThan(0.5);
      expect(Math.abs(node.angle)).toBeLessThan(0.2);
    });
  });

  it('follow a written place and keep their speed', () => {
    const { node, body } = thing(0, 0);
    pass(0.5);
    const speed = body.velocityY;
    node.position = { x: 400, y: 100 };
    // A single step: the body must start from the written place and fall on with the speed it had,
    // not from rest.
    pass(1 / 60);
    expect(node.x).toBeCloseTo(400);
    expect(node.y).toBeLessThan(100);
    expect(body.velocityY).toBeLessThan(speed);
  });

  it('go with a moved parent when they stand, and fall straight when they are dynamic', () => {
    const cart = scene.add(new Node());
    const standing = thing(0, 0, { parent: cart, type: 'static' });
    const falling = thing(300, 0, { parent: cart });
    pass(0.1);
    // Only the static body follows its parent. The dynamic one keeps its place in the world, so
    // its place within the cart has to change instead.
    cart.x = 50;
    pass(0.1);
    expect(standing.node.worldPosition.x).toBe(50);
    expect(falling.node.worldPosition.x).toBeCloseTo(300);
    // The ray shows that the collider has moved along with the node, not just the node's own
    // numbers.
    expect(physics.rayCast({ x: 50, y: 200 }, { x: 50, y: 0 }).length).toBe(1);
  });

  it('keep what was asked of them before they were in the world', () => {
    const { body } = thing(0, 0, { gravityScale: 0 });
    // No step has passed yet, so the values have to be readable at once and still be there when
    // the body starts to move.
    body.linearVelocity = { x: 90, y: 0 };
    body.angularVelocity = 2;
    expect([body.velocityX, body.angularVelocity]).toEqual([90, 2]);
    pass(1);
    expect(body.node.x).toBeCloseTo(90);
    // Angular velocity is in radians and the node's angle in degrees: 2 radians are about 114.6
    // degrees.
    expect(body.node.angle).toBeCloseTo(114.6, 0);
  });

  it('come back from out of sight at rest', () => {
    const { node, body } = thing(0, 0);
    pass(1);
    node.active = false;
    // Moved while hidden: the body has to come back at this place, without the speed of its
    // earlier fall.
    node.y = 500;
    pass(1);
    expect([node.y, body.velocityY, physics.bodyCount]).toEqual([500, 0, 0]);
    node.active = true;
    pass(0.5);
    // Half a second from rest gives 320 * 0.5 = 160; a kept speed would give far more.
    expect(body.velocityY).toBeCloseTo(-160);
  });

  it('take impulses by their mass', () => {
    const { body } = thing(0, 0, { gravityScale: 0, width: 32, height: 32, collider: { density: 2 } });
    body.applyLinearImpulse({ x: 10, y: 0 });
    pass(0.1);
    // About one square metre of density 2: 5 m/s.
    expect(body.velocityX / 32).toBeCloseTo(5, 0);
  });

  it('do not pass thin walls at high speed', () => {
    thing(500, 0, { type: 'static', width: 4, height: 400 });
    const { node, body } = thing(0, 0, { gravityScale: 0, width: 20, shape: CircleCollider });
    // About 63 units in a step of 1/60 second, while the wall is 4 thick and the ball 20 wide:
    // checked only at the end of each step, the ball could land beyond the wall.
    body.linearVelocity = { x: 3800, y: 0 };
    pass(1);
    expect(node.x).toBeLessThan(500);
  });
});

/**
 * The fifth point, (0, 50), lies on the straight top edge, so the outline is still a square but
 * has a corner without a bend.
 */
const square = [
  { x: -50, y: -50 },
  { x: -50, y: 50 },
  { x: 0, y: 50 },
  { x: 50, y: 50 },
  { x: 50, y: -50 },
];

describe('sleeping bodies wake', () => {
  const asleep = () => {
    const floor = ground();
    const lower = thing(0, 50);
    const upper = thing(0, 150);
    pass(3);
    // Makes sure that the stack really sleeps, or the tests below would pass without anything
    // having to wake.
    expect(upper.body.simulated!.isAwake()).toBe(false);
    return { floor, lower, upper };
  };

  // Most of these changes touch something other than the upper block, which must still notice that
  // its support or the gravity is no longer the same.
  it.each<[string, (things: ReturnType<typeof asleep>) => void]>([
    ['the block below is pulled away', ({ lower }) => void (lower.node.x = 500)],
    ['the ground goes down', ({ floor }) => void (floor.node.y = -300)],
    ['the ground becomes a sensor', ({ floor }) => void (floor.collider.sensor = true)],
    ['the ground shrinks', ({ floor }) => void (floor.node.scale = 0)],
    ['the ground is hidden', ({ floor }) => void (floor.node.active = false)],
    ['the world turns over', () => void (physics.gravity = { x: 0, y: 500 })],
  ])('when %s', (_, change) => {
    const things = asleep();
    const { y } = things.upper.node;
    change(things);
    pass(0.5);
    // Either direction counts, since the turned gravity lifts the block. A free fall of half a
    // second is about 40 units, well over the 20 asked for.
    expect(Math.abs(things.upper.node.y - y)).toBeGreaterThan(20);
  });
});

describe('contacts', () => {
  it('begin and end once for each pair, in however many pieces the colliders are', () => {
    // A comb that a wide block lies on with every tooth.
    const teeth = [0, 1, 2, 3].flatMap((tooth) => [
      { x: tooth * 40 - 80, y: 0 },
      { x: tooth * 40 - 80, y: 50 },
      { x: tooth * 40 - 60, y: 50 },
      { x: tooth * 40 - 60, y: 0 },
    ]);
    // The teeth run from left to right and the last two points close the base below them, which
    // makes an outline that is not convex.
    const points = [...teeth, { x: 60, y: -20 }, { x: -80, y: -20 }];
    thing(0, 0, { name: 'comb', type: 'static', shape: PolygonCollider, collider: { points } });
    // Its lower edge is at 51, one unit above the teeth, and its width from -75 to 75 reaches all
    // four.
    const block = thing(0, 101, { name: 'block', width: 150 });
    pass(1);
    // Sorted, because the order in which the two sides are told does not matter here.
    expect(log.sort()).toEqual(['block begins comb', 'comb begins block']);
    log = [];
    block.node.y = 300;
    pass(0.1);
    expect(log.sort()).toEqual(['block ends comb', 'comb ends block']);
  });

  it.each<[string, (node: Node) => void]>([
    ['hidden', (node) => void (node.active = false)],
    ['taken out', (node) => node.removeFromParent()],
    ['destroyed', (node) => node.destroy()],
  ])('end for the partner of a body that is %s', (_, leave) => {
    ground();
    const ball = thing(0, 50, { name: 'ball', shape: CircleCollider });
    pass(0.5);
    log = [];
    leave(ball.node);
    pass(0.1);
    // Only the ground speaks: a script whose own collider or body has left the world is not told
    // of the end.
    expect(log).toEqual(['ground ends ball']);
  });

  it('say nothing of a rebuilt collider that still touches', () => {
    ground();
    const ball = thing(0, 50, { name: 'ball', shape: CircleCollider });
    pass(0.5);
    log = [];
    // The grown ball still reaches into the ground. Its old pieces go and new ones come, but the
    // end is told only for a pair that has no touching piece left after a step.
    ball.node.scale = 1.2;
    ball.collider.apply();
    pass(0.5);
    expect(log).toEqual([]);
  });

  it('know where they are and which way the other one lies', () => {
    const seen: { normal: Point; point: Point; speed: number }[] = [];
    const note = (contact: Contact, own: Collider) => {
      const speed = own.node.get(RigidBody).velocityY;
      seen.push({ normal: contact.normal, point: contact.points[0], speed });
    };
    // Put on the instance, this hides the method of the class, so nothing goes to the log here.
    ground().told.onBeginContact = note;
    thing(20, 150, { shape: CircleCollider }).told.onBeginContact = note;
    pass(2);
    // The normal points from the own body to the other, so the higher one is what the ground saw
    // and the lower one what the ball saw.
    const [up, down] = [...seen].sort((a, b) => b.normal.y - a.normal.y);
    expect(up.normal.y).toBeCloseTo(1);
    expect(down.normal.y).toBeCloseTo(-1);
    expect(down.point.x).toBeCloseTo(20);
    expect(Math.abs(down.point.y)).toBeLessThan(5);
    // The ball falls 100 units and arrives at about 250 a second. The callback must still see that
    // speed, before the impact takes it away.
    expect(down.speed).toBeLessThan(-200);
  });

  it('that are disabled let bodies through until they part', () => {
    const floor = ground(-50, { height: 20 });
    const ball = thing(0, 50, { shape: CircleCollider });
    floor.told.onBeginContact = (contact) => {
      log.push('begins');
      // Set once and kept for the pair, so it holds in every later step until they part.
      contact.disabled = true;
    };
    pass(2);
    // The ball's own listener writes longer entries, so the plain word counts the floor's callback
    // alone.
    expect(log.filter((entry) => entry === 'begins').length).toBe(1);
    expect(ball.node.y).toBeLessThan(-200);
  });

  it('carry what lies on a belt', () => {
    const belt = ground();
    // `Told` has no `onPreSolve` of its own, so it is added to this one instance.
    Object.assign(belt.told, { onPreSolve: (contact: Contact) => void (contact.tangentSpeed = 150) });
    const box = thing(0, 50);
    pass(3);
    expect(box.body.velocityX).toBeCloseTo(150, 0);
  });

  it('let callbacks hide, destroy, pool and freeze bodies; who is gone begins nothing more', () => {
    // Keeps the ground's listener silent, so that the log holds entries from the balls alone.
    ground(-50, { reportsContacts: false });
    const balls = [0, 1, 2, 3].map((index) =>
      thing(index * 200, 60, { name: `ball${index}`, shape: CircleCollider }),
    );
    // Each ball does one of these to itself from within its callback, while the world is in the
    // middle of a step.
    const acts: ((index: number) => void)[] = [
      (index) => void (balls[index].node.active = false),
      (index) => balls[index].node.destroy(),
      (index) => balls[index].node.removeFromParent(),
      (index) => void (balls[index].body.type = 'static'),
    ];
    balls.forEach(({ told }, index) => {
      told.onBeginContact = () => {
        log.push(`ball${index}`);
        acts[index](index);
      };
    });
    pass(1);
    // The frozen ball is still there and may tell of an end, so ends are left out. Each name must
    // come once: a second begin would show up as a double.
    expect(log.filter((entry) => !entry.includes('ends')).sort()).toEqual([
      'ball0',
      'ball1',
      'ball2',
      'ball3',
    ]);
    // The ground and the ball that became static.
    expect(physics.bodyCount).toBe(2);
  });

  it('need groups that meet', () => {
    const floor = ground();
    const ball = thing(0, 50, { shape: CircleCollider });
    pass(1);
    floor.node.group = 'floor';
    // The ball already rests on the floor, so the change has to reach a contact that exists, not
    // only new ones.
    groups.setMeet('floor', 'default', false);
    pass(1);
    expect(ball.node.y).toBeLessThan(0);
  });
});

describe('joints', () => {
  const pin = () => thing(0, 0, { name: 'pin', type: 'static', width: 10, height: 10 });

  it('hold a distance, turn round a point, or weld', () => {
    const fixed = pin();
    const hanging = thing(0, -100, { width: 20, height: 20 });
    // Without a distance it keeps the one at the start, here 100 units.
    hanging.node.addComponent(DistanceJoint, { connected: fixed.body });
    const swinging = thing(100, 0, { width: 20, height: 20 });
    // The anchor counts from the swinging node at x = 100, so -100 puts the pivot on the pin.
    swinging.node.addComponent(RevoluteJoint, { connected: fixed.body, anchor: { x: -100, y: 0 } });
    const welded = thing(-50, 0, { width: 20, height: 20 });
    welded.node.addComponent(WeldJoint, { connected: fixed.body });
    pass(0.5);
    expect(hanging.node.y).toBeCloseTo(-100, 0);
    expect(Math.hypot(swinging.node.x, swinging.node.y)).toBeCloseTo(100, 0);
    expect(swinging.node.angle).toBeLessThan(-20);
    expect(welded.node.y).toBeCloseTo(0, 0);
    // A joint holds only while both bodies are in the world, so the welded block must now fall.
    fixed.node.destroy();
    pass(0.5);
    expect(welded.node.y).toBeLessThan(-20);
  });

  it('come with a copy and tie its own bodies', () => {
    const chain = new Node('chain');
    const fixed = thing(0, 0, { type: 'static', width: 10, height: 10, parent: chain });
    const hanging = thing(0, -100, { width: 20, height: 20, parent: chain });
    hanging.node.addComponent(DistanceJoint, { connected: fixed.body });
    // The first chain never enters the scene. A copied joint that still pointed to its body would
    // tie nothing, and the copy's block would fall about 160 units in the second.
    const copy = scene.add(instantiate(chain));
    copy.x = 300;
    pass(1);
    expect(copy.children[1].y).toBeCloseTo(-100, 0);
  });
});

it('a ray finds every collider on its way, also what was just made', () => {
  // The world is off and no step runs before the ray, so the cast itself has to take in the new
  // bodies.
  physics.stopFor(scene);
  thing(200, 0, { name: 'far', type: 'static', collider: { tag: 7 } });
  thing(0, 0, { name: 'near', type: 'static', shape: PolygonCollider, collider: { points: square } });
  thing(0, 300, { name: 'aside', type: 'static' });
  const hits = physics.rayCast({ x: -200, y: 0 }, { x: 400, y: 0 });
  // The far one was made first, so this order comes from the distance along the ray.
  expect(hits.map(({ body, tag }) => [body.node.name, tag])).toEqual([
    ['near', 0],
    ['far', 7],
  ]);
  expect(hits[0].point.x).toBeCloseTo(-50, 0);
});

it('runs until the last one that needs it has stopped or died, whoever came first', () => {
  const [earlier, later] = [scene.add(new Node()), scene.add(new Node())];
  // Gives up the claim made before each test, which would otherwise keep the world running to the
  // end.
  physics.stopFor(scene);
  physics.runFor(earlier);
  physics.runFor(later);
  earlier.destroy();
  engine.step();
  expect(physics.enabled).toBe(true);
  later.destroy();
  engine.step();
  expect(physics.enabled).toBe(false);
});

it('a new level finds the world as at the start', () => {
  physics.gravity = { x: 0, y: -1000 };
  engine.reset();
  // The world was running and had another gravity, so both values show that the reset has reached
  // it.
  expect([physics.enabled, physics.gravity]).toEqual([false, { x: 0, y: -320 }]);
});
