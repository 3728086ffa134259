import { StoneGame } from '../../component/protect-men';
import { audio, component, type Picture, type Sprite } from '../../engine';
import { groan, whistle } from '../../sound';

/** Above this height he is gone. */
const FREE = 480;

/** A thief flees by balloon. A line from roof to roof keeps him in the lane. */
@component('kvorm_qev_level-54')
export class Level_54 extends StoneGame {
  thiefFace!: Sprite;
  caught!: Picture;

  override onFirstDrawEnd(): void {
    audio.playEffect(whistle);
  }

  override update(): void {
    if (this.stone.node.y > FREE) this.gameWrong();
  }

  /** A thief who is pressed against the officer is none the worse caught. */
  protected override isHarmful(): boolean {
    return false;
  }

  override onTimeEnd(): void {
    this.thiefFace.frame = this.caught;
    audio.playEffect(groan);
    this.gameRight();
  }

  override onDrawFailCallBack(): void {
    this.gameWrong(false);
  }
}
