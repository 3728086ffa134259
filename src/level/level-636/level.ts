import { ActionUtils } from '../../component/action-utils';
import { LevelRules } from '../../component/level-base';
import { askForRestart } from '../../component/outcome';
import {
  add,
  audio,
  ClipPlayer,
  component,
  type Node,
  type Point,
  type Sound,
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
  fizzSound!: Sound;

  private startPoint: Point = vec();
  private rockAmount = 0;
  /** The side of the last swing. */
  private isBig: boolean | null = null;
  /** How far a swing goes. */
  private offsetVal = 50;
  private isFail = false;

  override onLoad(): void {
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

  /** A way to the lower right can count on both sides. */
  private countSwings({ x, y }: Point): void {
    const { startPoint, offsetVal } = this;
    const isBeyond = x > startPoint.x + offsetVal || y > startPoint.y + offsetVal;
    const isBefore = x < startPoint.x - offsetVal || y < startPoint.y - offsetVal;
    if (isBeyond && this.isBig !== true) this.swing(true);
    if (isBefore && this.isBig !== false) this.swing(false);
  }

  private swing(isBig: boolean): void {
    this.isBig = isBig;
    this.rockAmount++;
  }

  private letGo(): void {
    if (this.isWin) return;
    this.isBig = null;
    this.rockAmount = 0;
  }

  private boilOver(touch: Touch): void {
    this.isFail = true;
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
