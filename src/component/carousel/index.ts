import { Component, component, host, type Node, type Touch } from '../../engine';
import { isTap } from '../gesture';

/** The scale of an item in the middle while the ring moves. */
const CENTER_SCALE = 1.4;

/**
 * Items in an endless row: a swipe settles on the one nearest the middle, a tap on another one brings it there.
 * `content` holds the items and nothing else.
 */
@component('kvorm_qev_level-cirScrollView')
export class CirScrollView extends Component {
  content!: Node;
  /** Between two neighbours, in units. */
  deltaX = 100;
  /** Units a second, when the ring moves by itself. */
  scrollSpeed = 300;
  /** The item that a level asks for. */
  rightIndex = 0;

  childs: readonly Node[] = [];
  readonly centerScale = CENTER_SCALE;
  currentIndex = 0;
  /** The item on its way to the middle. */
  moveAim = 0;
  isTestX = false;
  isTouching = false;
  hasTouchMove = false;
  canTouchFlag = true;

  /** -1 to the left, 1 to the right. */
  private _toMoveX = 1;
  private _touchId: number | null = null;
  private callFunc: ((index: number) => void) | null = null;

  private get span(): number {
    return this.childs.length * this.deltaX;
  }

  override onLoad(): void {
    this.childs = this.content.children;
    this.node.on('start', this._onTouchStart, this);
    this.node.on('move', this._onTouchMove, this);
    this.node.on('lift', this._onTouchEnd, this);
    this.scrollTo(0, false);
    this.resetScale();
  }

  setCallFunc(hear: (index: number) => void): void {
    this.callFunc = hear;
  }

  setCanTouchFlag(isOn: boolean): void {
    this.canTouchFlag = isOn;
  }

  geCurIndex(): number {
    return this.currentIndex;
  }

  getRightIndex(): number {
    return this.rightIndex;
  }

  scrollTo(index: number, isAnimated = true): void {
    if (index < 0 || index >= this.childs.length) {
      host.log('error', `${this.node.name}->移动超出边界面`);
      return;
    }
    this.currentIndex = index;
    this.moveAim = index;
    if (isAnimated) {
      this.isTestX = true;
      this.callFunc?.(index);
    } else
      for (const [k, child] of this.childs.entries()) this._checkChildX(child, (k - index) * this.deltaX);
  }

  resetScale(): void {
    for (const child of this.childs) child.scale = 1;
  }

  /** Puts an item somewhere on the ring: whoever leaves at one end comes back at the other. */
  private _checkChildX(child: Node, x: number): void {
    const half = this.span / 2;
    child.x = x > half ? x - this.span : x < -half ? x + this.span : x;
    const off = Math.min(Math.abs(child.x), this.deltaX) / this.deltaX;
    child.scale = 1 + (CENTER_SCALE - 1) * (1 - off);
  }

  private moveAll(way: number): void {
    for (const child of this.childs) this._checkChildX(child, child.x + way);
  }

  // ---- Fingers -----------------------------------------------------------------------------------------

  private _onTouchStart({ id }: Touch): void {
    if (!this.canTouchFlag || this._touchId !== null) return;
    this._touchId = id;
    this.isTouching = true;
    this.hasTouchMove = false;
  }

  private _onTouchMove(touch: Touch): void {
    if (touch.id !== this._touchId || (!this.hasTouchMove && isTap(touch))) return;
    const { delta, location, startLocation } = touch;
    this.moveAll(this.hasTouchMove ? delta.x : location.x - startLocation.x);
    this.hasTouchMove = true;
  }

  private _onTouchEnd({ id, location }: Touch): void {
    if (id !== this._touchId) return;
    this._touchId = null;
    this.isTouching = false;
    if (this.hasTouchMove) this.settle();
    else this.tap(this.node.toLocal(location).x);
  }

  /** The item nearest the middle goes there. */
  private settle(): void {
    let nearest = this.deltaX;
    this.moveAim = 0;
    for (const [index, { x }] of this.childs.entries()) {
      const off = Math.abs(x);
      if (off > nearest) continue;
      nearest = off;
      this.moveAim = index;
    }
    this._toMoveX = this.childs[this.moveAim].x >= 0 ? -1 : 1;
    this.isTestX = true;
  }

  private tap(x: number): void {
    const slot = Math.ceil((x - this.deltaX / 2) / this.deltaX);
    if (slot === 0) {
      this.callFunc?.(this.currentIndex);
      return;
    }
    const count = this.childs.length;
    this.moveAim = (((this.currentIndex + slot) % count) + count) % count;
    this._toMoveX = slot > 0 ? -1 : 1;
    this.isTestX = true;
  }

  // ---- The ring's own motion ---------------------------------------------------------------------------

  override update(dt: number): void {
    if (!this.isTestX || this.isTouching) return;
    const aim = this.childs[this.moveAim];
    const step = this._toMoveX * dt * this.scrollSpeed;
    const before = aim.x;
    this.moveAll(step);
    const hasArrived = before === 0 || (before * aim.x < 0 && Math.abs(aim.x) < this.deltaX);
    if (hasArrived) this.rest(Math.abs(step));
  }

  /** The ring stands on its grid again, and tells what is in the middle. */
  private rest(reach: number): void {
    this.isTestX = false;
    this.currentIndex = this.childs.findIndex(({ x }) => Math.abs(x) <= reach + 1e-6);
    const { x } = this.childs[0];
    this.moveAll(Math.round(x / this.deltaX) * this.deltaX - x);
    this.callFunc?.(this.currentIndex);
    this.resetScale();
  }
}
