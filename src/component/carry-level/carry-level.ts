import type { Node, Touch } from '../../engine';
import { makeDraggable } from '../gesture';
import { NumberedLevel } from '../numbered-level';

/** One thing has to be carried to its place. */
export abstract class CarryLevel extends NumberedLevel {
  /** Lets a node follow the finger until the level is solved. */
  click_event1(node: Node): void {
    makeDraggable(node, this, {
      when: () => !this.isEnd,
      onMove: (touch) => touch.stopPropagation(),
      onEnd: (touch) => this.end_cancel_event(touch),
    });
  }

  /** The thing is let go. */
  end_cancel_event(_touch: Touch): void {}

  /** Touching this node is wrong, and so is pulling it somewhere. */
  protected wrongToTouch(node: Node): void {
    node.on('lift', this.wrongAt, this);
  }
}
