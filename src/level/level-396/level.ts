import { DrawLineRules } from '../../component/line-game';
import type { PhysicsContact } from '../../component/physics-contact';
import {
  audio,
  CircleCollider,
  type Collider,
  component,
  contains,
  type Node,
  type Picture,
  type Sprite,
} from '../../engine';
import { LineCollider, RigidBody } from '../../engine/physics';
import { flush, hit } from '../../sound';

/** So close under the crane a line is tied to it: nothing can be drawn on it. */
const KNOT = 50;
/** In degrees, as the ball comes from the left: from here on it has swung too far to be tied up. */
const SWUNG = -47;

/** How a line flies that the ball has hit: units a second upwards, and radians a second. */
const [LIFT, SPIN] = [300, 3];

/** A wrecking ball smashes every line in its way. Its chain doesn't: a line that holds that up saves him. */
@component('kvorm_qev_level-396')
export class Level_396 extends DrawLineRules {
  ball!: PhysicsContact;
  man!: Node;
  crane!: Node;
  face!: Sprite;
  relieved!: Picture;

  private hung!: { x: number; y: number; angle: number };

  override start(): void {
    const { drawLine, gameBase } = this;
    const { x, y, angle } = this.ball.node;
    this.hung = { x, y, angle };
    this.ball.onBeginContact = (_contact, own, other) => this.crash(own, other);
    drawLine.onDrawStartCallBack = () => gameBase.onClickSound();
    drawLine.onBreakObjBeginContact = (_contact, _own, other) => this.strike(other);
    drawLine.onTimeEnd = () => this.spare();
  }

  private crash(own: Collider, other: Collider): void {
    if (!(own instanceof CircleCollider) || !(other instanceof LineCollider) || other.sensor) return;
    if (this.isRope(other)) {
      this.tieUp();
      return;
    }
    this.knockAway(other);
    audio.playEffect(hit);
  }

  /** It hangs where it began: a line through it or its chain would push both off the crane. */
  private tieUp(): void {
    this.ball.get(RigidBody).type = 'static';
    this.scheduleOnce(() => this.ball.node.put(this.hung));
  }

  /** It tumbles down and holds up nothing any more. */
  private knockAway(line: LineCollider): void {
    const { x, y } = this.ball.get(RigidBody).linearVelocity;
    line.sensor = true;
    const body = line.get(RigidBody);
    body.type = 'dynamic';
    body.linearVelocity = { x, y: y + LIFT };
    body.angularVelocity = -SPIN;
  }

  /** From the crane to the ball while that still hangs back: it is tied up. */
  private isRope({ node, points }: LineCollider): boolean {
    const { x, y, width, height } = this.crane.ownBox();
    const reached = { x, y: y - KNOT, width, height: height + KNOT };
    return this.ball.node.angle < SWUNG && points.some((point) => contains(reached, node.toWorld(point)));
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
