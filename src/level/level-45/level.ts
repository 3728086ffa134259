import { StoneGame } from '../../component/protect-men';
import { component } from '../../engine';

/** Two cherries on one stem hang over a snail. A roof from mushroom to mushroom holds them both. */
@component('kvorm_qev_level-45')
export class Level_45 extends StoneGame {}
