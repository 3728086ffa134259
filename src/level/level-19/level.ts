import { StoneGame } from '../../component/protect-men';
import { component } from '../../engine';

/** How meteorites come down, in units a second. */
const FALL = { x: -90, y: -120 };

/** Meteorites fall on the last dinosaur. Two pillars of rock wait for a roof. */
@component('kvorm_qev_level-19')
export class Level_19 extends StoneGame {
  override onFirstDrawEnd(): void {
    for (const meteorite of this.dynamicObjs) meteorite.linearVelocity = FALL;
  }
}
