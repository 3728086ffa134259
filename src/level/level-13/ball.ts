import { type Collider, Component, component } from '../../engine';
import type { Contact } from '../../engine/physics';

/** A drop. Whoever lets it fall says what becomes of it where it lands. */
@component('kvorm_qev_Ball')
export class Ball extends Component {
  onBeginContact: (contact: Contact, own: Collider, other: Collider) => void = () => undefined;
}
