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

  private rest = 1;

  onLoad(): void {
    this.rest = this.node.scale;
  }

  onEnable(): void {
    const { node, rest, breath } = this;
    stopAll(node);
    node.scale = this.from * rest;
    tween(node, delay(this.after), to(0.35, { scale: rest }, 'backOut'), ...(breath ? [this.breathing] : []));
  }

  private get breathing() {
    const deep = { scale: this.rest * (1 + this.breath) };
    return forever(to(BREATH, deep, 'sineInOut'), to(BREATH, { scale: this.rest }, 'sineInOut'));
  }
}
