import { LevelRules } from '../../component/level-base';
import {
  ClipPlayer,
  call,
  component,
  host,
  type Node,
  type Point,
  stopAll,
  type Touch,
  to,
  tween,
} from '../../engine';

/** How far the lower slice can be moved to either side. */
const REACH = 200;
/** Each layer falls from here to there in so many seconds. */
const [SKY, TABLE, FALL] = [300, -400, 4];
/** One layer higher each time, in units. */
const LAYER = 20;
/** On its own side of the screen a layer meets nothing here. */
const BESIDE = 250;
/** Whoever wants to catch something moves the slice at least so far. */
const STEP = 100;
/** Two layers must lie over each other at least by so much. */
const OVERLAP = 50;
/** The wrong mark stands on the cloth, and hides neither the eater nor his meal. */
const MARK = { x: 0, y: -450 };
/** The third to fall is no food. */
const INEDIBLE = 3;

/** A sandwich falls from the sky, layer by layer. One of them nobody wants to eat. */
@component('kvorm_qev_level-228')
export class Level_228 extends LevelRules {
  /** The lower slice, and what falls, in this order. */
  items: Node[] = [];

  currFallItem: Node | null = null;
  /** The top of the stack. */
  lastFallItem: Node | null = null;
  currItemIndex = 1;
  /** How many have been caught. */
  currFinishIndex = 0;

  private home!: Node;
  /** Where the slice lay when the present layer came. */
  private layAt = 0;

  override start(): void {
    this.home = this.items[0].parent!;
    this.gameBase.wrongNode!.position = MARK;
    for (const layer of this.items.slice(1)) layer.active = false;
    this.node.on('start', () => this.gameBase.onClickSound(), this);
    this.node.on('move', this.moveSlice, this);
    this.drop(1);
  }

  override update(): void {
    if (this.gameBase.isGame && this.currFallItem && this.isCaught(this.currFallItem))
      this.catch(this.currFallItem);
  }

  private moveSlice({ delta }: Touch): void {
    if (!this.gameBase.isGame) return;
    const [slice] = this.items;
    slice.x = Math.min(REACH, Math.max(-REACH, slice.x + delta.x));
  }

  // ---- Falling -----------------------------------------------------------------------------------------

  private drop(index: number): void {
    const layer = this.items[index] ?? null;
    this.currItemIndex = index;
    this.currFallItem = layer;
    if (!layer) {
      this.serve();
      return;
    }
    this.layAt = this.items[0].x;
    layer.active = true;
    layer.y = SKY;
    tween(
      layer,
      to(FALL, { y: TABLE }),
      call(() => this.miss(layer)),
    );
    this.drift(layer);
  }

  /** To and fro, until the layer's actions are stopped. */
  private drift(layer: Node): void {
    const anywhere = 600 * host.random() - 300;
    const isMoved = Math.abs(this.items[0].x - this.layAt) >= STEP;
    // A sandwich doesn't make itself: all falls beside a slice that nobody moves.
    const x = isMoved ? anywhere : BESIDE * Math.sign(-this.topFor(layer).x || layer.x || anywhere);
    tween(
      layer,
      to(Math.abs(x - layer.x) / (150 + 100 * host.random()), { x }, 'smooth'),
      call(() => this.drift(layer)),
    );
  }

  /** On the table: good, if nobody wants it. */
  private miss(layer: Node): void {
    stopAll(layer);
    if (layer !== this.items[INEDIBLE]) {
      this.showWrong();
      return;
    }
    layer.active = false;
    this.drop(this.currItemIndex + 1);
  }

  // ---- Catching ----------------------------------------------------------------------------------------

  private isCaught(layer: Node): boolean {
    const [slice] = this.items;
    const top = this.lastFallItem ?? slice;
    const place = this.topFor(layer);
    return (
      layer.y < slice.y + LAYER * (this.currFinishIndex + 1) &&
      layer.y > place.y - LAYER &&
      Math.abs(layer.x - place.x) < top.width / 2 + layer.width / 2 - OVERLAP
    );
  }

  /** Where the stack ends, as a falling layer sees it. */
  private topFor(layer: Node): Point {
    return layer.parent!.toLocal((this.lastFallItem ?? this.items[0]).worldPosition);
  }

  private catch(layer: Node): void {
    stopAll(layer);
    if (layer === this.items[INEDIBLE]) {
      this.showWrong();
      return;
    }
    this.lastFallItem = layer;
    layer.reparent(this.items[0]);
    this.currFinishIndex++;
    this.drop(this.currItemIndex + 1);
  }

  /** All layers slide over each other, and it is a sandwich. */
  private serve(): void {
    for (const layer of this.items) tween(layer, to(1, { x: 0 }));
    this.scheduleOnce(() => this.getComponent(ClipPlayer)?.play(), 1);
    this.gameBase.gameRight(1.5);
  }

  // ---- Once more ---------------------------------------------------------------------------------------

  private showWrong(): void {
    this.gameBase.showWrong();
    this.gameBase.isGame = false;
    this.scheduleOnce(() => this.resetGame(), 1);
  }

  private resetGame(): void {
    for (const layer of this.items.slice(1)) {
      layer.reparent(this.home);
      layer.active = false;
    }
    this.currFinishIndex = 0;
    this.lastFallItem = null;
    this.items[0].x = 0;
    this.drop(1);
    this.gameBase.isGame = true;
  }
}
