import { PieceLevel } from '../../component/piece-level';
import { component, distance, length, type Node, type Touch } from '../../engine';

/** A finger that moves further than this at once pushes a cup and doesn't choose it; so does one that has come this far. */
const [SLIP, ASIDE] = [2, 100];

/** Two cups in the desert, and neither is worth drinking from. */
@component('kvorm_qev_level-997')
export class Level_997 extends PieceLevel {
  /** The cups. */
  m3!: Node;
  m4!: Node;
  /** Falls from the tap behind the right one. */
  drip!: Node;

  private isPushed = false;

  override onLoad(): void {
    const { m3: leftCup, m4: rightCup } = this;
    for (const cup of [leftCup, rightCup]) this.setTouch2(cup);
  }

  onBtn(): void {
    this.gameBase.gameRight();
  }

  protected override touchStart(cup: Node): void {
    this.isPushed = false;
    super.touchStart(cup);
  }

  protected override touchMove(cup: Node, touch: Touch): void {
    super.touchMove(cup, touch);
    if (length(touch.delta) > SLIP || distance(touch.startLocation, touch.location) > ASIDE)
      this.isPushed = true;
  }

  /** A cup stays where it is left; one that was only tapped has been chosen. A few drops don't fill it. */
  protected override judge(cup: Node): boolean {
    if (!this.isPushed) this.gameBase.showWrong(cup);
    else if (cup.overlaps(this.drip)) this.gameBase.shakeNode(cup);
    return true;
  }
}
