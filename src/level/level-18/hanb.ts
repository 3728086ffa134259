/*
 * Gives food a random starting scale and keeps it between 1 and 5 while bumps change it.
 */
import { PhysicsCollider } from '../../component/physics-contact';
import { type Collider, component, host, type Sprite } from '../../engine';
import type { Contact } from '../../engine/physics';

/** Food of any size, which swells a little with every bump. */
@component('Hanb')
export class Hanb extends PhysicsCollider {
  sprite!: Sprite;
  readonly maxScale = 5;

  override start(): void {
    // A random value of 0.5 gives 1 + 4 * 0.5 = 3.
    this.setSpriteScale(1 + (this.maxScale - 1) * host.random());
  }

  setSpriteScale(scale: number): void {
    this.sprite.node.scale = scale;
  }

  override onBeginContact(_contact: Contact, _own: Collider, _other: Collider): void {
    this.setSpriteScale(Math.min(this.maxScale, this.sprite.node.scale + 0.2));
  }

  /**
   * Takes back 0.01 less than the bump gave: 3 grows to 3.2 on contact and ends at 3.01.
   */
  override onEndContact(_contact: Contact, _own: Collider, _other: Collider): void {
    this.setSpriteScale(Math.max(1, this.sprite.node.scale - 0.19));
  }
}
