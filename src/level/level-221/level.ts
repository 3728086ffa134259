import { DaubGameBase } from '../../component/daub-game';
import { component, type Point } from '../../engine';

/** So much of the old ending has to go. */
const ENOUGH = 0.5;

/** The last picture of a fairy tale looks bad. A finger rubs it off, and there is a better one. */
@component('kvorm_qev_level-221')
export class Level_221 extends DaubGameBase {
  override start(): void {
    super.start();
    this.daubs[0].canDraw = true;
    this.node.on('start', () => this.playClickSoundInterval(), this);
  }

  override onDaubCallBack(_point: Point, ratio: number): void {
    if (ratio < ENOUGH) {
      this.playClickSoundInterval();
      return;
    }
    this.daubs[0].drawFinish();
    this.gameRight(2);
    this.scheduleOnce(() => void this.playLikeAnimSound(), 1.5);
  }
}
