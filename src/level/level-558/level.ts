/*
 * Runs a game of pressing teeth, one of which is drawn at random as the sore one. A press sinks
 * its tooth, and only when it is down does `judge` decide between a bite, a win and going on.
 * Dropping the block on its place in the mouth sets `isPair`, which rules out the bite for good
 * and is needed for the win. `isAnim` lets one tooth sink at a time.
 */
import { Homes, makeDraggable } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import { askForRestart } from '../../component/outcome';
import { audio, by, call, component, type Node, type Sound, type Touch, to, tween } from '../../engine';
import { GameUtils } from '../../frame';

/** How deep a tooth goes in. */
const DEPTH = 72.004;
/** As many teeth bite at the latest, whichever they are. */
const TOO_MANY = 5;

/** One of the teeth makes the crocodile bite. With a block between its jaws it can't. */
@component('kvorm_qev_level-558')
export class Level_558 extends LevelRules {
  /** Holds the six teeth, named "0" to "5". */
  tooth!: Node;
  /** The mouth, open and shut. */
  face0!: Node;
  face1!: Node;
  bigBlock!: Node;
  /** The block between the jaws. */
  bigBlockPos!: Node;
  biheSound!: Sound;

  /**
   * Matches no tooth until `onLoad` draws one from "0" to "5".
   */
  private dangerIndex = -1;
  private startPos!: Homes;
  private isPair = false;
  /**
   * Counts teeth that are fully down, whereas `pauseIndexArr` takes a name as soon as its tooth is
   * pressed. That list keeps a tooth from being counted twice.
   */
  private toothAmount = 0;
  private isAnim = false;
  private pauseIndexArr: string[] = [];

  override onLoad(): void {
    this.dangerIndex = GameUtils.randomNum(0, 5);
    this.startPos = new Homes([this.bigBlock]);
    for (const tooth of this.tooth.children) tooth.on('start', () => this.press(tooth), this);
    makeDraggable(this.bigBlock, this, {
      // While a tooth sinks the block doesn't follow the finger, but other kinds of touch, such as
      // letting go, still pass. Once wedged it takes none.
      when: ({ kind }) => !this.isPair && (kind !== 'move' || !this.isAnim),
      onDrop: (touch) => this.letGo(touch),
    });
  }

  private press(tooth: Node): void {
    this.gameBase.onClickSound();
    if (this.isAnim || this.pauseIndexArr.includes(tooth.name)) return;
    this.isAnim = true;
    this.pauseIndexArr.push(tooth.name);
    // Decided at the press: the sixth different tooth wins if the block is already in. The win is
    // announced only after the tooth has sunk.
    this.isWin = this.isPair && this.pauseIndexArr.length === this.tooth.children.length;
    const pressed = call(() => {
      this.isAnim = false;
      this.toothAmount++;
      this.judge(tooth);
    });
    tween(tooth, by(0.3, { y: -DEPTH }), pressed);
  }

  /**
   * Without the block the fifth tooth bites even if the sore one is still up, so six can't be
   * reached. `isPair` is read only now, so a block dropped in while the tooth sinks still prevents
   * the bite.
   */
  private judge(tooth: Node): void {
    const isSore = tooth.name === `${this.dangerIndex}` || this.toothAmount === TOO_MANY;
    if (!this.isPair && isSore) this.bite();
    else if (this.isWin) this.gameBase.gameRight(1);
  }

  /**
   * The shut mouth replaces the open one at once; the wrong mark follows after 0.5 seconds and the
   * restart after 1, so that the bite is seen first.
   */
  private bite(): void {
    this.face0.active = false;
    this.face1.active = true;
    audio.playEffect(this.biheSound);
    this.scheduleOnce(() => this.gameBase.showWrong(), 0.5);
    this.scheduleOnce(askForRestart, 1);
  }

  /**
   * Any overlap with the hidden wedged block is enough. On a miss the block glides back to where
   * it started.
   */
  private letGo(touch: Touch): void {
    const { bigBlock, bigBlockPos } = this;
    if (!bigBlock.overlaps(bigBlockPos)) {
      this.gameBase.showWrong(touch);
      this.startPos.send(bigBlock, 0.3);
      return;
    }
    // Set before the glide, so that the block can't be grabbed again and a tooth landing in those
    // 0.3 seconds no longer bites.
    this.isPair = true;
    // Swaps the loose block for the one inside the mouth, which is drawn behind the teeth and the
    // jaws.
    const wedge = call(() => {
      bigBlock.active = false;
      bigBlockPos.active = true;
    });
    tween(bigBlock, to(0.3, bigBlockPos.position), wedge);
  }
}
