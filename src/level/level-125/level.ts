import { callTied } from '../../component/gesture';
import { isMultiTouch, SelfContained } from '../../component/self-contained';
import {
  audio,
  component,
  type Node,
  type Picture,
  type Sound,
  type Sprite,
  type Touch,
  to,
  tween,
} from '../../engine';

/** How far the arm stretches, and from where everybody fits into the picture. */
const [MOST, FAR_ENOUGH] = [370, 340];

/** A selfie with the whole family. The arm is as long as it has to be. */
@component('kvorm_qev_level-125')
export class Level_125 extends SelfContained {
  handsetNode!: Node;
  /** The arm: it grows with the way. */
  handNode!: Node;
  lightNode!: Node;
  photoNode!: Node;
  cameraSound!: Sound;
  /** A photo from too near, and what it can show: the farther the phone, the more. */
  closeUp!: Node;
  shot!: Sprite;
  shots: readonly Picture[] = [];

  private handsetStart = 0;
  private armLength = 0;

  override onLoad(): void {
    this.handsetStart = this.handsetNode.x;
    this.armLength = this.handNode.width;
    callTied(this.handsetNode, () => [[this.handNode, (moved) => this.reaching(moved)]]);
    this.handsetNode.on('move', this.carry, this);
    this.handsetNode.on('lift', this.letGo, this);
  }

  override update(): void {
    this.handNode.put(this.reaching(this.handsetNode));
  }

  /** The arm, as long as it has to be. */
  private reaching({ x }: Node) {
    return { width: this.armLength + x - this.handsetStart };
  }

  private carry(touch: Touch): void {
    if (isMultiTouch(touch)) return;
    const { handsetNode } = this;
    // A quick hand gets as far as a slow one.
    handsetNode.x = Math.max(this.handsetStart, Math.min(MOST, handsetNode.x + touch.delta.x));
  }

  private letGo(touch: Touch): void {
    if (isMultiTouch(touch) || this.isWin) return;
    audio.playEffect(this.cameraSound);
    tween(this.lightNode, to(0.2, { opacity: 255 }), to(0.2, { opacity: 0 }));
    if (this.handsetNode.x < FAR_ENOUGH) {
      const share = (this.handsetNode.x - this.handsetStart) / (FAR_ENOUGH - this.handsetStart);
      this.shot.frame = this.shots[Math.floor(share * this.shots.length)];
      tween(this.closeUp, to(0.2, { scale: 1 }, 'backOut'), to(0.9, {}), to(0.2, { scale: 0 }));
      return;
    }
    tween(this.photoNode, to(0.8, { scale: 1 }));
    this.solve({ start: 0.7, solved: 0.7, finished: 1 }, true);
  }
}
