import {
  Component,
  component,
  delay,
  instantiate,
  type Node,
  type Point,
  remove,
  to,
  tween,
} from '../../engine';

/** Colours the cells that lie on a finished stroke, and points out those that are left over. */
@component('flowFree_touchImgNode')
export class FlowFreeTouchImgNode extends Component {
  /** The template of a cell's paint. */
  imgTouchNode!: Node;
  /** The template of what shines on a forgotten cell. */
  forgottenNode!: Node;

  /** By row and column; made when first needed. */
  _touchInfo: (Node | undefined)[][] = [];

  override onLoad(): void {
    this.imgTouchNode.active = false;
    this.forgottenNode.active = false;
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

  /** Lets an empty cell shine once. */
  showForgotten(position: Point): void {
    const light = this.node.add(instantiate(this.forgottenNode));
    light.put({ active: true, position, opacity: 0, scale: 0.5 });
    tween(
      light,
      to(0.4, { opacity: 255, scale: 1 }, 'sineOut'),
      delay(0.9),
      to(0.6, { opacity: 0 }),
      remove(),
    );
  }
}
