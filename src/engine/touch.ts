import { changes } from './changes';
import type { Component } from './component';
import { guarded } from './errors';
import type { Point } from './geometry';
import { contains, intersection, subtract } from './geometry';
import type { Node } from './node';
import { screen } from './screen';
import { secondTap } from './secondTap';
import { isNear, seenAt, showsAtAll } from './sight';
import { type FingerInput, holdsPhone, isStill, turns } from './turns';

export type TouchKind = 'start' | 'move' | 'end' | 'cancel';

/** What nodes listen to. A lift is a finger that is gone, on the node or elsewhere: an end or a cancel. */
export type HeardKind = TouchKind | 'lift';

export const kindsIn = (heard: HeardKind): readonly TouchKind[] =>
  heard === 'lift' ? ['end', 'cancel'] : [heard];

/** A finger's event. Places are in world units, y up. It stays as it is after the call. */
export interface Touch {
  id: number;
  kind: TouchKind;
  location: Point;
  startLocation: Point;
  previousLocation: Point;
  /** The way since this finger's last event. */
  delta: Point;
  /** All fingers that play, in order of arrival; a last event also lists its own. */
  touches: readonly { id: number; location: Point }[];
  /** The node that took the finger. */
  target: Node;
  /** The node whose listener runs. */
  currentTarget: Node;
  stopPropagation(): void;
}

/** What a component adds to its node's dealings with touches. */
export interface TouchParts {
  /** A button: hears the touch after the node's own listeners. */
  button?: { hear(touch: Touch): void; isInteractable: boolean };
  /** Stops every touch here. */
  blocks?: boolean;
  /** A list that follows drags on anything inside it. */
  scroller?: Scroller;
  /** Touches outside of it miss all that lies below. */
  clips?: (worldPoint: Point) => boolean;
  /** What the node takes touches by, in place of its rectangle. */
  outline?: (worldPoint: Point) => boolean;
}

interface Scroller {
  /** Whether the list keeps this finger for itself from the start, as it was still coasting. */
  grab(touch: Touch): boolean;
  /** Whether the drag has gone so far that it is the list's. */
  drag(touch: Touch): boolean;
  release(touch: Touch): void;
  /** A mouse wheel was turned over the list. */
  roll(way: Point): void;
}

interface Watcher {
  owner: Component;
  handlers: Partial<Record<HeardKind, (touch: Touch) => void>>;
}

interface Finger {
  id: number;
  /** The playground in which it came down, if any. Only the fingers of one place count together. */
  place: Node | null;
  start: Point;
  previous: Point;
  location: Point;
  /** The nodes that have the finger: all but the last let touches through to the next. */
  takers: Node[];
  /** From here the way up through the ancestors begins. */
  rearMost: Node | null;
  watchers: Watcher[];
  /** A button that was pressed keeps the whole touch from the nodes above it. */
  consumedBy: Node | null;
  scroller: { part: Scroller; node: Node; hasTaken: boolean } | null;
  /** How many fingers had ever come down when this one came, and when it went. */
  arrival: number;
  leaving: number;
}

interface Input extends FingerInput {
  at: number;
}

let inputs: Input[] = [];
let fingers: Finger[] = [];
let liftedNow: Finger[] = [];
let watchers: Watcher[] = [];
let arrivals = 0;
const fingerHearers: (() => void)[] = [];
let scene: Node | null = null;

export const touch = {
  /** Grows with all that rules change, and all that they let move, while they hear of a finger. */
  changed: 0,

  /** What a screen or a test puts in: heard in the next step, or in that of its time stamp. */
  input(kind: TouchKind, id: number, point: Point, at = 0): void {
    inputs.push({ kind, id, point, at });
    if (kind === 'start') for (const hear of fingerHearers) hear();
  },

  /** How many fingers have come down so far. */
  get arrivals(): number {
    return arrivals;
  },

  /** Hears of every finger that comes down on the game, also while that stands still. */
  onFinger(hear: () => void): void {
    fingerHearers.push(hear);
  },

  /** Forgets the fingers that have come down and that no node has heard of yet. */
  forgetNew(): void {
    inputs = inputs.filter(({ kind }) => kind !== 'start');
  },

  /**
   * Hears touches anywhere on the screen before the nodes do, whatever takes them.
   * Not heard are fingers that went down before, while the owner was off, or on something that blocks in front of it.
   */
  watch(owner: Component, handlers: Watcher['handlers']): () => void {
    const watcher = { owner, handlers };
    watchers = [...watchers.filter((other) => other.owner.isValid), watcher];
    return () => {
      watchers = watchers.filter((other) => other !== watcher);
    };
  },

  /** In the next step, one cancel to every finger held inside, and nothing more of those fingers. */
  cancelHeld(subtree: Node): void {
    const inside = (node: Node) => node.isInside(subtree);
    for (const finger of fingers) {
      if (finger.takers.some(inside) || finger.watchers.some((watcher) => inside(watcher.owner.node))) {
        touch.input('cancel', finger.id, finger.location);
      }
    }
  },

  /** Turns the wheel of a mouse. Beside all lists the one in front follows it. */
  roll(point: Point, way: Point): void {
    const list = scrollerOf(takersAt(point).at(-1))?.part ?? frontScroller(point);
    list?.roll(way);
  },

  get watcherCount(): number {
    return watchers.filter((watcher) => watcher.owner.isValid).length;
  },

  /** The front-most node that would take a new finger at a point. */
  takerAt(point: Point): Node | null {
    return takersAt(point)[0] ?? null;
  },

  /** Whose nodes are touched. */
  useScene(next: Node | null): void {
    scene = next;
  },

  /** Another page or level has come: the second tap of the finger that has led there isn't meant for it. */
  changePage: secondTap.expect,

  /** Hands the inputs up to a time stamp to the nodes; a finger's moves are summed. */
  dispatch(until = Number.POSITIVE_INFINITY): void {
    const due = inputs.filter((input) => input.at <= until);
    inputs = inputs.filter((input) => input.at > until);
    liftedNow = [];
    const moves = new Map<number, Point>();
    const flush = (id: number) => {
      const point = moves.get(id);
      moves.delete(id);
      if (point) moved(id, point);
    };
    const hear = ({ kind, id, point }: FingerInput) => {
      if (kind === 'move') {
        moves.set(id, point);
        return;
      }
      flush(id);
      if (kind === 'start') wentDown(id, point);
      else lifted(id, point, kind === 'cancel');
    };
    const before = changes.count;
    for (const input of due) {
      const isMeant = input.kind !== 'start' || !secondTap.isAt(input.point);
      if (isMeant) turns.letThrough(input, touch.takerAt).forEach(hear);
    }
    for (const id of [...moves.keys()]) flush(id);
    touch.changed += changes.count - before;
  },

  clear(): void {
    inputs = [];
    fingers = [];
    watchers = [];
    turns.useIn(null);
  },
};

// ---- A finger's life -----------------------------------------------------------------------------------

function wentDown(id: number, point: Point): void {
  if (fingers.some((finger) => finger.id === id)) lifted(id, point, true);
  const takers = takersAt(point);
  const finger: Finger = {
    id,
    place: turns.placeOf(takers[0] ?? null),
    start: point,
    previous: point,
    location: point,
    takers,
    rearMost: takers[takers.length - 1] ?? null,
    watchers: watchers.filter((watcher) => hears(watcher, point)),
    consumedBy: null,
    scroller: scrollerOf(takers[takers.length - 1]),
    arrival: ++arrivals,
    leaving: Number.POSITIVE_INFINITY,
  };
  fingers.push(finger);
  secondTap.hear(point);
  tellWatchers(finger, 'start');
  if (finger.scroller?.part.grab(eventFor(finger, 'start', finger.scroller.node))) {
    finger.scroller.hasTaken = true;
    finger.takers = [];
  }
  tellTakers(finger, () => 'start');
}

function moved(id: number, point: Point): void {
  const finger = fingers.find((other) => other.id === id);
  if (!finger || (finger.location.x === point.x && finger.location.y === point.y)) return;
  finger.previous = finger.location;
  finger.location = point;
  tellWatchers(finger, 'move');
  const { scroller } = finger;
  if (scroller?.node.activeInHierarchy && scroller.part.drag(eventFor(finger, 'move', scroller.node))) {
    if (!scroller.hasTaken) tellTakers(finger, () => 'cancel');
    scroller.hasTaken = true;
    finger.takers = [];
  }
  tellTakers(finger, () => 'move');
}

function lifted(id: number, point: Point, isBroken: boolean): void {
  const finger = fingers.find((other) => other.id === id);
  if (!finger) return;
  finger.previous = finger.location;
  finger.location = point;
  fingers = fingers.filter((other) => other !== finger);
  finger.leaving = arrivals;
  liftedNow.push(finger);
  tellWatchers(finger, isBroken ? 'cancel' : 'end');
  if (finger.scroller?.node.activeInHierarchy) {
    finger.scroller.part.release(eventFor(finger, 'end', finger.scroller.node));
  }
  // Whoever slips off an edge while tapping has meant the thing all the same.
  const isTap = isStill(finger.start, point);
  const isStillOn = (taker: Node) =>
    isTap || taker.holds(point) || isOn(taker, point) || seenAt(point, taker) !== null;
  tellTakers(finger, (taker) => (!isBroken && isStillOn(taker) ? 'end' : 'cancel'));
}

// ---- Who gets it ---------------------------------------------------------------------------------------

function takes(node: Node): boolean {
  const { button, blocks, scroller } = node.touchParts;
  return Boolean(node.touchListeners || button || blocks || scroller);
}

const isOn = (node: Node, point: Point): boolean =>
  node.touchParts.outline ? node.touchParts.outline(point) : node.holds(point);

/** The front-most taker and, behind those that let touches through, the next ones. */
function takersAt(point: Point): Node[] {
  const found: Node[] = [];
  if (!scene) return found;
  search(
    scene,
    point,
    (node) => takes(node) && isOn(node, point) && found.push(node) > 0 && !node.passThrough,
  );
  const last = found[found.length - 1];
  const shown = shownTaker(point, last);
  return shown && !found.includes(shown) ? [...found.slice(0, -1), shown] : found;
}

/**
 * A finger takes what one sees under it. Where a thing has its rectangle, but only an empty corner of its picture,
 * it leaves the finger to whatever shows there; but not to the ground on which it lies: there the finger has just missed it.
 */
function shownTaker(point: Point, taker: Node | undefined): Node | null {
  if (taker?.touchParts.blocks) return null;
  const seen = seenAt(point, scene!);
  let shown = seen;
  while (shown && !takes(shown)) shown = shown.parent;
  if (!shown || !taker || shown === taker) return shown;
  if (taker.isInside(shown) || liesOn(taker, shown)) return null;
  let front: Node | null = null;
  search(scene!, point, (node) => {
    if (node === taker || node === seen) front = node;
    return front !== null;
  });
  // In front, a place without a picture has the finger, and a gap that is smaller than a fingertip is none.
  const isOwn = Boolean(taker.touchParts.outline) || !showsAtAll(taker) || isNear(point, taker);
  return front === taker && isOwn ? null : shown;
}

/** What hangs over the edge of the screen lies on the ground with the rest. */
function liesOn(thing: Node, ground: Node): boolean {
  const seen = intersection(thing.worldBox(), { x: 0, y: 0, width: screen.width, height: screen.height });
  return seen !== null && contains(ground.worldBox(), seen);
}

/** Asks nodes from the front to the rear until one says that it is enough. */
function search(node: Node, point: Point, isEnough: (node: Node) => boolean): boolean {
  if (!node.activeInHierarchy) return false;
  const { clips } = node.touchParts;
  if (!clips || clips(point)) {
    const children = node.drawOrder;
    for (let index = children.length - 1; index >= 0; index--) {
      if (search(children[index], point, isEnough)) return true;
    }
  }
  return isEnough(node);
}

function scrollerOf(taker: Node | undefined): Finger['scroller'] {
  for (let node: Node | null = taker ?? null; node; node = node.parent) {
    const part = node.touchParts.scroller;
    if (part) return { part, node, hasTaken: false };
  }
  return null;
}

function frontScroller(point: Point): Scroller | undefined {
  let front: Scroller | undefined;
  const isEnough = ({ touchParts: { scroller, blocks } }: Node) => {
    front = scroller;
    return Boolean(scroller || blocks);
  };
  if (scene) search(scene, point, isEnough);
  return front;
}

/** A watcher hears a new finger unless it is off or something in front of it blocks the place. */
function hears({ owner }: Watcher, point: Point): boolean {
  if (!owner.isRunning || !scene) return false;
  let isBlocked = false;
  search(scene, point, (node) => {
    if (node === owner.node) return true;
    isBlocked = Boolean(node.touchParts.blocks) && node.holds(point) && !owner.node.isInside(node);
    return isBlocked;
  });
  return !isBlocked;
}

// ---- Telling -------------------------------------------------------------------------------------------

function eventFor(finger: Finger, kind: TouchKind, target: Node): Touch & { isStopped: boolean } {
  // A last event also lists its own finger, and those lifted in this step that had been down with it.
  const isLast = kind === 'end' || kind === 'cancel';
  const lifted = isLast
    ? liftedNow.filter((other) => other === finger || finger.arrival <= other.leaving)
    : [];
  // Who plays hears of no finger on the bars, nor of one from before a restart, and nobody of a thumb that holds the phone.
  const all = [...new Set([...fingers, ...lifted])]
    .filter((other) => other === finger || (other.place === finger.place && !holdsPhone(other)))
    .sort((a, b) => a.arrival - b.arrival);
  return {
    id: finger.id,
    kind,
    location: finger.location,
    startLocation: finger.start,
    previousLocation: finger.previous,
    delta: subtract(finger.location, finger.previous),
    touches: all.map(({ id, location }) => ({ id, location })),
    target,
    currentTarget: target,
    isStopped: false,
    stopPropagation() {
      this.isStopped = true;
    },
  };
}

function tellWatchers(finger: Finger, kind: TouchKind): void {
  for (const { owner, handlers } of finger.watchers) {
    const handler = handlers[kind] ?? (kind === 'end' || kind === 'cancel' ? handlers.lift : undefined);
    if (!handler || !owner.isRunning) continue;
    guarded(() => handler.call(owner, eventFor(finger, kind, owner.node)), `touch ${kind}`, owner);
  }
}

function tellTakers(finger: Finger, kindFor: (taker: Node) => TouchKind): void {
  // Who was hidden, destroyed or lost its listeners has lost the finger for good, and hears that.
  const isThere = (taker: Node) => taker.activeInHierarchy && takes(taker);
  const lost = finger.takers.filter((taker) => !isThere(taker));
  finger.takers = finger.takers.filter(isThere);
  for (const taker of lost) tellTaker(finger, taker, 'cancel');
  for (const taker of finger.takers) tellTaker(finger, taker, kindFor(taker));
}

function tellTaker(finger: Finger, taker: Node, kind: TouchKind): void {
  const event = eventFor(finger, kind, taker);
  if (taker === finger.rearMost) bubble(finger, event);
  else tell(finger, taker, event);
}

/** From the taker up through its ancestors, as they were when the event began. */
function bubble(finger: Finger, event: Touch & { isStopped: boolean }): void {
  const path: Node[] = [];
  for (let node: Node | null = event.target; node; node = node.parent) path.push(node);
  const top = path[path.length - 1];
  for (const node of path) {
    const hasMovedAway = event.target.isInside(top) && !event.target.isInside(node);
    if (hasMovedAway) continue;
    tell(finger, node, event);
    if (event.isStopped || finger.consumedBy === node || node.touchParts.blocks) return;
  }
}

function tell(finger: Finger, node: Node, event: Touch): void {
  event.currentTarget = node;
  node.touchListeners?.call(event.kind, [event], (call, owner) =>
    guarded(call, `touch ${event.kind}`, owner ?? node),
  );
  const { button } = node.touchParts;
  if (!button) return;
  if (event.kind === 'start' && button.isInteractable) finger.consumedBy = node;
  button.hear(event);
}
