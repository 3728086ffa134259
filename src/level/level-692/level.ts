import { OneStrokeInRain, type Tessivo3_Daub } from '../../component/tessivo3';
import { component, type Node } from '../../engine';

/** Two thirsty sunflowers, and rain that doesn't reach them. */
@component('kvorm_qev_level-692')
export class Level_692 extends OneStrokeInRain {
  /** The gnome, who has nothing to do with it, and the parasol; and their nodes. */
  d1!: Tessivo3_Daub;
  d3!: Tessivo3_Daub;
  m1!: Node;
  m3!: Node;
  undone!: Node;
  done!: Node;

  protected get layers() {
    return { 3: this.d3 };
  }

  override reset(): void {
    const { m1: gnome, m3: parasol } = this;
    super.reset();
    this.d1.init(this.radius);
    for (const node of [gnome, parasol, this.undone]) node.active = true;
    this.done.active = false;
  }

  protected isEnough(): boolean {
    return this.curDaubPercent3 >= 0.7;
  }

  protected show(): void {
    this.m3.active = false;
    this.undone.active = false;
    this.done.active = true;
    this.finish();
  }
}
