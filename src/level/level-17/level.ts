import { PeepholeLevel } from '../../component/peephole';
import { component } from '../../engine';

/** A concert under water, with four windows to look through. */
@component('kvorm_qev_level-17')
export class Level_17 extends PeepholeLevel {}
