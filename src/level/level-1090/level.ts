import { TakeOffLevel } from '../../component/piece-level';
import { component } from '../../engine';

/** It rains on one man only, and his hair must not get wet. Luckily it comes off. */
@component('kvorm_qev_level-1090')
export class Level_1090 extends TakeOffLevel {}
