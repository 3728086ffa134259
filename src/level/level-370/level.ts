/*
 * Wins once three carousels all show their right piece. Each strip reports a turn through its
 * callback, and every report ends in the same check of all three. The strips have to be set before
 * onLoad, which hooks the callbacks up.
 */
import type { CirScrollView } from '../../component/carousel';
import { LevelBase } from '../../component/level-base';
import { component, type Node, to, tween } from '../../engine';

/** Three rows of heads, bodies and feet: they have to fit together. */
@component('kvorm_qev_level-370')
export class Level_370 extends LevelBase {
  cirScrollViewHead!: CirScrollView;
  cirScrollViewBody!: CirScrollView;
  cirScrollViewFoot!: CirScrollView;
  /** What helps to put her together: gone once she is complete. */
  help!: Node;

  private get strips(): CirScrollView[] {
    return [this.cirScrollViewHead, this.cirScrollViewBody, this.cirScrollViewFoot];
  }

  override onLoad(): void {
    this.cirScrollViewHead.setCallFunc(() => this.scrollEventHead());
    this.cirScrollViewBody.setCallFunc(() => this.scrollEventBody());
    this.cirScrollViewFoot.setCallFunc(() => this.scrollEventFoot());
  }

  private scrollEventHead(): void {
    this.checkWin();
  }

  private scrollEventBody(): void {
    this.checkWin();
  }

  private scrollEventFoot(): void {
    this.checkWin();
  }

  private checkWin(): void {
    // Reports that arrive after the game is over make no click and can't win again.
    if (!this.isGame) return;
    this.playClickSound();
    // With the prefab's right indices 2, 0 and 3, showing 2, 0, 2 still leaves the game open.
    const isComplete = this.strips.every((strip) => strip.geCurIndex() === strip.getRightIndex());
    // Locks the strips in the same step as the win, so that the finished figure can't be turned
    // apart.
    for (const strip of this.strips) strip.setCanTouchFlag(!isComplete);
    if (!isComplete) return;
    tween(this.help, to(0.4, { opacity: 0 }));
    this.gameRight();
  }
}
