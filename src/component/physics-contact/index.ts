import { type Collider, Component, component } from '../../engine';
import type { Contact } from '../../engine/physics';

type Hook = (contact: Contact, own: Collider, other: Collider) => void;

/** Hands the contacts of its node to whoever puts hooks in. */
@component('PhysicsContact')
export class PhysicsContact extends Component {
  onBeginContact: Hook = () => {};
  onEndContact: Hook = () => {};
  onPreSolve: Hook = () => {};
}

@component('PhysicsCollider')
export class PhysicsCollider extends PhysicsContact {}
