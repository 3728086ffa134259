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

  override start(): void {
    this.man.onBeginContactCallBack = () => this.onPhyGameWrong();
  }

  override onFirstDrawEnd(): void {
    audio.playEffect(whistle);
  }

  override update(): void {
    if (this.stone.node.y > FREE) this.onPhyGameWrong(false);
  }

  /** The thief gets away, or the officer is hit. */
  onPhyGameWrong(hit = true): void {
    if (!this.isGame) return;
    if (hit) this.takeManAway();
    this.gameWrong();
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
