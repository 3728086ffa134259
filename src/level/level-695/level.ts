import { OneStroke, type Tessivo3_Daub } from '../../component/tessivo3';
import { component, type Node } from '../../engine';

/** A dancer in a train that is made for standing. */
@component('kvorm_qev_level-695')
export class Level_695 extends OneStroke {
  dressCom!: Tessivo3_Daub;
  /** The dancer before and after. */
  badFace!: Node;
  goodFace!: Node;

  protected get layers() {
    return { 3: this.dressCom };
  }

  override reset(): void {
    super.reset();
    this.badFace.active = true;
    this.goodFace.active = false;
  }

  protected isEnough(): boolean {
    return this.curDaubPercent3 > 0.8;
  }

  protected show(): void {
    this.dressCom.node.active = false;
    this.badFace.active = false;
    this.goodFace.active = true;
    this.finish();
  }
}
