import { collisions, events, type Node } from '../../engine';
import { SelfContained } from '../self-contained';
import { TouchDragger } from '../touch-dragger';
import { settle } from './grid';

const draggerOf = (item: Node): TouchDragger => item.parent!.get(TouchDragger);

/** Something is full when all things lie wholly in it and none on another. */
export abstract class Full extends SelfContained {
  /** What has to go in. Each thing has a collision marker, and a dragger on its parent. */
  protected abstract readonly packed: readonly Node[];

  override onLoad(): void {
    collisions.runFor(this);
    // The flags follow one step after the finger.
    events.on('gameRightAnim', () => this.scheduleOnce(() => this.judge(), 0.1), this);
  }

  override start(): void {
    for (const item of this.packed) draggerOf(item).moveEndFun = () => settle(item);
  }

  private judge(): void {
    if (this.isWin || this.packed.some(({ bag }) => bag.bs !== 'n')) return;
    this.isWin = true;
    for (const item of this.packed) draggerOf(item).stopMove();
    this.onFull();
  }

  protected abstract onFull(): void;
}
