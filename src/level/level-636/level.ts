import { ActionUtils } from '../../component/action-utils';
import { LevelRules } from '../../component/level-base';
import { askForRestart } from '../../component/outcome';
import { remark } from '../../component/remark';
import {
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
/** How far the flask goes on its bench: from the middle to either side, and from where it stands at first. */
const ROOM = { aside: 230, back: 130, forward: 60 };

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

  /** Where the hand took it, and the side to which it was swung last. */
  private startPoint: Point = vec();
  private isBig: boolean | null = null;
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

  /** It stays on the bench. */
  private carry({ delta }: Touch): void {
    const { bottle, water1 } = this;
    const x = Math.min(ROOM.aside, Math.max(-ROOM.aside, bottle.x + delta.x));
    const y = Math.min(this.stands + ROOM.back, Math.max(this.stands - ROOM.forward, bottle.y + delta.y));
    for (const node of [bottle, water1]) node.position = { x, y };
  }

  /** Right or up of where the hand took it is one side, left or down the other one; the lower right is both. */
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
    this.isBig = null;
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
