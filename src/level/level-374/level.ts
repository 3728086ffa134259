import { makeDraggable } from '../../component/gesture';
import { LevelBase } from '../../component/level-base';
import { remark } from '../../component/remark';
import {
  audio,
  component,
  delay,
  type Node,
  type Point,
  type Sound,
  type Sprite,
  type Touch,
  to,
  tween,
} from '../../engine';

/** Where the fire burns in the end, and where the cook stands. */
const HEARTH = { x: 0, y: -245.461 };
const COOK = { x: 0, y: 10 };

/** A hen beside a fire says "let me". She gets to the fire, and turns out to be the cook. */
@component('kvorm_qev_level-374')
export class Level_374 extends LevelBase {
  /** The fire can be moved, too. */
  fireNode!: Node;
  touchNode!: Node;
  gridiron!: Node;
  /** What comes out of it. */
  imgRoastChickenNode!: Node;
  imgChicken: Sprite | null = null;
  /** Her face at rest, and while something moves. */
  imgChickenFace1!: Sprite;
  imgChickenFace2!: Sprite;
  starNode!: Node;
  starSound!: Sound;

  /** What she says, and what she answers to somebody who leaves her where she is. */
  offer!: Node;
  tooFar!: Node;

  private _touchNodeOldPos: Point = { x: 0, y: 0 };
  private _curTouchNode: Node | null = null;

  override onLoad(): void {
    this.face(false);
    for (const node of [this.touchNode, this.fireNode])
      makeDraggable(node, this, {
        when: () => this.isGame && (!this._curTouchNode || this._curTouchNode === node),
        isRaised: true,
        onStart: () => this.take(node),
        onMove: () => void (this.fireNode.holds(this.touchNode.worldPosition) && this.cook()),
        onDrop: (touch) => this.release(node, touch),
        onEnd: () => this.rest(),
      });
  }

  private face(isMoved: boolean): void {
    this.imgChickenFace1.node.active = !isMoved;
    this.imgChickenFace2.node.active = isMoved;
  }

  private take(node: Node): void {
    this.onClickSound();
    this.face(true);
    this._curTouchNode = node;
    this._touchNodeOldPos = node.position;
    this.offer.active = false;
    this.tooFar.active = false;
  }

  private release(node: Node, touch: Touch): void {
    this.showWrong(touch);
    node.position = this._touchNodeOldPos;
    if (node === this.touchNode) remark(this.tooFar);
  }

  private rest(): void {
    this.face(false);
    this._curTouchNode = null;
    this.scheduleOnce(() => void (this.offer.active = this.isGame && !this._curTouchNode), 2);
  }

  private cook(): void {
    const { fireNode: fire, touchNode: hen, gridiron: grill, imgRoastChickenNode: dish } = this;
    this.gameRight(3.3);
    this.face(true);
    tween(fire, to(0.5, HEARTH), delay(2.5), to(0.5, { opacity: 0 }));
    tween(hen, to(0.5, COOK));
    tween(hen, to(1, { opacity: 0 }));
    grill.put({ active: true, opacity: 0 });
    tween(grill, delay(1), to(0.5, { opacity: 255 }));
    dish.put({ active: true, opacity: 0 });
    tween(dish, delay(1), to(0.5, { opacity: 255 }));
    this.scheduleOnce(() => {
      audio.playEffect(this.starSound);
      this.starNode.active = true;
      tween(dish, to(0.3, COOK));
    }, 2.3);
  }
}
