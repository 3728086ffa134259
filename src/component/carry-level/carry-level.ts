import { type Node, screen, type Touch } from '../../engine';
import { makeDraggable } from '../gesture';
import { NumberedLevel } from '../numbered-level';

/** One thing has to be carried to its place. */
export abstract class CarryLevel extends NumberedLevel {
  /** Lets a node follow the finger until the level is solved, but not out of the picture. */
  click_event1(node: Node): void {
    const right = (screen.width - node.width) / 2;
    makeDraggable(node, this, {
      when: () => !this.isEnd,
      within: { left: -right, right },
      isFine: true,
      onMove: (touch) => touch.stopPropagation(),
      onDrop: (touch) => this.end_cancel_event(touch),
    });
  }

  /** The thing is let go. */
  end_cancel_event(_touch: Touch): void {}

  /** Touching this node is wrong. */
  protected wrongToTouch(node: Node): void {
    node.on('end', this.wrongAt, this);
  }
}
