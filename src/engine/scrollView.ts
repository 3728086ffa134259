import { Component } from './component';
import { type Point, vec } from './geometry';
import type { Node } from './node';
import type { Touch } from './touch';
import { during, type Tween, tweenFor } from './tween';

/** A drag this long is the list's, not the cell's. */
const TAKES_OVER_AFTER = 10;
/** The share of its speed that a fling keeps after a second. */
const GLIDE = 0.13;
/** How fast a list that was pulled past its end comes back. */
const SPRING = 12;
/** Slower than this, in units a second, it stands. */
const STANDS = 15;

/** Moves a content node behind its own rectangle, with momentum and a soft end. */
export class ScrollView extends Component {
  static override readonly isEngineOwn = true;
  static override readonly properties = ['content', 'vertical', 'horizontal', 'inertia'];

  content: Node | null = null;
  vertical = true;
  horizontal = false;
  inertia = true;

  private speed = vec();
  private isHeld = false;
  private isFlung = false;
  private ride: Tween | null = null;

  override onEnable(): void {
    this.node.touchParts.scroller = {
      grab: () => this.grab(),
      drag: (touch) => this.drag(touch),
      release: () => this.release(),
      roll: ({ x, y }) => this.scrollToOffset({ x: this.offset.x + x, y: this.offset.y + y }),
    };
  }
  override onDisable(): void {
    this.node.touchParts.scroller = undefined;
    this.stop();
    this.isHeld = false;
  }

  // ---- Where it is -------------------------------------------------------------------------------------

  /** How far the content has moved from its start: to the left, and up. */
  get offset(): Point {
    const { start } = this.bounds;
    const { x, y } = this.content ?? start;
    return { x: start.x - x, y: y - start.y };
  }

  /** The greatest offset on each axis. */
  get range(): Point {
    const { start, end } = this.bounds;
    return { x: start.x - end.x, y: end.y - start.y };
  }

  /** To an offset, held within the content. */
  scrollToOffset(offset: Point, seconds = 0): void {
    const { content, range } = this;
    if (!content) return;
    this.stop();
    const { start } = this.bounds;
    const target = {
      x: this.horizontal ? start.x - clamped(offset.x, range.x) : content.x,
      y: this.vertical ? start.y + clamped(offset.y, range.y) : content.y,
    };
    const from = content.position;
    const place = (share: number) => {
      content.position = { x: from.x + (target.x - from.x) * share, y: from.y + (target.y - from.y) * share };
    };
    if (seconds > 0) this.ride = tweenFor(this, {}, during(seconds, place, 'cubicOut'));
    else place(1);
  }

  /** To shares of the way: across from the left, upwards with 1 as the top. */
  scrollTo(fraction: Partial<Point>, seconds = 0): void {
    const { x = 0, y = 1 } = fraction;
    this.scrollToOffset({ x: x * this.range.x, y: (1 - y) * this.range.y }, seconds);
  }
  scrollToTop(seconds = 0): void {
    this.scrollTo({ y: 1 }, seconds);
  }
  scrollToBottom(seconds = 0): void {
    this.scrollTo({ y: 0 }, seconds);
  }

  stop(): void {
    this.ride?.stop();
    this.ride = null;
    this.speed = vec();
    this.isFlung = false;
  }

  // ---- How it moves ------------------------------------------------------------------------------------

  override update(dt: number): void {
    const { content } = this;
    if (!content) return;
    if (!this.isHeld && !this.isRiding) this.glide(content, dt);
  }

  private get isRiding(): boolean {
    return this.ride !== null && !this.ride.isOver;
  }

  private glide(content: Node, dt: number): void {
    const { start, end } = this.bounds;
    const axis = (key: 'x' | 'y', low: number, high: number) => {
      const over = content[key] - Math.min(high, Math.max(low, content[key]));
      if (over !== 0) {
        this.speed[key] *= 0.5 ** (dt * 30);
        content[key] += this.speed[key] * dt - over * Math.min(1, SPRING * dt);
        if (Math.abs(over) < 0.5) content[key] -= over;
      } else {
        content[key] += this.speed[key] * dt;
        this.speed[key] *= GLIDE ** dt;
      }
      if (Math.abs(this.speed[key]) < STANDS) this.speed[key] = 0;
    };
    if (this.horizontal) axis('x', end.x, start.x);
    if (this.vertical) axis('y', start.y, end.y);
    if (this.speed.x === 0 && this.speed.y === 0) this.isFlung = false;
  }

  /** A touch on a list that still coasts stops it, and means nothing else. */
  private grab(): boolean {
    const wasFlung = this.isFlung;
    this.stop();
    this.isHeld = true;
    this.dragged = 0;
    return wasFlung;
  }

  private dragged = 0;

  private drag(touch: Touch): boolean {
    const { content } = this;
    if (!content || !this.isHeld) return false;
    const way = { x: touch.location.x - touch.startLocation.x, y: touch.location.y - touch.startLocation.y };
    const along = Math.max(this.horizontal ? Math.abs(way.x) : 0, this.vertical ? Math.abs(way.y) : 0);
    this.dragged = Math.max(this.dragged, along);
    if (this.dragged < TAKES_OVER_AFTER) return false;
    const { start, end } = this.bounds;
    if (this.horizontal) this.pull(content, 'x', touch.delta.x, end.x, start.x);
    if (this.vertical) this.pull(content, 'y', touch.delta.y, start.y, end.y);
    return true;
  }

  /** Follows the finger; past the end only in part. */
  private pull(content: Node, key: 'x' | 'y', delta: number, low: number, high: number): void {
    const isPast = content[key] < low || content[key] > high;
    content[key] += isPast ? delta * 0.4 : delta;
    this.speed[key] = this.speed[key] * 0.4 + delta * 60 * 0.6;
    this.movedAt = 0;
  }

  private movedAt = 0;

  override lateUpdate(dt: number): void {
    // A finger that rests before it lifts doesn't fling.
    this.movedAt += dt;
    if (this.isHeld && this.movedAt > 0.08) this.speed = vec();
  }

  private release(): void {
    this.isHeld = false;
    if (!this.inertia) this.speed = vec();
    this.isFlung = Math.hypot(this.speed.x, this.speed.y) > STANDS;
  }

  /** The content's place at the start (top, left) and at the end. */
  private get bounds(): { start: Point; end: Point } {
    const view = this.node.rectangle;
    const { content } = this;
    if (!content) return { start: vec(), end: vec() };
    const width = content.width * content.scaleX;
    const height = content.height * content.scaleY;
    const left = view.x + content.anchorX * width;
    const top = view.y + view.height - (1 - content.anchorY) * height;
    return {
      start: { x: left, y: top },
      end: { x: Math.min(left, left + view.width - width), y: Math.max(top, top - view.height + height) },
    };
  }
}

const clamped = (value: number, most: number) => Math.min(Math.max(0, most), Math.max(0, value));
