import {
  audio,
  component,
  host,
  insidePolygon,
  intersects,
  isNear,
  type Node,
  type Point,
  PolygonCollider,
  type Touch,
  tween,
} from '../../engine';
import { ActionUtils } from '../action-utils';
import { LevelBase } from '../level-base';
import { BoxSearch, showsWhole, slideGlass } from '../search-glass';

/** More than this share of a thing's outline has to show in two glasses together, without a gap. */
const SHOWN = 0.9;

const outlineOf = (thing: Node): Point[] =>
  thing.get(PolygonCollider).points.map((point) => thing.toWorld(point));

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
    for (const { parent } of [this.glassBox1, this.glassBox2]) {
      const glass = parent!;
      // Not by the corners of its box: the other glass may show there.
      glass.touchParts.outline = (point) => isNear(point, glass);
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
    const layer = curTouchNode === this.glassBox1.parent ? this.maskMove2 : this.roleParentNode1;
    slideGlass(curTouchNode, [layer], touch.delta);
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
    this.stirHalfSeen();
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
      const outline = outlineOf(item);
      const hidden = outline.findIndex((point) => !glasses.some((glass) => insidePolygon(point, glass)));
      const shown = hidden < 0 ? outline.length : hidden;
      if (shown > SHOWN * outline.length) this.addWeaponToBox(item, index);
    }
  }

  /** What lies under a glass, but is too large for it, moves, and so does the idle glass: it takes both. */
  private stirHalfSeen(): void {
    const lenses = [this.glassRealRect1, this.glassRealRect2];
    for (const [index, item] of this.weapons.entries()) {
      if (!item || index in this.getWeaponFlagInfo) continue;
      const idle = lenses.filter((lens) => !lens.holds(item.worldPosition));
      if (idle.length === lenses.length) continue;
      for (const stirred of [this.seen1[index], this.seen2[index], idle[0]?.parent])
        if (stirred) tween(stirred, ActionUtils.rockAction(0.4, 8));
    }
  }

  /** Through the level base, if there is one beside it. */
  override gameRight(): void {
    const base = this.getComponent(LevelBase);
    if (base) base.gameRight();
    else super.gameRight();
  }
}
