import { audio, component, host, insidePolygon, intersects, type Node, type Touch } from '../../engine';
import { LevelBase } from '../level-base';
import { BoxSearch, outlineOf, showsWhole, slideGlass } from '../search-glass';

/** The share of a thing's outline that two glasses have to show together. */
const SHOWN = 0.9;

/** Up to three hidden things and two glasses. What is too large for one glass shows through both. */
@component('kvorm_qev_level-32')
export class Level_32 extends BoxSearch {
  /** What is seen through the first glass, and through the second one. */
  maskMove2!: Node;
  roleParentNode1!: Node;
  glassBox1!: Node;
  glassBox2!: Node;
  glassRealRect1!: Node;
  glassRealRect2!: Node;

  private curTouchNode: Node | null = null;

  override onLoad(): void {
    this.roleNode?.on('start', this.wrongAt, this);
    for (const glass of [this.glassBox1, this.glassBox2]) {
      glass.on('start', this.onTouchStart, this);
      glass.on('move', this.onTouchMove, this);
      glass.on('lift', this.onTouchEnd, this);
    }
  }

  // ---- The glasses -------------------------------------------------------------------------------------

  private onTouchStart({ currentTarget }: Touch): void {
    this.touchEndFlag = false;
    this.curTouchNode = currentTarget;
  }

  private onTouchMove(touch: Touch): void {
    const { curTouchNode } = this;
    if (this.touchEndFlag || this.isWin || touch.currentTarget !== curTouchNode) return;
    const layer = curTouchNode === this.glassBox1 ? this.maskMove2 : this.roleParentNode1;
    slideGlass(curTouchNode.parent!, [layer], touch.delta);
    touch.stopPropagation();
  }

  private onTouchEnd(): void {
    audio.playEffect(this.buttonSound);
    if (this.touchEndFlag || this.isWin) return;
    this.touchEndFlag = true;
    this.curTouchNode = null;
    this.findInOne();
    const [one, other] = [this.glassRealRect1, this.glassRealRect2].map((rect) => rect.ownBox());
    if (intersects(one, other)) this.findInBoth();
  }

  private findInOne(): void {
    for (const rect of [this.glassRealRect1, this.glassRealRect2]) {
      for (const [index, item] of this.weapons.entries())
        if (item && showsWhole(rect, item)) this.addWeaponToBox(item, index);
    }
  }

  private findInBoth(): void {
    host.log('log', '## isIntersecting');
    const glasses = [this.glassBox1, this.glassBox2].map(outlineOf);
    for (const [index, item] of this.weapons.entries()) {
      if (index in this.getWeaponFlagInfo) continue;
      if (!item) return;
      const points = outlineOf(item);
      const hidden = points.findIndex((point) => !glasses.some((glass) => insidePolygon(point, glass)));
      const shown = hidden < 0 ? points.length : hidden;
      if (shown / points.length > SHOWN) this.addWeaponToBox(item, index);
    }
  }

  /** Through the level base, if there is one beside it. */
  override gameRight(): void {
    const base = this.getComponent(LevelBase);
    if (base) base.gameRight();
    else super.gameRight();
  }
}
