import { ActionUtils } from '../../component/action-utils';
import { LevelRules } from '../../component/level-base';
import { audio, component, type Node, type Picture, type Sound, Sprite, tween } from '../../engine';

/** Seconds after which a tap has worked, and the egg can be tapped again. */
const WOBBLE = 0.6;

/** Four eggs in their cups. Each opens at the second knock, and the raw one is always the last. */
@component('kvorm_qev_level-634')
export class Level_634 extends LevelRules {
  /** Holds the eggs, named by their places in the row. */
  egg!: Node;
  /** Cracked, open and boiled, open and raw. */
  eggState: Picture[] = [];
  knockSound!: Sound;
  crackSound!: Sound;

  /** For each egg: the taps that counted, and whether it wobbles. */
  private clickAmount = [0, 0, 0, 0];
  private isAnim = [0, 0, 0, 0];
  private brokenEggAmount = 0;

  override onLoad(): void {
    for (const egg of this.egg.children) egg.on('start', () => this.touchStart(egg), this);
  }

  private touchStart(egg: Node): void {
    if (this.isWin) return;
    const index = Number(egg.name);
    this.gameBase.onClickSound();
    if (this.isAnim[index] || this.clickAmount[index] >= 2) return;
    this.isAnim[index] = 1;
    this.clickAmount[index]++;
    this.isWin = this.clickAmount.every((taps) => taps === 2);
    tween(egg, ActionUtils.rockAction(0.1, 5));
    this.scheduleOnce(() => {
      this.isAnim[index] = 0;
      this.open(egg, this.clickAmount[index]);
    }, WOBBLE);
  }

  private open(egg: Node, taps: number): void {
    const sprite = egg.get(Sprite);
    const [cracked, boiled, raw] = this.eggState;
    audio.playEffect(taps === 1 ? this.knockSound : this.crackSound);
    if (taps === 1) {
      sprite.frame = cracked;
      return;
    }
    this.brokenEggAmount++;
    if (this.brokenEggAmount < this.egg.children.length) {
      sprite.frame = boiled;
      return;
    }
    sprite.frame = raw;
    this.gameBase.gameRight(1);
  }
}
