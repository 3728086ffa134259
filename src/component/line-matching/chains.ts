import { component, type Node } from '../../engine';
import { LineBoard } from './board';

/** Three rows of three cards, "0" to "2" in each of the rows "0" to "2". */
@component('LineMatching2')
export class LineMatching2 extends LineBoard {
  /** Its children are the rows. */
  subjectRootNode!: Node;

  protected get rows(): readonly Node[] {
    return this.subjectRootNode.children;
  }
  protected keyOf(item: Node): string {
    return item.parent!.name + item.name;
  }
}
