import type { Node, Touch } from '../../engine';
import { glide, isTap } from '../gesture';
import { PieceLevel } from './piece-level';

/** Seconds in which a piece returns to its home. */
const RETURN = 0.1;

/**
 * The same for levels that never call for the hint. A piece that lies wrong first goes home; the wrong mark comes
 * when it is there.
 */
export abstract class HomingPieceLevel extends PieceLevel {
  /** No piece moves while it is set. */
  isMerge = false;
  /** Seconds between the return and the wrong mark. */
  protected readonly pause: number = 0.4;

  override update(): void {}

  protected override touchStart(piece: Node): void {
    if (!this.isMerge) super.touchStart(piece);
  }

  protected override touchEnd(piece: Node, touch: Touch): void {
    if (this.state === 1 || this.isMerge) return;
    this.isClicked = false;
    this.onRelease(piece);
    if (this.judge(piece)) return;
    if (isTap(touch)) this.tapped(piece, touch);
    else this.sendHome(piece);
  }

  /** Goes with every release: a sound, mostly. */
  protected onRelease(_piece: Node): void {}

  protected override sendHome(piece: Node): void {
    glide(piece, this.posList[piece.name], RETURN);
    this.scheduleOnce(() => this.gameBase.showWrong(this.marked(piece)), RETURN + this.pause);
  }

  /** Where the wrong mark of a piece shows. */
  protected marked(piece: Node): Node {
    return piece;
  }
}
