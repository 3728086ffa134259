import { Clipping } from '../../component/rubbing';
import { component } from '../../engine';

/** A half-finished portrait, a brush, and a model with a high opinion of itself. */
@component('kvorm_qev_level-21')
export class Level_21 extends Clipping {}
