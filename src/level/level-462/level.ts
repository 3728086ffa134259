import { glide } from '../../component/gesture';
import { offerGoods } from '../../component/goods';
import { LevelRules } from '../../component/level-base';
import { audio, by, ClipPlayer, component, type Node, type Sound, tween } from '../../engine';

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

/** Where the hair hangs once it is cut off. */
const LOOSE = { y: -22, angle: -14 };

/** A bald man wants the hair on the poster. Scissors may cut it off there, but it comes off by hand, too. */
@component('kvorm_qev_level-462')
export class Level_462 extends Level_463 {
  star!: Node;
  scissors!: Node;
  snip!: Sound;

  override start(): void {
    super.start();
    const { scissors, hair } = this;
    const home = scissors.position;
    offerGoods([scissors], this, {
      clicks: true,
      takes: () => {
        if (!scissors.overlaps(hair)) return false;
        this.cutOff();
        glide(scissors, home, 0.3);
        return true;
      },
    });
  }

  private cutOff(): void {
    audio.playEffect(this.snip);
    if (this.hair.angle === 0) tween(this.hair, by(0.3, LOOSE, 'bounceOut'));
  }

  protected override celebrate(): void {
    this.star.active = true;
    this.gameBase.playRightStarSound();
    this.gameBase.gameRight(1.5);
  }
}
