import { Component, component, instantiate, type Node, NodePool, type Point } from '../../engine';

export const lineDirection = { up: 0, down: 1, left: 2, right: 3 } as const;
export type LineDirection = (typeof lineDirection)[keyof typeof lineDirection];

/** How thick lines are. */
export const THICK = 48;

/** A cell by its row and column. */
export interface Cell {
  i: number;
  j: number;
}

/** What is drawn for a step into a cell. */
interface Drawn {
  mnode: Node;
  /** The joint at the cell before it, if the line turns there. */
  turnNode: Node | null;
  direction: LineDirection;
}

/** So many pieces lie ready from the start. */
const [READY_LINES, READY_TURNS] = [50, 25];

const isUpright = (direction: LineDirection) =>
  direction === lineDirection.up || direction === lineDirection.down;
const isTurned = (direction: LineDirection) =>
  direction === lineDirection.down || direction === lineDirection.left;

/** Draws lines piece by piece, from the middle of one cell to that of the next. */
@component('flowFree_lineNode')
export class FlowFreeLineNode extends Component {
  /** Reaches up from its point. */
  upLineItemNode!: Node;
  /** Reaches right from its point. */
  rightLineItemNode!: Node;
  turnItemNode!: Node;

  readonly upLinePool = new NodePool();
  readonly rightLinePool = new NodePool();
  readonly turnPool = new NodePool();
  /** By row and column of the entered cell. */
  _lineData: (Drawn | undefined)[][] = [];

  override onLoad(): void {
    const { upLineItemNode, rightLineItemNode, turnItemNode } = this;
    for (const item of [upLineItemNode, rightLineItemNode, turnItemNode]) item.active = false;
    for (let count = 0; count < READY_LINES; count++) {
      this.upLinePool.put(instantiate(upLineItemNode));
      this.rightLinePool.put(instantiate(rightLineItemNode));
    }
    for (let count = 0; count < READY_TURNS; count++) this.turnPool.put(instantiate(turnItemNode));
  }

  /** Draws the step into a cell. `before` is the cell before the one that is left; -1 stands for none. */
  drawLine(
    parent: Node,
    row: number,
    column: number,
    before: Cell,
    direction: LineDirection,
    from: Point,
    colour: string,
  ): void {
    const place = (pool: NodePool, item: Node, angle: number) => {
      const piece = pool.get() ?? instantiate(item);
      piece.put({ active: true, color: colour, position: from, angle });
      return parent.add(piece);
    };
    const [pool, item] = isUpright(direction)
      ? [this.upLinePool, this.upLineItemNode]
      : [this.rightLinePool, this.rightLineItemNode];
    const mnode = place(pool, item, isTurned(direction) ? 180 : 0);
    const turns = before.i >= 0 && before.i !== row && before.j !== column;
    const turnNode = turns ? place(this.turnPool, this.turnItemNode, 0) : null;
    this._lineData[row] ??= [];
    this._lineData[row][column] = { mnode, turnNode, direction };
  }

  cleanDrawLine(row: number, column: number): void {
    const drawn = this._lineData[row]?.[column];
    if (!drawn) return;
    (isUpright(drawn.direction) ? this.upLinePool : this.rightLinePool).put(drawn.mnode);
    if (drawn.turnNode) this.turnPool.put(drawn.turnNode);
    this._lineData[row][column] = undefined;
  }

  override onDestroy(): void {
    for (const pool of [this.upLinePool, this.rightLinePool, this.turnPool]) pool.clear();
  }
}
