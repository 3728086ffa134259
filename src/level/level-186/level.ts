import { isTap, SWIPE_LENGTH } from '../../component/gesture';
import { LevelBase } from '../../component/level-base';
import { audio, component, type Node, type Sound, type Touch } from '../../engine';

/** Which way leads on from the piggy bank on the table, and from the one in the air: up, then down. */
const WAYS = [1, -1];

/** A piggy bank and no tools: what has been lifted up can be thrown down. */
@component('kvorm_qev_level-186')
export class Level_186 extends LevelBase {
  /** On the table, lifted, broken: one shows at a time. */
  gameStateNode: Node[] = [];
  /** They hold it up in the air. A tap, and they let go. */
  hands: Node[] = [];
  brokenSound!: Sound;

  private stateIndex = 0;
  /** How high the finger was when it began its present way, up or down: one finger may do both without a rest. */
  private turnedAt = 0;
  /** What the present touch has found. */
  private found = 0;

  override start(): void {
    this.regTouchEvent(this.node, this.begin, this.move, this.end);
    for (const hand of this.hands) hand.on('end', this.letGo, this);
  }

  private begin({ location }: Touch): void {
    this.turnedAt = location.y;
    this.found = this.stateIndex;
    this.onClickSound();
  }

  private move({ location }: Touch): void {
    if (this.isWin) return;
    const way = (location.y - this.turnedAt) * WAYS[this.stateIndex];
    if (way > SWIPE_LENGTH) this.showNext();
    if (way < 0 || way > SWIPE_LENGTH) this.turnedAt = location.y;
  }

  private end(touch: Touch): void {
    this.move(touch);
    // Shaken sideways it rattles, too.
    if (this.stateIndex === this.found && !this.isWin) this.shakeNode(this.gameStateNode[this.stateIndex]);
  }

  private letGo(touch: Touch): void {
    if (isTap(touch) && !this.isWin) this.showNext();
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
