import { type Touch, to, tween } from '../../engine';
import { PieceLevel } from './piece-level';

/** Something hides in a busy picture. A ring that can't be seen lies over it, and shows when it is tapped. */
export abstract class HiddenSpotLevel extends PieceLevel {
  /** Seconds in which the ring appears, and until the right mark does. */
  protected abstract readonly times: readonly [ring: number, mark: number];

  /** The ring's click. */
  onBtn({ currentTarget: ring }: Touch): void {
    const [appears, mark] = this.times;
    if (this.isWin) return;
    this.gameBase.gameRight(mark);
    tween(ring, to(appears, { opacity: 255 }));
  }
}
