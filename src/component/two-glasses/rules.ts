import {
  audio,
  component,
  host,
  insidePolygon,
  intersects,
  isNear,
  type Node,
  type Point,
  Sprite,
  type Touch,
  tween,
} from '../../engine';
import { ActionUtils } from '../action-utils';
import { LevelBase } from '../level-base';
import { BoxSearch, outlineOf, showsWhole, slideGlass } from '../search-glass';

/** The share of a thing that two glasses have to show together. */
const SHOWN = 0.88;
/** How far apart the places are that are looked at, in units. */
const STEP = 10;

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
      const places = paintedPlaces(item);
      const shown = places.filter((place) => glasses.some((glass) => insidePolygon(place, glass)));
      if (shown.length > SHOWN * places.length) this.addWeaponToBox(item, index);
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

/** Places all over what one sees of a thing, in the world. */
function paintedPlaces(thing: Node): Point[] {
  const { x, y, width, height } = thing.rectangle;
  const columns = Math.ceil(width / STEP);
  const all = Array.from({ length: columns * Math.ceil(height / STEP) }, (_, index) => ({
    x: x + ((index % columns) + 0.5) * STEP,
    y: y + (Math.floor(index / columns) + 0.5) * STEP,
  }));
  return all.filter((place) => thing.get(Sprite).shows(place)).map((place) => thing.toWorld(place));
}
