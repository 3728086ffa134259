import { physics } from '../../engine/physics';
import { SelfContained } from '../self-contained';

/** Keeps the physics world on for as long as it lives. */
export class PhysicsOpenComponent extends SelfContained {
  readonly phyMgr = physics;

  override onLoad(): void {
    this.phyMgr.runFor(this);
  }
}
