import { DrawPhysicsLineGame } from '../../component/line-game';
import { audio, type Collider, component, type Node } from '../../engine';
import { type Contact, LineCollider, type RigidBody } from '../../engine/physics';
import { cheer, hit, moo } from '../../sound';

/** How fast the bull runs, in units a second. */
const CHARGE = 780;
/** What stands steeper than this in its way breaks: the sideways share of the push. */
const STEEP = 0.9;

/** A bull charges at a bullfighter and breaks every wall. A ramp carries it over his head. */
@component('kvorm_qev_level-199')
export class Level_199 extends DrawPhysicsLineGame {
  niu!: RigidBody;
  role!: Node;

  override onFirstDrawEnd(): void {
    this.niu.linearVelocity = { x: CHARGE, y: 0 };
    audio.playEffect(moo);
  }

  /** Both can be touched: he by the bull alone, the bull by lines. */
  override onBreakObjBeginContact({ normal }: Contact, { node }: Collider, other: Collider): void {
    if (!this.isGame) return;
    if (node === this.role && other.node === this.niu.node) {
      this.blowUp(node);
      this.showWrong();
    }
    if (node === this.niu.node && other instanceof LineCollider && Math.abs(normal.x) > STEEP) {
      other.node.destroy();
      audio.playEffect(hit);
    }
  }

  override onTimeEnd(): void {
    audio.playEffect(cheer);
    this.gameRight(0.2);
  }
}
