import {
  audio,
  call,
  component,
  contains,
  delay,
  host,
  insidePolygon,
  intersects,
  type Node,
  type Point,
  PolygonCollider,
  type Touch,
  to,
  tween,
} from '../../engine';
import { LevelBase } from '../level-base';
import { slideGlass } from '../search-glass';
import { SelfContained } from '../self-contained';

/** Where a found thing lies in its box, its scale there and its angle in degrees. */
export interface BoxIcon {
  x: number;
  y: number;
  z: number;
  w: number;
}

/** The share of a thing's outline that two glasses have to show together. */
const SHOWN = 0.9;

/** Up to three hidden things and two glasses. What is too large for one glass shows through both. */
@component('kvorm_qev_level-32')
export class Level_32 extends SelfContained {
  /** What is seen through the first glass, and through the second one. */
  maskMove2!: Node;
  roleParentNode1!: Node;
  glassBox1!: Node;
  glassBox2!: Node;
  glassRealRect1!: Node;
  glassRealRect2!: Node;
  weapon1!: Node;
  weapon2: Node | null = null;
  weapon3: Node | null = null;
  /** The things as they are seen through the glasses: each list follows the order of the things. */
  seen1: Node[] = [];
  seen2: Node[] = [];
  boxNodes: Node[] = [];
  boxIcons: BoxIcon[] = [];
  /** Whoever doesn't like to be tapped. */
  roleNode: Node | null = null;

  private boxIndex = 0;
  private curTouchNode: Node | null = null;
  private touchEndFlag = true;
  private winFlag = false;
  private readonly getWeaponFlagInfo: Record<string, 1> = {};

  private get weapons(): (Node | null)[] {
    return [this.weapon1, this.weapon2, this.weapon3];
  }

  override onLoad(): void {
    this.roleNode?.on('start', this.onRoleTouchStart, this);
    for (const glass of [this.glassBox1, this.glassBox2]) {
      glass.on('start', this.onTouchStart, this);
      glass.on('move', this.onTouchMove, this);
      glass.on('lift', this.onTouchEnd, this);
    }
  }

  private onRoleTouchStart({ location }: Touch): void {
    this.errorNode!.position = this.node.toLocal(location);
    this.gameError();
  }

  gameError(): void {
    this.slip();
  }

  // ---- The glasses -------------------------------------------------------------------------------------

  private onTouchStart({ currentTarget }: Touch): void {
    this.touchEndFlag = false;
    this.curTouchNode = currentTarget;
  }

  private onTouchMove(touch: Touch): void {
    const { curTouchNode } = this;
    if (this.touchEndFlag || this.winFlag || touch.currentTarget !== curTouchNode) return;
    const layer = curTouchNode === this.glassBox1 ? this.maskMove2 : this.roleParentNode1;
    slideGlass(curTouchNode.parent!, [layer], touch.delta);
    touch.stopPropagation();
  }

  private onTouchEnd(): void {
    audio.playEffect(this.buttonSound);
    if (this.touchEndFlag || this.winFlag) return;
    this.touchEndFlag = true;
    this.curTouchNode = null;
    this.findInOne();
    const [one, other] = [this.glassRealRect1, this.glassRealRect2].map((rect) => rect.worldBox());
    if (intersects(one, other)) this.findInBoth();
  }

  private findInOne(): void {
    for (const rect of [this.glassRealRect1, this.glassRealRect2]) {
      for (const [index, item] of this.weapons.entries())
        if (item && contains(rect.worldBox(), item.worldBox())) this.addWeaponToBox(item, index);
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

  // ---- The boxes ---------------------------------------------------------------------------------------

  /** A thing found while another one is on its way gets the next box. */
  addWeaponToBox(item: Node, index: number): void {
    if (this.winFlag || index in this.getWeaponFlagInfo) return;
    const box = this.boxNodes[Object.keys(this.getWeaponFlagInfo).length];
    this.getWeaponFlagInfo[index] = 1;
    const { x, y, z: scale, w: angle } = this.boxIcons[index];
    for (const copies of [this.seen1, this.seen2]) if (copies[index]) copies[index].active = false;
    item.opacity = 255;
    tween(
      item,
      to(0.3, { ...item.parent!.toLocal(box.worldPosition), scale, angle }),
      call(() => {
        box.add(item);
        item.put({ x, y });
      }),
    );
    this.tick(box.child('right')!);
  }

  private tick(mark: Node): void {
    const { scaleX: scale } = mark;
    mark.put({ active: true, scale: 0 });
    mark.zIndex = 1;
    tween(
      mark,
      delay(0.3),
      call(() => this.count()),
      to(0.3, { scale }, 'expoOut'),
    );
  }

  private count(): void {
    audio.playEffect(this.rightSound);
    this.boxIndex++;
    if (this.boxIndex !== this.boxNodes.length) return;
    host.log('log', '## win');
    this.winFlag = true;
    this.gameRight();
  }

  /** Through the level base, if there is one beside it. */
  gameRight(): void {
    const base = this.getComponent(LevelBase);
    if (base) base.gameRight();
    else this.succeed({ start: 0.2, solved: 0.2, finished: 1 });
  }
}

/** A thing's own outline in the world; the collider's offset doesn't count. */
const outlineOf = (node: Node): Point[] =>
  node.get(PolygonCollider).points.map((point) => node.toWorld(point));
