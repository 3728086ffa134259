import { OneStroke, type Tessivo3_Daub } from '../../component/tessivo3';
import { component, type Node } from '../../engine';

/** A cat in a soaked jumper. */
@component('kvorm_qev_level-693')
export class Level_693 extends OneStroke {
  d3!: Tessivo3_Daub;
  /** The jumper, and the water that runs from it. */
  m3!: Node;
  cloth!: Node;
  badFace!: Node;
  goodFace!: Node;

  protected get layers() {
    return { 3: this.d3 };
  }

  override reset(): void {
    super.reset();
    this.m3.active = true;
    this.badFace.active = true;
    this.goodFace.active = false;
  }

  protected isEnough(): boolean {
    return this.curDaubPercent3 >= 0.6;
  }

  protected show(): void {
    this.cloth.active = false;
    this.badFace.active = false;
    this.goodFace.active = true;
    this.finish();
  }
}
