import { ClipPlayer, call, delay, type Touch, to, tween } from '../../engine';
import { PieceLevel } from './piece-level';

/** Something hides in a busy picture. A ring that can't be seen lies over it, and shows when it is tapped. */
export abstract class HiddenSpotLevel extends PieceLevel {
  /** Seconds in which the ring appears, and from there to the success. */
  protected abstract readonly times: readonly [appears: number, pause: number];

  /** The ring's click. If the root has a clip, that plays then. */
  onBtn({ currentTarget: ring }: Touch): void {
    const [appears, pause] = this.times;
    if (this.isWin) return;
    this.isWin = true;
    this.getComponent(ClipPlayer)?.play();
    tween(
      ring,
      to(appears, { opacity: 255 }),
      delay(pause),
      call(() => this.gameBase.gameRight()),
    );
  }
}
