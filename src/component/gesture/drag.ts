import {
  add,
  distance,
  type Easing,
  type Node,
  type Point,
  type Touch,
  type Tween,
  to,
  tween,
} from '../../engine';
import { isTap } from './swipe';

/** Each node's latest glide. */
const glides = new WeakMap<Node, Tween>();

/** Lets a node glide to a place, unless a finger takes it again on its way. A mere tap doesn't. */
export function glide(node: Node, place: Point, seconds: number, easing: Easing = 'linear'): Tween {
  glides.get(node)?.stop();
  const latest = tween(node, to(seconds, place, easing));
  glides.set(node, latest);
  return latest;
}

/** A node's latest glide, under way or over. */
export const glideOf = (node: Node): Tween | undefined => glides.get(node);

/** Where nodes lay when their latest touch began to move them, and where it has left them. */
const carried = new WeakMap<Node, { start: Point; lay: Point; left: Point }>();

function carry(node: Node, { startLocation: start }: Touch, place: Point): void {
  const before = carried.get(node);
  const lay = before?.start === start ? before.lay : node.position;
  node.position = place;
  carried.set(node, { start, lay, left: place });
}

/** What a mere tap has moved lies where it lay, unless it has gone on by itself. */
export function putBack(node: Node, { startLocation }: Touch): void {
  const latest = carried.get(node);
  if (latest?.start === startLocation && distance(latest.left, node.position) === 0)
    node.position = latest.lay;
}

/** Moves a node with the finger. */
export function follow(node: Node, touch: Touch): void {
  carry(node, touch, add(node.position, touch.delta));
}

/** Beyond the number of pieces in any scene. */
const FRONT = 100;

interface DragOptions {
  /** Asked at each event; while it says no, nothing happens. */
  when?: (touch: Touch) => boolean;
  /** Draws the node over its siblings while it moves. */
  isRaised?: boolean;
  /** Moves along one axis alone. */
  axis?: 'x' | 'y';
  /** Keeps the node's place within these values. */
  within?: { left?: number; right?: number; bottom?: number; top?: number };
  /** What the finger's way is divided by, under a parent that is scaled. */
  scale?: number;
  /** Short ways count, too: it has to lie exactly, and is put right. */
  isFine?: boolean;
  onStart?: (touch: Touch) => void;
  onMove?: (touch: Touch) => void;
  /**
   * It has been carried and is let go: time to judge. A touch that has carried nothing is no answer, and the thing lies
   * where it lay.
   */
  onDrop?: (touch: Touch) => void;
  /** After every touch, a mere tap included; also when the finger is lifted elsewhere or the touch breaks. */
  onEnd?: (touch: Touch) => void;
}

/** Lets a node follow the finger, on behalf of a level. `node.offOwner(owner)` ends it. */
export function makeDraggable(node: Node, owner: object, options: DragOptions = {}): void {
  const {
    when = () => true,
    isRaised,
    isFine = false,
    axis,
    within = {},
    scale = 1,
    onStart,
    onMove,
    onDrop,
    onEnd,
  } = options;
  const { left = -Infinity, right = Infinity, bottom = -Infinity, top = Infinity } = within;
  let isCarried = false;
  const start = (touch: Touch) => {
    isCarried = false;
    onStart?.(touch);
  };
  const move = (touch: Touch) => {
    if (!when(touch)) return;
    isCarried ||= isFine || !isTap(touch);
    if (isRaised) node.setSiblingIndex(FRONT);
    const x = Math.min(right, Math.max(left, node.x + touch.delta.x / scale));
    const y = Math.min(top, Math.max(bottom, node.y + touch.delta.y / scale));
    carry(node, touch, { x: axis === 'y' ? node.x : x, y: axis === 'x' ? node.y : y });
    onMove?.(touch);
  };
  const lift = (touch: Touch) => {
    if (isCarried) onDrop?.(touch);
    else putBack(node, touch);
    onEnd?.(touch);
  };
  const guarded = (hear: (touch: Touch) => void) => (touch: Touch) => void (when(touch) && hear(touch));
  node.on('start', guarded(start), owner);
  node.on('move', move, owner);
  node.on('lift', guarded(lift), owner);
}

/** Where things stood when the level began, to go back to. */
export class Homes {
  private readonly places = new Map<Node, Point>();

  constructor(nodes: readonly Node[]) {
    for (const node of nodes) this.places.set(node, node.position);
  }

  of(node: Node): Point {
    return this.places.get(node) ?? node.position;
  }

  /** Sends a node home within some seconds. */
  send(node: Node, seconds = 0.1, easing: Easing = 'linear'): Tween {
    return glide(node, this.of(node), seconds, easing);
  }
}
