import { isTap } from '../../component/gesture';
import { PieceLevel } from '../../component/piece-level';
import { component, host, length, type Node, type Touch } from '../../engine';

/** A finger whose steps are no longer than this has tapped, unless it has come far. */
const STEP = 2;

/** A room full of things of one colour, and somewhere behind them the fruit that gave it its name. */
@component('kvorm_qev_level-1093')
export class Level_1093 extends PieceLevel {
  /** What lies in front of it. */
  m2!: Node;
  m3!: Node;
  m4!: Node;
  m5!: Node;

  isMerge = false;
  /** The present touch moves something. */
  only1 = false;

  override onLoad(): void {
    for (const cover of [this.m2, this.m3, this.m4, this.m5]) this.addPiece(cover);
  }

  /** The orange's click. */
  onBtn({ currentTarget: orange }: Touch): void {
    // However little of it was seen, now all is.
    orange.zIndex = 1;
    this.gameBase.gameRight();
  }

  protected override touchMove(cover: Node, touch: Touch): void {
    super.touchMove(cover, touch);
    const far = length(touch.delta);
    host.log('log', '移动偏移', far);
    if (far > STEP || !isTap(touch)) this.only1 = true;
  }

  /** What was moved stays there; what was only tapped isn't an orange. */
  protected override touchEnd(cover: Node): void {
    this.isClicked = false;
    if (!this.only1) this.gameBase.showWrong(cover);
    this.only1 = false;
  }
}
