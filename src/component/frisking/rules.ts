import { audio, component, type Node, subtract, type Touch } from '../../engine';
import { BoxSearch, showsWhole, slideGlass } from '../search-glass';

/** One glass and up to three things: let go over one of them, and it is found. */
@component('kvorm_qev_level-33')
export class Level_33 extends BoxSearch {
  /** The glass. */
  moveNode1!: Node;
  /** What is seen through it. */
  roleParentNode1!: Node;
  /** What of the glass has to hold a thing. */
  glassRealRect!: Node;

  override onLoad(): void {
    const { moveNode1 } = this;
    moveNode1.on('start', this.onTouchStart, this);
    moveNode1.on('move', this.onTouchMove, this);
    moveNode1.on('lift', this.onTouchEnd, this);
    this.roleNode?.on('start', this.wrongAt, this);
  }

  private onTouchStart(): void {
    this.touchEndFlag = false;
  }

  private onTouchMove({ delta }: Touch): void {
    if (!this.touchEndFlag && !this.isWin) slideGlass(this.moveNode1, [this.roleParentNode1], delta);
  }

  private onTouchEnd(): void {
    audio.playEffect(this.buttonSound);
    if (this.touchEndFlag || this.isWin) return;
    this.touchEndFlag = true;
    for (const [index, item] of this.weapons.entries()) {
      if (!item || index in this.getWeaponFlagInfo || !showsWhole(this.glassRealRect, item)) continue;
      this.adjustPosition(item);
      this.addWeaponToBox(item, index);
    }
  }

  /** The glass comes to rest over what it has found. */
  private adjustPosition(item: Node): void {
    slideGlass(this.moveNode1, [this.roleParentNode1], subtract(item.position, this.moveNode1.position));
  }
}
