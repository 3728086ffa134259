import type { Daub } from '../../component/daub';
import type { DragItem } from '../../component/drag-item';
import { isTap } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import { component, type Node, type Touch, to, tween } from '../../engine';

/** How wide the harvester cuts, and where, from the finger. */
const BLADE = { radius: 60, offset: { x: -20, y: 50 } };
/** So much of the field has to be cut. */
const ENOUGH = 0.8;
/** The harvester's place among the tools. */
const HARVESTER = 2;

/** A whole field of wheat, and three tools. */
@component('kvorm_qev_level-480')
export class Level_480 extends LevelRules {
  daub!: Daub;
  dragItemCom!: DragItem;
  /** Where the tools lie, and where the harvester drives. */
  handLayer!: Node;
  clickItemLayer!: Node;

  originScale = 0;

  override onLoad(): void {
    const { daub, dragItemCom } = this;
    daub.canDraw = false;
    daub.init(BLADE.radius, BLADE.offset);
    daub.onDaubCallBack = (_point, ratio) => this.onDaubCallBack(ratio);
    this.originScale = this.harvester.scale;
    dragItemCom.onItemDragStartCallBack = (_touch, index) => this.take(index);
    dragItemCom.onItemDragMoveCallBack = (_touch, index) => {
      if (index === HARVESTER) this.gameBase.playClickSoundInterval();
    };
    dragItemCom.onItemDragEndCallBack = (touch, index) => this.release(touch, index);
  }

  private get harvester(): Node {
    return this.dragItemCom.items[HARVESTER];
  }

  private take(index: number): void {
    // After the harvest the tools rest.
    if (!this.gameBase.isGame) return;
    this.daub.canDraw = index === HARVESTER;
    if (index === HARVESTER) this.carry(this.clickItemLayer, this.originScale + 0.2);
  }

  private release(touch: Touch, index: number): void {
    this.daub.canDraw = false;
    // First home: that ends whatever moves it.
    this.dragItemCom.resetItemPos(index);
    if (index === HARVESTER) this.carry(this.handLayer, this.originScale);
    else if (this.gameBase.isGame && !isTap(touch)) this.gameBase.showWrong(touch);
  }

  private carry(layer: Node, scale: number): void {
    if (this.harvester.parent !== layer) this.harvester.reparent(layer);
    tween(this.harvester, to(0.1, { scale }));
  }

  private onDaubCallBack(ratio: number): void {
    if (ratio <= ENOUGH) return;
    this.daub.drawFinish();
    this.gameBase.gameRight(1);
    this.gameBase.playRightStarSound();
    this.dragItemCom.resetAllItem();
    this.carry(this.handLayer, this.originScale);
  }
}
