import { swipeOf } from '../../component/gesture';
import { isMultiTouch, SelfContained } from '../../component/self-contained';
import { audio, component, type Node, type Sound, stopAll, type Touch, to, tween } from '../../engine';

/** A fighter gathers his strength for the great blow. He is ticklish: two strokes, and he can't help laughing. */
@component('kvorm_qev_level-212')
export class Level_212 extends SelfContained {
  /** The fighter. */
  touchNode!: Node;
  oldNode!: Node;
  newNode!: Node;
  /** What it doesn't help to touch. */
  bgNode: Node[] = [];
  giggleSound!: Sound;
  laughSound!: Sound;

  private touchTimes = 0;

  override onLoad(): void {
    for (const node of [this.touchNode, ...this.bgNode]) node.on('start', this.onTouchStart, this);
    this.touchNode.on('lift', this.onTouchEnd, this);
  }

  private onTouchStart(touch: Touch): void {
    if (isMultiTouch(touch) || this.isWin) return;
    this.onBtnSound();
    if (touch.currentTarget === this.touchNode) this.flinch();
    else this.wrongAt(touch);
  }

  /** A mere touch tickles, too, though not enough. */
  private flinch(): void {
    stopAll(this.touchNode);
    tween(this.touchNode, ...[5, -4, 2, 0].map((angle) => to(0.07, { angle })));
  }

  private onTouchEnd(touch: Touch): void {
    if (this.isWin || !swipeOf(touch)) return;
    this.touchTimes++;
    audio.playEffect(this.touchTimes === 1 ? this.giggleSound : this.laughSound);
    if (this.touchTimes === 1) return;
    this.oldNode.active = false;
    this.newNode.active = true;
    this.solve({ start: 2.2, solved: 0.2, finished: 1 });
  }
}
