import { type Collider, Component, component } from '../../engine';
import type { Contact } from '../../engine/physics';

/** What hears a contact: the contact, the own collider and the other one. */
export type ContactHook = (contact: Contact, own: Collider, other: Collider) => void;

/** Hands the contacts of its node to whoever puts hooks in. */
@component('PhysicsContact')
export class PhysicsContact extends Component {
  onBeginContact: ContactHook = () => {};
  onEndContact: ContactHook = () => {};
  onPreSolve: ContactHook = () => {};
}

/** What hears of its node's contacts by itself: kinds of things extend it. */
@component('PhysicsCollider')
export class PhysicsCollider extends Component {
  onBeginContact(_contact: Contact, _own: Collider, _other: Collider): void {}
  onEndContact(_contact: Contact, _own: Collider, _other: Collider): void {}
}
