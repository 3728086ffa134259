import {
  Component,
  component,
  delay,
  jumpBy,
  type Node,
  type Picture,
  type Sprite,
  tween,
} from '../../engine';

/** An end of a line. It sleeps until it is joined to its twin. */
@component('flowFree_ballNode')
export class FlowFreeBallNode extends Component {
  /** Takes the colour. */
  imgBallNode!: Node;
  face!: Sprite;
  asleep!: Picture;
  awake!: Picture;

  _rowIndex = 0;
  _columnIndex = 0;
  _number = 0;

  initData(row: number, column: number, number: number, colour: string): void {
    Object.assign(this, { _rowIndex: row, _columnIndex: column, _number: number });
    this.imgBallNode.color = colour;
  }

  getIndex(): { i: number; j: number } {
    return { i: this._rowIndex, j: this._columnIndex };
  }
  getColor(): string {
    return this.imgBallNode.color;
  }
  getNumber(): number {
    return this._number;
  }

  set isJoined(value: boolean) {
    this.face.frame = value ? this.awake : this.asleep;
  }

  /** Once all are awake, a hop runs over the board. */
  hop(): void {
    const after = (this._rowIndex + this._columnIndex) * 0.04;
    tween(this.node, delay(after), jumpBy(0.3, { x: 0, y: 0 }, 46), jumpBy(0.2, { x: 0, y: 0 }, 16));
  }
}
