import { LevelRules } from '../../component/level-base';
import { audio, component, type Node, type Sound } from '../../engine';

/** A fan with a pad for each hand. One hand after the other does nothing: it wants both at once. */
@component('kvorm_qev_level-631')
export class Level_631 extends LevelRules {
  touch0!: Node;
  touch1!: Node;
  /** The fan as it stands still, and as it turns. */
  fan0!: Node;
  fan1!: Node;
  windSound!: Sound;

  private isPause0 = false;
  private isPause1 = false;

  override onLoad(): void {
    const { touch0, touch1 } = this;
    for (const pad of [touch0, touch1]) {
      pad.on('start', () => this.touchStart(pad), this);
      pad.on('lift', () => this.touchEnd(pad), this);
    }
  }

  private touchStart(pad: Node): void {
    if (this.isWin) return;
    this.gameBase.onClickSound();
    this.press(pad, true);
    if (this.isPause0 && this.isPause1) this.turnOn();
  }

  private touchEnd(pad: Node): void {
    if (!this.isWin) this.press(pad, false);
  }

  /** A pad lights up while a finger is on it. */
  private press(pad: Node, isPressed: boolean): void {
    if (pad === this.touch0) this.isPause0 = isPressed;
    else this.isPause1 = isPressed;
    pad.child('light')!.active = isPressed;
  }

  private turnOn(): void {
    this.isWin = true;
    this.fan0.active = false;
    this.fan1.active = true;
    audio.playEffect(this.windSound);
    this.gameBase.gameRight(1);
  }
}
