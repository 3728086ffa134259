import { audio, instantiate, type Point, Scratch, type Sound, to, tween } from '../../engine';
import type { Daub } from '../daub';
import { SelfContained } from '../self-contained';

/** Seconds between two sounds of rubbing. */
const HEARD_EVERY = 0.25;
/** Seconds in which the rest of the picture follows, once enough of it is free. */
const FADE = 1;

/** Something to rub at, until more than a certain share is done. There is no wrong move. */
export abstract class Rubbing extends SelfContained {
  daubCom!: Daub;
  /** Heard while it goes on. */
  rubSound: Sound | null = null;

  protected readonly radius: number = 50;
  /** More than this share has to be done. */
  protected abstract readonly enough: number;
  /** Seconds from the end of the rubbing's own show to the right mark. */
  protected readonly markAfter: number = 0.2;
  /** Seconds from the grown mark until the result may show. */
  protected readonly lookedAt: number = 1;

  private heardFor = HEARD_EVERY;

  override onEnable(): void {
    if (this.imgRight) this.imgRight.active = false;
  }

  override start(): void {
    this.daubCom.init(this.radius);
    this.daubCom.onDaubCallBack = (point, ratio) => this.onDaubCallBack(point, ratio);
  }

  override update(dt: number): void {
    this.heardFor += dt;
  }

  /** A dab: where, in the space of the brush's picture, and the share that is done by now. */
  onDaubCallBack(_point: Point, ratio: number): void {
    this.soundRubbing();
    if (ratio <= this.enough) return;
    this.isWin = true;
    this.onEnough();
  }

  /** Comes once: the brush is to be finished here. */
  protected abstract onEnough(): void;

  protected soundRubbing(): void {
    if (this.heardFor < HEARD_EVERY) return;
    this.heardFor = 0;
    audio.playEffect(this.rubSound);
  }

  /** What is left under the brush fades, too; what was rubbed free stays as it is. Then wins. */
  protected unveil(): void {
    const { daubCom } = this;
    const shown = daubCom.displayNode!;
    daubCom.enabled = false;
    if (shown.get(Scratch).kind === 'erase') tween(shown, to(FADE, { opacity: 0 }));
    else {
      const whole = instantiate(shown);
      whole.get(Scratch).enabled = false;
      whole.opacity = 0;
      shown.parent!.add(whole);
      tween(whole, to(FADE, { opacity: 255 }));
    }
    this.scheduleOnce(() => this.gameRight(), FADE);
  }

  gameRight(): void {
    this.solve({ start: this.markAfter, solved: 0.2, finished: this.lookedAt });
  }
}
