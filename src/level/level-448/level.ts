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

  override start(): void {
    const { pot, potPos } = this;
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

  /** The food belongs over the fire. Without the pot it may lie anywhere. */
  private takes(piece: Node): boolean {
    if (piece.name !== '0' || this.pot.active) return false;
    if (piece.overlaps(this.fire)) this.grill();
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
