import { burst, DrawPhysicsLineGame } from '../../component/line-game';
import { audio, type Collider, component, type Node, type Touch } from '../../engine';
import { type Contact, LineCollider, type RigidBody } from '../../engine/physics';
import { cheer, hit, moo } from '../../sound';

/** How fast the bull runs, in units a second. */
const CHARGE = 780;
/** Whatever lifts it less than this breaks: the share of the push that goes upwards. */
const LIFT = 0.44;
/** A line that begins no higher over the sand stands on it, with a foot so many times as long as high. */
const FOOT = { height: 50, length: 1.5 };

/** A bull charges at a bullfighter and breaks every wall. A ramp carries it over his head. */
@component('kvorm_qev_level-199')
export class Level_199 extends DrawPhysicsLineGame {
  niu!: RigidBody;
  role!: Node;

  /** Nobody's finger meets the sand exactly, and a bull would break a ramp that hangs in the air. */
  override onTouchEnd(touch: Touch): void {
    const { drawPoints } = this;
    const sand = this.role.worldBox().y;
    const isFromLeft = (drawPoints[0]?.x ?? 0) <= (drawPoints.at(-1)?.x ?? 0);
    const end = isFromLeft ? drawPoints[0] : drawPoints.at(-1);
    const high = end ? end.y - sand : 0;
    if (end && drawPoints.length > 1 && high > 0 && high < FOOT.height) {
      const foot = { x: end.x - high * FOOT.length, y: sand };
      drawPoints.splice(isFromLeft ? 0 : drawPoints.length, 0, foot);
    }
    super.onTouchEnd(touch);
  }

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
    if (node === this.niu.node && other instanceof LineCollider && -normal.y < LIFT) {
      burst(this.node, this.bombEff, node);
      other.node.destroy();
      audio.playEffect(hit);
    }
  }

  override onTimeEnd(): void {
    audio.playEffect(cheer);
    this.gameRight(0.2);
  }
}
