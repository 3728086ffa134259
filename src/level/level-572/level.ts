import { TypedAnswer } from '../../component/number-pad';
import { component, Label, type Node, randomOf, to, tween } from '../../engine';
import words from './words';

/** The countdown's first number. */
const SECONDS = 8;
/** Cats and dogs together. */
const ALL = 12;
/** The cats in each picture. */
const CATS = [5, 6, 7];

/** Some seconds to look, then a question about cats or dogs. */
@component('kvorm_qev_level-572')
export class Level_572 extends TypedAnswer {
  /** What shows while one may look, and what shows after it. */
  m1!: Node;
  m2!: Node;
  tuArray: Node[] = [];
  countdown!: Label;

  timer = 0;
  /** False after a wrong answer: there is only one try. */
  only2 = true;
  /** The time is up. */
  only4 = false;

  /** The two questions, and the one that is asked. */
  private readonly titleArray = [words.cats.zh, words.dogs.zh];
  private titleIndex = 0;
  private shown!: Node;

  protected override get isOpen(): boolean {
    return !this.isWin && this.only2;
  }

  override onLoad(): void {
    const { m2: question } = this;
    question.active = false;
    this.resetLevel();
  }

  resetLevel(): void {
    for (const picture of this.tuArray) picture.scale = 0;
    this.shown = randomOf(this.tuArray);
    const catNum = CATS[this.tuArray.indexOf(this.shown)];
    this.titleIndex = randomOf([0, 1]);
    this.answer = String(this.titleIndex === 0 ? catNum : ALL - catNum);
    tween(this.shown, to(0.2, { scale: 0.9 }));
  }

  override update(dt: number): void {
    if (this.only4) return;
    this.timer += dt;
    const left = SECONDS - Math.floor(this.timer);
    this.countdown.string = String(Math.max(0, left));
    if (left < 0) this.ask();
  }

  private ask(): void {
    const { m1: lesson, m2: question } = this;
    this.only4 = true;
    lesson.active = false;
    question.active = true;
    tween(this.shown, to(0.3, { opacity: 0 }));
    const title = this.node.child('lblTitle')?.getComponent(Label);
    if (title) title.string = this.titleArray[this.titleIndex];
  }

  /** They come back to be counted. */
  protected override accept(): void {
    super.accept();
    tween(this.shown, to(0.3, { opacity: 255, scale: 0.72, y: 60 }));
  }

  protected override refuse(): void {
    this.only2 = false;
    this.gameBase.showWrong(this.node, 0.2, true);
  }
}
