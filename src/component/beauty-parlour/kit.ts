import {
  add,
  Component,
  component,
  type Node,
  type Picture,
  type Point,
  Sprite,
  type Touch,
  to,
  touch,
  tween,
} from '../../engine';
import type { Daub } from '../daub';
import { DaubGameBase } from '../daub-game';

/** What a level can hear from the parlour. */
interface Customer extends DaubGameBase {
  startTouch?(): void;
  dropTip?(): void;
  xuxianTip?(): void;
}
const customerOf = (node: Node): Customer | null => node.parent?.getComponent(DaubGameBase) ?? null;

/** Moves the present tool as far as the finger goes, wherever that is, and paints where the tool is. */
@component('ToolTouchMove')
export class ToolTouchMove extends Component {
  items: Node[] = [];
  item: Node | null = null;
  daub: Daub | null = null;

  initAllNode(items: Node[]): void {
    this.items = items;
  }

  override start(): void {
    this.node.on('start', this.onStart, this);
    this.node.on('move', this.onMove, this);
  }

  private onStart(): void {
    const customer = customerOf(this.node);
    customer?.startTouch?.();
    this.daub = customer?.daubs[customer.gameStep] ?? null;
  }

  private onMove({ delta, touches }: Touch): void {
    if (touches.length > 1) return;
    const customer = customerOf(this.node);
    this.daub = customer?.daubs[customer.gameStep] ?? null;
    const item = this.items.find(({ active, opacity }) => active && opacity === 255) ?? this.item;
    const { daub } = this;
    if (!item || !daub) return;
    this.item = item;
    this.carry(item, add(item.position, delta));
    const place = daub.node.parent!.toLocal(item.worldPosition);
    const point = { x: Math.floor(place.x), y: Math.floor(place.y) };
    daub.daubCircle(point);
    if (daub.checkCollision(item.worldPosition) && daub.getCanDraw(point)) daub.daubCircle(point);
  }

  /** Each axis stops by itself, so that a tool slides along an edge. */
  private carry(item: Node, wanted: Point): void {
    const place = item.parent!.toWorld(wanted);
    const edge = (name: string) => this.node.child(name)!.worldPosition;
    if (place.x > edge('left').x && place.x < edge('right').x) item.x = wanted.x;
    if (place.y > edge('bottom').y && place.y < edge('top').y) item.y = wanted.y;
  }
}

/** Helps a player who does nothing. */
@component('ListenRoleOperation')
export class ListenRoleOperation extends Component {
  currentTime = 0;
  timeLimit = 5;
  currentTime_xuxian = 0;
  timelimit_xuxian = 3.5;

  override start(): void {
    const rest = () => this.rest();
    touch.watch(this, { start: rest, move: rest, lift: rest });
    customerOf(this.node)?.xuxianTip?.();
  }

  override update(dt: number): void {
    this.currentTime += dt;
    this.currentTime_xuxian += dt;
    if (this.currentTime >= this.timeLimit) {
      this.currentTime = 0;
      customerOf(this.node)?.dropTip?.();
    }
    if (this.currentTime_xuxian >= this.timelimit_xuxian) {
      this.currentTime_xuxian = 0;
      customerOf(this.node)?.xuxianTip?.();
    }
  }

  private rest(): void {
    this.currentTime = 0;
    this.currentTime_xuxian = 0;
  }
}

/** How far the present step is, and which ones are done. */
@component('MakeUpProgress')
export class MakeUpProgress extends Component {
  progressSprite!: Sprite;
  /** A child for each step; each holds its number and its tick. */
  stepRootNode!: Node;
  /** The present step's ground, and a finished one's. */
  bgSpriteFrame: Picture[] = [];

  updateProgress(value: number, animate = false): void {
    const fillRange = Math.min(1, value);
    if (animate) tween(this.progressSprite, to(0.1, { fillRange }));
    else this.progressSprite.fillRange = fillRange;
  }

  checkOff(step: number): void {
    const steps = this.stepRootNode.children;
    const [number, tick] = steps[step].children;
    number.active = false;
    tick.active = true;
    this.paint(steps[step], 1);
    if (steps[step + 1]) this.paint(steps[step + 1], 0);
  }

  private paint(step: Node, frame: number): void {
    const sprite = step.getComponent(Sprite);
    if (sprite) sprite.frame = this.bgSpriteFrame[frame];
  }
}
