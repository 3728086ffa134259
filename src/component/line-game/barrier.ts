import { Component, component, tween } from '../../engine';
import { ActionUtils } from '../action-utils';

/** Nothing can be drawn here: it shakes when somebody tries. */
@component('Barrier')
export class Barrier extends Component {
  override onLoad(): void {
    this.node.on('start', () => tween(this.node, ActionUtils.shackAction(0.2, 8)), this);
  }
}
