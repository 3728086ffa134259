import { follow, Homes } from '../../component/gesture';
import { offerGoods } from '../../component/goods';
import { LevelBase } from '../../component/level-base';
import {
  add,
  by,
  component,
  delay,
  type Figure,
  forever,
  length,
  type Node,
  subtract,
  type Touch,
  to,
  tween,
} from '../../engine';

/** The next tool is put to use so near to the head. */
const USED = 140;
/** Any other is refused so near to it. */
const REFUSED = 170;
/** How what lies on the head comes and goes, after the first and the second tool: wait, seconds, opacity. */
const DOTS = [
  { wait: 0.5, seconds: 0.2, opacity: 255 },
  { wait: 0.7, seconds: 0.5, opacity: 0 },
];
/** A tool stays where it is let go: never behind the bars, where nobody could take it again. */
const [LOWEST, HIGHEST] = [-540, 400];
/** From the head back into the sky, where the last tool shines on: seconds for a turn. */
const [SKY, TURN] = [{ x: 230, y: 130 }, 8];

/** A bald head wants hair, and gets it as a garden would: seeds, water, and the sun itself out of the sky. */
@component('kvorm_qev_level-188')
export class Level_188 extends LevelBase {
  /** In the order in which they help. */
  items: Node[] = [];
  endPosNode!: Node;
  roleDragon!: Figure;
  /** The seeds on his head. */
  blackPoint!: Node;

  /** Has never helped anybody. */
  tonic!: Node;

  private stateIndex = 0;
  private dragonName = ['a', 'b', 'c'];
  private isTouch = false;
  private itemStartPos!: Homes;

  override start(): void {
    super.start();
    this.itemStartPos = new Homes(this.items);
    for (const item of this.items) this.regTouchEvent(item, this.take, (touch) => this.move(item, touch));
    offerGoods([this.tonic], this, { isUnmarked: true });
  }

  private take(): void {
    this.onClickSound();
    this.isTouch = true;
  }

  private move(item: Node, touch: Touch): void {
    if (!this.isTouch || !this.isGame) return;
    follow(item, touch);
    item.y = Math.min(HIGHEST, Math.max(LOWEST, item.y));
    const way = length(subtract(this.endPosNode.position, item.position));
    if (item !== this.items[this.stateIndex]) {
      if (way < REFUSED) this.refuse(item, touch);
    } else if (way < USED) this.apply(item);
  }

  private refuse(item: Node, touch: Touch): void {
    this.itemStartPos.send(item);
    this.isTouch = false;
    this.showWrong(touch);
  }

  private apply(item: Node): void {
    item.position = this.endPosNode.position;
    item.offOwner(this);
    this.roleDragon.play(this.dragonName[this.stateIndex], 1);
    const dots = DOTS[this.stateIndex];
    this.stateIndex++;
    if (!dots) {
      this.shine(item);
      return;
    }
    tween(this.blackPoint, delay(dots.wait), to(dots.seconds, { opacity: dots.opacity }));
    item.active = false;
  }

  private shine(sun: Node): void {
    this.gameRight(1);
    sun.zIndex = -1;
    tween(sun, to(0.8, add(sun.position, SKY), 'sineInOut'));
    tween(sun, forever(by(TURN, { angle: -360 })));
  }
}
