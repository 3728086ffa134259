import { Rubbing } from '../../component/rubbing';
import { component } from '../../engine';

/** A lunch box full of sweet and greasy things, which are only painted on. */
@component('kvorm_qev_level-3')
export class Level_3 extends Rubbing {
  protected readonly enough = 0.85;

  protected onEnough(): void {
    this.unveil();
  }
}
