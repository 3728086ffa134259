import {
  audio,
  call,
  component,
  contains,
  type Node,
  type Sound,
  type Touch,
  type Tween,
  to,
  tween,
} from '../../engine';
import { SelfContained } from '../self-contained';
import { Chess } from './chess';
import { CELL, emptyMap, MAP_HEIGHT, MAP_WIDTH } from './map';

/** A piece that is let go beyond this leaves the board. */
const OUTSIDE = 500;
/** Where a piece that leaves is gone, and its speed on the way there, in units per second. */
const [GONE, LEAVING_SPEED] = [800, 300];

/** A piece on the way into its new cell. */
interface Snap {
  column: number;
  row: number;
  motion: Tween;
}

const chessOf = (piece: Node): Chess => piece.get(Chess);

/** Pieces between walls, each of which slides along its own axis. One has to get out through the opening. */
@component('Klotski')
export class Klotski extends SelfContained {
  /** Holds the pieces and nothing else, and hears the touches. */
  touchNode!: Node;
  /** Sounds whenever a piece is let go. */
  xiu: Sound | null = null;

  /** The piece in hand. One that was only tapped stays chosen. */
  currentNode: Node | null = null;
  /** Row by row: 1 for what a wall or a piece covers. */
  mapData: number[][] = [];
  /** Of a piece on its way into a cell, in units per second. */
  readonly speed = 150;
  readonly mapWidth = MAP_WIDTH;
  readonly mapHeight = MAP_HEIGHT;

  /** The finger that plays: others wait until it is lifted. */
  private finger: number | null = null;
  private readonly snaps = new Map<Node, Snap>();

  override start(): void {
    const { touchNode } = this;
    touchNode.on('start', this.touchStart, this);
    touchNode.on('move', this.touchMove, this);
    touchNode.on('lift', this.touchEnd, this);
    this.mapData = emptyMap();
    for (const piece of touchNode.children) {
      const chess = chessOf(piece);
      chess.init();
      this.cover(chess, chess.leftX, chess.leftY, 1);
    }
  }

  /** A piece is out. */
  protected gameRight(): void {}

  // ---- The finger --------------------------------------------------------------------------------------

  touchStart({ id, location }: Touch): void {
    if (this.isWin || this.finger !== null) return;
    this.finger = id;
    const touched = this.touchNode.children.find((piece) => contains(piece.worldBox(), location));
    const piece = touched ?? this.currentNode;
    if (piece) this.settle(piece);
    if (touched) this.currentNode = touched;
  }

  /** Moves the piece as far as it goes; a leap over what stands in the way is no move at all. */
  touchMove({ id, delta }: Touch): void {
    const piece = this.currentNode;
    if (!piece || id !== this.finger) return;
    const axis = chessOf(piece).isHorizontal ? 'x' : 'y';
    const [least, most] = this.range(chessOf(piece));
    const place = piece[axis] + delta[axis];
    if (place >= least && place <= most) piece[axis] = place;
  }

  touchEnd({ id }: Touch): void {
    if (id !== this.finger) return;
    this.finger = null;
    const piece = this.currentNode;
    if (!piece) return;
    audio.playEffect(this.xiu);
    if (!this.finish(piece)) this.snap(piece);
  }

  // ---- The board ---------------------------------------------------------------------------------------

  private cover({ lengthX, lengthY }: Chess, column: number, row: number, value: 0 | 1): void {
    for (let y = row; y < row + lengthY; y++) this.mapData[y].fill(value, column, column + lengthX);
  }

  /** Between which places a piece can be, along its axis. */
  private range({ isHorizontal, leftX, leftY, lengthX, lengthY }: Chess): [least: number, most: number] {
    if (isHorizontal) {
      const row = this.mapData[leftY];
      const next = row.indexOf(1, leftX + lengthX);
      const most = next < 0 ? this.mapWidth : next - lengthX;
      return [CELL * (row.lastIndexOf(1, leftX - 1) + 1), CELL * most];
    }
    const column = this.mapData.map((row) => row[leftX]);
    const above = column.lastIndexOf(1, leftY - 1) + 1;
    return [-CELL * (column.indexOf(1, leftY + lengthY) - lengthY), -CELL * above];
  }

  /** Lets a piece slide into the nearest cell, which is its own from now on. */
  private snap(piece: Node): void {
    const chess = chessOf(piece);
    const column = chess.isHorizontal ? Math.round(piece.x / CELL) : chess.leftX;
    const row = chess.isHorizontal ? chess.leftY : Math.round(-piece.y / CELL);
    const place = { x: CELL * column, y: -CELL * row };
    const way = Math.abs(place.x - piece.x) + Math.abs(place.y - piece.y);
    this.cover(chess, column, row, 1);
    const motion = tween(
      piece,
      to(way / this.speed, place),
      call(() => this.settle(piece)),
    );
    this.snaps.set(piece, { column, row, motion });
  }

  /** The piece has come into its cell, or is taken up again on the way. */
  private settle(piece: Node): void {
    const snap = this.snaps.get(piece);
    if (!snap) return;
    const { column, row, motion } = snap;
    const chess = chessOf(piece);
    this.snaps.delete(piece);
    motion.stop();
    if (column === chess.leftX && row === chess.leftY) return;
    this.cover(chess, chess.leftX, chess.leftY, 0);
    this.cover(chess, column, row, 1);
    Object.assign(chess, { leftX: column, leftY: row });
    if (this.currentNode === piece) this.currentNode = null;
  }

  /** Lets a piece go that is far enough outside, and tells whether it is. */
  finish(piece: Node): boolean {
    if (!chessOf(piece).isHorizontal || piece.x <= OUTSIDE) return false;
    this.isWin = true;
    tween(
      piece,
      to((GONE - piece.x) / LEAVING_SPEED, { x: GONE }),
      call(() => this.gameRight()),
    );
    return true;
  }
}
