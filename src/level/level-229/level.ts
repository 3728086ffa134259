import type { DragItem } from '../../component/drag-item';
import { isTap, takeBy } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import { component, distance, type Node, type Picture, type Sprite, type Touch } from '../../engine';

/** So near his arm, in units, a thing is tried on. */
const NEAR = 70;
/** The hook's place among the props. */
const HOOK = 3;

/** A pirate looks for his hook. It is the question mark over his head. */
@component('kvorm_qev_level-229')
export class Level_229 extends LevelRules {
  dragItem!: DragItem;
  /** What hangs over his head with the hook: the dot below it. */
  dot!: Node;
  /** His bare cuff, whose middle is where the hook's belongs, and the one with the hook. */
  endPosNode!: Node;
  finishNode!: Node;
  role!: Node;
  roleFace!: Sprite;
  faceFrame!: Picture;

  override start(): void {
    this.finishNode.active = false;
    takeBy(this.dragItem.items[HOOK], [this.dot]);
    this.role.on('start', this.whenPlaying(this.refuse), this);
    this.dragItem.onItemDragStartCallBack = this.whenPlaying(this.take);
    this.dragItem.onItemDragMoveCallBack = this.whenPlaying(this.tryOn);
    this.dragItem.onItemDragEndCallBack = this.whenPlaying(this.refuse);
  }

  private whenPlaying(act: (touch: Touch, index: number) => void) {
    return (touch: Touch, index = -1) => {
      if (this.gameBase.isGame) act.call(this, touch, index);
    };
  }

  private take(_: Touch, index: number): void {
    this.dragItem.canDrag[index] = true;
    this.gameBase.onClickSound();
  }

  private tryOn(touch: Touch, index: number): void {
    const held = this.dragItem.currDragItem!;
    if (distance(held.worldPosition, this.endPosNode.worldPosition) >= NEAR) return;
    if (index === HOOK) this.putOn(held);
    else this.refuse(touch, index);
  }

  /** A thing goes home; a touch on himself has none. */
  private refuse(touch: Touch, index: number): void {
    if (index >= 0) this.dragItem.resetItem(index);
    if (index < 0 || !isTap(touch)) this.gameBase.showWrong(touch);
  }

  private putOn(hook: Node): void {
    hook.active = false;
    this.endPosNode.active = false;
    this.finishNode.active = true;
    this.roleFace.frame = this.faceFrame;
    this.gameBase.gameRight();
  }
}
