import {
  Component,
  call,
  component,
  events,
  instantiate,
  type Node,
  type Point,
  type Prefab,
  stopAll,
  type Touch,
  to,
  tween,
} from '../../engine';
import { callPen } from '../gesture';
import { DrawOneCoin } from './coin';
import { DrawOneGridItem } from './grid-item';
import { areNeighbours, CELL, Dir, directionTo, Floor, type MapData, rowAndColumn } from './map';
import { DrawOneRole } from './role';

declare global {
  interface GameEvents {
    'click-sound': [];
    'gold-sound': [];
  }
}

/** Seconds from one cell to the next. */
const STEP = 0.18;

/** The piece of line for each corner, by the ways in and out. */
const CORNERS: Readonly<Record<string, number>> = {
  [`${Dir.T}${Dir.R}`]: 11,
  [`${Dir.L}${Dir.B}`]: 11,
  [`${Dir.R}${Dir.B}`]: 10,
  [`${Dir.T}${Dir.L}`]: 10,
  [`${Dir.B}${Dir.R}`]: 9,
  [`${Dir.L}${Dir.T}`]: 9,
  [`${Dir.R}${Dir.T}`]: 8,
  [`${Dir.B}${Dir.L}`]: 8,
};
/** The first of the pieces that end a line, and no piece at all. */
const [ENDS, NONE] = [4, -1];

/** One line over all coins, drawn from the walker's cell. Then the walker goes along it. */
@component('DrawOneGame')
export class DrawOneGame extends Component {
  pGrid!: Prefab;
  pCoin!: Prefab;
  /** The walker. */
  nRole!: Node;
  nGridLayer!: Node;
  /** Hears the touches. */
  nLineLayer!: Node;
  nCoinLayer!: Node;

  mapData!: MapData;
  gridList: DrawOneGridItem[] = [];
  coinList: Record<number, DrawOneCoin> = {};
  /** The middle of the first cell. */
  startPos: Point = { x: 0, y: 0 };
  pathList: number[] = [];
  isUseTable: Record<number, boolean> = {};
  /** The cell where the line ends. */
  lastGridIndex = 0;
  allCoinNum = 0;
  coinNum = 0;
  /** The walk has begun: nothing can be drawn any more. */
  isResult = false;

  /** The present finger may go on with the line. */
  private isArmed = false;
  private finger: number | null = null;

  /** The walker stands on the last cell. */
  onFinishCallBack: () => void = () => {};
  /** The walker has set out. */
  onStartMove: () => void = () => {};

  // ---- Building the board ------------------------------------------------------------------------------

  setMap(data: MapData): void {
    this.mapData = data;
    const [columns, rows] = data.mapLayout;
    this.startPos = { x: (-(columns - 1) * CELL) / 2, y: ((rows - 1) * CELL) / 2 };
    for (const [index, type] of data.map.entries()) this.addCell(index, type);
    this.nLineLayer.put({ width: columns * CELL, height: rows * CELL });
    callPen(this.nLineLayer);
    this.nLineLayer.on('start', this.onTouchStart, this);
    this.nLineLayer.on('move', this.onTouchMove, this);
    this.nLineLayer.on('lift', this.onTouchEnd, this);
    this.nRole.position = this.middleOf(data.roleIndex);
    this.addPath(data.roleIndex);
  }

  private addCell(index: number, type: number): void {
    const cell = this.nGridLayer.add(instantiate(this.pGrid));
    cell.position = this.middleOf(index);
    const item = cell.get(DrawOneGridItem);
    item.setType(type);
    this.gridList.push(item);
    if (type !== Floor.Coin) return;
    this.allCoinNum++;
    const coin = this.nCoinLayer.add(instantiate(this.pCoin));
    coin.position = cell.position;
    this.coinList[index] = coin.get(DrawOneCoin);
  }

  /** All layers have their middle where the board has its own. */
  middleOf(index: number): Point {
    const [row, column] = rowAndColumn(this.mapData, index);
    return { x: this.startPos.x + column * CELL, y: this.startPos.y - row * CELL };
  }

  // ---- Drawing -----------------------------------------------------------------------------------------

  /** The cell at a touch, or -1. */
  private convertTouchPosToGridIndex(location: Point): number {
    const { x, y } = this.nLineLayer.toLocal(location);
    const [columns, rows] = this.mapData.mapLayout;
    const column = Math.floor((x - this.startPos.x) / CELL + 0.5);
    const row = Math.floor((this.startPos.y - y) / CELL + 0.5);
    return column >= 0 && column < columns && row >= 0 && row < rows ? row * columns + column : -1;
  }

  private getGridIsUse(index: number): boolean {
    return this.isUseTable[index] ?? false;
  }

  /** Whether the line can go on from here, or end here. */
  private isAtEnd(index: number): boolean {
    return index === this.lastGridIndex || areNeighbours(this.mapData, index, this.lastGridIndex);
  }

  private onTouchStart({ id, location }: Touch): void {
    if (this.isResult || this.finger !== null) return;
    this.finger = id;
    const index = this.convertTouchPosToGridIndex(location);
    this.isArmed = false;
    if (index < 0) return;
    if (!this.isAtEnd(index) && this.getGridIsUse(index)) this.cutBack(index);
    this.isArmed = this.isAtEnd(index);
    if (this.isArmed) this.drawTo(index);
  }

  private onTouchMove({ id, location }: Touch): void {
    if (this.isResult || !this.isArmed || id !== this.finger) return;
    const index = this.convertTouchPosToGridIndex(location);
    if (index >= 0 && areNeighbours(this.mapData, index, this.lastGridIndex)) this.drawTo(index);
  }

  private onTouchEnd({ id }: Touch): void {
    if (id === this.finger) this.finger = null;
  }

  /** Takes the line to a cell at its end, or back to one of its own. */
  private drawTo(index: number): void {
    if (this.getGridIsUse(index)) {
      this.cutBack(index);
      return;
    }
    if (this.mapData.map[index] === Floor.Hole) return;
    this.addPath(index);
    this.coinList[index]?.setShadowVisible(false);
    if (this.mapData.map[index] === Floor.Coin) this.coinNum++;
    if (this.coinNum === this.allCoinNum) this.beginWalk();
  }

  private addPath(index: number): void {
    this.lastGridIndex = index;
    this.pathList.push(index);
    this.isUseTable[index] = true;
    this.drawPath();
    events.emit('click-sound');
  }

  private cutBack(index: number): void {
    for (const cell of this.pathList.splice(this.pathList.indexOf(index) + 1)) {
      if (this.mapData.map[cell] === Floor.Coin) this.coinNum--;
      this.isUseTable[cell] = false;
      this.gridList[cell].hideAllLine();
      this.coinList[cell]?.setShadowVisible(true);
    }
    this.lastGridIndex = index;
    this.drawPath();
    events.emit('click-sound');
  }

  private drawPath(): void {
    const { pathList, gridList, mapData } = this;
    for (const [place, cell] of pathList.entries()) {
      const item = gridList[cell];
      item.showLine(this.pieceAt(place));
      if (place === 0 || !item.currLine) continue;
      const entry = directionTo(mapData, cell, pathList[place - 1]);
      item.setArrowFlip(item.currLine, entry === Dir.T || entry === Dir.B);
    }
  }

  /** All that is drawn of the line. */
  get drawnPieces(): Node[] {
    return this.gridList.flatMap(({ lineTypeNode }) => lineTypeNode).filter(({ opacity }) => opacity > 0);
  }

  private pieceAt(place: number): number {
    const { pathList, mapData } = this;
    const [before, cell, after] = [pathList[place - 1], pathList[place], pathList[place + 1]];
    const exit = after === undefined ? null : directionTo(mapData, after, cell);
    // The line begins under the walker: an end, seen from the next cell.
    if (before === undefined) return exit === null ? NONE : ENDS + directionTo(mapData, cell, after);
    const entry = directionTo(mapData, cell, before);
    if (exit === null) return ENDS + entry;
    return exit === entry ? exit : CORNERS[`${entry}${exit}`];
  }

  // ---- Walking -----------------------------------------------------------------------------------------

  private beginWalk(): void {
    this.isResult = true;
    const start = this.pathList.shift()!;
    this.gridList[start].hideAllLine();
    this.walkFrom(start);
    this.onStartMove();
  }

  private walkFrom(cell: number): void {
    const role = this.nRole.get(DrawOneRole);
    const next = this.pathList.shift();
    if (next === undefined) {
      role.setDir(Dir.B);
      this.onFinishCallBack();
      return;
    }
    role.setDir(directionTo(this.mapData, next, cell));
    this.moveRoleToGrid(next);
  }

  private moveRoleToGrid(cell: number): void {
    stopAll(this.nRole);
    const arrive = () => {
      const coin = this.coinList[cell];
      if (coin) {
        coin.playGetCoin();
        events.emit('gold-sound');
      }
      this.gridList[cell].hideAllLine();
      this.walkFrom(cell);
    };
    tween(this.nRole, to(STEP, this.middleOf(cell)), call(arrive));
  }
}
