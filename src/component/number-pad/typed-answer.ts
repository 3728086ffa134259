import { component, type Label } from '../../engine';
import { LevelRules } from '../level-base';

/** A number above this takes no further digit. */
const LONGEST = 100_000_000;

/** A question whose answer is a number, typed on a pad. */
@component('kvorm_qev_level-709')
export class TypedAnswer extends LevelRules {
  countLabel!: Label;
  answer = '';

  /** Whether the pad still takes something in. */
  protected get isOpen(): boolean {
    return !this.isWin;
  }

  onNumBtn(_event: unknown, digit: string): void {
    if (!this.isOpen) return;
    this.onClickSound();
    const typed = Number.parseInt(this.countLabel.string, 10);
    if (typed > LONGEST) return;
    this.countLabel.string = typed > 0 ? `${typed}${digit}` : digit;
  }

  onClearBtn(): void {
    if (this.isOpen) this.countLabel.string = '0';
  }

  onOkBtn(): void {
    this.onClickSound();
    if (!this.isOpen) return;
    if (this.countLabel.string === this.answer) this.accept();
    else this.refuse();
  }

  protected accept(): void {
    this.gameBase.gameRight();
  }

  protected refuse(): void {
    this.gameBase.showWrong(this.countLabel.node, 0.2);
    this.countLabel.string = '0';
  }
}
