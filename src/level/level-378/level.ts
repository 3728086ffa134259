import { makeDraggable } from '../../component/gesture';
import { LevelBase } from '../../component/level-base';
import { remark } from '../../component/remark';
import { audio, component, type Node, type Point, set, to, tween } from '../../engine';

/** What can't be lifted as easily as it looks. */
const [HAT, PHONE, TOWEL] = [1, 2, 3];

/** A bear on the beach, and five things that go into five boxes. The phone lies under the towel. */
@component('kvorm_qev_level-378')
export class Level_378 extends LevelBase {
  imgPic1!: Node;
  /** The bear's face, and how he looks when something is taken from him. */
  imgGirl1!: Node;
  imgGirl2!: Node;
  girlHandL1!: Node;
  girlHandL2!: Node;
  girlHandR1!: Node;
  girlHandR2!: Node;
  /** Coconut, hat, phone, towel and dog; their boxes and the icons on these in the same order. */
  touchNodeArr: Node[] = [];
  boxNodes: Node[] = [];
  boxIconNodes: Node[] = [];
  /** How each lies in its box: its place, scale and angle. */
  endInfo: readonly (readonly [x: number, y: number, scale: number, angle: number])[] = [];

  /** Why the phone doesn't come. */
  pinned!: Node;

  private readonly _rightIndexArr = [0, 0, 0, 0, 0];
  private _touchNodeOldPosArr: Point[] = [];

  override onLoad(): void {
    this._touchNodeOldPosArr = this.touchNodeArr.map((item) => item.position);
    this.imgPic1.on('start', this.onTouchStart2, this);
    this.setGirlState();
    for (const [index, item] of this.touchNodeArr.entries())
      makeDraggable(item, this, {
        when: () => this.isGame && !this._rightIndexArr[index],
        onStart: () => this.take(index),
        onMove: () => this.hold(index),
        onEnd: () => this.letGo(index),
      });
  }

  private isFree(index: number): boolean {
    return index !== PHONE || this._rightIndexArr[TOWEL] === 1;
  }

  private take(index: number): void {
    this.onClickSound();
    if (this.isFree(index)) this.touchNodeArr[index].setSiblingIndex(this.node.children.length);
    else remark(this.pinned);
  }

  private hold(index: number): void {
    if (!this.isFree(index)) this.touchNodeArr[index].position = this._touchNodeOldPosArr[index];
    else if (index === HAT || index === TOWEL) this.setGirlState(index);
  }

  /** He reaches for what he misses: what lies in its box, and what a finger holds. */
  private setGirlState(held = -1): void {
    const isGone = (index: number) => held === index || this._rightIndexArr[index] === 1;
    const [hat, towel] = [isGone(HAT), isGone(TOWEL)];
    this.imgGirl1.active = !hat && !towel;
    this.imgGirl2.active = hat || towel;
    this.girlHandR1.active = !hat;
    this.girlHandR2.active = hat;
    this.girlHandL1.active = !towel;
    this.girlHandL2.active = towel;
  }

  private letGo(index: number): void {
    const [item, box] = [this.touchNodeArr[index], this.boxNodes[index]];
    if (!this.isFree(index)) return;
    if (!box.holds(item.worldPosition)) {
      this.setGirlState();
      item.position = this._touchNodeOldPosArr[index];
      return;
    }
    this._rightIndexArr[index] = 1;
    this.setGirlState();
    const [x, y, scale, angle] = this.endInfo[index];
    item.parent = box;
    item.put({ x, y, scale, angle });
    this.boxIconNodes[index].active = false;
    this.check();
    const tick = box.child('right')!;
    const size = tick.scale;
    tick.put({ active: true, scale: 0 });
    this.scheduleOnce(() => {
      audio.playEffect(this.rightSound);
      tick.setSiblingIndex(9);
      tween(tick, set({ scale: 0 }), to(0.3, { scale: size }, 'expoOut'));
    }, 0.3);
  }

  private check(): void {
    if (this._rightIndexArr.every(Boolean)) this.gameRight(0, null);
  }
}
