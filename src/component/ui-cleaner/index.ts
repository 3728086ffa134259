import { Component, component, events, type Node } from '../../engine';
import { LevelEvent } from '../outcome';

/** Hides the runner's bars while its level is played: it sits on a child of the level's root. */
@component('uiCleaner')
export class UiCleaner extends Component {
  ui1StartState = false;
  ui2StartState = false;

  /** From the level: its place, the middle, the runner. */
  private get runner(): Node | null {
    return this.node.parent?.parent?.parent?.parent ?? null;
  }

  override onLoad(): void {
    const [bottom, top] = this.bars();
    this.ui1StartState = bottom?.active ?? false;
    this.ui2StartState = top?.active ?? false;
    for (const bar of [bottom, top]) if (bar) bar.active = false;
    // Whoever has lost needs the button that starts anew.
    events.on(LevelEvent.Lost, this.giveBack, this);
  }

  override onDisable(): void {
    events.offOwner(this);
    this.giveBack();
  }

  /** A bar that was hidden before stays hidden. */
  private giveBack(): void {
    const [bottom, top] = this.bars();
    if (bottom) bottom.active = this.ui1StartState;
    if (top) top.active = this.ui2StartState;
  }

  private bars(): (Node | null)[] {
    return ['Bot', 'Top'].map((name) => this.runner?.child(name) ?? null);
  }
}
