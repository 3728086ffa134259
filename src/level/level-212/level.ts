import { SWIPE_LENGTH } from '../../component/gesture';
import { isMultiTouch, SelfContained } from '../../component/self-contained';
import {
  audio,
  ClipPlayer,
  component,
  type Node,
  type Sound,
  stopAll,
  type Touch,
  to,
  tween,
} from '../../engine';

/** Whoever rubs to and fro for so long, in units, needn't lift the finger between two strokes. */
const RUB = 300;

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
  /** How far this finger has gone on him, and how many strokes that was. */
  private way = 0;
  private strokes = 0;

  override onLoad(): void {
    for (const node of [this.touchNode, ...this.bgNode]) node.on('start', this.onTouchStart, this);
    this.touchNode.on('move', this.onTouchMove, this);
    this.touchNode.on('lift', this.onTouchEnd, this);
  }

  private onTouchStart(touch: Touch): void {
    if (isMultiTouch(touch) || this.isWin) return;
    this.onBtnSound();
    if (touch.currentTarget === this.touchNode) {
      this.way = 0;
      this.strokes = 0;
      this.flinch();
      return;
    }
    this.wrongAt(touch);
  }

  /** A mere touch tickles, too, though not enough. */
  private flinch(): void {
    stopAll(this.touchNode);
    tween(this.touchNode, ...[5, -4, 2, 0].map((angle) => to(0.07, { angle })));
  }

  private onTouchMove({ delta }: Touch): void {
    this.way += Math.hypot(delta.x, delta.y);
    this.tickle(Math.floor(this.way / RUB));
  }

  private onTouchEnd(): void {
    if (this.way > SWIPE_LENGTH) this.tickle(1);
  }

  private tickle(strokes: number): void {
    if (this.isWin || strokes <= this.strokes) return;
    this.strokes = strokes;
    this.touchTimes++;
    audio.playEffect(this.touchTimes === 1 ? this.giggleSound : this.laughSound);
    if (this.touchTimes === 1) {
      this.touchNode.getComponent(ClipPlayer)?.play('titters');
      return;
    }
    this.oldNode.active = false;
    this.newNode.active = true;
    this.solve({ start: 2.2, solved: 0.2, finished: 1 });
  }
}
