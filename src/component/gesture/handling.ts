import { Component, component, type Node, type Point, screen, type Touch, touch, turns } from '../../engine';
import { glide, keep } from './drag';

/** A thumb takes what shows so much of itself, in units, or this share of a small thing. */
const [GRIP, SHARE] = [60, 0.7];
/** How high the bars above and below a level are. */
const BARS = { top: 122, bottom: 137 };
/** A thing that has lain still for so long, in seconds, stays where it is. */
const SETTLED = 0.25;
/** Seconds in which a thing comes back into reach. */
const RETURN = 0.2;

/** Scenes that are pulled aside: they may leave the screen, with all that they hold. */
const scrolled = new WeakSet<Node>();
export const callScrolled = (node: Node): void => void scrolled.add(node);

interface Handled {
  thing: Node;
  /** What it lies in, from the outside, and itself, with their places when the finger took it. */
  stood: { node: Node; position: Point }[];
  isHeld: boolean;
  lies: Point;
  stillFor: number;
}

/**
 * How the things of a level are handled: by one finger at a time, and none is lost. What a finger has left behind a bar
 * or beyond the edge comes back to where it can be taken again.
 */
@component('Handling')
export class Handling extends Component {
  /** The level wants several fingers at once. */
  severalFingers = false;

  private handled: Handled[] = [];

  override onLoad(): void {
    touch.watch(this, { start: this.take, move: this.hold, lift: this.release });
  }

  override onEnable(): void {
    if (!this.severalFingers) turns.useIn(this.node);
  }
  override onDisable(): void {
    turns.leave(this.node);
  }

  override update(dt: number): void {
    if (this.handled.length === 0) return;
    for (const each of this.handled) if (!each.isHeld) settle(each, dt);
    this.handled = this.handled.filter(({ thing, stillFor }) => thing.isValid && stillFor < SETTLED);
  }

  private take({ location }: Touch): void {
    const thing = touch.takerAt(location);
    if (!thing?.isInside(this.node) || thing === this.node) return;
    const stood: Handled['stood'] = [];
    for (let node = thing; node !== this.node; node = node.parent!)
      stood.unshift({ node, position: node.position });
    this.handled = this.handled.filter((other) => other.thing !== thing);
    this.handled.push({ thing, stood, isHeld: true, lies: thing.worldPosition, stillFor: 0 });
  }

  private hold(): void {
    for (const { stood, isHeld } of this.handled) if (isHeld) for (const { node } of stood) keep(node);
  }

  private release(): void {
    for (const each of this.handled) each.isHeld = false;
  }
}

/** Waits until a thing that was let go lies still, and brings it back if nobody could take it there. */
function settle(handled: Handled, dt: number): void {
  const { thing, stood, lies } = handled;
  if (!thing.isValid) return;
  const now = thing.worldPosition;
  handled.stillFor = now.x === lies.x && now.y === lies.y ? handled.stillFor + dt : 0;
  handled.lies = now;
  if (handled.stillFor < SETTLED || !thing.activeInHierarchy || !thing.touchListeners) return;
  const moved = stood.find(({ node, position: { x, y } }) => node.x !== x || node.y !== y)?.node;
  const way = wayIntoReach(thing);
  if (!moved?.parent || scrolled.has(moved) || (way.x === 0 && way.y === 0)) return;
  const { x, y } = moved.worldPosition;
  glide(moved, moved.parent.toLocal({ x: x + way.x, y: y + way.y }), RETURN);
}

/** How far a thing has to go until its middle lies between the bars; nowhere, if a thumb can take it where it is. */
function wayIntoReach(thing: Node): Point {
  const { x, y, width, height } = thing.ownBox();
  return {
    x: wayInto(x, width, 0, screen.width),
    y: wayInto(y, height, BARS.bottom, screen.height - BARS.top),
  };
}

function wayInto(start: number, size: number, from: number, to: number): number {
  const seen = Math.min(start + size, to) - Math.max(start, from);
  if (seen >= Math.min(GRIP, SHARE * size)) return 0;
  const middle = start + size / 2;
  const margin = Math.min(GRIP, size / 2);
  return Math.min(to - margin, Math.max(from + margin, middle)) - middle;
}
