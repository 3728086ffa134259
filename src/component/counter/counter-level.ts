import { type Label, type Node, vec } from '../../engine';
import { LevelRules } from '../level-base';

const MOST = 99;
/** Where a wrong number is marked. */
const MARK = vec(0, -161.764);

/** A question whose answer is a number, counted up and handed in. */
export abstract class CounterLevel extends LevelRules {
  reduce!: Node;
  add!: Node;
  confirm!: Node;
  clear: Node | null = null;
  value!: Label;

  personAmounts = 0;
  protected abstract readonly answer: number;
  /** Seconds from the right number to the success. */
  protected readonly pause: number = 0.8;

  override start(): void {
    this.press(this.reduce, () => this.show(Math.max(0, this.personAmounts - 1)));
    this.press(this.add, () => this.show(Math.min(MOST, this.personAmounts + 1)));
    if (this.clear) this.press(this.clear, () => this.show(0));
    this.press(this.confirm, () => this.judge());
    this.show(0);
  }

  private press(key: Node, act: () => void): void {
    key.on(
      'start',
      () => {
        this.onClickSound();
        if (this.gameBase.isGame) act();
      },
      this,
    );
  }

  private show(amount: number): void {
    this.personAmounts = amount;
    this.value.string = String(amount);
  }

  private judge(): void {
    const { gameBase } = this;
    if (this.counts && Number(this.value.string) === this.answer) {
      this.onRight();
      gameBase.gameRight(this.pause);
      return;
    }
    this.show(0);
    if (gameBase.wrongNode) gameBase.wrongNode.position = MARK;
    gameBase.showWrong();
  }

  /** Whether a right number is more than a guess. */
  protected get counts(): boolean {
    return true;
  }

  /** What a level shows when the number is right. */
  protected onRight(): void {}
}
