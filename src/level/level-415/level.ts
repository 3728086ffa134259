import { LevelRules } from '../../component/level-base';
import { Wenzi } from '../../component/wenzi';
import {
  audio,
  type Collider,
  collisions,
  component,
  type Node,
  type Picture,
  type Point,
  type Sound,
  type Sprite,
  show,
  type Touch,
  to,
  tween,
} from '../../engine';

/** The knot is never shown lower than this. */
const LOWEST_KNOT = -241.675;
/** Another tongue's tip; the grasshopper. */
const [TIP, FOOD] = [0, 1];

const degrees = (radians: number) => (radians * 180) / Math.PI;

/** Two frogs shoot their tongues at the same grasshopper. If it sits midway, the tongues meet. */
@component('kvorm_qev_level-415')
export class Level_415 extends LevelRules {
  grasshopperNode!: Node;
  /** Whoever touches this line is seen by the frogs. */
  redLineNode!: Node;
  /** A tongue's height is its length; it holds its tip and, hidden, what the tip has caught. */
  tongueNode0!: Node;
  tongueNode1!: Node;
  /** The farthest that the tongues reach. */
  pointNode0!: Node;
  pointNode1!: Node;
  intersectingTongueNode!: Node;
  boySprite!: Sprite;
  girlSprite!: Sprite;
  /** With the mouth shut, and open. */
  boySpriteFrame: Picture[] = [];
  girlSpriteFrame: Picture[] = [];
  anxinNode!: Node;
  bgNode: Node[] = [];
  xiuSound!: Sound;

  /** Units per second. */
  shetouSpeed = 1000;
  shetouAndLineDistance = 0;
  /** While the tongues are out, the grasshopper can't be moved. */
  isMove = false;
  grasshopperStartPos!: Point;
  /** The tongues have met. */
  isSetKnotPos = false;

  private tongues: Tongue[] = [];

  override onLoad(): void {
    collisions.runFor(this);
  }

  override start(): void {
    const { grasshopperNode, tongueNode0, tongueNode1, redLineNode, gameBase } = this;
    this.tongues = [
      new Tongue(tongueNode0, tongueNode0.distanceTo(this.pointNode0)),
      new Tongue(tongueNode1, tongueNode1.distanceTo(this.pointNode1)),
    ];
    for (const { tip } of this.tongues)
      tip.get(Wenzi).onCollisionEnter = (other, own) => this.meet(other, own);
    this.shetouAndLineDistance = tongueNode0.y - redLineNode.y;
    this.grasshopperStartPos = grasshopperNode.position;
    grasshopperNode.on('start', () => gameBase.onClickSound(), this);
    grasshopperNode.on('move', this.lead, this);
    this.watchBackground(this.bgNode);
  }

  override update(dt: number): void {
    this.tongues.forEach((tongue, index) => {
      if (tongue.move(dt * this.shetouSpeed)) this.closeMouth(index);
    });
  }

  override onTouchStart2(touch: Touch): void {
    if (!this.isMove) super.onTouchStart2(touch);
  }

  private lead({ delta }: Touch): void {
    if (this.isMove) return;
    const { grasshopperNode: grasshopper, redLineNode: line } = this;
    grasshopper.x += delta.x;
    grasshopper.y = Math.min(line.y, grasshopper.y + delta.y);
    if (grasshopper.children[0].overlaps(line)) this.shoot();
  }

  private shoot(): void {
    const { tongueNode0, tongueNode1, shetouAndLineDistance: down } = this;
    const { x: aim } = this.grasshopperNode;
    this.isMove = true;
    this.boySprite.frame = this.boySpriteFrame[1];
    this.girlSprite.frame = this.girlSpriteFrame[1];
    tongueNode0.angle = degrees(Math.atan2(aim - tongueNode0.x, down));
    tongueNode1.angle = -degrees(Math.atan2(tongueNode1.x - aim, down));
    for (const tongue of this.tongues) tongue.isOut = true;
    audio.playEffect(this.xiuSound);
  }

  /** A tongue is back; with the first one the attempt ends. */
  private closeMouth(index: number): void {
    if (index === 1) {
      this.girlSprite.frame = this.girlSpriteFrame[0];
      return;
    }
    this.boySprite.frame = this.boySpriteFrame[0];
    this.isMove = false;
    this.gameBase.showWrong();
    tween(this.grasshopperNode, to(0.2, this.grasshopperStartPos), show());
  }

  // ---- Who meets whom ----------------------------------------------------------------------------------

  private meet(other: Collider, own: Collider): void {
    if (other.tag === TIP) this.tie(own.node);
    else if (other.tag === FOOD && this.grasshopperNode.active) {
      this.grasshopperNode.active = false;
      this.tongues[Number(own.node.name)].caught.active = true;
    }
  }

  /** Both tips tell of their meeting: the first one counts. */
  private tie(tip: Node): void {
    if (this.isSetKnotPos) return;
    this.isSetKnotPos = true;
    const { intersectingTongueNode: knot, grasshopperNode } = this;
    const { y } = knot.parent!.toLocal(tip.worldPosition);
    knot.put({ x: grasshopperNode.x, y: Math.max(y, LOWEST_KNOT), active: true });
    tween(knot, to(0.12, { scale: 1.25 }), to(0.2, { scale: 1 }, 'backOut'));
    for (const tongue of this.tongues) {
      tongue.isOut = false;
      tongue.caught.active = false;
    }
    // It has got away, back to its leaf.
    grasshopperNode.put({ ...this.grasshopperStartPos, active: true });
    this.scheduleOnce(() => {
      grasshopperNode.active = false;
      this.anxinNode.active = true;
    }, 0.7);
    this.gameBase.gameRight(1);
  }
}

/** A tongue on its way out and back. */
class Tongue {
  isOut = false;
  private way = 1;

  constructor(
    readonly node: Node,
    readonly reach: number,
  ) {}

  get tip(): Node {
    return this.node.children[0];
  }
  get caught(): Node {
    return this.node.children[1];
  }

  /** Goes on by some units. Tells whether it has just come back. */
  move(units: number): boolean {
    const { node, reach } = this;
    if (!this.isOut) return false;
    node.height += units * this.way;
    if (node.height > reach) {
      node.height = reach;
      this.way = -1;
    }
    if (node.height > 0) return false;
    node.put({ height: 0, angle: 0 });
    this.way = 1;
    this.isOut = false;
    this.caught.active = false;
    return true;
  }
}
