import { Component, component, tween } from '../../engine';
import { tremble } from './tremble';

/** Its node is no piece, or no place to draw on: it shakes when somebody tries. */
@component('StaysPut')
export class StaysPut extends Component {
  override onLoad(): void {
    this.node.on('start', () => tween(this.node, tremble(0.05, 9)), this);
  }
}
