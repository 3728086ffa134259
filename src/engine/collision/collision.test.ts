/*
 * Runs the collision pass through real engine steps and compares the exact messages that scripts
 * on the nodes receive. Each test places nodes in a fresh scene, moves or switches them between
 * steps, and reads one step's log at a time. The order of the messages is part of what is checked:
 * pairs follow the order in which colliders were switched on, and exits come last.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { Component, engine, errors, Node, type Point } from '../index';
import {
  BoxCollider,
  CircleCollider,
  type Collider,
  collisions,
  GroupsApart,
  groups,
  PolygonCollider,
} from './index';

let scene: Node;
let log: string[];

class Told extends Component {
  onCollisionEnter(other: Collider, self: Collider) {
    log.push(`${self.node.name} enters ${other.node.name}`);
  }
  onCollisionStay(other: Collider, self: Collider) {
    log.push(`${self.node.name} stays ${other.node.name}`);
  }
  onCollisionExit(other: Collider, self: Collider) {
    log.push(`${self.node.name} exits ${other.node.name}`);
  }
}

beforeEach(() => {
  engine.clear();
  scene = engine.openScene(null);
  // Without a living user the step skips the pass, and no script would hear anything.
  collisions.runFor(scene);
  log = [];
  errors.report = (error) => {
    throw error;
  };
});

/** What the scripts hear in one step. */
function heard(): string[] {
  log = [];
  engine.step();
  return log;
}

/**
 * The box of such a node reaches 50 to each side of its place, unless the values give it a size.
 */
function thing<C extends Collider>(
  name: string,
  at: Point,
  type: new () => C,
  values: Partial<C> = {},
): { node: Node; collider: C; told: Told } {
  const node = new Node(name);
  node.put({ ...at, width: 100, height: 100 });
  const collider = node.addComponent(type, values);
  const told = node.addComponent(Told);
  scene.add(node);
  return { node, collider, told };
}

const box = (name: string, x: number, y = 0) => thing(name, { x, y }, BoxCollider);

const arrow = [
  { x: 0, y: 50 },
  { x: -50, y: -50 },
  { x: 0, y: 20 },
  { x: 50, y: -50 },
];

describe('two colliders', () => {
  it('enter, stay and exit, told to both nodes', () => {
    const a = box('a', 0);
    box('b', 50);
    expect(heard()).toEqual(['a enters b', 'b enters a']);
    expect(heard()).toEqual(['a stays b', 'b stays a']);
    a.node.x = -100;
    expect(heard()).toEqual(['a exits b', 'b exits a']);
    expect(heard()).toEqual([]);
  });

  // Several misses have overlapping bounding boxes, so the exact test must reject them. The box
  // turned by 45 degrees reaches 70.7 along the axes but only 50 diagonally, and from (95, 95) the
  // target's corner is 63.6 away. For the circle at (90, 90) that corner is 56.6 away, with a
  // radius of 50.
  it.each([
    ['boxes with a common edge', BoxCollider, {}, 0, { x: 100, y: 0 }, true],
    ['boxes a unit apart', BoxCollider, {}, 0, { x: 101, y: 0 }, false],
    ['a turned box that reaches over', BoxCollider, {}, 45, { x: 115, y: 0 }, true],
    ['a turned box past a corner', BoxCollider, {}, 45, { x: 95, y: 95 }, false],
    ['a circle past a corner', CircleCollider, {}, 0, { x: 90, y: 90 }, false],
    ['a circle at an edge', CircleCollider, {}, 0, { x: 100, y: 0 }, true],
    ['a small thing in the notch of an arrow', PolygonCollider, { points: arrow }, 0, { x: 0, y: 30 }, false],
    ['a small thing on the side of an arrow', PolygonCollider, { points: arrow }, 0, { x: 38, y: 30 }, true],
  ])('%s', (_, type: new () => Collider, values, angle, at, meet) => {
    const size = type === PolygonCollider ? { size: { width: 10, height: 10 } } : {};
    thing('target', { x: 0, y: 0 }, BoxCollider, size);
    thing('item', at, type, values as object).node.angle = angle;
    expect(heard().length > 0).toBe(meet);
  });

  it('of the same node, of groups that are apart, or of no size, never meet', () => {
    const a = box('a', 0);
    a.node.addComponent(BoxCollider);
    const b = box('b', 50);
    // A scale of 0 leaves no area, so the collider drops out of the pass.
    b.node.scale = 0;
    expect(heard()).toEqual([]);
    b.node.scale = 1;
    for (const { node } of [a, b]) node.group = 'fly';
    const apart = scene.add(new Node()).addComponent(GroupsApart, { pairs: [['fly', 'fly']] });
    apart.onEnable();
    expect(heard()).toEqual([]);
    engine.reset();
    expect([groups.meet('fly', 'fly'), collisions.enabled]).toEqual([true, false]);
  });
});

it('all exits come after the enters of the step', () => {
  const item = box('item', 0);
  box('left', -60);
  box('right', 200);
  heard();
  item.node.x = 140;
  expect(heard()).toEqual(['item enters right', 'right enters item', 'item exits left', 'left exits item']);
});

it('a fast swept thing meets what it has passed', () => {
  const tongue = thing('tongue', { x: 0, y: 0 }, CircleCollider, { swept: true, radius: 5 });
  thing('fly', { x: 200, y: 0 }, BoxCollider, { size: { width: 10, height: 10 } });
  // This step gives the sweep its starting place; without it only the circle at 400 would be
  // tested.
  heard();
  tongue.node.x = 400;
  expect(heard()).toEqual(['tongue enters fly', 'fly enters tongue']);
});

describe('a thing that leaves', () => {
  it.each([
    ['is hidden', ({ node }: { node: Node }) => void (node.active = false)],
    ['is destroyed', ({ node }: { node: Node }) => node.destroy()],
    ['loses its collider', ({ collider }: { collider: Collider }) => void (collider.enabled = false)],
  ])('hears nothing more when it %s in a callback; its partners hear the exit next', (_, leave) => {
    const a = box('a', 0);
    box('b', 50);
    const c = box('c', 0, 50);
    // Out of reach for the first step, so that a and b already know each other when c arrives as a
    // new contact.
    c.node.y = 500;
    heard();
    c.node.y = 50;
    a.told.onCollisionStay = () => {
      log.push('a leaves');
      leave(a);
    };
    // The pair of a and c is dropped before its enter, so c never hears an exit from a either.
    expect(heard()).toEqual(['a leaves', 'b enters c', 'c enters b']);
    expect(heard()).toEqual(['b stays c', 'c stays b', 'b exits a']);
  });

  it('comes back from a pool without old contacts', () => {
    const a = box('a', 0);
    box('b', 50);
    heard();
    a.node.removeFromParent();
    scene.add(a.node);
    // Coming back raises the collider's spell, which makes the contact a new one, and puts a
    // behind b in the order. The old contact ends for b alone, since a's earlier spell is over.
    expect(heard()).toEqual(['b enters a', 'a enters b', 'b exits a']);
  });
});
