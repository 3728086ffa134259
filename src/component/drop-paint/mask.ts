/*
 * On start, traces each polygon collider of its node into the `Mask` drawing.
 */
import { Component, component, Mask, PolygonCollider } from '../../engine';

/** Clips its children to the outlines of its node's polygon colliders. */
@component('DropPaintMask')
export class DropPaintMask extends Component {
  override start(): void {
    this.draw();
  }

  draw(): void {
    const { drawing } = this.get(Mask);
    drawing.clear();
    for (const { points } of this.node.getComponents(PolygonCollider)) {
      // The path begins at the last corner, so the loop draws every edge, the closing one
      // included.
      const last = points.at(-1)!;
      drawing.moveTo(last.x, last.y);
      for (const { x, y } of points) drawing.lineTo(x, y);
      drawing.close();
      drawing.fill();
    }
  }
}
