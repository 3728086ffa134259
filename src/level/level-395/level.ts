import { DrawLineRules } from '../../component/line-game';
import type { PhysicsContact } from '../../component/physics-contact';
import { by, type Collider, component, forever, type Node, type Touch, to, tween } from '../../engine';
import type { Contact } from '../../engine/physics';

/** Units a second by which the belt carries what lies on it. */
const BELT_SPEED = 150;
/** How far the hammer swings, and in how many seconds. */
const [STROKE, STROKE_SECONDS] = [80, 1];
/** Whom a hammer may meet. */
const Tag = { Line: 0, Man: 1 } as const;

/** A sleeper on a belt nears a hammer that smashes every line. Only a line that holds him back saves him. */
@component('kvorm_qev_level-395')
export class Level_395 extends DrawLineRules {
  itemBelt!: PhysicsContact;
  hammer!: PhysicsContact;
  gears!: Node[];
  sleeper!: Node;

  override start(): void {
    const { drawLine } = this;
    this.itemBelt.onPreSolve = (contact) => this.carry(contact);
    this.hammer.onBeginContact = (_contact, _own, other) => this.strike(other);
    drawLine.onFirstDrawEnd = () => this.switchOn();
    drawLine.onDrawStartCallBack = (touch) => this.click(touch);
    drawLine.onTimeEnd = () => this.spare();
  }

  private carry(contact: Contact): void {
    if (this.gameBase.isGame) contact.tangentSpeed = BELT_SPEED;
  }

  private strike({ tag, node }: Collider): void {
    const { gameBase, drawLine } = this;
    if (!gameBase.isGame || (tag !== Tag.Line && tag !== Tag.Man)) return;
    drawLine.playBombEff(node);
    drawLine.playBombSound();
    if (tag === Tag.Line) {
      node.destroy();
      return;
    }
    node.active = false;
    gameBase.showWrong(null, 999);
    gameBase.isGame = false;
    drawLine.restartGame(2);
  }

  private switchOn(): void {
    tween(this.hammer.node, forever(by(STROKE_SECONDS, { y: -STROKE }), by(STROKE_SECONDS, { y: STROKE })));
    for (const gear of this.gears) tween(gear, forever(by(4, { angle: -360 })));
  }

  /** He only turns over. */
  private spare(): void {
    if (!this.gameBase.isGame) return;
    this.gameBase.gameRight(1);
    tween(this.sleeper, to(0.4, { scaleX: -this.sleeper.scaleX }, 'quadInOut'));
  }

  private click(_touch: Touch): void {
    if (this.gameBase.isGame) this.gameBase.onClickSound();
  }
}
