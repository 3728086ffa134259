import { makeDraggable } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import { remark } from '../../component/remark';
import { component, hide, type Node, type Picture, type Sprite, sequence, to, tween } from '../../engine';

/** He has to stand further from the middle than this, in units. */
const ASIDE = 270;
/** No further from the middle is all that he says still seen. */
const EDGE = 195;

/** Two type, one snores. The boss stands in front of him, and can be pushed aside. */
@component('kvorm_qev_level-476')
export class Level_476 extends LevelRules {
  boss!: Node;
  /** What the boss hides, and how it looks when it has been found. */
  roomSprite!: Sprite;
  roomSpriteFrame!: Picture;
  /** What the boss says to those who don't push him far enough. */
  growl!: Node;
  /** Rise from behind him until the sleeper wakes. */
  snores!: Node;

  override onLoad(): void {
    const { boss, gameBase } = this;
    const click = () => gameBase.playClickSoundInterval();
    makeDraggable(boss, this, { axis: 'x', onStart: click, onMove: click, onEnd: () => this.judge() });
  }

  private judge(): void {
    const { x } = this.boss;
    if (Math.abs(x) > ASIDE) {
      this.find();
      return;
    }
    this.growl.x = Math.max(-EDGE, Math.min(EDGE, x)) - x;
    remark(this.growl, 1);
  }

  private find(): void {
    const { boss, gameBase } = this;
    boss.offOwner(this);
    gameBase.gameRight(2.5);
    tween(boss, sequence(to(0.6, { opacity: 0 }), hide()));
    this.scheduleOnce(() => {
      this.roomSprite.frame = this.roomSpriteFrame;
      this.snores.active = false;
    }, 0.6);
  }
}
