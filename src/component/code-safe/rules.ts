import {
  audio,
  component,
  delay,
  forever,
  Label,
  type Node,
  type Picture,
  type Point,
  type Sound,
  stopAll,
  type Touch,
  to,
  tween,
  vec,
} from '../../engine';
import { follow } from '../gesture';
import { remark } from '../remark';
import { isMultiTouch, repaint, SelfContained } from '../self-contained';

/** What opens the safes, by level. */
const CODES: Readonly<Record<number, string>> = { [-175]: '953', [-488]: '486' };
/** The level whose safe hides its code behind itself. */
const MOVABLE = -488;

const NO_DIGITS = ['', '', ''];

/** A safe with a keypad. Its code is somewhere in the room. */
@component('kvorm_qev_level-175')
export class Level_175 extends SelfContained {
  openSound!: Sound;
  /** The keys, each named by its digit. */
  goodsRootNode!: Node;
  /** A child for each digit of the code, with its label as the first child. */
  answerNode!: Node;
  boxNode!: Node;
  openedSpriteFrame!: Picture;
  /** A mark for each digit: that of the next one blinks. */
  tipNode!: Node;
  /** Its first two children click when touched. */
  bgNode!: Node;
  textLabel!: Label;
  /** What somebody in the room has to say to a wrong code. */
  complaint: Node | null = null;
  levelID = -175;

  private currentWrite = NO_DIGITS;
  private writeIndex = 0;
  private boxStartPos: Point = vec();

  override start(): void {
    for (const key of this.goodsRootNode.children) key.on('start', this.touchStart, this);
    for (const thing of this.bgNode.children.slice(0, 2)) thing.on('start', this.onClickSound, this);
    this.boxStartPos = this.boxNode.position;
    this.tipAnim();
    if (this.levelID === MOVABLE) this.letMove();
  }

  private letMove(): void {
    const { boxNode } = this;
    this.textLabel.string = `key=${CODES[MOVABLE]}`;
    boxNode.on('start', () => stopAll(boxNode), this);
    boxNode.on('move', (touch) => follow(boxNode, touch), this);
    boxNode.on('lift', () => void tween(boxNode, to(0.3, this.boxStartPos)), this);
  }

  private touchStart(touch: Touch): void {
    if (isMultiTouch(touch) || this.isWin) return;
    this.onClickSound();
    if (this.writeIndex >= this.currentWrite.length) return;
    const place = this.writeIndex++;
    this.currentWrite = this.currentWrite.map((digit, index) =>
      index === place ? touch.currentTarget.name : digit,
    );
    this.showEntry();
  }

  resetHandle(): void {
    if (this.isWin) return;
    this.onClickSound();
    this.currentWrite = NO_DIGITS;
    this.writeIndex = 0;
    this.showEntry();
  }

  confirmHandle(): void {
    if (this.isWin) return;
    this.onClickSound();
    if (this.currentWrite.join('') === CODES[this.levelID]) this.open();
    else this.refuse();
  }

  private refuse(): void {
    this.slip({ onGone: () => this.resetHandle() });
    if (this.complaint) remark(this.complaint);
  }

  private open(): void {
    this.isWin = true;
    repaint(this.boxNode, this.openedSpriteFrame);
    this.textLabel.node.active = true;
    audio.playEffect(this.openSound);
    this.tipNode.active = false;
    this.answerNode.active = false;
    this.succeed({ start: 1, solved: 0.2, finished: 2 }, true);
  }

  private showEntry(): void {
    for (const [index, digit] of this.currentWrite.entries()) {
      this.answerNode.child(index)!.child(0)!.get(Label).string = digit;
    }
    this.tipAnim();
  }

  /** The mark of the next digit blinks. */
  private tipAnim(): void {
    for (const mark of this.tipNode.children) {
      stopAll(mark);
      mark.opacity = 255;
    }
    const next = this.tipNode.child(this.writeIndex);
    if (next) tween(next, forever(to(0.2, { opacity: 255 }), delay(0.3), to(0.2, { opacity: 0 })));
  }
}
