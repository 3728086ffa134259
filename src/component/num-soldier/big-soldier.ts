/*
 * Adds two effect figures to the plain soldier: a flash that covers its first appearance, and a
 * strike effect that the inherited attack sets off through showAttack.
 */
import { component, type Figure } from '../../engine';
import { soldierKind } from './kinds';
import { numSoldier_soldier } from './soldier';

/** The player's big soldier, and every enemy. */
@component('numSoldier_bigSoldier')
export class numSoldier_bigSoldier extends numSoldier_soldier {
  levelupSkeleton: Figure | null = null;
  attackSkeleton: Figure | null = null;

  override onLoad(): void {
    super.onLoad();
    // Kinds 5 to 8 are the enemies, which rest at once; the player's big one gets its pose when
    // the base makes it walk.
    if (this.soldierKind >= soldierKind.enemy_small_blue) this.idle();
  }

  /** Grows out of a flash, and tells when it is there. */
  showLevelup(onEnd: () => void): void {
    const flash = this.levelupSkeleton;
    if (!flash) {
      // Without a flash the callback runs before this method returns.
      onEnd();
      return;
    }
    this.fade(0);
    flash.node.active = true;
    flash.onComplete = () => {
      flash.node.active = false;
      this.fade(255);
      onEnd();
    };
    flash.setAnimation(0, 'animation', false);
  }

  override showAttack(): void {
    if (!this.attackSkeleton) return;
    this.attackSkeleton.node.active = true;
    this.attackSkeleton.setAnimation(0, 'animation', false);
  }
}
