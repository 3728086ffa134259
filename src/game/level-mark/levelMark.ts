/*
 * Shows at most one badge for a mode, chosen from the top level reached, the number of levels and,
 * without progress, whether the mode is unlocked. `setFlag` stores the mode and redraws at once;
 * after `start`, a 'mapcount-update' event redraws it for the stored mode.
 */
import { Component, component, events, type Label, type Node } from '../../engine';
import { GameData } from '../record';

/** The badge on a mode's button: locked, new, on the way or finished. */
@component('LevelMark')
export class LevelMark extends Component {
  /** A marker that is never shown. */
  hotNode: Node | null = null;
  newNode: Node | null = null;
  finishNode: Node | null = null;
  levelProgNode: Node | null = null;
  lblProg: Label | null = null;
  lockNode: Node | null = null;
  /** The game mode. */
  flag = 0;

  override start(): void {
    events.on('mapcount-update', this.refresh, this);
  }

  setFlag(mode: number): void {
    this.flag = mode;
    this.refresh();
  }

  private refresh(): void {
    const player = GameData.instance;
    const top = player.getTopLevelByGameMode(this.flag);
    const count = player.getMaxLevelByGameMode(this.flag);
    // Everything goes dark first, so the badge of an earlier state can't stay beside the new one.
    for (const mark of [this.hotNode, this.newNode, this.finishNode, this.levelProgNode, this.lockNode]) {
      if (mark) mark.active = false;
    }
    const mark = this.markFor(top, count);
    if (mark) mark.active = true;
    if (this.lblProg) this.lblProg.string = `${Math.min(top, count)}/${count}`;
  }

  private markFor(top: number, count: number): Node | null {
    // This test comes first because a finished mode, say 40 of 40, would also pass the next one.
    if (top === count) return this.finishNode;
    if (top > 0) return this.levelProgNode;
    return GameData.instance.getGameModeIsUnlock(this.flag) ? this.newNode : this.lockNode;
  }
}
