import { NumberedLevel } from './numbered-level';

/** Levels that don't follow a drag, but look now and then where things lie. */
export abstract class WatchfulLevel extends NumberedLevel {
  /** Seconds between two looks. */
  protected readonly lookEvery: number = 0.1;
  private sinceLook = 0;

  override update(dt: number): void {
    super.update(dt);
    this.sinceLook += dt;
    if (this.sinceLook <= this.lookEvery) return;
    this.sinceLook = 0;
    if (!this.isEnd) this.look();
  }

  /** Until the level is solved. */
  protected abstract look(): void;
}
