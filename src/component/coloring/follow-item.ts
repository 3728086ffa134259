import { Component, component, Drawing, PolygonCollider } from '../../engine';

/** Draws the outline of its node's polygon, in the colour of the node's drawing. */
@component('ColoringFollowItem')
export class ColoringFollowItem extends Component {
  override start(): void {
    this.draw();
  }

  draw(): void {
    const drawing = this.get(Drawing);
    const [first, ...others] = this.get(PolygonCollider).shape.points;
    drawing.clear();
    drawing.lineWidth = 3;
    drawing.moveTo(first.x, first.y);
    for (const { x, y } of others) drawing.lineTo(x, y);
    drawing.close();
    drawing.stroke();
  }
}
