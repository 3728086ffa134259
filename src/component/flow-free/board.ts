import { Cfg } from '../../config';
import { Component, component, host, instantiate, type Node, type Point, type Touch } from '../../engine';
import { callPen } from '../gesture';
import type { LevelBase } from '../level-base';
import { FlowFreeBallNode } from './ball';
import { type Cell, type FlowFreeLineNode, type LineDirection, lineDirection, THICK } from './line';
import type { FlowFreeTouchImgNode } from './paint';

const flowGameState = { init: 1, waitTouch: 2, checkWin: 3, win: 4, lose: 5 } as const;
type FlowGameState = (typeof flowGameState)[keyof typeof flowGameState];

/** How large a board is drawn, by its rows, so that its width fills the screen. */
export const SCALES: Readonly<Record<number, number>> = {
  5: 1,
  6: 0.84,
  7: 0.72,
  8: 0.635,
  9: 0.565,
  10: 0.51,
  11: 0.465,
  12: 0.425,
  13: 0.395,
  14: 0.365,
};
/** From so many rows or columns on, lines between cells are drawn thicker, since all is drawn smaller. */
const LARGE = 10;
/** Values above it are balls: what is over is the number of their colour. */
const BALL = 1000;
/** How much of the finger's marker shows. */
const MARKED = 180;

const NO_CELL: Cell = { i: -1, j: -1 };

/** The colour in hand and the cell where its line ends. */
interface Stroke extends Cell {
  number: number;
  pos: Point;
  color: string;
}

/** Balls of one colour are joined by lines that never cross and fill the whole board. */
@component('flowFree_boardNode')
export class FlowFreeBoardNode extends Component {
  gameBase: LevelBase | null = null;
  /** Marks the finger. */
  curTouchImgNode!: Node;
  /** The space of all cells. */
  boardBg!: Node;
  layoutNode!: Node;
  /** The template of a cell; as large as the way from one cell to the next. */
  boardItemNode!: Node;
  ballNode!: Node;
  lineNodeScript!: FlowFreeLineNode;
  touchImgNodeScript!: FlowFreeTouchImgNode;

  _gameState: FlowGameState = flowGameState.init;
  _baseId = 1;
  /** Colour number n stands at n - 1. */
  _colors: string[] = [];
  _row = 0;
  _column = 0;
  _boardData: number[][] = [];
  /** The middles of the cells. */
  _posData: Point[][] = [];
  _ballNodeScripts: (FlowFreeBallNode | null)[][] = [];
  _needDoneLineCount = 0;
  /** The middle of the first cell. */
  readonly _beginX = 87;
  readonly _beginY = -150;
  readonly _lastTouchInfo: Stroke = { number: -1, i: -1, j: -1, pos: { x: 0, y: 0 }, color: '' };
  readonly _touchDataInfo = {
    /** The colour on each cell, 0 for none. */
    data: [] as number[][],
    /** The cells of each colour as they were drawn. */
    order: {} as Record<number, Cell[]>,
    /** The cells of each colour that has reached its second ball. */
    doneLineInfo: {} as Record<number, Cell[]>,
  };

  /** The finger that draws: others are let be. */
  private finger: number | null = null;

  initData(id: number): void {
    this._baseId = id;
  }

  setGameState(state: FlowGameState): void {
    this._gameState = state;
    if (state !== flowGameState.win) return;
    for (const ball of this.balls) ball.hop();
    this.gameBase?.gameRight(1);
  }

  // ---- Building the board ------------------------------------------------------------------------------

  override onLoad(): void {
    this.curTouchImgNode.opacity = 0;
    this.boardItemNode.active = false;
    this.ballNode.active = false;
    this.setGameState(flowGameState.init);
    this.loadData();
    callPen(this.lineNodeScript.node, (start) => this.inkAt(start));
    this.node.passThrough = true;
    this.node.on('start', this.onTouchStart, this);
    this.node.on('move', this.onTouchMove, this);
    this.node.on('lift', this.onTouchEnd, this);
    this.setGameState(flowGameState.waitTouch);
  }

  private loadData(): void {
    const found = Cfg.FlowFreeMode.get(this._baseId);
    if (!found) {
      host.log('warn', '## flowFree 1 表格配置错误');
      return;
    }
    const { row, column, boardData } = found;
    this._colors = [...Cfg.FlowFreeModeBallColor.getAll().values()].map(({ color }) => color);
    this._row = row;
    this._column = column;
    this.boardBg.scale = SCALES[row] ?? this.boardBg.scale;
    if (boardData.length !== row * column) {
      host.log('warn', '## flowFree 2 表格配置错误');
      return;
    }
    this._boardData = Array.from({ length: row }, (_, i) => boardData.slice(i * column, (i + 1) * column));
    this._touchDataInfo.data = this._boardData.map((line) => line.map(() => 0));
    this.touchImgNodeScript.initData(row, column);
    this.loadBoardNode();
  }

  private loadBoardNode(): void {
    const { _row, _column, layoutNode, boardItemNode } = this;
    const { width, height } = boardItemNode;
    const border = _row >= LARGE || _column >= LARGE ? 4 : 2;
    let ballCount = 0;
    for (const [i, line] of this._boardData.entries()) {
      this._posData[i] = [];
      this._ballNodeScripts[i] = [];
      for (const [j, value] of line.entries()) {
        const cell = layoutNode.add(instantiate(boardItemNode));
        for (const side of cell.children) side.width = border;
        cell.position = { x: this._beginX + width * j, y: this._beginY - height * i };
        cell.active = true;
        this._posData[i][j] = cell.position;
        this._ballNodeScripts[i][j] = null;
        if (value <= BALL) continue;
        const colour = this._colors[value - BALL - 1];
        if (!colour) {
          host.log('log', '## flowFree 配表错误');
          return;
        }
        this._ballNodeScripts[i][j] = this.makeBall(i, j, value - BALL, colour);
        ballCount++;
      }
    }
    this._needDoneLineCount = ballCount / 2;
  }

  private makeBall(i: number, j: number, number: number, colour: string): FlowFreeBallNode {
    const node = this.layoutNode.add(instantiate(this.ballNode));
    node.put({ position: this._posData[i][j], zIndex: 1, active: true });
    const ball = node.get(FlowFreeBallNode);
    ball.initData(i, j, number, `#${colour}`);
    return ball;
  }

  private get balls(): FlowFreeBallNode[] {
    return this._ballNodeScripts.flat().filter((ball) => ball !== null);
  }

  // ---- The finger --------------------------------------------------------------------------------------

  /** The built cell at a touch, if there is one. */
  private cellAt(location: Point): Cell | null {
    const { width, height } = this.boardItemNode;
    const { x, y } = this.boardBg.toLocal(location);
    const i = Math.round((this._beginY - y) / height);
    const j = Math.round((x - this._beginX) / width);
    return this._posData[i]?.[j] ? { i, j } : null;
  }

  private onTouchStart({ id, location }: Touch): void {
    if (this._gameState !== flowGameState.waitTouch || this.finger !== null) return;
    this.finger = id;
    const cell = this.cellAt(location);
    if (!cell) return;
    const { i, j } = cell;
    const ball = this._ballNodeScripts[i][j];
    const number = ball?.getNumber() ?? this._touchDataInfo.data[i][j];
    if (number === 0) return;
    if (ball) {
      this.cleanTouchData(number, NO_CELL, true);
      this._touchDataInfo.data[i][j] = number;
      this._touchDataInfo.order[number] = [cell];
    } else {
      this.cleanTouchData(number, cell, false);
    }
    this.take(cell, number);
    this.showFinger(location);
  }

  private onTouchMove({ id, location }: Touch): void {
    const last = this._lastTouchInfo;
    if (this._gameState !== flowGameState.waitTouch || last.number < 0 || id !== this.finger) return;
    this.curTouchImgNode.position = this.boardBg.toLocal(location);
    const cell = this.cellAt(location);
    const direction = cell && directionOf(last, cell);
    if (!cell || direction === null) return;
    const owner = this._touchDataInfo.data[cell.i][cell.j];
    if (owner === 0) {
      this.enter(cell, direction);
    } else if (owner === last.number) {
      this.cleanTouchData(owner, cell, false);
      this.take(cell, owner);
    } else {
      this.cleanTouchData(owner, cell, true);
    }
  }

  private onTouchEnd({ id }: Touch): void {
    if (id !== this.finger) return;
    this.finger = null;
    this.curTouchImgNode.opacity = 0;
    const { number } = this._lastTouchInfo;
    for (const { i, j } of this.cellsOf(number)) {
      this.touchImgNodeScript.setTouch(i, j, this._posData[i][j], this.colour(number));
    }
  }

  /** A line has the colour of the ball where it begins. */
  private inkAt(start: Point): { lineWidth: number; strokeColor: string } {
    const cell = this.cellAt(start);
    const number = cell ? (this._ballNodeScripts[cell.i][cell.j]?.getNumber() ?? 0) : 0;
    return { lineWidth: THICK, strokeColor: number ? this.colour(number) : '#ffffff' };
  }

  private showFinger(location: Point): void {
    const position = this.boardBg.toLocal(location);
    this.curTouchImgNode.put({ opacity: MARKED, color: this._lastTouchInfo.color, position });
  }

  // ---- The lines ---------------------------------------------------------------------------------------

  private colour(number: number): string {
    return `#${this._colors[number - 1]}`;
  }

  /** Goes on with a colour's line from a cell. */
  private take({ i, j }: Cell, number: number): void {
    Object.assign(this._lastTouchInfo, {
      number,
      i,
      j,
      pos: this._posData[i][j],
      color: this.colour(number),
    });
  }

  private isDone(number: number): boolean {
    return (this._touchDataInfo.doneLineInfo[number]?.length ?? 0) > 0;
  }

  /** Draws the line in hand into an empty cell, if it may go there. */
  private enter(cell: Cell, direction: LineDirection): void {
    const { number, pos, color } = this._lastTouchInfo;
    const { data, order, doneLineInfo } = this._touchDataInfo;
    const { i, j } = cell;
    const ball = this._ballNodeScripts[i][j];
    if (this.isDone(number) || (ball && ball.getNumber() !== number)) return;
    const before = order[number].at(-2) ?? NO_CELL;
    data[i][j] = number;
    order[number].push(cell);
    const { lineNodeScript } = this;
    lineNodeScript.drawLine(lineNodeScript.node, i, j, before, direction, pos, color);
    this.take(cell, number);
    if (!ball) return;
    this.setGameState(flowGameState.checkWin);
    doneLineInfo[number] = this.cellsOf(number);
    this.showJoined(number);
    this.checkWin();
  }

  /** All cells of a colour, row by row. */
  private cellsOf(number: number): Cell[] {
    return this._touchDataInfo.data.flatMap((line, i) =>
      line.flatMap((owner, j) => (owner === number ? [{ i, j }] : [])),
    );
  }

  /** All that is drawn of the lines that a way meets. */
  linesOn(way: readonly Cell[]): Node[] {
    const met = new Set(way.map(({ i, j }) => this._touchDataInfo.data[i][j]).filter((number) => number > 0));
    const cells = [...met].flatMap((number) => this.cellsOf(number));
    const pieces = cells.flatMap(({ i, j }) => {
      const { mnode, turnNode } = this.lineNodeScript._lineData[i]?.[j] ?? {};
      return [mnode, turnNode, this.touchImgNodeScript._touchInfo[i][j]];
    });
    return pieces.filter((piece) => !!piece);
  }

  private checkWin(): void {
    const { data, doneLineInfo } = this._touchDataInfo;
    const done = Object.values(doneLineInfo).filter((cells) => cells.length > 0).length;
    const isJoined = done >= this._needDoneLineCount;
    const empty = data.flatMap((line, i) => this._posData[i].filter((_, j) => line[j] === 0));
    const isWon = isJoined && empty.length === 0;
    if (isWon) host.log('log', '##  win ');
    else if (isJoined) for (const place of empty) this.touchImgNodeScript.showForgotten(place);
    this.setGameState(isWon ? flowGameState.win : flowGameState.waitTouch);
  }

  /** Takes a line back to a cell; `isInclusive` takes that cell, too. No cell, or one beside the line: all of it. */
  private cleanTouchData(number: number, { i: row, j: column }: Cell, isInclusive: boolean): void {
    const { data, order, doneLineInfo } = this._touchDataInfo;
    const cells = order[number];
    if (!cells) return;
    const found = Math.max(
      0,
      cells.findIndex(({ i, j }) => i === row && j === column),
    );
    for (const { i, j } of cells.splice(isInclusive ? found : found + 1)) {
      this.touchImgNodeScript.cleanTouch(i, j);
      this.lineNodeScript.cleanDrawLine(i, j);
      data[i][j] = 0;
    }
    doneLineInfo[number] = [];
    this.showJoined(number);
  }

  private showJoined(number: number): void {
    for (const ball of this.balls) if (ball.getNumber() === number) ball.isJoined = this.isDone(number);
  }
}

/** The way from a cell to the one beside it; nothing for any other. */
function directionOf(from: Cell, into: Cell): LineDirection | null {
  const [down, right] = [into.i - from.i, into.j - from.j];
  if (Math.abs(down) + Math.abs(right) !== 1) return null;
  if (right === 0) return down > 0 ? lineDirection.down : lineDirection.up;
  return right > 0 ? lineDirection.right : lineDirection.left;
}
