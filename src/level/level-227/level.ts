import type { DragItem } from '../../component/drag-item';
import { isTap } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import { add, audio, component, distance, type Node, type Point, type Sound, type Touch } from '../../engine';

/** A finger that comes down further than this pulls the rope. */
const PULL = 150;
/** The hook is so far above him, and whatever comes so near to it is no help. */
const [HOOK, NEAR] = [300, 100];

/** How can a strong man lift himself? Nothing that lies about helps: he pulls himself up by his own rope. */
@component('kvorm_qev_level-227')
export class Level_227 extends LevelRules {
  dragItem!: DragItem;
  role!: Node;
  endSound!: Sound;

  private startLocation: Point = { x: 0, y: 0 };

  override start(): void {
    this.node.on('start', this.takeRope, this);
    this.node.on('move', this.pullRope, this);
    this.dragItem.onItemDragStartCallBack = (_, index) => this.take(index);
    this.dragItem.onItemDragMoveCallBack = (touch, index) => this.move(touch, index);
    this.dragItem.onItemDragEndCallBack = (touch, index) => this.refuse(touch, index);
  }

  // ---- The rope ----------------------------------------------------------------------------------------

  private takeRope({ location }: Touch): void {
    if (!this.gameBase.isGame) return;
    this.gameBase.onClickSound();
    this.startLocation = location;
  }

  private pullRope({ location }: Touch): void {
    if (!this.gameBase.isGame || location.y >= this.startLocation.y - PULL) return;
    this.gameBase.gameRight();
    audio.playEffect(this.endSound);
  }

  // ---- What lies about ---------------------------------------------------------------------------------

  private take(index: number): void {
    if (!this.gameBase.isGame) return;
    this.dragItem.canDrag[index] = true;
    this.gameBase.onClickSound();
  }

  private move(touch: Touch, index: number): void {
    const hook = add(this.role.worldPosition, { x: 0, y: HOOK });
    if (distance(touch.location, hook) < NEAR) this.refuse(touch, index);
  }

  private refuse(touch: Touch, index: number): void {
    this.dragItem.resetItem(index);
    if (!isTap(touch)) this.gameBase.showWrong(touch);
  }
}
