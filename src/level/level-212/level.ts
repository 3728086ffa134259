import { swipeOf } from '../../component/gesture';
import { isMultiTouch, SelfContained } from '../../component/self-contained';
import {
  audio,
  component,
  delay,
  type Node,
  type Picture,
  type Sound,
  type Sprite,
  stopAll,
  type Touch,
  to,
  tween,
} from '../../engine';

/** A fighter gathers his strength for the great blow. He is ticklish: two strokes, and he can't help laughing. */
@component('kvorm_qev_level-212')
export class Level_212 extends SelfContained {
  /** The fighter. */
  touchNode!: Node;
  oldNode!: Node;
  newNode!: Node;
  /** What it doesn't help to touch. */
  bgNode: Node[] = [];
  /** His power fails while he titters. */
  power!: Node;
  face!: Sprite;
  titters!: Picture;
  giggleSound!: Sound;
  laughSound!: Sound;

  private touchTimes = 0;
  private isTickled = false;

  override onLoad(): void {
    for (const node of [this.touchNode, ...this.bgNode]) node.on('start', this.onTouchStart, this);
    this.touchNode.on('move', this.tickle, this);
    this.touchNode.on('lift', this.onTouchEnd, this);
  }

  private onTouchStart(touch: Touch): void {
    if (isMultiTouch(touch) || this.isWin) return;
    this.onBtnSound();
    if (touch.currentTarget === this.touchNode) this.tickle();
    else this.wrongAt(touch);
  }

  /** Every touch makes him wriggle and titter for a moment, though not enough. */
  private tickle(): void {
    if (this.isWin || this.isTickled) return;
    this.isTickled = true;
    const { frame } = this.face;
    this.face.frame = this.titters;
    audio.playEffect(this.giggleSound);
    stopAll(this.touchNode);
    tween(this.touchNode, ...[7, -6, 7, -6, 4, 0].map((angle) => to(0.1, { angle })));
    tween(
      this.power,
      to(0.15, { scale: 0.6, opacity: 130 }),
      delay(0.8),
      to(0.3, { scale: 1, opacity: 255 }),
    );
    this.scheduleOnce(() => {
      this.isTickled = false;
      this.face.frame = frame;
    }, 1);
  }

  private onTouchEnd(touch: Touch): void {
    if (this.isWin || !swipeOf(touch)) return;
    this.touchTimes++;
    if (this.touchTimes === 1) return;
    audio.playEffect(this.laughSound);
    this.oldNode.active = false;
    this.newNode.active = true;
    this.solve({ start: 2.2, solved: 0.2, finished: 1 });
  }
}
