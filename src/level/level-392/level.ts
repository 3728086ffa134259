/*
 * Lets the player tug at two beards and wins at the second tug on the right one. Touches on either
 * chest or the background all arrive in tug(), which sorts them by their target. Each tug plays a
 * clip, and the clip's end either frees that figure for the next tug or declares the win.
 */
import { LevelRules } from '../../component/level-base';
import { component, type Figure, type Node, type Touch } from '../../engine';

/** Two say that they are Santa. A false beard comes off at the second tug. */
@component('kvorm_qev_level-392')
export class Level_392 extends LevelRules {
  bgNode!: Node;
  leftChest!: Node;
  rightChest!: Node;
  leftGirlSp!: Figure;
  rightGirlSp!: Figure;

  /** Tugs at the right beard. */
  private times = 0;
  /** Who is still busy with the last tug. */
  private readonly isShake = [0, 0];

  override start(): void {
    for (const place of [this.bgNode, this.leftChest, this.rightChest]) place.on('start', this.tug, this);
    // Left is 0 and right is 1, the same numbers that tug() works out as side.
    for (const [index, figure] of [this.leftGirlSp, this.rightGirlSp].entries())
      figure.onComplete = (name) => {
        if (name === 'dd') this.isShake[index] = 0;
        // The win waits until the beard has fallen.
        if (name === 'diaoluo') this.gameBase.gameRight(1);
      };
  }

  private tug(touch: Touch): void {
    const { currentTarget: place, touches } = touch;
    // A second finger does not count, nor does anything outside play.
    if (touches.length > 1 || !this.gameBase.isGame) return;
    if (place === this.bgNode) {
      this.wrongAt(touch);
      return;
    }
    // Doubles as the index into isShake and as the amount to add to times, so tugs on the left add
    // 0.
    const side = Number(place === this.rightChest);
    // Comes before the counting, so quick taps during one shake stay a single tug.
    if (this.isShake[side]) return;
    this.isShake[side] = 1;
    this.times += side;
    const figure = side ? this.rightGirlSp : this.leftGirlSp;
    // isShake[1] stays 1 from here on, because 'diaoluo' does not clear it. No further tug can
    // restart the fall.
    if (side && this.times === 2) {
      this.isWin = true;
      figure.setAnimation(0, 'diaoluo', false);
      return;
    }
    figure.setAnimation(0, 'dd', false);
    // Queued behind the shake, so the figure goes back to its idle loop by itself.
    figure.addAnimation(0, 'daiji', true);
  }
}
