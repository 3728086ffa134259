import type { Node, Touch } from '../../engine';
import { makeDraggable } from '../gesture';
import { NumberedLevel } from '../numbered-level';

/** A finger that goes less far than this, in units across and up together, has tapped. */
const TAP = 5;

/** One thing has to be carried to its place. Tapping it doesn't help. */
export abstract class CarryLevel extends NumberedLevel {
  /** How far the finger has gone with the thing. */
  moveDistence = 0;

  /** Lets a node follow the finger until the level is solved. */
  click_event1(node: Node): void {
    makeDraggable(node, this, {
      when: () => !this.isEnd,
      onMove: (touch) => {
        this.moveDistence += Math.abs(touch.delta.x) + Math.abs(touch.delta.y);
        touch.stopPropagation();
      },
      onEnd: (touch) => this.end_cancel_event(touch),
    });
  }

  /** The thing is let go. */
  end_cancel_event(touch: Touch): void {
    if (this.moveDistence < TAP) this.wrongAt(touch);
    this.moveDistence = 0;
  }

  /** Touching this node is wrong, and so is pulling it somewhere. */
  protected wrongToTouch(node: Node): void {
    node.on('lift', this.wrongAt, this);
  }
}
