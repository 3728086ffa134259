import { PhysicsCollider } from '../../component/physics-contact';
import { ToyBox } from '../../component/toy-box';
import { audio, type Collider, component, type Node, type Sound } from '../../engine';
import { type Contact, physics, RigidBody } from '../../engine/physics';

/** How fast a block follows the finger, and how heavily it falls. */
const [DRAG, GRAVITY] = [60, 4];

/** A toy without an end: iron blocks to throw, which clink when they meet. */
@component('kvorm_qev_level-980')
export class Level_980 extends ToyBox {
  /** Its children are the blocks. */
  boxs!: Node;
  colliderSound!: Sound;

  override onLoad(): void {
    physics.runFor(this);
    for (const block of this.boxs.children) {
      block.get(RigidBody).gravityScale = GRAVITY;
      const contact = block.addComponent(IronContact, { gameMgr: this });
      this.addThing(block, DRAG, () => contact.reset());
    }
  }

  playColliderSound(): void {
    audio.playEffect(this.colliderSound);
  }
}

/** Hears what a block runs into. */
class IronContact extends PhysicsCollider {
  gameMgr!: Level_980;
  /** It has clinked; a finger that lets go of it makes it ready again. */
  isSound = false;

  reset(): void {
    this.isSound = false;
  }

  override onBeginContact(_contact: Contact, _own: Collider, { node }: Collider): void {
    const other = node.getComponent(IronContact);
    if (!other || other.isSound) return;
    this.isSound = true;
    this.gameMgr.playColliderSound();
  }
}
