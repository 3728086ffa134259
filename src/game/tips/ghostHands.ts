import { isKept, tiedTo } from '../../component/gesture';
import {
  add,
  DeadEnd,
  distance,
  Hands,
  instantiate,
  Label,
  Node,
  type NodeValues,
  type Picture,
  type Place,
  type Point,
  Scratch,
  Sprite,
  scaled,
  subtract,
} from '../../engine';
import { LooseThings } from './looseThings';
import type { StillCopy } from './stillCopy';
import { isOnScreen, Strays, within } from './strays';
import { Traces } from './traces';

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
    if (++steps > MOST_STEPS) throw new DeadEnd('This never ends on a picture.');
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
  /** The way from where the answer takes a thing to where this hand does. */
  grip: Point;
}

/** What is brought so near to where it lies needs no hand. */
const NEAR = 20;

/** The name with which a place in the answer begins. */
function nameIn(place: Place): string | null {
  if (typeof place === 'string') return place;
  return !(place instanceof Node) && 'on' in place ? place.on : null;
}

/** Turns a wheel by as much as a finger goes round its middle. */
function turn(wheel: Node, from: Point, into: Point): void {
  const middle = wheel.worldPosition;
  const [before, now] = [from, into].map(({ x, y }) => Math.atan2(y - middle.y, x - middle.x));
  wheel.angle += ((now - before) * 180) / Math.PI;
}

/** The same hands that play a level, drawn over a picture of it: what they take hold of goes with them. */
export class GhostHands extends Hands {
  private readonly ghosts = new Map<number, Ghost>();
  private readonly traces: Traces;
  private readonly loose: LooseThings;
  /** Where a second hand comes from: the other side. */
  private readonly aside: NodeValues;
  /** Seconds since a hand did something. */
  private rested = 0;
  private hasTouched = false;
  /** The fingers whose part is done already. */
  private readonly idle = new Set<number>();
  /** What the next finger takes. */
  private named: Node | null = null;
  /** Whether a hand carries what it touches: not in a swipe, nor where a bare finger rubs. */
  private carries = true;
  private readonly strays: Strays;

  constructor(
    private readonly scene: StillCopy,
    private readonly hand: Node,
    private readonly pace: Pace,
  ) {
    super(scene.root);
    this.traces = new Traces(scene);
    this.loose = new LooseThings(scene, this.traces.pen?.node ?? null);
    this.aside = { x: -hand.x, y: hand.y, scale: 1 };
    this.strays = new Strays(scene, this.loose);
  }

  protected override wanted(place: Place): Point {
    return super.wanted(place instanceof Node ? this.scene.copyOf(place) : place);
  }

  /** Also beyond the edge: what lies there by half is taken by its other half. */
  override at(place: Place): Point {
    return this.wanted(place);
  }

  /** What a place in the answer is named after. */
  private thingOf(place: Place): Node | null {
    if (place instanceof Node) return this.scene.copyOf(place);
    const name = nameIn(place);
    return name ? this.find(name) : null;
  }

  /** Whoever buys a hint in the middle has done some of it: what was there at first and is gone was taken. */
  private isDone(place: Place): boolean {
    const name = nameIn(place);
    if (name && !this.seek(name)) return true;
    const original = this.scene.originalOf(this.thingOf(place) ?? this.root);
    return !!original && !!this.scene.beginning?.isOver(original);
  }

  override async stroke(places: readonly Place[], seconds: number): Promise<void> {
    if ([places[0], places[places.length - 1]].some((place) => this.isDone(place))) return;
    const thing = this.thingOf(places[0]);
    const held = this.carries && thing && this.loose.of(thing, this.at(places[0]));
    let way = places;
    if (held && places.length === 2) {
      const from = this.at(places[0]);
      // A goal that is told from the thing itself means the place where that lay at first.
      const isOwn = nameIn(places[0]) !== null && nameIn(places[0]) === nameIn(places[1]);
      const into = isOwn ? add(this.at(places[1]), this.strays.wayHome(held)) : this.at(places[1]);
      this.strays.lookAhead(held, subtract(into, from));
      if (distance(from, into) < NEAR && this.strays.settle(held)) return;
      way = [places[0], this.root.toLocal(into)];
    }
    this.named = thing;
    await super.stroke(way, seconds);
  }

  override async swipe(from: Place, way: Point, seconds: number): Promise<void> {
    this.carries = false;
    await super.swipe(from, way, seconds);
    this.carries = true;
  }

  override async wipe(
    picture: Node,
    places: readonly Place[],
    seconds: number,
    tip = { x: 0, y: 0 },
  ): Promise<void> {
    this.reveal(picture);
    this.traces.wipe(this.scene.copyOf(picture).getComponentInChildren(Scratch), tip);
    // Without a tool a finger rubs at the picture itself.
    this.carries = this.thingOf(places[0]) !== this.scene.copyOf(picture);
    await super.wipe(picture, places, seconds);
    this.carries = true;
    this.traces.wipe(null);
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
    const meant = this.at(place);
    const named = this.named ?? this.thingOf(place);
    this.named = null;
    const point = named ? this.strays.spotOn(named, meant) : meant;
    if (!isOnScreen(point)) throw new DeadEnd('This is beyond the picture.');
    await this.pace.glide(ghost.node, ghost.node.parent!.toLocal(point), GLIDE);
    const held = this.carries ? ((named && this.loose.of(named, point)) ?? this.loose.at(point)) : null;
    if (held) this.strays.take(held);
    if (held && isKept(this.scene.originalOf(held)))
      throw new DeadEnd(`The rules keep "${held.name}" there.`);
    Object.assign(ghost, { point, held, grip: subtract(point, meant) });
    this.traces.begin(point);
    await this.pace.glide(ghost.node, { scale: 0.82 }, PRESS);
  }

  override async move(place: Place, finger = 0): Promise<void> {
    if (this.idle.has(finger)) return;
    const ghost = this.ghostOf(finger);
    const point = within(add(this.at(place), ghost.grip));
    const { held } = ghost;
    if (held && this.loose.isWheel(held)) turn(held, ghost.point, point);
    else if (held) {
      const way = subtract(point, ghost.point);
      this.shift(held, way);
      for (const [other, goes] of tiedTo(this.scene.originalOf(held) ?? held)) {
        const copy = this.scene.copyOf(other);
        if (typeof goes === 'number') this.shift(copy, scaled(way, goes));
        else copy.put(goes(held));
      }
    }
    this.traces.leave(ghost.point, point, !!held);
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
    if (this.hasTouched || !holds()) throw new DeadEnd('This has to be seen in motion.');
  }

  override async changes(thing: Node, values: NodeValues, into?: Node): Promise<void> {
    const copy = this.scene.copyOf(thing);
    // What the rules move away is in nobody's way.
    if ('x' in values) this.strays.settle(copy);
    if (values.opacity) this.reveal(copy);
    if (into) copy.reparent(this.scene.copyOf(into));
    await this.pace.glide(copy, values, CHANGE);
  }

  override writes(label: Node, text: string): void {
    this.scene.copyOf(label).get(Label).string = text;
  }

  override shows(name: string, picture: Picture): void {
    const sprite = this.seek(name)?.get(Sprite);
    if (sprite) sprite.frame = picture;
  }

  /** A thing that only comes in the course of play is there when a hand wants it. */
  private reveal(place: Place): void {
    let thing = this.thingOf(place);
    for (; thing && thing !== this.root; thing = thing.parent) {
      thing.active = true;
      thing.opacity ||= 255;
      thing.scale ||= 1;
    }
  }

  /** What the player has left in their way so far. */
  get inTheWay(): Node[] {
    return [...this.strays.inTheWay].map((thing) => this.scene.originalOf(thing)!);
  }

  /** How many hands it took so far. */
  get count(): number {
    return this.ghosts.size;
  }

  private ghostOf(finger: number): Ghost {
    const known = this.ghosts.get(finger);
    if (known) return known;
    const node = finger === 0 ? this.hand : this.hand.parent!.add(instantiate(this.hand)).put(this.aside);
    const ghost: Ghost = { node, point: node.worldPosition, held: null, grip: { x: 0, y: 0 } };
    this.ghosts.set(finger, ghost);
    return ghost;
  }

  /** Moves a thing by a way in the world. */
  private shift(thing: Node, way: Point): void {
    thing.worldPosition = add(thing.worldPosition, way);
  }
}
