import { Component, type Node, type Point, type Touch } from '../../engine';
import { isLevelWon, reportWon } from './outcome';

/** Where a wrong mark belongs: under a finger, or on a thing. */
export const placeOf = (where: Touch | Node): Point =>
  'location' in where ? where.location : where.worldPosition;

/** What the rules of every level can do, whichever base they have. Ready pieces such as `offerGoods` ask for no more. */
export abstract class Rules extends Component {
  /**
   * The right answer is given. Whoever sees it sets this at once, however long the success plays itself out before the
   * mark: from here on nothing is wrong any more, whatever a finger does.
   */
  get isWin(): boolean {
    return isLevelWon();
  }
  set isWin(isGiven: boolean) {
    if (isGiven) reportWon();
  }

  abstract onClickSound(): void;

  /** Shows the wrong mark under a finger or on a thing, as long as the level accepts play. */
  abstract wrongAt(where: Touch | Node): void;

  /** A finger on one of these is a wrong answer; two at once are none. */
  protected watchBackground(nodes: readonly Node[]): void {
    for (const node of nodes) node.on('start', this.onTouchStart2, this);
  }

  onTouchStart2(touch: Touch): void {
    if (touch.touches.length === 1) this.wrongAt(touch);
  }
}
