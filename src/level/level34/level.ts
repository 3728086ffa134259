import { follow } from '../../component/gesture';
import { WatchfulLevel } from '../../component/numbered-level';
import { remark } from '../../component/remark';
import { component, type Node, type Picture, type Sprite, type Touch, to, tween } from '../../engine';

/** So far to her left the road has to lie for her to be across. */
const ACROSS = 140;
/** And so far for all of her to stand beside it. */
const BESIDE = 260;

/** Granny wants to be on the other side. She can't walk there, so the road has to. */
@component('kvorm_qev_level34')
export class Level34 extends WatchfulLevel {
  roadNode!: Node;
  grandmaNode!: Node;
  /** Her face, and the one she makes when she is across. */
  grandmaFace!: Sprite;
  happyFace!: Picture;
  /** What she has to say to being pushed. */
  refusal!: Node;

  /** A finger holds the road. */
  isMoving = false;

  protected override readonly finishedAfter = 2;

  override onLoad(): void {
    this.roadNode.on('start', this.take, this);
    this.roadNode.on('move', this.pull, this);
    this.roadNode.on('lift', () => void (this.isMoving = false), this);
    // The road may lie under her.
    this.grandmaNode.passThrough = true;
    this.grandmaNode.on('start', () => remark(this.refusal), this);
  }

  protected look(): void {
    if (!this.isMoving && this.roadNode.x < this.grandmaNode.x - ACROSS) this.finish();
  }

  private take(): void {
    this.isMoving = true;
    this.playBtnAudio();
  }

  private pull(touch: Touch): void {
    if (this.isEnd) return;
    const road = this.roadNode;
    if (road.y < -130) road.y = -120;
    else if (road.y > 10) road.y = 0;
    else {
      follow(road, touch);
      touch.stopPropagation();
    }
  }

  private finish(): void {
    this.isEnd = true;
    const { roadNode: road, grandmaNode: grandma } = this;
    tween(road, to(0.3, { x: Math.min(road.x, grandma.x - BESIDE) }));
    this.grandmaFace.frame = this.happyFace;
    this.celebrateWith(this.rightNode);
  }
}
