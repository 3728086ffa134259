import { DrawPhysicsLineGame } from '../../component/line-game';
import { audio, type Collider, component, type Sound } from '../../engine';
import type { Contact } from '../../engine/physics';

/** The tag of what falls and swings. */
const DANGER = 2;

/** A lamp falls and a sandbag swings: a singer needs a roof and a wall. */
@component('kvorm_qev_level-201')
export class Level_201 extends DrawPhysicsLineGame {
  hitSound!: Sound;

  override onBreakObjBeginContact(_contact: Contact, { node }: Collider, { tag }: Collider): void {
    if (!this.isGame || tag !== DANGER) return;
    this.blowUp(node);
    audio.playEffect(this.hitSound);
    this.showWrong();
  }

  override onTimeEnd(): void {
    this.gameRight(0.2);
  }
}
