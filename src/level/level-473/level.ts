import type { DragItem } from '../../component/drag-item';
import { follow, isTap } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import {
  audio,
  component,
  distance,
  type Node,
  type Picture,
  type Sound,
  type Sprite,
  type Touch,
  to,
  tween,
} from '../../engine';

/** So near a bin a piece falls in, from so far above it. */
const [NEAR, HEIGHT] = [150, 200];
/** What lies in the box, and the box. */
const [LEFTOVER, BOX] = [1, 2];

/** Three things for three bins. The box can't go before what is in it. */
@component('kvorm_qev_level-473')
export class Level_473 extends LevelRules {
  /** Each piece belongs into the bin at its own place in the list. */
  dragItemCom!: DragItem;
  bins: Node[] = [];
  /** A window over each bin, in which the pieces fall. */
  maskLayers: Node[] = [];
  role!: Sprite;
  roleSpFrame!: Picture;
  xiuSound!: Sound;

  /** The box is empty. */
  isThrowContent = false;
  throwNum = 0;

  private readonly thrown = new Set<number>();

  override onLoad(): void {
    // What lies on the box comes along.
    this.dragItemCom.onItemDragMoveCallBack = (touch, index) => {
      if (index === BOX && !this.isThrowContent) follow(this.dragItemCom.items[LEFTOVER], touch);
    };
    this.dragItemCom.onItemDragStartCallBack = () => this.gameBase.playClickSound();
    this.dragItemCom.onItemDragEndCallBack = (touch, index) => this.release(touch, index);
  }

  private release(touch: Touch, index: number): void {
    if (this.thrown.has(index)) return;
    const isIn = (index !== BOX || this.isThrowContent) && this.throwIn(index);
    if (index === LEFTOVER) this.isThrowContent = isIn;
    if (isIn) return;
    if (!isTap(touch)) this.gameBase.showWrong(touch);
    this.dragItemCom.resetItemPos(index);
    if (index === BOX && !this.isThrowContent) this.dragItemCom.resetItemPos(LEFTOVER);
  }

  private throwIn(index: number): boolean {
    const [piece, bin, layer] = [this.dragItemCom.items[index], this.bins[index], this.maskLayers[index]];
    if (distance(piece.worldPosition, bin.worldPosition) >= NEAR) return false;
    this.thrown.add(index);
    this.dragItemCom.canDrag[index] = false;
    const place = layer.toLocal(bin.worldPosition);
    layer.add(piece);
    piece.put({ x: place.x, y: place.y + HEIGHT, angle: 90, scale: 0.7 });
    audio.playEffect(this.xiuSound);
    tween(piece, to(0.2, place));
    this.throwNum++;
    if (this.throwNum === this.bins.length) {
      this.gameBase.gameRight(1);
      this.role.frame = this.roleSpFrame;
    }
    return true;
  }
}
