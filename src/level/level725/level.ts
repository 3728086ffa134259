import { bagValues, GivingLevel } from '../../component/bag-drag';
import {
  add,
  audio,
  call,
  component,
  type Node,
  type Picture,
  type Point,
  type Sound,
  type Sprite,
  to,
  tween,
} from '../../engine';

const MARK: Point = { x: 25, y: -150 };

/** She wants no presents. All that she lacks is a smile, and a slice of watermelon has the shape of one. */
@component('kvorm_qev_level725')
export class Level725 extends GivingLevel {
  /** Grows with whatever is pressed, as if it knew something. */
  watermelon!: Node;
  /** Her eyes, and those of a happy girl; her mouth is a node of the bag. */
  face!: Sprite;
  happyFace!: Picture;
  giggle!: Sound;

  /** 0 is the slice, 1 her mouth, the last one she herself. */
  protected override readonly values = bagValues({ grows: true, low: -400 });

  protected override grownWith(index: number): Node[] {
    return [this.bagArray[index], this.watermelon];
  }

  protected succeed(): void {
    const [slice] = this.bagArray;
    tween(
      slice,
      to(0.2, { scale: 0.7, ...this.initPos[1].pos }),
      call(() => this.smile()),
    );
  }

  private smile(): void {
    this.bagArray[1].active = false;
    this.face.frame = this.happyFace;
    audio.playEffect(this.giggle);
    this.playRightAction(this.node, add(this.bagArray[this.taker].position, MARK));
  }
}
