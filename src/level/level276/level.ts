import { follow, Homes } from '../../component/gesture';
import { NumberedLevel } from '../../component/numbered-level';
import {
  by,
  call,
  component,
  intersects,
  type Node,
  type Point,
  repeat,
  set,
  stopAll,
  type Touch,
  to,
  tween,
} from '../../engine';

/** The first of the drawing orders that taken things get. */
const FRONT = 20;

/** Six sheep, and one of them would rather have meat. */
@component('kvorm_qev_level276')
export class Level276 extends NumberedLevel {
  sheepRoot!: Node;
  /** The mouth of the wolf in sheep's clothing. */
  targetNode1!: Node;
  /** Its face with the mouth shut, and the water that runs from it. */
  targetSheep!: Node;
  waterSheep!: Node;
  wolf!: Node;
  grass1!: Node;
  grass2!: Node;
  rock!: Node;
  pork!: Node;

  protected override readonly finishedAfter = 0.5;
  private isClicked = false;
  private index = FRONT;
  /** The meat is over the mouth. */
  private isEating = false;
  private positionDict!: Homes;
  /** Where the water hangs. */
  private drop!: Point;

  override onLoad(): void {
    this.wolf.active = false;
    this.drop = this.waterSheep.position;
    for (const sheep of this.sheepRoot.children) sheep.on('end', () => this.point(sheep), this);
    const things = [this.grass1, this.grass2, this.rock, this.pork];
    this.positionDict = new Homes(things);
    for (const thing of things) {
      thing.on('start', () => this.take(thing), this);
      thing.on('move', (touch) => this.carry(thing, touch), this);
      thing.on('end', () => this.letGo(thing), this);
    }
  }

  /** The right one isn't caught by pointing at it. Its mouth waters all the more. */
  private point(sheep: Node): void {
    this.onBtn(sheep);
    const { waterSheep } = this;
    if (this.isEnd || sheep !== waterSheep.parent) return;
    stopAll(waterSheep);
    const { x, y } = this.drop;
    tween(
      waterSheep,
      repeat<Node>(
        3,
        set({ x, y, scale: 1, opacity: 255 }),
        to(0.2, { scale: 2.4 }),
        to(0.3, { y: y - 80, opacity: 0 }, 'quadIn'),
      ),
      set({ x, y, scale: 1, opacity: 255 }),
    );
  }

  /** A wrong mark that travels with its node. */
  onBtn(node: Node): void {
    if (!this.isEnd) this.playWrongAction(node);
  }

  private take(thing: Node): void {
    if (this.isEnd) return;
    thing.zIndex = ++this.index;
    this.isClicked = true;
  }

  private carry(thing: Node, touch: Touch): void {
    if (this.isEnd || !this.isClicked) return;
    touch.stopPropagation();
    follow(thing, touch);
    if (thing !== this.pork) return;
    this.isEating = intersects(thing.worldBox(), this.targetNode1.worldBox());
    this.targetSheep.active = !this.isEating;
  }

  private letGo(thing: Node): void {
    if (this.isEnd) return;
    this.isClicked = false;
    if (this.isEating) {
      this.eat();
      return;
    }
    this.scheduleOnce(() => this.onBtn(thing), 0.1);
    this.positionDict.send(thing, 0.3);
  }

  private eat(): void {
    this.isEnd = true;
    this.pork.destroy();
    this.targetSheep.active = false;
    this.waterSheep.active = false;
    this.wolf.active = true;
    const hop = [by(0.15, { y: 50 }), by(0.15, { y: -50 }), call(() => this.playBtnAudio())];
    tween(this.wolf, repeat<Node>(3, ...hop));
    this.scheduleOnce(() => this.celebrateWith(this.rightNode), 1);
  }
}
