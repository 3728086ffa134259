import { BagLevel, bagValues, hop } from '../../component/bag-drag';
import { remarkAlone } from '../../component/remark';
import { component, distance, type Node, type Point, subtract, to, tween } from '../../engine';

/** So near the middle of the light, in units, a thing is seen, and feels addressed. */
const LIT = 138;

/** A dark kitchen full of things with a banana's shape. The torch shows which of them is one. */
@component('kvorm_qev_level1051')
export class Level1051 extends BagLevel {
  /** The kitchen with its lights on. */
  lights!: Node;
  /** What is asked for the banana, and what each has to say to that. */
  speakers: Node[] = [];
  replies: Node[] = [];

  /** 0 is the torch's light, whose child 1 is the bright kitchen; 1 is the place that hides a banana, its child 0. */
  protected override readonly values = bagValues({ isRaised: true, ownPart: 8, otherPart: 8 });

  override onLoad(): void {
    super.onLoad();
    for (const [index, speaker] of this.speakers.entries())
      speaker.on('end', () => remarkAlone(this.replies, index), this);
  }

  protected override canDrag(index: number): boolean {
    return index === 0;
  }

  /** What the light falls on stays where it is. */
  protected override carry(index: number, delta: Point): void {
    super.carry(index, delta);
    const room = this.bagArray[0].children[1];
    room.position = subtract(room.position, delta);
  }

  protected released(index: number): void {
    this.clickMusic();
    if (index !== 0 || !this.touchedBy(index).includes(1)) {
      this.reply();
      return;
    }
    this.isFinsh = true;
    const [light] = this.bagArray;
    const shadow = light.parent?.child('item4Temp');
    if (shadow) shadow.active = false;
    this.onBtn({ target: light }, 0);
  }

  private isLit(thing: Node): boolean {
    return distance(thing.worldPosition, this.bagArray[0].worldPosition) < LIT;
  }

  private reply(): void {
    const lit = this.speakers.findIndex((speaker) => this.isLit(speaker));
    if (lit >= 0) remarkAlone(this.replies, lit);
  }

  protected succeed(): void {
    const [light, place] = this.bagArray;
    light.active = false;
    this.lights.active = true;
    tween(this.lights, to(0.2, { opacity: 255 }));
    const [banana] = place.children;
    banana.active = true;
    hop(this, banana, 0.125);
    this.scheduleOnce(() => this.celebrateWith(this.rightNode), 1);
  }
}
