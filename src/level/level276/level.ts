import { Homes, makeDraggable } from '../../component/gesture';
import { NumberedLevel } from '../../component/numbered-level';
import { by, call, component, intersects, type Node, repeat, type Touch, tween } from '../../engine';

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
  private index = FRONT;
  /** The meat is over the mouth. */
  private isEating = false;
  private positionDict!: Homes;

  override onLoad(): void {
    this.wolf.active = false;
    for (const sheep of this.sheepRoot.children) sheep.on('end', () => this.onBtn(sheep), this);
    const things = [this.grass1, this.grass2, this.rock, this.pork];
    this.positionDict = new Homes(things);
    for (const thing of things)
      makeDraggable(thing, this, {
        when: () => !this.isEnd,
        onStart: () => void (thing.zIndex = ++this.index),
        onMove: (touch) => this.carry(thing, touch),
        onDrop: () => this.letGo(thing),
      });
  }

  /** A wrong mark that travels with its node. */
  onBtn(node: Node): void {
    if (!this.isEnd) this.playWrongAction(node);
  }

  private carry(thing: Node, touch: Touch): void {
    touch.stopPropagation();
    if (thing !== this.pork) return;
    this.isEating = intersects(thing.worldBox(), this.targetNode1.worldBox());
    this.targetSheep.active = !this.isEating;
  }

  private letGo(thing: Node): void {
    if (this.isEating) {
      this.pork.destroy();
      this.unmask();
      return;
    }
    this.scheduleOnce(() => this.onBtn(thing), 0.1);
    this.positionDict.send(thing, 0.3);
  }

  private unmask(): void {
    this.isEnd = true;
    this.targetSheep.active = false;
    this.waterSheep.active = false;
    this.wolf.active = true;
    const hop = [by(0.15, { y: 50 }), by(0.15, { y: -50 }), call(() => this.playBtnAudio())];
    tween(this.wolf, repeat<Node>(3, ...hop));
    this.scheduleOnce(() => this.celebrateWith(this.rightNode), 1);
  }
}
