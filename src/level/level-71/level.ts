import { ChoiceLevel } from '../../component/detective';
import { call, component, Figure, type Node, type Point, to, tween } from '../../engine';

/** Two women with round bellies. One of them has a corner. */
@component('kvorm_qev_level-71')
export class Level_71 extends ChoiceLevel {
  /** Where a finger takes the evidence. */
  touchPillowNode!: Node;
  imgPillow!: Node;
  /** What the evidence says about each of them. */
  ANode!: Node;
  BNode!: Node;
  /** The one who pretends. */
  woman4!: Node;

  touchPillowFlag = false;
  private pillowOldPos!: Point;

  get hasEvidence(): boolean {
    return this.touchPillowFlag;
  }

  override onLoad(): void {
    super.onLoad();
    this.pillowOldPos = this.imgPillow.position;
    this.imgPillow.scale = 0;
    this.touchPillowNode.on('end', this.onTouchEnd, this);
  }

  private onTouchEnd(): void {
    if (this.touchPillowFlag || this.isWin) return;
    this.onBtnSound();
    this.touchPillowFlag = true;
    this.woman4.getComponent(Figure)?.play('caught');
    this.imgPillow.worldPosition = this.touchPillowNode.worldPosition;
    tween(
      this.imgPillow,
      to(0.5, { ...this.pillowOldPos, scale: 1 }, 'expoOut'),
      call(() => {
        this.ANode.active = true;
        this.BNode.active = true;
      }),
    );
  }
}
