import { BagLevel, burstHearts } from '../../component/bag-drag';
import { remark } from '../../component/remark';
import {
  call,
  component,
  type Node,
  type Picture,
  type Point,
  randomOf,
  type Sprite,
  subtract,
  to,
  tween,
} from '../../engine';

/** The card that fits. */
export const MATCH = 2;
/** The suitor's look when he sees it. */
const IN_LOVE = 2;
/** A shorter stroke gives the card no direction, and how far a card flies. */
const [STROKE, FLING] = [30, 200];
const TURN = 0.3;

/** A lonely left sock looks through a pile of cards. The one that looks just like him is a left one, too. */
@component('kvorm_qev_level1056')
export class Level1056 extends BagLevel {
  cardArray: Node[] = [];
  manSprite!: Sprite;
  /** Two ordinary looks, and one in love. */
  manSpriteFrame: Picture[] = [];
  heartBox!: Node;
  heart!: Node;
  /** The button that hands the top card in. */
  confirm!: Node;
  /** What he thinks of the wrong ones. */
  doubt!: Node;

  /** Which card lies in which place of the pile, from the top. */
  nowArr = [0, 1, 2, 3];
  private places: Point[] = [];
  private pressedAt: Point | null = null;

  override onLoad(): void {
    this.places = this.cardArray.map((card) => card.position);
    this.stack();
    this.setUpTouch(this.bagArray[0]);
  }

  override setUpTouch(surface: Node): void {
    const isOpen = () => !this.isEnd && !this.isRuning;
    surface.on('start', ({ location }) => void (this.pressedAt = isOpen() ? location : null), this);
    const release = (location: Point) => {
      if (isOpen() && this.pressedAt) this.turnCard(subtract(location, this.pressedAt));
      this.pressedAt = null;
    };
    surface.on('lift', ({ location }) => release(location), this);
  }

  /** The top card goes to the bottom, and all others come up by one place. */
  private turnCard(stroke: Point): void {
    this.clickMusic();
    const [top, ...others] = this.nowArr;
    this.nowArr = [...others, top];
    this.fling(this.cardArray[top], flingOf(stroke));
    for (const [place, card] of others.entries()) tween(this.cardArray[card], to(TURN, this.places[place]));
    this.manSprite.frame = this.manSpriteFrame[others[0] === MATCH ? IN_LOVE : randomOf([0, 1])];
  }

  private fling(card: Node, way: Point): void {
    const { x, y } = card.position;
    this.isRuning = true;
    tween(
      card,
      to(TURN, { x: x + way.x, y: y + way.y, opacity: 0 }),
      call(() => this.stack()),
      to(TURN, { ...this.places.at(-1)!, opacity: 255 }),
      call(() => {
        this.isRuning = false;
      }),
    );
  }

  /** Draws the cards in their order. */
  private stack(): void {
    for (const [place, card] of this.nowArr.entries()) this.cardArray[card].zIndex = -place;
  }

  override onBtn(_touch: unknown, data: string): void {
    if (this.isEnd) return;
    this.isFinsh = this.nowArr[0] === MATCH;
    if (!this.isFinsh) remark(this.doubt);
    super.onBtn({ target: this.confirm }, data);
  }

  protected released(): void {}

  protected succeed(): void {
    burstHearts(this, this.heartBox, this.heart, 200, 0);
    this.scheduleOnce(() => this.playRightAction(this.node, { x: 213, y: -179 }), 1);
  }
}

function flingOf({ x, y }: Point): Point {
  if (Math.abs(x) > STROKE && Math.abs(x) > Math.abs(y)) return { x: Math.sign(x) * FLING, y: 0 };
  if (Math.abs(y) > STROKE && Math.abs(y) > Math.abs(x)) return { x: 0, y: Math.sign(y) * FLING };
  return { x: 0, y: 0 };
}
