import { Component, call, component, delay, during, type Label, set, stopAll, to, tween } from '../../engine';

/** Seconds from a line's first letter to its last, and from there until the bubble is done, at speed 1. */
const [SPOKEN, READ] = [0.8, 0.6];

/** A speech bubble that pops up and says its line, letter by letter. It stays until its level hides it. */
@component('Dialogue')
export class Dialogue extends Component {
  /** Its text is the line. */
  label: Label | null = null;
  /** 2 speaks twice as fast. A line takes as long in every language. */
  speed = 1;

  /** Shows the bubble; `onEnd` runs once, when the line has been said. */
  init(onEnd: () => void): void {
    const { node, speed } = this;
    const { scaleX, scaleY } = node;
    stopAll(node);
    node.active = true;
    this.say(0);
    tween(
      node,
      set({ scaleX: 0, scaleY: 0 }),
      to(0.2, { scaleX, scaleY }, 'backOut'),
      during(SPOKEN / speed, (share) => this.say(share)),
      delay(READ / speed),
      call(onEnd),
    );
  }

  private say(share: number): void {
    if (this.label) this.label.revealed = Math.round(this.label.length * share);
  }
}
