import { Component, component, instantiate, type Node, type Point } from '../../engine';

/** Colours the cells that lie on a finished stroke. */
@component('flowFree_touchImgNode')
export class FlowFreeTouchImgNode extends Component {
  /** The template of a cell's paint. */
  imgTouchNode!: Node;

  /** By row and column; made when first needed. */
  _touchInfo: (Node | undefined)[][] = [];

  override onLoad(): void {
    this.imgTouchNode.active = false;
  }

  initData(rows: number, _columns: number): void {
    this._touchInfo = Array.from({ length: rows }, () => []);
  }

  setTouch(row: number, column: number, position: Point, colour: string): void {
    let paint = this._touchInfo[row][column];
    if (!paint) {
      paint = this.node.add(instantiate(this.imgTouchNode));
      paint.position = position;
      this._touchInfo[row][column] = paint;
    }
    paint.color = colour;
    paint.active = true;
  }

  cleanTouch(row: number, column: number): void {
    const paint = this._touchInfo[row][column];
    if (paint) paint.active = false;
  }
}
