import { type Easing, type Node, type Point, type Touch, type Tween, to, tween } from '../../engine';
import { isTap } from './swipe';

/** What glides somewhere by itself. */
const gliding = new WeakMap<Node, Tween>();

/** Lets a node glide to a place, unless a finger takes it again on its way. */
export function glide(node: Node, place: Point, seconds: number, easing: Easing = 'linear'): Tween {
  gliding.get(node)?.stop();
  const way = tween(node, to(seconds, place, easing));
  gliding.set(node, way);
  return way;
}

/** Ends a node's glide: the finger is stronger. */
export const keep = (node: Node): void => gliding.get(node)?.stop();

/** Moves a node with the finger. */
export function follow(node: Node, { delta }: Touch): void {
  node.x += delta.x;
  node.y += delta.y;
}

/** Beyond the number of pieces in any scene. */
const FRONT = 100;

export interface DragOptions {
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
  let lay: Point | null = null;
  let isCarried = false;
  const start = (touch: Touch) => {
    lay = null;
    isCarried = false;
    onStart?.(touch);
  };
  const move = (touch: Touch) => {
    if (!when(touch)) return;
    lay ??= node.position;
    isCarried ||= isFine || !isTap(touch);
    if (isRaised) node.setSiblingIndex(FRONT);
    if (axis !== 'y') node.x = Math.min(right, Math.max(left, node.x + touch.delta.x / scale));
    if (axis !== 'x') node.y = Math.min(top, Math.max(bottom, node.y + touch.delta.y / scale));
    onMove?.(touch);
  };
  const lift = (touch: Touch) => {
    if (isCarried) onDrop?.(touch);
    else if (lay) node.position = lay;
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
