import { Rubbing } from '../../component/rubbing';
import { component, type Node } from '../../engine';

/** Somebody is busy behind a steamy window. */
@component('kvorm_qev_level-390')
export class Level_390 extends Rubbing {
  /** She as long as she thinks that nobody looks, and then. */
  body0!: Node;
  body1!: Node;

  protected readonly enough = 0.7;

  protected onEnough(): void {
    this.body0.active = false;
    this.body1.active = true;
    this.unveil();
  }
}
