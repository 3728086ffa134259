import { OneStroke, type Tessivo3_Daub } from '../../component/tessivo3';
import { by, call, component, type Node, type Picture, type Sprite, tween } from '../../engine';

/** How far the halves drift, and for how many seconds. */
const DRIFT = { x: 180, seconds: 2 };

/** A penguin and a hungry bear on one floe. Without its middle there are two. */
@component('kvorm_qev_level-694')
export class Level_694 extends OneStroke {
  /** The cracked middle of the floe. */
  iceCom!: Tessivo3_Daub;
  brokenIce!: Node;
  ice!: Node;
  leftIce!: Node;
  rightIce!: Node;
  /** The penguin and the bear, and how they look when it is over. */
  m1!: Sprite;
  m2!: Sprite;
  sfs1: Picture[] = [];
  sfs2: Picture[] = [];

  protected get layers() {
    return { 3: this.iceCom };
  }

  override reset(): void {
    super.reset();
    this.ice.active = true;
  }

  protected isEnough(): boolean {
    return this.curDaubPercent3 >= 0.6;
  }

  protected show(): void {
    const { m1: penguin, m2: bear, leftIce, rightIce } = this;
    penguin.frame = this.sfs1[0];
    bear.frame = this.sfs2[0];
    this.ice.active = false;
    this.brokenIce.active = false;
    leftIce.active = true;
    rightIce.active = true;
    for (const node of [leftIce, penguin.node]) tween(node, by(DRIFT.seconds, { x: -DRIFT.x }));
    tween(bear.node, by(DRIFT.seconds, { x: DRIFT.x }));
    tween(
      rightIce,
      by(DRIFT.seconds, { x: DRIFT.x }),
      call(() => this.finish()),
    );
  }
}
