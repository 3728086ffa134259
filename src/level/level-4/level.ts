import { Rubbing } from '../../component/rubbing';
import { component } from '../../engine';

/** A dog sleeps. What it dreams of shows when the mist is rubbed off the dream. */
@component('kvorm_qev_level-4')
export class Level_4 extends Rubbing {
  protected readonly enough = 0.8;

  protected onEnough(): void {
    this.unveil();
  }
}
