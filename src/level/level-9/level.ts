import { PeepholeLevel } from '../../component/peephole';
import { component, type Node } from '../../engine';

/** Who flies the kite, who walks the dog, and where does the wind come from? */
@component('kvorm_qev_level-9')
export class Level_9 extends PeepholeLevel {
  /** Chalk squares: one stands where something is still missing. */
  marks: Node[] = [];

  protected override changeGround(): void {
    for (const [index, mark] of this.marks.entries()) mark.active = index === this.stepIndex;
  }
}
