import { component, type Node, type Point, subtract } from '../../engine';
import { BoxSearch, holdGlass, sendHome, showsWhole, slideGlass } from '../search-glass';

/** One glass and up to three things: let go over one of them, and it is found. */
@component('kvorm_qev_level-33')
export class Level_33 extends BoxSearch {
  /** The glass. */
  moveNode1!: Node;
  /** What is seen through it. */
  roleParentNode1!: Node;
  /** What of the glass has to hold a thing. */
  glassRealRect!: Node;

  private home!: Point;

  override onLoad(): void {
    this.home = this.moveNode1.position;
    holdGlass(this, this.moveNode1, { slide: (way) => this.slide(way), look: () => this.look() });
    this.roleNode?.on('start', this.wrongAt, this);
  }

  /** The glass has done its work, and leaves whoever was searched in sight. */
  override gameRight(): void {
    sendHome(this.moveNode1, this.home, (way) => this.slide(way));
    super.gameRight();
  }

  private slide(way: Point): void {
    slideGlass(this.moveNode1, [this.roleParentNode1], way);
  }

  private look(): void {
    const isFound = (item: Node | null, index: number) =>
      item !== null && !(index in this.getWeaponFlagInfo) && showsWhole(this.glassRealRect, item);
    // All that lies in the glass now, wherever it comes to rest.
    const found = this.weapons.map(isFound);
    for (const [index, item] of this.weapons.entries()) {
      if (!item || !found[index]) continue;
      this.adjustPosition(item);
      this.addWeaponToBox(item, index);
    }
  }

  /** The glass comes to rest over what it has found. */
  private adjustPosition(item: Node): void {
    this.slide(subtract(item.position, this.moveNode1.position));
  }
}
