import { DrawPhysicsLineGame } from '../../component/line-game';
import { type Collider, component, type Figure } from '../../engine';
import type { Contact } from '../../engine/physics';

/** The boy's tag. */
const BOY = 1;

/** A balloon flies off. Under a slope that rises towards the boy it slides into his hands. */
@component('kvorm_qev_level-198')
export class Level_198 extends DrawPhysicsLineGame {
  zan!: Figure;

  override onFirstDrawEnd(): void {
    this.putOnLine(this.lineBreakObjs[0].node, 'under');
  }

  override onBreakObjBeginContact(_contact: Contact, _balloon: Collider, { tag }: Collider): void {
    if (tag !== BOY || !this.isGame) return;
    this.zan.node.active = true;
    this.gameRight();
  }

  override onTimeEnd(): void {
    this.showWrong();
  }
}
