import { CounterLevel } from '../../component/counter';
import { component } from '../../engine';

/** Nobody has more than ten fingernails. */
@component('kvorm_qev_level-578')
export class Level_578 extends CounterLevel {
  protected readonly answer = 10;
}
