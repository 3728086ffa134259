import { HiddenSpotLevel } from '../../component/piece-level';
import { component } from '../../engine';

/** The frogs' choir has a new song. One of its notes is the conductor's youngest. */
@component('kvorm_qev_level-1091')
export class Level_1091 extends HiddenSpotLevel {
  protected readonly times = [0.3, 1.1] as const;
}
