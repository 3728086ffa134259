import { LevelBase } from '../../component/level-base';
import { component, type Label, type Node, type Picture, type Sprite, type Touch } from '../../engine';

/** Three paintings are on offer, and all are fakes. The real one is on its way out. */
@component('kvorm_qev_level-371')
export class Level_371 extends LevelBase {
  /** The answer. */
  touchNode!: Node;
  btnRight!: Node;
  btnLeft!: Node;
  /** The painting on show, and which one it is. */
  imgPic!: Sprite;
  lbPicIndex!: Label;
  spriteFrameArr: Picture[] = [];

  /** What the paintings are called, in their order. */
  names: string[] = [];

  private _curShowPic = 0;

  override onLoad(): void {
    this.touchNode.on('lift', () => this.onTouchEnd(), this);
    this.imgPic.node.on('start', this.onTouchStart2, this);
    this.setPic();
  }

  private setPic(): void {
    const last = this.spriteFrameArr.length - 1;
    const index = Math.min(last, Math.max(0, this._curShowPic));
    this._curShowPic = index;
    this.btnLeft.active = index > 0;
    this.btnRight.active = index < last;
    this.imgPic.frame = this.spriteFrameArr[index];
    this.lbPicIndex.string = this.names[index];
  }

  private turn(way: number): void {
    this.onClickSound();
    if (!this.isGame) return;
    this._curShowPic += way;
    this.setPic();
  }

  benClick_left(): void {
    this.turn(-1);
  }

  benClick_right(): void {
    this.turn(1);
  }

  benClick_ok(): void {
    this.onClickSound();
    if (this.isGame) this.showWrong(this.imgPic.node);
  }

  override onTouchStart2(touch: Touch): void {
    if (this.isGame) this.showWrong(touch);
  }

  private onTouchEnd(): void {
    if (!this.isGame) return;
    this.gameRight();
  }
}
