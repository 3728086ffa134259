import { SWIPE_LENGTH } from '../../component/gesture';
import { LevelBase } from '../../component/level-base';
import { audio, component, type Node, type Sound, type Touch } from '../../engine';

/** Which way leads on from the piggy bank on the table, and from the one in the air: up, then down. */
const WAYS = [1, -1];

/** A piggy bank and no tools: what has been lifted up can be thrown down. */
@component('kvorm_qev_level-186')
export class Level_186 extends LevelBase {
  /** On the table, lifted, broken: one shows at a time. */
  gameStateNode: Node[] = [];
  brokenSound!: Sound;

  private stateIndex = 0;

  override start(): void {
    this.regTouchEvent(this.node, this.onTouchStart, null, this.swipe);
  }

  private swipe({ startLocation, location }: Touch): void {
    if (this.isWin) return;
    if ((location.y - startLocation.y) * WAYS[this.stateIndex] > SWIPE_LENGTH) this.showNext();
    // Shaken it rattles.
    else this.shakeNode(this.gameStateNode[this.stateIndex]);
  }

  private showNext(): void {
    this.gameStateNode[this.stateIndex].active = false;
    this.stateIndex++;
    this.gameStateNode[this.stateIndex].active = true;
    if (this.stateIndex < WAYS.length) return;
    this.gameRight(1);
    audio.playEffect(this.brokenSound);
    this.playLikeAnimSound();
  }
}
