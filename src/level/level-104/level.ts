import { Homes, makeDraggable } from '../../component/gesture';
import { Rubbing } from '../../component/rubbing';
import { component, type Figure, type Node, type Picture, type Sprite, stopAll } from '../../engine';

/** Seconds until the gum is forgotten. */
const FADE = 1;
/** So far each of them can be pulled, and so wide is the gum between them. */
const [GIVES, WIDE] = [50, 238];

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
  /** The wrong one. */
  opponentNode!: Node;
  /** Holds the gum. */
  stain!: Node;

  protected override readonly radius = 25;
  protected readonly enough = 0.73;
  protected override readonly markAfter = 0.6;

  private homes!: Homes;

  override start(): void {
    super.start();
    const { girlNode0: girl, opponentNode: rival } = this;
    this.homes = new Homes([girl, rival, this.stain]);
    this.pullable(girl, { left: girl.x - GIVES, right: girl.x });
    this.pullable(rival, { left: rival.x, right: rival.x + GIVES });
  }

  /** Whoever is pulled away comes along a little, until the gum has them back. */
  private pullable(stuck: Node, within: { left: number; right: number }): void {
    makeDraggable(stuck, this, {
      axis: 'x',
      within,
      scale: 2,
      onStart: () => stopAll(stuck),
      onEnd: () => this.homes.send(stuck, 0.5, 'backOut'),
    });
  }

  override update(dt: number): void {
    super.update(dt);
    const { homes, stain } = this;
    const [left, right] = [this.girlNode0, this.opponentNode].map((stuck) => stuck.x - homes.of(stuck).x);
    stain.put({ x: homes.of(stain).x + (left + right) / 2, scaleX: 1 + (right - left) / WIDE });
  }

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
