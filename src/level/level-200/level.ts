import { DrawPhysicsLineGame } from '../../component/line-game';
import { audio, type Collider, component, type Node, type Sound } from '../../engine';
import type { Contact } from '../../engine/physics';

/** An apple always falls into its basket. On a slide it reaches the head that it is meant for. */
@component('kvorm_qev_level-200')
export class Level_200 extends DrawPhysicsLineGame {
  /** An apple on a head. */
  sound!: Sound;
  apple!: Node;
  idea!: Node;

  override onFirstDrawEnd(): void {
    this.putOnLine(this.apple);
  }

  override onBreakObjBeginContact(_contact: Contact, _head: Collider, { node }: Collider): void {
    if (!this.isGame || node !== this.apple) return;
    audio.playEffect(this.sound);
    this.idea.active = true;
    this.gameRight(0.8);
  }

  override onTimeEnd(): void {
    this.showWrong();
  }
}
