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
@component('Coloring')
export class Coloring extends Component {
  /** The windows, `...0`, `...1` and so on: each drives the follower of its number. Their first child is the coloured picture. */
  colorBoardNode: Node[] = [];
  /** The outlines of the boards. What their boxes hold counts as covered. */
  followNode: Node[] = [];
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

  /** The level's own, called at every release that finds the area covered. */
  gameRight(): void {}

  override onLoad(): void {
    collisions.enabled = true;
    const { node, shape } = this.colorAreaPolygonCollider;
    this.colorAreaWPos = node.worldPosition;
    this.pWPoints = shape.points.map((point) => node.toWorld(point));
    for (const [index, board] of this.colorBoardNode.entries()) {
      this.updateThingsPos(board);
      const { x, y, width, height } = board;
      this.followNode[index].put({ x, y, width, height });
    }
    collisions.debugDraw = this.isDebug;
    this.getCheckPoint();
    for (const board of this.colorBoardNode) {
      board.on('move', (touch) => this.drag(board, touch), this);
      board.on('end', (touch) => this.release(touch), this);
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
    if (isMultiTouch(touch)) return;
    const follower = this.followNode[Number(board.name.at(-1))];
    for (const node of [board, follower]) node.position = add(node.position, touch.delta);
    this.updateThingsPos(board);
    board.getComponent(PolygonMask)?.draw();
  }

  private release(touch: Touch): void {
    if (isMultiTouch(touch)) return;
    const boxes = this.followNode.map((follower) => follower.worldBox());
    const covered = this.checkPoint.filter((place) => boxes.some((box) => contains(box, place))).length;
    const share = covered / this.checkPoint.length;
    this.tell(`${covered} places coloured: ${share}`);
    if (share >= this.winRatio) this.gameRight();
  }

  private tell(text: string): void {
    if (this.isDebug) host.log('log', text);
  }
}
