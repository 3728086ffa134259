import { Component, component, Drawing, type Node, type Point } from '../../engine';

/** A cord from its node to another, drawn behind both: stems, ropes and strings of things that move. */
@component('Cord')
export class Cord extends Component {
  end!: Node;
  /** Where it is tied, from either node's anchor. */
  from: Readonly<Point> = { x: 0, y: 0 };
  to: Readonly<Point> = { x: 0, y: 0 };
  /** How far its middle is lifted; a rope that hangs through has less than 0. */
  bow = 0;
  color = '#5cb874';
  thickness = 9;

  private cord!: Drawing;

  override onLoad(): void {
    this.cord = this.getComponent(Drawing) ?? this.node.addComponent(Drawing);
    this.lateUpdate();
  }

  override lateUpdate(): void {
    const { cord, node, end, bow, color, thickness } = this;
    if (!end?.isValid) return;
    const [a, b] = [this.from, node.toLocal(end.toWorld(this.to))];
    // Up in the world, seen from the node.
    const up = node.toLocal({ x: node.worldPosition.x, y: node.worldPosition.y + bow });
    cord.clear();
    cord.lineWidth = thickness;
    cord.moveTo(a.x, a.y);
    cord.bezierCurveTo(a.x + up.x, a.y + up.y, b.x + up.x, b.y + up.y, b.x, b.y);
    cord.stroke(color);
  }
}
