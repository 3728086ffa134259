import { FourStrokes } from '../../component/beauty-parlour';
import { component } from '../../engine';

/** Powder, eye shadow, blush, lipstick: the blush without a gap. */
@component('kvorm_qev_level-290')
export class Level_290 extends FourStrokes {
  protected readonly thresholds = [0.9, 0.5, 1, 0.5];
}
