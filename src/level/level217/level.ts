import { RingedAnswer } from '../../component/numbered-level';
import {
  audio,
  by,
  component,
  type Node,
  type Picture,
  repeat,
  type Sound,
  type Sprite,
  type Touch,
  tween,
} from '../../engine';

/** What the button over the cat hands over; all else is owls. */
const CAT = 2;

/** A whole tree full of owls. One of them is not. */
@component('kvorm_qev_level217')
export class Level217 extends RingedAnswer {
  cat!: Sprite;
  /** The cat when there is nothing left to pretend. */
  caught!: Picture;
  meow!: Sound;

  onBtn({ location }: Touch, data: string): void {
    if (this.isEnd) return;
    if (Number(data) === CAT) this.showRedCircle();
    else this.refuse(data, this.node, this.node.toLocal(location));
  }

  protected override revealed(): void {
    this.cat.frame = this.caught;
    audio.playEffect(this.meow);
    tween(this.cat.node, repeat<Node>(2, by(0.12, { y: 18 }), by(0.12, { y: -18 })));
  }
}
