/*
 * Swells the heart a step when a contact begins and gives it a fresh random scale when one ends,
 * then passes the contact on to PhysicsCollider.
 */
import { type Collider, component, host, type Sprite } from '../../engine';
import type { Contact } from '../../engine/physics';
import { PhysicsCollider } from '../physics-contact';

/** A ball with a heart that swells whenever it touches something. */
@component('LoveBall')
export class LoveBall extends PhysicsCollider {
  sprite!: Sprite;
  /** It counts as inside. */
  isActive = false;

  setScale(scale: number): void {
    this.node.scale = scale;
  }

  override onBeginContact(contact: Contact, own: Collider, other: Collider): void {
    // The heart's limit shrinks as the ball's scale grows: at scale 1 the ends are 0.1 and 1.2, so
    // 1.1 + 0.2 stops at 1.2. Sorting keeps the lower end first even for a scale above 2.1.
    const ends = [0.1, 2.2 - this.node.scale].sort((a, b) => a - b);
    const heart = this.sprite.node;
    heart.scale = Math.min(ends[1], Math.max(ends[0], heart.scale + 0.2));
    super.onBeginContact(contact, own, other);
  }

  override onEndContact(contact: Contact, own: Collider, other: Collider): void {
    this.sprite.node.scale = 0.5 + host.random() * 0.5;
    super.onEndContact(contact, own, other);
  }
}
