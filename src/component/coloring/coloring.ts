import {
  add,
  Component,
  collisions,
  component,
  contains,
  host,
  insidePolygon,
  instantiate,
  type Node,
  type Point,
  type PolygonCollider,
  type Touch,
  vec,
} from '../../engine';
import { PolygonMask } from '../polygon-mask';
import { isMultiTouch } from '../self-contained';

/**
 * A picture without its colours, and boards that are windows onto the coloured one: wherever a board is dragged,
 * it shows the colours that belong there. Solved once the boards cover the colour area.
 */
export abstract class ColoringKind extends Component {
  /** Outlines what has to be coloured. The first child of its node is the picture without colours. */
  colorAreaPolygonCollider!: PolygonCollider;
  /** Marks the places that are looked at, while debugging. */
  debugNode: Node | null = null;
  /** How far these places are apart, in units. */
  debugDistance = 40;
  /** The share of them that has to be covered. */
  winRatio = 1;

  /** Where the coloured pictures stand in the world, whichever board shows them. */
  colorAreaWPos: Point = vec();
  /** The colour area, in the world. */
  pWPoints: Point[] = [];
  /** The places in the colour area that have to be covered, in the world. */
  checkPoint: Point[] = [];

  private debugging = false;

  get isDebug(): boolean {
    return this.debugging;
  }
  set isDebug(isOn: boolean) {
    this.debugging = isOn;
    collisions.debugDraw = isOn;
  }

  /** The windows, `...0`, `...1` and so on: each drives the follower of its number. Their first child is the coloured picture. */
  abstract get boards(): readonly Node[];
  /** The outlines of the boards, in the same order. */
  abstract get followers(): readonly Node[];

  /** Whether a place in the world is covered. */
  protected abstract covers(): (place: Point) => boolean;

  /** The level's own, called at every release that finds the area covered. */
  gameRight(): void {}

  override onLoad(): void {
    collisions.runFor(this);
    const { node, shape } = this.colorAreaPolygonCollider;
    this.colorAreaWPos = node.worldPosition;
    this.pWPoints = shape.points.map((point) => node.toWorld(point));
    for (const [index, board] of this.boards.entries()) {
      this.updateThingsPos(board);
      const { x, y, width, height } = board;
      this.followers[index].put({ x, y, width, height });
    }
    collisions.debugDraw = this.isDebug;
    this.getCheckPoint();
    for (const board of this.boards) {
      board.on('move', (touch) => this.drag(board, touch), this);
      board.on('end', (touch) => this.release(board, touch), this);
    }
  }

  /** Finds the places of a grid that lie in the colour area. */
  private getCheckPoint(): void {
    const step = this.debugDistance;
    const image = this.colorAreaPolygonCollider.node.child(0)!;
    for (let x = step; x < image.width + step; x += step) {
      for (let y = step; y < image.height + step; y += step) {
        const place = image.toWorld({ x, y });
        const isInside = insidePolygon(place, this.pWPoints);
        if (isInside) this.checkPoint.push(place);
        if (this.isDebug && this.debugNode)
          image.add(instantiate(this.debugNode)).put({ x, y, active: isInside });
      }
    }
    this.tell(`${this.checkPoint.length} places to colour`);
  }

  /** Puts a board's picture where the colours belong. */
  updateThingsPos(board: Node): void {
    board.child(0)!.position = board.toLocal(this.colorAreaWPos);
  }

  private drag(board: Node, touch: Touch): void {
    if (!isMultiTouch(touch)) this.shift(board, touch.delta);
  }

  /** Moves a board with its follower; its colours stay where they are. */
  protected shift(board: Node, way: Point): void {
    const follower = this.followers[Number(board.name.at(-1))];
    for (const node of [board, follower]) node.position = add(node.position, way);
    this.updateThingsPos(board);
    board.getComponent(PolygonMask)?.draw();
  }

  protected release(_board: Node, touch: Touch): void {
    if (!isMultiTouch(touch)) this.judge();
  }

  protected judge(): void {
    const covered = this.checkPoint.filter(this.covers()).length;
    const share = covered / this.checkPoint.length;
    this.tell(`${covered} places coloured: ${share}`);
    if (share >= this.winRatio) this.gameRight();
  }

  private tell(text: string): void {
    if (this.isDebug) host.log('log', text);
  }
}

/** What the boxes of the followers hold counts as covered. */
@component('Coloring')
export class Coloring extends ColoringKind {
  colorBoardNode: Node[] = [];
  followNode: Node[] = [];

  get boards(): readonly Node[] {
    return this.colorBoardNode;
  }

  get followers(): readonly Node[] {
    return this.followNode;
  }

  protected covers(): (place: Point) => boolean {
    const boxes = this.followNode.map((follower) => follower.worldBox());
    return (place) => boxes.some((box) => contains(box, place));
  }
}
