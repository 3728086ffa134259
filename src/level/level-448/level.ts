import { Homes } from '../../component/gesture';
import { offerGoods } from '../../component/goods';
import { LevelRules } from '../../component/level-base';
import { takeAway } from '../../component/take-away';
import { audio, call, component, type Node, to, tween, vec } from '../../engine';
import { eat } from '../../sound';

/** The pot has to be so far from the fire. */
const FAR = 200;
/** Over the fire, for the food. */
const OVER_FIRE = vec(193.707, -7.819);

/** He cooks a boot, and has sausages. Once the pot is off, they fit over the fire. */
@component('kvorm_qev_level-448')
export class Level_448 extends LevelRules {
  pot!: Node;
  potPos!: Node;
  /** He before and after the meal. */
  face0!: Node;
  face1!: Node;
  /** The food, raw and done. */
  food0!: Node;
  food1!: Node;
  fire!: Node;
  /** Holds the food "0" and what is none, "1". */
  moveResetNode!: Node;

  /** The pot is fading: nothing can be moved. */
  private isPair = false;
  private home!: Homes;

  override start(): void {
    const { pot, potPos } = this;
    this.home = new Homes([this.food0]);
    const when = () => !this.isPair;
    takeAway(pot, this, {
      from: potPos,
      far: FAR,
      when,
      onFar: () => {
        this.isPair = true;
      },
      onGone: () => {
        this.isPair = false;
      },
    });
    offerGoods(this.moveResetNode.children, this, {
      when,
      clicks: true,
      takes: (piece) => this.takes(piece),
    });
  }

  /** Without the pot the food may lie anywhere. */
  private takes(piece: Node): boolean {
    if (piece.name !== '0') return false;
    if (this.pot.active) return this.isInTheWay(piece);
    if (!this.isWin && piece.overlaps(this.fire)) this.grill();
    return true;
  }

  /** The food belongs over the fire, but a pot stands there: no mark calls that wrong, the pot rocks. */
  private isInTheWay(food: Node): boolean {
    if (!food.overlaps(this.fire)) return false;
    this.home.send(food, 0.3);
    this.gameBase.shakeNode(this.pot);
    return true;
  }

  private grill(): void {
    this.isWin = true;
    tween(
      this.food0,
      to(0.2, OVER_FIRE),
      call(() => {
        this.food0.active = false;
        this.food1.active = true;
        this.face0.active = false;
        this.face1.active = true;
        audio.playEffect(eat);
        this.gameBase.gameRight(1);
      }),
    );
  }
}
