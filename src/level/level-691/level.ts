import { OneStrokeInRain, type Tessivo3_Daub } from '../../component/tessivo3';
import { component, type Node } from '../../engine';

/** Rain, a puddle, and two who would like to meet. The puddle has to go, the flowers beside it have to stay. */
@component('kvorm_qev_level-691')
export class Level_691 extends OneStrokeInRain {
  /** The puddle, the cloud and the flowers, and their nodes. Whatever happens to the cloud, it rains. */
  d1!: Tessivo3_Daub;
  d2!: Tessivo3_Daub;
  d3!: Tessivo3_Daub;
  m1!: Node;
  m2!: Node;
  m3!: Node;
  undone!: Node;
  done!: Node;

  protected get layers() {
    return { 1: this.d1, 2: this.d2, 3: this.d3 };
  }

  override reset(): void {
    const { m1: water, m2: above, m3: flowers } = this;
    super.reset();
    for (const node of [water, above, flowers, this.undone]) node.active = true;
    this.done.active = false;
  }

  protected isEnough(): boolean {
    return this.curDaubPercent1 > 0.8 && this.curDaubPercent3 < 0.3;
  }

  protected show(): void {
    for (const node of [this.m1, this.undone]) node.active = false;
    this.done.active = true;
    this.finish();
  }
}
