import { audio, type Collider, Component, component } from '../../engine';
import type { Contact } from '../../engine/physics';
import { thud } from '../../sound';

/** What the dog drops. It tells the level once when it lands in the toilet. */
@component('Shit')
export class Shit extends Component {
  /** Counted already, this time round. */
  isReceive = false;
  onReceived: () => void = () => {};

  onBeginContact(_contact: Contact, _own: Collider, other: Collider): void {
    if (other.node.name === 'floor') audio.playEffect(thud);
    if (this.isReceive || other.node.name !== 'closestool') return;
    this.isReceive = true;
    this.node.active = false;
    this.onReceived();
  }
}
