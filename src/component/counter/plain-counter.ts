import type { Label, Node } from '../../engine';
import { NumberedLevel } from '../numbered-level';

/** The same for levels with a plain number. While a wrong answer is marked, no key does anything. */
export abstract class PlainCounter extends NumberedLevel {
  countLabel!: Label;
  /** The button that hands the number in: a wrong one is marked there. */
  confirm!: Node;

  protected abstract readonly answer: number;
  protected override readonly finishedAfter = 2;
  private isMarked = false;

  onClearBtn(): void {
    this.press(() => this.count(0));
  }

  onOkBtn(): void {
    this.press(() => this.judge());
  }

  private judge(): void {
    if (this.shown === this.answer) {
      this.isEnd = true;
      this.counted();
      this.celebrateWith(this.rightNode);
      return;
    }
    this.isMarked = true;
    const release = () => {
      this.isMarked = false;
    };
    this.playWrongAction(this.node, this.node.toLocal(this.confirm.worldPosition), release);
    this.refused();
  }

  /** What a level says to a wrong number, and what it shows for the right one. */
  protected refused(): void {}
  protected counted(): void {}

  protected press(act: () => void): void {
    if (this.isEnd || this.isMarked) return;
    this.playBtnAudio();
    act();
  }

  protected get shown(): number {
    return Number(this.countLabel.string);
  }

  protected count(amount: number): void {
    this.countLabel.string = String(Math.max(0, amount));
  }
}
