import { BagLevel, bagValues, boxAt } from '../../component/bag-drag';
import {
  audio,
  by,
  component,
  type Picture,
  type Point,
  repeat,
  type Sound,
  Sprite,
  to,
  tween,
} from '../../engine';

/** Their places in the bag: what is held, what dangles from it, and the first of three cats. */
const [WAND, FEATHER, FIRST_CAT] = [0, 1, 2];
/** The longest of them. Asleep it is the smallest. */
const LONGEST = 3;
/** On the rug: its whole length is seen. */
const MARK: Point = { x: -130, y: -440 };

/** Three cats have rolled themselves up. How long they are shows when a feather comes by. */
@component('kvorm_qev_level673')
export class Level673 extends BagLevel {
  /** How the cats look when they stretch. */
  bagArraySpriteFrame: Picture[] = [];
  /** How the longest looks when it has won, and what it says. */
  proud!: Picture;
  purr!: Sound;

  /** 1 for each cat that has stretched. */
  finshArr = [0, 0, 0];

  protected override readonly values = bagValues({ grows: true, low: -400 });

  protected override canDrag(index: number): boolean {
    return index === WAND;
  }

  protected override carry(_index: number, delta: Point): void {
    for (const part of [WAND, FEATHER]) super.carry(part, delta);
    const [met] = this.nodesIn(this.featherArea(), FEATHER).filter((found) => found >= FIRST_CAT);
    if (met !== undefined && !this.finshArr[met - FIRST_CAT]) this.wake(met);
  }

  /** The feather tickles less far to its left. */
  private featherArea() {
    const feather = this.bagArray[FEATHER];
    const area = boxAt(feather.position, feather, 2);
    return { ...area, x: feather.x - feather.width / 4, width: 0.75 * feather.width };
  }

  private wake(index: number): void {
    const cat = this.bagArray[index];
    const [body] = cat.children;
    this.show(index, this.bagArraySpriteFrame[index - FIRST_CAT]);
    cat.width = body.width;
    body.scaleX = 0.3;
    tween(body, to(0.4, { scaleX: 1 }, 'backOut'));
    this.finshArr[index - FIRST_CAT] = 1;
    this.isFinsh = this.finshArr.every(Boolean);
    this.clickMusic();
  }

  private show(index: number, frame: Picture): void {
    const [body] = this.bagArray[index].children;
    body.get(Sprite).frame = frame;
    body.put({ width: frame.width, height: frame.height });
  }

  /** How long a cat is only shows beside all the others. */
  protected released(index: number, isTap: boolean): void {
    if (isTap && index >= FIRST_CAT) this.onBtn({ target: this.bagArray[index] }, index);
  }

  protected override isWinner(index: number): boolean {
    return index === LONGEST;
  }

  protected succeed(): void {
    const winner = this.bagArray[LONGEST];
    this.show(LONGEST, this.proud);
    audio.playEffect(this.purr);
    tween(winner, repeat(2, by(0.12, { y: 12 }), by(0.12, { y: -12 })));
    this.playRightAction(this.node, MARK);
  }
}
