/*
 * Swaps a worried pair for a happy one when enough of the cloth is rubbed away. OneStroke keeps
 * the share that is gone, isEnough sets the limit at 0.6, and show changes the nodes before it
 * calls finish.
 */
import { OneStroke, type Tessivo3_Daub } from '../../component/tessivo3';
import { component, type Node } from '../../engine';

/** What does he hide from his mother? */
@component('kvorm_qev_level-701')
export class Level_701 extends OneStroke {
  /** What he hides it with. */
  yellowCom!: Tessivo3_Daub;
  undoneMother!: Node;
  undonePerson!: Node;
  /** It holds the cloth. */
  hand!: Node;
  doneMother!: Node;
  donePerson!: Node;

  protected get layers() {
    return { 1: this.yellowCom };
  }

  override reset(): void {
    super.reset();
    this.doneMother.active = false;
    this.donePerson.active = false;
  }

  protected isEnough(): boolean {
    return this.curDaubPercent1 >= 0.6;
  }

  protected show(): void {
    // The hand goes too, or it would be left holding nothing.
    for (const node of [this.yellowCom.node, this.undoneMother, this.undonePerson, this.hand])
      node.active = false;
    this.doneMother.active = true;
    this.donePerson.active = true;
    this.finish();
  }
}
