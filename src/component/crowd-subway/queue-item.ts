import { Component, component, Sprite } from '../../engine';
import { heads } from './animals';

/** Somebody in the queue, of whom one sees the head. */
@component('QueueItem')
export class QueueItem extends Component {
  type = -1;

  setData(type: number): void {
    this.type = type;
    this.get(Sprite).frame = heads[type];
  }
}
