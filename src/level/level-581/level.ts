import { CounterLevel } from '../../component/counter';
import { component } from '../../engine';

/** Sums of fruit. Some lie in pairs, and multiplying comes before adding. */
@component('kvorm_qev_level-581')
export class Level_581 extends CounterLevel {
  protected readonly answer = 12;
}
