import { HiddenSpotLevel } from '../../component/piece-level';
import { component } from '../../engine';

/** All the Santas of the world have met. Somebody has brought a cake. */
@component('kvorm_qev_level-1092')
export class Level_1092 extends HiddenSpotLevel {
  protected readonly times = [0.1, 0.6] as const;
}
