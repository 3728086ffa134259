import { Component, component, Mask, PolygonCollider } from '../../engine';

/** Clips its children to the outline of its node's polygon collider. */
@component('PolygonMask')
export class PolygonMask extends Component {
  override onLoad(): void {
    if (!this.getComponent(PolygonCollider)) this.node.addComponent(PolygonCollider);
    if (!this.getComponent(Mask)) this.node.addComponent(Mask, { kind: 'drawn' });
    this.draw();
  }

  /** Draws the outline anew, from the collider's present points. */
  draw(): void {
    const { points, offset } = this.get(PolygonCollider);
    const { drawing } = this.get(Mask);
    drawing.clear();
    for (const [index, { x, y }] of points.entries()) {
      if (index === 0) drawing.moveTo(x + offset.x, y + offset.y);
      else drawing.lineTo(x + offset.x, y + offset.y);
    }
    drawing.close();
    drawing.fill();
  }
}
