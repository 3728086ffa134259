import { type Collider, component, delay, events, hide, to, tween } from '../../engine';
import type { Contact } from '../../engine/physics';
import { PhysicsCollider } from '../physics-contact';

declare global {
  interface GameEvents {
    isFall: [];
  }
}

/** Tells the game of a block that has landed. */
export const LANDED = 'isFall';
/** The tag of what blocks land on. */
export const GROUND = 1;
/** Seconds in which a block is still seen after it has landed, and in which it fades. */
const [SEEN, FADE] = [0.2, 0.4];

/** A block of the tower. */
@component('BuildingBlock')
export class BuildingBlock extends PhysicsCollider {
  /** It has landed. */
  isFall = false;

  override onBeginContact(_contact: Contact, _own: Collider, other: Collider): void {
    if (this.isFall || other.tag !== GROUND) return;
    this.isFall = true;
    events.emit(LANDED);
    // It slid out like soap, and would glide over the floor without end.
    tween(this.node, delay(SEEN), to(FADE, { opacity: 0 }), hide());
  }
}
