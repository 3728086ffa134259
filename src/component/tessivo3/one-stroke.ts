import { Label, type Touch } from '../../engine';
import { isTap } from '../gesture';
import { LevelRules } from '../level-base';
import type { Tessivo3_Daub } from './daub';
import words from './words';

/** Seconds from a level's own show to its right mark. */
const MARK_AFTER = 0.5;
/** Who has rubbed such a share of something away means it. */
const MEANT = 0.2;
/** Seconds in which the question says that there is more to rub away. */
const SAID = 2.5;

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
  /** The layer that is a switch: once pressed it is off, too. */
  protected readonly switchLayer: LayerNumber | null = null;

  private question!: Label;
  private asked = '';
  private readonly ask = () => {
    this.unschedule(this.ask);
    this.question.string = this.asked;
  };

  override onLoad(): void {
    this.question = this.node.child('lblTitle')!.get(Label);
    this.asked = this.question.string;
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
    this.press(touch);
    if (this.isEnough()) {
      this.isEnd = true;
      for (const layer of Object.values(this.layers)) layer.enabled = false;
      this.show();
      return;
    }
    // A mere tap has rubbed nothing away yet.
    if (!isTap(touch)) this.refuse(touch);
    this.reset();
  }

  private press(touch: Touch): void {
    const { switchLayer } = this;
    if (!switchLayer || !isTap(touch)) return;
    if (this.layers[switchLayer]?.displayNode?.holds(touch.location))
      this[`curDaubPercent${switchLayer}`] = 1;
  }

  /** Whoever has rubbed at the right thing, but not at all of it, reads so in place of the question. */
  private refuse(touch: Touch): void {
    this.ask();
    if (!this.wouldBeEnough()) {
      this.gameBase.showWrong(touch);
      return;
    }
    this.question.string = words.almost.zh;
    this.scheduleOnce(this.ask, SAID);
  }

  /** Takes what was meant for all of it, until the shares are reset. */
  private wouldBeEnough(): boolean {
    if (this.curDaubPercent1 >= MEANT) this.curDaubPercent1 = 1;
    if (this.curDaubPercent2 >= MEANT) this.curDaubPercent2 = 1;
    if (this.curDaubPercent3 >= MEANT) this.curDaubPercent3 = 1;
    return this.isEnough();
  }

  protected finish(): void {
    this.gameBase.gameRight(MARK_AFTER);
  }
}
