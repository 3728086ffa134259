import { physics } from '../../engine/physics';
import { SelfContained } from '../self-contained';

/** Keeps the physics world on for as long as it lives. */
export class PhysicsOpenComponent extends SelfContained {
  readonly phyMgr = physics;
  /** Whether the world was on before. */
  isPhyEnable = false;

  override onLoad(): void {
    this.isPhyEnable = this.phyMgr.enabled;
    this.phyMgr.enabled = true;
  }

  override onDestroy(): void {
    this.phyMgr.enabled = this.isPhyEnable;
  }
}
