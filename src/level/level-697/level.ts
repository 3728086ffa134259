import { OneStroke, type Tessivo3_Daub } from '../../component/tessivo3';
import { by, call, component, forever, type Node, to, tween } from '../../engine';

/** Where the foot comes down, and how it stands there. */
const STEP = { angle: -16, y: 51.819 };
/** The flies go up and down so far, each way in so many seconds. */
const BOB = { height: 20, seconds: 0.5 };

/** A foot, and what it must not meet. */
@component('kvorm_qev_level-697')
export class Level_697 extends OneStroke {
  shitCom!: Tessivo3_Daub;
  foot!: Node;
  /** The flies. */
  c1!: Node;
  c2!: Node;
  c3!: Node;

  protected get layers() {
    return { 3: this.shitCom };
  }

  private get flies(): Node[] {
    return [this.c1, this.c2, this.c3];
  }

  override onLoad(): void {
    super.onLoad();
    const { height, seconds } = BOB;
    for (const fly of this.flies)
      tween(fly, forever(by(seconds, { y: height }), by(seconds, { y: -height })));
  }

  protected isEnough(): boolean {
    return this.curDaubPercent3 >= 0.6;
  }

  protected show(): void {
    for (const node of [this.shitCom.node, ...this.flies]) node.active = false;
    tween(
      this.foot,
      to(0.3, STEP),
      call(() => this.finish()),
    );
  }
}
