import { audio, by, Component, component, repeat, sequence, stopAll, tween } from '../../engine';
import { alarm } from '../../sound';

/** Half of a shake, in degrees. */
const LEAN = 9;

/** An alarm clock that does what it can. It rings in vain: cream is in her ears, too. */
@component('Alarm')
export class Alarm extends Component {
  override onLoad(): void {
    this.node.on('start', () => this.ring(), this);
  }

  private ring(): void {
    const { node } = this;
    stopAll(node);
    node.angle = 0;
    audio.playEffect(alarm);
    const shake = sequence(
      by(0.03, { angle: LEAN }),
      by(0.06, { angle: -2 * LEAN }),
      by(0.03, { angle: LEAN }),
    );
    tween(node, repeat(5, shake));
  }
}
