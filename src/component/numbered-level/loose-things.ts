import type { Node } from '../../engine';
import { isTap, makeDraggable } from '../gesture';
import { NumberedLevel } from './numbered-level';

/** Things that a finger moves about freely. What lies where decides. */
export abstract class LooseThings extends NumberedLevel {
  protected override readonly finishedAfter = 1.5;

  /** After every release, until the level is solved. */
  protected abstract look(thing: Node): void;

  protected click_event(thing: Node): void {
    makeDraggable(thing, this, {
      when: () => !this.isEnd,
      onMove: (touch) => {
        touch.stopPropagation();
        // Wherever it is taken, its middle goes where the finger goes.
        if (!isTap(touch)) thing.worldPosition = touch.location;
      },
      onDrop: () => this.look(thing),
    });
  }

  onBtn(thing: Node): void {
    this.wrongAt(thing);
  }

  /** The mark itself, at a point of one of the things. */
  protected celebrateAt(thing: Node, point: { x: number; y: number }): void {
    const { rightNode } = this;
    if (rightNode) rightNode.worldPosition = thing.toWorld(point);
    this.celebrateWith(rightNode);
  }
}
