import { ActionUtils } from '../../component/action-utils';
import { QuietLevel } from '../../component/numbered-level';
import {
  by,
  call,
  component,
  delay,
  type Node,
  type Point,
  repeat,
  type Touch,
  to,
  tween,
} from '../../engine';

/** A finger has to go so far before it counts, and then so long nothing more. */
const [LEAST, LOCK] = [2, 0.3];

/** Gone from the hat! But what a long scarf he has in his sleeve. */
@component('kvorm_qev_level1119')
export class Level1119 extends QuietLevel {
  /** The end of the scarf. */
  touchNode!: Node;
  /** The assistant: her first child points the wrong way until somebody pulls. */
  girlNode!: Node;
  /** What looks out of the sleeve, then more and more of it, and what hangs on that. */
  scarfEnd!: Node;
  breastNode: Node[] = [];
  hatNode: Node[] = [];
  rabbitNode: Node[] = [];
  /** Whatever else could hide a rabbit. */
  decoys: Node[] = [];

  count = 0;
  isMoving = false;
  isPlaying1 = false;
  private startPos: Point | null = null;
  private countBefore = 0;

  override onLoad(): void {
    this.touchNode.on('start', this.onPress, this);
    this.touchNode.on('move', this.onMove, this);
    this.touchNode.on('lift', this.onRelease, this);
    for (const decoy of this.decoys)
      decoy.on('end', ({ currentTarget }) => this.wrongAt(currentTarget), this);
    this.open();
  }

  /** The hat comes down over the rabbit, and the rabbit is gone. */
  private open(): void {
    const [hat, second] = this.hatNode;
    const [rabbit] = this.rabbitNode;
    tween(
      hat,
      delay(0.5),
      to(0.5, { x: rabbit.x, y: rabbit.y + 150 }),
      by(0.2, { y: -150 }),
      call(() => {
        this.playBtnAudio();
        rabbit.active = false;
        hat.active = false;
        second.put({ ...hat.position, active: true });
      }),
    );
  }

  private onPress({ location }: Touch): void {
    if (this.isEnd || this.isPlaying1) return;
    this.isMoving = true;
    this.startPos = location;
    this.countBefore = this.count;
  }

  private onMove({ location }: Touch): void {
    if (this.isEnd || this.isPlaying1 || !this.isMoving || !this.startPos) return;
    const [x, y] = [location.x - this.startPos.x, location.y - this.startPos.y];
    if (-y <= LEAST || -y < Math.abs(x)) return;
    this.isPlaying1 = true;
    this.scheduleOnce(() => void (this.isPlaying1 = false), LOCK);
    this.pull();
  }

  /** A scarf that was touched, but not pulled, swings: it hangs loose. */
  private onRelease(): void {
    if (this.isEnd || this.isPlaying1) return;
    this.isMoving = false;
    if (this.count > this.countBefore) return;
    this.playBtnAudio();
    for (const scarf of [this.scarfEnd, ...this.breastNode]) tween(scarf, ActionUtils.rockAction(0.5, 14));
  }

  private pull(): void {
    this.count++;
    this.playBtnAudio();
    const [first, second, third, last] = this.breastNode;
    if (this.count === 1) {
      this.girlNode.children[0].active = false;
      first.active = true;
    } else if (this.count === 2) {
      first.active = false;
      second.active = true;
    } else {
      this.isEnd = true;
      second.active = false;
      for (const shown of [third, last]) shown.active = true;
      this.comeOut();
    }
  }

  private comeOut(): void {
    const [, rabbit] = this.rabbitNode;
    rabbit.active = true;
    tween(
      rabbit,
      repeat<Node>(2, by(0.1, { y: 50 }), by(0.1, { y: -50 })),
      call(() => this.celebrateWith(this.rightNode)),
    );
  }
}
