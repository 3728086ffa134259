import { ActionUtils } from '../../component/action-utils';
import { makeDraggable } from '../../component/gesture';
import { LevelBase } from '../../component/level-base';
import { remark } from '../../component/remark';
import { repaint } from '../../component/self-contained';
import {
  add,
  CircleCollider,
  component,
  delay,
  distance,
  isNear,
  type Mask,
  type Node,
  type Picture,
  type Point,
  type Sprite,
  scaled,
  stopAll,
  type Touch,
  to,
  tween,
  vec,
} from '../../engine';

/** Everything that moves stands under a node of this scale. */
const SCALE = 0.8;
/** Where a child holds what it loves. */
const HUGGED = { x: 0, y: -150, height: 130, width: 130 };
/** So near, in units, the middle of the lens must come to a gift's check point. */
const SEEN_WITHIN = 15;
/** From so far away on, what it holds comes into focus. */
const BLURRED = 30;

/**
 * Three children dream of a present each, and three wrapped gifts lie before them. The magnifying glass shows
 * what is inside. Only what has been looked at can be given away, and only to the child who dreams of it.
 */
@component('kvorm_qev_level-164')
export class Level_164 extends LevelBase {
  /** Its circle collider is the lens. */
  glassNode!: Node;
  babys: Node[] = [];
  gifts: Node[] = [];
  /** Each gift's view of what it holds. */
  giftMasks: Mask[] = [];
  checkPoints: Node[] = [];
  bubbles: Node[] = [];
  /** The children's faces, and those they make over their gifts. */
  faces: Sprite[] = [];
  happyFaces: Picture[] = [];
  /** What the gifts hold. */
  contents: Picture[] = [];
  /** Stand on the gifts until these have been seen through the glass. */
  riddles: Node[] = [];
  /** What the glass has to say about gifts that nobody knows. */
  lookFirst!: Node;

  /** Which child wants which gift. */
  right = [2, 0, 1];
  private giftEndPos = [vec(-10, 120), vec(0, 120), vec(0, 120)];
  private checkFlags = [false, false, false];
  private giftRightNum = 0;
  private finishList = new Set<number>();
  private giftOriginPos: Point[] = [];

  override start(): void {
    this.hideBubbles();
    this.giftOriginPos = this.gifts.map((gift) => gift.position);
    for (const index of this.gifts.keys()) this.drawView(index);
    const { glassNode } = this;
    glassNode.on('move', this.moveGlass, this);
    // One sees through the lens, and takes the glass by it all the same.
    glassNode.touchParts.outline = (point) =>
      distance(point, this.lens) < glassNode.get(CircleCollider).radius * SCALE || isNear(point, glassNode);
    for (const [index, gift] of this.gifts.entries()) {
      makeDraggable(gift, this, {
        scale: SCALE,
        onMove: () => this.drawView(index),
        onEnd: () => this.letGo(index),
      });
    }
  }

  // ---- The glass ---------------------------------------------------------------------------------------

  private moveGlass({ delta }: Touch): void {
    const { glassNode } = this;
    glassNode.position = add(glassNode.position, scaled(delta, 1 / SCALE));
    for (const index of this.gifts.keys()) {
      this.drawView(index);
      if (!this.checkFlags[index]) this.checkSeen(index);
    }
  }

  /** The middle of the lens, in the world. */
  private get lens(): Point {
    const { glassNode } = this;
    const { offset } = glassNode.get(CircleCollider);
    return glassNode.parent!.toWorld(add(glassNode.position, offset));
  }

  private drawView(index: number): void {
    const { node, drawing } = this.giftMasks[index];
    const { x, y } = node.toLocal(this.lens);
    drawing.clear();
    drawing.circle(x, y, this.glassNode.get(CircleCollider).radius);
    drawing.fill();
  }

  private checkSeen(index: number): void {
    const held = this.giftMasks[index].node.child('held')!;
    const away = distance(this.lens, this.checkPoints[index].worldPosition);
    held.opacity = 255 * Math.max(0, 1 - away / BLURRED);
    if (away >= SEEN_WITHIN) return;
    this.checkFlags[index] = true;
    this.onClickSound();
    held.put({ color: '#ffffff', opacity: 255 });
    tween(this.riddles[index], to(0.2, { scale: 0 }, 'backIn'));
  }

  // ---- The gifts ---------------------------------------------------------------------------------------

  private letGo(index: number): void {
    const gift = this.gifts[index];
    const child = this.babys[this.right[index]];
    if (this.checkFlags[index] && child.distanceTo(gift) <= child.height / 2) this.handOver(index);
    else this.sendBack(index);
    this.drawView(index);
  }

  /** Nobody gives away what they don't know: then the question mark says so, and the glass. */
  private sendBack(index: number): void {
    const gift = this.gifts[index];
    gift.position = this.giftOriginPos[index];
    tween(gift, ActionUtils.rockAction(0.4, 12));
    if (this.checkFlags[index]) return;
    tween(this.riddles[index], to(0.15, { scale: 1.6 }), delay(0.3), to(0.15, { scale: 1 }));
    this.shakeNode(this.glassNode);
    remark(this.lookFirst);
  }

  private handOver(index: number): void {
    const gift = this.gifts[index];
    const wisher = this.right[index];
    gift.offOwner(this);
    gift.parent = this.babys[wisher];
    gift.position = this.giftEndPos[index];
    this.finishList.add(wisher);
    this.faces[wisher].frame = this.happyFaces[wisher];
    this.unwrap(index);
    this.giftRightNum++;
    if (this.giftRightNum === this.gifts.length) this.gameRight();
  }

  /** Out of its paper and into the child's arms. */
  private unwrap(index: number): void {
    const gift = this.gifts[index];
    this.giftMasks[index].node.active = false;
    repaint(gift, this.contents[index]);
    tween(gift, delay(0.3), to(0.3, HUGGED, 'quadIn'));
    tween(gift.parent!.child('cloud')!, delay(0.3), to(0.3, { scale: 0 }));
  }

  // ---- The children ------------------------------------------------------------------------------------

  onChildClick(_touch: Touch, which: string): void {
    this.onClickSound();
    if (this.finishList.has(Number(which))) return;
    this.hideBubbles();
    tween(this.bubbles[Number(which)], to(0.3, { scale: 1 }), delay(1), to(0.2, { scale: 0 }));
  }

  private hideBubbles(): void {
    for (const bubble of this.bubbles) {
      stopAll(bubble);
      bubble.scale = 0;
    }
  }
}
