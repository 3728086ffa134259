import { follow } from '../../component/gesture';
import { WatchfulLevel } from '../../component/numbered-level';
import { raise } from '../../component/outcome';
import { remark } from '../../component/remark';
import {
  audio,
  call,
  component,
  type Node,
  type Picture,
  type Sound,
  type Sprite,
  subtract,
  type Touch,
  to,
  tween,
} from '../../engine';

/** So far to the sides of the pillow, below and above it the towel may lie. */
const [BESIDE, BELOW, ABOVE] = [20, 128, 20];
/** The heights that the towel doesn't pass, and those to which it is put back. */
const LIMITS = { lowest: -410, low: -400, highest: 350, high: 340 };
/** The place of the towel in the list; the pillow comes first. */
const TOWEL = 1;

/** Five things on the table look tasty, and none can be eaten. But a towel on a pillow makes sushi. */
@component('kvorm_qev_level17')
export class Level17 extends WatchfulLevel {
  btnNode: Node[] = [];
  /** Where the towel comes to rest. */
  posNode!: Node;
  /** What the pillow and the towel turn into. */
  food: Picture[] = [];
  pictures: Sprite[] = [];
  guest!: Sprite;
  happyGuest!: Picture;
  /** What she says to the towel alone. */
  half!: Node;
  magic!: Sound;

  protected override readonly finishedAfter = 2;

  override onLoad(): void {
    const towel = this.btnNode[TOWEL];
    towel.on('move', this.drag, this);
    towel.on('lift', this.letGo, this);
  }

  /** Nothing is right as it lies. Things are counted from one. */
  onBtn(_touch: Touch, data: number | string): void {
    if (!this.isEnd) this.refuse(data, this.btnNode[Number(data) - 1]);
  }

  private drag(touch: Touch): void {
    if (this.isEnd) return;
    const towel = this.btnNode[TOWEL];
    if (towel.y < LIMITS.lowest) towel.y = LIMITS.low;
    else if (towel.y > LIMITS.highest) towel.y = LIMITS.high;
    else {
      follow(towel, touch);
      touch.stopPropagation();
    }
  }

  private letGo(): void {
    if (!this.isEnd && this.btnNode[TOWEL].overlaps(this.guest.node)) remark(this.half);
  }

  /** Also while a finger still holds the towel. */
  protected look(): void {
    const [pillow, towel] = this.btnNode;
    const { x, y } = subtract(towel.position, pillow.position);
    if (Math.abs(x) <= BESIDE && y >= -BELOW && y <= ABOVE) this.combine();
  }

  private combine(): void {
    this.isEnd = true;
    const towel = this.btnNode[TOWEL];
    raise(towel);
    const rest = { x: this.posNode.x, y: this.posNode.y + 17 };
    tween(
      towel,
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
