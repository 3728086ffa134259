import {
  Component,
  component,
  type Drawing,
  distanceToSegment,
  type Node,
  type Point,
  type Touch,
} from '../../engine';
import { isTap } from '../gesture';

/** A stroke has reached a point of the path when it comes this close. */
const REACH = 45;

/** Judges a stroke: it has to follow the path's points from the first to the last and cross no border. */
@component('Tessivo3_DrawPathCom')
export class Tessivo3_DrawPathCom extends Component {
  /** Draws the stroke. */
  drawPen: Drawing | null = null;
  /** Its children mark the path, in order. */
  pathNodeListParent: Node | null = null;
  /** Its children are the corners of walls: each and the next make one. */
  borderNodeListParent: Node | null = null;
  touchNode: Node | null = null;

  /** Whether strokes count. */
  canDraw = true;

  private last: Point | null = null;
  private reached = 0;

  onSuccessCallBack: () => void = () => {};
  onFailCallBack: (touch: Touch) => void = () => {};
  onTouchStartCallBack: () => void = () => {};

  init(): void {
    const { touchNode } = this;
    if (!touchNode) return;
    touchNode.offOwner(this);
    touchNode.on('start', this.begin, this);
    touchNode.on('move', this.draw, this);
    touchNode.on('lift', this.finish, this);
  }

  private begin(touch: Touch): void {
    if (!this.canDraw) return;
    this.drawPen?.clear();
    this.last = touch.location;
    this.reached = 0;
    this.onTouchStartCallBack();
    this.pass(touch.location, touch.location);
  }

  private draw(touch: Touch): void {
    const from = this.last;
    if (!from || !this.canDraw) return;
    const into = touch.location;
    this.last = into;
    this.trace(from, into);
    if (this.crossesBorder(from, into)) {
      this.last = null;
      this.onFailCallBack(touch);
      return;
    }
    this.pass(from, into);
  }

  private finish(touch: Touch): void {
    if (!this.last || !this.canDraw) return;
    this.last = null;
    if (this.reached >= (this.pathNodeListParent?.children.length ?? 0)) this.onSuccessCallBack();
    else if (!isTap(touch)) this.onFailCallBack(touch);
  }

  private pass(from: Point, into: Point): void {
    const next = this.pathNodeListParent?.children[this.reached];
    if (next && distanceToSegment(next.worldPosition, from, into) <= REACH) this.reached++;
  }

  private trace(from: Point, into: Point): void {
    const pen = this.drawPen;
    if (!pen) return;
    const [start, end] = [pen.node.toLocal(from), pen.node.toLocal(into)];
    pen.moveTo(start.x, start.y);
    pen.lineTo(end.x, end.y);
    pen.stroke();
  }

  private crossesBorder(from: Point, into: Point): boolean {
    const corners = (this.borderNodeListParent?.children ?? []).map((corner) => corner.worldPosition);
    return corners.some((corner, index) => index > 0 && cross(from, into, corners[index - 1], corner));
  }
}

/** Which side of a line a point lies on. */
const side = (point: Point, from: Point, into: Point) =>
  Math.sign((into.x - from.x) * (point.y - from.y) - (into.y - from.y) * (point.x - from.x));

const cross = (a: Point, b: Point, c: Point, d: Point) =>
  side(a, c, d) !== side(b, c, d) && side(c, a, b) !== side(d, a, b);
