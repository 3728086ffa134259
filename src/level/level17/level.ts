import { follow } from '../../component/gesture';
import { WatchfulLevel } from '../../component/numbered-level';
import {
  audio,
  call,
  component,
  type Node,
  type Picture,
  type Point,
  type Sound,
  type Sprite,
  type Touch,
  to,
  tween,
} from '../../engine';

/** So far to the sides of the towel, below and above it the pillow may lie. */
const [BESIDE, BELOW, ABOVE] = [20, 128, 20];
/** The heights that the pillow doesn't pass, and those to which it is put back. */
const LIMITS = { lowest: -410, low: -400, highest: 350, high: 340 };
/** A finger that moves it less has tapped. */
const TAP = 2;
/** The place of the pillow in the list; the towel comes first. */
const PILLOW = 1;

/** Five things on the table look tasty, and none can be eaten. But a towel on a pillow makes sushi. */
@component('kvorm_qev_level17')
export class Level17 extends WatchfulLevel {
  btnNode: Node[] = [];
  /** Where the pillow comes to rest. */
  posNode!: Node;
  /** What the towel and the pillow turn into. */
  food: Picture[] = [];
  pictures: Sprite[] = [];
  guest!: Sprite;
  happyGuest!: Picture;
  magic!: Sound;

  startPos: Point = { x: 0, y: 0 };
  endPos: Point = { x: 0, y: 0 };
  protected override readonly finishedAfter = 2;

  onLoad(): void {
    const pillow = this.btnNode[PILLOW];
    pillow.on('start', () => void (this.startPos = pillow.position), this);
    pillow.on('move', this.drag, this);
    pillow.on('end', this.letGo, this);
  }

  /** Nothing is right as it lies. Things are counted from one. */
  onBtn(_touch: Touch, data: number | string): void {
    if (!this.isEnd) this.refuse(data, this.btnNode[Number(data) - 1]);
  }

  private drag(touch: Touch): void {
    if (this.isEnd) return;
    const pillow = this.btnNode[PILLOW];
    if (pillow.y < LIMITS.lowest) pillow.y = LIMITS.low;
    else if (pillow.y > LIMITS.highest) pillow.y = LIMITS.high;
    else {
      follow(pillow, touch);
      touch.stopPropagation();
    }
  }

  private letGo(touch: Touch): void {
    this.endPos = this.btnNode[PILLOW].position;
    const isTap =
      Math.abs(this.endPos.x - this.startPos.x) < TAP && Math.abs(this.endPos.y - this.startPos.y) < TAP;
    if (isTap) this.onBtn(touch, PILLOW + 1);
  }

  /** Also while a finger still holds the pillow. */
  protected look(): void {
    const [towel, pillow] = this.btnNode;
    const [x, y] = [pillow.x - towel.x, pillow.y - towel.y];
    if (Math.abs(x) > BESIDE || y < -BELOW || y > ABOVE) return;
    this.isEnd = true;
    const rest = { x: this.posNode.x, y: this.posNode.y + 17 };
    tween(
      pillow,
      to(0.5, rest),
      call(() => this.serve()),
    );
  }

  private serve(): void {
    for (const [index, picture] of this.pictures.entries()) picture.frame = this.food[index];
    this.guest.frame = this.happyGuest;
    audio.playEffect(this.magic);
    this.celebrateWith(this.rightNode);
  }
}
