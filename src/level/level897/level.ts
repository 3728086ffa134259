import { callScrolled, isTap } from '../../component/gesture';
import { NumberedLevel } from '../../component/numbered-level';
import { remark } from '../../component/remark';
import {
  add,
  audio,
  by,
  call,
  component,
  type Node,
  type Point,
  type Sound,
  screen,
  type Touch,
  tween,
} from '../../engine';

/** What the right picture is called. */
const ANSWER = 99;
/** A longer way to the side turns the page. */
const SWIPE = 50;
const SLIDE = 0.3;
const MARK: Point = { x: 75, y: -300 };

/** A dog that doesn't fit on one screen. Its tail wags on the next. */
@component('kvorm_qev_level897')
export class Level897 extends NumberedLevel {
  /** What hears the strokes: the two pages themselves. */
  bagArray: Node[] = [];
  contentArr: Node[] = [];
  /** The pictures that can be tapped, and what each is called. */
  answers: Node[] = [];
  names: number[] = [];
  /** What some of them have to say, in the same order. */
  replies: (Node | null)[] = [];
  bark!: Sound;

  /** Which of the pages shows. */
  areaArr = [1, 0];
  isRuning = false;
  protected override readonly remindsOfHint = false;
  private pressedAt: Point | null = null;

  override onLoad(): void {
    const { width, height } = screen;
    for (const [index, page] of this.contentArr.entries()) {
      page.put({ x: index * width, y: 0, width, height });
      callScrolled(page);
    }
    for (const surface of this.bagArray) this.setUpTouch(surface);
    for (const [index, answer] of this.answers.entries())
      answer.on('end', (touch) => isTap(touch) && this.onBtn(touch, this.names[index]), this);
  }

  setUpTouch(surface: Node): void {
    const isOpen = () => !this.isEnd && !this.isRuning;
    surface.on('start', ({ location }) => void (this.pressedAt = isOpen() ? location : null), this);
    const release = ({ location }: Touch) => {
      if (isOpen() && this.pressedAt) this.turnPage(location.x - this.pressedAt.x);
      this.pressedAt = null;
    };
    surface.on('lift', release, this);
  }

  private turnPage(way: number): void {
    const shown = this.areaArr.indexOf(1);
    const next = way < -SWIPE ? 1 : way > SWIPE ? 0 : shown;
    if (next === shown) return;
    this.areaArr = next === 1 ? [0, 1] : [1, 0];
    this.isRuning = true;
    const open = () => {
      this.isRuning = false;
    };
    const [first, second] = this.contentArr;
    const x = next === 1 ? -screen.width : screen.width;
    tween(first, by(SLIDE, { x }));
    tween(second, by(SLIDE, { x }), call(open));
  }

  onBtn(touch: Touch, data: number): void {
    if (this.isEnd) return;
    const picture = touch.currentTarget;
    if (data !== ANSWER) {
      this.wrongAt(touch);
      const reply = this.replies[this.answers.indexOf(picture)];
      if (reply) remark(reply);
      return;
    }
    this.isEnd = true;
    audio.playEffect(this.bark);
    this.playRightAction(this.node, add(picture.position, MARK));
  }
}
