import {
  add,
  Component,
  component,
  distance,
  events,
  type Node,
  normalized,
  type Point,
  Scratch,
  scaled,
  subtract,
  type Touch,
  touch,
  vec,
} from '../../engine';

declare global {
  interface GameEvents {
    /** A blade wipes in this direction. */
    daub_rotate: [way: Point];
  }
}

/** A blade reaches so many radii to either side. */
const BLADE = 3;
/** It has no direction on shorter ways, in units. */
const SHORTEST_WIPE = 10;
/** So that nothing is left where it turns. */
const OVERLAP = 6;

/**
 * A brush that rubs its display node free, wherever the finger is, also when that holds a tool.
 * Rules set its hooks and tell it when it may paint.
 */
@component('Daub')
export class Daub extends Component {
  /** What the brush reveals. */
  displayNode: Node | null = null;
  offsetNode: Node | null = null;
  /** 0 paints circles, anything else is a blade that wipes square to its way. */
  daubType = 0;
  /** The brush's radius. */
  raduis = 40;

  private offset = vec();
  private hearsTouches = true;
  private isFinished = false;
  private mayDraw = true;
  private last: Point | null = null;

  /** After each stamp: where, in the space of the display node's parent, and the share that is free, 0 to 1. */
  onDaubCallBack: (point: Point, ratio: number) => void = () => {};
  /** On every touch within the brush's area, whether it may paint or not. */
  onDaubCollisionCallBack: () => void = () => {};

  /** Whether touches paint. */
  get canDraw(): boolean {
    return this.mayDraw;
  }
  set canDraw(value: boolean) {
    this.mayDraw = value;
    this.settleTouches();
  }

  /** Sets the radius, and how far from the finger it paints. */
  init(radius: number, offset: Point = vec()): void {
    this.raduis = radius;
    this.offset = offset;
    this.reset();
  }

  /** Changes how far from the finger it paints; what is painted stays. */
  aim(offset: Point): void {
    this.offset = offset;
  }

  override onLoad(): void {
    const paint = (event: Touch) => this.hear(event);
    const rest = () => {
      this.last = null;
    };
    touch.watch(this, { start: paint, move: paint, lift: rest });
  }

  override onEnable(): void {
    this.settleTouches();
  }
  override onDisable(): void {
    this.settleTouches();
  }

  /** With false, only `daubCircle` paints. */
  touchSwitch(isOn: boolean): void {
    this.hearsTouches = isOn;
    this.settleTouches();
  }

  /** Whether a stamp may go to a point of the brush's own space. */
  getCanDraw(point: Point): boolean {
    return this.canDraw && !this.isFinished && this.checkCollision(this.node.toWorld(point));
  }

  /** Paints one circle at a point of the brush's own space; from another point on, if it has come from there. */
  daubCircle(point: Point, from = point): void {
    this.paint(this.node.toWorld(point), this.node.toWorld(from));
  }

  /** Whether a point of the world lies in the brush's area. */
  checkCollision(worldPoint: Point): boolean {
    return (this.displayNode ?? this.node).holds(worldPoint);
  }

  /** Covers everything again. */
  reset(): void {
    this.isFinished = false;
    this.last = null;
    this.scratch?.clear();
  }

  /** As if all had been painted: the whole display node shows, or is gone if it was wiped at. This brush is done. */
  drawFinish(): void {
    this.isFinished = true;
    const { scratch } = this;
    if (scratch?.kind === 'erase') scratch.node.active = false;
    else if (scratch) scratch.enabled = false;
    this.settleTouches();
  }

  private get scratch(): Scratch | null {
    return (
      this.displayNode && (this.displayNode.getComponent(Scratch) ?? this.displayNode.addComponent(Scratch))
    );
  }

  /** Where it paints while a finger is at a place. */
  protected placeOf(location: Point): Point {
    return add(location, this.offset);
  }

  private hear({ location }: Touch): void {
    if (!this.hearsTouches || this.isFinished) return;
    const point = this.placeOf(location);
    if (!this.canDraw) this.last = null;
    else if (this.daubType !== 0) this.wipe(point);
    else {
      this.paint(point, this.last ?? point);
      this.last = point;
    }
    if (this.checkCollision(point)) this.onDaubCollisionCallBack();
  }

  /** A blade needs a way, and tells it. */
  private wipe(point: Point): void {
    const from = this.last ?? point;
    this.last = from;
    if (distance(from, point) <= SHORTEST_WIPE) return;
    this.last = point;
    const along = normalized(subtract(point, from));
    events.emit('daub_rotate', along);
    this.paint(add(point, scaled(along, OVERLAP)), subtract(from, scaled(along, OVERLAP)), true);
  }

  private paint(point: Point, from = point, isBlade = false): void {
    const { displayNode, scratch } = this;
    if (!displayNode || !scratch || this.isFinished || !this.enabled) return;
    const radius = isBlade ? this.raduis * BLADE : this.raduis;
    scratch.dab(displayNode.toLocal(from), radius, displayNode.toLocal(point), isBlade);
    this.onDaubCallBack(displayNode.parent?.toLocal(point) ?? point, scratch.share);
  }

  /** While it paints, its node takes the touches on it: rubbing is no tap on what lies behind. */
  private settleTouches(): void {
    if (!this.node) return;
    const takes = this.isRunning && this.canDraw && this.hearsTouches && !this.isFinished;
    if (takes) this.node.on('start', ignore, this);
    else this.node.off('start', ignore, this);
  }
}

const ignore = () => {};
