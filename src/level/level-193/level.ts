import { follow, Homes } from '../../component/gesture';
import { LevelBase } from '../../component/level-base';
import {
  add,
  audio,
  by,
  component,
  type Label,
  type Node,
  type Picture,
  type Point,
  parallel,
  type Sound,
  Sprite,
  stopAll,
  type Touch,
  to,
  tween,
} from '../../engine';

/** Seconds on the clock. */
const TIME = 30;
/** The bomb is thrown off when it has been moved beyond this to any side, and then flies as far again. */
const EDGE = 300;
/** Where the tool rests that has cut the rope, from the rope's middle. */
const BESIDE = { x: 50, y: -50 };
/** What lies on top: tools at rest, the bomb, the tool in hand. */
const Layer = { Tool: 1, Bomb: 2, Hand: 3 };
/** Where the paint bursts of a bomb that was thrown down: on the sand. */
const ON_THE_SAND = -560;
/** A brush, where a scene has one, has to rub away so much of the bomb. */
const ENOUGH = 0.7;

/** She is tied to a bomb full of paint. Cutting the rope is half of it: the bomb ticks on until it is thrown away. */
@component('kvorm_qev_level-193')
export class Level_193 extends LevelBase {
  /** The first of them cuts. */
  items: Node[] = [];
  face!: Sprite;
  /** Worried and relieved. */
  faceFrameArr: Picture[] = [];
  role!: Node;
  lblTime!: Label;
  cutSound!: Sound;
  throwSound!: Sound;
  ropeNode!: Node;
  cutEff!: Node;
  /** Whole and cut. */
  ropeFrame: Picture[] = [];
  boomNode!: Node;
  /** What the paint does: to her dress, or to the sky. */
  stains!: Node;
  colours!: Node;

  private time = TIME;
  private itemStartPos!: Homes;
  private bombOriginPos!: Point;
  private isCut = false;
  private isThrow = false;
  private readonly held = new Set<Node>();

  override start(): void {
    this.itemStartPos = new Homes(this.items);
    this.boomNode.zIndex = Layer.Bomb;
    this.bombOriginPos = this.boomNode.position;
    this.node.on('start', this.onClickSound, this);
    this.schedule(() => this.tick(), 1);
    for (const item of this.items) {
      this.regTouchEvent(
        item,
        () => this.take(item),
        (touch) => this.moveTool(item, touch),
        () => this.letGo(item),
      );
    }
    this.ropeNode.on('start', this.tug, this);
    this.boomNode.on('move', this.moveBomb, this);
  }

  private tick(): void {
    if (!this.isGame) return;
    this.time--;
    this.showTime();
    if (this.time === 0) this.fail();
  }

  private showTime(): void {
    this.lblTime.string = `${this.time}`;
  }

  // ---- The rope ----------------------------------------------------------------------------------------

  private take(item: Node): void {
    this.held.add(item);
    item.zIndex = Layer.Hand;
  }

  private moveTool(item: Node, touch: Touch): void {
    if (!this.held.has(item) || !this.isGame || this.isCut) return;
    follow(item, touch);
    if (!this.ropeNode.overlaps(item)) return;
    if (item === this.items[0]) this.cut(item);
    else this.fail();
  }

  private letGo(item: Node): void {
    this.held.delete(item);
    item.zIndex = Layer.Tool;
    if (!this.isCut) this.itemStartPos.send(item);
  }

  private cut(tool: Node): void {
    const { ropeNode, cutEff } = this;
    this.isCut = true;
    audio.playEffect(this.cutSound);
    tool.worldPosition = add(ropeNode.worldPosition, BESIDE);
    for (const item of this.items) tween(item, to(0.6, { opacity: 1 }));
    cutEff.opacity = 255;
    tween(cutEff, to(0.6, { opacity: 0 }));
    this.showRope(1);
    tween(ropeNode, to(1.2, { opacity: 0 }));
  }

  private showRope(index: number): void {
    this.ropeNode.get(Sprite).frame = this.ropeFrame[index];
  }

  /** Pulling at the rope only pulls at her, and at the bomb. */
  private tug(): void {
    this.shakeNode(this.role);
    this.shakeNode(this.boomNode);
  }

  // ---- The bomb ----------------------------------------------------------------------------------------

  private moveBomb(touch: Touch): void {
    const { boomNode } = this;
    if (!this.isCut || !this.isGame || this.isThrow) return;
    follow(boomNode, touch);
    const { x, y } = boomNode;
    if (x > EDGE) this.throwOff({ x: EDGE, y: 0 });
    else if (y > EDGE) this.throwOff({ x: 0, y: EDGE });
    else if (x < -EDGE) this.throwOff({ x: -EDGE, y: 0 });
    else if (y < -EDGE) this.throwOff({ x: 0, y: -EDGE });
  }

  private throwOff(way: Point): void {
    this.isThrow = true;
    if (way.y < 0) this.colours.y = ON_THE_SAND;
    tween(this.boomNode, parallel<Node>(by(0.3, way), to(0.3, { opacity: 0, angle: -720 })));
    audio.playEffect(this.throwSound);
    this.save();
  }

  /** The callback of a brush. */
  onDaubCallBack(_point: Point, ratio: number): void {
    if (this.isGame && ratio > ENOUGH) this.save();
  }

  private save(): void {
    this.gameRight(0.5);
    this.face.frame = this.faceFrameArr[1];
    this.colours.active = true;
  }

  // ---- Too late, or the wrong tool ---------------------------------------------------------------------

  private fail(): void {
    this.showWrong();
    this.isGame = false;
    // The rope goes with it.
    for (const gone of [this.boomNode, this.ropeNode]) gone.opacity = 0;
    this.stains.active = true;
    this.scheduleOnce(() => this.resetGame(), 1);
  }

  private resetGame(): void {
    const { ropeNode, boomNode } = this;
    this.isCut = false;
    this.isThrow = false;
    this.time = TIME;
    this.showTime();
    this.isGame = true;
    this.stains.active = false;
    this.showRope(0);
    for (const node of [ropeNode, boomNode, ...this.items]) {
      stopAll(node);
      node.opacity = 255;
    }
    boomNode.put({ position: this.bombOriginPos, angle: 0 });
    for (const item of this.items) item.put({ position: this.itemStartPos.of(item), active: true });
  }
}
