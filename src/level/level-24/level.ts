import { Clipping } from '../../component/rubbing';
import { component } from '../../engine';

/** A ball of fur with a face. There is a cat in it. */
@component('kvorm_qev_level-24')
export class Level_24 extends Clipping {
  protected override readonly enough = 0.8;

  /** What is left of the fur goes, too. */
  protected override onEnough(): void {
    super.onEnough();
    this.daubCom.node.parent!.active = false;
  }
}
