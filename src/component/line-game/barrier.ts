import { component, events, to, tween } from '../../engine';
import { StaysPut } from '../action-utils';
import { LevelEvent } from '../outcome';

/** Nobody draws on it: it shakes when somebody tries. Once the level is won it bars nothing any more, and fades. */
@component('Barrier')
export class Barrier extends StaysPut {
  override onLoad(): void {
    super.onLoad();
    events.on(LevelEvent.Won, () => tween(this.node, to(0.3, { opacity: 0 })), this);
  }
}
