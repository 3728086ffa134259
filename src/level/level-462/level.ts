import { offerGoods } from '../../component/goods';
import { LevelRules } from '../../component/level-base';
import { ClipPlayer, component, type Node } from '../../engine';

/** Hair has to be brought to a head. */
@component('kvorm_qev_level-463')
export class Level_463 extends LevelRules {
  /** Its clip shows what the two in the picture say to it. */
  game!: Node;
  hair!: Node;
  head0!: Node;

  override start(): void {
    const { hair, head0 } = this;
    offerGoods([hair], this, { clicks: true, takes: () => hair.overlaps(head0) && this.putOn() });
  }

  private putOn(): true {
    this.hair.active = false;
    this.game.getComponent(ClipPlayer)?.play();
    this.celebrate();
    return true;
  }

  protected celebrate(): void {
    this.gameBase.gameRight(1);
  }
}

/** A bald man wants the hair on the poster. Scissors don't help there. */
@component('kvorm_qev_level-462')
export class Level_462 extends Level_463 {
  star!: Node;

  protected override celebrate(): void {
    this.star.active = true;
    this.gameBase.playRightStarSound();
    this.gameBase.gameRight(1.5);
  }
}
