import { levelBars } from '../../config';
import {
  Component,
  collisions,
  component,
  distance,
  insidePolygon,
  length,
  Node,
  type Point,
  PolygonCollider,
  screen,
  subtract,
  type Touch,
} from '../../engine';
import { isMultiTouch } from '../self-contained';
import { ColoringKind } from './coloring';

/** The side of a cell, in units, and how near its middle has to come to a place of the grid. */
export const CELL = 130.8;
const NEAR = CELL / 2;
/** The grid has so many rows and columns. */
const CELLS = 5;

/** A board of cells: its outline in the world, and the middles of its cells. */
@component('Adsorbent')
export class Adsorbent extends Component {
  pWPoints: Point[] = [];
  adsorbentPoint: Node[] = [];

  override onLoad(): void {
    collisions.runFor(this);
    // A finger takes the board that it sees, not an empty corner.
    this.node.touchParts.outline = (point) => {
      this.creatorWPoint();
      return insidePolygon(point, this.pWPoints);
    };
  }

  /** The board's own shape. */
  get colorAreaPolygonCollider(): PolygonCollider {
    return this.get(PolygonCollider);
  }

  override start(): void {
    this.creatorWPoint();
    this.createAdsorbentPoint();
  }

  creatorWPoint(): void {
    const { shape, node } = this.colorAreaPolygonCollider;
    this.pWPoints = shape.points.map((point) => node.toWorld(point));
  }

  createAdsorbentPoint(): void {
    const { width, height } = this.node;
    for (let x = NEAR; x < width; x += CELL) {
      for (let y = NEAR; y < height; y += CELL) {
        if (!insidePolygon(this.node.toWorld({ x, y }), this.pWPoints)) continue;
        const item = new Node('item');
        this.node.add(item);
        item.position = { x, y };
        this.adsorbentPoint.push(item);
      }
    }
  }
}

/** Boards of squares that snap to a grid of five by five. */
@component('ColoringSquare')
export class ColoringSquare extends ColoringKind {
  /** Its children are the boards, and the followers in the same order. */
  colorBoardNode!: Node;
  followNode!: Node;
  /** As wide as the grid, from its lower left corner. */
  adsorbentNode!: Node;
  /** The middles of the grid's places, in the world. */
  adsorbentPoint: Point[] = [];

  get boards(): readonly Node[] {
    return this.colorBoardNode.children;
  }

  get followers(): readonly Node[] {
    return this.followNode.children;
  }

  override onLoad(): void {
    super.onLoad();
    const half = this.adsorbentNode.width / (2 * CELLS);
    for (let column = 0; column < CELLS; column++) {
      for (let row = 0; row < CELLS; row++) {
        const place = { x: half * (1 + 2 * column), y: half * (1 + 2 * row) };
        this.adsorbentPoint.push(this.adsorbentNode.toWorld(place));
      }
    }
  }

  /** A board counts where it was let go, and then snaps into place. */
  protected override release(board: Node, touch: Touch): void {
    super.release(board, touch);
    if (isMultiTouch(touch)) return;
    this.judgeAdsorbent(board);
    board.setSiblingIndex(this.boards.length);
    this.keepInReach(board);
  }

  /** Behind a bar nobody can take a board by an empty corner: one of its cells comes out, at least half of it. */
  private keepInReach(board: Node): void {
    const within = (value: number, from: number, to: number) => Math.max(from, Math.min(to, value));
    const ways = board.get(Adsorbent).adsorbentPoint.map(({ worldPosition: { x, y } }) => ({
      x: within(x, 0, screen.width) - x,
      y: within(y, levelBars.bottom, screen.height - levelBars.top) - y,
    }));
    const [nearest] = ways.sort((one, other) => length(one) - length(other));
    this.shift(board, nearest);
  }

  /** Boards in their places lie below those that are still to be laid. */
  private judgeAdsorbent(board: Node): void {
    board.zIndex = 0;
    for (const point of board.getComponent(Adsorbent)?.adsorbentPoint ?? []) {
      const place = point.worldPosition;
      const near = this.adsorbentPoint.find((other) => distance(place, other) <= NEAR);
      if (!near) continue;
      this.shift(board, subtract(near, place));
      board.zIndex = -1;
    }
  }

  protected covers(): (place: Point) => boolean {
    const outlines = this.boards.map((board) => {
      const shape = board.get(Adsorbent);
      shape.creatorWPoint();
      return shape.pWPoints;
    });
    return (place) => outlines.some((outline) => insidePolygon(place, outline));
  }
}
