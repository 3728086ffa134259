import { levelBars } from '../../config';
import {
  add,
  Component,
  component,
  distance,
  isStill,
  type Node,
  type Point,
  scaled,
  screen,
  subtract,
  type Touch,
  type Tween,
  touch,
  turns,
} from '../../engine';
import { isLevelWon } from '../outcome';
import { glide, glideOf } from './drag';

/** A thumb takes what shows so much of itself, in units, or this share of a small thing. */
const [GRIP, SHARE] = [60, 0.7];
/** A thing has been left by its finger once it has lain there for so long, in seconds. */
const SETTLED = 0.25;
/** A shake may end so far from where it began, in units. */
const SAME = 0.01;
/** Seconds in which a thing comes back into reach. */
const RETURN = 0.2;

/** Scenes that are pulled aside: they may leave the screen, with all that they hold. */
const scrolled = new WeakSet<Node>();
export const callScrolled = (node: Node): void => void scrolled.add(node);
export const isScrolled = (node: Node): boolean => scrolled.has(node);

interface Handled {
  thing: Node;
  /** Where all nodes of the level stood when the finger took the thing. */
  stood: ReadonlyMap<Node, Point>;
  isHeld: boolean;
  /** The glides in which the finger has met it. They wait for it, and go on unless it has been carried off them. */
  glides: Tween[];
  /** Where the finger has brought it. Where the rules bring it is their affair. */
  brought: Point;
  /** Where it was before the finger's latest move, until that has had its effect. */
  before: Point | null;
  /** Seconds that it has lain where the finger has left it. */
  leftFor: number;
}

/**
 * How the things of a level are handled: by one finger at a time, and none is lost. What a finger has left behind a bar
 * or beyond the edge comes back to where it can be taken again. What the rules have put there stays.
 */
@component('Handling')
export class Handling extends Component {
  /** The level wants several fingers at once. */
  severalFingers = false;

  /** The latest things to come back into reach, on their way or there. */
  returning: readonly Tween[] = [];

  /** All that fingers have moved so far. */
  readonly carried = new Set<Node>();

  private handled: Handled[] = [];

  override onLoad(): void {
    touch.watch(this, { start: this.take, move: this.hold, lift: this.release });
  }

  override onEnable(): void {
    turns.useIn(this.node, this.severalFingers);
  }
  override onDisable(): void {
    turns.leave(this.node);
  }

  override update(dt: number): void {
    for (const each of this.handled) {
      this.seeMove(each);
      const isLeft = !each.isHeld && distance(each.thing.worldPosition, each.brought) < SAME;
      each.leftFor = isLeft ? each.leftFor + dt : 0;
      if (each.leftFor >= SETTLED && !isLevelWon()) this.bringBack(each);
    }
    this.handled = this.handled.filter(({ thing, leftFor }) => thing.isValid && leftFor < SETTLED);
  }

  private take({ location }: Touch): void {
    const thing = touch.takerAt(location);
    if (!thing?.isInside(this.node) || thing === this.node) return;
    const glides = this.glidesOf(thing);
    for (const each of glides) each.isHeld = true;
    this.handled = this.handled.filter((other) => other.thing !== thing);
    this.handled.push({
      thing,
      stood: placesIn(this.node),
      isHeld: true,
      glides,
      brought: thing.worldPosition,
      before: null,
      leftFor: 0,
    });
  }

  /** The latest glides of a thing and of what it lies in. */
  private glidesOf(thing: Node): Tween[] {
    const found: Tween[] = [];
    for (let node: Node | null = thing; node && node !== this.node; node = node.parent) {
      const latest = glideOf(node);
      // What comes back into reach comes with all that has moved with it.
      if (latest) found.push(...(this.returning.includes(latest) ? this.returning : [latest]));
    }
    return found;
  }

  private hold(): void {
    for (const each of this.handled) {
      if (each.isHeld) each.before ??= each.thing.worldPosition;
    }
  }

  private release(): void {
    for (const each of this.handled) {
      this.seeMove(each);
      each.isHeld = false;
      for (const met of each.glides.splice(0)) {
        const node = met.owner as Node;
        met.isHeld = false;
        if (!isStill(each.stood.get(node) ?? node.position, node.position)) met.stop();
      }
    }
  }

  /** Brings a thing back if nobody could take it where it lies, and with it whatever has moved with it. */
  private bringBack({ thing, stood }: Handled): void {
    if (!thing.activeInHierarchy || !thing.touchListeners) return;
    const way = wayIntoReach(thing);
    const moved = this.outermostMoved(thing, stood);
    if (!moved?.parent || scrolled.has(moved) || (way.x === 0 && way.y === 0)) return;
    const { x, y } = moved.worldPosition;
    const back = subtract(moved.parent.toLocal({ x: x + way.x, y: y + way.y }), moved.position);
    const gone = subtract(moved.position, stood.get(moved)!);
    this.returning = [...stood].flatMap(([node, place]) => {
      const share = node.isValid ? shareOf(subtract(node.position, place), gone) : 0;
      return share === 0 ? [] : [glide(node, add(node.position, scaled(back, share)), RETURN)];
    });
  }

  /** What goes with a finger's move is brought by the finger; all else is moved by the rules. */
  private seeMove(handled: Handled): void {
    const { thing, before } = handled;
    const now = thing.worldPosition;
    if (before && distance(before, now) > 0) {
      handled.brought = now;
      this.carried.add(thing);
    }
    handled.before = null;
  }

  private outermostMoved(thing: Node, stood: Handled['stood']): Node | null {
    let moved: Node | null = null;
    for (let node: Node | null = thing; node && node !== this.node; node = node.parent) {
      const place = stood.get(node);
      if (place && distance(place, node.position) > 0) moved = node;
    }
    return moved;
  }
}

/** Where all nodes of a scene stand. */
function placesIn(scene: Node): Map<Node, Point> {
  const places = new Map<Node, Point>();
  const note = (node: Node) => {
    places.set(node, node.position);
    for (const child of node.children) note(child);
  };
  for (const child of scene.children) note(child);
  return places;
}

/** What share of another's way a node has gone: 1 if it hangs on it, -1 if it is seen through a glass. 0 is a way of its own. */
function shareOf(way: Point, other: Point): number {
  const share = (way.x * other.x + way.y * other.y) / (other.x ** 2 + other.y ** 2);
  return Math.abs(share) > 0.01 && distance(way, scaled(other, share)) < 1 ? share : 0;
}

/** How far a thing has to go until its middle lies between the bars; nowhere, if a thumb can take it where it is. */
function wayIntoReach(thing: Node): Point {
  const { x, y, width, height } = thing.ownBox();
  return {
    x: wayInto(x, width, 0, screen.width),
    y: wayInto(y, height, levelBars.bottom, screen.height - levelBars.top),
  };
}

function wayInto(start: number, size: number, from: number, to: number): number {
  const seen = Math.min(start + size, to) - Math.max(start, from);
  if (seen >= Math.min(GRIP, SHARE * size)) return 0;
  const middle = start + size / 2;
  const margin = Math.min(GRIP, size / 2);
  return Math.min(to - margin, Math.max(from + margin, middle)) - middle;
}
