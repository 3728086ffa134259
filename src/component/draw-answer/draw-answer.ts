import { audio, call, component, delay, type Node, type Sound, type Touch, to, tween } from '../../engine';
import { offerGoods } from '../goods';
import { NumberedLevel } from '../numbered-level';
import { Verdict } from '../pen';

/** Seconds from the right stroke to the sparkle. */
const SPARKLE_AFTER = 0.8;

/**
 * A picture in which something is missing. Once a pen has drawn that, the whole picture takes its place.
 * Scenes add a `MyPen`, the places that it has to pass, and their pictures; there is nothing else to say.
 */
@component('kvorm_qev_level763')
export class DrawAnswer extends NumberedLevel {
  /** The picture with the gap. */
  pic1: Node | null = null;
  /** The whole one, whose first child is a sparkle. */
  pic2!: Node;
  /** Only there until the answer is found. */
  tip: Node | null = null;
  shanAudio: Sound | null = null;
  /** What can be carried about, and doesn't help. */
  decoys: Node[] = [];

  override onLoad(): void {
    this.init();
    offerGoods(this.decoys, this, { clicks: true, isUnmarked: true });
  }

  init(): void {
    this.pic2.opacity = 0;
    this.pic2.children[0].active = false;
  }

  /** Hears from the pen what a stroke was worth. */
  onBtn(touch: Touch, data: number | string): void {
    if (this.isEnd) return;
    if (Number(data) !== Verdict.Right) {
      this.wrongAt(touch);
      return;
    }
    this.isEnd = true;
    if (this.pic1) tween(this.pic1, to(0.5, { opacity: 0 }));
    if (this.tip) this.tip.active = false;
    tween(
      this.pic2,
      to(0.5, { opacity: 255 }),
      delay(0.8),
      call(() => this.playRightAction()),
    );
    this.scheduleOnce(() => this.sparkle(), SPARKLE_AFTER);
  }

  private sparkle(): void {
    this.pic2.children[0].active = true;
    audio.playEffect(this.shanAudio);
  }

  /** The mark appears where the scene has put it. */
  override playRightAction(): void {
    super.playRightAction(this.node, this.node.toLocal((this.rightNode ?? this.node).worldPosition));
  }

  clickMusic(): void {
    this.playBtnAudio();
  }
}
