import {
  audio,
  by,
  delay,
  type Figure,
  forever,
  type Node,
  type Picture,
  type Point,
  parallel,
  type Sound,
  Sprite,
  set,
  to,
  tween,
} from '../../engine';
import { BagLevel, bagValues, boxAt, burstHearts } from '../bag-drag';

/** The belly stands still, and yet its clip isn't paused. */
const STILL = 0.00001;
/** Seconds after the finger's last step until it does. */
const STILL_AFTER = 0.1;
/** How fast the belly moves for each unit that the cut grows or closes. */
const [CUTTING, CLOSING] = [0.8, 0.4];
/** The pattern of the guide line, in units: so far it scrolls each second. */
const PATTERN = 110;

const [KNIFE, TOOL, FIRST_INSIDE] = [0, 1, 2];

/**
 * An operation: a knife opens a belly along a line, a tool does its work in there, and the cursor, pulled back up,
 * closes the cut. What the tool does is the level's own affair.
 */
export abstract class Surgery extends BagLevel {
  /** The patient: "1" idle, "2" while touched, "3" after the work inside, "4" healthy. */
  bodyAnim!: Figure;
  /** The belly: at first being cut, then "2" open, "3" after the work inside, "5" closing. */
  tummyAnim!: Figure;
  /** The opening in the belly: as long as the cut, and wide in proportion. */
  opening!: Node;
  heartBox!: Node;
  heart!: Node;
  /** Shows how to close the cut, and goes along with the cursor; its two children move. */
  hand!: Node;
  /** Shows where to cut; its two children scroll. */
  line!: Node;
  /** What the cursor looks like once it can be pulled. */
  handle!: Picture;
  /** Heard when the cut is closed. */
  closed: Sound | null = null;

  /** What is done: the cut, the work inside, and last the closing. */
  finshArr: number[] = [0, 0, 0];

  protected override readonly values = bagValues({});
  /** Where the right mark stands. */
  protected abstract readonly markPlace: Point;
  private hasChangedTools = false;
  private readonly freeze = () => {
    this.tummyAnim.timeScale = STILL;
  };

  override onLoad(): void {
    super.onLoad();
    this.fitOpening();
    for (const pattern of this.line.children.slice(0, 2)) {
      tween(pattern, forever<Node>(by(1, { y: -PATTERN }), set({ y: pattern.y })));
    }
  }

  /** The knife gives way to the tool; `isRuning` keeps touches out until that is over. */
  protected abstract changeTools(): void;

  /** The tool has moved, and its tip lies on some nodes. */
  protected abstract operate(touched: readonly number[], delta: Point): void;

  // ---- Gestures ------------------------------------------------------------------------------------------

  private get cursor(): Node {
    return this.bagArray[this.bagArray.length - 2];
  }
  /** As long as the whole cut. */
  private get edge(): Node {
    return this.bagArray[this.bagArray.length - 1];
  }

  protected override canDrag(index: number): boolean {
    if (index === KNIFE) return !this.finshArr[0];
    if (index === TOOL) return Boolean(this.finshArr[0]);
    return this.bagArray[index] === this.cursor && this.finshArr.slice(0, -1).every(Boolean);
  }

  protected override pressed(): void {
    this.bodyAnim.play('2');
  }

  protected override carry(index: number, delta: Point): void {
    if (index > TOOL) {
      this.close(delta.y);
      return;
    }
    super.carry(index, delta);
    const touched = this.touchedByTip(this.bagArray[index]);
    if (index === KNIFE) this.cut(touched, delta.y);
    else this.operate(touched, delta);
  }

  protected released(index: number): void {
    const [isOpen, isDone] = this.finshArr;
    const isBetter = this.finshArr.at(-1);
    if (index <= TOOL) this.tummyAnim.timeScale = STILL;
    this.clickMusic();
    this.bodyAnim.play(!isOpen || !isDone ? '1' : isBetter ? '4' : '3');
    if (!isOpen || isDone || this.hasChangedTools) return;
    this.hasChangedTools = true;
    // Out of the way of what is inside, until it is pulled up again.
    this.cursor.active = false;
    this.isRuning = true;
    this.changeTools();
  }

  private touchedByTip(tool: Node): number[] {
    const [tip] = tool.children;
    const size = { width: tip.width * tool.scaleX, height: tip.height * tool.scaleY };
    const area = boxAt(this.node.toLocal(tip.worldPosition), size, this.values.ownPart);
    return this.nodesIn(area).filter((index) => index >= FIRST_INSIDE);
  }

  // ---- The cut -------------------------------------------------------------------------------------------

  private cut(touched: readonly number[], way: number): void {
    const { cursor, edge, finshArr } = this;
    if (way >= 0 || finshArr[0] || finshArr[1] || !touched.includes(this.bagArray.length - 1)) return;
    cursor.y += way;
    this.line.height += way;
    // What lies inside shows once the cut has passed it.
    for (const found of this.bagArray.slice(FIRST_INSIDE, 8))
      if (found.y - found.height / 2 >= cursor.y) found.active = true;
    this.stir(CUTTING * -way);
    this.fitOpening();
    if (cursor.y <= edge.y - edge.height / 2) this.open();
  }

  protected open(): void {
    this.finshArr[0] = 1;
    // A finger may still hold it.
    this.cursor.opacity = 0;
    this.unschedule(this.freeze);
    this.tummyAnim.timeScale = 1;
    this.line.active = false;
    this.tummyAnim.play('2');
  }

  private close(way: number): void {
    const { cursor, edge, finshArr } = this;
    if (way <= 0) return;
    cursor.y += way;
    this.hand.y += way;
    this.stir(CLOSING * way);
    this.fitOpening();
    if (cursor.y < edge.y + edge.height / 2) return;
    finshArr[finshArr.length - 1] = 1;
    audio.playEffect(this.closed);
    this.unschedule(this.freeze);
    this.tummyAnim.timeScale = 1;
    this.tummyAnim.node.active = false;
    this.hand.active = false;
    this.isFinsh = true;
    this.onBtn({ target: cursor }, 0);
  }

  /** The belly moves as fast as the finger, and rests soon after it. */
  private stir(speed: number): void {
    this.unschedule(this.freeze);
    this.tummyAnim.timeScale = speed;
    this.scheduleOnce(this.freeze, STILL_AFTER);
  }

  private fitOpening(): void {
    const { y, height } = this.edge;
    this.opening.scale = Math.min(1, Math.max(0, (y + height / 2 - this.cursor.y) / height));
  }

  // ---- The end -------------------------------------------------------------------------------------------

  /** The work inside is done: after a second the cursor can be pulled up. */
  protected prepareClosing(): void {
    this.tummyAnim.timeScale = 1;
    this.tummyAnim.play('3', 1);
    this.isRuning = true;
    this.scheduleOnce(() => {
      this.isRuning = false;
      this.bodyAnim.play('3');
      this.tummyAnim.timeScale = STILL;
      this.tummyAnim.play('5', 1);
      this.cursor.put({ active: true, opacity: 255 });
      const sprite = this.cursor.getComponent(Sprite);
      if (sprite) sprite.frame = this.handle;
      this.showHow();
    }, 1);
  }

  private showHow(): void {
    const { hand } = this;
    const [trail, finger] = hand.children;
    const up = by(1, { y: 100 });
    hand.active = true;
    tween(finger, forever<Node>(up, delay(0.3), set({ y: finger.y })));
    tween(
      trail,
      forever<Node>(parallel<Node>(up, to(1, { scale: 0.2 })), delay(0.3), set({ y: trail.y, scale: 1 })),
    );
  }

  protected succeed(): void {
    this.bodyAnim.play('4');
    this.cursor.active = false;
    burstHearts(this, this.heartBox, this.heart, 300, 1);
    this.scheduleOnce(() => this.playRightAction(this.node, this.markPlace), 2);
  }
}
