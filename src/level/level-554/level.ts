import { LevelRules } from '../../component/level-base';
import { askForRestart } from '../../component/outcome';
import { audio, component, distance, type Node, type Point, type Sound, type Touch } from '../../engine';

/** A bottle with too narrow a neck. The crow would get stuck in it; a swipe across the neck opens it wide. */
@component('kvorm_qev_level-554')
export class Level_554 extends LevelRules {
  /** The neck, on which the swipe begins, and what goes with it. */
  mouth0!: Node;
  mouth1!: Node;
  /** The thirsty crow; its third and fourth child show how the neck flies off. */
  crow0!: Node;
  /** The crow with its beak stuck. */
  crow1!: Node;
  /** The crow at its drink, and after it. */
  crow2!: Node;
  crow3!: Node;
  crow0Touch!: Node;
  bottle0!: Node;
  tearSound!: Sound;
  drinkSound!: Sound;

  /** The finger has to go further than this, in units. */
  minLength = 50;
  private from: Point | null = null;

  override onLoad(): void {
    this.crow0Touch.on('start', this.tryAlone, this);
    this.mouth0.on('start', this.begin, this);
    this.mouth0.on('lift', this.swipe, this);
  }

  private tryAlone(): void {
    if (this.isWin) return;
    this.gameBase.onClickSound();
    this.crow0.active = false;
    this.crow1.active = true;
    this.scheduleOnce(() => this.gameBase.showWrong(), 1);
    this.scheduleOnce(askForRestart, 2);
  }

  private begin({ location }: Touch): void {
    this.gameBase.onClickSound();
    this.from = location;
  }

  private swipe({ location }: Touch): void {
    // Once the crow is stuck, it is too late.
    if (!this.isWin && !this.crow1.active && this.from && distance(this.from, location) > this.minLength)
      this.tearOff();
  }

  private tearOff(): void {
    const { crow0, crow2 } = this;
    this.isWin = true;
    audio.playEffect(this.tearSound);
    this.mouth0.active = false;
    this.mouth1.active = false;
    for (const index of [2, 3]) crow0.child(index)!.active = true;
    this.scheduleOnce(() => {
      crow0.active = false;
      crow2.active = true;
      audio.playEffect(this.drinkSound);
    }, 1);
    this.scheduleOnce(() => {
      this.bottle0.active = false;
      crow2.active = false;
      this.crow3.active = true;
      this.gameBase.gameRight(1);
    }, 2);
  }
}
