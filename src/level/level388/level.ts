import { BagLevel, bagValues } from '../../component/bag-drag';
import { audio, component, type Picture, type Point, type Sound, type Sprite, to, tween } from '../../engine';

const GROWTH = 0.1;
/** Where there is room for the last one, and how wide it gets: its tail is seen, too. */
const [OPEN_SEA, HUGE] = [{ x: 0, y: -90 }, 680];

/** Four fish, none of them the biggest there could be: they still have to eat each other. */
@component('kvorm_qev_level388')
export class Level388 extends BagLevel {
  /** The body of the fish that eats them all, and how it looks afterwards. */
  winner!: Sprite;
  fullFish!: Picture;
  burp!: Sound;

  /** The fish that are left. */
  finshNum = 0;
  /** One has been eaten under the present finger. */
  private hasFed = false;

  /** Later fish in the bag eat earlier ones. */
  protected override readonly values = bagValues({
    isRaised: true,
    low: -400,
    high: 350,
    otherPart: 8,
  });

  override onLoad(): void {
    super.onLoad();
    this.finshNum = this.bagArray.length;
  }

  protected override pressed(): void {
    this.hasFed = false;
  }

  protected override carry(index: number, delta: Point): void {
    super.carry(index, delta);
    const [met] = this.touchedBy(index);
    if (met !== undefined) this.meet(index, met);
  }

  /** One of two fish eats the other, whichever was dragged. */
  private meet(dragged: number, met: number): void {
    const eater = this.bagArray[Math.max(dragged, met)];
    const meal = this.bagArray[Math.min(dragged, met)];
    tween(eater, to(0.2, { scale: eater.scale + GROWTH }));
    meal.active = false;
    this.hasFed = true;
    // A finger loses what is eaten under it.
    if (dragged < met) this.isMoving = false;
    this.clickMusic();
    this.finshNum--;
    if (this.finshNum > 1) return;
    this.isFinsh = true;
    this.isMoving = false;
    this.onBtn({ target: this.bagArray[dragged] }, 0);
  }

  /** Whoever taps a fish says that it is the biggest. None is, as long as there are others. */
  protected released(index: number, isTap: boolean): void {
    if (isTap && !this.hasFed) this.onBtn({ target: this.bagArray[index] }, index);
  }

  protected succeed(): void {
    this.winner.frame = this.fullFish;
    audio.playEffect(this.burp);
    const [last, body] = [this.bagArray[3], this.winner.node];
    tween(last, to(0.6, OPEN_SEA, 'quadOut'));
    tween(body, to(0.6, { scale: HUGE / (body.width * last.scaleX) }, 'backOut'));
    this.celebrateWith(this.rightNode);
  }
}
