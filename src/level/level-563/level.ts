import { Homes, makeDraggable } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import { component, type Node, type Touch } from '../../engine';

/** A big child holds the ball where a small one can't reach it. Bring them together, and they are a team. */
@component('kvorm_qev_level-563')
export class Level_563 extends LevelRules {
  big!: Node;
  small!: Node;
  /** The two after they have met. */
  bigPos!: Node;
  smallPos!: Node;
  /** How it ends. */
  scene1!: Node;

  private startPos!: Homes;

  override onLoad(): void {
    const { big, small } = this;
    this.startPos = new Homes([big, small]);
    for (const [child, other] of [
      [big, small],
      [small, big],
    ]) {
      child.on('start', () => this.gameBase.onClickSound(), this);
      makeDraggable(child, this, {
        when: () => !this.isWin,
        isRaised: true,
        onDrop: (touch) => this.letGo(touch, child, other),
      });
    }
  }

  private letGo(touch: Touch, child: Node, other: Node): void {
    if (child.overlaps(other)) {
      this.meet();
      return;
    }
    this.gameBase.showWrong(touch);
    this.startPos.send(child, 0.3);
  }

  private meet(): void {
    const { big, small, bigPos, smallPos, scene1 } = this;
    this.isWin = true;
    big.active = false;
    small.active = false;
    bigPos.active = true;
    smallPos.active = true;
    this.gameBase.playXiuSound();
    this.scheduleOnce(() => {
      scene1.active = true;
      big.parent!.active = false;
      this.gameBase.gameRight(1);
    }, 1);
  }
}
