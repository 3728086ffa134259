import { follow } from '../../component/gesture';
import { WatchfulLevel } from '../../component/numbered-level';
import { remark } from '../../component/remark';
import { component, type Node, type Picture, type Sprite, type Touch, to, tween } from '../../engine';

/** So far to her left the road has to be for her to be across, and for all of her to stand beside it. */
const [ACROSS, BESIDE] = [140, 220];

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
  /** Where the road lay at first. */
  private home = 0;

  protected override readonly finishedAfter = 2;

  override onLoad(): void {
    this.home = this.roadNode.x;
    this.roadNode.on('start', this.take, this);
    this.roadNode.on('move', this.pull, this);
    this.roadNode.on('lift', this.letGo, this);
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

  /**
   * Once its middle has passed her, the rest of the road follows: a finger may have no room left.
   * From the other side it comes back: somebody stands there.
   */
  private letGo(): void {
    this.isMoving = false;
    const { roadNode: road, grandmaNode: grandma } = this;
    const rest = Math.min(road.x, road.x < grandma.x ? grandma.x - BESIDE : this.home);
    if (!this.isEnd && rest < road.x) tween(road, to(0.3, { x: rest }));
  }

  private finish(): void {
    this.isEnd = true;
    this.grandmaFace.frame = this.happyFace;
    this.celebrateWith(this.rightNode);
  }
}
