import {
  add,
  audio,
  dot,
  find,
  instantiate,
  length,
  type Node,
  normalized,
  type Point,
  PolygonCollider,
  type Prefab,
  type Sound,
  scaled,
  subtract,
  type Touch,
} from '../../engine';
import { lineCutPolygon } from '../../engine/polygons';
import { PhysicsOpenComponent } from './physics-open';
import { SplitTexture } from './split-texture';

/** Colliders with a tag between these can be cut. */
const [UNCUTTABLE, FOREIGN] = [0, 100];

export type Cut = readonly [from: Point, into: Point];

/** The shortest way to a place from the line of a cut. */
function awayFrom([from, into]: Cut, place: Point): Point {
  const way = subtract(into, from);
  const there = subtract(place, from);
  return subtract(there, scaled(way, dot(there, way) / dot(way, way)));
}

/** A swipe across the screen cuts every piece of a picture that it crosses. */
export class SplitPicture extends PhysicsOpenComponent {
  /** The whole picture, with a `SplitTexture`. */
  splitSpritePrefabs!: Prefab;
  /** What is drawn along a swipe: a picture that is stretched from its left end. */
  splitLine!: Prefab;
  cutSound: Sound | null = null;

  /** Hears the swipes, wherever they begin. */
  protected touchNode!: Node;
  canSplit = true;
  /** What has been cut off; the whole picture is none of them. */
  splitTexList: SplitTexture[] = [];
  /** From where to where each cut went. */
  touchList: Cut[] = [];
  /** The line of the present swipe, or one that cut nothing and waits for the next. */
  curLine: Node | null = null;
  /** Where the present swipe began. */
  protected from!: Point;
  /** How many swipes have cut something. */
  lineNum = 0;
  /** The drawing order of the piece that is being cut. */
  originZIndex = 0;

  /** Another swipe has cut something: they are so many now. */
  onSplitCallBack(_count: number): void {}

  override onLoad(): void {
    super.onLoad();
    this.touchNode = find('Canvas')!;
    this.touchNode.on('start', this.beginLine, this);
    this.touchNode.on('move', this.stretchLine, this);
    this.touchNode.on('lift', this.endLine, this);
  }

  override onDestroy(): void {
    this.touchNode.offOwner(this);
  }

  // ---- The swipe ---------------------------------------------------------------------------------------

  private beginLine({ location }: Touch): void {
    if (!this.canSplit) return;
    this.from = location;
    this.curLine ??= this.node.add(instantiate(this.splitLine));
    this.curLine.put({ ...this.node.toLocal(location), width: 0, zIndex: 1 });
  }

  private stretchLine({ location }: Touch): void {
    if (!this.canSplit || !this.curLine) return;
    const way = subtract(location, this.from);
    const angle = (Math.atan2(way.y, way.x) * 180) / Math.PI;
    this.curLine.put({ ...this.node.toLocal(this.from), width: length(way), angle });
  }

  private endLine({ location }: Touch): void {
    if (!this.canSplit || !this.curLine) return;
    if (!this.cut(this.from, location)) {
      this.curLine.width = 0;
      return;
    }
    this.curLine = null;
    this.touchList.push([this.node.toLocal(this.from), this.node.toLocal(location)]);
    this.lineNum++;
    audio.playEffect(this.cutSound);
    this.onSplitCallBack(this.lineNum);
  }

  // ---- The cut -----------------------------------------------------------------------------------------

  /** Cuts whatever lies between two places of the world; tells whether there was anything. */
  cut(start: Point, end: Point): boolean {
    const crossed = this.phyMgr.rayCast(start, end).map(({ collider }) => collider);
    const results = crossed.map((collider) => {
      const isCuttable = collider.tag > UNCUTTABLE && collider.tag < FOREIGN;
      if (!isCuttable || !(collider instanceof PolygonCollider)) return false;
      this.originZIndex = collider.node.zIndex;
      return this.checkCutPolygon(start, end, collider);
    });
    return results.includes(true);
  }

  /** Puts the parts of a piece in its place, if the cut goes through it. */
  checkCutPolygon(start: Point, end: Point, { node, points }: PolygonCollider): boolean {
    const parts = lineCutPolygon(node.toLocal(start), node.toLocal(end), points);
    if (parts.length === 0) return false;
    this.splitTexList = this.splitTexList.filter((piece) => piece.node !== node);
    for (const part of parts) this.cloneNode(node, part);
    node.destroy();
    return true;
  }

  private cloneNode(node: Node, points: Point[]): void {
    const piece = instantiate(node);
    piece.get(PolygonCollider).points = points;
    piece.zIndex = this.originZIndex;
    node.parent!.add(piece);
    this.onCloneNodeCallBack(piece);
  }

  onCloneNodeCallBack(piece: Node): void {
    this.splitTexList.push(piece.get(SplitTexture));
  }

  /** The way by which a place is pushed off all cuts. */
  protected pushedOff(place: Point, far: number): Point {
    return this.touchList.reduce((push, cut) => add(push, scaled(normalized(awayFrom(cut, place)), far)), {
      x: 0,
      y: 0,
    });
  }
}
