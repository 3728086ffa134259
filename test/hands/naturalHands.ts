import { isBackdrop } from '../../src/component/gesture';
import { distance, Hands, length, Node, type Place, type Point, screen, touch } from '../../src/engine';
import { areAlike, isGround, near, pictureOf, seenAt, spotOn, wholeOf } from './sight';

/** In what hands differ from the recorded ones. */
export const TRAITS = ['take', 'drop', 'speed', 'wobble', 'fingers', 'thumb'] as const;
export type Trait = (typeof TRAITS)[number];

/** How far from the recorded point people still mean the same, in units. */
const REACH = 100;
/** Who taps a thing means the whole thing. */
const WHOLE = 200;
/** A piece that goes into a place of its own shape is put there with more care. */
const FIT = 25;
/** Nobody puts a piece down more exactly. */
const HAIR = 5;
/** Beside a point where there is nothing to see; on the ground; and for who draws or cuts, and looks where the line goes. */
const [AIR, GROUND, LINE] = [15, 30, 10];
/** Through a glass one sees when a thing is in its middle. */
const LENS = 15;
const WOBBLE = 8;
/** So far a thumb slips or rolls as it taps. */
const SLIP = 18;
/** A swipe that is longer cuts something: one looks where it goes. */
const CUT = 300;
/** Hands are between so many times as fast as the recorded ones. */
const [SLOWEST, QUICKEST] = [0.6, 2];
/** The thumb that holds the phone, and a finger that comes along with the one that plays. */
const [THUMB, COMPANION] = [98, 99];
/** How far from the side of the screen the thumb lies. */
const RIM = 12;

/** What a hand has touched: a picture, and where on it. */
export interface Mark {
  path: string;
  local: Point;
}

interface Aim {
  seen: Node | null;
  spot: Point;
  isOnGround: boolean;
}

/**
 * Hands that do what an answer says as people would: not quite there, not quite so fast, not quite straight, and with
 * more than one finger on the glass.
 */
export class NaturalHands extends Hands {
  readonly marks: Mark[] = [];
  /** Something was rubbed: one goes on with that until it is done. */
  hasRubbed = false;

  private readonly pace: number;
  /** The way from where an answer would touch a thing to where this finger does. */
  private readonly grips = new Map<number, Point>();
  /** The fingers that have only pressed so far. */
  private readonly pressing = new Set<number>();

  /** `known`: what the exact hands have touched, and `sounds` the names of all that was heard. */
  constructor(
    root: Node,
    private readonly random: () => number,
    private readonly traits: ReadonlySet<Trait>,
    private readonly known: readonly Mark[] = [],
    private readonly sounds: readonly string[] = [],
    /** Whether a piece that all but fits is pushed until it does. */
    private readonly isPicky = true,
  ) {
    super(root);
    this.pace = traits.has('speed') ? SLOWEST * (QUICKEST / SLOWEST) ** random() : 1;
  }

  // ---- Single fingers ----------------------------------------------------------------------------------

  override async down(place: Place, finger = 0): Promise<void> {
    const point = this.at(place);
    if (!this.traits.has('take')) this.checkReach(place, point);
    const { spot } = this.aimAt('take', place, { reach: () => WHOLE });
    this.grips.set(finger, { x: spot.x - point.x, y: spot.y - point.y });
    this.pressing.add(finger);
    await this.put('start', finger, spot);
  }

  override async move(place: Place, finger = 0): Promise<void> {
    const { x, y } = this.at(place);
    const grip = this.grips.get(finger) ?? { x: 0, y: 0 };
    this.pressing.delete(finger);
    await this.put('move', finger, { x: x + grip.x, y: y + grip.y });
  }

  override async up(finger = 0): Promise<void> {
    const spot = this.fingers.get(finger);
    if (this.pressing.delete(finger) && spot && this.traits.has('wobble'))
      await this.put('move', finger, near(spot, SLIP, this.random));
    await super.up(finger);
  }

  /** Fingers press and pause for times of their own. */
  override wait(seconds: number): Promise<void> {
    if (!this.traits.has('speed') || seconds < 0.04) return super.wait(seconds);
    if (seconds <= 0.1) return super.wait(seconds * (0.7 + 1.3 * this.random()));
    return super.wait(seconds + (this.fingers.size > 0 ? 0 : 0.3 * this.random()));
  }

  private async put(kind: 'start' | 'move', finger: number, point: Point): Promise<void> {
    const place = within(point);
    this.fingers.set(finger, place);
    touch.input(kind, finger, place);
    await super.wait(0);
  }

  // ---- Strokes -----------------------------------------------------------------------------------------

  override async stroke(places: readonly Place[], seconds: number): Promise<void> {
    const points = places.map((place) => this.at(place));
    const stops = points.filter((point, index) => index > 0 && distance(point, points[index - 1]) > 0.01);
    if (stops.length === 1) await this.carry(places[0], places[points.indexOf(stops[0])], seconds);
    else await this.follow(points, seconds);
  }

  override async swipe(from: Place, way: Point, seconds: number): Promise<void> {
    const start = this.at(from);
    const held = touch.takerAt(start);
    const spot =
      held && !isBackdrop(held)
        ? this.aimAt('take', from).spot
        : this.near('take', start, length(way) < CUT ? GROUND : LINE);
    const end = this.at({ x: this.root.toLocal(start).x + way.x, y: this.root.toLocal(start).y + way.y });
    await this.draw([spot, { x: spot.x + end.x - start.x, y: spot.y + end.y - start.y }], seconds);
  }

  /** Along many places: one rubs, or leads something through. */
  private async follow(points: readonly Point[], seconds: number): Promise<void> {
    this.hasRubbed = true;
    const start = this.near('take', points[0], LINE);
    const grip = { x: start.x - points[0].x, y: start.y - points[0].y };
    await this.draw(
      points.map(({ x, y }) => ({ x: x + grip.x, y: y + grip.y })),
      seconds,
    );
  }

  /** Takes a thing somewhere, or draws a line if there is nothing to take. */
  private async carry(from: Place, into: Place, seconds: number): Promise<void> {
    const [start, end] = [this.at(from), this.at(into)];
    const taker = touch.takerAt(start);
    if (!taker || isBackdrop(taker)) {
      await this.draw([this.near('take', start, LINE), this.near('drop', end, LINE)], seconds);
      return;
    }
    if (!this.traits.has('take')) this.checkReach(from, start);
    const take = this.aimAt('take', from);
    const held = take.seen ?? taker;
    const isGlass = isGlassy(taker) || isGlassy(taker.parent!);
    let fits = false;
    const drop = this.aimAt('drop', into, {
      isIgnored: (node) => node === taker,
      ground: isGlass ? LENS : GROUND,
      // Over another loose piece one means the ground below it.
      isLoose: (thing) => thing.isInside(taker.parent!) && touch.takerAt(end)?.parent === taker.parent,
      reach: (place) => {
        fits = areAlike(held, place);
        if (isGlass) return LENS;
        return fits ? FIT : REACH;
      },
    });
    const movers = [take.seen, taker]
      .filter((node) => node !== null)
      .filter((node) => !isBackdrop(node))
      .map((node) => ({ node, stood: node.worldPosition }));
    const grip = { x: take.spot.x - start.x, y: take.spot.y - start.y };
    // One looks at the thing and not at the finger: if it follows, it gets there wherever it was taken.
    const follows = () =>
      movers.some(({ node, stood }) => node.isValid && distance(node.worldPosition, stood) > 3);
    const aim = () => (follows() ? { x: drop.spot.x + grip.x, y: drop.spot.y + grip.y } : drop.spot);
    await this.draw([take.spot, aim], seconds);
    if (this.isPicky && (fits || drop.isOnGround) && this.traits.has('drop'))
      await this.nudge(movers, aim(), drop.spot, end);
  }

  /** Down, along some places, and up. Where the last one lies may turn out on the way. */
  private async draw(places: readonly (Point | (() => Point))[], seconds: number): Promise<void> {
    const at = (index: number): Point => {
      const place = places[index];
      return typeof place === 'function' ? place() : place;
    };
    const bow = this.traits.has('wobble') ? (this.random() * 2 - 1) * WOBBLE : 0;
    const steps = Math.max(2, Math.round((seconds * 60) / (places.length - 1) / this.pace));
    await this.put('start', 0, at(0));
    const friend = this.traits.has('fingers') && this.random() < 0.5 ? at(0) : null;
    if (friend) touch.input('start', COMPANION, within({ x: friend.x + 25, y: friend.y - 25 }));
    let moves = 0;
    for (let index = 1; index < places.length; index++) {
      for (let step = 1; step <= steps; step++) {
        const [from, into, share] = [at(index - 1), at(index), step / steps];
        const isThere = index === places.length - 1 && step === steps;
        const shake = isThere ? 0 : bow * Math.sin(moves++ / 3);
        const [x, y] = [from.x + (into.x - from.x) * share, from.y + (into.y - from.y) * share];
        await this.put('move', 0, { x: x + shake, y: y + shake });
        if (friend) touch.input('move', COMPANION, within({ x: x + 25 + 2 * shake, y: y - 25 }));
      }
    }
    if (friend) touch.input('end', COMPANION, within(friend));
    await this.up();
  }

  /** A piece that all but fits is pushed until it does, if it has stayed where it was let go. */
  private async nudge(
    movers: readonly { node: Node }[],
    last: Point,
    dropped: Point,
    wanted: Point,
  ): Promise<void> {
    const places = movers.map(({ node }) => node.worldPosition);
    const heard = this.sounds.length;
    await super.wait(0.3);
    const hasStayed = movers.every(
      ({ node }, index) => node.activeInHierarchy && distance(node.worldPosition, places[index]) < 2,
    );
    if (!hasStayed || this.sounds.slice(heard - 1).includes('wrong')) return;
    const exact = near(wanted, HAIR, this.random);
    const way = { x: exact.x - dropped.x, y: exact.y - dropped.y };
    await this.put('start', 0, last);
    for (let step = 1; step <= 12; step++)
      await this.put('move', 0, { x: last.x + (way.x * step) / 12, y: last.y + (way.y * step) / 12 });
    await this.up();
  }

  // ---- What is meant -----------------------------------------------------------------------------------

  /** Somewhere on the thing that one sees at a place, or near the place if there is none. */
  private aimAt(
    what: 'take' | 'drop',
    place: Place,
    {
      isIgnored = () => false,
      isLoose = () => false,
      reach = () => REACH,
      ground = what === 'drop' ? GROUND : AIR,
    }: {
      isIgnored?: (node: Node) => boolean;
      isLoose?: (thing: Node) => boolean;
      reach?: (thing: Node) => number;
      /** How near to the place, if there is nothing to see. */
      ground?: number;
    } = {},
  ): Aim {
    const point = this.at(place);
    const named = this.nodeOf(place);
    const isBeside = typeof place === 'object' && 'on' in place && Boolean(place.x || place.y);
    // A named thing is meant also where its middle is covered or a hole.
    const own =
      named && !isIgnored(named) && (seenAt(point, isIgnored, named) ?? (isBeside ? null : pictureOf(named)));
    const part = own ? null : seenAt(point, isIgnored);
    const seen = own ? named : part && wholeOf(part);
    const isOnGround = what === 'drop' && (!seen || isGround(seen) || ((!own || isBeside) && isLoose(seen)));
    if (seen) this.marks.push({ path: seen.path, local: seen.toLocal(point) });
    if (!seen || isOnGround) return { seen, isOnGround, spot: this.near(what, point, ground) };
    const far = Math.min(reach(seen), this.reachOn(seen, point));
    const spot = this.traits.has(what) ? spotOn(seen, point, far, this.random, isIgnored) : point;
    return { seen, isOnGround, spot };
  }

  private near(what: Trait, point: Point, reach: number): Point {
    return this.traits.has(what) ? near(point, reach, this.random) : point;
  }

  private nodeOf(place: Place): Node | null {
    if (place instanceof Node) return place;
    if (typeof place === 'string') return this.find(place);
    return 'on' in place ? this.find(place.on) : null;
  }

  /** Where an answer names several places on one picture, one means the nearest. */
  private reachOn(seen: Node, point: Point): number {
    const others = this.known
      .filter(({ path }) => path === seen.path)
      .map(({ local }) => distance(seen.toWorld(local), point))
      .filter((far) => far > 12);
    return Math.min(WHOLE, ...others.map((far) => far / 4));
  }

  // ---- The thumb that holds the phone ------------------------------------------------------------------

  /** It lies on the edge of the screen, where there is nothing to see; best where a thing takes fingers all the same. */
  async rest(): Promise<void> {
    if (!this.traits.has('thumb')) return;
    const side = this.random() < 0.5 ? RIM : screen.width - RIM;
    const free = [0.45, 0.35, 0.55, 0.25, 0.65]
      .map((share) => ({ x: side, y: share * screen.height }))
      .filter((point) => !seenAt(point));
    const taken = free.find((point) => {
      const taker = touch.takerAt(point);
      return taker && !isBackdrop(taker);
    });
    const place = taken ?? free[0];
    if (place) touch.input('start', THUMB, place);
    await super.wait(0.3);
  }
}

/** Something shows within a part of it alone. */
const isGlassy = (node: Node): boolean => node.children.some(({ touchParts }) => touchParts.clips);

const within = ({ x, y }: Point): Point => ({
  x: Math.min(screen.width, Math.max(0, x)),
  y: Math.min(screen.height, Math.max(0, y)),
});
