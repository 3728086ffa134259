import { BagLevel, bagValues, boxAt } from '../../component/bag-drag';
import { remark } from '../../component/remark';
import {
  call,
  component,
  type Node,
  type Picture,
  type Point,
  type Sprite,
  subtract,
  to,
  tween,
} from '../../engine';

/** So near the lens has to come to the thing, across and up, to jump onto it. */
const NEAR = { x: 78.5, y: 25 };

/** A gentleman in a long coat has a water pistol somewhere. All look into his pockets, and it drips from his hat. */
@component('kvorm_qev_level1012')
export class Level1012 extends BagLevel {
  face!: Sprite;
  caught!: Picture;
  /** What he says to those who only suspect. */
  denial!: Node;

  /** The lens was let go where it shows the pistol: a tap on it says so. */
  private isFound = false;

  /** 0 is the lens. The last but one is its middle, and the last one the pistol's place. */
  protected override readonly values = bagValues({ followsAfter: 5, ownPart: 4, otherPart: 4 });

  protected override canDrag(index: number): boolean {
    return index === 0;
  }

  /** What is seen through the lens stays where it is. */
  protected override carry(index: number, delta: Point): void {
    super.carry(index, delta);
    const seen = this.bagArray[0].children[0].children[0];
    seen.position = subtract(seen.position, delta);
  }

  protected released(index: number, isTap: boolean): void {
    const [lens] = this.bagArray;
    const isLens = this.bagArray[index].isInside(lens);
    const { x, y } = subtract(lens.position, this.bagArray.at(-1)!.position);
    const isNear = Math.abs(x) < NEAR.x && Math.abs(y) < NEAR.y;
    if (isNear || (isLens && isTap && this.isFound)) {
      this.isFinsh = true;
      this.onBtn({ target: lens }, 0);
      return;
    }
    this.clickMusic();
    this.isFound = isLens && this.isSeen();
    if (!isTap || isLens) return;
    this.onBtn({ target: this.bagArray[index] }, index);
    remark(this.denial);
  }

  /** Whether the lens shows the pistol. */
  private isSeen(): boolean {
    const probe = this.bagArray.at(-2)!;
    const middle = this.node.toLocal(probe.worldPosition);
    return this.nodesIn(boxAt(middle, probe, this.values.ownPart)).includes(this.bagArray.length - 1);
  }

  protected succeed(): void {
    const pistol = this.bagArray.at(-1)!;
    this.carry(0, subtract(pistol.position, this.bagArray[0].position));
    pistol.zIndex = 50;
    this.face.frame = this.caught;
    tween(
      pistol,
      to(0.3, { opacity: 255 }),
      call(() => this.playRightAction(this.node, { x: 233, y: -290 })),
    );
  }
}
