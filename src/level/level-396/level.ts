import { DrawLineRules } from '../../component/line-game';
import type { PhysicsContact } from '../../component/physics-contact';
import {
  audio,
  CircleCollider,
  type Collider,
  component,
  type Node,
  type Picture,
  type Sprite,
} from '../../engine';
import { LineCollider } from '../../engine/physics';
import { flush, hit } from '../../sound';

/** A wrecking ball smashes every line in its way. Its chain doesn't: a line that holds that up saves him. */
@component('kvorm_qev_level-396')
export class Level_396 extends DrawLineRules {
  ball!: PhysicsContact;
  man!: Node;
  face!: Sprite;
  relieved!: Picture;

  override start(): void {
    const { drawLine, gameBase } = this;
    this.ball.onBeginContact = (_contact, own, other) => this.crash(own, other);
    drawLine.onDrawStartCallBack = () => gameBase.onClickSound();
    drawLine.onBreakObjBeginContact = (_contact, _own, other) => this.strike(other);
    drawLine.onTimeEnd = () => this.spare();
  }

  private crash(own: Collider, other: Collider): void {
    if (!(own instanceof CircleCollider) || !(other instanceof LineCollider)) return;
    other.node.destroy();
    audio.playEffect(hit);
  }

  private strike({ node }: Collider): void {
    if (!this.gameBase.isGame || node !== this.ball.node) return;
    this.drawLine.killCharacter(this.man);
    this.drawLine.playBombSound();
    this.gameBase.showWrong(null, 999, true);
  }

  private spare(): void {
    this.face.frame = this.relieved;
    audio.playEffect(flush);
    this.gameBase.gameRight(1);
  }
}
