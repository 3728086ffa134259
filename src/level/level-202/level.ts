import { DrawPhysicsLineGame } from '../../component/line-game';
import { audio, type Collider, component, type Node, type Sound } from '../../engine';
import type { Contact } from '../../engine/physics';

/** Below this height a glass has fallen through. */
const LOST = -230;
/** How fast the glasses set off, in units a second. */
const PUSH = 220;

/** Two glasses slide towards each other, and into the gap between the tables. Over a bridge they meet. */
@component('kvorm_qev_level-202')
export class Level_202 extends DrawPhysicsLineGame {
  eff!: Node;
  cheersSound!: Sound;

  override onFirstDrawEnd(): void {
    for (const glass of this.dynamicObjs) {
      this.putOnLine(glass.node);
      glass.velocityX = -Math.sign(glass.node.x) * PUSH;
    }
  }

  override onBreakObjBeginContact(_contact: Contact, { node }: Collider, other: Collider): void {
    const areBothGlasses = this.lineBreakObjs.some((glass) => glass.node === other.node);
    if (!this.isGame || !areBothGlasses || node.y < LOST) return;
    const [a, b] = [node.worldPosition, other.node.worldPosition];
    this.eff.worldPosition = { x: (a.x + b.x) / 2, y: (a.y + b.y) / 2 + 40 };
    this.eff.active = true;
    audio.playEffect(this.cheersSound);
    this.gameRight(0.8);
  }

  override onTimeEnd(): void {
    this.showWrong();
  }
}
