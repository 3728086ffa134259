import { inkOf, isPen, isPiece, isScrolled } from '../../component/gesture';
import { SearchGlass } from '../../component/search-glass';
import {
  add,
  Component,
  Drawing,
  distance,
  Hands,
  instantiate,
  Node,
  type NodeValues,
  type Place,
  type Point,
  PolygonCollider,
  Scratch,
  scaled,
  subtract,
} from '../../engine';
import type { StillCopy } from './stillCopy';

/** Everything takes so much longer than a player needs, to be followed by eye. */
const SLOWNESS = 2.2;
const STEP = 1 / 60;
/** Seconds in which a hand comes from one place to the next. */
const GLIDE = 0.5;
const PRESS = 0.13;
/** Seconds in which something else changes. */
const CHANGE = 0.3;
/** A hand that rests for so many seconds has shown it: nothing comes of it on a picture. */
const RESTS = 1;
/** How far a hand wipes to each side. */
const BROAD = 50;
/** What is larger is ground, and stays when a finger moves over it. */
const LARGEST = 0.35 * 750 * 1334;

/** How the hands take their time. */
export interface Pace {
  glide(hand: Node, values: Partial<Node>, seconds: number): Promise<unknown>;
  pause(seconds: number): Promise<void>;
}

/** More steps than any answer has: what goes on for longer waits for something that a picture never does. */
const MOST_STEPS = 3000;

/** No time at all: to find out whether an answer can be shown. */
export function rehearsal(): Pace {
  let steps = 0;
  const pause = async () => {
    if (++steps > MOST_STEPS) throw new Error('This never ends on a picture.');
  };
  return {
    pause,
    glide(hand, values) {
      hand.put(values);
      return pause();
    },
  };
}

/** A drawn hand: where it is, and what it holds. */
interface Ghost {
  node: Node;
  point: Point;
  held: Node | null;
}

/** The same hands that play a level, drawn over a picture of it: what they take hold of goes with them. */
export class GhostHands extends Hands {
  private readonly ghosts = new Map<number, Ghost>();
  private readonly pen: Drawing | null;
  /** Where a second hand comes from: the other side. */
  private readonly aside: NodeValues;
  /** The picture that the present stroke wipes off, or lays free. */
  private rubbed: Scratch | null = null;
  /** Seconds since a hand did something. */
  private rested = 0;
  private hasTouched = false;
  /** The fingers whose part is done already. */
  private readonly idle = new Set<number>();

  constructor(
    private readonly scene: StillCopy,
    private readonly hand: Node,
    private readonly pace: Pace,
  ) {
    super(scene.root);
    this.pen = this.findPen(scene.root);
    this.aside = { x: -hand.x, y: hand.y, scale: 1 };
  }

  protected override wanted(place: Place): Point {
    return super.wanted(place instanceof Node ? this.scene.copyOf(place) : place);
  }

  /** What a place in the answer is named after. */
  private thingOf(place: Place): Node | null {
    if (place instanceof Node) return this.scene.copyOf(place);
    const name = typeof place === 'string' ? place : 'on' in place && place.on;
    return name ? this.find(name) : null;
  }

  /** Whoever buys a hint in the middle has done some of it: what was there at first and is gone was taken. */
  private isDone(place: Place): boolean {
    const original = this.scene.originalOf(this.thingOf(place) ?? this.root);
    return !!original && !!this.scene.beginning?.isOver(original);
  }

  override async stroke(places: readonly Place[], seconds: number): Promise<void> {
    if (!this.isDone(places[0])) await super.stroke(places, seconds);
  }

  override async rub(picture: Node, places: readonly Place[], seconds: number): Promise<void> {
    this.rubbed = this.scene.copyOf(picture).getComponent(Scratch);
    await super.rub(picture, places, seconds);
    this.rubbed = null;
  }

  override async down(place: Place, finger = 0): Promise<void> {
    if (this.isDone(place)) {
      this.idle.add(finger);
      return;
    }
    const ghost = this.ghostOf(finger);
    this.rested = 0;
    this.hasTouched = true;
    this.reveal(place);
    const point = this.at(place);
    if (distance(point, this.wanted(place)) > 0) throw new Error('This is beyond the picture.');
    await this.pace.glide(ghost.node, ghost.node.parent!.toLocal(point), GLIDE);
    Object.assign(ghost, { point, held: this.thingAt(point) });
    if (this.pen) Object.assign(this.pen, this.inkAt(point));
    await this.pace.glide(ghost.node, { scale: 0.82 }, PRESS);
  }

  override async move(place: Place, finger = 0): Promise<void> {
    if (this.idle.has(finger)) return;
    const ghost = this.ghostOf(finger);
    const point = this.at(place);
    const { held } = ghost;
    if (held) {
      const way = subtract(point, ghost.point);
      this.shift(held, way);
      // What is seen through a glass doesn't move with it.
      const glass = this.scene.originalOf(held)?.getComponent(SearchGlass);
      for (const layer of glass?.seen ?? []) this.shift(this.scene.copyOf(layer), scaled(way, -1));
      for (const part of glass?.rim ?? []) this.shift(this.scene.copyOf(part), way);
    } else this.trace(ghost.point, point);
    this.wipe(ghost.point, point);
    ghost.point = point;
    ghost.node.worldPosition = point;
    this.rested = 0;
    await this.wait(0);
  }

  override async up(finger = 0): Promise<void> {
    if (this.idle.delete(finger)) return;
    const ghost = this.ghostOf(finger);
    ghost.held = null;
    this.rested = 0;
    await this.pace.glide(ghost.node, { scale: 1 }, PRESS);
  }

  override wait(seconds: number): Promise<void> {
    const rest = Math.min(Math.max(seconds, STEP), RESTS - this.rested);
    this.rested += rest;
    return this.pace.pause(rest * SLOWNESS);
  }

  /** A picture never changes by itself: what doesn't hold now never will, nor does it tell what came of a touch. */
  override async until(holds: () => boolean): Promise<void> {
    if (this.hasTouched || !holds()) throw new Error('This has to be seen in motion.');
  }

  override async changes(thing: Node, values: NodeValues, into?: Node): Promise<void> {
    const copy = this.scene.copyOf(thing);
    if (into) copy.reparent(this.scene.copyOf(into));
    await this.pace.glide(copy, values, CHANGE);
  }

  /** The pen of the level, if it has one. */
  private findPen(node: Node): Drawing | null {
    const original = this.scene.originalOf(node);
    if (original && isPen(original))
      return node.getComponent(Drawing) ?? node.addComponent(Drawing, { lineWidth: 14 });
    for (const child of node.children) {
      const found = this.findPen(child);
      if (found) return found;
    }
    return null;
  }

  private trace(from: Point, into: Point): void {
    const { pen } = this;
    if (!pen) return;
    const [a, b] = [from, into].map((point) => pen.node.toLocal(point));
    pen.moveTo(a.x, a.y);
    pen.lineTo(b.x, b.y);
    pen.stroke();
  }

  private inkAt(start: Point): Partial<Drawing> | undefined {
    const original = this.pen && this.scene.originalOf(this.pen.node);
    return (original && inkOf(original))?.(start);
  }

  private wipe(from: Point, into: Point): void {
    const { rubbed } = this;
    rubbed?.dab(rubbed.node.toLocal(from), BROAD, rubbed.node.toLocal(into));
  }

  /** A thing that only comes in the course of play is there when a hand wants it. */
  private reveal(place: Place): void {
    let thing = this.thingOf(place);
    for (; thing && thing !== this.root; thing = thing.parent) thing.active = true;
  }

  /** How many hands it took so far. */
  get count(): number {
    return this.ghosts.size;
  }

  private ghostOf(finger: number): Ghost {
    const known = this.ghosts.get(finger);
    if (known) return known;
    const node = finger === 0 ? this.hand : this.hand.parent!.add(instantiate(this.hand)).put(this.aside);
    const ghost: Ghost = { node, point: node.worldPosition, held: null };
    this.ghosts.set(finger, ghost);
    return ghost;
  }

  /** Moves a thing by a way in the world. */
  private shift(thing: Node, way: Point): void {
    thing.worldPosition = add(thing.worldPosition, way);
  }

  /** The front-most thing at a point that the live level lets a finger drag: by itself, or by what it holds. */
  private thingAt(point: Point): Node | null {
    let isMet = false;
    const search = (node: Node): Node | null => {
      if (!node.active || node.touchParts.clips?.(point) === false) return null;
      const isMetBefore = isMet;
      isMet = node.holds(point);
      for (const child of [...node.drawOrder].reverse()) {
        const found = search(child);
        if (found) return found;
      }
      if (isMet && this.isLoose(node, point)) return node;
      isMet ||= isMetBefore;
      return null;
    };
    return search(this.root);
  }

  private isLoose(node: Node, point: Point): boolean {
    const original = this.scene.originalOf(node);
    // What an answer has put into the picture is carried as a whole.
    if (!original) return this.scene.originalOf(node.parent!) !== null;
    // What hangs on a pen is joined, not carried.
    if (this.pen && node.isInside(this.pen.node)) return false;
    // Where nothing is seen, a finger pulls at something else.
    if (!node.getComponentInChildren(Component)) return false;
    const { width, height } = node.width > 0 ? node : node.worldBox();
    if (width * height >= LARGEST && !isScrolled(original)) return false;
    const spot = original.toWorld(node.toLocal(point));
    if (original.touchListeners?.has('move')) return original.touchParts.outline?.(spot) ?? true;
    return isPiece(original) && (original.getComponent(PolygonCollider)?.holds(spot) ?? true);
  }
}
