import { audio, Component, component, type Sound, type Touch, touch } from '../../engine';
import { click } from '../../sound';

/** Clicks when its node is touched, and leaves the touch to whoever takes it. */
@component('TouchSound')
export class TouchSound extends Component {
  clickSound: Sound | null = click;

  override onLoad(): void {
    touch.watch(this, { start: (event) => this.hear(event) });
  }

  private hear({ location }: Touch): void {
    if (!this.node.holds(location)) return;
    const taker = touch.takerAt(location);
    if (!taker || taker.isInside(this.node) || this.node.isInside(taker)) audio.playEffect(this.clickSound);
  }
}
