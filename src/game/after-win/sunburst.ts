import {
  by,
  Component,
  component,
  Drawing,
  forever,
  type NodeData,
  type NodeValues,
  node,
  tween,
  use,
} from '../../engine';

const RAYS = 14;
/** Longer than the way from the middle of the tallest screen to its corner. */
const LENGTH = 1150;
/** Seconds for a full turn. */
const TURN = 50;

/** Draws rays and turns them slowly. They are lines, not a picture: no texture of that size is needed. */
@component('Sunburst')
export class Sunburst extends Component {
  override onLoad(): void {
    const rays = this.get(Drawing);
    for (let index = 0; index < RAYS; index++) {
      rays.moveTo(0, 0);
      for (const edge of [index, index + 0.5]) {
        const angle = (edge / RAYS) * 2 * Math.PI;
        rays.lineTo(Math.cos(angle) * LENGTH, Math.sin(angle) * LENGTH);
      }
      rays.close();
    }
    rays.fill();
    tween(this.node, forever(by(TURN, { angle: -360 })));
  }
}

/** Rays behind what is won; `strength` is how much they lighten the dark, from 0 to 1. */
export const sunburst = (values: NodeValues = {}, strength = 0.14): NodeData =>
  node('rays', { color: '#ffe3a0', ...values, with: [use(Drawing, { fillAlpha: strength }), use(Sunburst)] });
