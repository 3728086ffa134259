import { Rubbing } from '../../component/rubbing';
import { component, type Figure, type Node, type Picture, type Sprite } from '../../engine';

/** Seconds until the gum is forgotten. */
const FADE = 1;

/** Chewing gum holds her to the wrong one. */
@component('kvorm_qev_level-104')
export class Level_104 extends Rubbing {
  /** She where she is stuck, and where she wants to be. */
  girlNode0!: Node;
  girlNode1!: Node;
  boySprite!: Sprite;
  opponentSprite!: Sprite;
  boySmileSpriteFrame!: Picture;
  opponentCrySpriteFrame!: Picture;
  heartDragonBones!: Figure;

  protected override readonly radius = 25;
  protected readonly enough = 0.73;
  protected override readonly markAfter = 0.6;

  protected onEnough(): void {
    this.daubCom.drawFinish();
    this.daubCom.node.parent!.active = false;
    this.scheduleOnce(() => this.part(), FADE);
  }

  private part(): void {
    this.boySprite.frame = this.boySmileSpriteFrame;
    this.girlNode0.active = false;
    this.girlNode1.active = true;
    this.opponentSprite.frame = this.opponentCrySpriteFrame;
    this.heartDragonBones.node.active = true;
    this.gameRight();
  }
}
