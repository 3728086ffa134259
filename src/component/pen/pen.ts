import {
  add,
  audio,
  boxAround,
  Component,
  collisions,
  component,
  Drawing,
  distance,
  distanceToSegment,
  length,
  type Node,
  type Point,
  scaled,
  stopAll,
  subtract,
  type Touch,
  to,
  tween,
} from '../../engine';
import { whoosh } from '../../sound';
import { callPen, callPencil } from '../gesture';

/** A stroke has met a point when it passed this close, unless the point says otherwise. */
const REACH = 40;
/** Less than this is a slip of the finger, not a stroke. */
const SHORTEST = 40;
/** A finger takes the pencil anywhere on it, or this close to its point. */
const GRIP = 70;
/** A pencil is carried at most so many times as far as from where it lay to where it gets. */
const STRAIGHT = 1.2;
/** What a loose pen forgives: a stroke so many times too small or too large. */
const MOST_SCALED = 1.8;
/** Even a large thing that is filled in takes no more squares of this size: a stroke through more of them is a scribble. */
const [SQUARE, MOST_SQUARES] = [80, 35];
/** What the level hears for a stroke that met every point. */
export const Verdict = { Right: 9, Wrong: 0 } as const;

/** A place that the pen has to pass. */
@component('MyPoint')
export class MyPoint extends Component {
  /** The order in which points are passed; equal ones in any order. */
  pointTag = 0;
  /** How close is close enough. */
  reach = REACH;
}

/** Draws what the finger draws, and tells the level at the end of each stroke whether it was the right one. */
@component('MyPen')
export class MyPen extends Component {
  /** Hears the verdict by its script's `onBtn`; unless a scene names it, the nearest node above that has one. */
  level: Node | null = null;
  /** Its point (0, 0) rides on the finger; between strokes it lies where it lay at first. */
  pencil: Node | null = null;
  /** Only a stroke's shape counts: it may be smaller or larger than meant, and lie somewhat off. */
  isLoose = false;
  /** How many units off is still meant. */
  mostOff = 90;

  private stroke: Point[] = [];
  private pencilHome: Point | null = null;
  /** The finger has taken the pencil itself. */
  private isTaken = false;

  override onLoad(): void {
    collisions.runFor(this);
    for (let node = this.node.parent; node && !this.level; node = node.parent) {
      if (listenersOf(node).length > 0) this.level = node;
    }
    this.pencilHome = this.pencil?.position ?? null;
    callPen(this.node);
    if (this.pencil) callPencil(this.node, this.pencil);
    this.node.on('start', this.begin, this);
    this.node.on('move', this.draw, this);
    this.node.on('lift', this.judge, this);
  }

  private get drawing(): Drawing {
    return this.getComponent(Drawing) ?? this.node.addComponent(Drawing, { lineWidth: 14 });
  }

  private begin({ location }: Touch): void {
    // The last stroke may still be fading.
    stopAll(this.node);
    this.drawing.clear();
    this.node.opacity = 255;
    this.stroke = [location];
    const { pencil } = this;
    this.isTaken =
      pencil !== null && (pencil.holds(location) || distance(location, pencil.worldPosition) < GRIP);
    this.hold(location);
  }

  private draw({ location }: Touch): void {
    const [from, into] = [this.stroke[this.stroke.length - 1], location].map((point) =>
      this.node.toLocal(point),
    );
    this.stroke.push(location);
    this.drawing.moveTo(from.x, from.y);
    this.drawing.lineTo(into.x, into.y);
    this.drawing.stroke();
    this.hold(location);
  }

  private hold(place: Point): void {
    if (!this.pencil) return;
    stopAll(this.pencil);
    this.pencil.worldPosition = place;
  }

  private judge(touch: Touch): void {
    if (this.pencil && this.pencilHome) tween(this.pencil, to(0.3, this.pencilHome, 'quadOut'));
    const { stroke, points } = this;
    const isSlip = lengthOf(stroke) < SHORTEST;
    const carried = this.isTaken ? carriedIn(stroke) : 0;
    const isRight =
      !isSlip &&
      !isScribble(stroke) &&
      (passes(stroke, points) ||
        (this.isLoose &&
          // Who has taken the pencil itself draws on the way to the place, too: that doesn't count.
          stroke
            .slice(0, carried + 1)
            .some((_, from) => passes(this.fitted(stroke.slice(from), points), points))));
    if (!isRight) tween(this.node, to(0.6, { opacity: 0 }));
    if (isSlip) return;
    // Nor does one who has but put the pencil down elsewhere: it is heard to go home.
    if (!isRight && carried === stroke.length - 1) {
      audio.playEffect(whoosh);
      return;
    }
    const verdict = isRight ? Verdict.Right : Verdict.Wrong;
    for (const script of this.level ? listenersOf(this.level) : []) script.onBtn(touch, verdict);
  }

  /** A stroke brought to the width and the middle of some points, as far as that is allowed. */
  private fitted(stroke: readonly Point[], points: readonly MyPoint[]): readonly Point[] {
    if (points.length === 0) return stroke;
    const [drawn, meant] = [stroke, points.map((point) => point.node.worldPosition)].map((all) => {
      const { x, y, width, height } = boxAround(all);
      return { width, middle: { x: x + width / 2, y: y + height / 2 } };
    });
    const size = Math.min(MOST_SCALED, Math.max(1 / MOST_SCALED, meant.width / drawn.width));
    const off = subtract(meant.middle, drawn.middle);
    const middle = add(drawn.middle, scaled(off, Math.min(1, this.mostOff / length(off))));
    return stroke.map((point) => add(middle, scaled(subtract(point, drawn.middle), size)));
  }

  private get points(): MyPoint[] {
    const level = this.level ?? this.node.parent;
    return level?.getComponentsInChildren(MyPoint).sort((a, b) => a.pointTag - b.pointTag) ?? [];
  }
}

type Listener = Component & { onBtn(touch: Touch, verdict: number): void };

const listenersOf = (node: Node): Listener[] =>
  node.components.filter((script): script is Listener => typeof (script as Listener).onBtn === 'function');

const lengthOf = (stroke: readonly Point[]) =>
  stroke.reduce((sum, point, index) => sum + (index ? distance(stroke[index - 1], point) : 0), 0);

const isScribble = (stroke: readonly Point[]) =>
  new Set(stroke.map(({ x, y }) => `${Math.floor(x / SQUARE)} ${Math.floor(y / SQUARE)}`)).size >
  MOST_SQUARES;

/** The last point of a stroke up to which it may be but the way on which the pencil was brought to its place. */
function carriedIn(stroke: readonly Point[]): number {
  let [way, last] = [0, 0];
  for (let index = 1; index < stroke.length; index++) {
    way += distance(stroke[index - 1], stroke[index]);
    if (way <= STRAIGHT * distance(stroke[0], stroke[index])) last = index;
  }
  return last;
}

/** Whether a stroke meets every point, in the order of their tags. */
export function passes(stroke: readonly Point[], points: readonly MyPoint[]): boolean {
  let reached = 0;
  for (const tag of new Set(points.map((point) => point.pointTag))) {
    const meetings = points
      .filter((point) => point.pointTag === tag)
      .map((point) => meeting(stroke, point, reached));
    if (meetings.includes(-1)) return false;
    reached = Math.max(reached, ...meetings);
  }
  return points.length > 0;
}

/** The first piece of a stroke, from a given one on, that comes close to a point; -1 for none. */
function meeting(stroke: readonly Point[], { node, reach }: MyPoint, from: number): number {
  const place = node.worldPosition;
  for (let index = Math.max(1, from); index < stroke.length; index++) {
    if (distanceToSegment(place, stroke[index - 1], stroke[index]) <= reach) return index;
  }
  return -1;
}
