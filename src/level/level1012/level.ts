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
  type Touch,
  to,
  tween,
} from '../../engine';

/** So near the lens has to come to the thing, across and up, to jump onto it. */
const NEAR = { x: 78.5, y: 25 };
/** So far up a finger takes the hat off. */
const LIFTED = 50;

/** A gentleman in a long coat has a water pistol somewhere. All look into his pockets, and it drips from his hat. */
@component('kvorm_qev_level1012')
export class Level1012 extends BagLevel {
  hat!: Node;
  face!: Sprite;
  caught!: Picture;
  /** What he says to those who only suspect. */
  denial!: Node;

  /** The finger has come down on the hat. */
  private isOnHat = false;

  /** 0 is the lens. The last but one is its middle, and the last one the pistol's place. */
  protected override readonly values = bagValues({ followsAfter: 5, ownPart: 4, otherPart: 4 });

  override onLoad(): void {
    super.onLoad();
    // The pistol lies there, unseen.
    for (const node of [this.hat, this.bagArray.at(-1)!]) {
      node.on('start', () => void (this.isOnHat = true), this);
      node.on('move', this.lookBelow, this);
    }
  }

  /** Whoever takes his hat off has found it, too. */
  private lookBelow({ startLocation, location }: Touch): void {
    if (this.isEnd || location.y - startLocation.y < LIFTED) return;
    this.isFinsh = true;
    this.onBtn({ target: this.hat }, 0);
  }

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
    const { isOnHat } = this;
    this.isOnHat = false;
    if (this.isSeen()) {
      this.isFinsh = true;
      this.onBtn({ target: this.bagArray[0] }, 0);
      return;
    }
    this.clickMusic();
    const isGlass = this.bagArray[index].isInside(this.bagArray[0]);
    if (!isTap || isGlass) return;
    // Whoever points at the hat is right, and only lacks the proof.
    if (!isOnHat) this.onBtn({ target: this.bagArray[index] }, index);
    remark(this.denial);
  }

  /** Whether the lens shows the pistol. */
  private isSeen(): boolean {
    const [lens] = this.bagArray;
    const [probe, pistol] = this.bagArray.slice(-2);
    const { x, y } = subtract(lens.position, pistol.position);
    if (Math.abs(x) < NEAR.x && Math.abs(y) < NEAR.y) return true;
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
