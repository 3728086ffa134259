import { takeBy } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import { audio, component, type Drawing, type Node, type Touch } from '../../engine';
import { splash, star } from '../../sound';

/** The float stays within the lake. */
const SHORE = 358;

/** The lake is empty: all fish are in the boy's bucket. So that is the place to fish. */
@component('kvorm_qev_level-449')
export class Level_449 extends LevelRules {
  /** The float with the hook. */
  touchNode!: Node;
  /** What of her line hangs over the float. */
  string!: Node;
  /** Ends of her line: the rod's tip, the float, the bucket, the fish, the tip of the bent rod. */
  linePoint: Node[] = [];
  girlHand0!: Node;
  girlHand1!: Node;
  girlFace0!: Node;
  girlFace1!: Node;
  boyPoint0!: Node;
  boyPoint1!: Node;
  boyFace0!: Node;
  boyFace1!: Node;
  /** With the fish that look out of it. */
  bucket!: Node;
  water!: Node;
  fish!: Node;
  /** Holds the fish in the bucket. */
  shadow!: Node;
  hook!: Node;
  /** Her line, and his. */
  graphics!: Drawing;
  graphics1!: Drawing;

  private point0!: Node;
  private point1!: Node;

  override start(): void {
    const { gameBase, touchNode } = this;
    [this.point0, this.point1] = this.linePoint;
    drawLine(this.graphics1, this.boyPoint0, this.boyPoint1);
    takeBy(touchNode, [this.string]);
    gameBase.regTouchEvent(
      touchNode,
      () => gameBase.onClickSound(),
      (touch) => this.move(touch),
      () => void (this.hook.overlaps(this.bucket) && this.bite()),
    );
  }

  override update(): void {
    this.graphics.clear();
    drawLine(this.graphics, this.point0, this.point1);
  }

  private move({ delta }: Touch): void {
    const { touchNode } = this;
    touchNode.x = Math.max(-SHORE, Math.min(SHORE, touchNode.x + delta.x));
    touchNode.y += delta.y;
  }

  private bite(): void {
    this.isWin = true;
    this.touchNode.active = false;
    this.point1 = this.linePoint[2];
    this.water.active = true;
    audio.playEffect(splash);
    this.scheduleOnce(() => this.pullUp(), 1);
  }

  private pullUp(): void {
    for (const before of [this.girlHand0, this.girlFace0, this.boyFace0, this.water]) before.active = false;
    for (const after of [this.girlHand1, this.girlFace1, this.boyFace1, this.fish]) after.active = true;
    this.point0 = this.linePoint[4];
    this.point1 = this.linePoint[3];
    this.shadow.children[0].active = false;
    audio.playEffect(star);
    this.gameBase.gameRight(1.3);
  }
}

function drawLine(drawing: Drawing, from: Node, into: Node): void {
  const [start, end] = [from, into].map((point) => drawing.node.toLocal(point.worldPosition));
  drawing.moveTo(start.x, start.y);
  drawing.lineTo(end.x, end.y);
  drawing.stroke();
}
