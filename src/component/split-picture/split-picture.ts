import {
  add,
  audio,
  distance,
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
import { lineCutPolygon, signedArea } from '../../engine/polygons';
import { PhysicsOpenComponent } from './physics-open';
import { SplitTexture } from './split-texture';

/** Colliders with a tag between these can be cut. */
const [UNCUTTABLE, FOREIGN] = [0, 100];
/** The share of a piece below which a part of it is a crumb, which nobody counts. */
const CRUMB = 0.05;
/** No strip thinner than this stays along a cut. */
const HAIR = 8;
/** A knife goes on so far beyond both ends of a swipe, in units, but never further than by a share of its length. */
const [BEYOND, SHARE] = [50, 0.3];
/** A swipe along an edge, which cuts nothing there, cuts as if it had run so far beside. */
const BESIDE = [0, 6, -6];
/** Begun or ended on the picture, it was meant for a corner there, and that may be missed by more. */
const BESIDE_CORNER = [...BESIDE, 12, -12, 18, -18];

type Cut = readonly [from: Point, into: Point];

/** The shortest way to a place from the line of a cut. */
function awayFrom([from, into]: Cut, place: Point): Point {
  const way = subtract(into, from);
  const there = subtract(place, from);
  return subtract(there, scaled(way, dot(there, way) / dot(way, way)));
}

/** A part ends at its cut: of all corners in a row beside it, the first and the last are left, and lie on it. */
function withoutHairs(part: readonly Point[], cut: Cut): Point[] {
  const ways = part.map((corner) => awayFrom(cut, corner));
  const isBeside = ways.map((way) => length(way) < HAIR);
  return part.flatMap((corner, index) => {
    if (!isBeside[index]) return corner;
    return isBeside.at(index - 1) && isBeside[(index + 1) % part.length] ? [] : subtract(corner, ways[index]);
  });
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
  /** Where the finger has been. It may go back and forth: its line begins at the place farthest from its end. */
  protected way: Point[] = [];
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
    this.way = [location];
    this.curLine ??= this.node.add(instantiate(this.splitLine));
    this.curLine.put({ ...this.node.toLocal(location), width: 0, zIndex: 1 });
  }

  private lineStart(end: Point): Point {
    return this.way.reduce((a, b) => (distance(b, end) > distance(a, end) ? b : a));
  }

  private stretchLine({ location }: Touch): void {
    if (!this.canSplit || !this.curLine) return;
    this.way.push(location);
    const from = this.lineStart(location);
    const way = subtract(location, from);
    const angle = (Math.atan2(way.y, way.x) * 180) / Math.PI;
    this.curLine.put({ ...this.node.toLocal(from), width: length(way), angle });
  }

  private endLine({ location }: Touch): void {
    if (!this.canSplit || !this.curLine) return;
    const from = this.lineStart(location);
    const way = subtract(location, from);
    const along = normalized(way);
    const more = scaled(along, Math.min(BEYOND, SHARE * length(way)));
    const [start, end] = [subtract(from, more), add(location, more)];
    const isOnPicture = this.node
      .getComponentsInChildren(PolygonCollider)
      .some((piece) => piece.holds(from) || piece.holds(location));
    const isCut = (isOnPicture ? BESIDE_CORNER : BESIDE).some((far) => {
      const aside = { x: -along.y * far, y: along.x * far };
      return this.cut(add(start, aside), add(end, aside));
    });
    if (!isCut) {
      this.curLine.width = 0;
      return;
    }
    this.curLine = null;
    this.touchList.push([this.node.toLocal(start), this.node.toLocal(end)]);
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
    const least = Math.abs(signedArea(points)) * CRUMB;
    const cut: Cut = [node.toLocal(start), node.toLocal(end)];
    const parts = lineCutPolygon(...cut, points)
      .map((part) => withoutHairs(part, cut))
      .filter((part) => Math.abs(signedArea(part)) > least);
    // A cut that only shaves something off has grazed the piece.
    if (parts.length < 2) return false;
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
