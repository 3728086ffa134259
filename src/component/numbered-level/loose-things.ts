import type { Node, Touch } from '../../engine';
import { follow, isTap } from '../gesture';
import { NumberedLevel } from './numbered-level';

/** Things that a finger moves about freely. A tap on one is a wrong answer; what lies where decides the rest. */
export abstract class LooseThings extends NumberedLevel {
  protected override readonly finishedAfter = 1.5;
  private isClicked = false;

  /** After every release, until the level is solved. */
  protected abstract look(thing: Node): void;

  protected click_event(thing: Node): void {
    thing.on('start', (touch) => this.take(thing, touch), this);
    thing.on('move', (touch) => this.carry(thing, touch), this);
    thing.on('lift', (touch) => this.letGo(thing, touch), this);
  }

  onBtn(thing: Node): void {
    this.wrongAt(thing);
  }

  private take(thing: Node, { location }: Touch): void {
    if (this.isEnd) return;
    this.isClicked = true;
    thing.worldPosition = location;
  }

  private carry(thing: Node, touch: Touch): void {
    touch.stopPropagation();
    if (!this.isClicked) return;
    follow(thing, touch);
  }

  private letGo(thing: Node, touch: Touch): void {
    if (this.isEnd) return;
    this.isClicked = false;
    if (isTap(touch)) this.onBtn(thing);
    this.look(thing);
  }

  /** The mark itself, at a point of one of the things. */
  protected celebrateAt(thing: Node, point: { x: number; y: number }): void {
    const { rightNode } = this;
    if (rightNode) rightNode.worldPosition = thing.toWorld(point);
    this.celebrateWith(rightNode);
  }
}
