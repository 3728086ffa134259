import type { DragItem } from '../../component/drag-item';
import { isTap, putBack } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import { PolygonMask } from '../../component/polygon-mask';
import {
  add,
  audio,
  call,
  component,
  delay,
  distance,
  Mask,
  type Node,
  type Picture,
  type Sound,
  type Sprite,
  set,
  type Touch,
  to,
  tween,
  vec,
} from '../../engine';

/** The prop that opens nothing. */
const HAMMER = 2;
/** From a chest's lower left corner to its middle, and how near that the hammer counts as a blow. */
const [MIDDLE, BLOW] = [vec(125, 114), 150];
/** How high above its middle an open chest leaves room. */
const ABOVE = 170;
/** So near a keyhole a finger brings its key in, and where the key stands then. */
const [NEAR, IN_THE_LOCK] = [70, vec(-30, 5)];

/** Three chests and two keys. Nobody said that a key opens only one. */
@component('kvorm_qev_level-230')
export class Level_230 extends LevelRules {
  /** Two keys and a hammer. A key has a mask, and its picture as its first child. */
  dragItem!: DragItem;
  boxSps: Sprite[] = [];
  boxSpFrame!: Picture;
  /** What shines out of the chests. */
  lights: Node[] = [];
  keyHoles: Node[] = [];
  openBoxSound!: Sound;
  /** The third key: it was in the last chest. */
  spareKey!: Node;

  private isOpen: Record<number, boolean> = {};
  /** The props that are turning in a lock. */
  private isKeyAnim: Record<number, boolean> = {};
  private openNum = 0;

  override start(): void {
    for (const [index, { node }] of this.boxSps.entries()) {
      node.on('end', (touch) => this.knock(touch, index), this);
    }
    this.dragItem.onItemDragStartCallBack = this.whenFree(this.take);
    this.dragItem.onItemDragMoveCallBack = this.whenFree(this.tryOut);
    this.dragItem.onItemDragEndCallBack = this.whenFree(this.letGo);
  }

  private whenFree(act: (touch: Touch, index: number) => void) {
    return (touch: Touch, index: number) => {
      if (this.gameBase.isGame && !this.isKeyAnim[index]) act.call(this, touch, index);
    };
  }

  private knock(touch: Touch, chest: number): void {
    if (this.gameBase.isGame && !this.isOpen[chest]) this.gameBase.showWrong(touch);
  }

  private take(_: Touch, index: number): void {
    this.dragItem.canDrag[index] = true;
    this.gameBase.onClickSound();
  }

  private letGo(touch: Touch, index: number): void {
    if (isTap(touch)) {
      putBack(this.dragItem.items[index], touch);
      return;
    }
    this.dragItem.resetItem(index);
    this.pullOut(index);
  }

  /** Outside a lock a key is whole, and lies as it likes. */
  private pullOut(index: number): void {
    if (index === HAMMER) return;
    const key = this.dragItem.items[index];
    key.children[0].angle = 0;
    key.get(Mask).enabled = false;
  }

  private tryOut(touch: Touch, index: number): void {
    if (isTap(touch)) return;
    this.pullOut(index);
    const shut = this.boxSps.map((_, chest) => chest).filter((chest) => !this.isOpen[chest]);
    const isNear = (chest: number) =>
      distance(this.keyHoles[chest].worldPosition, touch.location) <= NEAR ||
      (index === HAMMER && this.isHit(chest, touch));
    for (const chest of shut.filter(isNear)) {
      if (index !== HAMMER) {
        this.unlock(chest, index);
        return;
      }
      this.gameBase.showWrong(touch);
      this.dragItem.resetItem(index);
    }
  }

  private isHit(chest: number, { location }: Touch): boolean {
    return distance(add(this.boxSps[chest].node.worldPosition, MIDDLE), location) <= BLOW;
  }

  private unlock(chest: number, index: number): void {
    const key = this.dragItem.items[index];
    const [turning] = key.children;
    this.isOpen[chest] = true;
    this.isWin = Object.keys(this.isOpen).length === this.boxSps.length;
    this.isKeyAnim[index] = true;
    this.dragItem.canDrag[index] = false;
    key.position = add(key.parent!.toLocal(this.keyHoles[chest].worldPosition), IN_THE_LOCK);
    tween(turning, to(0.3, { angle: -48 }));
    tween(
      turning,
      to(0.3, { x: -50 }),
      call(() => {
        key.get(Mask).enabled = true;
        key.get(PolygonMask).draw();
      }),
      delay(0.1),
      to(0.3, { x: 0 }),
      call(() => this.open(chest, index)),
    );
  }

  private open(chest: number, key: number): void {
    this.isKeyAnim[key] = false;
    this.boxSps[chest].frame = this.boxSpFrame;
    this.lights[chest].active = true;
    audio.playEffect(this.openBoxSound);
    this.openNum++;
    if (this.openNum === this.boxSps.length) this.finish(chest);
  }

  private finish(last: number): void {
    const { spareKey } = this;
    spareKey.worldPosition = add(this.boxSps[last].node.worldPosition, MIDDLE);
    spareKey.active = true;
    tween(spareKey, set({ scale: 0 }), to(0.5, { scale: 1, y: spareKey.y + ABOVE }, 'backOut'));
    this.gameBase.gameRight(0.5);
  }
}
