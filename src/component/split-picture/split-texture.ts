import { Component, component, type Drawing, Mask, type Point, PolygonCollider, scaled } from '../../engine';
import { signedArea } from '../../engine/polygons';

/** The area of the whole picture, before anything was cut off. */
let allArea = 0;

/** A piece of a picture: it shows only what lies inside its node's polygon, and knows its share of the whole. */
@component('SplitTexture')
export class SplitTexture extends Component {
  /** The mean of the polygon's corners. */
  massCenter: Point | null = null;
  /** What the node's mask is drawn with. */
  protected maskGraphics!: Drawing;

  override start(): void {
    this.maskGraphics = this.get(Mask).drawing;
    this.draw();
  }

  init(): void {
    this.initMassCenter();
  }

  protected get corners(): readonly Point[] {
    return this.get(PolygonCollider).points;
  }

  draw(): void {
    const { maskGraphics, corners } = this;
    const last = corners[corners.length - 1];
    maskGraphics.clear();
    maskGraphics.moveTo(last.x, last.y);
    for (const { x, y } of corners) maskGraphics.lineTo(x, y);
    this.fill();
  }

  fill(): void {
    this.maskGraphics.fill();
  }

  initMassCenter(): void {
    const { corners } = this;
    const sum = corners.reduce((a, b) => ({ x: a.x + b.x, y: a.y + b.y }), { x: 0, y: 0 });
    this.massCenter = scaled(sum, 1 / corners.length);
  }

  /** Positive when the corners run counter-clockwise. */
  getArea(): number {
    return signedArea(this.corners);
  }

  /** The share of the whole, 0 to 1; of the node's own rectangle while nobody has said what the whole is. */
  getAreaPercent(): number {
    return this.getArea() / (allArea || this.node.width * this.node.height);
  }

  setAllArea(area: number): void {
    allArea = area;
  }
}
