import { Component, component, delay, forever, stopAll, to, tween } from '../../engine';

/** Seconds to breathe in, and as many to breathe out. */
const BREATH = 0.7;

/** Lets its node grow in with an overshoot whenever it appears, and breathe from then on if asked. */
@component('Arrival')
export class Arrival extends Component {
  /** Seconds until it comes. */
  after = 0;
  /** The share of its size that it starts from: with 1 it is there at once. */
  from = 0;
  /** How much it grows with each breath: 0.04 for a button that waits to be pressed. */
  breath = 0;

  private rest = { scaleX: 1, scaleY: 1 };

  override onLoad(): void {
    const { scaleX, scaleY } = this.node;
    this.rest = { scaleX, scaleY };
  }

  override onEnable(): void {
    const { node, breath } = this;
    stopAll(node);
    node.put(this.grown(this.from));
    const arrival = [delay(this.after), to(0.35, this.grown(1), 'backOut')];
    tween(node, ...arrival, ...(breath ? [this.breathing] : []));
  }

  private get breathing() {
    const [deep, rest] = [this.grown(1 + this.breath), this.grown(1)];
    return forever(to(BREATH, deep, 'sineInOut'), to(BREATH, rest, 'sineInOut'));
  }

  private grown(share: number) {
    return { scaleX: this.rest.scaleX * share, scaleY: this.rest.scaleY * share };
  }
}
