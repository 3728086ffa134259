import { bagValues, GivingLevel } from '../../component/bag-drag';
import { remark } from '../../component/remark';
import {
  audio,
  call,
  component,
  type Node,
  type Picture,
  parallel,
  type Sound,
  type Sprite,
  to,
  tween,
} from '../../engine';

/** The baby opens its mouth for no medicine in the world. But it laughs at the rattle, as long as somebody holds it. */
@component('kvorm_qev_level743')
export class Level743 extends GivingLevel {
  face!: Sprite;
  /** At rest, and while the rattle is held. */
  face1Sp!: Picture;
  face2Sp!: Picture;
  refusal!: Node;
  laugh!: Sound;

  /** A finger holds the rattle. */
  isStart = false;

  /** 0 is the medicine, 1 the rattle, and the last one the baby. */
  protected override readonly values = bagValues({ grows: true, low: -400, otherPart: 4 });
  protected override readonly remindsOfHint = false;

  protected override pressed(index: number): void {
    if (index === 1) this.amuse(true);
  }

  protected override released(index: number, isTap: boolean): void {
    if (index === 1) this.amuse(false);
    super.released(index, isTap);
  }

  private amuse(isStart: boolean): void {
    this.isStart = isStart;
    this.face.frame = isStart ? this.face2Sp : this.face1Sp;
    if (!isStart) return;
    this.refusal.active = false;
    audio.playEffect(this.laugh);
  }

  protected override isRight(index: number, isGiven: boolean): boolean {
    return super.isRight(index, isGiven) && this.isStart;
  }

  /** Whoever taps the baby has given it nothing. */
  protected override markWrong(given: Node): void {
    if (given !== this.bagArray[this.taker]) super.markWrong(given);
  }

  protected override refused(index: number): void {
    if (index !== 1) remark(this.refusal);
  }

  protected succeed(): void {
    tween(
      this.bagArray[0],
      parallel<Node>(to(1.5, { x: 17, y: -25, scale: 0 }), to(1.5, { angle: 720 })),
      call(() => this.celebrateWith(this.rightNode)),
    );
  }
}
