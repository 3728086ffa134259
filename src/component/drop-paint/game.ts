import {
  type Collider,
  Component,
  collisions,
  component,
  type Figure,
  instantiate,
  type Node,
  NodePool,
  Particles,
  type Point,
  PolygonCollider,
  type Prefab,
  remove,
  type Touch,
  to,
  tween,
} from '../../engine';
import { isTap } from '../gesture';
import { DropPaintNeedle } from './needle';

export const EMPTY = -1;
/** So many colours fit into the dropper. */
export const ROOM = 3;
const REST: Point = { x: -298, y: -295 };
/** So many sparkles rest in the pool: more than a region has corners. */
const SPARKLES = 60;
/** A tap on a collider with this tag is wrong. */
const FORBIDDEN = 999;

/** A painting whose colours are in the wrong places: the dropper sucks them up and drops them elsewhere. */
@component('DropPaintGame')
export class DropPaintGame extends Component {
  /** The sparkles are made once, and shared by all paintings. */
  private static readonly effNodePool = new NodePool();

  needlePrefab!: Prefab;
  pFinishEff!: Prefab;
  /** The liquid of each region; its node's colour is the region's. */
  waters: Figure[] = [];
  /** The outline of each region. */
  frames: Node[] = [];

  private needle!: DropPaintNeedle;
  /** The colour in each region. */
  fillTable: number[] = [];
  /** The colours in the dropper, the newest last. */
  fillStack: number[] = [];
  colorList: readonly string[] = [];
  /** A suck or drop is under way. */
  isDropping = false;
  isResult = false;

  /** The tap that waits until the dropper's tip tells what it touches. */
  private currEventTouch: Touch | null = null;

  // The owner's own.
  onPaintWrong(_touch: Touch): void {}
  onPaintWin(): void {}
  onShowEffect(): void {}
  onTouchCallBack(): void {}
  onPaint(): void {}

  override onLoad(): void {
    collisions.runFor(this);
    const { effNodePool } = DropPaintGame;
    if (effNodePool.size === 0)
      for (let made = 0; made < SPARKLES; made++) effNodePool.put(instantiate(this.pFinishEff));
    const needle = this.node.add(instantiate(this.needlePrefab));
    needle.position = REST;
    this.needle = needle.get(DropPaintNeedle);
    this.needle.onCollisionStay = (other) => this.judge(other);
    this.node.on('start', this.takeNeedle, this);
    this.node.on('move', this.moveNeedle, this);
    this.node.on('lift', this.useNeedle, this);
  }

  init(fill: readonly number[], colours: readonly string[]): void {
    this.colorList = colours;
    this.fillTable = [...fill];
    for (const [region, water] of this.waters.entries()) water.node.color = colours[fill[region]];
  }

  private takeNeedle(touch: Touch): void {
    this.currEventTouch = null;
    this.moveNeedle(touch);
  }

  /** The dropper's tip comes to the finger, and stays there. */
  private moveNeedle({ location }: Touch): void {
    if (!this.isResult && !this.isDropping) this.needle.node.worldPosition = location;
  }

  private useNeedle(touch: Touch): void {
    this.onTouchCallBack();
    if (this.isResult || this.isDropping) return;
    // A tap that slips means what the finger has come down on.
    this.needle.node.worldPosition = isTap(touch) ? touch.startLocation : touch.location;
    this.currEventTouch = touch;
  }

  private judge(other: Collider): void {
    const { currEventTouch: tap } = this;
    if (!tap) return;
    this.currEventTouch = null;
    const { tag } = this.frontmostAt(this.needle.node.worldPosition) ?? other;
    if (tag === FORBIDDEN) this.onPaintWrong(tap);
    else if (!this.isDropping) this.work(tag, tap);
  }

  /** Regions may lie over each other: the first one in the tree is the front. */
  private frontmostAt(place: Point): Collider | undefined {
    return this.node.getComponentsInChildren(PolygonCollider).find((collider) => collider.holds(place));
  }

  private work(region: number, tap: Touch): void {
    const isEmpty = (this.fillTable[region] ?? EMPTY) === EMPTY;
    if (isEmpty ? this.fillStack.length === 0 : this.fillStack.length === ROOM) {
      this.onPaintWrong(tap);
      return;
    }
    this.isDropping = true;
    if (isEmpty) this.drop(region);
    else this.suck(region);
    this.onPaint();
    this.needle.showNeedleAnim();
    this.flowFrom(this.waters[region], this.needle.node.worldPosition);
    if (isEmpty && this.fillTable[region] === region) {
      this.scheduleOnce(() => {
        this.showFrameEffect(region);
        this.onShowEffect();
      }, 0.1);
    }
    if (this.colorList.every((_, colour) => this.fillTable[colour] === colour)) this.win();
  }

  private drop(region: number): void {
    const colour = this.fillStack.pop()!;
    this.needle.popBlock();
    this.fillTable[region] = colour;
    this.waters[region].node.color = this.colorList[colour];
    this.waters[region].play('a', 1);
  }

  private suck(region: number): void {
    const colour = this.fillTable[region];
    this.fillStack.push(colour);
    this.needle.addBlock({ tag: region, color: this.colorList[colour] });
    this.fillTable[region] = EMPTY;
    this.waters[region].play('b', 1);
  }

  /** The liquid comes from the dropper's tip, or goes there. */
  private flowFrom(water: Figure, place: Point): void {
    water.node.worldPosition = place;
    water.onComplete = () => {
      water.onComplete = null;
      this.isDropping = false;
    };
  }

  private win(): void {
    this.isResult = true;
    this.onPaintWin();
    tween(this.needle.node, to(0.3, { opacity: 0 }));
  }

  // ---- A region is right -------------------------------------------------------------------------------

  showFrameEffect(region: number): void {
    const frame = this.frames[region];
    if (!frame) return;
    const copy = frame.parent!.add(instantiate(frame));
    tween(copy, to(0.5, { y: copy.y + 50, opacity: 0 }), remove());
    const area = this.waters[region].node.parent!;
    for (const { points } of area.getComponents(PolygonCollider)) {
      for (const corner of points) this.sparkle(area.toWorld(corner));
    }
  }

  getEffNode(): Node {
    return DropPaintGame.effNodePool.get() ?? instantiate(this.pFinishEff);
  }

  private sparkle(place: Point): void {
    const spark = this.node.add(this.getEffNode());
    spark.worldPosition = place;
    for (const { node } of spark.getComponentsInChildren(Particles)) node.get(Particles).resetSystem();
    this.scheduleOnce(() => DropPaintGame.effNodePool.put(spark), 1.5);
  }
}
