import { ActionUtils } from '../../component/action-utils';
import { BagLevel, bagValues, boxAt } from '../../component/bag-drag';
import {
  add,
  audio,
  by,
  component,
  type Node,
  type Picture,
  type Point,
  repeat,
  type Sound,
  Sprite,
  subtract,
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
    return index < FIRST_CAT;
  }

  /** What dangles keeps its place under what is held, whichever of the two a finger has. */
  protected override carry(_index: number, delta: Point): void {
    super.carry(WAND, delta);
    const [held, dangling] = [WAND, FEATHER].map((index) => this.initPos[index].pos);
    const place = add(this.bagArray[WAND].position, subtract(dangling, held));
    super.carry(FEATHER, subtract(place, this.bagArray[FEATHER].position));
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
    // Nobody has to see the others first: it fills its whole shelf.
    this.isFinsh ||= index === LONGEST;
    this.clickMusic();
  }

  private show(index: number, frame: Picture): void {
    const [body] = this.bagArray[index].children;
    body.get(Sprite).frame = frame;
    body.put({ width: frame.width, height: frame.height });
  }

  /** The toy goes home, so that it lies on no cat. */
  protected released(index: number, isTap: boolean): void {
    if (index < FIRST_CAT) for (const part of [WAND, FEATHER]) this.judgeAndReturn(part, isTap, false);
    else if (isTap) this.onBtn({ target: this.bagArray[index] }, index);
  }

  /** How long a cat is that sleeps, a tap can't tell: it stirs, and sleeps on. */
  protected override markWrong(cat: Node): void {
    if (this.finshArr[this.bagArray.indexOf(cat) - FIRST_CAT]) super.markWrong(cat);
    else {
      this.clickMusic();
      tween(cat.children[0], ActionUtils.rockAction(0.4, 6));
    }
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
