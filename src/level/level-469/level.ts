import { LevelRules } from '../../component/level-base';
import { takeAway } from '../../component/take-away';
import { ClipPlayer, component, type Label, type Node, vec } from '../../engine';

/** So many soldiers there are, with those under the box. */
const SOLDIERS = 7;
const MOST = 99;
/** The box has to be so far from its place. */
const FAR = 100;
/** Where a wrong number is marked. */
const MARK = vec(0, -161.764);

/** Five soldiers are easily counted. Who guesses how many are under the box doesn't count. */
@component('kvorm_qev_level-469')
export class Level_469 extends LevelRules {
  reduce!: Node;
  add!: Node;
  confirm!: Node;
  value!: Label;
  /** The box over some of them, and its place. */
  gaizi!: Node;
  gaizi0!: Node;

  /** The box is off. */
  private isPair = false;
  private personAmounts = 0;

  start(): void {
    this.press(this.reduce, () => this.show(Math.max(0, this.personAmounts - 1)));
    this.press(this.add, () => this.show(Math.min(MOST, this.personAmounts + 1)));
    this.press(this.confirm, () => this.judge());
    takeAway(this.gaizi, this, {
      from: this.gaizi0,
      far: FAR,
      onFar: () => {
        this.isPair = true;
      },
    });
  }

  private press(key: Node, act: () => void): void {
    key.on(
      'start',
      () => {
        this.gameBase.onClickSound();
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
    if (this.isPair && this.personAmounts === SOLDIERS) {
      this.getComponent(ClipPlayer)?.play();
      gameBase.gameRight(0.7);
      return;
    }
    this.show(0);
    if (gameBase.wrongNode) gameBase.wrongNode.position = MARK;
    gameBase.showWrong();
  }
}
