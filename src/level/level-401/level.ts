import type { EffectComponent } from '../../component/effect';
import { DrawLineRules } from '../../component/line-game';
import { type Collider, component, distance, type Node } from '../../engine';
import type { RigidBody } from '../../engine/physics';

/** How the paint bomb is thrown, in units a second. */
const THROW = { x: -150, y: 550 };
/** How far it splashes when the time is up. */
const REACH = 300;
const Tag = { Good: 1, Bad: 2, Bomb: 3 } as const;

/** A thief throws a paint bomb at a painter. A wall sends it back to him. */
@component('kvorm_qev_level-401')
export class Level_401 extends DrawLineRules {
  effCom!: EffectComponent;
  bomb!: RigidBody;
  /** The good one, then the bad one. */
  roles!: Node[];

  override start(): void {
    const { drawLine } = this;
    drawLine.onDrawStartCallBack = () => this.gameBase.onClickSound();
    drawLine.onFirstDrawEnd = () => {
      this.bomb.linearVelocity = THROW;
    };
    drawLine.onBreakObjBeginContact = (_contact, own, other) => {
      if (own.tag === Tag.Bomb && drawLine.isGame) this.hit(other);
    };
    drawLine.onTimeEnd = () => this.end();
  }

  private hit({ tag, node }: Collider): void {
    const { drawLine, gameBase } = this;
    if (tag !== Tag.Good && tag !== Tag.Bad) return;
    if (tag === Tag.Good) gameBase.showWrong(null, 999, true);
    else gameBase.gameRight(1);
    drawLine.isGame = false;
    drawLine.killCharacter(node);
    this.setOff();
  }

  private setOff(): void {
    const { node } = this.bomb;
    node.active = false;
    this.effCom.playEffect(0, node);
  }

  private end(): void {
    const { drawLine, gameBase, roles, bomb } = this;
    if (!gameBase.isGame) return;
    drawLine.isGame = false;
    this.setOff();
    const near = roles.filter(
      ({ worldPosition }) => distance(worldPosition, bomb.node.worldPosition) < REACH,
    );
    for (const role of near) drawLine.killCharacter(role);
    const last = near.at(-1);
    if (last === roles[1]) gameBase.gameRight(1);
    else if (last) gameBase.showWrong(roles[0], 999, true, 0);
    else gameBase.showWrong(roles[1], 999, true, 1);
  }
}
