import { offerGoods } from '../../component/goods';
import { LevelRules } from '../../component/level-base';
import { component, type Node } from '../../engine';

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

  override onLoad(): void {
    const { big, small } = this;
    offerGoods([big, small], this, {
      clicks: true,
      isRaised: true,
      takes: () => big.overlaps(small) && this.meet(),
    });
  }

  private meet(): true {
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
    return true;
  }
}
