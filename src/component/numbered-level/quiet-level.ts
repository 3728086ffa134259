import { NumberedLevel } from './numbered-level';

/** Levels that leave their players in peace: no quake at a slip, no call for the hint. */
export class QuietLevel extends NumberedLevel {
  protected override readonly quakes = false;
  protected override readonly remindsOfHint = false;
}
