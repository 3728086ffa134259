import { audio, component, events, to, tween } from '../../engine';
import { tap } from '../../sound';
import { StaysPut } from '../action-utils';
import { isBackdrop } from '../gesture';
import { LevelEvent } from '../outcome';

/** Nobody draws on it: it shakes when somebody tries. Once the level is won it bars nothing any more, and fades. */
@component('Barrier')
export class Barrier extends StaysPut {
  override onLoad(): void {
    super.onLoad();
    // A large one is taken for ground, of which nothing is heard.
    if (isBackdrop(this.node)) this.node.on('start', () => audio.playEffect(tap), this);
    events.on(LevelEvent.Won, () => tween(this.node, to(0.3, { opacity: 0 })), this);
  }
}
