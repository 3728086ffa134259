import { StoneGame } from '../../component/protect-men';
import { audio, component, type Picture, type Sprite } from '../../engine';
import { groan, whistle } from '../../sound';

/** Above this height he is gone, and at this speed on his way there. */
const [FREE, RISING] = [480, 3];

/** A thief flees by balloon. A line from roof to roof keeps him in the lane. */
@component('kvorm_qev_level-54')
export class Level_54 extends StoneGame {
  thiefFace!: Sprite;
  caught!: Picture;

  override start(): void {
    this.man.onBeginContactCallBack = () => this.onPhyGameWrong();
  }

  override onFirstDrawEnd(): void {
    audio.playEffect(whistle);
  }

  override update(): void {
    if (this.stone.node.y > FREE) this.onPhyGameWrong(false);
  }

  /** The officer is hit, or the thief gets away. */
  onPhyGameWrong(hit = true): void {
    if (!this.isGame) return;
    if (hit) this.takeManAway();
    this.gameWrong();
  }

  /** Won is only who is held: under a loose bar he may still rise when the time is up. */
  override onTimeEnd(): void {
    if (!this.isGame) return;
    if (this.stone.velocityY > RISING) {
      this.scheduleOnce(() => this.onTimeEnd(), 0.5);
      return;
    }
    this.thiefFace.frame = this.caught;
    audio.playEffect(groan);
    this.gameRight();
  }

  override onDrawFailCallBack(): void {
    this.gameWrong(false);
  }
}
