import { NumberedLevel } from '../../component/numbered-level';
import {
  audio,
  by,
  call,
  component,
  type Label,
  type Node,
  type Picture,
  type Sound,
  type Sprite,
  type Touch,
  tween,
} from '../../engine';

const CUBES = 9;
/** How far the pile rises, and how far whoever carries it steps out from below. */
const [RISE, STEP] = [100, -72];

/** Eight cubes are seen. The ninth carries them all, and nobody counts it. */
@component('kvorm_qev_level622')
export class Level622 extends NumberedLevel {
  /** The pile, without the cube that can't be seen. */
  questionNode!: Node;
  carrier!: Node;
  resultLabel!: Label;
  pupil!: Sprite;
  amazed!: Picture;
  heave!: Sound;

  countNum = 0;
  isFinsh = false;

  private get display(): Node {
    return this.resultLabel.node.parent!;
  }

  clickMusic(): void {
    this.playBtnAudio();
  }

  /** One more, one less, or from the start. */
  touchBtn(_touch: Touch, data: string): void {
    if (this.isEnd) return;
    this.clickMusic();
    const change = Number(data);
    this.countNum = change === 0 ? 0 : Math.max(0, this.countNum + change);
    this.resultLabel.string = this.countNum;
  }

  sureBtn(): void {
    this.clickMusic();
    this.isFinsh = this.countNum === CUBES;
    this.onBtn({ target: this.display }, 2);
  }

  onBtn({ target }: { target: Node }, data: number): void {
    if (this.isEnd) return;
    if (data !== 2 || !this.isFinsh) {
      this.wrongAt(target);
      return;
    }
    this.isEnd = true;
    this.pupil.frame = this.amazed;
    audio.playEffect(this.heave);
    this.carrier.active = true;
    tween(this.carrier, by(0.3, { y: STEP }, 'backOut'));
    tween(
      this.questionNode,
      by(0.3, { y: RISE }),
      call(() => this.celebrateWith(this.rightNode)),
    );
  }
}
