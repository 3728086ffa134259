import type { Touch } from '../../engine';
import { LevelRules } from '../level-base';
import type { Tessivo3_Daub } from './daub';

/** Seconds from a level's own show to its right mark. */
const MARK_AFTER = 0.5;

/** The shares that a level may judge, by the number of their layer. */
type LayerNumber = 1 | 2 | 3;

/**
 * A picture of which one stroke has to rub the right things away. Each release is judged, and what wasn't
 * enough, or too much, is all back.
 */
export abstract class OneStroke extends LevelRules {
  /** The brush's radius. */
  radius = 50;
  /** Won: nothing is judged any more. */
  get isEnd(): boolean {
    return this.isWin;
  }
  set isEnd(isSolved: boolean) {
    this.isWin = isSolved;
  }
  curDaubPercent1 = 0;
  curDaubPercent2 = 0;
  curDaubPercent3 = 0;

  /** The layers that are judged, by the number of their share. */
  protected abstract readonly layers: Partial<Record<LayerNumber, Tessivo3_Daub>>;

  override onLoad(): void {
    this.reset();
    for (const [name, layer] of Object.entries(this.layers)) {
      const number = Number(name) as LayerNumber;
      layer.onDaubCallBack = (_point, ratio) => {
        if (!this.isEnd) this[`curDaubPercent${number}`] = ratio;
      };
    }
    // All of them hear each release: one is enough to tell it.
    Object.values(this.layers)[0].onTouchEndCallBack = (touch) => this.check(touch);
  }

  /** As it was at first. */
  reset(): void {
    for (const layer of Object.values(this.layers)) layer.init(this.radius);
    this.curDaubPercent1 = 0;
    this.curDaubPercent2 = 0;
    this.curDaubPercent3 = 0;
  }

  protected abstract isEnough(): boolean;
  /** The level's own show, at the end of which it tells `finish`. */
  protected abstract show(): void;

  check(touch: Touch): void {
    if (this.isEnd) return;
    if (this.isEnough()) {
      this.isEnd = true;
      for (const layer of Object.values(this.layers)) layer.enabled = false;
      this.show();
      return;
    }
    this.gameBase.showWrong(touch);
    this.reset();
  }

  protected finish(): void {
    this.gameBase.gameRight(MARK_AFTER);
  }
}
