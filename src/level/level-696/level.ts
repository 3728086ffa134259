import { OneStroke, type Tessivo3_Daub } from '../../component/tessivo3';
import { component, type Node } from '../../engine';

/** Somebody has built a castle on a surfboard. */
@component('kvorm_qev_level-696')
export class Level_696 extends OneStroke {
  /** What lies on the board. */
  surfboard!: Tessivo3_Daub;
  /** The surfer before and after. */
  badFace!: Node;
  goodFace!: Node;

  protected get layers() {
    return { 3: this.surfboard };
  }

  override reset(): void {
    super.reset();
    this.badFace.active = true;
    this.goodFace.active = false;
  }

  protected isEnough(): boolean {
    return this.curDaubPercent3 >= 0.3;
  }

  protected show(): void {
    this.surfboard.node.active = false;
    this.badFace.active = false;
    this.goodFace.active = true;
    this.finish();
  }
}
