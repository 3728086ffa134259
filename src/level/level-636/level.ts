import { ActionUtils } from '../../component/action-utils';
import { glide } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import { askForRestart } from '../../component/outcome';
import { remark } from '../../component/remark';
import {
  add,
  audio,
  ClipPlayer,
  component,
  dot,
  length,
  type Node,
  type Point,
  type Sound,
  subtract,
  type Touch,
  tween,
  vec,
} from '../../engine';

/** So many swings mix what is in the flask. */
const ENOUGH = 4;
/** So far from the middle the flask goes to either side. */
const ROOM = 230;

/** Two liquids that keep apart. Shaken by its neck the flask mixes them; by its hot belly it boils over. */
@component('kvorm_qev_level-636')
export class Level_636 extends LevelRules {
  bottleMouth!: Node;
  bottleBody!: Node;
  bottle!: Node;
  /** What is in the flask: at first, after the wrong grip, and mixed. */
  water0!: Node;
  water1!: Node;
  water2!: Node;
  /** What the professor says to whoever takes it by the belly. */
  warning!: Node;
  fizzSound!: Sound;

  /** Where the hand was when it last had gone far enough, and which way it went there. */
  private startPoint: Point = vec();
  private lastWay: Point | null = null;
  private rockAmount = 0;
  /** How far a swing goes. */
  private offsetVal = 50;
  private isFail = false;
  private stands = 0;

  override onLoad(): void {
    this.stands = this.bottle.y;
    for (const grip of [this.bottleMouth, this.bottleBody]) {
      grip.on('start', this.hold, this);
      grip.on('move', this.shake, this);
      grip.on('lift', this.letGo, this);
    }
  }

  private hold({ location }: Touch): void {
    this.gameBase.onClickSound();
    this.startPoint = location;
  }

  private shake(touch: Touch): void {
    if (this.isWin || this.isFail) return;
    this.carry(touch);
    this.countSwings(touch.location);
    if (this.rockAmount < ENOUGH) return;
    if (touch.currentTarget === this.bottleBody) this.boilOver(touch);
    else this.mix();
  }

  /** At the edge there would be no room for a swing. */
  private carry({ delta }: Touch): void {
    const x = Math.min(ROOM, Math.max(-ROOM, this.bottle.x + delta.x));
    const way = { x: x - this.bottle.x, y: delta.y };
    for (const node of [this.bottle, this.water1]) node.position = add(node.position, way);
  }

  /** To and fro is a shake, in any direction; to carry the flask away is none. */
  private countSwings(hand: Point): void {
    const way = subtract(hand, this.startPoint);
    if (length(way) <= this.offsetVal) return;
    if (!this.lastWay || dot(way, this.lastWay) < 0) this.rockAmount++;
    this.lastWay = way;
    this.startPoint = hand;
  }

  /** Back onto the table. */
  private letGo(): void {
    for (const node of [this.bottle, this.water1]) glide(node, { x: node.x, y: this.stands }, 0.2);
    this.lastWay = null;
    this.rockAmount = 0;
  }

  private boilOver(touch: Touch): void {
    this.isFail = true;
    remark(this.warning);
    this.become(this.water1, () => {
      this.gameBase.showWrong(touch);
      this.scheduleOnce(askForRestart, 1.5);
    });
  }

  private mix(): void {
    this.isWin = true;
    this.getComponent(ClipPlayer)?.play();
    this.become(this.water2, () => this.gameBase.gameRight(1));
  }

  private become(water: Node, then: () => void): void {
    tween(this.bottle, ActionUtils.rockAction(0.1, 20));
    this.scheduleOnce(() => {
      this.water0.active = false;
      water.active = true;
      audio.playEffect(this.fizzSound);
      then();
    }, 0.6);
  }
}
