import type { Component } from '../../engine';

/** What happens when, in seconds from now: `timeline(this, { 0.5: open, 1.2: () => this.gameRight() })`. */
export function timeline(owner: Component, events: Record<number, () => void>): void {
  for (const [seconds, act] of Object.entries(events)) owner.scheduleOnce(() => act(), Number(seconds));
}
