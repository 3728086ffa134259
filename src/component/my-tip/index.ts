import {
  Component,
  component,
  Drawing,
  distance,
  Node,
  type Point,
  PolygonCollider,
  type Sprite,
} from '../../engine';

/** What a stroke along an outline came to. */
export enum ponitType {
  错误 = 0,
  正确 = 1,
  必要 = 2,
}

/** Prepares a dotted line along the outline of its node's polygon. */
@component('MyTip')
export class MyTip extends Component {
  dropSpeed = 40;
  dottedLineGap = 7;

  drawNode: Node | null = null;
  drawPoints: readonly Point[] = [];
  /** The left-most point, or the upper one of several. */
  startPointIndex = 0;
  /** The way round the outline. */
  drawTotalLength = 0;
  /** How far the line has been dotted. */
  dottedSpace = 0;
  toAngleList: number[] = [];
  toPointList: Point[] = [];
  currAngleList: number[] = [];
  /** The line starts upwards. */
  currLineAngle = 90;
  gotStarSpriteList: Sprite[] = [];
  gameTime = 0;
  /** The shares of the way at which stars are won. */
  starPercent: readonly number[] = [0.01, 1];
  starDottedLineColors: readonly string[] = ['#000000', '#e9b60a', '#09d44c', '#ce3d3e'];

  override onLoad(): void {
    const points = this.getComponent(PolygonCollider)?.points ?? [];
    const isBefore = (a: Point, b: Point) => a.x < b.x || (a.x === b.x && a.y > b.y);
    this.drawPoints = points;
    this.startPointIndex = points.reduce(
      (first, point, index) => (isBefore(point, points[first]) ? index : first),
      0,
    );
    this.drawTotalLength = points.reduce(
      (length, point, index) => length + distance(point, points[(index + 1) % points.length]),
      0,
    );
    this.drawNode = this.node.add(new Node('drawNode'));
    this.drawNode.addComponent(Drawing);
  }
}
