import { type Collider, component } from '../../engine';
import { type Contact, LineCollider } from '../../engine/physics';
import { type ContactHook, PhysicsCollider } from '../physics-contact';

/** Somebody whom things can hit. A drawn line does him no harm. */
@component('Man')
export class Man extends PhysicsCollider {
  isDeath = false;
  onBeginContactCallBack: ContactHook = () => {};

  override onBeginContact(contact: Contact, own: Collider, other: Collider): void {
    super.onBeginContact(contact, own, other);
    if (!(other instanceof LineCollider)) this.onBeginContactCallBack(contact, own, other);
  }
}
